namespace Vexa.Game.CareerModes;

/// <summary>What games and seasons earn in skill points, and what a champion gets for climbing the tiers.</summary>
public sealed partial class EpicEngine
{
    private const int PlayoffsFactor = 2;

    /// <summary>From the next season on.</summary>
    private const int YearsOfRewardedStar = 2;

    private const int AnyPosition = -1;
    private const int ManyAllStars = 5;
    private const int ManyWins = 50;
    private const int VeryManyWins = 60;

    /// <summary>A win of the coach's team earns skill points for each point of its margin.</summary>
    public void OnGameEnd(BasketballGame game, BasketballTeam coachTeam, bool isPlayoffs, float multiplier)
    {
        if (game.WinnerTeam.Id != coachTeam.Id)
        {
            return;
        }

        int margin = (game.WinnerScore - game.LoserScore) * (isPlayoffs ? PlayoffsFactor : 1);
        coachTeam.AddSkillPoints((EpicTiersMetadata.SkillPointsPerPointsDiff * margin * multiplier).TruncateToInt());
    }

    /// <summary>What the season can still bring, drawn when nobody has asked before.</summary>
    public List<EpicSeasonGoal> GetSeasonGoals()
    {
        if (GetProgression().GetCurrentSeasonGoals().Count == 0)
        {
            GenerateSeasonGoals();
            DataContainer.Instance.SaveEpicTiersProgression();
        }

        return [.. GetProgression().GetCurrentSeasonGoals().Select(GetGoalById).OfType<EpicSeasonGoal>()];
    }

    public void GenerateSeasonGoals()
    {
        // A short season has fewer games than some goals ask for.
        int games = BasketballDataContainer.Instance.GetSeason()?.GamesInSeason ?? VeryManyWins;
        List<EpicSeasonGoal> left = EpicTiersMetadata.ListSeasonGoals.FindAll(goal => games >= goal.Type switch
        {
            EpicSeasonGoal.GoalType.FiftyWins => ManyWins,
            EpicSeasonGoal.GoalType.SixtyWins => VeryManyWins,
            _ => 0,
        });
        List<string> drawn = GetProgression().GetCurrentSeasonGoals();
        drawn.Clear();
        while (drawn.Count < EpicTiersMetadata.SeasonGoalsPerSeason && left.Sample() is { } goal)
        {
            drawn.Add(goal.Id);

            // Two goals for the same feat would pay it twice.
            left.RemoveAll(other => other.Type == goal.Type);
        }
    }

    public EpicSeasonGoal? GetGoalById(string id) => EpicTiersMetadata.ListSeasonGoals.Find(goal => goal.Id == id);

    /// <summary>How far the season has come towards the goal.</summary>
    public static GoalProgress GetProgress(BasketballSeason season, BasketballTeam coachTeam, EpicSeasonGoal goal) => goal.Type switch
    {
        EpicSeasonGoal.GoalType.Mvp => Once(IsMvpElected(season) && coachTeam.GetBasketballPlayerById(season.MvpPlayerId) is not null),
        EpicSeasonGoal.GoalType.Roy => Once(coachTeam.GetBasketballPlayerById(season.RoyPlayerId) is not null),
        EpicSeasonGoal.GoalType.Coty => Once(season.CoachYearTeamId == coachTeam.Id),
        EpicSeasonGoal.GoalType.FiveAllStars => new(coachTeam.ListPlayers.Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar), ManyAllStars),
        EpicSeasonGoal.GoalType.FiftyWins => new(season.GetTeamStatsById(coachTeam.Id)?.Wins ?? 0, ManyWins),
        _ => new(season.GetTeamStatsById(coachTeam.Id)?.Wins ?? 0, VeryManyWins),
    };

    /// <summary>What the end of the season brings in skill points: for being there, for the tier, and for each goal that was reached.</summary>
    public int GetSeasonPay(BasketballSeason season, BasketballTeam coachTeam, int ddaLevel) =>
        EpicTiersMetadata.EndSeasonSkillPointsReward
        + ddaLevel * EpicTiersMetadata.EndSeasonSkillPointsRewardPerLevel
        + GetSeasonGoals().Where(goal => GetProgress(season, coachTeam, goal).IsReached).Sum(goal => goal.RewardSkillPoints);

    /// <summary>Closes a season of the tiers: its goals are paid, and the next season's drawn.</summary>
    public void OnSeasonEnd(BasketballSeason season, BasketballTeam coachTeam, int ddaLevel)
    {
        EpicTiersProgression progression = GetProgression();
        if (progression.MaxLevelReached < ddaLevel)
        {
            progression.OnLevelUp();
        }

        coachTeam.AddSkillPoints(GetSeasonPay(season, coachTeam, ddaLevel));
        GenerateSeasonGoals();
        DataContainer.Instance.SaveEpicTiersProgression();
    }

    /// <summary>Whoever has left the game takes his skills along.</summary>
    public void ForgetRetired(BasketballSeason season)
    {
        GetProgression().KeepOnly(season.GetEveryone());
        bonuses.Clear();
        DataContainer.Instance.SaveEpicTiersProgression();
    }

    /// <summary>A champion is rewarded for every new tier, and for each title on the highest.</summary>
    public bool CanReceiveReward(bool isChampion, int ddaLevel) =>
        isChampion && (GetProgression().MaxLevelReached < ddaLevel || ddaLevel == EpicTiersMetadata.MaxLevel);

    /// <summary>The champion's choice: a star player, payroll, training points or skill points.</summary>
    public void ApplyEpicReward(BasketballTeam coachTeam, int choice)
    {
        switch (choice)
        {
            case 0:
                BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
                BasketballPlayer star = AllStars.Sign(season, coachTeam, AnyPosition, YearsOfRewardedStar);
                Career.Inbox.SendContractOfferAcceptance(star, coachTeam, star.CurrentContract!);
                break;
            case 1:
                coachTeam.TeamMoney += EpicTiersMetadata.RewardPayrollBonus;
                break;
            case 2:
                coachTeam.EarnTrainingPoints(EpicTiersMetadata.RewardTrainingPoints, "tier_reward");
                break;
            case 3:
                coachTeam.AddSkillPoints(EpicTiersMetadata.RewardSkillPoints);
                break;
        }
    }

    /// <summary>Until then the season still knows last year's.</summary>
    private static bool IsMvpElected(BasketballSeason season) => season.IsInPlayoffs || season.CurrentDay >= BasketGameConsts.MvpElectionDay;

    private static GoalProgress Once(bool isDone) => new(isDone ? 1 : 0, 1);

    public readonly record struct GoalProgress(int Done, int Needed)
    {
        public bool IsReached => Done >= Needed;
    }
}
