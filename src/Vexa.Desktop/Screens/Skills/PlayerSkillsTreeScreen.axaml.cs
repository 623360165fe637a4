using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>A player's skill trees: his badges as a play that ends at the rim. The coach pays for the next one with his team's skill points.</summary>
public sealed partial class PlayerSkillsTreeScreen : AbstractPlayerScreen
{
    private const int ShownAbilities = 4;
    private const int AbilitiesInSmallWindow = 1;

    /// <summary>The achievements for a skill level, from the lowest on.</summary>
    private static readonly (int Level, Milestone Milestone)[] Milestones = [(5, Milestone.SkillLevel5), (10, Milestone.SkillLevel10), (19, Milestone.SkillLevel19)];

    private PlayerDetailsArgs? detailsArgs;
    private string? chosenSkillId;

    public PlayerSkillsTreeScreen()
    {
        InitializeComponent();
        Court.Chosen += skill =>
        {
            chosenSkillId = skill.Id;
            UpdateUi();
        };
        Details.UnlockWanted += Unlock;
    }

    private static EpicEngine Engine => EpicEngine.GetInstance();

    private BasketballPlayer? SelectedPlayer => CoachTeam?.GetBasketballPlayerById(detailsArgs?.PlayerId);

    private SkillTree SelectedTree => (SkillTree)Math.Max(0, Trees.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_SKILLS_TREE";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        detailsArgs = fromBack ? detailsArgs : args as PlayerDetailsArgs;
        if (SelectedPlayer is not { } player)
        {
            await Task.Yield();
            Finish(true);
            return;
        }

        if (!fromBack)
        {
            UnlockAchievements(player);
            PositionTab.Content = GetStringArray("player_positions")[player.Position];
            Trees.SelectedIndex = (int)SkillTree.Position;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        Band.Show(player, team, GetString("skill_level", Engine.GetPlayerLevel(player)));
        Points.Show(team);
        BasketballSkill chosen = FindChosen(player);
        Court.Show(player, SelectedTree, chosen);
        Details.Show(team, player, SelectedTree, chosen);
        MasteryLock.IsVisible = !Engine.IsTreeOpen(player, SkillTree.Mastery);
        HeroesLock.IsVisible = !Engine.IsTreeOpen(player, SkillTree.Superhero);
        ClosedSign.IsVisible = !Engine.IsTreeOpen(player, SelectedTree);
        ClosedReason.Text = GetString(
            SelectedTree == SkillTree.Superhero ? "skills_heroes_closed" : Career.Mode.FollowsOnePlayer ? "skills_mastery_closed_my_player" : "skills_mastery_closed");
        ShowAbilities(team, player);
    }

    /// <summary>The best ones; in a small window the badge needs the room.</summary>
    private void ShowAbilities(BasketballTeam team, BasketballPlayer player)
    {
        Abilities.Children.Clear();
        foreach (EpicAbility ability in Engine.EpicTiersMetadata.ListAbilities.OrderByDescending(ability => Engine.GetAbilityLevel(player, ability)).Take(ShownAbilities))
        {
            AbilityLine line = new(team, player, ability);
            Look.SetIsWideOnly(line, Abilities.Children.Count >= AbilitiesInSmallWindow);
            Abilities.Children.Add(line);
        }
    }

    /// <summary>What the coach has clicked on, else what the player can learn next, else where his way ended.</summary>
    private BasketballSkill FindChosen(BasketballPlayer player)
    {
        List<BasketballSkill> tree = Engine.GetTree(player, SelectedTree);
        return tree.Find(skill => skill.Id == chosenSkillId)
            ?? Engine.GetNextSkills(player, SelectedTree).FirstOrDefault()
            ?? (Engine.HasPlayerUnlockedSkill(player, tree[0]) ? tree[^1] : tree[0]);
    }

    private void Unlock()
    {
        if (CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        BasketballSkill skill = FindChosen(player);
        if (!Engine.UnlockSkill(team, player, skill))
        {
            return;
        }

        UnlockAchievements(player);
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("epic_tiers_skill_unlock_success", player.Name, skill.Name));
        SendEvent("EVENT_SKILLS_UNLOCK");
        SendEvent($"EVENT_SKILLS_UNLOCK_TREE_{(int)SelectedTree}");

        // It stays chosen: whoever clicks twice shall not buy the next one, too, or give up one of a pair.
        chosenSkillId = skill.Id;
        UpdateUi();
    }

    /// <summary>One at a time; the others follow when the page is next opened.</summary>
    private static void UnlockAchievements(BasketballPlayer player)
    {
        int level = Engine.GetPlayerLevel(player);
        if (Milestones.Any(step => level >= step.Level && UnlockAchievement(step.Milestone, false)))
        {
            AchievementsEngine.GetInstance().SaveAchievements();
        }
    }

    private void OnTreeChosen(object? sender, SelectionChangedEventArgs e)
    {
        chosenSkillId = null;
        UpdateUi();
    }

    private void OnAbilitiesClick(object? sender, RoutedEventArgs e) => NavigateToScreen<PlayerSkillAbilitiesScreen>(detailsArgs);
}
