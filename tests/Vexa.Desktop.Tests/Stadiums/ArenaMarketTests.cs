/*
 * Plays through the coach's arena: shops, food, events and the chef. Each test opens a screen,
 * presses its buttons and then reads the stadium from the engine to see what was really built,
 * booked or hired. Dialogs are answered by button position through the shared DialogLayer. Money
 * or training points are added wherever a later step has to be paid for.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class ArenaMarketTests
{
    private static Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId()!);

    [AvaloniaFact]
    public async Task A_coach_builds_a_stand_writes_its_dish_on_the_board_and_names_a_band()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<StadiumShopsScreen>(args: null);
        // Nothing was marked, yet one stand is built; Single on the next line fails if there are
        // more or none.
        await run.Press("BuildButton");
        StadiumShop stand = StadiumEngine.GetInstance().GetListStadiumShops(Stadium).Single();

        run.Open<StadiumFoodScreen>(args: null);
        await run.Press("AddButton");
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).First());
        // The dish on the board has to be one that the new stand unlocked.
        Assert.Contains(Stadium.ListFoodItems.Single(), stand.ListUnlockedFoods);

        Stadium.AddMoney(1_000, false);
        StadiumEventsScreen wall = run.Open<StadiumEventsScreen>(args: null);
        await run.Click(wall.GetVisualDescendants().OfType<StadiumEventCell>().First(poster => poster.Event.HasAdvancedCustomization));
        wall.GetVisualDescendants().OfType<TextBox>().Single(field => field.Name == "NameInput").Text = "Tin Cathedral";
        await run.Press("BookButton");
        // Booking may ask more than one question, so the first answer is given until the event
        // stands in the stadium.
        while (Stadium.UpcomingEvent is null)
        {
            await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).First());
        }

        Assert.Equal("Tin Cathedral", Stadium.UpcomingEvent.EventAttractionName);
        Assert.IsNotType<StadiumEventsScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task All_marked_shops_are_built_and_paid_at_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stadium.AddMoney(1_000, false);
        StadiumShopsScreen street = run.Open<StadiumShopsScreen>(args: null);
        List<StadiumShopCell> houses = [.. street.GetVisualDescendants().OfType<StadiumShopCell>()];
        await run.Click(ScreenRun.FindButtons(houses[1])[0]);
        await run.Click(FindTag(houses[2]));
        await run.Click(ScreenRun.FindButtons(houses[0])[0]);
        // The second click on its tag takes this house off the list again, so only houses 1 and 0
        // stay marked.
        await run.Click(FindTag(houses[2]));

        List<StadiumShop> marked = [houses[1].Shop, houses[0].Shop];
        (double money, double price) = (Stadium.Money, ArenaWorks.GetPrice(Stadium, marked));
        await run.Press("BuildButton");
        // Sorts the built shops by their place in the marked list, so the order of building
        // doesn't matter. A shop that wasn't marked gets index -1, comes first and fails the
        // comparison.
        Assert.Equal(marked, StadiumEngine.GetInstance().GetListStadiumShops(Stadium).OrderBy(marked.IndexOf));
        Assert.Equal(money - price, Stadium.Money, 3);

        static Button FindTag(StadiumShopCell house) => house.GetVisualDescendants().OfType<ToggleButton>().Single();
    }

    [AvaloniaFact]
    public async Task Whoever_only_looks_at_a_chef_meets_the_same_five_again()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<StadiumFoodScreen>(args: null);
        await run.Press("ChefButton");
        List<string?> candidates = ReadNames();
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance)[0]);
        await run.WaitFor<StadiumChefScreen>();
        // The dialog has to be gone first, or the wait after going back could be met by the old
        // one.
        await run.WaitUntil(() => ScreenRun.FindButtons(DialogLayer.Instance).Count == 0);

        ScreenManager.Instance.GoBack(true);
        await run.WaitUntil(() => ScreenRun.FindButtons(DialogLayer.Instance).Count > 0);
        Assert.Equal(candidates, ReadNames());
        // Pays for the recruiting below.
        BasketballDataContainer.Instance.GetSeason()!.GetTeamById(Stadium.TeamId)!.AddTrainingPoints(2_000);
        // While the screens still change places, nobody is listening.
        while (ScreenManager.Instance.CurrentScreen is not StadiumChefScreen)
        {
            await run.Click(ScreenRun.FindButtons(DialogLayer.Instance)[0]);
        }

        await run.Press("RecruitButton");
        // The button's name may go on after the chef's, so only its beginning is compared. Entry 0
        // is the candidate who was clicked both times.
        Assert.StartsWith(Stadium.Chef!.GetCompleteName(), candidates[0]);
        Assert.IsType<StadiumFoodScreen>(ScreenManager.Instance.CurrentScreen);

        // Reads the accessible names of the buttons, in the order of the dialog.
        static List<string?> ReadNames() => ScreenRun.FindButtons(DialogLayer.Instance).ConvertAll(Avalonia.Automation.AutomationProperties.GetName);
    }
}
