/*
 * Shows the minor team's current coach with his profile and titles, and offers to train, rename or
 * redraw him. The actions go through MinorTeamOffice and end in UpdateUi, which reads the coach
 * afresh from the shared data. No coach is kept in a field, so one hired on another screen appears
 * with the next OnNavigateTo.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>Who waters the greenhouse: what he can do, what he has won, and how he gets better.</summary>
public sealed partial class MinorTeamCoachDetailsScreen : AbstractPlayerScreen
{
    public MinorTeamCoachDetailsScreen()
    {
        InitializeComponent();
        Profile.TrainingWanted += OnTrainingWanted;
    }

    private static BasketballMinorTeam? Team => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM_COACH_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        // Without a minor team or a coached team the screen stays as it was.
        if (Team is not { } minorTeam || CoachTeam is not { } team)
        {
            return;
        }

        MinorCoach coach = minorTeam.GetCurrentCoach();
        Look.SetTeamColor(Room, TeamUiUtils.ParseColor(minorTeam.Color));
        Face.SetCoach(coach);
        Profile.Show(coach, minorTeam.GetTeamCompleteName(team).WithoutArticle());
        AwardsContainer.Children.Clear();
        // Equal titles share one chip, in order of their number. Titles 2, 0, 2 give a chip for 0
        // and then one for 2 that tells it was won twice.
        AwardsContainer.Children.AddRange(coach.ListTitles.CountBy(title => title).OrderBy(title => title.Key).Select(title => new AwardChipCell { Award = Describe(title.Key, title.Value) }));
        Awards.IsVisible = coach.ListTitles.Count > 0;
    }

    private string Describe(int title, int times)
    {
        // A title is an index into the string array, so the order of those strings must match the
        // title numbers.
        string name = GetStringArray("minor_team_coach_titles")[title];
        return times == 1 ? name : GetString("minor_team_titles", name, times);
    }

    private async void OnTrainingWanted()
    {
        // The order matters: the dialog asks first, and Train runs only after a yes. If either
        // returns false, there is no sound, event or refresh.
        if (Team?.GetCurrentCoach() is { } coach && CoachTeam is { } team && await new PlayerTrainingDialog(coach, team).Show() && MinorTeamOffice.Train(team))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            SendEvent("EVENT_MINOR_COACH_LEVEL_UP");
            UpdateUi();
            // The profile already shows the new state when it celebrates.
            Profile.Celebrate();
        }
    }

    private void OnEditClick(object? sender, RoutedEventArgs e)
    {
        if (Team?.GetCurrentCoach() is { } coach)
        {
            // The dialog gets the renaming and the refresh as callbacks, so this handler does not
            // wait for it.
            new CoachNameDialog(coach, (firstName, name, bio) => MinorTeamOffice.Rename(coach, firstName, name, bio), "minor_team_name_error", UpdateUi).Show();
        }
    }

    private async void OnEditAvatarClick(object? sender, RoutedEventArgs e)
    {
        // A picker that returns null or an empty text leaves the portrait alone.
        if (Team?.GetCurrentCoach() is { } coach && await new NpcAvatarPicker().Show(coach) is { Length: > 0 } avatar)
        {
            MinorTeamOffice.ChangePortrait(coach, avatar);
            UpdateUi();
        }
    }

    private void OnSkillsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MinorTeamCoachSkillsScreen>();

    private void OnCoachesClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MinorTeamCoachesScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
