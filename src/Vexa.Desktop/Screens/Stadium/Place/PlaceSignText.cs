using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The words on a sign: a name with what it earns, and more for whoever comes closer.</summary>
internal sealed class PlaceSignText : StackPanel
{
    private const double MostWidth = 250;

    public PlaceSignText(PlaceSign sign)
    {
        StackPanel line = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 6 };
        line.Children.Add(new TextBlock { Text = sign.Name, FontWeight = FontWeight.SemiBold });
        if (sign.Figure.Length > 0)
        {
            line.Children.Add(new TextBlock { Text = sign.Figure, FontWeight = FontWeight.SemiBold, Classes = { "good" } });
        }

        Children.Add(line);
        Children.Add(new TextBlock { Text = sign.Text, Classes = { "caption", "more" }, TextWrapping = TextWrapping.Wrap, MaxWidth = MostWidth });
    }
}
