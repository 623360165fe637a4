/*
 * Shows the skills of the minor team's coach twice, as plants on the bench and as cells with an
 * upgrade button. UpdateUi builds both lists in one loop from the same metadata, which keeps them
 * in the same order. An upgrade wanted by a cell is confirmed, carried out by MinorTeamOffice and
 * followed by a full rebuild.
 */
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>What the minor team's coach can learn stands on his bench, a leaf for each level.</summary>
public sealed partial class MinorTeamCoachSkillsScreen : AbstractPlayerScreen
{
    public MinorTeamCoachSkillsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM_COACH_SKILLS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        MinorCoach coach = minorTeam.GetCurrentCoach();
        Look.SetTeamColor(Room, TeamUiUtils.ParseColor(minorTeam.Color));

        List<MinorCoachSkillMetadata> skills = EpicEngine.GetInstance().MinorCoachSkillMetadatas.ListSkills;
        // A skill the coach does not have counts as level 0. With maximum levels of 5 and 3 and
        // only the first learned, to level 2, the text gets 2 and 8.
        int learned = skills.Sum(skill => coach.GetSkill(skill.Id)?.Level ?? 0);
        Learned.Text = $"{coach.GetCompleteName()}. {GetString("scouts_learned", learned, skills.Sum(skill => skill.MaxLevel))}";
        // Both lists are emptied first, because UpdateUi runs again after a lesson and on
        // navigation.
        Plants.Children.Clear();
        SkillsList.Children.Clear();
        foreach (MinorCoachSkillMetadata skill in skills)
        {
            int level = coach.GetSkill(skill.Id)?.Level ?? 0;
            // The icon's name comes from the metadata and must be a MaterialIconKind, or
            // Enum.Parse throws and the list stays incomplete.
            Icon sign = new()
            {
                Kind = Enum.Parse<MaterialIconKind>(skill.Icon),
                Size = 32,
                Foreground = Brushes.White,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            };
            // The plant blooms once nothing more can be learned in this skill.
            Plants.Children.Add(new Plant(sign, level, blooms: level >= skill.MaxLevel));
            MinorCoachSkillCell cell = new();
            cell.SetSkill(skill, coach.GetSkill(skill.Id));
            // The handler keeps the coach and skill of its own turn of the loop, so each cell
            // upgrades what it shows.
            cell.UpgradeWanted += () => OnSkillUpgradeClick(coach, skill);
            SkillsList.Children.Add(cell);
        }
    }

    private async void OnSkillUpgradeClick(MinorCoach coach, MinorCoachSkillMetadata skill)
    {
        if (CoachTeam is not { } team)
        {
            return;
        }

        // This comes before the dialog, so nobody is asked to confirm a lesson that the game
        // refuses.
        if (IsRefusedByGame("scouts_game_in_progress", coach.GetFirstName()))
        {
            return;
        }

        // CheckLesson is evaluated before the dialog opens and its result is handed over. Teach
        // has the last word: if it returns false, neither success nor a new level is shown.
        if (await StaffLesson.Confirm(skill, coach.GetSkill(skill.Id), coach.GetFirstName(), MinorTeamOffice.CheckLesson(team, skill)) && MinorTeamOffice.Teach(team, skill))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            SendEvent("EVENT_MINOR_COACH_SKILL_UNLOCK");
            Toast(GetString("scouts_skill_success", coach.GetFirstName()));
            UpdateUi();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
