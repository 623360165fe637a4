namespace Vexa.Desktop.Framework;

/// <summary>The rankings, opened at one entry; -1 for the first.</summary>
public sealed record RankingsArgs(int IndexToNavigateTo = -1) : INavigationArgs;
