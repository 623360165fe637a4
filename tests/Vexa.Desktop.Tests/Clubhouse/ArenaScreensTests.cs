/*
 * Plays the coach's work on his arena through the headless window: prices, extensions, shops,
 * food, and the street's keyboard control. Tests change the Stadium of the player's team either by
 * clicks or directly, then open StadiumMainScreen or StadiumShopsScreen and compare what is shown
 * with the state. Buttons inside dialogs are found in the DialogLayer through Find and Answer,
 * those on a screen through the run or the screen's visual tree. The last test needs no window and
 * compares the drawings with the shop catalogue.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class ArenaScreensTests
{
    /// <summary>
    /// Fetched by the player's team id at each use, so it needs a begun run and follows the current
    /// game's data.
    /// </summary>
    private static Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId()!);

    [AvaloniaFact]
    public async Task A_coach_sets_prices_builds_a_level_and_names_his_arena()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<StadiumMainScreen>(args: null);
        await run.Press("PricesButton");
        // Takes the first entry in each price list of the dialog. Find returns a finished list, so
        // the selection can't disturb the loop.
        foreach (ListBox levels in Find<ListBox>())
        {
            levels.SelectedIndex = 0;
        }

        await Answer(run, "ValidateButton");
        Assert.True(Stadium.HasCheapPrices);

        // Exactly the price is enough.
        Stadium.AddMoney(Stadium.GetExtensionPrice() - 1 - Stadium.Money, false);
        // The money now stands one below the price, whatever it was before: with a price of 500
        // and 120 in hand, 379 were added.
        await run.Press("UpgradeButton");
        Assert.False(Find<Button>().Single(button => button.Name == "UpgradeValidateButton").IsEnabled);
        // The dialog is closed and opened again, so that its button is judged by the new sum.
        run.PressKey(Key.Escape);
        Stadium.AddMoney(1, false);
        await run.Press("UpgradeButton");
        await Answer(run, "UpgradeValidateButton");
        await run.WaitUntil(() => Stadium.Size == 1);

        // The name typed below has blanks at both ends and the marks !?, and the sign outside has
        // to show it without them.
        await run.Press("RenameButton");
        Find<TextBox>().Single().Text = " Union Bay Pavilion!? ";
        await Answer(run, "SaveButton");
        Assert.Equal("Union Bay Pavilion", ((StadiumMainScreen)ScreenManager.Instance.CurrentScreen!).GetVisualDescendants().OfType<TextBlock>().Single(text => text.Name == "StadiumName").Text);
    }

    [AvaloniaFact]
    public async Task A_coach_builds_cooks_and_opens_the_doors()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen place = run.Open<StadiumMainScreen>(args: null);
        await run.Press("BuildButton");
        // The menu's entries are taken from the button's flyout, not from the screen's tree. The
        // first one leads to the shops.
        Button build = place.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "BuildButton");
        await run.Click(((Panel)((Flyout)build.Flyout!).Content!).Children[0]);
        await run.WaitFor<StadiumShopsScreen>();
        // This is the button of the same name on the shops screen; it starts the work and leads
        // back to the arena.
        await run.Press("BuildButton");
        await run.WaitFor<StadiumMainScreen>();
        Assert.True(Stadium.IsBuilding);

        await run.Press("FoodButton");
        await run.WaitFor<StadiumFoodScreen>();
        await run.Press("AddButton");
        await run.Click(Find<Button>()[0]);
        ScreenManager.Instance.GoBack(true);

        // Closes days until the first attendance is on record. The assertion inside stops the loop
        // at a day that fails, instead of trying on without end.
        while (Stadium.ListSeasonAttendances.Count == 0)
        {
            Assert.Null((await DayClosing.Close(BasketballDataContainer.Instance.GetSeason()!)).Failure);
        }

        // Opened again, because the attendance, the quote and the signs have to come from the
        // state after the game.
        place = run.Open<StadiumMainScreen>(args: null);
        Assert.Contains(place.GetVisualDescendants().OfType<TextBlock>(), text => text.Text == Figures.Grouped(Stadium.ListSeasonAttendances[0]));
        Assert.True(Stadium.FoodFansPoints + Stadium.FoodFamilyPoints > 0);
        // Now that it has opened, a tourist describes it.
        Assert.Contains(place.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.StartsWith('"') == true);
        Assert.Contains(place.GetVisualDescendants().OfType<Button>(), sign => sign.Classes.Contains("sign") && !sign.Classes.Contains("hidden"));
    }

    [AvaloniaFact]
    public async Task Arrow_keys_lead_along_the_street_to_each_price_tag_and_the_next_Tab_past_all_shops()
    {
        using ScreenRun run = await ScreenRun.Begin();
        StadiumShopsScreen street = run.Open<StadiumShopsScreen>(args: null);

        run.PressKey(Key.Tab);
        StadiumShopCell first = FindShop()!;
        run.PressKey(Key.Right);
        StadiumShopCell second = FindShop()!;
        Assert.NotSame(first, second);
        run.PressKey(Key.Down);
        run.PressKey(Key.Space);
        // Space was pressed just once, at the second shop, yet both tags are checked: the first
        // was chosen without it.
        Assert.Equal([first, second], street.GetVisualDescendants().OfType<ToggleButton>().Where(tag => tag.IsChecked == true).Select(tag => tag.FindAncestorOfType<StadiumShopCell>()));
        run.PressKey(Key.Up);
        Assert.Same(second.House, run.Window.FocusManager!.GetFocusedElement());

        run.PressKey(Key.Tab);
        Assert.Null(FindShop());

        // Climbs from the focused element to the shop around it. Null means that the focus is
        // outside the shops.
        StadiumShopCell? FindShop() => (run.Window.FocusManager!.GetFocusedElement() as Visual)?.FindAncestorOfType<StadiumShopCell>();
    }

    [AvaloniaFact]
    public async Task The_crane_names_all_shops_that_were_begun_together()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The plans are kept in a list, so the two names expected below are those of the shops
        // that were ordered.
        List<StadiumShop> plans = [.. ArenaWorks.ListPlans(Stadium, areDecorations: false).Take(2)];
        Assert.True(Stadium.BuildShops(plans, 0));

        StadiumMainScreen place = run.Open<StadiumMainScreen>(args: null);

        // Both names come first, in the order given and closed by a full stop; more text may
        // follow.
        Assert.Contains(place.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.StartsWith($"{plans[0].Name}, {plans[1].Name}.", StringComparison.Ordinal) == true);
    }

    [AvaloniaFact]
    public async Task Only_what_still_has_a_place_is_offered()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Each turn pays in the price before building. The assertion ends the loop if the arena
        // refuses although CanBuildExtension agreed.
        while (Stadium.CanBuildExtension())
        {
            Stadium.AddMoney(Stadium.GetExtensionPrice(), false);
            Assert.True(Stadium.BuildExtension());
        }

        List<StadiumShop> shops = ArenaWorks.ListPlans(Stadium, areDecorations: false);
        // Fills the shop places the size allows and orders the decorations still on offer, so that
        // little is left for the menu.
        Assert.True(Stadium.BuildShops([.. shops.Take(Stadium.GetMaxShopsCount()), .. ArenaWorks.ListPlans(Stadium, areDecorations: true)], 0));
        Stadium.AddGamePlayed("", "");
        Assert.Equal((false, 2), await Look()); // Room for one more shop, and a number to retire.

        Stadium.UnlockExtraSpot();
        // The unlocked spot shows up as free ground, while the menu keeps its two entries.
        Assert.Equal((true, 2), await Look());

        while (Stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots)
        {
            Stadium.UnlockExtraSpot();
        }

        // The range needs at least MaxUnlockableSpots plans left and throws if there are fewer.
        // Once these are built, the free ground is gone and one entry remains.
        Assert.True(Stadium.BuildShops(ArenaWorks.ListPlans(Stadium, areDecorations: false)[..Stadium.MaxUnlockableSpots], 0));
        Stadium.AddGamePlayed("", "");
        Assert.Equal((false, 1), await Look());

        // Opens the screen anew, so that ground and menu reflect the stadium as it is now. The
        // flyout is hidden again before the result is returned, so the next look starts with a
        // closed menu.
        async Task<(bool HasGround, int Entries)> Look()
        {
            AbstractScreen place = run.Open<StadiumMainScreen>(args: null);
            await run.Press("BuildButton");
            Button build = place.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "BuildButton");
            int entries = ((Panel)((Flyout)build.Flyout!).Content!).Children.Count;
            build.Flyout.Hide();
            return (place.GetVisualDescendants().OfType<TextBlock>().Any(text => text.Text == TranslationService.Instance.GetString("stadium_sign_free")), entries);
        }
    }

    [Fact]
    public void Whatever_is_built_can_be_seen()
    {
        PlaceArt plan = PlaceArt.Instance;
        List<StadiumShop> catalogue = GameAssets.Get<StadiumData>().ListShops;
        // Both sides are sorted, so order doesn't matter, but a decoration without a sight fails
        // as much as a sight without a decoration.
        Assert.Equal(catalogue.Where(shop => shop.IsDecoration).Select(shop => shop.Id).Order(), plan.Sights.Keys.Order());
        // Sizes count from 0, hence MaxSize + 1. With 4 shops per size and a largest size of 3, 16
        // places are needed, and 14 stalls would do.
        Assert.True(plan.Stalls.Length + 2 >= Stadium.ShopsPerSize * (Stadium.MaxSize + 1));
        // A scene without layers would draw nothing, so things of these four kinds need at least
        // one.
        Assert.All([.. plan.Sights.Values, .. plan.Spots.Values, .. plan.Scenery, .. plan.Travelers], thing => Assert.NotEmpty(SceneArt.Get(thing.Scene).Layers));
    }

    /// <summary>
    /// Looks in the dialog layer alone, so a button of the same name on the screen behind isn't
    /// hit. Single fails if no such button is visible.
    /// </summary>
    private static Task Answer(ScreenRun run, string name) => run.Click(Find<Button>().Single(button => button.Name == name));

    /// <summary>
    /// IsEffectivelyVisible also looks at the parents, which leaves out controls inside a hidden
    /// dialog.
    /// </summary>
    private static List<T> Find<T>() where T : Control =>
        [.. DialogLayer.Instance.GetVisualDescendants().OfType<T>().Where(control => control.IsEffectivelyVisible)];
}
