namespace Vexa.Game.Services;

/// <summary>A place on a leaderboard.</summary>
/// <param name="Position">0 for the first.</param>
/// <param name="StatValue">What the player has posted.</param>
/// <param name="DisplayName">His gamer tag.</param>
/// <param name="Avatar">His team, as <see cref="TeamAvatar"/> writes it.</param>
/// <param name="IsUser">The one who asked.</param>
public sealed record LeaderboardEntry(int Position, int StatValue, string DisplayName, string Avatar, bool IsUser);
