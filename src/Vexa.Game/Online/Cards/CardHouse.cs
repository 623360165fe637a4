namespace Vexa.Game.Online;

/// <summary>
/// The ten cards that play, two of each position. It is built of the player's best; later he changes them himself. No card lies there twice as
/// long as there are others.
/// </summary>
[SavedRecord]
public sealed class CardHouse
{
    public const string PrefsMpCardsHouse = "PREFS_MP_CARDS_HOUSE_";
    public const int CardsCount = 10;
    public const int PositionsCount = 5;

    /// <summary>By who is on them: the cards themselves are others after the next download. The place decides the position.</summary>
    public List<string> MetadataIds = [];

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>Whoever signs in with another account finds his own house there, and this one when he comes back.</summary>
    private static string Key => PrefsMpCardsHouse + BackendAccount.Instance.GetGamerTag();

    /// <summary>Empty for somebody without cards.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public IReadOnlyList<AgeOfPlayerMetadata> Players => [.. MetadataIds.Select(id => GameAssets.Get<AgeOfPlayerMetadatas>().GetCardById(id)).OfType<AgeOfPlayerMetadata>()];

    /// <summary>The house as it was left. If cards of it are gone, or it was never built, it is built anew.</summary>
    public static CardHouse Open(MpCardsProfile profile)
    {
        List<AgeOfPlayerMetadata> owned = profile.ListPlayers();
        if (owned.Count == 0)
        {
            // Perhaps they only aren't loaded yet: what was built before stays.
            return new CardHouse();
        }

        CardHouse house = DataSaver.Load<CardHouse>(Key, false) ?? new CardHouse();
        if (house.MetadataIds.Count != CardsCount || house.MetadataIds.Except(owned.Select(player => player.Id)).Any())
        {
            house.MetadataIds = Choose(owned);
            house.Save();
        }

        return house;
    }

    public bool Has(AgeOfPlayerMetadata player) => MetadataIds.Contains(player.Id);

    /// <summary>The weaker of the two whose position he plays.</summary>
    public int FindPlaceFor(AgeOfPlayerMetadata player)
    {
        IReadOnlyList<AgeOfPlayerMetadata> players = Players;
        int first = player.Position % PositionsCount;
        return players[first].GetPower() < players[first + PositionsCount].GetPower() ? first : first + PositionsCount;
    }

    /// <summary>Whoever lies there already only changes places.</summary>
    public void Put(int place, AgeOfPlayerMetadata player)
    {
        int former = MetadataIds.IndexOf(player.Id);
        if (former >= 0)
        {
            MetadataIds[former] = MetadataIds[place];
        }

        MetadataIds[place] = player.Id;
        Save();
    }

    private void Save() => DataSaver.Save(Key, this, false);

    private static List<string> Choose(List<AgeOfPlayerMetadata> owned)
    {
        List<AgeOfPlayerMetadata> best = [.. owned.OrderByDescending(player => player.GetPower())];
        List<string> chosen = [];
        for (int place = 0; place < CardsCount; place++)
        {
            List<AgeOfPlayerMetadata> candidates = best.FindAll(player => player.Position == place % PositionsCount);
            chosen.Add((candidates.Find(player => !chosen.Contains(player.Id)) ?? candidates.FirstOrDefault() ?? best[0]).Id);
        }

        return chosen;
    }
}
