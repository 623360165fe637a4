/*
 * Carries one university through its years. Offers are drawn when first asked for, SetBudget turns
 * the chosen policies and buildings into budgets, points and reputation, and OnSeasonEnd moves the
 * reputation by one and opens the next year. An empty list of offers means that none have been
 * drawn, so emptying it is what brings new ones. Buildings and unspent facility points carry over
 * from year to year. The offer getters save after a draw, while SetBudget and OnSeasonEnd don't
 * save.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The university that the coach runs himself, its budget, buildings and policies.</summary>
[SavedRecord]
public class MyUniversityData
{
    private const int HighestReputation = 10;
    /// <summary>
    /// A ceiling for what is carried over: 990 points and a facilities budget of 20 leave 1000.
    /// </summary>
    private const int MostFacilityPoints = 1000;

    public int UniversityId;

    /// <summary>1 to 10.</summary>
    public int Reputation = 5;

    /// <summary>To be split when the year's budget is decided.</summary>
    public int CollegePoints = 2;

    /// <summary>Pay for buildings.</summary>
    public int FacilityPoints;

    public int ScholarYearsSpent;
    public bool HasDecidedTheBudget;
    /// <summary>
    /// One for marketing and nothing for the rest is also what OnSeasonEnd goes back to.
    /// </summary>
    public int BudgetMarketing = 1;
    public int BudgetHiring;
    public int BudgetTraining;
    public int BudgetFacilities;

    /// <summary>Offered this year.</summary>
    public List<string> ListAvailableFacilities = [];

    /// <summary>
    /// Not emptied at the season's end, since SetBudget goes through it each year for the bonuses.
    /// </summary>
    public List<string> ListBuiltFacilities = [];
    public List<string> ListAvailablePolicies = [];
    public List<string> ListEnactedPolicies = [];

    /// <summary>This year's policies that worked.</summary>
    public List<string> ListSuccessPolicies = [];

    /// <summary>The coach left or was fired.</summary>
    public bool HasLeft;

    /// <summary>Those that he ran before this one.</summary>
    public List<int> ListFormerUniversities = [];

    /// <summary>The coach's own team plays for it: hiring and training mean something then, and are offered.</summary>
    public static bool FeedsTeam => Career.Mode.IsCollege;

    /// <summary>For reading a stored record.</summary>
    public MyUniversityData()
    {
    }

    public MyUniversityData(int universityId) => UniversityId = universityId;

    /// <summary>Drawn once a year, and stored with the draw: a restart brings no others.</summary>
    public List<MyUniversityPolicy> GetAvailablePolicies(UniversityData university, UniversityMetadatas metadatas)
    {
        // Where nothing fits, the list stays empty and the next call draws and saves again.
        if (ListAvailablePolicies.Count == 0)
        {
            // FindAll returns a new list, so the shuffle doesn't disturb the order of the
            // metadata.
            List<MyUniversityPolicy> fitting = metadatas.ListPolicies.FindAll(policy => policy.IsOffered(Reputation, university.Ranking) && policy.MakesSense(FeedsTeam));
            fitting.Shuffle();
            ListAvailablePolicies = [.. fitting.Take(metadatas.AvailablePolicies).Select(policy => policy.Id)];
            UniversityEngine.GetInstance().SaveMyUniversityData();
        }

        // The result follows the order of the metadata, not of the draw; a stored id that the
        // metadata no longer has drops out.
        return metadatas.ListPolicies.FindAll(policy => ListAvailablePolicies.Contains(policy.Id));
    }

    /// <inheritdoc cref="GetAvailablePolicies"/>
    public List<MyUniversityBuilding> GetAvailableFacilities(UniversityData university, UniversityMetadatas metadatas)
    {
        if (ListAvailableFacilities.Count == 0)
        {
            // Buildings that stand already are left out by IsOffered, and those for hiring or
            // training unless the coach's team plays for the university.
            List<MyUniversityBuilding> fitting = metadatas.ListBuildings.FindAll(building => building.IsOffered(university.Ranking, ListBuiltFacilities) && (FeedsTeam || !building.FeedsTeam));
            fitting.Shuffle();
            ListAvailableFacilities = [.. fitting.Take(metadatas.AvailableBuildings).Select(building => building.Id)];
            UniversityEngine.GetInstance().SaveMyUniversityData();
        }

        return metadatas.ListBuildings.FindAll(building => ListAvailableFacilities.Contains(building.Id));
    }

    /// <summary>Decides the year: policies may work or not, buildings stay and help every year.</summary>
    public void SetBudget(UniversityData university, UniversityBudget budget, List<MyUniversityPolicy> policies, List<MyUniversityBuilding> buildings)
    {
        ListEnactedPolicies = policies.ConvertAll(policy => policy.Id);
        ListSuccessPolicies = [];
        foreach (MyUniversityPolicy policy in policies)
        {
            // Each policy receives the budget that the one before it returned, so their rewards
            // add up.
            budget = Enact(policy, university, budget);
        }

        foreach (MyUniversityBuilding building in buildings)
        {
            // Prices are paid from the points at hand, before this year's facilities budget is
            // added below.
            FacilityPoints -= building.Price;
            ListBuiltFacilities.Add(building.Id);
            // A reputation building has its one roll here, in the year it is built; Use gives
            // nothing for it later.
            if (building.Type == MyUniversityBuilding.BonusType.Reputation && RandomExtension.RollD100() <= building.ProbabilityToGenerateBonus)
            {
                Reputation += building.Bonus;
            }
        }

        UniversityMetadatas metadatas = UniversityEngine.GetInstance().UniversityMetadatas;
        // The new buildings are in the list by now, so they already help in their first year. Ids
        // without metadata are passed over.
        foreach (MyUniversityBuilding building in ListBuiltFacilities.Select(metadatas.GetBuildingById).OfType<MyUniversityBuilding>())
        {
            budget = Use(building, budget);
        }

        (BudgetMarketing, BudgetHiring, BudgetTraining, BudgetFacilities) = (budget.Marketing, budget.Hiring, budget.Training, budget.Facilities);
        // Taken from the budget after all bonuses: a marketing budget of 3 leaves 4 points to
        // split next time.
        CollegePoints = budget.Marketing + 1;
        FacilityPoints = Math.Min(FacilityPoints + budget.Facilities, MostFacilityPoints);
        // Adds nothing, but brings the reputation back into 1 to 10 after policies and buildings
        // have added to it directly.
        IncreaseReputation(0);
        HasDecidedTheBudget = true;
    }

    /// <summary>
    /// At the ends a change is lost: 10 plus 1 stays 10, and 1 minus 1 stays 1.
    /// </summary>
    public void IncreaseReputation(int bonus) => Reputation = Math.Clamp(Reputation + bonus, 1, HighestReputation);

    public void LeaveUniversity() => HasLeft = true;

    public bool HasEverRun(int universityId) => UniversityId == universityId || ListFormerUniversities.Contains(universityId);

    /// <param name="university">The university.</param>
    /// <param name="isCollegeMode">Whether the coach's own team plays for it.</param>
    /// <param name="goodRanking">The last ranking that counts as good, from 0.</param>
    public void OnSeasonEnd(UniversityData university, bool isCollegeMode, int goodRanking)
    {
        // There is no neutral year: whatever isn't good costs a point.
        IncreaseReputation(WasGoodYear(university, isCollegeMode, goodRanking) ? 1 : -1);
        HasDecidedTheBudget = false;
        (BudgetMarketing, BudgetHiring, BudgetTraining, BudgetFacilities) = (1, 0, 0, 0);
        ScholarYearsSpent++;
        ListAvailablePolicies = [];
        ListEnactedPolicies = [];
        ListSuccessPolicies = [];
        ListAvailableFacilities = [];
    }

    /// <summary>
    /// Rankings count from 0, the best, so a smaller number is a rise.
    /// </summary>
    private static bool WasGoodYear(UniversityData university, bool isCollegeMode, int goodRanking)
    {
        const int manyPlayers = 4;
        int now = university.Ranking;
        int before = university.LastYearRanking;
        // Dropping out of the good rankings outweighs everything below: with goodRanking 10, going
        // from 8 to 12 is a bad year even with four drafted players.
        if (before >= 1 && before <= goodRanking && now > goodRanking)
        {
            return false;
        }

        // One place gained is enough, from 8 to 7 for example; holding 8 needs the first place or
        // the players' successes to count as good.
        return before - now >= 1
            || now == 0
            || university.DraftedPlayers >= manyPlayers
            || (!isCollegeMode && university.StatsPlayersWithTitles >= manyPlayers);
    }

    /// <summary>
    /// Returns the budget with the policy's reward, or unchanged if it failed or pays in something
    /// else.
    /// </summary>
    private UniversityBudget Enact(MyUniversityPolicy policy, UniversityData university, UniversityBudget budget)
    {
        // Firing needs no roll, and isn't listed among the successes.
        if (policy.Type == MyUniversityPolicy.PolicyType.FireCoach)
        {
            university.FireCoach(DataContainer.Instance.GetListLastNames().Sample() ?? "");
            return budget;
        }

        if (RandomExtension.RollD100() > policy.ProbabilityToWork)
        {
            return budget;
        }

        ListSuccessPolicies.Add(policy.Id);
        // Reputation isn't part of the budget, so it is raised here and the switch below returns
        // the budget as it is.
        if (policy.Type == MyUniversityPolicy.PolicyType.CoachReputation)
        {
            Reputation += policy.RewardValue;
        }

        return policy.Type switch
        {
            MyUniversityPolicy.PolicyType.BetMarketing => budget with { Marketing = budget.Marketing + policy.RewardValue },
            MyUniversityPolicy.PolicyType.BetHiring => budget with { Hiring = budget.Hiring + policy.RewardValue },
            MyUniversityPolicy.PolicyType.BetTraining => budget with { Training = budget.Training + policy.RewardValue },
            MyUniversityPolicy.PolicyType.BetFacilities => budget with { Facilities = budget.Facilities + policy.RewardValue },
            _ => budget,
        };
    }

    /// <summary>
    /// Rolled anew each year for each building; a failed roll adds 0.
    /// </summary>
    private static UniversityBudget Use(MyUniversityBuilding building, UniversityBudget budget)
    {
        int bonus = RandomExtension.RollD100() <= building.ProbabilityToGenerateBonus ? building.Bonus : 0;
        return building.Type switch
        {
            MyUniversityBuilding.BonusType.Marketing => budget with { Marketing = budget.Marketing + bonus },
            MyUniversityBuilding.BonusType.Hiring => budget with { Hiring = budget.Hiring + bonus },
            MyUniversityBuilding.BonusType.Training => budget with { Training = budget.Training + bonus },
            MyUniversityBuilding.BonusType.Facilities => budget with { Facilities = budget.Facilities + bonus },
            _ => budget,
        };
    }
}
