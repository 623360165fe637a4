/*
 * Checks the skill screens and the pictures behind them. One test buys two badges and an ability
 * for a single player and follows the team's skill points through each step, so its steps depend
 * on one another's balance. The other opens no screen: it goes through the trees and abilities in
 * the metadata and draws each of them.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Skills;

public sealed class SkillsScreensTests
{
    private static EpicEngine Engine => EpicEngine.GetInstance();

    [AvaloniaFact]
    public async Task A_badge_and_an_ability_are_bought()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        BasketballPlayer player = team.GetStarters()[0];
        // Adds the difference, so the team has exactly 350 whatever it had before: from 120 it
        // gets 230. The first badge then takes 100 and leaves 250.
        team.AddSkillPoints(350 - team.SkillPoints);
        run.Open<SampleScreen>();

        ScreenManager.Instance.LoadScreen<PlayerSkillsTreeScreen>(true, new PlayerDetailsArgs(team.Id, player.Id));
        PlayerSkillsTreeScreen tree = await run.WaitFor<PlayerSkillsTreeScreen>();
        run.Settle();
        Assert.Equal(Engine.GetTree(player, SkillTree.Position).Count, tree.GetVisualDescendants().OfType<EpicSkillCell>().Count());
        await run.Press("UnlockButton");

        Assert.Equal(2, Engine.GetPlayerLevel(player));
        Assert.Equal(250, team.SkillPoints);

        // Whoever clicks twice doesn't buy the next one, too, which costs 220.
        Assert.False(GetUnlockButton().IsVisible);
        // The next badge has to be chosen before the button comes back. It costs 220 and leaves 30
        // of the 250 points.
        await run.Click(tree.GetVisualDescendants().OfType<EpicSkillCell>().ElementAt(1));
        await run.Press("UnlockButton");
        Assert.Equal(30, team.SkillPoints);
        await run.Click(tree.GetVisualDescendants().OfType<EpicSkillCell>().ElementAt(2));
        // 30 points don't pay for the third badge, so the button is disabled.
        Assert.False(GetUnlockButton().IsEnabled);

        // 30 and 220 make 250, which is just what the ability costs: the balance ends at 0.
        team.AddSkillPoints(220);
        ScreenManager.Instance.LoadScreen<PlayerSkillAbilitiesScreen>(true, new PlayerDetailsArgs(team.Id, player.Id));
        PlayerSkillAbilitiesScreen abilities = await run.WaitFor<PlayerSkillAbilitiesScreen>();
        run.Settle();
        await run.Click(abilities.GetVisualDescendants().OfType<Button>().First(button => button.Name == "LearnButton"));
        run.Settle();
        // The learn button only asks. Nothing is learned until the last button of the popup is
        // clicked.
        Assert.Empty(Engine.GetListPlayerAbilities(player));
        await run.Click(run.Window.GetVisualDescendants().OfType<ConfirmPopup>().Single().Buttons.OfType<Button>().Last());

        Assert.Equal(0, team.SkillPoints);
        Assert.Single(Engine.GetListPlayerAbilities(player));

        // Searches the tree at each call, so the state it gives is the current one.
        Button GetUnlockButton() => tree.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "UnlockButton");
    }

    [AvaloniaFact]
    public void Every_badge_has_its_picture_and_its_place_on_the_court()
    {
        EpicTiersMetadata metadata = GameAssets.Get<EpicTiersMetadata>();
        List<BasketballSkill>[] positions = [metadata.PgSkillsTree, metadata.SgSkillsTree, metadata.SfSkillsTree, metadata.PfSkillsTree, metadata.CSkillsTree];
        (List<BasketballSkill> Skills, SkillTree Kind)[] trees =
            [.. positions.Select(tree => (tree, SkillTree.Position)), (metadata.MasterySkillstree, SkillTree.Mastery), (metadata.SuperheroSkillsTree, SkillTree.Superhero)];
        foreach ((List<BasketballSkill> tree, SkillTree kind) in trees)
        {
            SkillPlay play = new(tree, kind, isMirrored: false);
            // Two badges on one spot would make the distinct count smaller than the tree: ten
            // badges with one shared spot give nine.
            Assert.Equal(tree.Count, tree.Select((_, badge) => play.GetSpot(badge)).Distinct().Count());
            // The picture itself isn't compared; drawing it only has to succeed for each skill.
            // The result is disposed at once.
            Assert.All(tree, skill => PictureDrawing.Draw([(SkillBadge.Of(skill, (int)skill.Rarity, isLocked: false, null), new PixelSize(40, 40))])[0].Dispose());
        }

        Assert.All(metadata.ListAbilities, ability => PictureDrawing.Draw([(SkillBadge.Of(ability, 0, isLocked: true, null), new PixelSize(40, 40))])[0].Dispose());
    }
}
