/*
 * Fills a checklist row once from its item, looking up title and hint as translation keys, and
 * leaves what a click does to the caller's action.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="TrainingChecklistItem"/>.</summary>
public sealed partial class TrainingChecklistCell : GameControl
{
    public TrainingChecklistCell() => InitializeComponent();

    public TrainingChecklistCell(TrainingChecklistItem item, Action open) : this()
    {
        Icon.Kind = item.Icon;
        Title.Text = GetString(item.Title);
        Hint.Text = GetString(item.Hint);
        CellBackground.Classes.Set("highlight", item.IsHighlighted);
        CellButton.Click += (_, _) => open();
    }
}
