namespace Vexa.Game.Sports;

/// <summary>A proposed trade between two clubs.</summary>
[SavedRecord]
public class TradeOffer
{
    public string Id = RandomExtension.GenerateId();
    public string ProposingTeamId { get; private set; } = "";
    public string SecondTeamId { get; private set; } = "";
    public List<string> ListProposingTeamPlayersId { get; private set; } = [];
    public List<string> ListWantedPlayersId { get; private set; } = [];
    public bool ProposingTeamOffersPick { get; private set; }
    public bool SecondTeamOffersPick { get; private set; }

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
        ProposingTeamId = proposingTeamId;
        SecondTeamId = secondTeamId;
        ListProposingTeamPlayersId = listProposingTeamPlayersId;
        ListWantedPlayersId = listWantedPlayersId;
        ProposingTeamOffersPick = proposingTeamOffersPick;
        SecondTeamOffersPick = secondTeamOffersPick;
    }

    /// <summary>The same for two offers of the same players, so that the coach gets an offer only once a season.</summary>
    public string GetOfferHash() => string.Join('-', ListProposingTeamPlayersId) + string.Join('-', ListWantedPlayersId);
}
