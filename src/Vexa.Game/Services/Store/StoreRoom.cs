/*
 * Judges and carries out deliveries for Store, driven by one table from a kind of goods to its
 * action and its condition. Store first asks whether a product can be had, which tests each of its
 * lines, and only then takes the price and has the lines delivered. That order matters, because
 * the delivering actions look up engines, teams and guests again and count on the condition having
 * found them. Each line travels in an order of its own, which also gathers the players who join.
 */
using System.Globalization;
using Kind = Vexa.Game.Services.IapCatalogBundleItem.BundleItemType;

namespace Vexa.Game.Services;

/// <summary>
/// Delivers what products bring. The table says which kinds can be delivered, and to whom; a product that brings anything else is not offered.
/// </summary>
internal static class StoreRoom
{
    private const string Source = "shop";
    /// <summary>
    /// FP_TRAINING hands out this fixed number; its line in the catalogue carries no amount.
    /// </summary>
    private const int ExtraSessions = 5;

    /// <summary>
    /// An entry here is what makes a kind deliverable. Where an action uses "!", its IsUseful has
    /// to rule out the null, so change the two together. A second entry for the same kind would
    /// silently replace the first.
    /// </summary>
    private static readonly Dictionary<Kind, Goods> Stock = new()
    {
        [Kind.TRAINING_POINTS] = new(order => order.Team.EarnTrainingPoints(order.Line.TrainingPoints, Source)),
        [Kind.SKILL_POINTS] = new(order => order.Team.AddSkillPoints(order.Line.SkillPoints))
        {
            IsUseful = order => order.Season.AreSkillsEnabled(),
        },
        [Kind.TEAM_MONEY] = new(order => order.Team.AddMoneyBonus(order.Line.TeamMoney))
        {
            // To a god it's worth nothing, but what comes with it may be.
            IsUseful = order => !order.Season.GetSeasonConfig().IsGodMode || order.Product.ListBundleItems.Count > 1,
        },
        [Kind.LEGEND] = new(order => order.Welcome(Legends.Sign(order.Season, order.Team, isFromShop: true, position: order.Position.ToString(CultureInfo.InvariantCulture)))),
        [Kind.SPECIFIC_LEGEND] = new(order => order.Welcome(Legends.Sign(order.Season, order.Team, isFromShop: true, specificPlayerId: order.Line.LegendId)))
        {
            // The named legend must still be free in this season; otherwise the whole product
            // leaves the offer.
            IsUseful = order => Legends.ListFree(order.Season, Legends.GetAll()).Exists(legend => legend.UniqueId == order.Line.LegendId),
        },
        [Kind.ALL_STAR_PLAYER] = new(order => order.Welcome(AllStars.Sign(order.Season, order.Team, order.Position)))
        {
            IsUseful = order => order.Season.Mode.LeadsClub,
        },
        [Kind.EVENT_PLAYER] = new(order => order.Welcome(EventPlayers.Sign(order.Season, order.Team, EventPlayers.FindGuest()!)))
        {
            // The delivery asks for the guest again and relies on this check for there being one.
            // The unlocking is looked up in the account's profile, so a guest unlocked there isn't
            // offered again.
            IsUseful = order => order.Season.Mode.LeadsClub && EventPlayers.FindGuest() is { } guest
                && !DataContainer.Instance.GetGlobalPlayerProfile().HasUnlockedEventPlayer(guest.EventId),
        },
        [Kind.STADIUM_MONEY] = new(order => StadiumEngine.GetInstance().Give(order.Team.Id, order.Line.StadiumMoney))
        {
            IsUseful = order => CareerGates.CanManageStadium(order.Season),
        },
        [Kind.PRODIGY_POINTS] = new(order =>
        {
            ProdigyEngine.GetInstance().GetCharacter()!.AddProdigyPoints(order.Line.ProdigyPoints);
            ProdigyEngine.GetInstance().SaveProdigy();
        })
        {
            IsUseful = _ => ProdigyEngine.GetInstance().GetCharacter() is not null,
        },
        [Kind.HIGHSCHOOL_TP] = new(order =>
        {
            HighSchoolEngine.GetInstance().GetSeason()!.CoachHighSchoolTeam!.AddTrainingPoints(order.Line.HighSchoolTrainingPoints);
            HighSchoolEngine.GetInstance().SaveSeason();
        })
        {
            IsUseful = _ => HighSchoolEngine.GetInstance().GetSeason()?.CoachHighSchoolTeam is not null,
        },
        [Kind.MINOR_TEAM_MAX] = new(_ => MinorTeamOffice.Complete())
        {
            IsUseful = order => CareerGates.CanManageMinorTeam(order.Season) && !MinorTeamOffice.IsComplete(),
        },
        [Kind.PERSONNEL_MINOR_COACH] = new(_ => MinorTeamOffice.WelcomeLegend())
        {
            IsUseful = order => CareerGates.CanManageMinorTeam(order.Season) && !MinorTeamOffice.HasLegend(),
        },
        [Kind.PERSONNEL_FRONT_OFFICE] = new(_ => StaffOffice.Seat(FrontOfficeEngine.GenerateLegendaryCoach()))
        {
            IsUseful = _ => !StaffOffice.HasLegend(),
        },
        [Kind.PERSONNEL_SCOUTS] = new(order => new ScoutOffice(order.Team).SeatLegend())
        {
            IsUseful = order => order.Season.Mode.HasDraft && !new ScoutOffice(order.Team).HasLegend(),
        },
        [Kind.MY_PLAYER_TP] = new(order => FranchisePlayer.LevelUpToAllStat(order.Season, order.Line.MyPlayerUpStats))
        {
            IsUseful = order => HasRatingBelow(order.Line.MyPlayerUpStats),
        },
        [Kind.FP_TRAINING] = new(order => FranchisePlayer.TrainAll(order.Season, ExtraSessions))
        {
            IsUseful = _ => HasRatingBelow(FranchisePlayer.GetPlayer()?.GetMaxRating() ?? 0),
        },
        [Kind.FP_SHOE_CURRENCY] = new(order => FranchisePlayer.ReceiveShoeCurrency(order.Line.FpShoeCurrency))
        {
            IsUseful = _ => FranchisePlayer.GetPlayer() is not null,
        },
        [Kind.MY_PLAYER_ITEM] = new(order => FranchisePlayer.ReceiveItem(order.Season, FranchisePlayer.WishedItem!))
        {
            IsUseful = _ => FranchisePlayer.GetPlayer() is not null && FranchisePlayer.WishedItem is not null,
        },
        [Kind.RANKED_GAMES] = new(order =>
        {
            DataContainer.Instance.GetGlobalPlayerProfile().AddRankedGames(order.Line.RankedGames);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        })
        {
            IsForAccount = true,
            IsUseful = _ => StudioCache.GetInstance().GetUserAccount() is { HasTeam: true },
        },
        [Kind.MP_DUNGEON] = new(order =>
        {
            DungeonEngine.GetInstance().FindDungeonTeam()!.AddSoftCurrency(order.Line.DungeonCoins);
            DungeonEngine.GetInstance().SaveDungeonTeam();
        })
        {
            IsForAccount = true,
            IsUseful = _ => DungeonEngine.GetInstance().FindDungeonTeam() is not null,
        },
        [Kind.CITY_HARD_CURRENCY] = new(order =>
        {
            DataContainer.Instance.GetGlobalPlayerProfile().AddCityGems(BackendAccount.Instance.GetGamerTag(), order.Line.CityModeHardCurrency);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        })
        {
            // The gems are booked under the gamer tag and not on the club, but they are offered
            // only while there is a club that can still grow or learn.
            IsForAccount = true,
            IsUseful = _ => StudioCache.GetInstance().GetCityTeam() is { } club && (club.CanGrow() || club.CanLearn()),
        },
        [Kind.MY_PLAYER_CAR] = new(order => FranchisePlayer.ReceiveCar(order.Season, FranchisePlayer.MyPlayerMetadata.GetCarById(order.Line.MyPlayerCarId)!))
        {
            // Without a franchise player there is nobody to receive the car, and a car already
            // owned is not sold twice.
            IsUseful = order => FranchisePlayer.GetPlayer() is { } player && !player.ListOwnedCars.Contains(order.Line.MyPlayerCarId),
        },
    };

