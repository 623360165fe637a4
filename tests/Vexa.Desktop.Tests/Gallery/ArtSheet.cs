/*
 * Base of the gallery's sheets: a derived class passes its rows to the constructor, which stacks
 * them and fixes the control's height to what they need. Row and Clubs supply material for such
 * rows.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Many pictures of one kind side by side, in each size in which the game shows them.</summary>
public abstract class ArtSheet : UserControl
{
    private const double SheetWidth = 1440;

    protected ArtSheet(params IEnumerable<Control> rows)
    {
        StackPanel sheet = new() { Spacing = 24, Margin = new Thickness(20) };
        sheet.Children.AddRange(rows);
        // Wrapping rows have no known height until their width is set, so the sheet is measured at
        // full width with unlimited height.
        sheet.Measure(new Size(SheetWidth, double.PositiveInfinity));
        Height = sheet.DesiredSize.Height;
        Content = sheet;
    }

    protected static (EmblemDesign Emblem, string City)[] Clubs { get; } =
        [.. DataContainer.Instance.GetTeamData().ListCities.Select(city => (EmblemDesign.Of(city.Logo, Color.Parse(city.Color)), city.Name))];

    protected static Control Row(IEnumerable<Picture> pictures, double height, double radius = 0)
    {
        // The gap grows with the pictures but stays at least 4: height 96 gives 8, height 32 gives
        // 4.
        double gap = Math.Max(4, height / 12);
        WrapPanel row = new() { ItemSpacing = gap, LineSpacing = gap };
        row.Children.AddRange(pictures.Select(picture => new PictureView { Source = picture, Height = height, CornerRadius = new CornerRadius(radius) }));
        return row;
    }
}
