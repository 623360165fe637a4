namespace Vexa.Game.Services;

/// <summary>News for all players.</summary>
public sealed record TitleNewsItem(string NewsId, DateTimeOffset Timestamp, string Title, string Body);
