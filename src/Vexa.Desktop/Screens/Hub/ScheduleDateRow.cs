namespace Vexa.Desktop.Screens.Hub;

/// <summary>A date between the games of a schedule.</summary>
public sealed record ScheduleDateRow(string Title, bool IsToday) : ListRow<ScheduleDateCell>;
