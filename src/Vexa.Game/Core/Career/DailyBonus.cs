namespace Vexa.Game.Core;

/// <summary>
/// The gift for coming back: once a day, better each time, and a legend with the last of the cycle. A missed day loses nothing.
/// </summary>
public static class DailyBonus
{
    public const int CycleDays = 10;

    private const int PointsPerDay = 100;
    private const int FranchisePointsPerDay = 250;
    private const int LastFranchisePoints = 5000;
    private const int PointsInPlaceOfLegend = 750;
    private const string Source = "daily_bonus";

    public static double NextClaim => TimeUtils.GetNextDay(DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus);

    /// <summary>Whether a legend comes with the last day of the cycle; where none does, there are more points.</summary>
    public static bool HasLegend(SeasonConfig config) => CareerMode.Of(config).LeadsTeam && !config.AreLegendsDisabledInDailyBonus;

    /// <summary>What the claim of a day of the cycle brings, the first being 0.</summary>
    public static int GetPoints(int day, SeasonConfig config)
    {
        bool isForOnePlayer = CareerMode.Of(config).FollowsOnePlayer;
        int points = (day + 1) * (isForOnePlayer ? FranchisePointsPerDay : PointsPerDay);
        bool isInPlaceOfLegend = day == CycleDays - 1 && !HasLegend(config);
        return points + (!isInPlaceOfLegend ? 0 : isForOnePlayer ? LastFranchisePoints : PointsInPlaceOfLegend);
    }

    /// <summary>A career has to get going first, and a race against time gets no presents.</summary>
    public static bool IsOffered(Season season) =>
        (season.CurrentDay > 1 || season.IsOffseason) && !season.Mode.IsRace;

    /// <summary>The key of what stands against a claim that is due.</summary>
    public static string? GetRefusal() => BasketballDataContainer.Instance.GetCurrentGame() is null ? null : "daily_bonus_game_progress";

    /// <summary>Gives the bonus and stores it; nothing while none is due.</summary>
    public static DailyBonusReward? Claim(BasketballSeason season, BasketballTeam coachTeam)
    {
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        if (!profile.HasNewDailyBonus() || GetRefusal() is not null)
        {
            return null;
        }

        return CareerStep.Do(() => Give(season, coachTeam, profile));
    }

    private static DailyBonusReward Give(BasketballSeason season, BasketballTeam coachTeam, GlobalPlayerProfile profile)
    {
        SeasonConfig config = season.GetSeasonConfig();
        int points = GetPoints(profile.CurrentDailyBonusDay, config);
        SportsPlayer? legend = null;
        bool isCycleComplete = profile.UpdateDailyChallengeTime();
        if (isCycleComplete && HasLegend(config))
        {
            legend = Legends.Give(season, coachTeam);
            points += legend is null ? PointsInPlaceOfLegend : 0;
        }

        if (season.Mode.FollowsOnePlayer)
        {
            MyPlayerEngine.GetInstance().AddTrainingPoints(points, Source);
        }
        else
        {
            coachTeam.EarnTrainingPoints(points, Source);
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
        Career.Save(withGameDays: false);
        CareerStep.WhenStored(() => ReportClaim(coachTeam, config, isCycleComplete, profile.CurrentDailyBonusDay + 1));
        return new DailyBonusReward(points, legend);
    }

    private static void ReportClaim(BasketballTeam coachTeam, SeasonConfig config, bool isCycleComplete, int nextDay)
    {
        const string name = "EVENT_DAILY_BONUS_CONSUME";
        Career.Analytics.SendEvent(name);
        BackendAccount.Instance.SendEvent(name, new Dictionary<string, object>
        {
            ["teamId"] = coachTeam.Id,
            ["isLegend"] = isCycleComplete,
            ["areLegendsDisabled"] = config.AreLegendsDisabledInDailyBonus,
            ["day"] = nextDay,
            ["isFp"] = CareerMode.Of(config).FollowsOnePlayer,
        });
    }
}
