namespace Vexa.Game.Studio;

/// <summary>The online leaderboards: the best, and those around whoever asks. They move with the clock, because the other coaches play, too.</summary>
internal sealed class BoardsDesk : StudioDesk
{
    private const int Best = 3;
    private const int Around = 12;

    /// <summary>What counts on each board: for another coach, and for the player.</summary>
    private static readonly Dictionary<string, Func<ZarnUser, int>> Boards = new()
    {
        ["elo"] = user => user.Elo,
    };

    public override IReadOnlyList<string> Paths => ["users/leaderboards"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        Func<ZarnUser, int> getScore = Boards.GetValueOrDefault(request["leaderboard"]) ?? throw Unknown();
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        ZarnUser own = StudioWorld.Describe(account, request.Visitor);
        List<ZarnUser> board = [.. coaches.All.Select(coach => coaches.Describe(coach, account)).Append(own).OrderByDescending(getScore)];
        for (int i = 0; i < board.Count; i++)
        {
            (board[i].Rank, board[i].Score) = (i + 1, getScore(board[i]));
        }

        int place = own.Rank - 1;
        return board.Where((_, i) => i < Best || Math.Abs(i - place) <= Around).ToList();
    }
}
