namespace Vexa.Game.Basketball;

/// <summary>What the coach knows of a prospect. The truth shows only after the draft.</summary>
/// <param name="Title">The honour that he brings from college, or -1.</param>
public sealed record ProspectFile(BasketballPlayer Player, bool IsFavorite, bool IsRevealed, int Title, ScoutingReport? Report)
{
    /// <summary>In an ordinary class, thirty are as good as this, and sixty as good as the next.</summary>
    private const int FirstRoundRating = 32;
    private const int SecondRoundRating = 22;

    public enum DraftProjection
    {
        FirstRound = 0,
        SecondRound = 1,
        Undrafted = 2,
        Unknown = 3,
    }

    /// <summary>As the scout saw it.</summary>
    public int Rating => Report?.Rating ?? BasketballDraftClass.GetDraftRating(Player);

    /// <summary>A report without a scout is the coach's own guess.</summary>
    public bool HasScout => !string.IsNullOrEmpty(Report?.ScoutId);

    public DraftProjection Projection => !HasScout ? DraftProjection.Unknown
        : Rating >= FirstRoundRating ? DraftProjection.FirstRound
        : Rating >= SecondRoundRating ? DraftProjection.SecondRound
        : DraftProjection.Undrafted;

    public ScoutingReportAccuracy Accuracy => Report?.AccuracyLevel ?? ScoutingReportAccuracy.MEDIUM;

    /// <summary>Only a scout knows what kind of player he is.</summary>
    public BasketballPlayer.PlayerArchetype? Archetype => HasScout ? Player.GetPlayerArchetype() : null;
}
