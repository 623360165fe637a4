/*
 * Shows the court whole, halved and as a zone chart, the pictures sharing one colour and emblem.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>
/// Static, because base constructor arguments cannot use the instance.
/// </summary>
public sealed class CourtSheet() : ArtSheet(new WrapPanel { ItemSpacing = 20, LineSpacing = 20, Children = { Whole, Half, Zones } })
{
    private static readonly Color Home = Color.Parse("#0A8F8F");
    private static readonly Picture Emblem = Picture.Find("ic_team_breakers");

    private static PictureView Whole => new() { Source = new CourtPicture(false, Home, Emblem), Height = 360 };

    private static PictureView Half => new() { Source = new CourtPicture(true, Home, Emblem), Height = 600 };

    // Labels run from 34 to 66, while the second value cycles through 0 to 4.
    private static ZoneChart Zones => new() { Width = 300, Values = [.. Enumerable.Range(1, 9).Select(zone => new ZoneValue($"{30 + zone * 4}", zone % 5))] };
}
