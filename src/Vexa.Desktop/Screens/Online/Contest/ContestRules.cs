/*
 * Draws the special rules of a contest side by side. Show uses each rule's code as an index into
 * three lists, the signs here and the translated names and descriptions, and CreateRule builds one
 * cell from the three entries. The lists must therefore keep the same order, and a new rule needs
 * an entry in each of them.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What is different in this week's contest, a sign and a few words for each rule.</summary>
public sealed class ContestRules : StackPanel
{
    private const double SignSize = 28;

    /// <summary>By the code of the rule.</summary>
    private static readonly MaterialIconKind[] Signs =
    [
        MaterialIconKind.Weight, MaterialIconKind.HandBackLeftOutline, MaterialIconKind.HandCoinOutline, MaterialIconKind.ArrowDownBoldCircleOutline, MaterialIconKind.Numeric4CircleOutline,
        MaterialIconKind.CrownOutline, MaterialIconKind.WeatherSunny, MaterialIconKind.Numeric2CircleOutline, MaterialIconKind.Crown, MaterialIconKind.WeightLifter,
        MaterialIconKind.RoadVariant, MaterialIconKind.Shuffle, MaterialIconKind.SeatOutline, MaterialIconKind.AccountSchoolOutline, MaterialIconKind.Numeric1BoxOutline,
        MaterialIconKind.Numeric2BoxOutline, MaterialIconKind.Numeric3BoxOutline, MaterialIconKind.Numeric4BoxOutline, MaterialIconKind.Numeric5BoxOutline,
    ];

    public ContestRules() => (Orientation, Spacing) = (Avalonia.Layout.Orientation.Horizontal, 32);

    /// <summary>
    /// Can be called again at any time, since the former rules are cleared first.
    /// </summary>
    public void Show(IEnumerable<int> codes)
    {
        string[] names = TranslationService.Instance.GetStringArray("mp_modifiers");
        string[] texts = TranslationService.Instance.GetStringArray("mp_modifiers_descriptions");
        Children.Clear();
        // A code without a name is left out, so an unknown rule is not shown. With 19 names, code
        // 18 takes the last sign and code 19 is dropped. Signs and descriptions must reach as far
        // as the names.
        Children.AddRange(codes.Where(code => code < names.Length).Select(code => CreateRule(Signs[code], names[code], texts[code])));
    }

    private static Grid CreateRule(MaterialIconKind sign, string name, string text)
    {
        Icon icon = new() { Kind = sign, Size = SignSize };
        // Bound to the resource instead of a fixed brush, so the sign changes colour with the
        // theme.
        icon[!Icon.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        StackPanel words = new()
        {
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Text = name, Classes = { "body", "strong" } },
                new TextBlock { Text = text, Classes = { "body", "small", "second" }, TextWrapping = TextWrapping.Wrap, MaxWidth = 210 },
            },
        };
        // Without a column of its own the text would lie on top of the sign, as a grid puts its
        // children in column 0.
        Grid.SetColumn(words, 1);
        return new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,Auto"), ColumnSpacing = 14, Children = { icon, words } };
    }
}
