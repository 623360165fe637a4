namespace Vexa.Game.LifeSim;

/// <summary>
/// The chefs' contest that is running: five rounds, one a week at most, after each of which fewer chefs are left. It goes by the arenas'
/// teams, since an arena may change its chef on the way.
/// </summary>
[SavedRecord]
public class StadiumChefChallenge
{
    internal const int LastRound = 4;
    private const int MealsToChooseFrom = 3;
    private const int LowestGrade = 1;
    private const int HighestGrade = 10;

    internal static readonly int[] ChefsLeftAfterRound = [8, 6, 4, 2, 1];

    public List<string> ListJudgesId = [];
    public List<string> ListParticipantIds = [];
    public List<string> ListRemainingParticipants = [];

    /// <summary>From 0; past the last one when the contest is decided.</summary>
    public int CurrentRound;

    public StadiumFood.FoodIngredient CurrentRoundIngredientTheme;

    /// <summary>What the coach's chef can make of it; nothing before the ingredient is drawn.</summary>
    public List<StadiumMeal> ListOfferedMeals = [];

    // By the team of the chef's arena.

    public Dictionary<string, StadiumMeal> MapChefIdAndMeal = [];
    public Dictionary<string, int> MapChefIdAndGrade = [];

    /// <summary>For reading a stored contest.</summary>
    public StadiumChefChallenge()
    {
    }

    public StadiumChefChallenge(StadiumChefData chefData, IStadiumContainer stadiums, Stadium coachStadium)
    {
        List<string> teamIds = [.. (stadiums.GetListStadiums() ?? []).Select(stadium => stadium.TeamId)];
        teamIds.Shuffle();
        ListParticipantIds = [.. teamIds.Take(chefData.ChefsInChallenge)];
        if (!ListParticipantIds.Contains(coachStadium.TeamId))
        {
            ListParticipantIds[^1] = coachStadium.TeamId;
        }

        ListRemainingParticipants = [.. ListParticipantIds];
        FillJudgesList(chefData);
    }

    public bool IsFinished() => CurrentRound > LastRound;

    public int GetParticipantsToKeepInThisRound() => ChefsLeftAfterRound[Math.Clamp(CurrentRound, 0, LastRound)];

    public void FillJudgesList(StadiumChefData chefData)
    {
        List<StadiumChef> judges = [.. chefData.ListJudges];
        judges.Shuffle();
        ListJudgesId = [.. judges.Take(chefData.JudgesCount).Select(judge => judge.Id)];
    }

    /// <summary>A judge whom the game no longer knows can't grade anybody.</summary>
    public void CheckJudgeSanity(StadiumChefData chefData)
    {
        if (ListJudgesId.Exists(id => chefData.GetChefById(id) is null))
        {
            FillJudgesList(chefData);
        }
    }

    /// <summary>Whoever leaves and comes back finds the same ingredient, and the same dishes to choose from.</summary>
    public void StartCurrentRound(StadiumChefData chefData)
    {
        if (ListOfferedMeals.Count == 0 && MapChefIdAndMeal.Count == 0)
        {
            CurrentRoundIngredientTheme = StadiumFood.DrawIngredient();
            ListOfferedMeals = GetListAvailableMealsForTheme(chefData);
        }
    }

    /// <summary>Three dishes with the ingredient of this round.</summary>
    public List<StadiumMeal> GetListAvailableMealsForTheme(StadiumChefData chefData)
    {
        List<StadiumMeal> meals = chefData.ListMeals.FindAll(meal => meal.ListIngredients.Contains(CurrentRoundIngredientTheme));
        meals.Shuffle();
        return [.. meals.Take(MealsToChooseFrom)];
    }

    /// <summary>Everybody cooks, the judges grade, and the coach's chef knows the dish from now on.</summary>
    public void OnMealPickedByCoach(StadiumEngine engine, StadiumMeal coachMeal, string coachTeamId)
    {
        MapChefIdAndMeal = ListRemainingParticipants.ToDictionary(
            teamId => teamId,
            teamId => teamId == coachTeamId ? coachMeal : GetListAvailableMealsForTheme(engine.StadiumData.StadiumChefData).Sample()!);
        RankCurrentRoundChefs(engine, coachTeamId);
        engine.StadiumContainer.GetStadiumByTeamId(coachTeamId).Chef?.OnMealSelected(coachMeal);
        engine.StadiumContainer.SaveListStadiumsSync();
        engine.StadiumContainer.SaveChefChallenge();
    }

