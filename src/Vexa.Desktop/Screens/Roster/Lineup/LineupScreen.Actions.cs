/*
 * Handles the buttons of the lineup and decides which of them are offered at all. Handlers that
 * change the team follow one path: check that it may be edited, change it, save through SaveLineup
 * and redraw through UpdateUi. The others open a sheet or dialog, copy the lineup as text or go to
 * another screen. They work on the team and arguments that OnNavigateTo has stored.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>What the coach does with the lineup, and where he can go from it.</summary>
public sealed partial class LineupScreen
{
    /// <summary>
    /// Decides by the control's name, and an action without a case here is offered. It reads args
    /// and teamId, partly through IsPlayerTeam, so both must be set before it is asked. For free
    /// agents the team actions drop out, and what remains of the named ones is the search and, for
    /// a college coach outside the picker, the import when the season allows it.
    /// </summary>
    private bool IsOffered(Control action)
    {
        bool isTeam = !args.IsFreeAgents && !args.IsPlayerPicker;
        return action.Name switch
        {
            nameof(StrategyButton) => isTeam && Career.Sport.HasPlaybook,
            nameof(SummaryButton) => isTeam && !args.IsWorldCup,
            nameof(SearchButton) => args.IsFreeAgents,
            nameof(ImportButton) => args.IsFreeAgents && !args.IsPlayerPicker && Career.Mode.IsCollege && Season is { } current && DraftClassImport.IsAllowed(current),
            nameof(AutoLineupButton) => isTeam && IsPlayerTeam,
            nameof(EditTeamButton) => isTeam && !args.IsWorldCup && Career.Mode.LeadsTeam,
            nameof(ShareButton) => isTeam && IsPlayerTeam && !args.IsWorldCup,
            nameof(AwardsButton) => isTeam && !IsPlayerTeam && !args.IsWorldCup,
            nameof(MinorTeamButton) => isTeam && IsPlayerTeam && !args.IsWorldCup && Career.Mode.HasMinorTeam,
            _ => true,
        };
    }

    private void OnEditTeamClick(object? sender, RoutedEventArgs e)
    {
        if (SelectedTeam is { } team && CoachTeam is { } coach)
        {
            // A new sheet for each click keeps the Changed handlers from piling up, and each
            // change in it redraws the lineup behind it.
            EditTeamSheet sheet = new();
            sheet.SetTeams(team, coach);
            sheet.Changed += UpdateUi;
            sheet.Show();
        }
    }

    /// <summary>
    /// Whether the lineup may be edited is asked again at the click, since the row may have been
    /// drawn earlier. The row knows only the player's id, so he is looked up in the team. The
    /// choice comes back through the card's Chosen event to SwapPlayers.
    /// </summary>
    private void OnSwap(RowOpenedEventArgs e)
    {
        if (IsEditable && e.Item is LineupRow row && SelectedTeam is { } team && team.GetBasketballPlayerById(row.PlayerId) is { } player)
        {
            swapCard.Show(player, team, DisplayChoice.Display, Profile);
        }
    }

    private void SwapPlayers(BasketballPlayer player, BasketballPlayer replacement)
    {
        if (SelectedTeam is not { } team)
        {
            return;
        }

        // The swap is saved before the screen is redrawn, and the tutorial hears of it last, when
        // the new order is already shown.
        team.SwapPlayers(player, replacement);
        SaveLineup();
        UpdateUi();
        TutorialView.Instance.OnTutorialConditionComplete(team, nameof(LineupScreen), TutorialStep.ConditionType.SwitchPlayers);
    }

    private void OnAutoReorganizeTeamClick(object? sender, RoutedEventArgs e)
    {
        if (!IsEditable || SelectedTeam is not { } team)
        {
            return;
        }

        team.OrganizePositions();
        SaveLineup();
        UpdateUi();
        ToastWithTranslation("lineup_auto_done");
    }

    /// <summary>
    /// A world cup team also needs the cup saved, in addition to the season.
    /// </summary>
    private void SaveLineup()
    {
        SaveSeason(false);
        if (args.IsWorldCup)
        {
            WorldCupEngine.GetInstance().SaveWorldCup();
        }
    }

    /// <summary>
    /// The choice is awaited, and the lists are redrawn only if it returns true, because headings
    /// and values both depend on it.
    /// </summary>
    private async void OnStatsColumnClick(int column)
    {
        if (await LineupColumns.Choose(column))
        {
            UpdateUi();
        }
    }

    private async void OnShareLineupClick(object? sender, RoutedEventArgs e)
    {
        if (SelectedTeam is { } team)
        {
            await CopyToClipboard(LineupText.Write(team, GetStringArray("player_positions_acronyms")), "lineup_share_done");
        }
    }

    private void OnImportDraftClassClick(object? sender, RoutedEventArgs e) => CreateImportDialog()?.Show();

    /// <summary>
    /// Gives null without a season, hence the "?." of the callers. The callback handed to the
    /// dialog closes this screen.
    /// </summary>
    private DraftClassImportDialog? CreateImportDialog() => Season is { } current ? new DraftClassImportDialog(current, () => Finish(true)) : null;

    private void OnSearchFaScreen(object? sender, RoutedEventArgs e) => NavigateToScreen<SearchScreen>(new SearchArgs(true));

    private void OnTeamSummaryClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TeamSummaryScreen>(new LineupArgs { TeamId = teamId });

    private void OnStrategiesDashboardClick(object? sender, RoutedEventArgs e) => NavigateToScreen<StrategiesDashboardScreen>(new StrategiesDashboardArgs(teamId!));

    private void OnAwardsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<AwardsScreen>(new AwardsArgs(teamId!));

    private void OnMinorTeamClick(object? sender, RoutedEventArgs e) => NavigateToMinorTeam(false);
}
