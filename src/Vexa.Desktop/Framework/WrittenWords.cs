using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>What a screen reader says of a place where much is written. It is only put together when one asks.</summary>
public static class WrittenWords
{
    private const int ListAndTable = 2;

    private static readonly string[] Headings = ["title", "hero", "panel-title"];

    /// <summary>The words that can be seen there, and what its pictures mean. What can be used speaks for itself.</summary>
    public static IEnumerable<string> Read(Visual place) => Read(place, []);

    /// <summary>What a page without a title is about: its first heading, or else its first words.</summary>
    public static string? ReadHeading(Visual page) => page.GetVisualDescendants().OfType<TextBlock>()
        .Where(text => text.IsEffectivelyVisible && Headings.Any(text.Classes.Contains))
        .Select(GetWords)
        .Concat(Read(page))
        .FirstOrDefault(words => words?.Any(char.IsLetter) == true);

    /// <summary>All that is written in a row. A figure follows the heading of its column.</summary>
    public static string ReadRow(Visual row) => string.Join(", ", Read(row, FindHeadings(row)));

    private static IEnumerable<string> Read(Visual place, List<TextBlock> headings) => place.GetVisualChildren().OfType<Control>()
        .Where(part => part is { IsVisible: true, Opacity: > 0 } and (TextBlock or { Focusable: false }) && !AutomationProperties.GetIsColumnHeader(part))
        .SelectMany(part => GetWords(part) is not { Length: > 0 } words ? Read(part, headings)
            : headings.Find(heading => IsUnder(part, heading))?.Text is { } heading && !words.StartsWith(heading, StringComparison.Ordinal) ? [$"{heading} {words}"]
            : [words]);

    private static string? GetWords(Control part) => AutomationProperties.GetName(part) is { Length: > 0 } name ? name
        : part is not TextBlock text ? ToolTip.GetTip(part) as string
        : string.IsNullOrEmpty(text.Text) ? text.Inlines?.Text
        : text.Text;

    /// <summary>Its own, or those over the list in which it scrolls.</summary>
    private static List<TextBlock> FindHeadings(Visual row) => ((IEnumerable<Visual>)[row, .. row.FindAncestorOfType<ScrollViewer>()?.GetVisualAncestors().Take(ListAndTable) ?? []])
        .Select(table => table.GetVisualDescendants().OfType<TextBlock>().Where(text => AutomationProperties.GetIsColumnHeader(text) && text.IsEffectivelyVisible).ToList())
        .FirstOrDefault(headings => headings.Count > 0) ?? [];

    private static bool IsUnder(Visual part, Visual heading) =>
        part.TranslatePoint(default, heading) is { Y: > 0 } place && place.X + part.Bounds.Width > 0 && place.X < heading.Bounds.Width;
}
