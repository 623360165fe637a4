/*
 * Holds two sets of brushes under the same names, worked out from one team's colour, so that a
 * lookup by name gives the one for the theme variant in force. Look merges it into the resources
 * of a control or of the application, and replaces the whole dictionary when the colour changes.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;

namespace Vexa.Desktop.Theme;

/// <summary>The brushes of one team's colour, for dark and light mode.</summary>
public sealed class AccentResources : ResourceDictionary
{
    private const double TintOpacity = 0.24;

    /// <summary>White and black cover more than a colour does.</summary>
    private const double GreyTintOpacity = 0.13;

    /// <summary>On a dark row, quiet text can still be read on yellow.</summary>
    private const double BrightTintOpacity = 0.18;

    /// <summary>
    /// Weaker than Facet.UnderWhite with its 0.16, because darkening the ground takes contrast away
    /// from black text.
    /// </summary>
    private static readonly IBrush ShadeUnderBlack = new ImmutableSolidColorBrush(Colors.Black, 0.1);

    public AccentResources(Color team)
    {
        ThemeDictionaries[ThemeVariant.Dark] = CreateBrushes(team, isDark: true);
        ThemeDictionaries[ThemeVariant.Light] = CreateBrushes(team, isDark: false);
    }

    private static ResourceDictionary CreateBrushes(Color team, bool isDark)
    {
        // OfControls and not Of: a grey team gets a white or nearly black fill here.
        AccentColors colors = AccentColors.OfControls(team, isDark);
        // The tint is the fill made sheer: 0.13 if the fill is grey, 0.18 under black text in dark
        // mode, otherwise 0.24.
        return new ResourceDictionary
        {
            ["fill"] = new ImmutableSolidColorBrush(colors.Fill),
            ["on"] = new ImmutableSolidColorBrush(colors.On),
            ["text"] = new ImmutableSolidColorBrush(colors.Text),
            ["mark"] = new ImmutableSolidColorBrush(colors.Mark),
            ["deep"] = new ImmutableSolidColorBrush(colors.Deep),
            ["ground"] = new ImmutableSolidColorBrush(Tones.IsForWalls(team) ? colors.Deep : Tones.GreyGround),
            ["tint"] = new ImmutableSolidColorBrush(colors.Fill, AccentColors.IsGrey(colors.Fill) ? GreyTintOpacity : isDark && colors.On == Colors.Black ? BrightTintOpacity : TintOpacity),
            ["ThemeAccentBrush"] = new ImmutableSolidColorBrush(colors.Fill),
            ["HighlightBrush"] = new ImmutableSolidColorBrush(colors.Fill),
            ["HighlightForegroundBrush"] = new ImmutableSolidColorBrush(colors.On),
            ["shade"] = colors.On == Colors.White ? Facet.UnderWhite : ShadeUnderBlack,
        };
    }
}
