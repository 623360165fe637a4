namespace Vexa.Game.League;

/// <summary>The league's awards: each vote names its winner, gives him the title and tells inbox and feed.</summary>
[NotBuiltYet]
public static class BasketballAwarder
{
    public static void VoteForPlayerOfMonth(BasketballSeason season, BasketballPersonaEngine personaEngine, string? playerTeamId, IPostmanEngine postmanEngine)
    {
    }

    /// <summary>The best single game since the last vote wins; then everybody's counts from nothing again.</summary>
    public static void VoteForPlayersOfWeek(BasketballSeason season, BasketballPersonaEngine personaEngine, string? playerTeamId, IPostmanEngine postmanEngine)
    {
        List<BasketballPlayer> players = [.. season.ListTeams.SelectMany(team => team.ListPlayers)];
        if (players.MaxBy(player => player.LastGameScore) is { LastGameScore: > 0 } winner)
        {
            winner.addTitle(BasketballPlayer.TITLE_PLAYER_WEEK);
        }

        players.ForEach(player => player.ResetLastGamescore());
    }

    public static void VoteForAllStarPlayers(
        BasketballSeason season, BasketballPersonaEngine personaEngine, BasketballDodurEngine? dodurEngine, IPostmanEngine postmanEngine, string? playerTeamId)
    {
    }

    public static void VoteForThreePointsChallenge(
        BasketballSeason season, BasketballPersonaEngine personaEngine, string? playerTeamId, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForDunkContest(BasketballSeason season, BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForUltimateDuel(BasketballSeason season, BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForMvpPlayers(BasketballSeason season, BasketballPersonaEngine personaEngine, string? playerTeamId, IPostmanEngine postmanEngine)
    {
    }

    public static void SendMvpRacePreview(BasketballSeason season, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForRookieOfYear(BasketballSeason season, BasketballPersonaEngine personaEngine, string? playerTeamId, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForMostImprovedPlayer(
        BasketballSeason season, string? coachTeamId, BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForDpoy(
        BasketballSeason season,
        string? coachTeamId,
        string[] positionsAcronyms,
        string[] positions,
        BasketballPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IDodurEngine dodurEngine)
    {
    }

    public static void VoteForPositionPlayersOfTheYear(
        BasketballSeason season,
        string? coachTeamId,
        string[] positionsAcronyms,
        string[] positions,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IDodurEngine dodurEngine)
    {
    }

    public static void VoteForSixthMan(BasketballSeason season, string? coachTeamId, BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
    }

    public static void VoteForTripleCrowns(BasketballSeason season)
    {
    }

    public static void VoteForCollegeFreshmanYear(
        BasketballSeason season, string? coachTeamId, BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
    }

    public static void SendBestPlayersWorldRanking(BasketballSeason season, IPostmanEngine postmanEngine)
    {
    }
}
