namespace Vexa.Game.Studio;

/// <summary>
/// Deals the cards: fifteen to whoever comes, three of each position, and then one a day. Which card somebody gets follows from who he is and
/// what it is for, so that nobody draws anew by asking again.
/// </summary>
internal sealed class CardDesk : StudioDesk
{
    private const int FirstOfPosition = 3;

    /// <summary>Where the best of the others stand after many years, and the games that anybody needs for half of his way.</summary>
    private const int HighestLevel = 205;
    private const int GamesToHalf = 2500;

    public override IReadOnlyList<string> Paths => ["cards"];

    private static string CardOfDay => "of day " + StudioClock.Today;

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        CardRecord record = Open(account);
        return request.Path switch
        {
            "cards" => Describe(account, record, request.IsSet("withCards")),
            "cards/free" => GiveFreeCard(account, record),
            "cards/tower" => Book(account, record, request.IsSet("isWin")),
            _ => throw Unknown(),
        };
    }

    /// <summary>Puts a card into the player's box.</summary>
    /// <param name="account">Whose box it is.</param>
    /// <param name="what">What it is for: the same brings the same card.</param>
    /// <returns>Who is on it, by his id.</returns>
    public static string Give(StudioAccount account, string what)
    {
        AgeOfPlayerCard card = Draw(account, what);
        Open(account).Cards.Add(card);
        return card.MetadataId;
    }

    /// <summary>The card that something brings, or has brought.</summary>
    public static AgeOfPlayerCard Draw(StudioAccount account, string what, int? position = null) => GameWorld.Current.Random.DrawFor($"{account.Id} card {what}", () =>
    {
        AgeOfPlayerMetadatas catalogue = GameAssets.Get<AgeOfPlayerMetadatas>();
        int roll = RandomExtension.NextInt(1, catalogue.DropRateTotalRoll);
        int rarity = new[] { catalogue.DropRateUncommonValue, catalogue.DropRateRareValue, catalogue.DropRateEpicValue, catalogue.DropRateDravenicValue }.Count(first => roll >= first);
        AgeOfPlayerMetadata player = catalogue.ListPlayers.FindAll(card => (int)card.Rarity == rarity && (position is null || card.Position == position)).Sample()!;
        return new AgeOfPlayerCard { MetadataId = player.Id, Level = player.Level, IsFoil = RandomExtension.RollD100() <= catalogue.ProbabilityToDropFoil };
    });

    public static int GetLevel(StudioAccount account) => account.Cards.TowerLevel;

    /// <summary>How high another coach's cards have climbed: never down, and slower from year to year.</summary>
    public static double GetLevel(StudioUser user, Coach coach) =>
        HighestLevel * (0.4 + 0.6 * coach.Roll("cards", 0)) * user.MpTotalGamesPlayed / (user.MpTotalGamesPlayed + GamesToHalf);

    private static CardRecord Open(StudioAccount account)
    {
        CardRecord record = account.Cards;
        for (int i = 0; record.Cards.Count < FirstOfPosition * CardHouse.PositionsCount; i++)
        {
            record.Cards.Add(Draw(account, "first " + i, i % CardHouse.PositionsCount));
        }

        return record;
    }

    /// <summary>A clock that was set back finds the card of its day in the box already.</summary>
    private static bool HasCardOfDay(StudioAccount account, CardRecord record)
    {
        string id = Draw(account, CardOfDay).Id;
        return record.Cards.Exists(card => card.Id == id);
    }

    private static MpCardsProfile Describe(StudioAccount account, CardRecord record, bool withCards) => new()
    {
        Success = true,
        CardCurrency = MpCardsProfile.FirstCurrency,
        CanClaimFreeDailyCard = !HasCardOfDay(account, record),
        TowerEnergy = record.Energy.GetLeft(CardTower.GamesADay),
        TowerLevel = record.TowerLevel,
        ListCards = withCards ? record.Cards : [],
    };

    private static MpApiResponse GiveFreeCard(StudioAccount account, CardRecord record)
    {
        if (HasCardOfDay(account, record))
        {
            throw new StudioRefusal("mp_cards_free_already_claimed");
        }

        return new MpApiResponse { Success = true, Message = Give(account, CardOfDay) };
    }

    private static MpApiResponse Book(StudioAccount account, CardRecord record, bool hasWon)
    {
        record.Energy.Begin(CardTower.GamesADay);
        record.TowerLevel += hasWon ? 1 : 0;
        account.OnGamePlayed(hasWon);
        return new MpApiResponse { Success = true };
    }
}
