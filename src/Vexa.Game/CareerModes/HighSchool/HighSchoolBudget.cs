namespace Vexa.Game.CareerModes;

/// <summary>How a high school's points are split for a year.</summary>
public sealed record HighSchoolBudget(int Coaching, int Training, int Hiring, int Scouting)
{
    /// <summary>Every school has these, besides what it has earned.</summary>
    public const int BasePoints = 4;

    public int Total => Coaching + Training + Hiring + Scouting;
}
