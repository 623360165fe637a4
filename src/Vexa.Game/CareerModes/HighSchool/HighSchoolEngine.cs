namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's high school, which lives beside the league day by day.</summary>
public sealed class HighSchoolEngine
{
    public const string PrefsHighSchool = "PREFS_HIGHSCHOOL";

    private const int NudgeSeason = 2;

    private HighSchoolSeason? highSchoolSeason;

    /// <summary>Every page asks for the school, and most coaches have none.</summary>
    private bool isRead;

    public static HighSchoolEngine GetInstance() => GameWorld.Current.CareerSingle<HighSchoolEngine>();

    public HighSchoolMetadatas HighSchoolMetadatas => GameAssets.Get<HighSchoolMetadatas>();

    /// <summary>Nothing while the coach runs no high school.</summary>
    public HighSchoolSeason? GetSeason()
    {
        if (!isRead)
        {
            highSchoolSeason ??= DataContainer.Instance.DataSaver.Load<HighSchoolSeason>(PrefsHighSchool, true);
            isRead = true;
        }

        return highSchoolSeason;
    }

    public void SaveSeason()
    {
        if (highSchoolSeason is not null)
        {
            DataContainer.Instance.DataSaver.Save(PrefsHighSchool, highSchoolSeason, true);
        }
    }

    /// <summary>Whether the coach can still take a school this year.</summary>
    public bool CanCreateSeason(Season season) => season.CurrentDay < HighSchoolMetadatas.RealSeasonStartingDate;

    /// <summary>Whether it is worth telling him that he could.</summary>
    public bool IsLookingForCoach() =>
        GetSeason() is null
        && BasketballDataContainer.Instance.GetSeason() is { } season
        && DataContainer.Instance.GetPlayer() is { } profile
        && CanCreateSeason(season)
        && ClubhouseRooms.GetDoor(ClubhouseRooms.Room.HighSchool, season, profile).IsOpen;

    public HighSchoolSeason CreateSeason(BasketballSeason season, SportsTeam coachTeam)
    {
        highSchoolSeason = new HighSchoolSeason();
        highSchoolSeason.GenerateTeams(season, ScoutingEngine.GetInstance().ScoutingMetadata);
        highSchoolSeason.StartCup<BasketballGameDay, BasketballGameScore>();
        highSchoolSeason.CoachTeam!.CoachName = coachTeam.CoachName;
        SaveSeason();
        return highSchoolSeason;
    }

    /// <summary>Plays the high school's games of the day, when they are due. A season that fell behind catches up day by day.</summary>
    public void AutoAdvanceSeasonIfNeeded(BasketballSeason season, PlayerProfile? playerProfile)
    {
        if (season.Mode.FollowsOnePlayer)
        {
            return;
        }

        if (GetSeason() is not { } school)
        {
            if (season.CurrentDay == HighSchoolMetadatas.SeasonDayNudgeMessage
                && playerProfile?.SeasonsCount == NudgeSeason
                && season.GetTeamById(playerProfile.TeamId) is { } coachTeam)
            {
                Career.Inbox.SendHighSchoolNudgeMessage(coachTeam);
            }
        }
        else if (school.CurrentStep is WorldCupStep.FIRST_ROUND or WorldCupStep.FINALE
            || (school.CurrentStep == WorldCupStep.CHAMPIONSHIP
                && school.CurrentChampionshipDay < season.CurrentDay - HighSchoolMetadatas.RealSeasonStartingDate))
        {
            school.PlayDay(season);
            SaveSeason();
        }
    }

    /// <summary>
    /// Plays the next day, also before its time, and what the others then play without the coach's team. A second request for that day does nothing.
    /// </summary>
    public Task<CareerStepResult> PlayNextGame(BasketballSeason season)
    {
        string? day = GetNextDay();
        return CareerStep.Run(() =>
        {
            if (GetSeason() is { CurrentStep: not WorldCupStep.FINISHED } school && GetNextDay() == day)
            {
                school.PlayDay(season);
                school.PlayUntilGameOf(season, school.CoachTeamId);
                SaveSeason();
            }

            return Task.CompletedTask;
        });

        string? GetNextDay() => GetSeason()?.GetCurrentGameDay<BasketballGameDay>()?.Id;
    }

