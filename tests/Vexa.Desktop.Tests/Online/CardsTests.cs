/*
 * Drives the card screens in a headless window and checks what they leave in the cards profile
 * held by StudioCache. A test begins its own ScreenRun, opens a screen, waits until it is ready,
 * and then presses buttons by name or clicks controls found in the visual tree. The profile is
 * fetched anew at each use, so the assertions see what the screens have changed.
 */
using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class CardsTests
{
    private static MpCardsProfile Profile => StudioCache.GetInstance().GetCardsUserProfile();

    [AvaloniaFact]
    public async Task The_day_s_card_comes_out_of_its_pack_and_the_house_plays_a_level()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpCardsMainScreen>();
        await run.Rest();
        await run.Press("FreeCardButton");
        await run.WaitFor<MpCardDetailsScreen>();
        // Both values are read from the cached profile, so a card that is only shown, but not
        // stored, fails here.
        Assert.Equal((16, false), (Profile.ListCards.Count, Profile.CanClaimFreeDailyCard));
        await run.Press("BoxButton");
        await run.WaitFor<MpCardsMainScreen>();
        await run.Press("TowerPlayLevelButton");
        await run.WaitFor<GameScoreScreen>();
        Assert.Equal(4, Profile.TowerEnergy);
    }

    [AvaloniaFact]
    public async Task A_click_on_a_card_of_the_house_opens_the_box_and_the_chosen_one_takes_its_place()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen table = run.Open<MpCardsMainScreen>();
        await run.Rest();
        List<string> before = CardHouse.Open(Profile).MetadataIds;
        // Position serves as the index in MetadataIds and as the number in the control's name: a
        // player with position 2 is sought on Card2 and later at MetadataIds[2].
        int place = Profile.ListPlayers().Find(player => !before.Contains(player.Id))!.Position;
        await run.Click(table.GetVisualDescendants().OfType<PlayerCard>().Single(card => card.Name == $"Card{place}"));
        MpCardCollectionScreen box = await run.WaitFor<MpCardCollectionScreen>();
        // Cards that were in the house before are passed over, since taking one of them wouldn't
        // prove that the place has changed hands.
        PlayerCard other = box.GetVisualDescendants().OfType<PlayerCard>().First(card => !before.Contains(card.Player.Id));
        Assert.Equal(place, other.Player.Position);
        await run.Click(other);
        await run.Press("TakeButton");
        await run.WaitFor<MpCardsMainScreen>();
        Assert.Equal(other.Player.Id, CardHouse.Open(Profile).MetadataIds[place]);
    }

    [AvaloniaFact]
    public async Task A_card_that_a_pass_brings_is_shown_as_it_comes()
    {
        using ScreenRun run = await ScreenRun.Begin();
        INavigationArgs pass = SampleStreet.Ride();
        // The claim is entered before the pass is loaded, so the screen opens with it already in
        // the progression.
        DataContainer.Instance.GetGlobalPlayerProfile().SoloBattlePassProgression!.OnRewardClaimed(1, false);
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<BattlePassScreen>(true, pass);
        await run.WaitFor<BattlePassScreen>();
        await run.Rest();
        PassWindow window = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<PassWindow>()
            .First(window => ScreenRun.FindButtons(window).Count > 0 && window.Children.OfType<SceneView>().Any(thing => thing.Scene == "pass.cards"));
        await run.Click(ScreenRun.FindButtons(window)[0]);
        await run.WaitFor<MpCardDetailsScreen>();
        Assert.Equal(16, Profile.ListCards.Count);
    }

    [AvaloniaFact]
    public async Task A_long_row_of_the_box_can_be_turned_over()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen box = run.Open<MpCardCollectionScreen>();
        // Names are kept instead of controls, so the comparison still holds if the row builds new
        // cards.
        List<string?> first = ListNames();
        await run.Press("MoreCommon");
        Assert.NotEmpty(ListNames().Except(first));
        run.Window.MouseMove(Over("Common"));
        // One notch upwards has to undo the button, with the same names in the same order.
        run.Window.MouseWheel(Over("Common"), new Vector(0, 1));
        run.Settle();
        Assert.Equal(first, ListNames());

        Point Over(string rarity)
        {
            // The mouse needs window coordinates, so a point inside the card is translated from
            // the card's own.
            PlayerCard card = box.GetVisualDescendants().OfType<PlayerCard>().Last(card => card.Player.Rarity.ToString() == rarity);
            return card.TranslatePoint(new Point(card.Bounds.Width / 2, card.Bounds.Height / 3), run.Window)!.Value;
        }

        List<string?> ListNames() => [.. box.GetVisualDescendants().OfType<PlayerCard>().Select(card => card.Name)];
    }
}
