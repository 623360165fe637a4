namespace Vexa.Game.Core;

/// <summary>A city that can hold a club.</summary>
public class City
{
    private const string CustomName = "Custom";

    public string Name = "";
    public string Logo = "";
    public string Color = "";
    public int Conference;

    /// <summary>Baseball clubs play in three.</summary>
    public int BaseballConference;

    /// <summary>With the shipped players its basketball club begins among the weakest: a coach has to ask for it.</summary>
    public bool IsUphill;

    public City()
    {
    }

    public City(string name, string logo, string color, int conference)
    {
        Name = name;
        Logo = logo;
        Color = color;
        Conference = conference;
    }

    /// <summary>A city that the player names himself.</summary>
    public static City Custom(string logo, string color) => new(CustomName, logo, color, 0);

    /// <summary>Orders cities by name, as the player's language does.</summary>
    public static int Compare(City? x, City? y) => x is null || y is null ? 0 : string.Compare(x.Name, y.Name, StringComparison.CurrentCulture);

    /// <summary>Whether it stands for a city that the player names himself.</summary>
    public bool IsCustom() => Name == CustomName;
}
