namespace Vexa.Game.Core;

/// <summary>A ready-made situation to start a career in, with what has to be reached in it.</summary>
public sealed class Scenario
{
    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>The players that the league starts with; nothing for the usual ones.</summary>
    public string RosterToUse { get; init; } = "";

    /// <summary>A picture's name, as is the next.</summary>
    public string Background { get; init; } = "";

    public string Foreground { get; init; } = "";
    public bool UseCityBackground { get; init; }

    /// <summary>The options of a career in this scenario. A career takes a copy, since it changes them.</summary>
    public SeasonConfig SeasonConfig { get; init; } = new();

    public bool HasVictoryConditions { get; init; }

    /// <summary>All of them have to hold.</summary>
    public List<VictoryCondition> ListVictoryConditions { get; init; } = [];

    /// <summary>The club of this city is led by the coach's brother, who keeps his job and has the same surname.</summary>
    public string? BrothersCity { get; init; }

    /// <summary>Whether the scenario can only be won with this city's club in the league.</summary>
    public bool IsAbout(string city) =>
        ListVictoryConditions.Exists(condition => condition.Type == VictoryCondition.VictoryConditionType.OTHER_TEAM_PLAYOFFS && condition.ConditionStringValue == city);
}
