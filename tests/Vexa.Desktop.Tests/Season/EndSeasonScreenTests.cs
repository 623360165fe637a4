/*
 * Checks what a coach sees when a season ends: the celebration, the summary with its headline, and
 * the ways on to the next season, another club or the main menu. The first test plays the season
 * day by day; the others call End, which sets up a finished final, and then open EndSeasonScreen.
 * End has to run before that screen opens, because the screen shows the result it finds. A
 * champion meets VictoryScreen first, and going back from it leads to the summary.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Seasons;

public sealed class EndSeasonScreenTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static PlayerProfile Coach => DataContainer.Instance.GetPlayer()!;

    [AvaloniaFact]
    public async Task The_playoffs_lead_through_the_summary_to_the_offseason()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Goes on until both hold: the playoffs have begun and the coach's team is out of them.
        while (!Season.IsInPlayoffs || !Playoffs.IsOut(Season, Coach.TeamId!))
        {
            // A day that can't be closed fails here instead of keeping the loop running for ever.
            Assert.True((await DayClosing.Close(Season, shouldSave: false)).IsDone);
        }

        // Worked out before any screen opens, so the expected headline doesn't come from the
        // screen under test.
        SeasonSummary season = SeasonSummary.Of(Season, Coach);
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        // The games decide the result, so the test has to cope with a title as well as with a
        // defeat.
        if (season.IsChampion)
        {
            await run.WaitFor<VictoryScreen>();
            ScreenManager.Instance.GoBack(true);
            await run.Rest();
        }

        EndSeasonScreen summary = await run.WaitFor<EndSeasonScreen>();
        Assert.Equal(season.IsChampion ? "Champions" : season.PlayoffsRanking == 3 ? "Knocked out" : "No playoffs", ReadBiggestWords());
        Assert.True(Season.IsSeasonComplete());
        // The summary must be the only screen left, with none of the earlier ones kept beneath it.
        Assert.Single(ScreenManager.Instance.Children.OfType<AbstractScreen>(), summary);

        await run.Press("NextSeasonButton");
        await run.WaitFor<NextGameScreen>();
        Assert.Equal((true, 2), (Season.IsOffseason, Coach.SeasonsCount));
    }

    [AvaloniaFact]
    public async Task A_champion_celebrates_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        End(isCoachChampion: true);

        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.WaitFor<VictoryScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.Rest();
        Assert.IsType<EndSeasonScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.Equal("Champions", ReadBiggestWords());

        // Opened a second time in the same finished season, it must stay on the summary and not
        // celebrate again.
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.Rest();
        Assert.IsType<EndSeasonScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_coachs_titles_count_wherever_he_won_them()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsCoachCareerMode = true });
        string former = Season.ListTeams.Last(team => team.Id != Coach.TeamId).Id;
        Coach.AddTeamPlayedForCareerMode(former);
        Coach.IncreaseSeasonsCount();
        // One title won with the former team is in the history before End adds this season's, so
        // the victory text has to say number 2.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([new(1, former, true, 50, 32)]);
        End(isCoachChampion: true);

        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        Assert.Contains("Number 2", (await run.WaitFor<VictoryScreen>()).FindControl<TextBlock>("VictoryText")!.Text, StringComparison.Ordinal);
    }

    [AvaloniaFact]
    public async Task A_coach_who_has_to_go_picks_a_club_or_thinks_it_over()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Season.GetSeasonConfig().IsCoachCareerMode = true;
        End(isCoachChampion: false);
        // Set after End and before the screen opens, so the summary finds an owner with no
        // patience left.
        Coach.OwnerReputation = 0;
        string former = Coach.TeamId!;
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.Rest();
        Assert.Equal("Fired", ReadBiggestWords());

        await run.Press("NextSeasonButton");
        // Single also proves that the popup has just one button. It declines the choice: the coach
        // keeps his team and the offseason doesn't begin.
        await run.Click(((TeamChoicePopup)DialogLayer.Instance.Top!).Buttons.Single());
        Assert.Equal((former, false), (Coach.TeamId, Season.IsOffseason));

        await run.Press("NextSeasonButton");
        // Read before the click, while the coach is still without a new club. Index 1 here has to
        // match the row clicked below, so both lists need the same order.
        string chosen = Season.GetListAvailableTeamsForCoachCareer(Coach)[1].Id;
        // Kept to show that the same person coaches the new team; CoachedTeam.Find is called again
        // after the move.
        Person before = Person.CoachOf(CoachedTeam.Find()!);
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<ListBoxItem>().ElementAt(1));
        await run.WaitFor<WelcomeToTeamScreen>();
        Assert.Equal((chosen, true), (Coach.TeamId, Season.IsOffseason));
        Assert.Equal(before, Person.CoachOf(CoachedTeam.Find()!));
    }

    [AvaloniaFact]
    public async Task A_champion_climbs_a_tier_and_takes_one_reward_beside_the_pay_that_he_was_shown()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.EpicTiers });
        End(isCoachChampion: true);
        EpicEngine engine = EpicEngine.GetInstance();
        BasketballTeam team = Season.GetTeamById(Coach.TeamId)!;
        // Summed up before the screen can pay anything. Pay is asked for at level 1, the tier that
        // the title leads to, and the reward is added once: with 10 points, a pay of 5 and a
        // reward of 3, the team must end at 18. A reward given twice would make 21.
        int expected = team.SkillPoints + engine.GetSeasonPay(Season, team, ddaLevel: 1) + engine.EpicTiersMetadata.RewardSkillPoints;
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.WaitFor<VictoryScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.Rest();

        await run.Press("NextSeasonButton");
        // The fourth entry has to be the skill points, since the expected sum counts on that
        // reward.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("menu-item")).ElementAt(3));
        await run.WaitFor<NextGameScreen>();

        // The team is looked up again by its id, so the points are those of the season as it now
        // stands.
        Assert.Equal((1, 1, expected), (Season.DdaLevel, engine.GetProgression().MaxLevelReached, Season.GetTeamById(Coach.TeamId)!.SkillPoints));
    }

    [AvaloniaFact]
    public async Task A_franchise_player_may_play_elsewhere()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Season.GetSeasonConfig().IsMyFranchisePlayerMode = true;
        BasketballPlayer player = Season.GetTeamById(Coach.TeamId)!.ListPlayers[0];
        // Makes a player of the coach's own team the franchise player, so that both can move
        // together.
        MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer { PlayerId = player.Id });
        End(isCoachChampion: true);
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.WaitFor<VictoryScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.Rest();

        await run.Press("NextSeasonButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("menu-item")).ElementAt(1));
        // Asked for before the choice, while the player still belongs to his old team; its first
        // entry has to be the first row of the dialog.
        string chosen = Season.GetListAvailableTeamsForFranchisePlayer(Coach, MyPlayerEngine.GetInstance().GetPlayer()!)[0].Id;
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<ListBoxItem>().First());
        await run.WaitFor<NextGameScreen>();

        // Coach and player must both have arrived, not just one of them.
        Assert.Equal((chosen, chosen), (Coach.TeamId, Season.GetPlayerTeamById(player.Id)?.Id));
    }

    [AvaloniaFact]
    public async Task Where_titles_bring_no_money_none_is_promised()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsHardMode = true });
        End(isCoachChampion: false);
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.Rest();

        // The end of the text is compared, because a promise of money would follow these words.
        Assert.EndsWith("this year it was you.", ScreenManager.Instance.CurrentScreen!.FindControl<TextBlock>("RankingText")!.Text, StringComparison.Ordinal);
    }

    [AvaloniaFact]
    public async Task Nobody_is_asked_to_continue_a_career_that_is_over()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsTimeLimited = true, MaxSeasons = 1 });
        // With one season allowed, ending the first also ends the career.
        End(isCoachChampion: false);
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.Rest();

        await run.Press("MenuButton");
        MainMenuScreen menu = await run.WaitFor<MainMenuScreen>();

        Assert.Equal((false, true), (menu.FindControl<Button>("ContinueButton")!.IsVisible, menu.FindControl<Button>("FirstCareerButton")!.IsVisible));
    }

    /// <summary>
    /// Takes the headline to be the text with the largest font. Among equals the first in the
    /// visual tree wins, and hidden texts take part too.
    /// </summary>
    private static string? ReadBiggestWords() =>
        ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TextBlock>().MaxBy(text => text.FontSize)!.Text;

    /// <summary>A season of nothing but a final.</summary>
    private static void End(bool isCoachChampion)
    {
        // Has to come first: the next line replaces an entry of the playoffs list, which must
        // exist by then.
        Playoffs.Start(Season);
        string[] finalists = [Coach.TeamId!, Season.ListTeams.First(team => team.Id != Coach.TeamId).Id];
        // Puts the coach's team in the playoffs, wherever it stood in the table.
        Season.ListPlayoffsTeamIds[0] = finalists[0];
        Season.ListPlayoffsFinaleTeamIds.AddRange(finalists);
        // The coach's team is finalist 0. With true it gets the four wins, with false finalist 1
        // does, and the coach has lost the final.
        Season.GetTeamStatsById(finalists[isCoachChampion ? 0 : 1])!.PlayoffsWins = 4;
        Playoffs.Finish(Season);
    }
}