    private static MyPlayerEngine FranchisePlayer => MyPlayerEngine.GetInstance();

    /// <summary>
    /// An empty product is refused explicitly, since TrueForAll is true for an empty list. One
    /// refused line hides the whole product: training points bundled with dungeon coins are not
    /// offered without a dungeon team. This runs for offers as well as for sales, so conditions
    /// must change nothing.
    /// </summary>
    public static bool Has(IapCatalogItem product, BasketballSeason season, BasketballTeam team) =>
        product.ListBundleItems.Count > 0
        && product.ListBundleItems.TrueForAll(line => Stock.TryGetValue(line.Type, out Goods? goods) && goods.IsUseful(new Order(season, team, product, line)));

    /// <summary>
    /// One such line is enough for Store to note the whole price as spent for the account. If that
    /// was 20 credits, and an older copy of the career has 30 credits and none noted, StoreCredits
    /// takes the 20 again and leaves 10. Call it only after Has, since a kind missing from the
    /// table throws here.
    /// </summary>
    public static bool IsForAccount(IapCatalogItem product) => product.ListBundleItems.Exists(line => Stock[line.Type].IsForAccount);

    /// <summary>Answers who has joined the team, by id. Fails when anything can't be delivered.</summary>
    public static List<string> Deliver(IapCatalogItem product, BasketballSeason season, BasketballTeam team)
    {
        List<string> newPlayerIds = [];
        // Lines are delivered in the catalogue's order. A failure ends the loop and passes through
        // Store before it reaches its own saving of the career.
        foreach (IapCatalogBundleItem line in product.ListBundleItems)
        {
            Order order = new(season, team, product, line);
            Stock[line.Type].Deliver(order);
            // Read after the delivery, because the action fills this list while it runs. A fresh
            // order for each line keeps ids from being added twice.
            newPlayerIds.AddRange(order.NewPlayerIds);
        }

        return newPlayerIds;
    }

