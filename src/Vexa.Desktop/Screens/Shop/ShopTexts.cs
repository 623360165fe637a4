/*
 * Turns a shop product into the phrases that tell what it brings. ListContents groups the bundle
 * lines by type, words the types that need counting, summing or queued names itself, and hands the
 * remaining lines one by one to Describe, which uses Introduce for a guest. Wording comes from the
 * translation service, while names and the arena amount are looked up at call time, so a legend
 * given by id needs a current season and arena money needs the career's team.
 */
using Kind = Vexa.Game.Services.IapCatalogBundleItem.BundleItemType;

namespace Vexa.Desktop.Screens.Shop;

/// <summary>What products bring and cost, in words.</summary>
internal static class ShopTexts
{
    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>
    /// Zero has a phrase of its own; other numbers go through the counting text.
    /// </summary>
    public static string CountCredits(int credits) => credits == 0 ? Texts.GetString("shop_no_credits") : Figures.Count("shop_credit", credits);

    /// <summary>What credits come from.</summary>
    public static string DescribePay() => Texts.GetString("shop_credits_hint", StoreCredits.PerSeason, StoreCredits.PerTitle);

    /// <summary>One entry for each thing that the product brings; players whose names are known are named.</summary>
    public static List<string> ListContents(IapCatalogItem product, IReadOnlyList<BasketballPlayer> queue)
    {
        // Place in the queue of the next legend to name. It moves on once per legend line, so two
        // lines take entries 0 and 1; past the end of the queue a line falls back to the phrase
        // for one unnamed legend.
        int legends = 0;
        // Groups keep the order in which their types first appear. The daily case must stand
        // before the general ones, as it shrinks a whole group to one phrase with the position of
        // the day. Training lines are added up: 500 and 250 points read as a single 750.
        return
        [
            .. product.ListBundleItems.GroupBy(line => line.Type).SelectMany(lines => lines.Key switch
            {
                Kind.LEGEND or Kind.ALL_STAR_PLAYER when product.IsDaily =>
                    [Texts.GetString(lines.Key == Kind.LEGEND ? "iap_daily_legend" : "iap_daily_player", PlayerUiHelper.GetPlayerPositionLabel(Texts, Store.PositionOfDay))],
                Kind.LEGEND => lines.Select(_ => queue.ElementAtOrDefault(legends++)?.Name ?? Figures.Count("iap_template_bundle_legends_formatter", 1)),
                Kind.ALL_STAR_PLAYER => [Figures.Count("iap_template_bundle_as_formatter", lines.Count())],
                Kind.TRAINING_POINTS => [Texts.GetString("challenge_reward_formatter_training", Figures.Grouped(lines.Sum(line => line.TrainingPoints)))],
                _ => lines.Select(Describe),
            }),
        ];
    }

    /// <summary>
    /// A type without an arm throws, so a new one needs words here or in ListContents before a
    /// product can carry it. A lookup that finds no legend, guest, item or car gives an empty
    /// string instead. Arena money shows what the stadium engine returns for the career's team, not
    /// the line's raw amount.
    /// </summary>
    private static string Describe(IapCatalogBundleItem line) => line.Type switch
    {
        Kind.SKILL_POINTS => Texts.GetString("event_reward_my_player_skills", Figures.Grouped(line.SkillPoints)),
        Kind.TEAM_MONEY => Texts.GetString("shop_money", Texts.GetString("contract_money", line.TeamMoney)),
        Kind.STADIUM_MONEY => Texts.GetString("shop_arena_money", Figures.Till(StadiumEngine.GetInstance().GetPresent(Career.Team.Id, line.StadiumMoney))),
        Kind.PRODIGY_POINTS => Texts.GetString("shop_prodigy_points", Figures.Grouped(line.ProdigyPoints)),
        Kind.HIGHSCHOOL_TP => Texts.GetString("shop_school_points", Figures.Grouped(line.HighSchoolTrainingPoints)),
        Kind.SPECIFIC_LEGEND => Legends.Introduce(BasketballDataContainer.Instance.GetSeason()!, line.LegendId)?.Name ?? "",
        Kind.EVENT_PLAYER => EventPlayers.FindGuest() is { } guest ? Introduce(guest) : "",
        Kind.MINOR_TEAM_MAX => Texts.GetString("shop_generators"),
        Kind.PERSONNEL_MINOR_COACH => Texts.GetString("shop_minor_coach"),
        Kind.PERSONNEL_FRONT_OFFICE => Texts.GetString("shop_assistant"),
        Kind.PERSONNEL_SCOUTS => Texts.GetString("shop_scout"),
        Kind.MY_PLAYER_TP => Texts.GetString("shop_player_ratings", line.MyPlayerUpStats),
        Kind.FP_TRAINING => Texts.GetString("shop_player_training"),
        Kind.FP_SHOE_CURRENCY => Texts.GetString("shop_player_coins", line.FpShoeCurrency),
        Kind.MY_PLAYER_ITEM => MyPlayerEngine.GetInstance().WishedItem?.Name ?? "",
        Kind.MP_DUNGEON => Texts.GetString("shop_dungeon_coins", Figures.Grouped(line.DungeonCoins)),
        Kind.RANKED_GAMES => Texts.GetString("shop_ranked_games", line.RankedGames),
        Kind.CITY_HARD_CURRENCY => Texts.GetString("shop_city_gems", line.CityModeHardCurrency),
        Kind.MY_PLAYER_CAR => MyPlayerEngine.GetInstance().MyPlayerMetadata.GetCarById(line.MyPlayerCarId)?.Name ?? "",
        _ => throw new InvalidOperationException($"The shop has no words for {line.Type}."),
    };

    /// <summary>Nobody signs a fourth center without knowing it. Some guests play anywhere.</summary>
    private static string Introduce(MpEventPlayer guest) => guest.FindPosition() is { } position
        ? Texts.GetString("label_and_text", guest.Name, PlayerUiHelper.GetPlayerPositionLabel(Texts, position))
        : guest.Name;
}
