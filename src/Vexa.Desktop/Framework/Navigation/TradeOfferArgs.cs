namespace Vexa.Desktop.Framework;

/// <summary>An offer to review, or a club to make one to.</summary>
public sealed class TradeOfferArgs : INavigationArgs
{
    public TradeOfferArgs(TradeOffer tradeOffer) => TradeOffer = tradeOffer;

    public TradeOfferArgs(string teamId) => TeamId = teamId;

    public TradeOffer? TradeOffer { get; }

    public string? TeamId { get; }
}
