namespace Vexa.Desktop.Art;

/// <summary>The plan of the place around the arena: what is always there, and where everything stands that a club may own.</summary>
internal sealed class PlaceArt
{
    private static readonly Lazy<PlaceArt> Single = new(() => ArtFile.Read<PlaceArt>("place"));

    public static PlaceArt Instance => Single.Value;

    public required SceneArt.Layer[] Ground { get; init; }

    /// <summary>City, trees, lamps and parked cars.</summary>
    public required PlaceThing[] Scenery { get; init; }

    /// <summary>Any number of the first ones is spread over the whole place.</summary>
    public required PlaceThing[] Crowd { get; init; }

    /// <summary>Those on the court.</summary>
    public required PlaceThing[] Players { get; init; }

    public required PlaceTraveler[] Travelers { get; init; }

    /// <summary>One for each purpose: "food", "store", "museum", "stage", "free", "site", "numbers".</summary>
    public required Dictionary<string, PlaceThing> Spots { get; init; }

    /// <summary>Room for all further shops.</summary>
    public required PlaceThing[] Stalls { get; init; }

    /// <summary>Decorations, by their number in the catalogue.</summary>
    public required Dictionary<int, PlaceThing> Sights { get; init; }
}
