namespace Vexa.Game.Online;

/// <summary>The guilds that were here before the player.</summary>
public sealed class Guilds
{
    public List<House> ListGuilds { get; init; } = [];

    /// <param name="Tag">Five characters.</param>
    /// <param name="Name">What stands over the letter boxes.</param>
    public sealed record House(string Tag, string Name);
}
