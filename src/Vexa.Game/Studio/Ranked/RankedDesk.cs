/*
 * Runs ranked games from the search for an opponent to the booking of the result. FindOpponent
 * stores the opponent's tag in the account's RankedGames, and Book accepts a result only against
 * that tag, then clears it; a game must therefore be sought before it is booked, and can be booked
 * once. Describe reads the same record for the player's public figures. Draw and Rest are open to
 * other modes, which bring their own rating and list of last opponents.
 */
namespace Vexa.Game.Studio;

/// <summary>Finds opponents of one's own strength, and books what came out.</summary>
internal sealed class RankedDesk : StudioDesk
{
    private const string Play = "game/play/ranked/play";
    private const string Played = "game/play/ranked/played";

    /// <summary>The last opponents stay at home.</summary>
    private const int Resting = 4;

    public override IReadOnlyList<string> Paths => [Play, Played];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        Play when request.IsSet("isContest") => ContestDesk.FindOpponent(request, account),
        Play => FindOpponent(request, account),
        Played => Book(request, account),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        RankedGames ranked = account.Ranked;
        int elo = ranked.Standing;
        Coaches coaches = Coaches.Of(visitor.Rivals);
        // The day's allowance is the fixed number plus the visitor's extra games; Check and Begin
        // below are given the same sum, and the three have to agree.
        user.Energy = ranked.Energy.GetLeft(RankedGames.GamesADay + visitor.ExtraRankedGames);
        (user.Elo, user.LeagueIndex, user.DivisionIndex) = (elo, OnlineElo.GetLeague(elo), OnlineElo.GetDivision(elo));
        (user.Wins, user.Loses) = (ranked.Wins, ranked.Loses);
        (user.MpTotalGamesPlayed, user.PlayerLevel, user.BattlePassXp) = (account.GamesPlayed, PlayerLevels.Get(account.GamesPlayed), account.PassXp.Now);
        // Without a game there is no rank, shown as -1. After that, four coaches with a higher
        // rating make the player fifth.
        user.WorldwideRank = ranked.Wins + ranked.Loses == 0 ? -1 : 1 + coaches.All.Count(coach => coaches.GetElo(coach, account) > elo);
    }

    /// <summary>Somebody near a rating who wasn't met just before.</summary>
    /// <param name="coaches">All there are.</param>
    /// <param name="account">Of whoever looks for an opponent.</param>
    /// <param name="elo">The rating.</param>
    /// <param name="last">Whom he has met last in the same mode.</param>
    public static Coach Draw(Coaches coaches, StudioAccount account, int elo, List<string> last) => coaches.DrawNear(elo, coach => coaches.GetElo(coach, account), last);

    /// <summary>The last opponents of a mode after one more game.</summary>
    public static List<string> Rest(string tag, List<string> last) => [tag, .. last.Take(Resting - 1)];

    private static StudioUser FindOpponent(StudioRequest request, StudioAccount account)
    {
        RankedGames ranked = account.Ranked;
        // A rating of 0 means that none has been measured yet, and nobody can be drawn near it.
        if (ranked.Elo == 0)
        {
            throw new StudioRefusal("studio_refused_no_lineup");
        }

        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        ranked.Energy.Check(RankedGames.GamesADay + request.Visitor.ExtraRankedGames);
        // Asking again brings the same opponent until the game is booked, so nobody can shop for
        // an easier one. A new one is drawn only if none waits or the coach can't be found any
        // more.
        if (ranked.Opponent is not { } waiting || coaches.Find(waiting) is not { } opponent)
        {
            opponent = Draw(coaches, account, ranked.Elo, ranked.Last);
            ranked.Opponent = opponent.GamerTag;
        }

        return coaches.DescribeWithTeam(opponent, account);
    }

    private static MpRankedResponse Book(StudioRequest request, StudioAccount account)
    {
        RankedGames ranked = account.Ranked;
        // A second booking of the same game ends here, since the first has cleared the opponent.
        if (ranked.Opponent is not { } tag || !tag.Equals(request["opponent"], StringComparison.OrdinalIgnoreCase))
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        // Only the higher score wins; a tie is booked as a loss.
        bool hasWon = request.GetScore("d") > request.GetScore("v");
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        Coach opponent = coaches.Get(tag);
        // Has to be worked out before Move, from the ratings with which both went into the game.
        int gain = OnlineElo.GetGain(ranked.Elo, coaches.GetElo(opponent, account), hasWon);
        Meeting meeting = account.Meetings.TryGetValue(tag, out Meeting? known) ? known : account.Meetings[tag] = new Meeting();
        // What the player gains is taken off the coach. If the two calls give 1210 and 1200, a
        // gain of 15 leaves 10 - 15 = -5, and a gain of -15 leaves 25.
        meeting.EloWon = coaches.GetElo(opponent, account) - coaches.GetElo(opponent, account, StudioClock.Today) - gain;
        meeting.Day = StudioClock.Today;
        ranked.Move(gain);
        (ranked.Wins, ranked.Loses) = hasWon ? (ranked.Wins + 1, ranked.Loses) : (ranked.Wins, ranked.Loses + 1);
        ranked.Energy.Begin(RankedGames.GamesADay + request.Visitor.ExtraRankedGames);
        ranked.Opponent = null;
        // The newest goes first and four remain: E before A, B, C, D gives E, A, B, C. The next
        // draw is handed this list.
        ranked.Last = Rest(tag, ranked.Last);
        account.OnGamePlayed(hasWon);
        return new MpRankedResponse { Success = true, NewElo = ranked.Elo, EloBonus = gain, XpPoints = hasWon ? 1 : 0 };
    }
}
