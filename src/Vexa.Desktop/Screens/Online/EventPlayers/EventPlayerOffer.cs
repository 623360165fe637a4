namespace Vexa.Desktop.Screens.Online;

/// <summary>An event player in a shop, or in the album of all of them.</summary>
/// <param name="Player">Who it is.</param>
/// <param name="Collection">With whom he travels.</param>
/// <param name="Price">In the mode's money; below 1 there is nothing to buy.</param>
/// <param name="IsPromo">The week's own guest, whom everybody knows.</param>
/// <param name="IsOwned">The coach has had him.</param>
public sealed record EventPlayerOffer(MpEventPlayer Player, MpEventPlayers Collection, int Price, bool IsPromo, bool IsOwned)
{
    /// <summary>Some don't say their name until the coach has them.</summary>
    public bool IsHidden => Player.IsSecret && !IsPromo && !IsOwned;

    /// <summary>His name, if he says it.</summary>
    public string ShownName => IsHidden ? TranslationService.Instance.GetString("mp_live_shop_secret") : Player.Name;
}
