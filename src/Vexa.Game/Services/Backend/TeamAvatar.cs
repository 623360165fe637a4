namespace Vexa.Game.Services;

/// <summary>A team as it stands beside its coach's name on a leaderboard, in the field that is meant for a picture's address.</summary>
[SavedRecord]
public readonly record struct TeamAvatar(string City, string Name, string Color, string Logo)
{
    public const string Separator = ":/:";

    /// <summary>Nothing when the text is of another kind.</summary>
    public static TeamAvatar? Parse(string? text) =>
        text?.Split(Separator) is [var city, var name, var color, var logo] ? new TeamAvatar(city, name, color, logo) : null;

    public override string ToString() => string.Join(Separator, City, Name, Color, Logo);
}
