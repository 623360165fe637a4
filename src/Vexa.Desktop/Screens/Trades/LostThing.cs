namespace Vexa.Desktop.Screens.Trades;

/// <summary>Something that waits on a free shelf for whoever lost it. Kept in "Art/shelves.json", shelf by shelf.</summary>
/// <param name="Scene">The picture.</param>
/// <param name="X">From the left side of a page that is 1232 wide.</param>
/// <param name="Above">How far above the shelf it begins.</param>
/// <param name="Size">Its width.</param>
internal sealed record LostThing(string Scene, double X, double Above, double Size)
{
    private static readonly Lazy<LostThing[][]> Shelves = new(() => ArtFile.Read<LostThing[][]>("shelves"));

    public static int ShelvesCount => Shelves.Value.Length;

    public static LostThing[] ListOn(int shelf) => Shelves.Value[shelf];
}
