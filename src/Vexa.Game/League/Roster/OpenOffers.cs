namespace Vexa.Game.League;

/// <summary>The contracts that the coach's team has on offer at this moment, to see later who has answered.</summary>
public sealed class OpenOffers(BasketballSeason season, BasketballTeam coachTeam)
{
    /// <summary>None where the team bids without a coach, as a franchise player's does.</summary>
    private readonly List<(BasketballPlayer Player, SportsContract Offer)> offers = season.IsLedByComputer(coachTeam) ? [] :
    [
        .. from player in season.GetAllListPlayers()
               .Concat(season.GetFreeAgentsTeam().ListPlayers)
               .Concat(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? [])
           let offer = player.GetContractOfferedByTeam(coachTeam.Id)
           where offer is not null
           select (player, offer),
    ];

    public enum Outcome
    {
        Signed,
        SignedElsewhere,

        /// <summary>He has a better one and waits for more.</summary>
        Outbid,
        Refused,
        Thinking,
    }

    /// <summary>Who still thinks it over is not among them.</summary>
    public List<Answer> ListAnswers() =>
        [.. offers.Where(offer => !offer.Player.ListOfferedContract.Contains(offer.Offer)).Select(offer => MakeAnswer(offer.Player, offer.Offer))];

    /// <summary>Who lets the coach wait.</summary>
    public List<Answer> ListOpen() =>
        [.. offers.Where(offer => offer.Player.ListOfferedContract.Contains(offer.Offer)).Select(offer => new Answer(offer.Player, offer.Offer, Outcome.Thinking, null))];

    private Answer MakeAnswer(BasketballPlayer player, SportsContract offer)
    {
        BasketballTeam? team = season.GetPlayerTeamById(player.Id);
        Outcome outcome = player.NextContract == offer || player.CurrentContract == offer ? Outcome.Signed
            : team is not null && team != coachTeam ? Outcome.SignedElsewhere
            : player.ListOfferedContract.Count > 0 ? Outcome.Outbid
            : Outcome.Refused;
        return new Answer(player, offer, outcome, team);
    }

    /// <param name="Team">Where he plays now.</param>
    public sealed record Answer(BasketballPlayer Player, SportsContract Offer, Outcome Outcome, BasketballTeam? Team);
}
