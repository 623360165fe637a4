namespace Vexa.Game.Basketball;

/// <summary>What lies on the coach's desk today: everything that he could decide now, the most pressing first.</summary>
public static class CoachsDesk
{
    /// <summary>Trades are announced as closing when this many days are left.</summary>
    private const int DeadlineNoticeDays = 4;

    /// <summary>The league looks back at its all-star day for this long.</summary>
    private const int AllStarDays = 2;

    /// <summary>From this share of the season on, contracts that end with it can't wait much longer.</summary>
    private const double LateSeason = 0.6;

    /// <summary>From this share of its target on, a challenge is almost achieved.</summary>
    private const int AlmostAchieved = 80;

    /// <summary>A badge that lacks no more skill points than this could be learnt tomorrow.</summary>
    private const int PointsOfAGoodWin = 150;

    public enum Matter
    {
        /// <summary>Challenges that are achieved and not collected yet.</summary>
        Rewards,

        /// <summary>The favourite player has reached his goal, and the team can pay for his next level.</summary>
        FavoritePlayer,

        /// <summary>A starter could learn a badge with the points that the team has.</summary>
        SkillToLearn,

        /// <summary>Places of rookies nobody wanted, which free agents could take.</summary>
        StandIns,

        /// <summary>Counted in days that are left.</summary>
        TradeDeadline,

        TradeOffers,

        /// <summary>Players whose contracts end with the season, without an offer, those of the minor team too.</summary>
        EndingContracts,

        /// <summary>Players of the minor team who would play for the big one.</summary>
        ReadyProspects,

        /// <summary>The high school's year begins without a budget.</summary>
        SchoolBudget,

        /// <summary>Free agents whom the high school may still take on.</summary>
        SchoolSpots,

        AllStarDays,

        /// <summary>The university that the coach runs waits for this year's budget.</summary>
        UniversityBudget,

        IdleScouts,

        /// <summary>Jobs in the front office that the team could fill today.</summary>
        FreeChairs,

        /// <summary>Challenges of which little is missing.</summary>
        AlmostAchieved,

        AlmostReadyProspects,

        /// <summary>Counted in the skill points that a starter's next badge still lacks.</summary>
        SkillAlmostEarned,
    }

    public static List<Item> GetItems(BasketballSeason season, BasketballTeam team)
    {
        if (season.IsOffseason || season.IsLedByComputer(team))
        {
            return [];
        }

        int? missingPoints = CountMissingSkillPoints(season, team);
        HighSchoolSeason? school = HighSchoolEngine.GetInstance().GetSeason();
        List<Item> all =
        [
            new(Matter.Rewards, ChallengesEngine.GetInstance().GetWaitingChallenges().Count),
            new(Matter.FavoritePlayer, CanFavoriteRise(team) ? 1 : 0),
            new(Matter.SkillToLearn, missingPoints == 0 ? 1 : 0),
            new(Matter.StandIns, CanSignAnybody(season, team) ? team.CountStandIns() : 0),
            new(Matter.TradeDeadline, CountDaysToDeadline(season)),
            new(Matter.TradeOffers, CountTradeOffers(season)),
            new(Matter.EndingContracts, ListEndingContracts(season, team).Count),
            new(Matter.ReadyProspects, Prospects.ListReady(team).Count),
            new(Matter.SchoolBudget, school?.CoachHighSchoolTeam is { HasDecidedTheBudget: false } ? 1 : 0),
            new(Matter.SchoolSpots, school?.CountFreeSpots() ?? 0),
            new(Matter.AllStarDays, IsAllStarTime(season) ? 1 : 0),
            new(Matter.UniversityBudget, UniversityEngine.GetInstance().IsWaitingForBudget() ? 1 : 0),
            new(Matter.IdleScouts, CountIdleScouts(season)),
            new(Matter.FreeChairs, HiringBudget.AllowsAssistant(team) ? CountFreeChairs() : 0),
            new(Matter.AlmostAchieved, ListAlmostAchieved().Count),
            new(Matter.AlmostReadyProspects, Prospects.ListAlmostReady(team).Count),
            new(Matter.SkillAlmostEarned, missingPoints <= PointsOfAGoodWin ? missingPoints.Value : 0),
        ];
        return all.FindAll(item => item.Count > 0);
    }

