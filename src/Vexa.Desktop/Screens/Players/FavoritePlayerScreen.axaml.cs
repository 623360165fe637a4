/*
 * Shows the coach's favourite player with his level, his current goal and his jersey on the hoist,
 * or a notice when there is none. PlayerGoalsEngine holds the levels, goals and prices; this class
 * keeps no copy and asks again whenever it draws or acts. UpdateUi fills the screen and leaves the
 * goal to ShowGoal. The buttons for rising a level and changing the goal call the engine, report
 * the result and run UpdateUi again, while giving up the favourite closes the screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The coach's favourite: what he is working toward, and how far his jersey has come on its way to the roof.</summary>
public sealed partial class FavoritePlayerScreen : AbstractPlayerScreen
{
    public FavoritePlayerScreen() => InitializeComponent();

    private static PlayerGoalsEngine Engine => PlayerGoalsEngine.GetInstance();

    /// <summary>
    /// Searched anew at each use, so a handler should take it once into a local and check that for
    /// null.
    /// </summary>
    private BasketballPlayer? FavoritePlayer => CoachTeam is { } team ? Engine.FindFavoritePlayer(team) : null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_FAVORITE_PLAYER";

    private void UpdateUi()
    {
        BasketballPlayer? player = FavoritePlayer;
        // Exactly one of the two faces of the screen is visible: the notice, or the player's
        // parts.
        Nobody.IsVisible = player is null;
        Goals.IsVisible = Face.IsVisible = Hoist.IsVisible = PlayerName.IsVisible = LevelText.IsVisible = player is not null;
        if (player is null || CoachTeam is not { } team)
        {
            return;
        }

        // Counted from 0, while the coach sees it from 1: level 2 here reads as 3.
        int level = Engine.GetPlayerCurrentLevel(player);
        PlayerGoal? goal = Engine.GetPlayerGoal(player);
        Face.SetPlayer(player, team);
        PlayerName.Text = player.Name;
        LevelText.Text = GetString("favorite_player_level_formatter", level + 1);
        // A missing goal or a target of 0 counts as no progress, which also avoids dividing by
        // zero. The cast keeps the fraction: 3 of 4 gives 0.75, where whole numbers would give 0.
        Hoist.Show(player, team, level, goal is { Target: > 0 } ? (double)goal.CurrentProgress / goal.Target : 0, Engine.MaxLevel);
        ShowGoal(player, goal);
        // The awards are indexed by the level he has now, so the entry shown is the one for the
        // next rise. Past the end of the list the text is simply empty.
        NextText.Text = GetStringArray("favorite_player_awards").ElementAtOrDefault(level);
        NextPanel.IsVisible = !Engine.HasReachedMaxLevel(player);
        string price = Figures.Grouped(Engine.ResetGoalPrice);
        ResetGoalButton.Content = GetString("favorite_player_reset_goal", price);
        ResetGoalButton.IsEnabled = team.TrainingPoints >= Engine.ResetGoalPrice;
        // The tip explains a button that is disabled for want of training points, naming the price
        // and what the team has.
        ToolTip.SetTip(ResetGoalButton, ResetGoalButton.IsEnabled ? null : GetString("favorite_player_reset_goal_error", price, Figures.Grouped(team.TrainingPoints)));

        // Nobody throws a goal away that is reached.
        ResetGoalButton.IsVisible = !Engine.HasReachedMaxLevel(player) && !Engine.IsLevelUpAvailable(player);
    }

    /// <summary>
    /// Chooses between three states: at the top only a closing title remains, with a rise available
    /// the button takes the place of the progress bar, and otherwise the bar shows how far he is.
    /// Visibility is set before the early return, so that it is right without a goal too.
    /// </summary>
    private void ShowGoal(BasketballPlayer player, PlayerGoal? goal)
    {
        bool isAtTop = Engine.HasReachedMaxLevel(player);
        bool canRise = Engine.IsLevelUpAvailable(player);
        PlayerGoalMetadata? meaning = Engine.GetPlayerGoalMetadata(goal);
        GoalCaption.IsVisible = !isAtTop;
        GoalTitle.Text = isAtTop || meaning is null ? GetString("favorite_player_max_level") : meaning.Name;
        GoalText.IsVisible = !isAtTop && meaning is not null;
        ProgressPanel.IsVisible = !isAtTop && !canRise && goal is not null;
        LevelUpButton.IsVisible = canRise;
        if (goal is null || meaning is null)
        {
            return;
        }

        // The description is a format with a place for the target, whereas the success text is
        // used as it is.
        GoalText.Text = canRise ? meaning.SuccessText : string.Format(null, meaning.Description, Figures.Grouped(goal.Target));
        ProgressText.Text = GetString("challenge_progress", Figures.Grouped(goal.CurrentProgress), Figures.Grouped(goal.Target));
        Progress.UpdateBar(goal.CurrentProgress, 0, goal.Target, animate: true);
        LevelUpButton.Content = GetString("favorite_player_level_up", Figures.Grouped(Engine.GetLevelUpPrice(player)));
        // Without a team the comparison with null is false, so the button stays disabled.
        LevelUpButton.IsEnabled = CoachTeam?.TrainingPoints >= Engine.GetLevelUpPrice(player);
        ToolTip.SetTip(LevelUpButton, LevelUpButton.IsEnabled ? null : GetString("favorite_player_level_up_error_tp"));
    }

    private void OnLevelUpClick(object? sender, RoutedEventArgs e)
    {
        if (FavoritePlayer is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        // Read before the rise, because the message below counts from the old level. If it is 1,
        // the screen said 2, the toast says 1 + 2 = 3, and the award at index 1 is the one
        // NextText had promised.
        int level = Engine.GetPlayerCurrentLevel(player);
        // The engine has the last word whatever the button showed; on false nothing is redrawn and
        // the coach is told that points are lacking.
        if (!Engine.LevelUpPlayer(team, player))
        {
            ToastWithTranslation("favorite_player_level_up_error_tp");
            return;
        }

        SendEvent("EVENT_FAVORITE_PLAYER_LEVEL_UP");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        UpdateUi();
        Toast($"{GetString("favorite_player_level_up_success", player.Name, level + 2)} {GetStringArray("favorite_player_awards").ElementAtOrDefault(level)}");
    }

    private async void OnResetGoalClick(object? sender, RoutedEventArgs e)
    {
        string price = Figures.Grouped(Engine.ResetGoalPrice);
        // The question comes first in the condition, so the favourite and the team are looked up
        // only after the answer. Whatever changed while the popup was open is therefore taken into
        // account.
        if (!await new ConfirmPopup(
                GetString("favorite_player_reset_goal_title"),
                GetString("favorite_player_reset_goal_hint", price),
                GetString("favorite_player_reset_goal_keep"),
                GetString("favorite_player_reset_goal", price)).Show()
            || FavoritePlayer is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        // A refusal leaves the goal in place, and the message names the price and the points the
        // team has at this moment.
        if (!Engine.ResetCurrentGoal(team, player))
        {
            Toast(GetString("favorite_player_reset_goal_error", price, Figures.Grouped(team.TrainingPoints)));
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Toast(GetString("favorite_player_reset_goal_success", player.Name));
        UpdateUi();
    }

    private async void OnResetSuperstarClick(object? sender, RoutedEventArgs e)
    {
        if (FavoritePlayer is not { } player)
        {
            return;
        }

        // Asked before the popup, so the coach doesn't confirm something that the game then
        // refuses.
        if (IsRefusedByGame("favorite_player_game_progress"))
        {
            return;
        }

        // The player found above is kept through the wait, since his name is still needed for the
        // message after the reset, when FavoritePlayer no longer leads to him.
        if (await new ConfirmPopup(
                GetString("favorite_player_reset_player_title"),
                GetString("favorite_player_reset_player_hint", player.Name),
                GetString("player_keep"),
                GetString("favorite_player_reset_player"),
                isDestructive: true,
                person: Avatar.Of(player)).Show())
        {
            Engine.ResetFavoritePlayer();
            Toast(GetString("favorite_player_reset_player_success", player.Name));
            // There is no favourite left to show, so the screen closes instead of being redrawn.
            Finish(true);
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HelpScreen>(new HelpArgs("superstar"));

    private void OnChooseClick(object? sender, RoutedEventArgs e)
    {
        Finish(false);
        // Opens the roster of the coach's own team, where a favourite can be picked.
        NavigateToScreen<LineupScreen>(new LineupArgs { IsRosterMode = true, TeamId = CoachTeam?.Id });
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
