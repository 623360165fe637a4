/*
 * Holds the store's products as one list and finds a product by its id; Store filters the same
 * list, in its order, for what a career can buy.
 */
namespace Vexa.Game.Services;

/// <summary>Everything that the store knows. Which of it a career can buy, <see cref="Store"/> says.</summary>
public sealed class IapCatalog
{
    public const string StarterPackId = "starter_pack";
    public const string DuelLegendsId = "duel_legends";
    public const string DuelLegendsMaxId = "duel_legends_max";
    public const string TrainingPointsId = "training_points";
    public const string TrainingPointsMaxId = "training_points_max";
    public const string EpicBundle = "epic_bundle";
    public const string UltimateTeamId = "ultimate_team";
    public const string MoneySmall = "money_small";
    public const string LegendaryPlayerId = "legendary_player";
    public const string DailyLegendId = "daily_legend";

    public List<IapCatalogItem> ListItems { get; init; } = [];

    /// <summary>
    /// The match is exact, case included. An unknown id gives null, and of two equal ids the first
    /// wins.
    /// </summary>
    public IapCatalogItem? GetItemById(string? productId) => ListItems.Find(item => item.Id == productId);
}
