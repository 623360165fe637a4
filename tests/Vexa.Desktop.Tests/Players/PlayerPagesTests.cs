/*
 * Covers the pages about a single player: his card, training, comparison, past seasons and
 * arrival. Each test shapes the sample season first, opens a page with or without arguments, and
 * then acts through its buttons. Several keep the screen object they opened and look at it again
 * after coming back, so they also show that a page lives on below the ones loaded over it.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Players;

public sealed class PlayerPagesTests
{
    private static BasketballTeam Team => SampleSeason.Coached;

    [AvaloniaFact]
    public async Task A_player_is_trained_from_his_card_until_the_points_are_spent()
    {
        using ScreenRun run = await ScreenRun.Begin();
        DataContainer.Instance.GetGlobalPlayerProfile().FinishTutorial();
        BasketballPlayer player = Team.ListPlayers[0];
        int price = player.GetNextTrainingLevelPrice(BasketballPlayer.TrainingType.Rebounds);
        // The difference is added so that the team holds exactly the price of one level. With a
        // price of 8 and 3 points in hand, 5 are added; after one training 0 are left.
        Team.AddTrainingPoints(price - Team.TrainingPoints);
        run.Open<PlayerDetailsScreen>();

        await run.Press("TrainButton");
        AbstractScreen room = await run.WaitFor<PlayerTrainingScreen>();
        await run.Click(room.GetVisualDescendants().OfType<TrainingBar>().Single(bar => bar.Type == BasketballPlayer.TrainingType.Rebounds));
        await run.Press("TrainButton");

        Assert.Equal((1, 0), (player.TrainingReboundsLevel, Team.TrainingPoints));
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Content as string == "Keep working"));
        // Without points the button must be disabled, while the room itself stays open behind the
        // closed dialog.
        Assert.False(room.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "TrainButton").IsEnabled);
        await run.Press("BackButton");
        Assert.IsType<PlayerDetailsScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Another_player_is_picked_from_his_lineup_to_be_compared()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // A day is played first, because averages need a game: the comparison then has 7 bars,
        // against 6 before the first game.
        SampleSeason.PlayDay();
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<PlayerAdvancedStatsScreen>(true, new PlayerDetailsArgs(Team.Id, Team.ListPlayers[0].Id));
        await run.Press("CompareButton");
        AbstractScreen duel = await run.WaitFor<PlayerCompareScreen>();
        // With only one player chosen there is nothing to compare, so no bar is drawn yet.
        Assert.Empty(duel.GetVisualDescendants().OfType<ChartBarCompare>());

        await run.Press("PickTeamButton");
        run.Settle();
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<TeamPickerCell>().First(cell => ((TeamPickerRow)cell.DataContext!).Team != Team));
        AbstractScreen lineup = await run.WaitFor<LineupScreen>();
        await run.Click(lineup.GetVisualDescendants().OfType<LineupCell>().First());

        await run.WaitFor<PlayerCompareScreen>();
        // The bars are counted on the first duel object, so the pick has to come back to that page
        // and not to a new one.
        Assert.Equal(7, duel.GetVisualDescendants().OfType<ChartBarCompare>().Count());
    }

    [AvaloniaFact]
    public async Task A_duel_goes_on_when_its_players_have_changed_places()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen duel = run.Open<PlayerCompareScreen>();
        BasketballPlayer own = Team.ListPlayers[0];
        BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != Team);
        BasketballPlayer theirs = other.ListPlayers[1];
        await run.Press("SecondPlayerButton");
        await run.WaitFor<PlayerDetailsScreen>();

        // While another page lies over the duel, the second player takes the first one's place in
        // the team and the first becomes a free agent. Neither is where the duel first found him,
        // yet both must still be found.
        Team.ListPlayers[0] = theirs;
        other.ListPlayers.Remove(theirs);
        BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam().ListPlayers.Add(own);
        ScreenManager.Instance.GoBack(true);
        run.Settle();

        Assert.Same(duel, ScreenManager.Instance.CurrentScreen);
        // Before the first game there are no averages, but ratings.
        Assert.Equal(6, duel.GetVisualDescendants().OfType<ChartBarCompare>().Count());
        await run.Press("FirstPlayerButton");
        await run.WaitFor<PlayerDetailsScreen>();
    }

    [AvaloniaFact]
    public async Task The_card_of_a_retired_franchise_player_shows_his_career_and_what_he_had_learned()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.GrowOld();
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        BasketballPlayer player = engine.GetPlayerFromTeam(Team)!;
        player.ListTitles.Add(BasketballPlayer.TitleMvp);
        engine.StartCareerManager(BasketballDataContainer.Instance.GetSeason()!, Team, DataContainer.Instance.GetPlayer()!);

        PlayerDetailsScreen card = run.Open<PlayerDetailsScreen>(new PlayerDetailsArgs(Team.Id, player.Id));
        await run.WaitUntil(() => IsWritten("The last game has been played."));

        Assert.False(IsWritten("This season"));
        // The last text of each rating line is its number, and the order of the lines counts too.
        Assert.Equal(["92", "88", "45", "81", "70"], card.GetVisualDescendants().OfType<RatingLine>().Select(line => line.Children.OfType<TextBlock>().Last().Text));

        // Only text that can really be seen counts, so a hidden section does not pass for a
        // written one. The start of the text is enough.
        bool IsWritten(string words) => card.GetVisualDescendants().OfType<TextBlock>().Any(text => text.IsEffectivelyVisible && text.Text?.StartsWith(words, StringComparison.Ordinal) == true);
    }

    [AvaloniaFact]
    public async Task Past_seasons_hang_there_and_older_ones_come_when_asked_for()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        // In the first he hasn't played, like everybody in the year of his draft.
        for (int past = 0; past < 6; past++)
        {
            BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, profile.SeasonsCount, Team.Id);
            profile.IncreaseSeasonsCount();
            if (past == 0)
            {
                SampleSeason.PlayDay();
            }
        }

        // A starter is chosen because he has surely been on the court on the day that was played.
        AbstractScreen rail = run.Open<PlayerHistoryScreen>(new PlayerDetailsArgs(Team.Id, Team.GetStarters()[0].Id));
        await run.WaitUntil(() => CountJerseys() == 3);
        await run.Press("LoadMoreButton");
        await run.WaitUntil(() => CountJerseys() == 2);
        // Nothing older is left after the second page, so the button has to be hidden, though it
        // stays in the tree.
        Assert.False(rail.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "LoadMoreButton").IsVisible);
        await run.Press("NewerButton");
        await run.WaitUntil(() => CountJerseys() == 3);

        int CountJerseys() => rail.GetVisualDescendants().OfType<PastSeasonCard>().Count();
    }

    [AvaloniaFact]
    public async Task Whoever_arrives_with_friends_is_celebrated_and_strangers_are_left_out()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SampleScreen>();
        AbstractScreen below = ScreenManager.Instance.CurrentScreen!;
        // The unknown id stands between two real ones, so it must be skipped without ending the
        // list.
        ScreenManager.Instance.LoadScreen<PlayerArrivalScreen>(true, new PlayerArrivalArgs([Team.ListPlayers[1].Id, "nobody", Team.ListPlayers[4].Id]));
        AbstractScreen party = await run.WaitFor<PlayerArrivalScreen>();
        run.Settle();
        List<string?> texts = [.. party.GetVisualDescendants().OfType<TextBlock>().Select(text => text.Text)];
        Assert.Contains(Team.ListPlayers[1].Name, texts);
        Assert.Contains(Team.ListPlayers[4].Name, texts);

        await run.Press("ContinueButton");
        Assert.Same(below, ScreenManager.Instance.CurrentScreen);
        ScreenManager.Instance.LoadScreen<PlayerArrivalScreen>(true, new PlayerArrivalArgs("nobody"));
        // When nobody on the list is known, the page has nothing to show and must give way to the
        // one below by itself.
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen == below);
    }
}
