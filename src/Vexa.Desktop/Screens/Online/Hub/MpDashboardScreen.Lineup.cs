/*
 * Sends the career's team to the studio, tells how old the sent lineup is, and turns online
 * results into achievements. SaveLineup is the way in for the button, for newcomers who want to
 * play, for the contest and for the first renewal of a visit. It books each success in the diary,
 * from which DescribeLineup later reads career, season and day.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The team that others play against, and what online play brings to the career.</summary>
public sealed partial class MpDashboardScreen
{
    private const int FewestPlayers = 10;

    /// <summary>What each asks for.</summary>
    private static readonly (Milestone Milestone, Func<StudioUser, bool> IsReached)[] Milestones =
    [
        (Milestone.OnlineGames50, user => user.Wins + user.Loses >= 50),
        (Milestone.OnlineGames100, user => user.Wins + user.Loses >= 100),
        (Milestone.OnlineGames1000, user => user.Wins + user.Loses >= 1000),
        (Milestone.OnlineGames5000, user => user.Wins + user.Loses >= 5000),
        (Milestone.OnlineGames10000, user => user.Wins + user.Loses >= 10000),
        (Milestone.Contests1, user => user.ContestTitles >= 1),
        (Milestone.Contests5, user => user.ContestTitles >= 5),
        (Milestone.Contests11, user => user.ContestTitles >= 11),
        (Milestone.Towers1, user => user.TowerTitles >= 1),
        (Milestone.Towers5, user => user.TowerTitles >= 5),
        (Milestone.Towers10, user => user.TowerTitles >= 10),
    ];

    private async void OnSaveLineupClick(object? sender, RoutedEventArgs e) => await SaveLineup();

    /// <summary>Whether the studio has taken the team; if not, the player knows why.</summary>
    private async Task<bool> SaveLineup()
    {
        // Nothing is sent without a running career, or when CanPlayMp refuses.
        if (Season is not { } current || CoachTeam is not { } team || !CanPlayMp(current, false))
        {
            return false;
        }

        if (team.ListPlayers.Count < FewestPlayers)
        {
            ToastWithTranslation("mp_save_lineup_error_size");
            return false;
        }

        // Null means that the team was not taken, so neither the diary nor the statistics hear of
        // it.
        if (await Ask(GetString("mp_save_lineup_loading"), SaveTeam, "mp_save_lineup_error") is null)
        {
            return false;
        }

        // Booked before Renew, because that redraws the page and DescribeLineup reads the diary.
        diary.BookLineup(CareerId, PlayerProfile?.SeasonsCount ?? 0, current.CurrentDay);
        SendEvent("EVENT_MP_SAVE_LINEUP");
        BackendAccount.Instance.SendEvent("EVENT_MP_SAVE_LINEUP", new Dictionary<string, object>
        {
            ["teamId"] = team.Id,
            ["tp"] = Figures.Whole(team.TrainingPoints),
            ["legends"] = team.ListPlayers.Count(player => player.IsLegendary()),
        });
        Analytics.SetUserProperty("tp", Figures.Whole(team.TrainingPoints));
        // With isFirst true, Renew could call SaveLineup again, and the two would go round in a
        // circle.
        await Renew(isFirst: false);
        ToastWithTranslation("mp_save_lineup_success");
        return true;
    }

    /// <summary>
    /// The cases go from the coarsest difference to the finest: no team, another career, another
    /// season, and then the day. Days are kept from 0, so day 0 is shown as 1.
    /// </summary>
    private string DescribeLineup() => CurrentMpProfile is not { HasTeam: true } ? GetString("mp_lineup_none")
        : diary.LineupCareer != CareerId ? GetString("mp_lineup_elsewhere")
        : diary.LineupSeason != PlayerProfile?.SeasonsCount ? GetString("mp_lineup_season", diary.LineupSeason)
        : GetString("mp_lineup_day", diary.LineupDay + 1);

    /// <summary>One at a time, so that each has its moment; the rest follow on later visits.</summary>
    private void UnlockAchievements()
    {
        // Any stops at the first step that UnlockAchievement answers with true. With 120 games
        // both 50 and 100 are reached, but a true for 50 leaves 100 untried on this visit. The
        // order of the table is thus the order of unlocking, and nothing is saved when no step
        // succeeds.
        if (CurrentMpProfile is { } user && Milestones.Any(step => step.IsReached(user) && UnlockAchievement(step.Milestone, false)))
        {
            AchievementsEngine.GetInstance().SaveAchievements();
        }
    }

    /// <summary>A gift lies there until it is taken.</summary>
    private async void OnConsumeItemClick(object? sender, RoutedEventArgs e) => await TakeGift(Gift);
}
