using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>How good a value is, as a colour of the look. Always stands beside the value itself, never alone.</summary>
public enum Tone
{
    None,
    Bad,
    Low,
    Mid,
    Good,

    /// <summary>As good as it gets: drawn solid.</summary>
    Best,
}

internal static class ToneExtensions
{
    private static readonly Tone[] All = Enum.GetValues<Tone>();

    private const int WellRested = 80;
    private const int Rested = 60;
    private const int Tired = 40;

    /// <summary>The tone of a value that is cut into four equal bands: by 25 on a scale of 100, by 20 on the scale of single skills.</summary>
    public static Tone OfRating(int rating, bool over100) => Math.Floor(rating / (over100 ? 25.0 : 20.0)) switch
    {
        <= 0 => Tone.Bad,
        1 => Tone.Low,
        2 => Tone.Mid,
        _ => Tone.Good,
    };

    public static Tone OfGrade(string? grade) => grade switch
    {
        null or "" => Tone.None,
        _ when grade.Contains('A', StringComparison.Ordinal) => Tone.Best,
        _ when grade.Contains('B', StringComparison.Ordinal) => Tone.Good,
        _ when grade.Contains('C', StringComparison.Ordinal) => Tone.Mid,
        _ when grade.Contains('D', StringComparison.Ordinal) => Tone.Low,
        _ => Tone.Bad,
    };

    public static Tone OfEnergy(int energy) => energy switch
    {
        >= WellRested => Tone.Good,
        >= Rested => Tone.Mid,
        >= Tired => Tone.Low,
        _ => Tone.Bad,
    };

    public static bool IsExhausted(this SportsPlayer player) => OfEnergy(player.Energy) == Tone.Bad;

    /// <summary>Gives the control the one class of the tone: bad, low, mid, good or best.</summary>
    public static void Mark(this Tone tone, StyledElement control)
    {
        foreach (Tone other in All)
        {
            control.Classes.Set(NameOf(other), other == tone && other != Tone.None);
        }
    }

    private static string NameOf(Tone tone) => tone switch
    {
        Tone.Bad => "bad",
        Tone.Low => "low",
        Tone.Mid => "mid",
        Tone.Good => "good",
        Tone.Best => "best",
        _ => "plain",
    };
}
