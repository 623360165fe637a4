/*
 * Follows a player and a coach through the minor team, by clicks in a headless window. The screens
 * are reached from NextGameScreen, as NavigateToScreen is called on whatever screen is current.
 * The results are checked on the shared minor team and on the coached team, between which players
 * move and whose points pay for coaches. Where a test changes the minor team directly, it has to
 * let the open screen read it again.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class MinorTeamScreenTests
{
    private static BasketballMinorTeam MinorTeam => SampleMinorTeam.Team;

    [AvaloniaFact]
    public async Task A_rookie_is_sent_down_and_called_up_and_wins_are_built_into_facilities()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        ScreenManager.Instance.CurrentScreen!.NavigateToScreen<MinorTeamScreen>();
        MinorTeamScreen screen = await run.WaitFor<MinorTeamScreen>();
        await run.Press("ChooseButton");
        run.Settle();
        await run.Click(run.Window.GetVisualDescendants().OfType<PlayerPickerCell>().First());

        // He is the only substitute at his position.
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).Last());
        // Returns the one player sent down, so the test needn't know beforehand whom the picker
        // listed first.
        BasketballPlayer player = Assert.Single(MinorTeam.ListPlayers);
        Assert.DoesNotContain(player, team.ListPlayers);
        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        // Trains him as far as the minor team allows; the loop relies on LevelUpPlayer bringing
        // him to that limit.
        while (MinorTeam.CanPlayerBeTrained(player))
        {
            MinorTeam.LevelUpPlayer(player);
        }

        (MinorTeam.Fans, MinorTeam.Money) = (6, 29);
        // The numbers were written past the screen, so it is told to load itself again before its
        // buttons are read.
        screen.OnNavigateTo(null, true);
        run.Settle();
        // With 6 fans and 29 money, just the first of the three facilities can be built.
        Assert.Equal([true, false, false], Find("BuildButton").Select(button => button.IsEnabled));
        await run.Click(Find("BuildButton")[0]);
        // The purchase uses up the 6 fans and leaves two fan generators.
        Assert.Equal((2, 0), (MinorTeam.ListFansGenerators.Count, MinorTeam.Fans));

        await run.Press("CallUpButton");
        Assert.Contains(player, team.ListPlayers);
        Assert.Empty(MinorTeam.ListPlayers);

        // Searches again at each call and keeps the order of the tree, so index 0 is the first
        // facility.
        List<Button> Find(string name) => [.. screen.GetVisualDescendants().OfType<Button>().Where(button => button.Name == name)];
    }

    [AvaloniaFact]
    public async Task A_coach_is_taken_from_the_stand_and_learns()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        team.AddTrainingPoints(10_000);
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        ScreenManager.Instance.CurrentScreen!.NavigateToScreen<MinorTeamCoachesScreen>();
        MinorTeamCoachesScreen stand = await run.WaitFor<MinorTeamCoachesScreen>();
        await run.Press("TurnButton");
        SeedPacket packet = stand.GetVisualDescendants().OfType<SeedPacket>().Last();
        await run.Click(packet);
        // Read after the packet is chosen but before the hire, so the difference is the price
        // alone.
        int points = team.TrainingPoints;
        await run.Press("HireButton");
        await Agree();
        Assert.Equal((packet.Coach, points - packet.Coach!.GetPrice()), (MinorTeam.GetCurrentCoach(), team.TrainingPoints));

        ScreenManager.Instance.CurrentScreen!.NavigateToScreen<MinorTeamCoachSkillsScreen>();
        MinorTeamCoachSkillsScreen skills = await run.WaitFor<MinorTeamCoachSkillsScreen>();
        run.Settle();
        await run.Click(skills.GetVisualDescendants().OfType<Button>().First(button => button.Name == "UpgradeButton"));
        await Agree();
        // One upgrade was agreed to, so the new coach must have exactly one skill; he had none
        // when hired.
        Assert.Single(MinorTeam.GetCurrentCoach().ListSkills);

        // Confirms the open popup by its last button.
        async Task Agree()
        {
            run.Settle();
            await run.Click(run.Window.GetVisualDescendants().OfType<GamePopup>().Last(dialog => dialog.IsOpen).Buttons.OfType<Button>().Last());
        }
    }
}
