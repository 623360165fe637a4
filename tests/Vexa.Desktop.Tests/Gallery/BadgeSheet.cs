namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Everything that the game's data name: the logos, the rings, and the pictures of achievements, events and scenarios.</summary>
public sealed class BadgeSheet() : ArtSheet(Row(All, 96), Row(All, 32))
{
    private static readonly Picture[] All = [.. ArtKeys.All.Select(Picture.Find)];
}
