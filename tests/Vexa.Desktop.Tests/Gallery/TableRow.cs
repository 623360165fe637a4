/*
 * Carries one table line's values; both flags are off unless set.
 */
namespace Vexa.Desktop.Tests.Gallery;

public sealed record TableRow(string Team, string Share, int Wins, int Losses, bool IsOwn = false, bool IsCut = false);
