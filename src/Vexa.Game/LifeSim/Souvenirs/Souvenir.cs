namespace Vexa.Game.LifeSim;

/// <summary>A trophy that a great moment of the career leaves behind.</summary>
[SavedRecord]
public class Souvenir
{
    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public SouvenirType Type { get; private set; }

    /// <summary>The distinction's label, or the id of the player it honours.</summary>
    public string Label { get; private set; } = "";

    public string? PlayerName { get; set; }

    /// <summary>The coach's season.</summary>
    public int Year { get; private set; }

    /// <summary>For reading a stored souvenir.</summary>
    public Souvenir()
    {
    }

    public Souvenir(SouvenirType type, string label, int year)
    {
        Type = type;
        Label = label;
        Year = year;
    }

    [SavedRecord]
    public enum SouvenirType
    {
        HOF = 0,
        MVP = 1,
        ROY = 2,
        CUP = 3,
        CONFERENCE_TITLE = 4,
        COTY = 5,
        DPOY = 6,
        POSITION_YEAR = 7,
        RANDOM_EVENT = 8,
        CHEF_CONTEST = 9,
    }
}
