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
    public List<ImportTeam>? TeamsData;

    /// <summary>A club's emblem from the web; the other members are for the authors of such files.</summary>
    public class ImportTeam
    {
        public string? City;
        public string? Name;
        public string? Logo;
        public string? Color;

        /// <summary>Web address of a picture.</summary>
        public string? CustomLogo;
    }
}
