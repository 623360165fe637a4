namespace Vexa.Game.Baseball;

/// <summary>One entry in a team's log of an inning.</summary>
/// <param name="hitterId">The batter, the runner, or who begins to pitch.</param>
/// <param name="result">What happened, by the codes below.</param>
/// <param name="errorName">Who let the ball go.</param>
[SavedRecord]
public class GameHit(string hitterId, int result, string? errorName = null)
{
    public const int Out = 0;
    public const int Walk = 1;
    public const int Single = 2;
    public const int Double = 3;
    public const int Triple = 4;
    public const int Homerun = 5;

    /// <summary>Somebody has come home. His run follows the hit that brought him.</summary>
    public const int Run = 6;

    /// <summary>Opens every half inning, and marks a change of pitchers.</summary>
    public const int Pitching = 7;

    public const int Strikeout = 8;
    public const int Steal = 9;
    public const int Sacrifice = 10;
    public const int Error = 11;

    public string HitterId { get; private set; } = hitterId;
    public int Result { get; private set; } = result;
    public string? ErrorName { get; private set; } = errorName;

    public bool IsHit => Result is >= Single and <= Homerun;

    public bool IsOut => Result is Out or Strikeout or Sacrifice;
}
