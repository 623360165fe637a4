namespace Vexa.Game.Studio;

/// <param name="Points">What he had gathered.</param>
/// <param name="Side">From 1; below 1 for none.</param>
/// <param name="Place">Among all who played that week; 0 while it is still to come.</param>
[SavedRecord]
internal sealed record WeeklyResult(int Points, int Side, int Place);
