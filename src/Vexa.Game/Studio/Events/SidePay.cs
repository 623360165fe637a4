namespace Vexa.Game.Studio;

/// <summary>What the stronger side of an event gets: each coach by what he has done for it, in fifths of the whole.</summary>
internal static class SidePay
{
    private const int Parts = 5;

    /// <summary>The item that brings a coach his part; nothing for somebody who was hardly there.</summary>
    /// <param name="item">Its parts are items of their own: "rope_1" to "rope_5".</param>
    /// <param name="points">What he has gathered for his side.</param>
    /// <param name="pointsOfPart">As much brings one part.</param>
    public static string? Choose(string item, int points, int pointsOfPart) => Math.Min(Parts, points / pointsOfPart) is > 0 and var parts ? $"{item}_{parts}" : null;
}
