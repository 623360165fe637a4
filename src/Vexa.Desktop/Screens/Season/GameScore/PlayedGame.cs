namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A finished game with the teams that played it, wherever it was played.</summary>
public sealed record PlayedGame(BasketballGameScore Score, BasketballTeam Home, BasketballTeam Visitor, PlayedGame.Stage Where)
{
    public enum Stage
    {
        League,
        Cup,
        Street,
        Online,
    }

    /// <summary>Nothing when the game or one of its teams is gone.</summary>
    public static PlayedGame? Find(GameScoreArgs args, BasketballSeason season)
    {
        if (args.IsWorldCup)
        {
            return FindInCup(args);
        }

        if (args.BlacktopGameScore is BasketballGameScore street)
        {
            return Of(street, season.GetTeamById(street.homeTeamId), args.BlacktopTeam, Stage.Street);
        }

        if (args is { MpTeam: { } opponent, MpGameScore: { } online })
        {
            return Of(online, args.MpHomeTeam ?? season.GetTeamById(online.homeTeamId), opponent, Stage.Online);
        }

        BasketballGameScore? score = args.GameDayId is { } day ? season.GetGameDayById(day)?.GetGameScoreById(args.GameScoreId) : null;
        return Of(score, season.GetTeamById(score?.homeTeamId), season.GetTeamById(score?.visitorTeamId), Stage.League);
    }

    /// <summary>Who has a line in the box score, the team's own players first: some may have left it since.</summary>
    public List<BasketballPlayer> GetPlayers(BasketballTeam team, BasketballSeason season)
    {
        Dictionary<string, BasketGameStats> lines = Score.GetTeamStats(team.id);
        List<BasketballPlayer> players = team.ListPlayers.FindAll(player => lines.ContainsKey(player.id));
        HashSet<string> known = [.. players.Select(player => player.id)];
        players.AddRange(lines.Keys.Where(id => !known.Contains(id)).Select(season.GetPlayerById).OfType<BasketballPlayer>());
        return players;
    }

    private static PlayedGame? FindInCup(GameScoreArgs args)
    {
        BasketWorldCup? cup = args.IsHighSchool ? HighSchoolEngine.GetInstance().GetSeason() : WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>();
        BasketballGameScore? score = cup?.listGameDays.Find(day => day.id == args.GameDayId)?.GetGameScoreById(args.GameScoreId);
        return Of(score, cup?.GetTeamById(score?.homeTeamId), cup?.GetTeamById(score?.visitorTeamId), Stage.Cup);
    }

    private static PlayedGame? Of(BasketballGameScore? score, BasketballTeam? home, BasketballTeam? visitor, Stage where) =>
        score is not null && home is not null && visitor is not null ? new PlayedGame(score, home, visitor, where) : null;
}
