using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>How event players travel: what their coach of the train looks like, and what tells something about those who hide.</summary>
internal sealed class TravelArt
{
    private const string Suitcase = "hint.suitcase";
    private const int Hues = 360;
    private const double PaintStrength = 0.45;
    private const double PaintLight = 0.3;
    private const double StripeLight = 0.7;

    private static readonly Lazy<TravelArt> Single = new(() => ArtFile.Read<TravelArt>("travelers"));

    /// <summary>Paint and stripe by the collection's id.</summary>
    public required Dictionary<string, Color[]> Collections { get; init; }

    /// <summary>The thing that belongs to a player's nickname, by his event id.</summary>
    public required Dictionary<string, string> Hints { get; init; }

    /// <summary>A collection that the studio has added since gets its colours from its name.</summary>
    public static (Color Paint, Color Stripe) GetColors(MpEventPlayers collection)
    {
        if (Single.Value.Collections.TryGetValue(collection.Id, out Color[]? known))
        {
            return (known[0], known[1]);
        }

        int hue = KeyedChoice.Pick(collection.Name, "paint", Hues);
        return (new HslColor(1, hue, PaintStrength, PaintLight).ToRgb(), new HslColor(1, (hue + Hues / 2) % Hues, PaintStrength, StripeLight).ToRgb());
    }

    public static string GetHint(MpEventPlayer player) => Single.Value.Hints.GetValueOrDefault(player.EventId, Suitcase);
}