    public static int CountTradeOffers(BasketballSeason season) => season.AreTradesOpen() ? ClubTrades.ListPendingOffers(season).Count : 0;

    /// <summary>Scouts who have seen every prospect that the coach marked. Without a pick, or on draft day, there's nobody to look for.</summary>
    public static int CountIdleScouts(BasketballSeason season) =>
        !season.IsDraftOpen && CareerGates.GetDraftDoor(season) == CareerGates.DraftDoor.Open
        && DataContainer.Instance.GetDraftClass<BasketballDraftClass>()?.HasMorePlayersToScout() == false
        && DraftSlot.HasAny(season, Career.Team)
            ? ScoutingEngine.GetInstance().GetDraftScouts().CountScouts()
            : 0;

    /// <summary>Jobs in the front office that nobody holds.</summary>
    public static int CountFreeChairs() => FrontOfficeEngine.GetInstance().GetCoaches().CountFreeChairs();

    /// <summary>
    /// Who leaves in summer unless the coach makes him an offer; the best first, and last those whose rating nobody knows. Nobody is worth a word
    /// early in the season.
    /// </summary>
    public static List<BasketballPlayer> ListEndingContracts(BasketballSeason season, BasketballTeam team) =>
        season.Mode.IsCollege || season.IsPreseason || season.CurrentDay < season.DaysInSeason * LateSeason
            ? []
            :
            [
                .. team.ListLeavingPlayers().OfType<BasketballPlayer>().Where(player => player.GetContractOfferedByTeam(team.Id) is null)
                    .OrderByDescending(player => player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? 0 : player.GetPlayerRating()),
            ];

    /// <summary>The nearest to its target first.</summary>
    public static List<Challenge> ListAlmostAchieved() =>
    [
        .. ChallengesEngine.GetInstance().ListChallenges
            .Where(challenge => challenge is { IsStarter: false, IsWaiting: false } && challenge.GetProgressPercentage() >= AlmostAchieved)
            .OrderByDescending(challenge => challenge.GetProgressPercentage()),
    ];

    private static bool CanFavoriteRise(BasketballTeam team)
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        return engine.FindFavoritePlayer(team) is { } favorite && engine.IsLevelUpAvailable(favorite) && engine.GetLevelUpPrice(favorite) <= team.TrainingPoints;
    }

    /// <summary>For the cheapest badge that a starter could learn; nothing without skills.</summary>
    private static int? CountMissingSkillPoints(BasketballSeason season, BasketballTeam team) =>
        season.AreSkillsEnabled() && EpicEngine.GetInstance().FindPupil(team) is { } pupil ? EpicEngine.GetInstance().CountMissingPoints(team, pupil) : null;

    private static bool CanSignAnybody(BasketballSeason season, BasketballTeam team)
    {
        double money = ContractTalks.GetRemainingMoney(season, team, isForExtensions: false);
        return !season.IsContractYearPlayed() && season.GetFreeAgentsTeam().ListPlayers.Exists(player => player.GetAskedPrice() <= money);
    }

    private static int CountDaysToDeadline(BasketballSeason season)
    {
        int days = GameConsts.TradePeriodEndDay - season.CurrentDay;
        return season is { IsPreseason: false } && season.AreTradesOpen() && days <= DeadlineNoticeDays ? Math.Max(days, 0) : 0;
    }

    private static bool IsAllStarTime(BasketballSeason season) =>
        !season.IsPreseason && !season.Mode.IsCollege && season.CurrentDay - BasketGameConsts.AllStarDay is >= 0 and < AllStarDays;

    /// <param name="Count">How many of them wait; always more than none.</param>
    public sealed record Item(Matter What, int Count)
    {
        /// <summary>After its day it is too late, or every day costs a game.</summary>
        public bool IsUrgent => What is Matter.StandIns or Matter.TradeDeadline or Matter.EndingContracts or Matter.AllStarDays;
    }
}
