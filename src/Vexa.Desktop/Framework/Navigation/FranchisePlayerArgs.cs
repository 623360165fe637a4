namespace Vexa.Desktop.Framework;

/// <summary>What the franchise player comes home for.</summary>
/// <param name="IsRetiring">He is asked at once whether he wants to retire.</param>
public sealed record FranchisePlayerArgs(bool IsRetiring) : INavigationArgs;
