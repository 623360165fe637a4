/*
 * Drives the draft screen through a window without a display: a whole draft day, favourites and
 * scouts ahead of it, paid looks at prospects, an imported class and a career that merely watches.
 * A test begins a ScreenRun before it touches anything else, because Season, Team and StoredClass
 * look the career up in shared containers at each access. Tests of the draft day itself then
 * advance the season and open the room. DraftRun supplies the mouse work, and a message handler at
 * the end answers downloads from a dictionary.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;

namespace Vexa.Desktop.Tests.Draft;

public sealed class DraftScreenTests
{
    private const int DraftDay = 60;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => SampleSeason.Coached;

    private static BasketballDraftClass StoredClass => DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!;

    [AvaloniaFact]
    public async Task The_draft_day_brings_every_prospect_to_his_team()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToDraftClick(Season);
        await HubRun.Open(run);
        Assert.Equal(DraftDay, Season.CurrentDay);
        // With the second pick given away the coach chooses once, which is what Assert.Single on
        // the drafted ids relies on further down.
        Team.SecondPickTeamGivenToId = Season.ListTeams.First(team => team != Team).Id;

        // The program was closed after the first picks.
        BasketballDraftRoom begun = await BasketballDraftRoom.Open(Season);
        List<string> firstPicked = [];
        // Stops after three picks, or sooner if the coach's turn comes, so between none and three
        // ids are known here. That is why the later comparison takes as many rookies as were
        // picked and not a fixed three.
        while (firstPicked.Count < 3 && !begun.IsCoachsTurn)
        {
            firstPicked.Add(begun.PickByComputer().Player!.Id);
        }

        // The room opened above is not handed to the screen, which has to go on from the picks
        // already made.
        List<string> drafted = await DraftRun.Play(run);

        Assert.IsType<NextGameScreen>(ScreenManager.Instance.CurrentScreen);
        // Assert.Single hands back the one id, so the line checks both that the coach was asked
        // once and that his choice reached his team.
        Assert.Contains(Team.ListPlayers, player => player.Id == Assert.Single(drafted));
        List<BasketballPlayer> rookies = [.. Season.ListTeams.SelectMany(team => team.ListPlayers.Where(player => player.DraftingTeamId == team.Id && player.DraftPick > 0)).OrderBy(player => player.DraftPick)];
        // Sorted picks set against 1 to 60 show a gap, a duplicate and a lost prospect alike.
        Assert.Equal(Enumerable.Range(1, 60), rookies.Select(player => player.DraftPick));
        // The list counts from zero: index 30 is pick 31, the first of the second round.
        Assert.Equal((31, 2), (rookies[30].DraftPick, rookies[30].DraftRound));
        Assert.Equal(firstPicked, rookies.Take(firstPicked.Count).Select(player => player.Id));

        // A draft that is over has nothing to open, so the request has to leave the player at the
        // next game.
        ScreenManager.Instance.LoadScreen<DraftScreen>(true);
        await run.Rest();
        Assert.IsType<NextGameScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Enter_alone_drafts_nobody_and_the_keyboard_reaches_the_pick()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToDraftClick(Season);
        Team.SecondPickTeamGivenToId = Season.ListTeams.First(team => team != Team).Id;
        DraftScreen room = run.Open<DraftScreen>();
        await run.Rest();
        // While others pick, Enter moves the draft forward; the number of presses depends on the
        // coach's place in the order.
        while (!room.IsCoachAsked)
        {
            await run.PressEnter();
        }

        run.PressKey(Key.Tab);
        ListBoxItem offered = Assert.IsAssignableFrom<ListBoxItem>(run.Window.FocusManager?.GetFocusedElement());
        Assert.IsType<DraftPlayerRow>(offered.DataContext);
        Assert.Contains(":focus-visible", offered.Classes);

        // Noted before the pick, so that the newcomer can be told from the team's older players
        // afterwards.
        List<string> prospects = [.. StoredClass.ListPlayers.Select(player => player.Id)];
        // Enter on a row opens the details, and four more presses must not get beyond them:
        // drafting needs a deliberate move to the button.
        for (int i = 0; i < 5; i++)
        {
            await run.PressEnter();
        }

        Assert.True(room.IsCoachAsked);
        Assert.IsType<DraftDetailsDialog>(DialogLayer.Instance.Top);
        // The condition itself presses Tab at each check, so the walk ends on the draft button
        // however many controls lie before it.
        await run.WaitUntil(() =>
        {
            run.PressKey(Key.Tab);
            return run.Window.FocusManager?.GetFocusedElement() is Button { Name: "DraftButton" };
        });
        run.PressKey(Key.Enter);
        Assert.False(room.IsCoachAsked);
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != room);
        Assert.Single(Team.ListPlayers, player => prospects.Contains(player.Id));
    }

    [AvaloniaFact]
    public async Task Favourites_wait_for_the_scouts()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen room = run.Open<DraftScreen>();
        await run.Rest();

        // The season has not been advanced to draft day, and here the click puts the prospect
        // among the favourites of the stored class.
        string prospect = await DraftRun.ClickFirst(run, room);
        Assert.Equal([prospect], StoredClass.ListFavoritePlayers);

        run.PressKey(Key.Enter);
        await run.Rest();
        Assert.Empty(StoredClass.ListFavoritePlayers);
    }

    [AvaloniaFact]
    public async Task Who_has_hired_his_scouts_meanwhile_can_ask_them()
    {
        using ScreenRun run = await ScreenRun.Begin();
        DraftScreen room = run.Open<DraftScreen>();
        await run.Rest();
        Button ask = room.Actions.OfType<Button>().Single(button => button.Name == "AutoScoutButton");
        // The button's state and its tip are compared together: while it is disabled the tip gives
        // the reason, and once enabled it must have none.
        Assert.Equal((false, room.GetString("draft_auto_fav_error")), (ask.IsEnabled, ToolTip.GetTip(ask)));

        // The draft screen stays on the stack while the scouts are hired. As the same button
        // object is checked after the return, the screen has to refresh it on coming back.
        room.NavigateToScreen<DraftScoutsScreen>();
        foreach (DraftScouts.ScoutType job in Enum.GetValues<DraftScouts.ScoutType>())
        {
            ScoutingEngine.GetInstance().GetDraftScouts().SetScoutAtJob(new DraftScout(), job);
        }

        ScreenManager.Instance.GoBack(true);
        Assert.Equal((true, null), (ask.IsEnabled, ToolTip.GetTip(ask)));
    }

    [AvaloniaFact]
    public async Task A_look_at_a_prospect_on_draft_day_is_paid_and_kept()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToDraftClick(Season);
        // Adds the difference, so the team owns exactly the price: with a price of 100 and 30
        // points it would gain 70. The purchase must then leave zero.
        Team.AddTrainingPoints(DraftClass.DraftRevealPrice - Team.TrainingPoints);
        // False sorts before true, which puts the coach's team at index 0 and gives it the first
        // place in the order.
        foreach ((int order, BasketballTeam team) in Season.ListTeams.OrderBy(team => team != Team).Index())
        {
            team.DraftOrder = order;
        }

        AbstractScreen room = run.Open<DraftScreen>();
        await run.Rest();

        string prospect = await DraftRun.ClickFirst(run, room);
        Assert.False(DraftRun.FindButtons(DialogLayer.Instance, "DraftButton").Single().IsEnabled, "Nobody is picked before the draft has started.");
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "RevealButton").Single());

        // The career is dropped before the checks, so they read it anew and a look that was not
        // stored would be missed.
        GameWorld.Current.ForgetCareer();
        Assert.Equal([prospect], StoredClass.ListRevealedPlayers);
        Assert.Equal(0, Team.TrainingPoints);
    }

    [AvaloniaFact]
    public async Task A_class_that_somebody_has_made_takes_the_place_of_the_next()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsShortSeason = true });
        // The old file carries no Version. The good one holds an age, a position and a defense out
        // of range and an empty entry, none of which may spoil the import.
        SharedFiles.Instance.Web = new Web(new()
        {
            ["https://shared.example/old.json"] = """{ "ListPlayers": [{ "Name": "Nobody" }] }""",
            ["https://shared.example/class.json"] = """{ "Version": 1, "ListPlayers": [{ "Name": "Quillfeather", "Age": 50, "Position": 9, "Defense": 120, "Potential": 4 }, null] }""",
        });
        AbstractScreen room = run.Open<DraftScreen>();
        await run.Rest();
        await run.Press("PART_More");
        await run.Click(room.Actions.Single(action => action.Name == "ImportButton"));

        // The first two addresses have no entry in the dictionary and the third leads to the file
        // without a Version. After each the dialog must stay open for another try.
        foreach (string useless in (string[])["shared.example/class", "shared.example/missing.json", "shared.example/old.json"])
        {
            await Import(useless);
            Assert.IsType<DraftClassImportDialog>(DialogLayer.Instance.Top);
        }

        await Import("shared.example/class.json");
        Assert.Null(DialogLayer.Instance.Top);
        Assert.IsNotType<DraftScreen>(ScreenManager.Instance.CurrentScreen);
        // One usable player was in the file, so the class has been filled up to its full 75.
        Assert.Equal(75, StoredClass.ListPlayers.Count);
        BasketballPlayer prospect = Assert.Single(StoredClass.ListPlayers, player => player.Name == "Quillfeather");
        // Age 50 is brought down to 40 and position 9 to the centre's, while potential 4 is kept
        // as it came.
        Assert.Equal((40, BasketballPlayer.PositionCenter, 4), (prospect.Age, prospect.Position, prospect.Potential));

        async Task Import(string address)
        {
            DialogLayer.Instance.GetVisualDescendants().OfType<TextBox>().Single(box => box.Name == "AddressInput").Text = address;
            await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "ImportButton").Single());
        }
    }

    [AvaloniaFact]
    public async Task A_franchise_player_looks_on()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await DevMenu.OnAdvanceToDraftClick(Season);
        SampleFranchisePlayer.Begin();
        await HubRun.Open(run);

        // An empty list means that the room never asked for a pick, yet the draft ran to its end.
        Assert.Empty(await DraftRun.Play(run));
        Assert.True(Season.HasDraftedPlayers);
    }

    /// <summary>
    /// Looks the absolute address up as it stands, scheme included, and answers 404 for what the
    /// dictionary lacks; a found file goes out with the default status 200.
    /// </summary>
    private sealed class Web(Dictionary<string, string> files) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(files.TryGetValue(request.RequestUri!.AbsoluteUri, out string? file)
                ? new HttpResponseMessage { Content = new StringContent(file) }
                : new HttpResponseMessage(System.Net.HttpStatusCode.NotFound));
    }
}
