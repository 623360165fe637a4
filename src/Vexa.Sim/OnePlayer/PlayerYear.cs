namespace Vexa.Sim;

/// <summary>One season of a player.</summary>
/// <param name="Ratings">The sum of the five.</param>
/// <param name="PointsPerGame">In the regular season.</param>
/// <param name="Club">For which he played.</param>
public sealed record PlayerYear(int Ratings, double PointsPerGame, string? Club)
{
    /// <summary>In franchise points, by their source.</summary>
    public Dictionary<string, int> Earned { get; init; } = [];

    public int Income => Earned.Values.Sum();
}
