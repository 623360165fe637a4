namespace Vexa.Game.Services;

/// <summary>Everything that the store knows. Which of it a career can buy, <see cref="Store"/> says.</summary>
public sealed class IapCatalog
{
    public const string STARTER_PACK_ID = "starter_pack";
    public const string DUEL_LEGENDS_ID = "duel_legends";
    public const string DUEL_LEGENDS_MAX_ID = "duel_legends_max";
    public const string TRAINING_POINTS_ID = "training_points";
    public const string TRAINING_POINTS_MAX_ID = "training_points_max";
    public const string EPIC_BUNDLE = "epic_bundle";
    public const string ULTIMATE_TEAM_ID = "ultimate_team";
    public const string MONEY_SMALL = "money_small";
    public const string LEGENDARY_PLAYER_ID = "legendary_player";
    public const string DAILY_LEGEND_ID = "daily_legend";

    public List<IapCatalogItem> ListItems { get; init; } = [];

    public IapCatalogItem? GetItemById(string? productId) => ListItems.Find(item => item.Id == productId);
}
