/*
 * Looks after the arena once a day, and does nothing for a team without one. BeginDay makes sure
 * there is a chef, spends the arena's money, renews the menu and then enters the chef contest,
 * where Cook plays a round.
 */
namespace Vexa.Sim;

/// <summary>What a keen coach does for his arena: whatever it earns is built into it, and its chef cooks in the contest.</summary>
public static class Landlord
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static void BeginDay(BasketballSeason season, BasketballTeam team)
    {
        if (Engine.StadiumContainer.GetNullableStadiumByTeamId(team.Id) is not { } stadium)
        {
            return;
        }

        if (stadium.Chef is null)
        {
            Engine.RecruitChef(stadium, Engine.GetListAvailableChefs().MaxBy(chef => chef.ListSpecialtyIngredients.Count)!, team.Id);
        }

        // The shop comes first; the money is read again for the decoration, which gets what the
        // shop left.
        Engine.AddNewShop(stadium, stadium.Money);
        Engine.AddNewDecoration(stadium, stadium.Money);
        Engine.ReorganizeStadiumMenu(stadium);
        if (ChefShow.Enter(season, team) is { } show)
        {
            Cook(show);
        }
    }

    private static void Cook(ChefShow show)
    {
        // A contest that is already decided is only caught up with, and no meal is cooked.
        if (show.IsDecided)
        {
            show.CatchUp();
            return;
        }

        show.StartRound();
        show.Cook(show.ListMeals().MaxBy(meal => GetChance(show.Chef, meal))!);
        show.EndRound();
    }

    /// <summary>
    /// Three ingredients with a bonus, one with a malus and a category he is special in, but a meal
    /// he doesn't know, make 3 - 1 + 1 + 0 = 3.
    /// </summary>
    private static int GetChance(StadiumChef chef, StadiumMeal meal) =>
        meal.ListIngredients.Count(chef.HasBonusWithIngredient) - meal.ListIngredients.Count(chef.HasMalusWithIngredient)
        + (chef.HasSpecialty(meal.Category) ? 1 : 0) + (chef.KnowsMeal(meal) ? 1 : 0);
}
