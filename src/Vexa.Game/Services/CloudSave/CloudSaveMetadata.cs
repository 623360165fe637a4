namespace Vexa.Game.Services;

/// <summary>What is told of a career that was stored away, without opening it.</summary>
public sealed class CloudSaveMetadata
{
    /// <summary>For reading from JSON.</summary>
    public CloudSaveMetadata()
    {
    }

    public CloudSaveMetadata(string gameId, SportsTeam coachTeam)
    {
        GameId = gameId;
        SaveTimestamp = TimeUtils.GetCurrentTimestamp();
        DeviceName = Environment.MachineName;
        TeamName = $"{coachTeam}";
        TeamLogo = coachTeam.Logo;
        TeamColor = coachTeam.Color;
    }

    public string GameId { get; init; } = "";

    /// <summary>Unix milliseconds.</summary>
    public double SaveTimestamp { get; init; }

    public string? DeviceName { get; init; }
    public string? TeamName { get; init; }
    public string? TeamLogo { get; init; }
    public string? TeamColor { get; init; }
    public int SeasonsCount { get; init; }

    /// <summary>0 for the first.</summary>
    public int SeasonDay { get; init; }
}
