namespace Vexa.Desktop.Art;

/// <summary>How somebody feels, in the five steps that the window shows.</summary>
public enum Mood
{
    Miserable,
    Low,
    Even,
    Good,
    Excellent,
}

public static class Moods
{
    /// <param name="morale">0 to 100.</param>
    public static Mood Of(int morale) => morale switch
    {
        >= 80 => Mood.Excellent,
        >= 60 => Mood.Good,
        >= 50 => Mood.Even,
        >= 40 => Mood.Low,
        _ => Mood.Miserable,
    };
}
