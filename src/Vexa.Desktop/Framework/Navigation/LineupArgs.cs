namespace Vexa.Desktop.Framework;

/// <summary>A team's lineup. As a picker it returns a <see cref="LineupResultArgs"/>.</summary>
public sealed record LineupArgs : INavigationArgs
{
    public string? TeamId { get; init; }

    public int? UniversityToFieldId { get; init; }

    public bool IsRosterMode { get; init; }

    public bool IsFreeAgents { get; init; }

    public bool IsPlayerPicker { get; init; }

    /// <summary>Of whom a card is picked; nothing for anybody.</summary>
    public int? Position { get; init; }

    /// <summary>What the columns show; nothing for what suits the team.</summary>
    public StatsDisplay? Display { get; init; }

    public string? WorldCupTeamId { get; set; }

    public bool IsWorldCup => !string.IsNullOrEmpty(WorldCupTeamId);
}
