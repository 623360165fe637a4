namespace Vexa.Game.League;

/// <summary>A file of names, numbers and pictures that the player gives to his league.</summary>
public class ImportData
{
    public double Version;

    /// <summary>From a player's current name to his new one; so are the other maps of players.</summary>
    public Dictionary<string, string>? Names;

    /// <summary>From a city to the name of its team.</summary>
    public Dictionary<string, string>? Teams;

    public Dictionary<string, int>? Jerseys;
    public Dictionary<string, string>? Avatars;
}
