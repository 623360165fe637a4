/*
 * Walks through the clubhouse and the rooms behind it by clicks in a headless window: the
 * assistants' office, the watch list, trades, and the blacktop outside. Tests prepare the season
 * or the container first, then switch to a screen, which reads that state when it is shown. The
 * ScreenManager tells where a click has led, and the staff or the team's points tell what it has
 * changed. Steps within a test build on each other, since a button can be pressed only on the
 * screen the step before has reached.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class ClubhouseScreenTests
{
    /// <summary>
    /// Read from the engine at each use, so comparisons after a click see the present staff.
    /// </summary>
    private static AssistantCoaches Staff => FrontOfficeEngine.GetInstance().GetCoaches();

    [AvaloniaFact]
    public async Task An_assistant_is_hired_trained_moved_and_replaced()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        await run.Press("FrontOfficeButton");
        await run.WaitFor<FrontOfficeScreen>();
        await run.Press("CoachesButton");
        await run.WaitFor<FrontOfficeCoachesScreen>();
        await run.Press("HelpButton");
        Assert.Contains((await run.WaitFor<HelpScreen>()).GetVisualDescendants().OfType<TextBlock>(), text => text is { Name: "DetailsTitle", Text: "Assistants" });
        // Back from the help, because DEFENSEButton belongs to the coaches' screen.
        ScreenManager.Instance.GoBack(true);
        await run.Press("DEFENSEButton");
        FrontOfficeCoachPickerScreen picker = await run.WaitFor<FrontOfficeCoachPickerScreen>();

        // He reads the third card, but can't pay yet.
        MinorCoach wanted = StaffOffice.GetCandidates()[2];
        // Takes away exactly what the team has, which leaves 0 points whatever the sample season
        // starts with.
        team.AddTrainingPoints(-team.TrainingPoints);
        await Take(wanted);
        Assert.False(Find("HireButton").IsEnabled);
        team.AddTrainingPoints(10_000);
        // He is chosen again after the points were added, so that the hire button is judged by the
        // new sum.
        await Take(wanted);
        await run.Press("HireButton");
        await run.WaitFor<FrontOfficeCoachesScreen>();
        // The two values are compared as one pair: the man in the job and the price paid. A coach
        // who costs 300 has to leave 9,700.
        Assert.Equal((wanted, 10_000 - wanted.GetPrice()), (Staff.DefenseCoach, team.TrainingPoints));

        // The wins are set before his details open. One agreed training then takes him to level 2.
        wanted.Wins = 100;
        await run.Press("DEFENSEButton");
        await run.WaitFor<FrontOfficeCoachDetailsScreen>();
        await run.Press("TrainingButton");
        await run.Click(Answer(last: true));
        Assert.Equal(2, wanted.Level);

        // With somebody beside him, he can change his job; then he makes room for another.
        MinorCoach colleague = StaffOffice.GetCandidates()[0];
        // The colleague is put into the leader's job directly, without picker or price, as he is
        // just needed for the exchange.
        Staff.SetNewLeader(colleague);
        // Leaves the details and enters them again, so that the screen is shown with the colleague
        // in place.
        await run.Press("BackButton");
        await run.Press("DEFENSEButton");
        await run.Press("SwitchButton");
        await run.Click(Dialog().GetVisualDescendants().OfType<Button>().First(button => button.Classes.Contains("menu-item")));
        await run.WaitFor<FrontOfficeCoachesScreen>();
        // The two have changed places; neither job was left empty.
        Assert.Equal((wanted, colleague), (Staff.LeaderCoach, Staff.DefenseCoach));

        await run.Press("LEADERButton");
        await run.Press("FireButton");
        picker = await run.WaitFor<FrontOfficeCoachPickerScreen>();
        // Dismissal only opens the picker. The old leader keeps his job until a successor is
        // hired.
        Assert.Same(wanted, Staff.LeaderCoach);
        // No card is clicked here, so whoever the picker shows by itself is hired.
        await run.Press("HireButton");
        await run.Click(Answer(last: true));
        await run.WaitFor<FrontOfficeCoachesScreen>();
        Assert.NotSame(wanted, Staff.LeaderCoach);
        await run.Press("BackButton");
        await run.WaitFor<FrontOfficeScreen>();

        // The cell's Tag is compared by reference, so it has to hold the very same coach object.
        Task Take(MinorCoach coach) => run.Click(picker.GetVisualDescendants().OfType<MinorTeamCoachCell>().Single(cell => cell.Tag == coach));

        Button Find(string name) => picker.GetVisualDescendants().OfType<Button>().Single(button => button.Name == name);

        // Popups that have closed may still be in the tree, so only open ones count, and the last
        // of them is the topmost.
        GamePopup Dialog() => run.Window.GetVisualDescendants().OfType<GamePopup>().Last(dialog => dialog.IsOpen);

        Button Answer(bool last)
        {
            // Lets the window finish its pending work first, so that the popup just asked for can
            // be found.
            run.Settle();
            List<Button> buttons = [.. Dialog().Buttons.OfType<Button>()];
            return last ? buttons[^1] : buttons[0];
        }
    }

    [AvaloniaFact]
    public async Task Who_is_on_the_watch_list_stays_there_without_a_club()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // A free agent belongs to no club of the league, so his card can't depend on finding him
        // in one.
        BasketballPlayer player = BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam().ListPlayers[0];
        DataContainer.Instance.GetWatchList().Add(player.Id);
        ScreenManager.Instance.SwitchTo<FrontOfficeScreen>();

        await run.Press("WatchListButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is GenericStringPickerPopup);
        run.Settle();
        // One player was added, so Single also checks that the picker offers nobody else.
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!).Single(button => button.Classes.Contains("menu-item")));

        PlayerDetailsScreen card = await run.WaitFor<PlayerDetailsScreen>();
        Assert.Contains(card.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.Contains(player.Name, StringComparison.Ordinal) == true);
    }

    [AvaloniaFact]
    public async Task One_room_is_lit_and_closed_ones_say_why()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != SampleSeason.Coached);
        // An offer from another club, one player for one, is what makes the trades room the one to
        // light up.
        DataContainer.Instance.SaveTradeOffers([new TradeOffer(other.Id, SampleSeason.Coached.Id, [other.ListPlayers[0].Id], [SampleSeason.Coached.ListPlayers[0].Id], false, false)]);
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        run.Settle();

        List<ClubhouseCell> rooms = [.. ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<ClubhouseCell>()];
        // Assert.Single fails if no room or a second one is lit, and otherwise returns the room
        // for the check of its name.
        Assert.Equal("TradesButton", Assert.Single(rooms, room => room.Classes.Contains("lit")).Name);
        // The pattern wants a tip that is a string of at least one character; a missing or empty
        // tip doesn't count as a reason.
        Assert.Contains(rooms, room => room.Name == "DraftButton" && ToolTip.GetTip(room) is string { Length: > 0 });

        await run.Press("LineupButton");
        await run.WaitFor<LineupScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.Press("TradesButton");
        Assert.Equal(nameof(TradesListScreen), ScreenManager.Instance.CurrentScreenName);

        // The hub calls for the same offers, and leads to them, too.
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        run.Settle();
        // The call names TradesScreen, but with an offer waiting the list of trades has to come
        // up, as it did from the clubhouse.
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().First(button => button.DataContext is HubCall call && call.Screen == typeof(TradesScreen)));
        Assert.Equal(nameof(TradesListScreen), ScreenManager.Instance.CurrentScreenName);
    }

    [AvaloniaFact]
    public async Task What_stands_outside_is_a_door_like_its_sign()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        run.Settle();
        // Clicks the drawn scene itself, not a button, and has to arrive at the same kind of
        // place.
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<SceneView>().Single(thing => thing.Scene == "club.blacktop"));
        await run.WaitFor<BlacktopScreen>();
    }
}
