namespace Vexa.Game.CareerModes;

/// <summary>The kinds of career that a team can be founded for.</summary>
public enum GameMode
{
    REGULAR = 0,

    /// <summary>The coach is fired after a season with more losses than wins.</summary>
    CHALLENGE = 1,

    /// <summary>The owner's trust decides whether the coach keeps his team; other teams may want him.</summary>
    CAREER = 2,

    /// <summary>One player's career in place of a coach's.</summary>
    MY_PLAYER = 3,

    SPEEDRUN = 4,
    JAM = 5,
    EPIC_TIERS = 6,
    COLLEGE = 7,
}
