namespace Vexa.Game.Services;

/// <summary>What the shop shows in its window. It changes with each purchase of the coach.</summary>
public static class StoreWindow
{
    private static readonly string[][] ListsByPurchases =
    [
        [IapCatalog.LegendaryPlayerId, IapCatalog.StarterPackId, IapCatalog.TrainingPointsId],
        [IapCatalog.LegendaryPlayerId, IapCatalog.DuelLegendsId, IapCatalog.DailyLegendId, IapCatalog.TrainingPointsId],
        [IapCatalog.MoneySmall, IapCatalog.DuelLegendsMaxId, IapCatalog.TrainingPointsMaxId, IapCatalog.DailyLegendId],
        [IapCatalog.UltimateTeamId, IapCatalog.DuelLegendsId, IapCatalog.TrainingPointsMaxId],
        [IapCatalog.EpicBundle, IapCatalog.DuelLegendsId, IapCatalog.TrainingPointsMaxId],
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
