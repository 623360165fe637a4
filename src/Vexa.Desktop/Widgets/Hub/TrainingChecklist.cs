namespace Vexa.Desktop.Widgets;

/// <summary>The ways to a better team that the hub's checklist shows, in order.</summary>
public sealed class TrainingChecklist
{
    public List<TrainingChecklistItem> ListItems { get; init; } = [];
}
