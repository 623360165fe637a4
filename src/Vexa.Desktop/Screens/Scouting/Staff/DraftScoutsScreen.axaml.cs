/*
 * Shows the three scouting jobs and the instructions given to the scouts. OnNavigateTo turns away
 * careers without a draft or a team to lead, and UpdateUi fills the desks. A desk opens either its
 * scout's details or the candidates for its job, passing the job along. The instructions appear
 * once all three desks are taken, and changes to them go to the office.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>The three who watch the prospects, or their empty seats, and what the coach tells them to look for.</summary>
public sealed partial class DraftScoutsScreen : AbstractPlayerScreen
{
    private readonly ScoutDesk[] desks;
    private bool isShowing;

    public DraftScoutsScreen()
    {
        InitializeComponent();
        // The order matters: the first empty desk in this list is the one UpdateUi singles out.
        desks = [LeaderDesk, GuardsDesk, ForwardsDesk];
        foreach (ScoutDesk desk in desks)
        {
            desk.Opened += job => NavigateToScreen<DraftScoutDetailsScreen>(new DraftAvailableScoutsArgs(job));
            desk.Vacated += job => NavigateToScreen<DraftAvailableScoutsScreen>(new DraftAvailableScoutsArgs(job));
        }

        AccuracyChoice.ItemsSource = GetStringArray("scouting_accuracy_levels_short");
        AutoScoutingChoice.ItemsSource = GetStringArray("scouting_auto_scout_levels");
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_SCOUTS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Career.Mode is not { HasDraft: true, LeadsTeam: true })
        {
            ToastWithTranslation("my_player_feature_locked");
            Finish(true);
        }
        else if (FindOffice() is { } office)
        {
            UpdateUi(office);
        }
    }

    /// <summary>
    /// Makes a new office around the coach's team on each call, or gives null without a team. The
    /// other staff screens come here for theirs too.
    /// </summary>
    internal static ScoutOffice? FindOffice() => CoachTeam is { } team ? new ScoutOffice(team) : null;

    private void UpdateUi(ScoutOffice office)
    {
        // Null when each desk has a scout; then no desk is singled out, and the hint gives way to
        // the instructions.
        ScoutDesk? firstFree = Array.Find(desks, desk => office.GetHolder(desk.Job) is null);
        foreach (ScoutDesk desk in desks)
        {
            desk.Show(office.GetHolder(desk.Job), desk == firstFree);
        }

        MissingHint.IsVisible = firstFree is not null;
        Instructions.IsVisible = firstFree is null;
        if (office.Staff is { LeaderScout: { } leader, ForwardsScout: { } forwards })
        {
            // Setting the boxes raises the same event as a choice by the coach. The flag keeps
            // OnInstructionChanged from sending these values back, the first of them paired with
            // an outdated second.
            isShowing = true;
            // The enum's number serves as the index, and OnInstructionChanged casts it back, so
            // the texts must stand in the order of the enum's values. The first box shows the
            // forwards scout's setting, the second the leader's.
            AccuracyChoice.SelectedIndex = (int)forwards.ScoutingAccuracy;
            AutoScoutingChoice.SelectedIndex = (int)leader.ScoutingAccuracy;
            isShowing = false;
        }
    }

    private void OnInstructionChanged(object? sender, SelectionChangedEventArgs e)
    {
        // An index of -1 means that a box has no choice yet, and it must not be cast to an
        // accuracy. Both values are sent together, whichever box has changed.
        if (!isShowing && AccuracyChoice.SelectedIndex >= 0 && AutoScoutingChoice.SelectedIndex >= 0)
        {
            FindOffice()?.Instruct((ScoutingReportAccuracy)AccuracyChoice.SelectedIndex, (ScoutingReportAccuracy)AutoScoutingChoice.SelectedIndex);
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => GoToHelpPage("Scouts");

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
