namespace Vexa.Game.Core;

/// <summary>What the coach can spend in the store, and how often he did.</summary>
public partial class PlayerProfile
{
    public int StoreCredits { get; set; }

    /// <summary>How many of his finished seasons have earned him credits.</summary>
    public int SeasonsPaid { get; set; }

    /// <summary>Credits that went into what belongs to the player's account.</summary>
    public int CreditsForAccount { get; set; }

    public int PurchasesMade { get; set; }
}
