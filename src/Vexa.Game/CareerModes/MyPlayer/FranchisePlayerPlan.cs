namespace Vexa.Game.CareerModes;

/// <summary>What the user decides about his franchise player before the first day.</summary>
/// <param name="Name">As it was typed.</param>
/// <param name="Nickname">May be empty.</param>
/// <param name="Position">From 0, the point guard, to 4.</param>
/// <param name="Avatar">The text of a chosen face.</param>
public sealed record FranchisePlayerPlan(string Name, string Nickname, int Position, string Avatar)
{
    /// <summary>He tells of his years at college, and any club may draft him.</summary>
    public bool StartsAtCollege { get; init; }

    public bool IsChallengeMode { get; init; }
    public bool DoesNotWantToManageStadium { get; init; }
}
