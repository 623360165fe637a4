/*
 * Finds an offer for the coach, words it as a call for the hub, and carries out his answer.
 * FindOffer picks the step and Describe builds the call, which keeps the step in its Offer.
 * OpenOffer asks the coach, closes the offer, draws the hub again, and then goes where the step
 * leads.
 */
using Material.Icons;
using Step = Vexa.Game.Core.ShoppingPlayerProfile.FanhoodStep;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The offers for new coaches. They wait among the other calls, and none opens by itself.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>
    /// The online offer is passed over while CanPlayMp refuses. Without a profile there is no
    /// offer.
    /// </summary>
    private HubCall? FindOffer(BasketballSeason current) =>
        PlayerProfile is { } coach && FirstOffers.Find(current, coach, step => step != Step.MP_OFFER || CanPlayMp(current, true)) is { } offer
            ? Describe(offer)
            : null;

    /// <summary>
    /// A step without a case of its own, such as STARTER_PACK, is worded as a visit to the shop.
    /// </summary>
    private HubCall Describe(Step step) => step switch
    {
        Step.TP_WELCOME => new(MaterialIconKind.GiftOutline, GetString("hub_welcome"), GetString("challenge_reward_formatter_training", FirstOffers.WelcomePoints), typeof(NextGameScreen)) { Offer = step },
        Step.FAN_CLUB_OFFER => new(MaterialIconKind.BullhornOutline, GetString("hub_fan_club"), GetString("hub_fan_club_text"), typeof(PersonaCreatorScreen)) { Offer = step },
        Step.MP_OFFER => new(MaterialIconKind.Earth, GetString("nav_online"), GetString("hub_online_text"), typeof(MpLoginScreen)) { Offer = step },
        _ => new(MaterialIconKind.StorefrontOutline, GetString("nav_shop"), GetString("hub_shop_text"), typeof(ShopScreen)) { Offer = step },
    };

    private async void OpenOffer(Step step, HubCall call)
    {
        if (Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } coach)
        {
            return;
        }

        // The starter pack has no popup and counts as wanted. A null from the popup is no answer:
        // the method ends before Close, and the offer stays open.
        if ((step == Step.STARTER_PACK ? true : await new ShoppingOffersPopup(team, step).Show()) is not { } isWanted)
        {
            return;
        }

        // A no closes the offer as a yes does. It is closed before the redraw, which would
        // otherwise still count it as open.
        FirstOffers.Close(step, team, coach);
        UpdateUi();
        // The welcome points ask for no yes here. A refused fan club or online offer matches no
        // case, so nothing more happens.
        switch (step)
        {
            case Step.TP_WELCOME:
                SendEvent("EVENT_FANHOOD_START");
                break;
            case Step.FAN_CLUB_OFFER when isWanted:
                SendEvent("EVENT_SHOPPING_NEWSLETTER");
                NavigateToScreen(call.Screen);
                break;
            case Step.MP_OFFER when isWanted:
                SendEvent("EVENT_SHOPPING_MP");
                GoToMpMode(ScreenManager, current, null);
                break;
            case Step.STARTER_PACK:
                SendEvent("EVENT_IAP_STARTER_OFFER");
                OpenShopWithProductId(IapCatalog.StarterPackId, "next_game");
                break;
        }
    }
}
