namespace Vexa.Desktop.Framework;

/// <summary>A game against another coach, before it is played.</summary>
public sealed record OnlineGameArgs(OnlineGame Game) : INavigationArgs;
