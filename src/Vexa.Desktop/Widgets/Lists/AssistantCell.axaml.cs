namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="AssistantRow"/>.</summary>
public sealed partial class AssistantCell : GameControl
{
    public AssistantCell() => InitializeComponent();
}
