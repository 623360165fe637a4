namespace Vexa.Game.Services;

/// <summary>What the shop shows in its window. It changes with each purchase of the coach.</summary>
public static class StoreWindow
{
    private static readonly string[][] ListsByPurchases =
    [
        [IapCatalog.LEGENDARY_PLAYER_ID, IapCatalog.STARTER_PACK_ID, IapCatalog.TRAINING_POINTS_ID],
        [IapCatalog.LEGENDARY_PLAYER_ID, IapCatalog.DUEL_LEGENDS_ID, IapCatalog.DAILY_LEGEND_ID, IapCatalog.TRAINING_POINTS_ID],
        [IapCatalog.MONEY_SMALL, IapCatalog.DUEL_LEGENDS_MAX_ID, IapCatalog.TRAINING_POINTS_MAX_ID, IapCatalog.DAILY_LEGEND_ID],
        [IapCatalog.ULTIMATE_TEAM_ID, IapCatalog.DUEL_LEGENDS_ID, IapCatalog.TRAINING_POINTS_MAX_ID],
        [IapCatalog.EPIC_BUNDLE, IapCatalog.DUEL_LEGENDS_ID, IapCatalog.TRAINING_POINTS_MAX_ID],
    ];

    /// <summary>The club's own product first, then what suits the coach, the guest of the season, and the rest of what may be seen here.</summary>
    public static List<IapCatalogItem> Arrange(List<IapCatalogItem> offered, int purchasesMade)
    {
        string[] suited = ListsByPurchases[Math.Min(purchasesMade, ListsByPurchases.Length - 1)];
        return
        [
            .. offered.Where(product => product.City.Length > 0)
                .Concat(suited.Select(id => offered.Find(product => product.Id == id)).OfType<IapCatalogItem>())
                .Concat(offered.Where(product => product.IsSeasonal))
                .Concat(offered.Where(product => product.ShouldBeFeatured))
                .Distinct(),
        ];
    }
}
