using System.Net.NetworkInformation;

namespace Vexa.Game.Core;

/// <summary>
/// The gift for coming back: once in 24 hours, better each time, and a legend with the last of the cycle. A missed day loses nothing.
/// </summary>
public static class DailyBonus
{
    public const int CycleDays = 10;

    private const int PointsPerDay = 100;
    private const int FranchisePointsPerDay = 250;
    private const int LastFranchisePoints = 5000;
    private const int PointsInPlaceOfLegend = 750;
    private const string Source = "daily_bonus";

    public static double NextClaim => DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus + TimeUtils.DAY_MS;

    /// <summary>What the claim of a day of the cycle brings, the first being 0.</summary>
    public static int GetPoints(int day, bool isFranchisePlayerMode) => (day + 1) * (isFranchisePlayerMode ? FranchisePointsPerDay : PointsPerDay);

    /// <summary>The key of what stands against a claim that is due.</summary>
    public static string? GetRefusal(BasketballSeason season) =>
        season.GetSeasonConfig().CanPlayMpMode && !NetworkInterface.GetIsNetworkAvailable() ? "daily_bonus_error_online"
        : BasketballDataContainer.Instance.GetCurrentGame() is not null ? "daily_bonus_game_progress"
        : null;

    /// <summary>Gives the bonus and stores it; nothing while none is due.</summary>
    public static DailyBonusReward? Claim(BasketballSeason season, BasketballTeam coachTeam)
    {
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        if (!profile.HasNewDailyBonus() || GetRefusal(season) is not null)
        {
            return null;
        }

        SeasonConfig config = season.GetSeasonConfig();
        int points = GetPoints(profile.CurrentDailyBonusDay, config.IsMyFranchisePlayerMode);
        SportsPlayer? legend = null;
        if (profile.UpdateDailyChallengeTime())
        {
            legend = config is { IsMyFranchisePlayerMode: false, AreLegendsDisabledInDailyBonus: false } ? AddLegendaryPlayers(season, coachTeam) : null;
            points += legend is not null ? 0 : config.IsMyFranchisePlayerMode ? LastFranchisePoints : PointsInPlaceOfLegend;
        }

        if (config.IsMyFranchisePlayerMode)
        {
            MyPlayerEngine.GetInstance().AddTrainingPoints(season, points, Source);
        }
        else
        {
            VexaEngine.AddTrainingPoints(coachTeam, points, Source);
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
        VexaEngine.SaveSeasonAndPlayer(season, false);
        DataContainer.Instance.AnalyticsSender.SendEvent("EVENT_DAILY_BONUS_CONSUME");
        return new DailyBonusReward(points, legend);
    }

    /// <summary>One for the coach, and one for a rival, so that the league stays a contest.</summary>
    private static SportsPlayer? AddLegendaryPlayers(BasketballSeason season, BasketballTeam coachTeam)
    {
        SportsPlayer? legend = VexaEngine.AddLegendaryPlayerToTeam(season, coachTeam, false, null, null);
        if (legend is not null && season.ListTeams.FindAll(team => team.id != coachTeam.id).Sample() is { } rival)
        {
            VexaEngine.AddLegendaryPlayerToTeam(season, rival, false, null, null);
        }

        return legend;
    }
}
