namespace Vexa.Game.Baseball;

/// <summary>One entry in a team's log of an inning.</summary>
/// <param name="hitterId">The batter, the runner, or who begins to pitch.</param>
/// <param name="result">What happened, by the codes below.</param>
/// <param name="errorName">Who let the ball go.</param>
[SavedRecord]
public class GameHit(string hitterId, int result, string? errorName = null)
{
    public const int OUT = 0;
    public const int WALK = 1;
    public const int SINGLE = 2;
    public const int DOUBLE = 3;
    public const int TRIPLE = 4;
    public const int HOMERUN = 5;

    /// <summary>Somebody has come home. His run follows the hit that brought him.</summary>
    public const int RUN = 6;

    /// <summary>Opens every half inning, and marks a change of pitchers.</summary>
    public const int PITCHING = 7;

    public const int STRIKEOUT = 8;
    public const int STEAL = 9;
    public const int SACRIFICE = 10;
    public const int ERROR = 11;

    public string HitterId { get; private set; } = hitterId;
    public int Result { get; private set; } = result;
    public string? ErrorName { get; private set; } = errorName;

    public bool IsHit => Result is >= SINGLE and <= HOMERUN;

    public bool IsOut => Result is OUT or STRIKEOUT or SACRIFICE;
}
