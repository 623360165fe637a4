/*
 * Checks the hub between two games: which notices and buttons it shows, where they lead, and how
 * days are closed when the coach returns to it. Most tests begin a ScreenRun, bend the season or
 * profile to the case in question and only then open the hub, because it shows what it finds on
 * opening. They act by mouse or key and read the result from Stack, from the dialog layer or from
 * the season.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Hub;

public sealed class NextGameScreenTests
{
    private static ScreenManager Stack => ScreenManager.Instance;

    /// <summary>
    /// Asked anew at each use, so that a test also sees the right season after the career has been
    /// loaded again.
    /// </summary>
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task A_day_that_fails_is_told_and_can_be_tried_again()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        await HubRun.WinOrLose(run);
        // A null among the day's scores makes the closing of the day fail when the coach comes
        // back to the hub.
        Season.GetCurrentGameDay()!.ListGameScores.Add(null!);

        Stack.GoBack(true);
        await run.Rest();
        // The failed closing must not count: the day is still 0, and only the retry below takes it
        // to 1.
        Assert.Equal(0, Season.CurrentDay);

        await run.Press("RetryButton");
        Assert.Equal(1, Season.CurrentDay);
        await run.Press("PlayButton");
        Assert.IsNotType<NextGameScreen>(Stack.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Whoever_has_lost_too_often_to_keep_his_job_is_told_before_he_plays_on()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Season.IsChallengeMode = true;
        SportsTeamStats record = Season.GetTeamStatsById(SampleSeason.Coached.Id)!;
        // The two sides of the limit: with 41 losses the job can still be kept, with 42 it is
        // gone.
        foreach ((int losses, string goal) in new[] { (41, "Win at least half of your games to keep your job"), (42, "Too many losses to keep your job") })
        {
            record.Loses = losses;
            // Opened again in each round, so that the goal is worked out from the losses just set.
            await HubRun.Open(run);
            Assert.Contains(ScreenRun.FindButtons(Stack.CurrentScreen!), button => goal.Equals(button.Content));
        }
    }

    [AvaloniaFact]
    public async Task An_ending_contract_is_two_clicks_from_the_talks()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToDraftClick(Season);
        BasketballTeam team = SampleSeason.Coached;
        BasketballPlayer drafted = team.ListPlayers[0];
        // One season left as for the two below, but in the minor team's kind of contract: such a
        // player must not be listed as ending.
        drafted.CurrentContract = new SportsContract(1, 0, false, isMinorTeam: true);
        // Two ending contracts, so that the hub has to ask which player is meant.
        team.ListPlayers[1].CurrentContract = new SportsContract(1, 5, false, false);
        team.ListPlayers[2].CurrentContract = new SportsContract(1, 5, false, false);
        team.ListPlayers.ForEach(player => player.AddOrRemoveMorale(100));
        await HubRun.Open(run);
        Assert.DoesNotContain(drafted, CoachsDesk.ListEndingContracts(Season, team));

        // Found by the screen it leads to, not by its text. Single also proves that there is just
        // one such call.
        await run.Click(ScreenRun.FindButtons(Stack.CurrentScreen!).Single(button => button.DataContext is HubCall { Screen: var place } && place == typeof(ContractOfferScreen)));
        RowList players = DialogLayer.Instance.GetVisualDescendants().OfType<RowList>().Single();
        await run.Click(players.ContainerFromIndex(0)!);

        await run.WaitFor<ContractOfferScreen>();

        // When only somebody in the minor team is left, nobody has to be chosen.
        BasketballPlayer prospect = team.ListPlayers[1];
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.AddPlayerToMinorTeam(team, prospect);
        // Must follow the move to the minor team: the long contracts go to whoever is still in
        // ListPlayers, and the prospect has to keep his ending one.
        team.ListPlayers.ForEach(player => player.CurrentContract = new SportsContract(3, 5, false, false));
        await HubRun.Open(run);
        await run.Click(ScreenRun.FindButtons(Stack.CurrentScreen!).Single(button => button.DataContext is HubCall { Screen: var place } && place == typeof(ContractOfferScreen)));
        await run.WaitFor<ContractOfferScreen>();
        await run.Press("ValidateButton");
        // The talks opened without a list, so the offer on the prospect shows that the hub chose
        // the right player.
        Assert.NotNull(prospect.GetContractOfferedByTeam(team.Id));
    }

    [AvaloniaFact]
    public async Task The_daily_bonus_is_collected_here_once()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { CanPlayMpMode = false });
        // The career needs some days behind it: without them there is no bonus, as the next test
        // shows.
        SampleSeason.PlayDay();
        SampleSeason.PlayDay();
        DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus = 0;
        await HubRun.Open(run);
        // Read after the hub has opened, so that the 100 points can come from the button alone.
        int points = SampleSeason.Coached.TrainingPoints;

        await run.Press("DailyBonusButton");
        Assert.Equal(points + 100, SampleSeason.Coached.TrainingPoints);
        Assert.IsType<DailyBonusView>(DialogLayer.Instance.Top);

        run.PressKey(Key.Escape);
        // The button may be gone or merely hidden; both count as collected.
        Assert.DoesNotContain(Stack.CurrentScreen!.GetVisualDescendants().OfType<Button>(), button => button is { Name: "DailyBonusButton", IsEffectivelyVisible: true });
    }

    [AvaloniaFact]
    public async Task A_career_of_two_days_has_no_daily_bonus_by_any_way()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { CanPlayMpMode = false });
        // The same value as in the test before, so that only the short career can be the reason
        // for the missing bonus.
        DataContainer.Instance.GetGlobalPlayerProfile().LastDailyBonus = 0;
        await HubRun.Open(run);

        await run.Press("TrainingPointsButton");

        IEnumerable<string?> ways = DialogLayer.Instance.GetVisualDescendants().OfType<TrainingChecklistCell>().Select(cell => cell.Title.Text);
        // Without this the next check would also pass on an empty list, for instance if the dialog
        // hadn't opened.
        Assert.NotEmpty(ways);
        Assert.DoesNotContain("Daily bonus", ways);
    }

    [AvaloniaFact]
    public async Task Escape_stays_on_the_hub_and_Enter_plays()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);

        // The hub is where the coach is at home: there is nothing behind it to go back to.
        run.PressKey(Key.Escape);
        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);

        run.PressKey(Key.Enter);
        await run.Rest();
        Assert.IsNotType<NextGameScreen>(Stack.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Two_clicks_take_the_coach_from_one_game_to_the_next()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        await HubRun.Open(run);
        int day = season.CurrentDay;

        await run.Press("ResultButton");
        await run.WaitFor<GameScoreScreen>();
        Assert.True(season.GetTodayTeamGameScore(SampleSeason.Coached.Id)!.HasBeenPlayed());
        await run.Press("ContinueButton");
        await run.WaitFor<NextGameScreen>();
        // The hub is on the screen before the day is closed, hence the wait for the day itself.
        await run.WaitUntil(() => season.CurrentDay > day);
    }

    /// <summary>The step that books it can't be decided, as on a full disk, and the career is loaded again.</summary>
    [AvaloniaFact]
    public async Task What_a_match_did_for_the_challenges_waits_with_it_when_it_can_not_be_booked()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        // The goal is far above the score of one match and the end a day away, so the challenge is
        // still running when its progress is read.
        Challenge points = new() { Id = "points", Type = ChallengeModel.ChallengeType.SCORE_POINTS, ValueToAchieve = 1000, EndChallengeTs = TimeUtils.GetCurrentTimestamp() + TimeUtils.DayMilliseconds, IsDaily = true };
        ChallengesEngine.GetInstance().ListChallenges.Add(points);
        // Saved at once, because the career is loaded again after the failure and would otherwise
        // come back without this challenge.
        ChallengesEngine.GetInstance().SaveChallengesSync();
        DataSaver saver = (DataSaver)DataContainer.Instance.DataSaver;
        string blocked = SaveManager.DetermineSavePath(saver.GetFolderName(true)).TrimEnd('/') + ".journal.tmp";
        // A folder stands where the journal wants to write its temporary file. No file can be
        // created under that name, so the booking fails as on a full disk.
        Directory.CreateDirectory(blocked);

        await run.Press("ResultButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is ConfirmPopup);
        BasketballGame match = BasketballDataContainer.Instance.GetCurrentGame()!;
        // Searched by id, since points may no longer be the object in the list after loading. The
        // progress must equal the score of this match, neither lost nor counted twice.
        Assert.Equal(match.GetTeamScore(SampleSeason.Coached.Id), ChallengesEngine.GetInstance().ListChallenges.Find(known => known.Id == points.Id)!.Progress);

        // The way has to be free before the popup is confirmed, or the second try would fail like
        // the first.
        Directory.Delete(blocked);
        ((ConfirmPopup)DialogLayer.Instance.Top!).OnConfirmClick();
        await run.WaitFor<GameScoreScreen>();
    }

    [AvaloniaFact]
    public async Task Whoever_comes_to_play_answers_first_what_has_happened_to_him()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Career.Coach.OpenEventId = "two_drill";

        // Asks for the game right on arrival, as if Play had been pressed. The open event has to
        // come first and keep the coach on the hub.
        Stack.SwitchTo<NextGameScreen>(new NextGameArgs(ShouldTriggerPlayGameClick: true));
        await run.Rest();

        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
        Assert.IsType<RandomEventView>(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public async Task Hub_leads_from_an_injured_starter_to_the_lineup()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleSeason.Coached.ListPlayers[0].InjuryDays = 5;
        await HubRun.Open(run);

        await run.Press("InjuryButton");
        await run.WaitFor<LineupScreen>();
    }

    [AvaloniaFact]
    public async Task Hub_tells_when_who_was_hurt_can_start_again()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        Season.AreInjuriesEnabled = true;
        team.OrganizePositions();
        // Picked after the positions have been organized and kept as an object, so that organizing
        // again with him hurt doesn't change who is meant.
        BasketballPlayer starter = team.ListPlayers[0];
        starter.InjuryDays = 1;
        team.OrganizePositions();
        await HubRun.Open(run);
        // One day of injury is left and the lineup already does without him, so there is nothing
        // to tell yet.
        Assert.False(FindNotice().IsVisible);

        starter.InjuryDays = 0;
        await HubRun.Open(run);
        Assert.True(FindNotice().IsVisible);
        Assert.Contains(starter.Name, (string)FindNotice().Content!, StringComparison.Ordinal);

        // Single demands that the button exists even without a notice; the tests above therefore
        // ask whether it is visible.
        static Button FindNotice() => Stack.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "InjuryButton");
    }

    [AvaloniaFact]
    public async Task A_screen_that_closes_can_ask_for_the_game()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        Stack.LoadScreen<CoachScheduleScreen>(true);
        await run.Rest();

        // The arguments go to the screen below, so the hub starts the game as soon as the schedule
        // has closed.
        Stack.GoBack(true, new NextGameArgs(ShouldTriggerPlayGameClick: true));
        await run.Rest();

        Assert.IsNotType<NextGameScreen>(Stack.CurrentScreen);
        // The hub and the screen of the game: the closed schedule must not stay as a third.
        Assert.Equal(2, Stack.Children.OfType<AbstractScreen>().Count());
    }

    [AvaloniaFact]
    public async Task An_open_offer_stands_on_the_calendar_and_leads_to_the_player()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Summer.Start(Season, SampleSeason.Coached.Id);
        // From another club, since the offer is to come from the coach's team, whose id stands in
        // the contract below.
        BasketballPlayer player = Season.ListTeams.Find(team => team != SampleSeason.Coached)!.ListPlayers[0];
        player.ListOfferedContract.Add(new SportsContract(2, 5, false, false, SampleSeason.Coached.Id, 0));
        await HubRun.Open(run);

        // The entry is known by the name it gives to screen readers. Buttons without one yield
        // null and are passed over.
        await run.Click(ScreenRun.FindButtons(Stack.CurrentScreen!).Single(button => AutomationProperties.GetName(button)?.StartsWith(player.Name, StringComparison.Ordinal) == true));

        Assert.Equal("SCREEN_PLAYER_DETAILS", Stack.CurrentScreen!.GetScreenNameForAnalytics());
    }

    [AvaloniaFact]
    public async Task A_franchise_player_wakes_up_on_his_next_match_day()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsMyFranchisePlayerMode = true });
        SampleFranchisePlayer.Begin();
        // Starts in summer, so that the hub has days to pass over before the next match.
        Summer.Start(Season, SampleSeason.Coached.Id);

        await HubRun.Open(run);

        Assert.False(Season.IsOffseason);
        Assert.Equal(CoachsCalendar.Step.Match, CoachsCalendar.GetNextStep(Season));
    }

    [AvaloniaFact]
    public async Task Achievements_wait_while_days_pass()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AchievementsEngine achievements = AchievementsEngine.GetInstance();
        // Two are queued: opening the hub takes the first, and the second shows whether the queue
        // waits.
        achievements.ListAchievementsToUnlock.AddRange(achievements.Achievements.ListAchievements.Take(2).Select(achievement => achievement.Id));
        await HubRun.Open(run);
        Panel banners = ((Control)Stack.CurrentScreen!).GetVisualDescendants().OfType<UnlockedAchievementView>().Single().GetVisualParent<Panel>()!;

        // While this work lasts, an emptied panel must not fetch the next banner, although there
        // is room for it.
        using (GameWorld.Current.BeginWork())
        {
            banners.Children.Clear();
            run.Settle();
            Assert.Empty(banners.Children);
        }

        // Still the second one. It leaves the queue only when the hub opens again after the work
        // has ended.
        Assert.Single(achievements.ListAchievementsToUnlock);
        await HubRun.Open(run);
        Assert.Empty(achievements.ListAchievementsToUnlock);
    }
}
