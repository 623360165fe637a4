/*
 * Tells the coach what matters before he plays, on buttons of the next game's card and in banners.
 * UpdateUi calls ShowNotices on a day outside the offseason, and that sets text and visibility of
 * the injury button and the goal button afresh. Arrive awaits ReceiveOpenGifts before the days
 * pass, and starts ShowAchievements once they have. Both of these wait for something and then look
 * again whether the hub is still on top, because the coach may have gone elsewhere meanwhile. A
 * click on the goal leads through OnGoalClick to the details behind it.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>What the coach has to know before he plays: who is hurt, what his career is about, and what he has just achieved.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>
    /// Deliveries that came while another screen was on top stay here until a later visit tells
    /// them. They are cleared right after that, so none is told twice.
    /// </summary>
    private readonly List<ServerRequest> untold = [];

    private void ShowNotices(BasketballSeason current, BasketballTeam team)
    {
        ShowInjuries(current, team);
        ShowGoal(current, team);
    }

    private void ShowInjuries(BasketballSeason current, BasketballTeam team)
    {
        // AddWays creates this button under the same name. First throws when no button has it, so
        // both names must change together.
        Button button = NextGameCard.Actions.OfType<Button>().First(way => way.Name == "InjuryButton");
        (string Text, string Help)? notice = Career.Mode.FollowsOnePlayer ? null : DescribeInjuries(current, team);
        button.IsVisible = notice is not null;
        if (notice is var (text, help))
        {
            button.Content = text;
            ToolTip.SetTip(button, help);
        }
    }

    /// <summary>Whoever is hurt starts until the coach takes him out, and then sits on the bench until the coach sends him in again.</summary>
    private (string Text, string Help)? DescribeInjuries(BasketballSeason current, BasketballTeam team)
    {
        // A hurt starter goes before a fit substitute: the second notice is looked for only when
        // no starter is injured.
        if (team.GetStarters().Find(player => player.IsInjured()) is { } injured)
        {
            return (GetString("hub_lineup_injured", injured.Name), GetString("status_injured_help", injured.Name, Figures.Days(injured.InjuryDays)));
        }

        // The help names two players: the substitute, and the one who stands in the team's list at
        // the index given by the substitute's Position.
        return current.IsPlayingWithInjuries() && team.FindBetterSubstitute() is { } rested && !rested.IsExhausted()
            ? (GetString("hub_lineup_fit", rested.Name), GetString("hub_lineup_fit_help", rested.Name, team.ListPlayers[rested.Position].Name))
            : null;
    }

    private void ShowGoal(BasketballSeason current, BasketballTeam team)
    {
        SeasonConfig config = current.GetSeasonConfig();
        // The first case that fits decides, so a scenario hides what the mode itself would say,
        // even when DescribeGoal finds no words for it and the button disappears. Tiers are
        // counted from one for the reader: a DdaLevel of 0 is shown as 1.
        string? goal = GetScenario(config) is { } scenario ? DescribeGoal(config, scenario)
            : current.Mode.IsRace ? GetString("hub_goal_race", PlayerProfile?.SeasonsCount, current.Mode.MostSeasons, Figures.Grouped(current.GetCareerScore(team.Id)))
            : current.Mode.LeastWins > 0 ? GetString(IsOutOfReach(current.Mode.LeastWins) ? "hub_goal_challenge_lost" : "hub_goal_challenge")
            : current.Mode.HasTiers ? GetString("hub_goal_tiers", current.DdaLevel + 1)
            : current.Mode.BendsRules ? GetString("hub_goal_jam", JamFuse.All.Count(fuse => fuse.IsFree(team)), JamFuse.All.Count)
            : Career.Mode.IsCoachForHire && PlayerProfile is { } profile ? DescribeOwnersWish(profile)
            : null;
        NextGameCard.GoalButton.IsVisible = goal is not null;
        NextGameCard.GoalButton.Content = goal;
    }

    /// <summary>What was on its way when the game ended arrives now. Who has gone on meanwhile is told when he comes back.</summary>
    private async Task ReceiveOpenGifts()
    {
        // The answers are stored before the check, so they are kept even if the coach has left
        // during the wait.
        untold.AddRange(await ServerRequests.FinishOpen());
        if (IsOnTop)
        {
            untold.ForEach(TellDelivery);
            untold.Clear();
        }
    }

    /// <summary>One banner after the other, for as long as the coach stays here. When days pass meanwhile, he is shown the others after them.</summary>
    private async Task ShowAchievements()
    {
        AchievementsEngine achievements = AchievementsEngine.GetInstance();
        if (IsOnTop && Season is { } season && CoachTeam is { } team)
        {
            PlayerHonours.Claim(season, team);
        }

        // Everything is checked again after each banner, since season and screen may have changed
        // while it was shown. The test for an empty place keeps a second call from putting its
        // banner over one that is still there.
        while (IsOnTop && AchievementPlace.Children.Count == 0
            && Season is { } current && AchievementsEngine.CanUnlockAchievementsInSave(current)
            && achievements.ListAchievementsToUnlock.FirstOrDefault() is { } id)
        {
            // The id leaves the queue before its banner is awaited, so another visit doesn't show
            // it again. An id without a known achievement is dropped without a banner.
            achievements.ListAchievementsToUnlock.RemoveAt(0);
            if (achievements.Achievements.GetAchievementById(id) is { } achievement)
            {
                UnlockedAchievementView banner = new();
                AchievementPlace.Children.Add(banner);
                await banner.Show(achievement);
            }
        }
    }

    private static Scenario? GetScenario(SeasonConfig config) => DataContainer.Instance.ScenarioMetadatas.GetScenarioById(config.ScenarioId);

    private string? DescribeGoal(SeasonConfig config, Scenario scenario)
    {
        // The full stop at the end goes, as the goal is a button's label. With a time of "A" and a
        // victory text of "B." the button reads "A. B".
        string? goal = ScenarioDetailsPopup.DescribeVictory(scenario)?.TrimEnd('.');
        string? time = config is { IsTimeLimited: true, MaxSeasons: > 0 }
            ? GetString("hub_goal_season", PlayerProfile?.SeasonsCount, config.MaxSeasons)
            : null;
        // Either half may be missing. Without both the result is null, and ShowGoal hides the
        // button.
        return goal is null ? time : time is null ? goal : $"{time}. {goal}";
    }

    /// <summary>
    /// The order of the cases matters. Zero wins means there is nothing left to reach, and the
    /// playoffs come before any count. The number is a share of the games, shown in percent: 0.5
    /// becomes 50. A null, or a share that can't be reached any more, ends at the last case, which
    /// speaks of the playoffs.
    /// </summary>
    private string DescribeOwnersWish(PlayerProfile profile) => profile.GetWinsToKeepTeam() switch
    {
        0 => GetString("hub_goal_owner_safe"),
        // Who still plays then has reached them.
        _ when Season?.IsInPlayoffs == true => GetString("hub_goal_owner_reached"),
        { } wins when !IsOutOfReach(wins) => GetString("hub_goal_owner_wins", Figures.Whole((100 * wins).TruncateToInt())),
        _ => GetString("hub_goal_owner_playoffs"),
    };

    /// <summary>
    /// Without a season or without the team's stats this is false, so a goal counts as lost only
    /// when CanReach has clearly said no.
    /// </summary>
    private static bool IsOutOfReach(double wins) =>
        Season is { } current && current.GetTeamStatsById(CoachTeam?.Id)?.CanReach(wins, current.GamesInSeason) == false;

    private void OnGoalClick()
    {
        if (Season is { } current && GetScenario(current.GetSeasonConfig()) is { } scenario)
        {
            ScenarioDetailsPopup details = new(scenario);
            details.AddButton(GetString("close"));
            details.Show();
        }
        else if (Career.Mode.HasTiers)
        {
            NavigateToScreen<EpicModeScreen>();
        }
        else if (Career.Mode.BendsRules)
        {
            NavigateToScreen<JamModeScreen>();
        }
        else
        {
            // The owner's hint also serves when there is no season, and the challenge's hint is
            // what remains for all other modes.
            ToastWithTranslation(Season is not { } played || played.Mode.IsCoachForHire ? "hub_goal_owner_hint" : played.Mode.IsRace ? "hub_goal_race_hint" : "hub_goal_challenge_hint");
        }
    }
}
