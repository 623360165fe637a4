/*
 * Shows the scout who holds one job and offers what can be done with him: training, editing, a new
 * face, a swap of jobs or a replacement. OnNavigateTo finds the holder and keeps him in a field
 * that the click handlers work on. UpdateUi redraws everything from him, so each change that
 * leaves the screen open ends with a call to it. Swapping and replacing close the screen instead,
 * as the job and the scout then no longer belong together.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>Everything about one scout of the staff: what he is good at, what he has seen, where he comes from, and what becomes of him.</summary>
public sealed partial class DraftScoutDetailsScreen : AbstractPlayerScreen
{
    private DraftScouts.ScoutType scoutType;
    private DraftScout? scout;

    public DraftScoutDetailsScreen()
    {
        InitializeComponent();
        RoadsPicture.Source = new ScenePicture("scout.tab", Tones.Gold, Tones.Paper);
    }

    private static ScoutingMetadata Metadata => ScoutingEngine.GetInstance().ScoutingMetadata;

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_SCOUT_DETAILS";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the same job and scout are kept and only redrawn, which brings in
        // lessons learned on the skills screen.
        if (!fromBack && args is DraftAvailableScoutsArgs { Type: var type })
        {
            scoutType = type;
            scout = DraftScoutsScreen.FindOffice()?.GetHolder(type);
        }

        if (scout is null)
        {
            // Yields first, so that OnNavigateTo has returned to its caller before the screen is
            // closed.
            await Task.Yield();
            Finish(true);
            return;
        }

        UpdateUi(scout);
    }

    private void UpdateUi(DraftScout current)
    {
        Face.SetNpc(current);
        // Starts from the picture the face has now, so it has to come after SetNpc.
        Face.Source = Faces.Turn(Face.Source, 0.7, "smile");
        // The tab's text is chosen to suit the team colour, or the house colour when there is no
        // team.
        NotesTab.Foreground = new SolidColorBrush(Tones.WriteOn(CoachTeam is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor));
        ScoutName.Text = current.GetCompleteName();
        JobTitle.Text = ScoutTexts.GetJob(scoutType);
        Origin.Text = ScoutTexts.GetOrigin(current);
        Scouted.Text = Figures.Whole(current.ScoutedPlayers);
        Stars.Level = current.Level;
        Grade.Grade = ScoutTexts.GetGrade(current);
        Skills.Show(current);
        // UpdateUi runs again after each change, so lessons, and titles further down, are cleared
        // before they are added.
        Lessons.Children.Clear();
        Lessons.Children.AddRange(Metadata.DraftScoutSkillMetadatas.ListSkills.Select(skill => CreateLesson(skill, current)));
        Bio.Text = current.Bio;
        // A swap needs a second scout. Without an office the comparison is false and the button
        // stays hidden.
        SwitchButton.IsVisible = DraftScoutsScreen.FindOffice()?.Staff.CountScouts() > 1;
        UpdateLevel(current);
        Titles.Children.Clear();
        Titles.Children.AddRange(ScoutTexts.ListTitles(current).Select(title => new AwardChipCell { Award = title }));
        NoTitles.IsVisible = Titles.Children.Count == 0;
    }

    private static DockPanel CreateLesson(DraftScoutSkillMetadata skill, DraftScout current)
    {
        // A skill the scout has not begun has no entry and counts as level 0.
        LevelStars stars = new() { Level = current.GetSkill(skill.Id)?.Level ?? 0 };
        DockPanel.SetDock(stars, Dock.Right);
        return new DockPanel { Children = { stars, new NameText { Text = skill.Name } } };
    }

    /// <summary>
    /// Picks one of three states: ready to train shows the button, still short of prospects shows
    /// the bar, and at the top level there is only a hint.
    /// </summary>
    private void UpdateLevel(DraftScout current)
    {
        LevelTitle.Text = $"{GetString("scouts_level")} {current.Level}";
        bool canLevelUp = current.CanLevelUp(Metadata);
        TrainButton.IsVisible = canLevelUp;
        Progress.IsVisible = !canLevelUp && !current.HasReachedMaxLevel();
        if (Progress.IsVisible)
        {
            // Levels count from 1 and the list from 0, so level 1 reads entry 0. If that entry is
            // 20 and he has scouted 15, the bar stands at 0.75 and the hint says 5 more.
            int required = Metadata.ListDraftScoutLevelUpRequiredProspects[current.Level - 1];
            Progress.Ratio = (double)current.ScoutedPlayers / required;
            LevelHint.Text = GetString("draft_scout_next_level_needed", required - current.ScoutedPlayers, current.Name);
        }
        else
        {
            LevelHint.Text = canLevelUp ? GetString("scouts_level_ready", current.FirstName) : GetString("scouts_level_max");
        }
    }

    private async void OnTrainingClick(object? sender, RoutedEventArgs e)
    {
        // The conditions run in order: the dialog must be confirmed before Train is called, and
        // sound, event and redraw follow only if Train reports success. A missing office counts as
        // failure.
        if (scout is { } current && CoachTeam is { } team
            && await new PlayerTrainingDialog(current, team, Metadata).Show()
            && DraftScoutsScreen.FindOffice()?.Train(current) == true)
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            SendEvent("EVENT_DRAFT_SCOUT_LEVEL_UP");
            UpdateUi(current);
        }
    }

    private void OnEditClick(object? sender, RoutedEventArgs e)
    {
        if (scout is { } current)
        {
            // The dialog gets a callback, so the screen is redrawn when it reports a change.
            new ScoutEditDialog(current, () => UpdateUi(current)).Show();
        }
    }

    private async void OnEditAvatarClick(object? sender, RoutedEventArgs e)
    {
        // A null or empty result means no face was picked, and nothing is saved.
        if (scout is { } current && await new NpcAvatarPicker().Show(current) is { Length: > 0 } avatar)
        {
            current.Avatar = avatar;
            // The new face is set on the scout himself, so the scouts have to be saved here for it
            // to last.
            ScoutingEngine.GetInstance().SaveDraftScouts();
            UpdateUi(current);
        }
    }

    private async void OnSwitchWithClick(object? sender, RoutedEventArgs e)
    {
        if (scout is not { } current || DraftScoutsScreen.FindOffice() is not { } office)
        {
            return;
        }

        // Pairs each filled job with its scout and leaves out empty jobs and the current scout. If
        // one of three jobs is empty, one name is offered.
        List<(DraftScout Scout, DraftScouts.ScoutType Job)> others =
        [
            .. Enum.GetValues<DraftScouts.ScoutType>()
                .Select(job => (Scout: office.GetHolder(job), Job: job))
                .Where(other => other.Scout is not null && other.Scout != current)
                .Select(other => (other.Scout!, other.Job)),
        ];
        // The texts are made in the order of the list, so the picked index fits both.
        int choice = await new GenericStringPickerPopup().Show(
            GetString("draft_scout_switch_with"), others.ConvertAll(other => $"{other.Scout.GetCompleteName()}, {ScoutTexts.GetJob(other.Job).LcFirst()}"));
        // A negative index means that nobody was picked.
        if (choice >= 0)
        {
            office.Switch(current, others[choice].Scout);
            ToastWithTranslation("draft_scout_switch_with_success");
            Finish(true);
        }
    }

    private void OnFireClick(object? sender, RoutedEventArgs e)
    {
        // No one is dismissed yet: the holder keeps his job until someone is hired in his place.
        // This screen closes first, so that going back from the candidates does not lead to a
        // scout who may have been replaced.
        Finish(false);
        NavigateToScreen<DraftAvailableScoutsScreen>(new DraftAvailableScoutsArgs(scoutType));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnSkillsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<DraftScoutSkillsScreen>(new DraftAvailableScoutsArgs(scoutType));
}
