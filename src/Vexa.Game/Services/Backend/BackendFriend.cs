namespace Vexa.Game.Services;

/// <summary>Another player on the user's list of friends; his display name is his gamer tag.</summary>
public sealed record BackendFriend(string Id, string TitleDisplayName, string Username);
