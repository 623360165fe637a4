/*
 * Shows the staff jobs side by side, each as a cell with its holder's skills or an invitation to
 * hire. UpdateUi builds the cells anew on each visit, so changes made on the screens behind them
 * appear on return. A click leads to the details of a coach or, for a free chair, to the picker,
 * and the job travels in the arguments either way.
 */
using Avalonia.Interactivity;
using Job = Vexa.Game.League.AssistantCoaches.CoachType;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>The four jobs of the coaching staff, in the practice hall: who holds them, and which wait for somebody.</summary>
public sealed partial class FrontOfficeCoachesScreen : AbstractPlayerScreen
{
    public FrontOfficeCoachesScreen()
    {
        InitializeComponent();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_COACHES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        UpdateUi();
    }

    private void UpdateUi()
    {
        AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        WallEmblem.Team = CoachTeam;
        // Old cells go first, or each return to the screen would add another row of them.
        Staff.Children.Clear();
        foreach (Job job in FrontOfficeCoachCell.Jobs)
        {
            FrontOfficeCoachCell cell = new(job);
            MinorCoach? coach = staff.GetCoachByType(job);
            cell.SetScout(coach);
            if (coach is null)
            {
                cell.Invite(GetString(FrontOfficeCoachCell.GetTask(job)));
                // The handler keeps the job of its own round. Since the cell is built for either a
                // free or a held job, a change of staff needs a new cell, not just new text.
                cell.Click += (_, _) => LaunchCoachPicker(job);
            }
            else
            {
                cell.ShowSkills(coach, staff.CanLearn(coach));
                cell.Click += (_, _) => NavigateToScreen<FrontOfficeCoachDetailsScreen>(new FrontOfficeCoachPickerArgs(job));
            }

            Staff.Children.Add(cell);
        }
    }

    private void LaunchCoachPicker(Job job)
    {
        // Hiring is refused here, before the picker opens. The details screen is opened without
        // this check, as its own handlers make it for training, renaming, switching and replacing.
        if (IsRefusedByGame("coaches_game_in_progress", CoachTeam))
        {
            return;
        }

        NavigateToScreen<FrontOfficeCoachPickerScreen>(new FrontOfficeCoachPickerArgs(job));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HelpScreen>(new HelpArgs("Coaches"));
}
