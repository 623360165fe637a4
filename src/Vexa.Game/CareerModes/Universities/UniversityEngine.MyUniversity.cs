namespace Vexa.Game.CareerModes;

/// <summary>The university that the coach runs himself.</summary>
public sealed partial class UniversityEngine
{
    private const int WinsToBeAsked = 100;
    private const int BadReputation = 2;
    private const int GoodCollegeRanking = 15;

    /// <summary>Whether a university would have this coach. The better it is, the more he must have won, and none asks a second time.</summary>
    public bool CanTakeOwnership(UniversityData university, SportsTeam coachTeam)
    {
        if (IsManagingUniversity() || GetMyUniversityData()?.HasEverRun(university.Id) == true || coachTeam.OverallWins < WinsToBeAsked)
        {
            return false;
        }

        int titlesWanted = university.Ranking switch
        {
            <= 5 => 2,
            <= 10 => 1,
            _ => 0,
        };
        return coachTeam.HasAward(SportsTeam.AwardCoachYear) || coachTeam.GetAwardsCount(SportsTeam.AwardLeagueChampion) >= titlesWanted;
    }

    public void CoachTakesOwnership(int universityId)
    {
        List<int> former = GetMyUniversityData() is { } last ? [.. last.ListFormerUniversities, last.UniversityId] : [];
        myUniversityData = new MyUniversityData(universityId) { ListFormerUniversities = former };
        SaveMyUniversityData();
    }

    public void LeaveMyUniversity()
    {
        GetMyUniversityData()?.LeaveUniversity();
        SaveMyUniversityData();
    }

    public void SaveMyUniversityData() => DataSaver.Save(PrefsMyUniversity, GetMyUniversityData(), true);

    /// <summary>
    /// Decides the year of the coach's university. A coach with a bad name is overruled now and then, and may be asked to go; in college
    /// mode the budget feeds his team.
    /// </summary>
    public BudgetDecision DecideBudget(BasketballTeam coachTeam, UniversityBudget budget, List<MyUniversityPolicy> policies, List<MyUniversityBuilding> buildings)
    {
        MyUniversityData mine = GetMyUniversityData() ?? throw new InvalidOperationException("The coach runs no university.");
        UniversityData university = GetMyUniversity() ?? throw new InvalidOperationException("The coach's university is gone.");
        bool isCollegeMode = Career.Mode.IsCollege;
        bool isOverruled = RandomExtension.RollD100() < 50 - (10 * mine.Reputation);
        if (isOverruled)
        {
            // Elsewhere nothing can go to a team, so the board has less to exchange.
            budget = (!isCollegeMode || RandomExtension.GetRandomBool()
                ? new UniversityBudget(budget.Facilities, budget.Training, budget.Hiring, budget.Marketing)
                : new UniversityBudget(budget.Hiring, budget.Marketing, budget.Facilities, budget.Training)).Clamp();
            policies = [];
            buildings = [];
        }

        return CareerStep.Do(() =>
        {
            mine.SetBudget(university, budget, policies, buildings);
            bool isFired = !isCollegeMode && mine.Reputation <= BadReputation && RandomExtension.RollD100() <= UniversityMetadatas.ProbabilityToBeFired;
            if (isFired)
            {
                mine.LeaveUniversity();
            }

            int points = isCollegeMode ? FeedTeam(coachTeam, mine) : 0;
            SaveMyUniversityData();
            SaveListUniversitiesSync();
            BasketballDataContainer.Instance.SaveSeason(false);
            return new BudgetDecision(isOverruled, isFired, points);
        });
    }

    /// <summary>In college mode the coach runs the university of his team: the one in its city, or else the first. It takes the team's name and color.</summary>
    public void JoinMyUniversityInCollegeMode(SportsTeam coachTeam)
    {
        UniversityMetadata metadata = UniversityMetadatas.ListMetadatas.Find(entry => entry.City == coachTeam.City) ?? UniversityMetadatas.ListMetadatas[0];
        UniversityData university = GetUniversityById(metadata.Id) ?? throw new InvalidOperationException("The career has no universities.");
        university.CoachName = CoachNames.GetFamilyName(coachTeam.CoachName);
        university.CoachYearAtUniversity = 0;
        university.OverrideName = $"{coachTeam}";
        university.OverrideColor = coachTeam.Color;
        SaveListUniversitiesSync();
        CoachTakesOwnership(university.Id);
    }

    public void OnCollegeModeDraftPlayed(int coachDraftedPlayers)
    {
        if (GetMyUniversity() is { } university)
        {
            university.DraftedPlayers = coachDraftedPlayers;
            university.TotalDraftedPlayers += coachDraftedPlayers;
            SaveListUniversitiesSync();
        }
    }

    /// <param name="ranking">The team's place in the league; 0 is the best.</param>
    /// <param name="madePlayoffs">Whether it went on after the season.</param>
    /// <param name="isChampion">Whether it won them.</param>
    public void OnCollegeSeasonFinished(int ranking, bool madePlayoffs, bool isChampion)
    {
        if (GetMyUniversityData() is not { } mine || GetMyUniversity() is not { } university)
        {
            return;
        }

        (university.LastYearRanking, university.Ranking) = (university.Ranking, ranking);
        university.ChampionTitles += isChampion ? 1 : 0;
        FinishSeasonForMyUniversity(isCollegeMode: true);
        mine.IncreaseReputation(isChampion ? 2 : madePlayoffs ? 1 : -1);
        SaveMyUniversityData();
        SaveListUniversitiesSync();
    }

    private void FinishSeasonForMyUniversity(bool isCollegeMode)
    {
        if (GetMyUniversityData() is { } mine && GetMyUniversity() is { } university)
        {
            mine.OnSeasonEnd(university, isCollegeMode, isCollegeMode ? GoodCollegeRanking : FirstLeagueSize - 1);
            SaveMyUniversityData();
        }
    }

    private static int FeedTeam(BasketballTeam coachTeam, MyUniversityData mine)
    {
        int points = (mine.BudgetTraining * 1000) + (mine.Reputation * 100);
        coachTeam.AddMoneyBonus(mine.BudgetHiring);
        coachTeam.EarnTrainingPoints(points, "university");
        coachTeam.AddSkillPoints(points);
        return points;
    }

    /// <param name="IsOverruled">The university's own coach had other ideas.</param>
    /// <param name="IsFired">The coach must go.</param>
    /// <param name="Points">What his team got for it.</param>
    public sealed record BudgetDecision(bool IsOverruled, bool IsFired, int Points);
}
