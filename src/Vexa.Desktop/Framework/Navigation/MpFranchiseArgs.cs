namespace Vexa.Desktop.Framework;

/// <summary>One franchise contest.</summary>
public sealed record MpFranchiseArgs(int FranchiseId) : INavigationArgs;