    /// <summary>The chefs who are still in, the best of the round first. Between equals the coach's own is ahead, at whichever club he works.</summary>
    public List<Stadium> GetListCurrentRoundGrades(IStadiumContainer stadiums) =>
        [.. (stadiums.GetListStadiums() ?? [])
            .Where(stadium => stadium.Chef is not null && ListRemainingParticipants.Contains(stadium.TeamId))
            .OrderByDescending(stadium => MapChefIdAndGrade.GetValueOrDefault(stadium.TeamId, stadium.Chef!.LastChallengeGrade))
            .ThenByDescending(stadium => stadium.TeamId == DataContainer.Instance.GetPlayerTeamId())];

    public int GetChefRoundGrade(string teamId) => MapChefIdAndGrade.GetValueOrDefault(teamId);

    public StadiumMeal? GetChefRoundMeal(string teamId) => MapChefIdAndMeal.GetValueOrDefault(teamId);

    /// <summary>The best stay; the last one of all has won.</summary>
    public void EndCurrentRound(IStadiumContainer stadiums)
    {
        List<Stadium> best = [.. GetListCurrentRoundGrades(stadiums).Take(GetParticipantsToKeepInThisRound())];
        ListRemainingParticipants = best.ConvertAll(stadium => stadium.TeamId);
        CurrentRound++;
        if (IsFinished())
        {
            best[0].Chef!.HasWonChefChallenge();
        }

        ListOfferedMeals.Clear();
        MapChefIdAndMeal.Clear();
        MapChefIdAndGrade.Clear();
        stadiums.SaveListStadiumsSync();
        stadiums.SaveChefChallenge();
    }

    private void RankCurrentRoundChefs(StadiumEngine engine, string coachTeamId)
    {
        MapChefIdAndGrade = [];
        List<StadiumChef> judges = ListJudgesId.ConvertAll(id => engine.StadiumData.StadiumChefData.GetChefById(id)!);
        foreach (string teamId in ListRemainingParticipants)
        {
            Stadium stadium = engine.StadiumContainer.GetStadiumByTeamId(teamId);
            if (stadium.Chef is null)
            {
                engine.RecruitAiChef(stadium);
            }

            StadiumChef chef = stadium.Chef!;
            StadiumMeal meal = MapChefIdAndMeal[teamId];
            int grade = Cook(meal) + GetTouch(chef, meal) + judges.Sum(judge => judge.GetTaste(meal));
            if (teamId == coachTeamId && !chef.KnowsMeal(meal))
            {
                grade--;
            }

            chef.LastChallengeGrade = Math.Clamp(grade, LowestGrade, HighestGrade);
            MapChefIdAndGrade[teamId] = chef.LastChallengeGrade;
        }
    }

    /// <summary>What is difficult impresses more, and goes wrong more often.</summary>
    private static int Cook(StadiumMeal meal)
    {
        const int bestOfFailures = 8;
        (int bonus, int successChance) = meal.Difficulty switch
        {
            StadiumMeal.MealDifficulty.Easy => (-1, 90),
            StadiumMeal.MealDifficulty.Hard => (2, 60),
            _ => (0, 80),
        };
        int grade = RandomExtension.NextInt(4, 7) + bonus;
        return RandomExtension.RollD100() <= successChance ? grade : Math.Min(grade - RandomExtension.NextInt(2, 4), bestOfFailures);
    }

    private static int GetTouch(StadiumChef chef, StadiumMeal meal)
    {
        const int starsOfMaster = 3;
        return meal.ListIngredients.Count(chef.HasBonusWithIngredient)
            - meal.ListIngredients.Count(chef.HasMalusWithIngredient)
            + (chef.HasSpecialty(meal.Category) ? 1 : 0)
            + (chef.ChefStars >= starsOfMaster ? 1 : 0);
    }
}
