namespace Vexa.Sim;

/// <summary>What a keen coach does for his arena: whatever it earns is built into it, and its chef cooks in the contest.</summary>
public static class Landlord
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static void BeginDay(BasketballSeason season, BasketballTeam team)
    {
        IStadiumContainer stadiums = Engine.StadiumContainer;
        if (stadiums.GetNullableStadiumByTeamId(team.id) is not { } stadium)
        {
            return;
        }

        if (stadium.Chef is null)
        {
            Engine.RecruitChef(stadium, Engine.GetListAvailableChefs().MaxBy(chef => chef.ListSpecialtyIngredients.Count)!, team.id);
        }

        Engine.AddNewShop(stadium, stadium.Money);
        Engine.AddNewDecoration(stadium, stadium.Money);
        Engine.ReorganizeStadiumMenu(stadium);
        if (Engine.IsChefChallengeAvailable(season, team.id))
        {
            Cook(stadiums, stadium, team);
        }
    }

    private static void Cook(IStadiumContainer stadiums, Stadium stadium, BasketballTeam team)
    {
        StadiumChefData data = Engine.StadiumData.StadiumChefData;
        if (stadiums.GetChefChallenge() is null)
        {
            stadiums.SaveChefChallenge(new StadiumChefChallenge(data, stadiums, stadium));
        }

        StadiumChefChallenge contest = stadiums.GetChefChallenge()!;
        contest.StartCurrentRound();
        contest.OnMealPickedByCoach(Engine, contest.GetListAvailableMealsForTheme(data).MaxBy(meal => GetChance(stadium.Chef!, meal))!, team.id);
        contest.EndCurrentRound(stadiums);
        stadium.IsCuisineShowAvailable = false;
        if (contest.IsFinished() || !contest.ListRemainingParticipants.Contains(team.id))
        {
            Engine.CloseChefShow(team, stadium, contest);
        }
    }

    private static int GetChance(StadiumChef chef, StadiumMeal meal) =>
        meal.ListIngredients.Count(chef.HasBonusWithIngredient) - meal.ListIngredients.Count(chef.HasMalusWithIngredient)
        + (chef.HasSpecialty(meal.Category) ? 1 : 0) + (chef.KnowsMeal(meal) ? 1 : 0);
}
