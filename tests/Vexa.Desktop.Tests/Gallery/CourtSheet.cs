using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Gallery;

public sealed class CourtSheet() : ArtSheet(new WrapPanel { ItemSpacing = 20, LineSpacing = 20, Children = { Whole, Half, Zones } })
{
    private static readonly Color Home = Color.Parse("#0A8F8F");
    private static readonly Color Guest = Color.Parse("#C94A62");
    private static readonly Picture Emblem = Picture.Find("ic_team_breakers");

    private static Court Whole => new()
    {
        Source = new CourtPicture(false, Home, Emblem),
        Height = 360,
        Shots = [.. Enumerable.Range(0, 30).Select(i => new CourtShot(CourtPlan.GetMiddle(1 + i % 9) + new Vector(i % 7 - 3, i % 5 - 2), i % 3 != 0, i % 2 == 0 ? Home : Guest, i % 2 == 0))],
    };

    private static Court Half => new() { Source = new CourtPicture(true, Home, Emblem), Height = 600 };

    private static ZoneChart Zones => new() { Width = 300, Values = [.. Enumerable.Range(1, 9).Select(zone => new ZoneValue($"{30 + zone * 4}", zone % 5))] };
}
