namespace Vexa.Desktop.Tests.Gallery;

/// <summary>All shoes of the catalogue, large and small.</summary>
public sealed class ShoeSheet() : ArtSheet(Row(All, 130), Row(All, 40))
{
    private static readonly Picture[] All = [.. GameAssets.Get<MyPlayerMetadata>().MyPlayerItems.ListItems.Select(ShoePicture.Of)];
}
