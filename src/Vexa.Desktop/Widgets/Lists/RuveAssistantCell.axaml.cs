namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="RuveAssistantRow"/>.</summary>
public sealed partial class RuveAssistantCell : GameControl
{
    public RuveAssistantCell() => InitializeComponent();
}
