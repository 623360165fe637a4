using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A tip of the coach's assistant.</summary>
/// <param name="Text">May hold the names' tags.</param>
public sealed record RuveAssistantRow(string Title, string Text, MaterialIconKind Icon) : ListRow<RuveAssistantCell>
{
    /// <summary>Opening it leads to what it speaks of.</summary>
    public bool HasLink { get; init; }
}