    /// <summary>
    /// False without a franchise player, so callers need no check of their own. A rating equal to
    /// the level is not below it: for level 80, ratings of 80 and 79 give true, while 80 and 85
    /// give false.
    /// </summary>
    private static bool HasRatingBelow(int level) =>
        FranchisePlayer.GetPlayer() is { } player && Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Any(index => player.GetRatingByIndex(index) < level);

    private sealed record Goods(Action<Order> Deliver)
    {
        /// <summary>It stays when the career goes back to an older copy.</summary>
        public bool IsForAccount { get; init; }

        /// <summary>
        /// Kinds that set no condition, TRAINING_POINTS and LEGEND, never keep a product out of the
        /// offer.
        /// </summary>
        public Func<Order, bool> IsUseful { get; init; } = _ => true;
    }

    private sealed record Order(BasketballSeason Season, BasketballTeam Team, IapCatalogItem Product, IapCatalogBundleItem Line)
    {
        public List<string> NewPlayerIds { get; } = [];

        /// <summary>-1 for any.</summary>
        public int Position => Product.IsDaily ? Store.PositionOfDay : -1;

        /// <summary>
        /// Turns a signing that brought nobody into a failure, so that the sale doesn't go through
        /// without its player. The exception comes before Add, and the list stays as it was.
        /// </summary>
        public void Welcome(SportsPlayer? player) =>
            NewPlayerIds.Add(player?.Id ?? throw new InvalidOperationException($"Nobody came with \"{Product.Id}\"."));
    }
}
