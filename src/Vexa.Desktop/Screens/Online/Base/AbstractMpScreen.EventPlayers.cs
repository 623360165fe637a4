namespace Vexa.Desktop.Screens.Online;

/// <summary>Event players are signed for the money of a mode: what is paid is delivered, at the latest when the career is opened again.</summary>
public abstract partial class AbstractMpScreen
{
    /// <param name="player">Whom the coach wants.</param>
    /// <param name="shownName">As the shop calls him.</param>
    /// <param name="price">In the mode's money.</param>
    /// <param name="money">What the coach has of it.</param>
    /// <param name="request">That of the shop.</param>
    /// <returns>Whether he has joined the team; if not, the coach knows why or has changed his mind.</returns>
    protected async Task<bool> Sign(MpEventPlayer player, string shownName, int price, int money, EventPlayerRequest request)
    {
        if (money < price)
        {
            Toast(GetString("mp_live_shop_confirm_error"));
            return false;
        }

        if (HasGameInProgress())
        {
            Toast(GetString("stadium_error_game_progress", CoachTeam));
            return false;
        }

        if (!await new ConfirmPopup(shownName, GetString("mp_live_shop_confirm_hint", shownName, Figures.Grouped(price)), GetString("mp_live_shop_not_now"), GetString("mp_live_shop_sign")).Show())
        {
            return false;
        }

        bool? isSigned = null;
        await BusyOverlay.Instance.Run(GetString("mp_live_shop_confirm_loading", player.Name), async _ => isSigned = await SendAndLook(request));
        if (isSigned == false)
        {
            DisplayMpError(request.Answer, "mp_live_shop_refused");
            return false;
        }

        if (isSigned is null)
        {
            Toast(GetString("mp_live_shop_buy_error", player.Name));
            return false;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        if (request.NewPlayerId is { } newPlayerId)
        {
            Welcome(newPlayerId);
        }
        else
        {
            Toast(GetString("mp_live_shop_buy_success", player.Name));
        }

        return true;
    }
}
