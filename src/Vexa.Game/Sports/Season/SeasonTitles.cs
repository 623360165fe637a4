/*
 * Rewards a finished season from what the season still holds: its table, its playoff rounds and
 * its champion's id. Give does the writing, first for the conference leaders, then for the coach's
 * playoff bonus, then for the champion and its players. It has to run before RestartSeason clears
 * the champion's id, and a second run would add every title again. GetPayrollBonus, Count and
 * CountRings only work out figures from the same state.
 */
namespace Vexa.Game.Sports;

/// <summary>What clubs win with a finished season: titles, and for the coach's a larger payroll.</summary>
public static class SeasonTitles
{
    private const double PlayoffsMoneyBonus = 0.5;
    private const double TitleMoneyBonus = 1;

    /// <summary>What <see cref="Give"/> will add to the coach's payroll, if chance doesn't forbid it.</summary>
    public static double GetPayrollBonus(Season season, SportsTeam coachTeam)
    {
        if (!ArePayrollBonusesPaid(season))
        {
            return 0;
        }

        // The two parts add up: a champion that played in a round gets 0.5 + 1 = 1.5, a team
        // beaten in the playoffs 0.5. AiDirector is not asked here, so Give may pay less.
        return (season.HasReachedPlayoffs(coachTeam.Id) ? PlayoffsMoneyBonus : 0) + (season.PlayoffsChampionTeamId == coachTeam.Id ? TitleMoneyBonus : 0);
    }

    /// <summary>A club's titles, with that of a season that is over and not yet closed, which nobody has written down.</summary>
    public static int Count(SportsTeam club) => club.GetAwardsCount(SportsTeam.AwardLeagueChampion) + (Career.Season?.PlayoffsChampionTeamId == club.Id ? 1 : 0);

    /// <summary>A player's rings, counted alike.</summary>
    public static int CountRings(SportsPlayer player) => player.CupTitles + (Career.Season is { } season && GetChampion(season)?.Players.Contains(player) == true ? 1 : 0);

    /// <summary>Called once, before the next season is opened.</summary>
    public static void Give(Season season, SportsTeam coachTeam)
    {
        foreach (SportsTeam first in season.ListConferenceLeaders())
        {
            first.AddAwardTitle(SportsTeam.AwardConferenceChampion);
            if (first.Id == coachTeam.Id)
            {
                season.OnConferenceWon();
            }
        }

        if (season.HasReachedPlayoffs(coachTeam.Id) && CanReceivePayrollBonus(season, coachTeam))
        {
            coachTeam.AddMoneyBonus(PlayoffsMoneyBonus);
        }

        // Without a champion, the conference titles and the playoff bonus from above stand.
        if (GetChampion(season) is not { } champion)
        {
            return;
        }

        bool isCoachChampion = champion.Id == coachTeam.Id;
        // Has to come before the new title is added below, or a first title would pass for a
        // repeated one.
        if (champion.HasAward(SportsTeam.AwardLeagueChampion))
        {
            AddRepeatedTitle(champion, isCoachChampion);
        }

        if (isCoachChampion)
        {
            if (CanReceivePayrollBonus(season, coachTeam))
            {
                coachTeam.AddMoneyBonus(TitleMoneyBonus);
            }

            season.OnCupWon();
        }

        champion.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        // The ring goes to whoever is on the roster at this moment, as in CountRings.
        foreach (SportsPlayer player in champion.Players)
        {
            player.AddCupTitle();
        }
    }

    private static SportsTeam? GetChampion(Season season) => season.GetTeamById<SportsTeam>(season.PlayoffsChampionTeamId);

    /// <summary>
    /// The second title brings one award and the third another; from the fourth on nothing is added
    /// here. The award is added before its message, which runs under Guard.
    /// </summary>
    private static void AddRepeatedTitle(SportsTeam champion, bool isCoachChampion)
    {
        if (!champion.HasAward(SportsTeam.AwardSecondTitle))
        {
            champion.AddAwardTitle(SportsTeam.AwardSecondTitle);
            if (isCoachChampion)
            {
                Guard.Run("the second title's message", () => Career.Inbox.SendTessarAwardMessage(champion));
            }
        }
        else if (!champion.HasAward(SportsTeam.AwardThirdTitle))
        {
            champion.AddAwardTitle(SportsTeam.AwardThirdTitle);
            if (isCoachChampion)
            {
                Guard.Run("the third title's message", () => Career.Inbox.SendQuendalAwardMessage(champion));
            }
        }
    }

    /// <summary>
    /// With dynamic difficulty on, AiDirector is asked anew for each bonus.
    /// </summary>
    private static bool CanReceivePayrollBonus(Season season, SportsTeam coachTeam) =>
        ArePayrollBonusesPaid(season)
        && (!season.GetSeasonConfig().IsDynamicDifficultyOn || AiDirector.CanReceivePayrollBonus(season, coachTeam.Id));

    /// <summary>
    /// GetSeasonConfig creates a config for a season that has none, so asking can change the
    /// season.
    /// </summary>
    private static bool ArePayrollBonusesPaid(Season season) =>
        !season.IsHardMode() && !season.IsExtremeMode() && season.GetSeasonConfig().ArePayrollBonusEnabled && season.Mode.HasPayrollBonus;
}
