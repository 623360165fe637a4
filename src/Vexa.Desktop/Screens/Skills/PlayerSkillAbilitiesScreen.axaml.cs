/*
 * Lists the abilities of one player as cards and sells their next levels. Opening the screen
 * stores whose abilities to show, and UpdateUi builds the cards; a click on a card runs Learn,
 * which asks, buys, reports and calls UpdateUi again. The player is looked up anew through
 * detailsArgs rather than kept.
 */
namespace Vexa.Desktop.Screens.Skills;

/// <summary>A player's abilities, which grow level by level, whatever he has learnt in his trees.</summary>
public sealed partial class PlayerSkillAbilitiesScreen : AbstractPlayerScreen
{
    private PlayerDetailsArgs? detailsArgs;

    public PlayerSkillAbilitiesScreen() => InitializeComponent();

    private static EpicEngine Engine => EpicEngine.GetInstance();

    private BasketballPlayer? SelectedPlayer => CoachTeam?.GetBasketballPlayerById(detailsArgs?.PlayerId);

    public override string GetScreenNameForAnalytics() => "SCREEN_SKILLS_ABILITIES";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the player chosen before, whatever the arguments are.
        detailsArgs = fromBack ? detailsArgs : args as PlayerDetailsArgs;
        if (SelectedPlayer is null)
        {
            // Lets the navigation call return before the screen closes itself.
            await Task.Yield();
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        List<EpicAbility> abilities = Engine.EpicTiersMetadata.ListAbilities;
        // Levels start at zero, so each known ability counts one more: levels 0 and 2 make 4
        // learnt.
        int learnt = Engine.GetListPlayerAbilities(player).Sum(known => known.Level + 1);
        Band.Show(player, team, GetString("epic_tiers_ability_unlocked_label", learnt, abilities.Sum(ability => ability.MaxLevel + 1)));
        Points.Show(team);
        Cards.Children.Clear();
        foreach (EpicAbility ability in abilities)
        {
            AbilityCard card = new(team, player, ability);
            card.LearnWanted += () => Learn(ability);
            Cards.Children.Add(card);
        }
    }

    private async void Learn(EpicAbility ability)
    {
        // The order matters: nothing is paid before the coach agrees, and a refused purchase ends
        // here without sound or message. Team and player are held across the wait, so the one
        // confirmed is the one who learns.
        if (CoachTeam is not { } team || SelectedPlayer is not { } player || !await Confirm(team, player, ability) || !Engine.UnlockAbility(team, player, ability))
        {
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("epic_tiers_ability_unlock_success", player.Name, ability.Name));
        SendEvent("EVENT_SKILLS_ABILITY_UNLOCK");
        // Read after the purchase, so it reports the new level, counted from zero.
        SendEvent($"EVENT_SKILLS_ABILITY_UNLOCK_LEVEL_{Engine.GetAbilityLevel(player, ability)}");
        UpdateUi();
        // UpdateUi has replaced the clicked card, so the focus goes to its successor. This relies
        // on the cards standing in the order of ListAbilities.
        Cards.Children[Engine.EpicTiersMetadata.ListAbilities.IndexOf(ability)].Focus();
    }

    private Task<bool> Confirm(BasketballTeam team, BasketballPlayer player, EpicAbility ability)
    {
        // The level to be bought, counted from zero. An ability not learnt is at -1, so its level
        // 0 is described and the title says 1.
        int level = Engine.GetAbilityLevel(player, ability) + 1;
        return new ConfirmPopup(
            GetString("ability_confirm_title", ability.Name, level + 1),
            GetString(
                "ability_confirm",
                ability.DescribeLevel(TranslationService.Instance, level),
                Figures.Grouped(Engine.GetAbilityLevelUpPrice(player, ability)),
                Figures.Grouped(team.SkillPoints)),
            GetString("ability_confirm_keep"),
            GetString("ability_confirm_act")).Show();
    }
}
