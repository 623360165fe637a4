namespace Vexa.Desktop.Art;

/// <summary>What someone is to the club, which decides how he is dressed.</summary>
public enum Role
{
    Player,
    Coach,
    Staff,
    Journalist,
    Fan,
}

/// <summary>What is known about someone whose portrait is drawn. The same key always gives the same face, which ages with the person.</summary>
public sealed record Person(string Key, bool IsFemale, int Age, Role Role)
{
    /// <summary>From 0, the darkest, to 9; drawn from the key when it is not known.</summary>
    public int? Skin { get; init; }
}
