namespace Vexa.Game.CareerModes;

/// <summary>A crew that can be challenged on the blacktop.</summary>
public sealed record BlacktopTeam
{
    /// <summary>Where its players come from.</summary>
    public enum TeamType
    {
        /// <summary>The coach's own bench.</summary>
        BENCH = 0,

        /// <summary>Anybody in the league.</summary>
        RANDOM = 1,

        /// <summary>All-stars only.</summary>
        RANDOM_STARS = 2,

        /// <summary>Five legends, always the same.</summary>
        LEGENDS = 3,
    }

    public int Id { get; init; }

    public string Name { get; init; } = "";

    public string City { get; init; } = "";

    public string Description { get; init; } = "";

    public TeamType Type { get; init; }

    /// <summary>The key of its emblem.</summary>
    public string Image { get; init; } = "";

    public string TeamColor { get; init; } = "";

    /// <summary>For a crew of legends: the id of each, or the id, "-" and the name that the street calls him by.</summary>
    public List<string> ListLegendIds { get; init; } = [];
}
