using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vexa.Game.Services;

/// <summary>What a reward item holds: points, a legend or an event player.</summary>
public sealed class ItemContents
{
    /// <summary>More than any reward brings; a server that says so is wrong.</summary>
    internal const int MostPoints = 100_000;

    [JsonPropertyName("points")]
    [JsonNumberHandling(JsonNumberHandling.AllowReadingFromString)]
    public double Points { get; init; }

    public string? PlayerId { get; init; }

    public string? EventPlayerId { get; init; }

    /// <summary>0 when the item brings none, or can't be right.</summary>
    [JsonIgnore]
    public int WholePoints => Points is >= 0 and <= MostPoints ? Points.TruncateToInt() : 0;

    /// <summary>An item that says nothing readable is empty.</summary>
    public static ItemContents Of(CatalogItem definition)
    {
        try
        {
            return (definition.CustomData is { } data ? Core.JsonConverter.FromJson<ItemContents>(data) : null) ?? new ItemContents();
        }
        catch (JsonException exception)
        {
            Logger.LogException(exception);
            return new ItemContents();
        }
    }
}
