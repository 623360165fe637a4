namespace Vexa.Game.CareerModes;

/// <summary>How a university's points are split for a year.</summary>
public sealed record UniversityBudget(int Marketing, int Hiring, int Training, int Facilities)
{
    public int Total => Marketing + Hiring + Training + Facilities;

    /// <summary>A university needs somebody who speaks for it.</summary>
    public UniversityBudget Clamp() => new(Math.Max(1, Marketing), Math.Max(0, Hiring), Math.Max(0, Training), Math.Max(0, Facilities));
}
