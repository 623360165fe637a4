namespace Vexa.Sim;

/// <summary>Runs the coach's arena while the computer runs his club.</summary>
public sealed class ArenaKeeper(ArenaKeeper.Temper temper) : ISimulatedCoach
{
    public enum Temper
    {
        /// <summary>Looks at what brings most, keeps prices low and the menu fresh, and extends when the new shops can be paid, too.</summary>
        Careful,

        /// <summary>Buys what he sees, and extends as soon as he can.</summary>
        Careless,

        /// <summary>Never comes.</summary>
        Absent,
    }

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public async Task BeginDay(BasketballSeason season)
    {
        if (season.IsPreseason || temper == Temper.Absent || Engine.StadiumContainer.GetNullableStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId()) is not { } stadium)
        {
            return;
        }

        if (temper == Temper.Careful)
        {
            (stadium.TicketsPrice, stadium.FoodPrice, stadium.ShoppingPrice) = (Stadium.StadiumPrice.LOW, Stadium.StadiumPrice.LOW, Stadium.StadiumPrice.LOW);
            Cook(stadium);
            BuildWisely(stadium);
        }
        else
        {
            BuildAnything(stadium);
        }

        await Engine.StadiumContainer.SaveListStadiumsAsync();
    }

    private static void BuildWisely(Stadium stadium)
    {
        // The new level begins without shops: something has to be left for the first ones.
        const double reserve = 1.1;
        if (stadium.CanBuildExtension() && stadium.Money > stadium.GetExtensionPrice() * reserve)
        {
            ArenaWorks.Extend(stadium);
        }

        if (ListOffers(stadium).MaxBy(shop => Engine.StadiumData.GetRevenue(shop) / ArenaWorks.GetPrice(stadium, shop) * (shop.Level + 1)) is { } shop)
        {
            ArenaWorks.Build(stadium, shop);
        }

        // A show may cost half of what an evening brings, so that the till still fills.
        if (ListShows(stadium, Math.Min(stadium.Money, stadium.ListSeasonEarnings.LastOrDefault() / 2)).MaxBy(show => show.Bonus) is { } show)
        {
            stadium.OrganizeEvent(RecordCopy.Of(show));
        }
    }

    private static void BuildAnything(Stadium stadium)
    {
        const int mood = 30;
        if (RandomExtension.RollD100() > mood || ArenaWorks.Extend(stadium))
        {
            return;
        }

        if (ListOffers(stadium).Sample() is { } shop)
        {
            ArenaWorks.Build(stadium, shop);
        }

        if (ListShows(stadium, stadium.Money).Sample() is { } show)
        {
            stadium.OrganizeEvent(RecordCopy.Of(show));
        }
    }

    private static List<StadiumShop> ListOffers(Stadium stadium) =>
        ArenaWorks.ListPlans(stadium, areDecorations: false).FindAll(shop => ArenaWorks.Refuse(stadium, shop) is null);

    private static List<StadiumEvent> ListShows(Stadium stadium, double budget) =>
        stadium.UpcomingEvent is null ? Engine.StadiumData.ListEvents.FindAll(show => show.Price <= budget) : [];

    /// <summary>What everybody likes best, and nobody is tired of.</summary>
    private static void Cook(Stadium stadium) => stadium.ReorganizeMenu(
        from id in Engine.GetListAvailableFoodItems(stadium).Distinct()
        let food = Engine.StadiumData.GetFoodById(id)
        orderby (food.FansValue + food.FamilyValue) * Engine.GetFoodFactor(stadium, food, StadiumEngine.HomeCrowd) descending
        select id);
}
