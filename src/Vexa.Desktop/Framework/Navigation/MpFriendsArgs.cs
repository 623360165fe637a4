namespace Vexa.Desktop.Framework;

/// <summary>Another coach by his gamer tag: whom to add as a friend, or whom to play.</summary>
public sealed record MpFriendsArgs(string TagToAddAsFriend, bool IsBlacktopGame = false) : INavigationArgs;
