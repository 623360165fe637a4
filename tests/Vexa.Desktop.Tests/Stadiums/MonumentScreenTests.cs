/*
 * Walks the stadium's souvenir pages as a player would: one test builds a monument on the free
 * place and deletes it, the other follows a cup win from the inbox to a banner and then to the
 * ring collection. Both begin with a career from ScreenRun and check the StadiumEngine container
 * as well as the pages. After a press that changes the page, the test waits for the new screen
 * before it presses again.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class MonumentScreenTests
{
    [AvaloniaFact]
    public async Task A_trophy_becomes_a_monument_on_the_free_place_and_can_be_taken_down_again()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<StadiumSouvenirsScreen>();
        // The list is fetched once and counted again after building and deleting, so the test
        // needs the container's live list; a snapshot would keep its first count.
        List<StadiumSouvenir> monuments = StadiumEngine.GetInstance().StadiumContainer.GetListSouvenirs();
        int count = monuments.Count;

        await run.Press("FreePlace");
        await run.WaitFor<StadiumCreateSouvenirScreen>();
        await run.Press("BuildButton");

        // The square is full now.
        StadiumSouvenirsScreen walk = await run.WaitFor<StadiumSouvenirsScreen>();
        Assert.Equal(count + 1, monuments.Count);
        Assert.DoesNotContain(Find<Button>(walk), button => button.Name == "FreePlace");

        await run.Click(Find<SouvenirMonumentCell>(walk).Last());
        await run.WaitFor<StadiumSouvenirDetailsScreen>();
        await run.Press("DeleteButton");
        // Escape has to answer the question with no, which leaves count + 1 monuments. Only the
        // second question is confirmed, through its button with the danger class.
        run.PressKey(Avalonia.Input.Key.Escape);
        Assert.Equal(count + 1, monuments.Count);
        await run.Press("DeleteButton");
        await run.Click(Find<Button>(DialogLayer.Instance).Last(button => button.Classes.Contains("danger")));
        await run.WaitFor<StadiumSouvenirsScreen>();
        Assert.Equal(count, monuments.Count);
    }

    [AvaloniaFact]
    public async Task The_ring_comes_with_a_banner_and_afterwards_leads_to_the_others()
    {
        using ScreenRun run = await ScreenRun.Begin();
        IStadiumContainer arenas = StadiumEngine.GetInstance().StadiumContainer;
        arenas.GetStadiumByTeamId(SampleSeason.Coached.Id).AddMoney(10_000, false);
        // The win is reported directly, so no cup has to be played before the inbox offers its
        // ActionButton.
        BasketballDataContainer.Instance.GetSeason()!.OnCupWon();

        run.Open<InboxScreen>(args: null);
        await run.Press("ActionButton");
        await run.WaitFor<StadiumCreateSouvenirScreen>();
        await run.Press("BuildButton");
        await run.WaitFor<InboxScreen>();
        Assert.Equal((Souvenir.SouvenirType.CUP, StadiumSouvenir.SouvenirMonumentType.Banner), (arenas.GetListSouvenirs()[^1].SouvenirType, arenas.GetListSouvenirs()[^1].MonumentType));

        // The same ActionButton is pressed again, and with the banner built it has to lead to the
        // collection instead of the building page.
        run.Open<InboxScreen>(args: null);
        await run.Press("ActionButton");
        await run.WaitFor<CollectableRingsScreen>();
    }

    private static IEnumerable<T> Find<T>(Avalonia.Visual place) where T : Control => Avalonia.VisualTree.VisualExtensions.GetVisualDescendants(place).OfType<T>();
}
