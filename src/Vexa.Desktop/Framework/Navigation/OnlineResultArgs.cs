namespace Vexa.Desktop.Framework;

/// <summary>A game against another coach that has just been played.</summary>
/// <param name="Game">Against whom, and in which mode.</param>
/// <param name="Match">What happened.</param>
/// <param name="Answer">What the studio gave for it.</param>
/// <param name="Before">The player as he came to the match.</param>
/// <param name="Words">What the other coach says to it.</param>
public sealed record OnlineResultArgs(OnlineGame Game, OnlineMatch Match, MpApiResponse Answer, StudioUser Before, string Words) : INavigationArgs;
