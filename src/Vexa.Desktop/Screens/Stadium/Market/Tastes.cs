/*
 * Shows a row of small icons with numbers for how fans, families and, if given, tourists like
 * something. Show empties the row and fills it through Add, so one instance can serve for one
 * thing after another.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How much fans, families and tourists like something.</summary>
public sealed class Tastes : StackPanel
{
    public Tastes()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 12;
        VerticalAlignment = VerticalAlignment.Center;
    }

    /// <summary>
    /// Null leaves the tourists out altogether, while 0 shows them with a pale zero.
    /// </summary>
    public void Show(int fans, int families, int? tourists = null)
    {
        Children.Clear();
        Add(MaterialIconKind.HandClap, "market_fans", fans);
        Add(MaterialIconKind.HumanMaleFemaleChild, "market_families", families);
        if (tourists is { } value)
        {
            Add(MaterialIconKind.CameraOutline, "market_tourists", value);
        }
    }

    private void Add(MaterialIconKind icon, string whom, int value)
    {
        // The transparent background lets the pointer hit the gaps between icon and number too, so
        // the tooltip appears over the whole entry.
        StackPanel taste = new()
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Background = Avalonia.Media.Brushes.Transparent,
            Opacity = value == 0 ? 0.45 : 1,
            Children =
            {
                new Icon { Kind = icon, Size = 16, VerticalAlignment = VerticalAlignment.Center },
                new TextBlock { Text = Figures.Whole(value), Classes = { "small", "number" }, FontWeight = Avalonia.Media.FontWeight.Bold, MinWidth = 9 },
            },
        };
        ToolTip.SetTip(taste, TranslationService.Instance.GetString("label_and_text", TranslationService.Instance.GetString(whom), value));
        Children.Add(taste);
    }
}
