/*
 * Shows the holder of one staff job and lets the player train, rename, redraw, move or replace
 * him. The screen remembers the job and looks up the coach from it whenever he is needed.
 * OnNavigateTo takes the job from the arguments, closes the screen if nobody holds it, and
 * otherwise lets UpdateUi fill the view. The handlers check first, wait for a dialog where they
 * need one, pass the change to StaffOffice, and then redraw or leave.
 */
using Avalonia.Interactivity;
using Job = Vexa.Game.League.AssistantCoaches.CoachType;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>One of the coach's assistants: what he can do, how he gets better, and what may become of him.</summary>
public sealed partial class FrontOfficeCoachDetailsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Holds the job and not the person, so SelectedCoach finds whoever has it at the moment of the
    /// call, or null for a free chair.
    /// </summary>
    private Job coachType;

    public FrontOfficeCoachDetailsScreen()
    {
        InitializeComponent();
        Profile.TrainingWanted += OnTrainingWanted;
    }

    private static AssistantCoaches Staff => FrontOfficeEngine.GetInstance().GetCoaches();

    private MinorCoach? SelectedCoach => Staff.GetCoachByType(coachType);

    public override string GetScreenNameForAnalytics() => "SCREEN_COACH_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the job chosen earlier is kept. A first visit without fitting arguments
        // falls back to the leader.
        if (!fromBack)
        {
            coachType = (args as FrontOfficeCoachPickerArgs)?.CoachType ?? Job.LEADER;
        }

        // The job may have no holder, also on the way back, and there would be nothing to show.
        if (SelectedCoach is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (SelectedCoach is not { } coach)
        {
            return;
        }

        AvatarView.SetNpc(coach);
        Profile.Show(coach, $"{GetString(FrontOfficeCoachCell.GetJobTitle(coachType))}, {CoachTeam}", GetString(FrontOfficeCoachCell.GetTask(coachType)), Staff.HasMoreToLearn(coach));
        // Switching needs a second coach, so a staff of one disables the button.
        SwitchButton.IsEnabled = ListColleagues(coach).Count > 0;
    }

    /// <summary>
    /// Follows the order of Jobs. GetCoachByType gives null for a free chair and OfType drops it,
    /// so with two jobs filled the list holds one colleague.
    /// </summary>
    private static List<MinorCoach> ListColleagues(MinorCoach coach) => [.. FrontOfficeCoachCell.Jobs.Select(Staff.GetCoachByType).OfType<MinorCoach>().Where(other => other != coach)];

    private bool IsTeamBusy() => IsRefusedByGame("coaches_game_in_progress", CoachTeam);

    private async void OnTrainingWanted()
    {
        // The checks run from left to right, so the dialog opens only once there is a free team
        // and a coach, and a refusal there ends the matter.
        if (IsTeamBusy() || SelectedCoach is not { } coach || CoachTeam is not { } team || !await new PlayerTrainingDialog(coach, team).Show())
        {
            return;
        }

        // Agreeing in the dialog is not enough: sound, event and celebration follow only if Train
        // succeeds. UpdateUi comes before Celebrate, so the profile already shows the new state.
        if (StaffOffice.Train(team, coach))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            SendEvent("EVENT_COACH_LEVEL_UP");
            UpdateUi();
            Profile.Celebrate();
        }
    }

    private void OnEditClick(object? sender, RoutedEventArgs e)
    {
        if (!IsTeamBusy() && SelectedCoach is { } coach)
        {
            new CoachNameDialog(coach, (firstName, name, bio) => StaffOffice.Rename(coach, firstName, name, bio), "coaches_name_error", UpdateUi).Show();
        }
    }

    private async void OnEditAvatarClick(object? sender, RoutedEventArgs e)
    {
        // This one does not ask IsTeamBusy. A null or empty choice leaves the portrait as it was.
        if (SelectedCoach is { } coach && await new NpcAvatarPicker().Show(coach) is { Length: > 0 } avatar)
        {
            StaffOffice.ChangePortrait(coach, avatar);
            UpdateUi();
        }
    }

    private async void OnSwitchWithClick(object? sender, RoutedEventArgs e)
    {
        if (IsTeamBusy() || SelectedCoach is not { } coach)
        {
            return;
        }

        // Taken once before the wait, because the index that comes back counts in this very list,
        // whose labels are made in the same order.
        List<MinorCoach> colleagues = ListColleagues(coach);
        if (await new GenericStringPickerPopup().Show(GetString("coaches_switch_title"), [.. colleagues.Select(Describe)]) is >= 0 and var index)
        {
            StaffOffice.SwitchJobs(coach, colleagues[index]);
            ToastWithTranslation("coaches_switch_success");
            // coachType still names the old job, so the screen closes instead of redrawing itself
            // for it.
            Finish(true);
        }

        // The job can be read without a null check because the colleagues were found by way of the
        // jobs they hold.
        string Describe(MinorCoach other) => $"{other.GetCompleteName()} ({GetString(FrontOfficeCoachCell.GetJobTitle(Staff.GetCoachJob(other)!.Value))})";
    }

    /// <summary>He stays until somebody else is hired in his place.</summary>
    private void OnFireClick(object? sender, RoutedEventArgs e)
    {
        if (!IsTeamBusy())
        {
            // This screen finishes before the picker opens, and the job goes along in the
            // arguments.
            Finish(false);
            NavigateToScreen<FrontOfficeCoachPickerScreen>(new FrontOfficeCoachPickerArgs(coachType));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
