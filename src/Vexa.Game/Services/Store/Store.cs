namespace Vexa.Game.Services;

/// <summary>The club's shop. It takes credits, which a coach earns by playing, and never money.</summary>
public static class Store
{
    public static IapCatalog Catalog => GameAssets.Get<IapCatalog>();

    /// <summary>Where the players play whom the store has for one day.</summary>
    public static int PositionOfDay => BackendAccount.Instance.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyPlayer);

    /// <summary>What this career can buy today, in the order of the catalogue.</summary>
    public static List<IapCatalogItem> ListProducts(BasketballSeason season, BasketballTeam team) =>
        Catalog.ListItems.FindAll(product => IsOffered(product, season, team));

    public static bool IsOffered(IapCatalogItem product, BasketballSeason season, BasketballTeam team) =>
        (!product.RequiresMpSave || CareerGates.CanPlayMp(season))
        && product.RequiresFranchisePlayer == season.Mode.FollowsOnePlayer
        && (product.City.Length == 0 || product.City == team.City)
        && StoreRoom.Has(product, season, team);

    /// <summary>The seller's words for this club.</summary>
    public static string Describe(IapCatalogItem product, BasketballTeam team) =>
        product.PcDescription.PutName("CITY", team.CityOrName()).PutTeam("TEAM", team).ShowNames();

    /// <summary>
    /// Takes the price and delivers all that the product promises, or does nothing: then the outcome says why, and the career is as it was.
    /// </summary>
    public static async Task<Purchase> Buy(BasketballSeason season, IapCatalogItem product)
    {
        List<string> newPlayerIds = [];
        CareerStepResult outcome = await CareerStep.Run(() =>
        {
            newPlayerIds = Sell(season, product);
            return Task.CompletedTask;
        });
        return new Purchase(outcome, newPlayerIds);
    }

    private static List<string> Sell(BasketballSeason season, IapCatalogItem product)
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        PlayerProfile coach = DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");
        BasketballTeam team = season.GetTeamById(coach.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");
        StoreCredits.PaySeasons(coach);
        if (coach.StoreCredits < product.Price || !IsOffered(product, season, team) || BasketballDataContainer.Instance.GetCurrentGame() is not null)
        {
            throw new InvalidOperationException($"\"{product.Id}\" can't be bought now.");
        }

        coach.StoreCredits -= product.Price;
        coach.PurchasesMade++;
        DataContainer.Instance.GetGlobalPlayerProfile().PurchasesMade++;
        if (StoreRoom.IsForAccount(product))
        {
            StoreCredits.RememberSpent(coach, product.Price);
        }

        List<string> newPlayerIds = StoreRoom.Deliver(product, season, team);
        Career.Save(withGameDays: false);
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return newPlayerIds;
    }
}
