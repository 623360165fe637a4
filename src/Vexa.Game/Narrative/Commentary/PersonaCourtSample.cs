namespace Vexa.Game.Narrative;

/// <summary>A comment on a play, and when it fits.</summary>
public sealed class PersonaCourtSample
{
    public enum Trigger
    {
        DUNK = 0,
        THREE = 1,
        STEALS = 2,
        BLOCKS = 3,
        AND_ONE = 4,
        HOT_STREAK = 5,
        MIDRANGE = 6,
        FAIL = 7,
        FOUL = 8,
        NOTHING = 9,
        CAREER_HIGH_POINTS = 10,
    }

    public enum TriggerTag
    {
        Rookie = 0,
        Winning = 1,
        Losing = 2,
        CloseGame = 3,
        AllStar = 4,
        TwentyFivePpg = 5,
        FourthQuarter = 6,
        Playoffs = 7,
        Overtime = 8,
        Guard = 9,
        Forward = 10,
        Center = 11,
        ThreesCount = 12,
    }

    public string Text { get; init; } = "";
    public Trigger SampleTrigger { get; init; }

    /// <summary>All of them must hold; without any, the comment always fits.</summary>
    public List<TriggerTag> ListTags { get; init; } = [];
}
