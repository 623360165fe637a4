namespace Vexa.Game.Sports;

/// <summary>A proposed trade between two clubs.</summary>
[SavedRecord]
public class TradeOffer
{
    public string id = RandomExtension.GenerateId();
    public string proposingTeamId { get; private set; } = "";
    public string secondTeamId { get; private set; } = "";
    public List<string> listProposingTeamPlayersId { get; private set; } = [];
    public List<string> listWantedPlayersId { get; private set; } = [];
    public bool proposingTeamOffersPick { get; private set; }
    public bool secondTeamOffersPick { get; private set; }

    /// <summary>For reading a stored offer.</summary>
    public TradeOffer()
    {
    }

    public TradeOffer(
        string proposingTeamId,
        string secondTeamId,
        List<string> listProposingTeamPlayersId,
        List<string> listWantedPlayersId,
        bool proposingTeamOffersPick,
        bool secondTeamOffersPick)
    {
        this.proposingTeamId = proposingTeamId;
        this.secondTeamId = secondTeamId;
        this.listProposingTeamPlayersId = listProposingTeamPlayersId;
        this.listWantedPlayersId = listWantedPlayersId;
        this.proposingTeamOffersPick = proposingTeamOffersPick;
        this.secondTeamOffersPick = secondTeamOffersPick;
    }

    /// <summary>The same for two offers of the same players, so that the coach gets an offer only once a season.</summary>
    public string GetOfferHash() => string.Join('-', listProposingTeamPlayersId) + string.Join('-', listWantedPlayersId);
}
