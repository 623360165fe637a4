using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A player's cards, and how far they have brought him in their tower.</summary>
[SavedRecord]
[SavedName("ZarnCardsUserProfile")]
public sealed class MpCardsProfile : MpApiResponse
{
    public const int FirstCurrency = 100;

    public int CardCurrency;
    public bool CanClaimFreeDailyCard;

    /// <summary>Tower games left today.</summary>
    [JsonPropertyName("Energy")]
    public int TowerEnergy;

    /// <summary>The levels that he has won.</summary>
    public int TowerLevel;

    public List<AgeOfPlayerCard> ListCards = [];

    public AgeOfPlayerCard? GetCardById(string id) => ListCards.Find(card => card.Id == id);

    /// <summary>Who is on his cards, one for each card. Those of whom this version knows nothing are left out.</summary>
    public List<AgeOfPlayerMetadata> ListPlayers()
    {
        AgeOfPlayerMetadatas catalogue = GameAssets.Get<AgeOfPlayerMetadatas>();
        return [.. ListCards.Select(card => card.GetMetadata(catalogue)).OfType<AgeOfPlayerMetadata>()];
    }

    /// <summary>How many different players he has.</summary>
    public int CountPlayers() => ListCards.Select(card => card.MetadataId).Distinct().Count();
}
