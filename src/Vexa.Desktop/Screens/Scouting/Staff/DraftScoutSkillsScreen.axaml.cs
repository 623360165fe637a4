namespace Vexa.Desktop.Screens.Scouting;

/// <summary>What one scout of the staff can learn, and how far he is.</summary>
public sealed partial class DraftScoutSkillsScreen : AbstractPlayerScreen
{
    private const int LevelsPerSkill = 5;

    private DraftScout? scout;

    public DraftScoutSkillsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_SCOUT_SKILLS";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        scout = args is DraftAvailableScoutsArgs { Type: var type } ? DraftScoutsScreen.FindOffice()?.GetHolder(type) : null;
        if (scout is null)
        {
            await Task.Yield();
            Finish(true);
            return;
        }

        UpdateUi(scout);
    }

    private void UpdateUi(DraftScout current)
    {
        List<DraftScoutSkillMetadata> skills = ScoutingEngine.GetInstance().ScoutingMetadata.DraftScoutSkillMetadatas.ListSkills;
        Subtitle = $"{current.GetCompleteName()}. {GetString("scouts_learned", skills.Sum(skill => current.GetSkill(skill.Id)?.Level ?? 0), LevelsPerSkill * skills.Count)}";
        SkillsList.Children.Clear();
        foreach (DraftScoutSkillMetadata skill in skills)
        {
            MinorCoachSkillCell cell = new();
            cell.SetSkill(skill, current.GetSkill(skill.Id));
            cell.UpgradeWanted += () => OnSkillUpgradeClick(current, skill, cell);
            SkillsList.Children.Add(cell);
        }
    }

    private async void OnSkillUpgradeClick(DraftScout current, DraftScoutSkillMetadata skill, MinorCoachSkillCell cell)
    {
        if (DraftScoutsScreen.FindOffice() is not { } office)
        {
            return;
        }

        if (IsRefusedByGame("scouts_game_in_progress", current.FirstName))
        {
            return;
        }

        if (await cell.Confirm(current.FirstName, office.CheckUpgrade(current, skill)) && office.Upgrade(current, skill))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            SendEvent("EVENT_SCOUT_SKILL_UNLOCK");
            Toast(GetString("scouts_skill_success", current.FirstName));
            UpdateUi(current);
        }
    }
}
