using System.Text.Json.Serialization;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>One way to a better team, and where it leads.</summary>
public sealed class TrainingChecklistItem
{
    [JsonConverter(typeof(JsonStringEnumConverter<TrainingType>))]
    public enum TrainingType
    {
        /// <summary>Opens the screen of that name.</summary>
        LINK = 0,

        MINOR_TEAM = 1,
        DAILY_BONUS = 2,
        MP = 3,
        HTTP = 4,
        SUPPORT = 5,
        APP_STORE = 6,
    }

    /// <summary>The key of its name; <see cref="Hint"/> is the key of a sentence about it.</summary>
    public string Title { get; init; } = "";

    public string Hint { get; init; } = "";

    [JsonConverter(typeof(JsonStringEnumConverter<MaterialIconKind>))]
    public MaterialIconKind Icon { get; init; }

    public TrainingType Type { get; init; }

    /// <summary>A screen.</summary>
    public string Link { get; init; } = "";

    /// <summary>A web page.</summary>
    public string HttpLink { get; init; } = "";

    public bool IsHighlighted { get; init; }
}
