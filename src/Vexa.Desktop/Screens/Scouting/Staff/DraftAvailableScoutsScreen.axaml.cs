/*
 * Lets the coach hire a scout for one job, or pay for a new set of candidates. OnNavigateTo takes
 * the job from the arguments and UpdateUi lays out the cards; OnScoutSelected then shows the
 * chosen scout's details. Hiring asks first if the job is taken, and closes the screen when it
 * succeeds. The office is looked up anew for each action, and it is the office that decides
 * whether a hire or a refresh goes through.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>Who would come for a job on the scouting staff. Their press cards hang in the office; the chosen one tells his story.</summary>
public sealed partial class DraftAvailableScoutsScreen : AbstractPlayerScreen
{
    private DraftScouts.ScoutType scoutType = DraftScouts.ScoutType.LEADER;

    public DraftAvailableScoutsScreen() => InitializeComponent();

    /// <summary>
    /// Goes from the selected list item through its card to the scout, and is null when nothing is
    /// selected.
    /// </summary>
    private DraftScout? SelectedScout => ((Candidates.SelectedItem as ListBoxItem)?.Content as DraftScoutCell)?.Scout;

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_SCOUTS_AVAILABLE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the job, the cards and the selection stay as they were.
        if (fromBack)
        {
            return;
        }

        // Without arguments the job stays what it was, at first LEADER.
        scoutType = (args as DraftAvailableScoutsArgs)?.Type ?? scoutType;
        JobTitle.Text = ScoutTexts.GetJob(scoutType);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (DraftScoutsScreen.FindOffice() is not { } office || CoachTeam is not { } team)
        {
            return;
        }

        RefreshButton.Content = GetString("scouts_hire_others", office.RefreshPrice);
        // Having exactly the price is enough: 50 points pay for a refresh at 50, while 49 disable
        // the button and give it a tooltip with the reason.
        RefreshButton.IsEnabled = team.TrainingPoints >= office.RefreshPrice;
        ToolTip.SetTip(RefreshButton, RefreshButton.IsEnabled ? null : GetString("draft_scout_refresh_error", office.RefreshPrice));
        Points.Text = Figures.Grouped(team.TrainingPoints);
        // The cards are wrapped in list items here, so SelectedScout has to unwrap them in the
        // same way. The index gives each card its colour and car.
        Candidates.ItemsSource = office.ListCandidates().Select((scout, index) =>
        {
            ListBoxItem item = new() { Content = new DraftScoutCell(scout, index) };
            Avalonia.Automation.AutomationProperties.SetName(item, scout.GetCompleteName());
            return item;
        }).ToList();
        // Starts with the first card, so that the details belong to one of the candidates just
        // listed.
        Candidates.SelectedIndex = 0;
    }

    private void OnScoutSelected(object? sender, SelectionChangedEventArgs e)
    {
        // The selection can also become empty, for instance while the list is being replaced; the
        // details are then left alone.
        if (SelectedScout is not { } scout)
        {
            return;
        }

        SelectedFace.SetNpc(scout);
        SelectedName.Text = scout.GetCompleteName();
        SelectedOrigin.Text = ScoutTexts.GetOrigin(scout);
        SelectedBio.Text = scout.Bio;
        HireButton.Content = GetString("scouts_hire_action", scout.GetRecruitingPrice());
        // Without a team the comparison with null is false, so the button is disabled.
        HireButton.IsEnabled = CoachTeam?.TrainingPoints >= scout.GetRecruitingPrice();
        ToolTip.SetTip(HireButton, HireButton.IsEnabled ? null : GetString("draft_scouts_confirm_error", scout.GetCompleteName()));
    }

    private async void OnConfirmScoutClick(object? sender, RoutedEventArgs e)
    {
        if (SelectedScout is not { } scout || DraftScoutsScreen.FindOffice() is not { } office)
        {
            return;
        }

        // An empty job needs no question. For a taken one, a refusal ends here, before the office
        // has changed anything.
        if (office.GetHolder(scoutType) is { } holder && !await AskToReplace(holder, scout))
        {
            return;
        }

        // Sound, event, message and closing depend on the office accepting the hire; if it
        // refuses, the screen stays open.
        if (office.Hire(scout, scoutType))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            SendEvent("EVENT_MINOR_COACH_RECRUIT");
            Toast(GetString("draft_scouts_confirm_success", scout.GetCompleteName()));
            Finish(true);
        }
    }

    private Task<bool> AskToReplace(DraftScout holder, DraftScout scout) => new ConfirmPopup(
        GetString("scouts_replace_title", holder.GetCompleteName()),
        GetString("scouts_replace_text", holder.GetCompleteName(), scout.GetCompleteName()),
        GetString("scouts_replace_keep", holder.Name),
        GetString("scouts_replace_act", scout.Name),
        person: AvatarView.Cast(holder)).Show();

    private async void OnRefreshCandidatesClick(object? sender, RoutedEventArgs e)
    {
        if (DraftScoutsScreen.FindOffice() is not { } office || CoachTeam is not { } team)
        {
            return;
        }

        ConfirmPopup question = new(
            GetString("scouts_refresh_title"),
            GetString("draft_scout_refresh_hint", office.RefreshPrice, team.TrainingPoints),
            GetString("scouts_refresh_keep"),
            GetString("scouts_refresh_act"));
        if (!await question.Show())
        {
            return;
        }

        // The office has the last word after the coach agrees. When it refuses, the old candidates
        // stay and a message names the price.
        if (!office.RefreshCandidates())
        {
            Toast(GetString("draft_scout_refresh_error", office.RefreshPrice));
            return;
        }

        // Redraws more than the cards: the points left and the price of the next refresh are read
        // again too.
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
