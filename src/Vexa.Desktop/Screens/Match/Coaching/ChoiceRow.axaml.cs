namespace Vexa.Desktop.Screens.Match;

/// <summary>Something that the coach has settled, and may settle anew by a click. Rows under one another share a size scope.</summary>
public sealed partial class ChoiceRow : WrittenButton
{
    public ChoiceRow() => InitializeComponent();

    public string? SlotText
    {
        get => Slot.Text;
        set => Slot.Text = value;
    }

    public string? ChoiceText
    {
        get => Choice.Text;
        set => Choice.Text = value;
    }
}
