/*
 * Takes the coach through a cup of nations or alumni, from the hub to the champion, in a headless
 * window. SampleCups makes a cup available, HubRun opens the hub, and PlayButton leads to
 * WorldCupScreen, whose NextButton moves setup and games along. Season and Cup are read from the
 * shared container and engine at each use, so they stay right after the restart in the middle. The
 * second test leaves during setup and checks that an invited player is kept.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;

namespace Vexa.Desktop.Tests.Cups;

public sealed class CupScreensTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    /// <summary>
    /// Null when no cup is under way, which is how the first test notices the end.
    /// </summary>
    private static BasketWorldCup? Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>();

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_cup_is_played_from_the_hub_to_its_champion_and_waits_while_the_game_is_closed(bool isNations)
    {
        using ScreenRun run = await ScreenRun.Begin();
        _ = isNations ? SampleCups.BringNations() : SampleCups.BringAlumni();
        await HubRun.Open(run);
        await run.Press("PlayButton");
        WorldCupScreen screen = await run.WaitFor<WorldCupScreen>();
        await run.Press("NextButton");
        // The setup differs: nations go on with the next button, while for the alumni the first
        // button on the setup page is clicked.
        if (isNations)
        {
            await run.Press("NextButton");
        }
        else
        {
            await run.Click(screen.FindControl<ContentControl>("SetupPage")!.GetVisualDescendants().OfType<Button>().First());
        }

        await run.Press("NextButton");
        if (isNations)
        {
            // Nobody was invited, which isn't taken for granted.
            await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        }

        // Kept for its id, by which the team is found again after the restart.
        BasketballTeam own = Cup!.GetCoachTeam<BasketballTeam>()!;
        Assert.Equal(isNations ? 8 : 6, Cup.ListTeams.Count);
        ScreenManager.Instance.LoadScreen<LineupScreen>(true, new LineupArgs { WorldCupTeamId = own.Id });
        run.Settle();
        // The lineup was opened by the cup team's id, and has to offer the automatic lineup for
        // that team, too.
        Assert.Contains(ScreenManager.Instance.CurrentScreen!.Actions, action => action.Name == "AutoLineupButton");
        ScreenManager.Instance.GoBack(true, null);
        run.Settle();
        await run.Press("NextButton");
        await run.WaitFor<GameScoreScreen>();
        await run.Press("ContinueButton");
        // How many games one step plays isn't fixed, so the number is kept for comparison after
        // the restart.
        int played = Games(own);
        Assert.InRange(played, 1, 5);

        // The program is closed and started again.
        BasketballDataContainer.Instance.SaveSeason(Season, false);
        // Has to follow the save, or the games played so far would not be in what is loaded.
        DataContainer.Instance.RestartGame();
        await HubRun.Open(run);
        await run.Press("PlayButton");
        await run.WaitFor<WorldCupScreen>();
        Assert.Equal(played, Games(own));
        // Games and their results alternate, so the button depends on the current screen. The loop
        // ends when the engine no longer has a cup.
        while (Cup is not null)
        {
            await run.Press(ScreenManager.Instance.CurrentScreen is GameScoreScreen ? "ContinueButton" : "NextButton");
        }

        // He has seen the champion, and goes by the side bar.
        await HubRun.Open(run);
        Assert.False(isNations ? Season.IsWorldCupAvailable() : Season.IsAlumniCupAvailable());
    }

    [AvaloniaFact]
    public async Task Whoever_is_invited_travels_even_if_the_coach_has_been_elsewhere()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleCups.BringNations();
        await HubRun.Open(run);
        await run.Press("PlayButton");
        await run.WaitFor<WorldCupScreen>();
        await run.Press("NextButton");
        await run.Press("NextButton");
        BasketballTeam club = Season.ListTeams[3];
        ScreenManager.Instance.LoadScreen<LineupScreen>(true, new LineupArgs { IsPlayerPicker = true, TeamId = club.Id });
        run.Settle();
        // Hands back the result a player picker would give: the club's id and the player's.
        ScreenManager.Instance.GoBack(true, new LineupResultArgs(club.Id, club.ListPlayers[0].Id));
        run.Settle();

        // Goes to the hub and back into the cup before the setup is finished; the invitation has
        // to survive that.
        await HubRun.Open(run);
        await run.Press("PlayButton");
        await run.WaitFor<WorldCupScreen>();
        await run.Press("NextButton");
        // Compared by id, so it doesn't matter whether the cup team holds the same player object.
        Assert.Contains(Cup!.GetCoachTeam<BasketballTeam>()!.ListPlayers, player => player.Id == club.ListPlayers[0].Id);
    }

    /// <summary>
    /// A team without an entry in the cup's table counts as 0 games. The cup itself must exist.
    /// </summary>
    private static int Games(BasketballTeam team) => Cup!.GetTeamStatsById(team.Id) is { } stats ? stats.Wins + stats.Loses : 0;
}
