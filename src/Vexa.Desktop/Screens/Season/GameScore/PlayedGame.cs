namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A finished game with the teams that played it, wherever it was played.</summary>
/// <param name="Score">Its result.</param>
/// <param name="Home">The team at the right of a scoreboard.</param>
/// <param name="Visitor">The other one.</param>
/// <param name="Where">What kind of game it was.</param>
/// <param name="Own">The coach's team, unless he only watched.</param>
public sealed record PlayedGame(BasketballGameScore Score, BasketballTeam Home, BasketballTeam Visitor, PlayedGame.Stage Where, BasketballTeam? Own)
{
    public enum Stage
    {
        League,
        Cup,
        Street,
        Online,
    }

    public BasketballTeam Winner => Score.GetWinnerTeamId() == Home.Id ? Home : Visitor;

    /// <summary>Whose evening is told: the coach's team, or among others the winner.</summary>
    public BasketballTeam Told => Own ?? Winner;

    public BasketballTeam Opponent => Told == Home ? Visitor : Home;

    /// <summary>Players of street and online games have no card to open.</summary>
    public bool HasCards => Where is Stage.League or Stage.Cup;

    /// <summary>Nothing when the game or one of its teams is gone.</summary>
    public static PlayedGame? Find(GameScoreArgs args, BasketballSeason season)
    {
        if (args.IsWorldCup)
        {
            return FindInCup(args);
        }

        if (args.BlacktopGameScore is BasketballGameScore street)
        {
            return Of(street, season.GetTeamById(street.HomeTeamId), args.BlacktopTeam, Stage.Street, street.HomeTeamId);
        }

        if (args is { MpTeam: { } opponent, MpGameScore: { } online })
        {
            return Of(online, args.MpHomeTeam ?? season.GetTeamById(online.HomeTeamId), opponent, Stage.Online, args.IsAllStarGame ? null : args.IsVisitor ? opponent.Id : online.HomeTeamId);
        }

        BasketballGameScore? score = args.GameDayId is { } day ? season.GetGameDayById(day)?.GetGameScoreById(args.GameScoreId) : null;
        return Of(score, season.GetTeamById(score?.HomeTeamId), season.GetTeamById(score?.VisitorTeamId), Stage.League, DataContainer.Instance.GetPlayerTeamId());
    }

    /// <summary>Who has a line in the box score, the team's own players first: some may have left it since.</summary>
    public List<BasketballPlayer> GetPlayers(BasketballTeam team, BasketballSeason season)
    {
        Dictionary<string, BasketGameStats> lines = Score.GetTeamStats(team.Id);
        List<BasketballPlayer> players = team.ListPlayers.FindAll(player => lines.ContainsKey(player.Id));
        HashSet<string> known = [.. players.Select(player => player.Id)];
        players.AddRange(lines.Keys.Where(id => !known.Contains(id)).Select(season.GetPlayerById).OfType<BasketballPlayer>());
        return players;
    }

    /// <summary>The team's players that were on the floor, the best first.</summary>
    public List<BasketballPlayer> GetMostSeen(BasketballTeam team, BasketballSeason season) =>
        [.. Score.GetMostSeen(team).Select(id => team.GetBasketballPlayerById(id) ?? season.GetPlayerById(id)).OfType<BasketballPlayer>()];

    private static PlayedGame? FindInCup(GameScoreArgs args)
    {
        BasketWorldCup? cup = args.IsHighSchool ? HighSchoolEngine.GetInstance().GetSeason() : WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>();
        BasketballGameScore? score = cup?.ListGameDays.Find(day => day.Id == args.GameDayId)?.GetGameScoreById(args.GameScoreId);
        return Of(score, cup?.GetTeamById(score?.HomeTeamId), cup?.GetTeamById(score?.VisitorTeamId), Stage.Cup, cup?.GetCoachTeam<BasketballTeam>()?.Id);
    }

    private static PlayedGame? Of(BasketballGameScore? score, BasketballTeam? home, BasketballTeam? visitor, Stage where, string? ownId) =>
        score is not null && home is not null && visitor is not null
            ? new PlayedGame(score, home, visitor, where, home.Id == ownId ? home : visitor.Id == ownId ? visitor : null)
            : null;
}
