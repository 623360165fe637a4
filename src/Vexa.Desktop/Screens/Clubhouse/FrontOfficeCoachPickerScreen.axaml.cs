/*
 * Offers candidates for one staff job and hires the chosen one. OnNavigateTo sets the job,
 * UpdateUi lays out a card per candidate, and Choose keeps the selected coach, the marked card and
 * the offer in step. The offer's HireWanted event leads to OnHireWanted, which asks before
 * replacing a holder and closes the screen on success. Paying for other candidates runs UpdateUi
 * again, which also chooses anew.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Job = Vexa.Game.League.AssistantCoaches.CoachType;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>Who would like the job: the coach takes a card out of the row, reads whom he has before him, and hires him.</summary>
public sealed partial class FrontOfficeCoachPickerScreen : AbstractPlayerScreen
{
    private MinorCoach? selectedCoach;
    private Job coachType;

    public FrontOfficeCoachPickerScreen()
    {
        InitializeComponent();
        Offer.HireWanted += OnHireWanted;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_COACH_PICKER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the job, while a first visit without fitting arguments takes the
        // leader. The title below needs the job, so this goes first.
        if (!fromBack)
        {
            coachType = (args as FrontOfficeCoachPickerArgs)?.CoachType ?? Job.LEADER;
        }

        Question.Text = GetString("coaches_picker_title", GetString(FrontOfficeCoachCell.GetJobTitle(coachType)));
        UpdateUi();
    }

    private void UpdateUi()
    {
        RefreshButton.Content = GetString("coaches_refresh", StaffOffice.RefreshPrice);
        Candidates.Children.Clear();
        foreach (MinorCoach coach in StaffOffice.GetCandidates())
        {
            // The Tag ties the card to its coach; Choose compares it to find the card to mark.
            MinorTeamCoachCell cell = new() { Tag = coach };
            cell.SetCoach(coach);
            // The loop variable is new in each round, so each card's handler keeps its own coach.
            cell.Clicked += () => OnCoachClick(coach);
            Candidates.Children.Add(cell);
        }

        // Somebody is chosen from the start, so the offer is never left showing a coach who is no
        // longer in the row. This needs at least one candidate, and the same object as in the loop
        // above, since cards are matched by reference.
        Choose(StaffOffice.GetCandidates()[0]);
    }

    private void OnCoachClick(MinorCoach coach)
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        Choose(coach);
    }

    private void Choose(MinorCoach coach)
    {
        selectedCoach = coach;
        // Goes over the whole row, so marking one card also unmarks the one before.
        foreach (Control cell in Candidates.Children)
        {
            ((MinorTeamCoachCell)cell).IsChosen = ReferenceEquals(cell.Tag, coach);
        }

        // Without a team the offer is shown as if there were 0 training points.
        Offer.Show(coach, CoachTeam?.TrainingPoints ?? 0);
    }

    private async void OnHireWanted()
    {
        // Coach and team are held in locals, so a card clicked during the wait below does not
        // change who is hired.
        if (selectedCoach is not { } coach || CoachTeam is not { } team)
        {
            return;
        }

        // A free chair skips the question. If the job is held, anything but a yes leaves the
        // former coach in place.
        if (FrontOfficeEngine.GetInstance().GetCoaches().GetCoachByType(coachType) is { } former
            && !await new ConfirmPopup(
                GetString("coaches_replace_title", former.GetCompleteName()),
                GetString("coaches_recruit_confirm", coach.GetCompleteName(), coach.GetPrice()),
                GetString("coaches_replace_keep", former.GetFirstName()),
                GetString("coaches_replace_act", coach.GetFirstName()),
                person: AvatarView.Cast(former)).Show())
        {
            return;
        }

        // Hire reports failure by returning false. The player is told that the coach is too dear
        // and stays here, free to choose another.
        if (!StaffOffice.Hire(team, coach, coachType))
        {
            Toast(GetString("coaches_too_dear", coach.GetFirstName()));
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("coaches_recruit_success", coach.GetCompleteName()));
        Finish(true);
    }

    private async void OnRefreshCandidatesClick(object? sender, RoutedEventArgs e)
    {
        // Ask is given the refresh as a function along with its price; the row is built anew only
        // when it answers true.
        if (CoachTeam is { } team && await OtherCandidates.Ask(team, StaffOffice.RefreshPrice, StaffOffice.RefreshCandidates))
        {
            UpdateUi();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
