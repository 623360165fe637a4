/*
 * Checks a purchase that starts from a link and a gift that is offered on the hub. Both tests set
 * up the shared coach profile first, then answer the dialogs by button position: the last button
 * accepts, the first one declines or closes. Credits, purchases and training points are read back
 * from the profile and the team to see what an answer did.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Shop;

public sealed class ShopScreenTests
{
    private static PlayerProfile Coach => DataContainer.Instance.GetPlayer()!;

    [AvaloniaFact]
    public async Task A_link_leads_to_its_product_which_arrives_after_one_question()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The purchase leaves 1 of 41 credits, so the product costs 40 and a second one is out of
        // reach.
        Coach.StoreCredits = 41;
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<ShopScreen>(true, new ShopArgs(IapCatalog.LegendaryPlayerId));
        run.Settle();
        // Noted before the purchase, since the player at the head of the queue is the one who has
        // to arrive.
        string next = Legends.ListQueue(BasketballDataContainer.Instance.GetSeason()!, Coach)[0].Name;
        // No product was clicked: the argument alone made the shop ask its question.
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).Last());
        PlayerArrivalScreen arrival = await run.WaitFor<PlayerArrivalScreen>();
        Assert.Contains(arrival.GetVisualDescendants().OfType<TextBlock>(), text => text.Text == next);
        Assert.Equal((1, 1), (Coach.StoreCredits, Coach.PurchasesMade));

        // Back in the shop nothing is bought by itself, and what is too dear can't be.
        ScreenManager.Instance.GoBack(true);
        run.Settle();
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<ProductCell>().First());
        // A product that can't be paid for gets a dialog with a single button, so there is nothing
        // to accept with.
        Assert.Single(ScreenRun.FindButtons(DialogLayer.Instance));
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance)[0]);
        Assert.Equal(1, Coach.PurchasesMade);
    }

    [AvaloniaFact]
    public async Task The_welcome_gift_waits_on_the_hub_until_it_is_taken()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Coach.InitFirstSaveShoppingProfile();
        Coach.SeasonsCount = 2;
        NextGameScreen hub = run.Open<NextGameScreen>();
        int points = Coached.TrainingPoints;
        await run.Click(ScreenRun.FindButtons(hub.GetVisualDescendants().OfType<ItemsControl>().Single(panel => panel.Name == "CallPanel"))[0]);
        // Declining leaves the points as they were, and the same entry has to be there for the
        // second try.
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).First());
        Assert.Equal(points, Coached.TrainingPoints);

        await run.Click(ScreenRun.FindButtons(hub.GetVisualDescendants().OfType<ItemsControl>().Single(panel => panel.Name == "CallPanel"))[0]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).Last());
        Assert.Equal(points + FirstOffers.WelcomePoints, Coached.TrainingPoints);
    }

    private static BasketballTeam Coached => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(Coach.TeamId)!;
}
