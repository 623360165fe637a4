namespace Vexa.Game.Sports;

/// <param name="TeamIds">The first plays the second, the third the fourth.</param>
/// <param name="WinsRequired">To go on.</param>
public sealed record PlayoffRound(List<string> TeamIds, int WinsRequired);
