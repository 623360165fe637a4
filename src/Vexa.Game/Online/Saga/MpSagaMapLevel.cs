namespace Vexa.Game.Online;

/// <summary>A stop on a map, and the club that has to be beaten there in a series.</summary>
public sealed class MpSagaMapLevel
{
    private const int LongestUsualSeries = 5;

    /// <summary>Its place on the map.</summary>
    public int Id { get; init; }

    public BasketGameConfig GameConfig { get; init; } = new();
    public string TeamCity { get; init; } = "";
    public string TeamName { get; init; } = "";
    public string TeamLogo { get; init; } = "";
    public string TeamColor { get; init; } = "";

    /// <summary>The ratings of its players lie around it in a usual league, whose average club wins half of its matches against 57.</summary>
    public int Strength { get; init; }

    /// <summary>5 or 7.</summary>
    public int BestofSeries { get; init; } = LongestUsualSeries;

    public bool CanDropReward { get; init; }

    /// <summary>In percent.</summary>
    public double ProbabilityToDropReward { get; init; }

    /// <summary>What may lie there when the series is won.</summary>
    public List<string> ListItemsIdToDrop { get; init; } = [];

    public int WinsNeeded => BestofSeries / 2 + 1;

    public bool IsBossLevel() => BestofSeries > LongestUsualSeries;

    public string GetCompleteTeamName() => $"The {TeamCity} {TeamName}";

    /// <summary>The same ten players every time, made anew for each game. They are as hard to beat in every league.</summary>
    public BasketballTeam GetTeam() =>
        CoachTeams.Create($"saga {TeamCity} {TeamName}", new TeamAvatar(TeamCity, TeamName, TeamColor, TeamLogo), Strength + LeagueLevel.GetLead(), 0);
}
