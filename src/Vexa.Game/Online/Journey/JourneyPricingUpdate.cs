namespace Vexa.Game.Online;

/// <summary>What one more point of a rating costs, up to some height.</summary>
[SavedRecord]
public sealed class JourneyPricingUpdate
{
    /// <summary>The first rating for which the price doesn't hold any more.</summary>
    public int MaxRange;

    public int Price;

    /// <summary>The first row that holds for a rating decides; nothing when none does.</summary>
    public static int? Find(IEnumerable<JourneyPricingUpdate>? prices, int rating) => prices?.FirstOrDefault(row => rating < row.MaxRange)?.Price;
}
