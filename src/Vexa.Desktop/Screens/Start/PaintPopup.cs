using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Every colour that a club can wear, the player's own among them.</summary>
public sealed class PaintPopup : QuestionPopup<TeamColor?>
{
    private const int Columns = 8;

    /// <summary>Greys have no hue worth sorting by and follow the colours.</summary>
    private const double GreySaturation = 0.2;

    /// <param name="colors">To choose from.</param>
    /// <param name="current">The code of the one that the club wears now.</param>
    public PaintPopup(IEnumerable<TeamColor> colors, string current)
        : base(null)
    {
        Title = GetString("create_team_color");
        UniformGrid swatches = new() { Columns = Columns, ColumnSpacing = 8, RowSpacing = 8, Margin = new Avalonia.Thickness(4) };
        XYFocus.SetNavigationModes(swatches, XYFocusNavigationModes.Keyboard);
        swatches.Children.AddRange(colors.OrderBy(GetHue).Select(color => CreateSwatch(color, color.Code.Equals(current, StringComparison.OrdinalIgnoreCase))));
        Content = swatches;
        AddButton(GetString("cancel"));
    }

    public new Task<TeamColor?> Ask() => base.Ask();

    private static double GetHue(TeamColor color)
    {
        HslColor hsl = TeamUiUtils.ParseColor(color.Code).ToHsl();
        return hsl.S < GreySaturation ? 360 + hsl.L : hsl.H;
    }

    private Button CreateSwatch(TeamColor color, bool isCurrent)
    {
        Color paint = TeamUiUtils.ParseColor(color.Code);
        Button swatch = new()
        {
            MinHeight = 44,
            Padding = default,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            Background = new ImmutableSolidColorBrush(paint),
            Foreground = new ImmutableSolidColorBrush(Tones.WriteOn(paint)),
            BorderThickness = new Avalonia.Thickness(1),
            Content = new Icon { Kind = isCurrent ? MaterialIconKind.CheckBold : null, Size = 18 },
            IsDefault = isCurrent,
        };
        // Black paint would vanish on a dark dialog, and white paint on a light one.
        swatch.Bind(Button.BorderBrushProperty, swatch.GetResourceObservable("line"));
        ToolTip.SetTip(swatch, color.Name);
        AutomationProperties.SetName(swatch, color.Name);
        swatch.Click += (_, _) => Answer(color);
        return swatch;
    }
}
