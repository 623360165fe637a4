namespace Vexa.Game.Services;

/// <summary>The other players of the leaderboards, drawn from a seed and the game's own names.</summary>
internal static class LocalRivals
{
    private const int Count = 300;

    private const string UsualSeasons = "season_score";
    private const string HardSeasons = "season_score_hard";
    private const string ExtremeSeasons = "season_score_extreme";

    /// <summary>
    /// Each board's values, from the last to the first of the others: a first season or game stands in the lower third, and a coach
    /// who knows his trade can come out first. In hard mode he wins some fifty games in his best season, in extreme mode ten.
    /// </summary>
    private static readonly Dictionary<string, (int Last, int First)> Boards = new()
    {
        [UsualSeasons] = (90, 940),
        [HardSeasons] = (70, 720),
        [ExtremeSeasons] = (0, 150),
        [BackendAccount.CollegeBoard] = (40, 520),
        ["most_points_game"] = (84, 158),
        ["player_most_points_game"] = (18, 64),
        ["player_most_rebounds_game"] = (8, 29),
        ["player_most_assists_game"] = (6, 20),
        ["myPlayerScore"] = (500, 5200),
        [BackendAccount.MyPlayerEloBoard] = (850, 1950),
        ["mp_dungeon"] = (20, 230),
    };

    public static bool HasBoard(string statistic) => Boards.ContainsKey(statistic);

    public static List<LocalRival> Draw(int seed)
    {
        using IDisposable ownWorld = new GameWorld(GameWorld.Current.SaveRoot, (ulong)seed).Enter();
        TeamData teams = DataContainer.Instance.GetTeamData();
        ProceduralTextMetadata words = GameAssets.Get<ProceduralTextMetadata>();
        return [.. Enumerable.Range(0, Count).Select(_ => Draw(teams, words)).DistinctBy(rival => rival.GamerTag)];
    }

    /// <summary>
    /// Those who were drawn when the boards of other seasons had scores that nobody reaches there get scores of today, by how they stand on the usual
    /// board. Answers whether that was necessary.
    /// </summary>
    public static bool Renew(IReadOnlyCollection<LocalRival> rivals)
    {
        if (rivals.All(rival => rival.Statistics.GetValueOrDefault(ExtremeSeasons) <= Boards[ExtremeSeasons].First))
        {
            return false;
        }

        (int last, int first) = Boards[UsualSeasons];
        foreach (LocalRival rival in rivals)
        {
            double place = (rival.Statistics.GetValueOrDefault(UsualSeasons, last) - last) / (double)(first - last);
            foreach (string board in new[] { HardSeasons, ExtremeSeasons, BackendAccount.CollegeBoard })
            {
                rival.Statistics[board] = GetValue(Boards[board], place);
            }
        }

        return true;
    }

    private static LocalRival Draw(TeamData teams, ProceduralTextMetadata words)
    {
        TeamName name = teams.ListTeamNames.Sample() ?? new TeamName();
        TeamAvatar team = new(teams.ListCities.Sample()?.Name ?? "", name.Name, teams.ListColors.Sample()?.Code ?? "", name.Logo);
        // Who is good on one board is rarely bad on the others.
        double talent = RandomExtension.NextDouble();
        return new LocalRival(
            RandomExtension.GenerateId(),
            RandomExtension.GenerateGamertag(),
            $"{words.ListFirstNames.GenerateText()} {words.ListLastNames.GenerateText()}",
            team,
            Boards.ToDictionary(board => board.Key, board => GetValue(board.Value, (talent + RandomExtension.NextDouble()) / 2)));
    }

    /// <param name="board">Its last and its first value.</param>
    /// <param name="place">From 0, the last, to 1.</param>
    private static int GetValue((int Last, int First) board, double place) => (board.Last + (board.First - board.Last) * place).TruncateToInt();
}