    public void RestartSeason(SportsTeam coachTeam)
    {
        if (GetSeason() is { } school)
        {
            // A college season is over before the school's.
            school.PlayUntilGameOf(BasketballDataContainer.Instance.GetSeason()!, null);
            school.RestartCompetition(coachTeam);
            SaveSeason();
        }
    }

    /// <summary>Where the clubs are universities, nobody waits for a draft: whoever has left school is there to be recruited.</summary>
    public List<BasketballPlayer> SendGraduatesToUniversities()
    {
        if (GetSeason() is not { ListPlayersGoingToUniversity: { Count: > 0 } graduates } school)
        {
            return [];
        }

        school.ListPlayersGoingToUniversity = [];
        SaveSeason();
        return graduates;
    }

    /// <summary>Whether the coach has had him at his school, wherever he plays now.</summary>
    public bool HasTrained(SportsPlayer player) => GetSeason()?.CoachHighSchoolTeam?.GetPlayerByPlayerId(player.Id) is not null;

    /// <summary>Decides the school's year, and hears what it hopes for. False when it has been decided, or when it takes more than the school has.</summary>
    public bool SetBudget(HighSchoolBudget budget)
    {
        if (GetSeason() is not { CoachHighSchoolTeam: { HasDecidedTheBudget: false } team } school || budget.Total > team.BudgetPoints)
        {
            return false;
        }

        team.AddTrainingPoints(budget.Training * HighSchoolMetadatas.TrainingPointsPerBudgetPoint);
        team.SetBudget(budget, DrawGoal(school, team, budget)?.Id);
        school.GenerateFreeAgents(budget.Scouting);
        SaveSeason();
        return true;
    }

    /// <summary>What the school hopes for can be reached: with all the points that a year brings, half of its games won.</summary>
    private HighSchoolGoal? DrawGoal(HighSchoolSeason school, CoachHighSchoolTeam team, HighSchoolBudget budget)
    {
        HighSchoolMetadatas data = HighSchoolMetadatas;
        int pointsOfGame = data.TrainingPointsPerGame + (budget.Coaching * data.TrainingPointsPerGameAndCoaching) + (data.TrainingPointsPerWinBonus / 2);
        int points = team.TrainingPoints + (data.SeasonLength * pointsOfGame);
        int highest = (school.CoachTeam?.ListPlayers ?? []).Max(player => team.GetPlayerByPlayerId(player.Id)?.GetAverageRatingAfter(points, data)) ?? 0;
        return data.ListSeasonGoals.FindAll(goal => goal.IsInReach(highest)).Sample();
    }

    /// <summary>False when the school can't pay for it, or when there is nothing left to learn.</summary>
    public bool TrainPlayer(BasketballPlayer player, int index, int quantity)
    {
        if (GetSeason()?.CoachHighSchoolTeam is not { } team || team.GetPlayerByPlayerId(player.Id) is not { } talent)
        {
            return false;
        }

        int price = talent.GetUpgradePrice(index, quantity, HighSchoolMetadatas);
        if (price == 0 || team.TrainingPoints < price)
        {
            return false;
        }

        talent.Improve(index, quantity);
        talent.UpdateSportsPlayerFromRatings(player);
        team.AddTrainingPoints(-price);
        SaveSeason();
        return true;
    }

    public bool HireFreeAgent(BasketballPlayer player)
    {
        if (GetSeason() is not { CoachHighSchoolTeam: { RemainingHirableFreeAgents: > 0 } team, CoachTeam: { } roster } school
            || school.ListFreeAgentsHighSchoolData.Find(talent => talent.PlayerId == player.Id) is not { } talent)
        {
            return false;
        }

        school.ListFreeAgents.RemoveAll(agent => agent.Id == player.Id);
        school.ListFreeAgentsHighSchoolData.Remove(talent);
        roster.AddNewPlayer(player);
        team.ListPlayers.Add(talent);
        team.RemainingHirableFreeAgents--;
        SaveSeason();
        return true;
    }
}
