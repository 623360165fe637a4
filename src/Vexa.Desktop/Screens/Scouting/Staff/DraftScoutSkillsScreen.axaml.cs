/*
 * Shows each skill a scout can learn as a road, and lets the coach buy the next lesson.
 * OnNavigateTo finds the holder of the job, and DrawRoads builds the roads and ties each one to
 * its skill. A wanted lesson goes to OnSkillUpgradeClick, which updates just that road and the
 * count of lessons.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>What one scout of the staff can learn, and how far he is: a road map with a pin for each lesson.</summary>
public sealed partial class DraftScoutSkillsScreen : AbstractPlayerScreen
{
    private static readonly Color Night = Color.FromRgb(0x0A, 0x0C, 0x12);

    private DraftScout? scout;

    public DraftScoutSkillsScreen() => InitializeComponent();

    private static List<DraftScoutSkillMetadata> Skills => ScoutingEngine.GetInstance().ScoutingMetadata.DraftScoutSkillMetadatas.ListSkills;

    public override string GetScreenNameForAnalytics() => "SCREEN_SCOUT_SKILLS";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The roads drawn before are still there on the way back.
        if (fromBack)
        {
            return;
        }

        scout = args is DraftAvailableScoutsArgs { Type: var type } ? DraftScoutsScreen.FindOffice()?.GetHolder(type) : null;
        if (scout is null)
        {
            // Lets OnNavigateTo return to its caller before the screen closes.
            await Task.Yield();
            Finish(true);
            return;
        }

        Heading.Background = new SolidColorBrush(Tones.Mix(Tones.Wall(CoachTeam is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor), Night, 0.72));
        DrawRoads(scout);
    }

    private void DrawRoads(DraftScout current)
    {
        SkillsList.Children.Clear();
        foreach ((int index, DraftScoutSkillMetadata skill) in Skills.Index())
        {
            ScoutRoad road = new(skill, index);
            road.Show(current.GetSkill(skill.Id));
            // Each pass has its own skill and road, so the handler keeps the pair it was made
            // with.
            road.LessonWanted += () => OnSkillUpgradeClick(current, skill, road);
            SkillsList.Children.Add(road);
        }

        CountLessons(current);
    }

    /// <summary>
    /// Compares levels learned with all that can be learned: with three skills of 3 levels each, at
    /// 2, 1 and not begun, it gives 3 and 9.
    /// </summary>
    private void CountLessons(DraftScout current) =>
        Learned.Text = $"{current.GetCompleteName()}. {GetString("scouts_learned", Skills.Sum(skill => current.GetSkill(skill.Id)?.Level ?? 0), Skills.Sum(skill => skill.MaxLevel))}";

    private async void OnSkillUpgradeClick(DraftScout current, DraftScoutSkillMetadata skill, ScoutRoad road)
    {
        // A refusal by IsRefusedByGame stops the lesson before any question is asked.
        if (DraftScoutsScreen.FindOffice() is not { } office || IsRefusedByGame("scouts_game_in_progress", current.FirstName))
        {
            return;
        }

        // CheckUpgrade runs first and its result goes into the dialog. Upgrade is called only
        // after the coach agrees, and the rest follows only if it succeeds.
        if (await StaffLesson.Confirm(skill, current.GetSkill(skill.Id), current.FirstName, office.CheckUpgrade(current, skill)) && office.Upgrade(current, skill))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            SendEvent("EVENT_SCOUT_SKILL_UNLOCK");
            Toast(GetString("scouts_skill_success", current.FirstName));
            // The skill is read again, because a first lesson may have had no entry before the
            // upgrade.
            road.Show(current.GetSkill(skill.Id), isFresh: true);
            CountLessons(current);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
