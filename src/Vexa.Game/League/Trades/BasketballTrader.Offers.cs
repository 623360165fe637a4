/*
 * Connects the basketball league to the trading logic of ClubTrader: the static methods pass their
 * calls on to one shared BasketballClubs, which supplies the league's limits.
 */
namespace Vexa.Game.League;

/// <summary>What the computer-led clubs offer each other and the coach.</summary>
public static partial class BasketballTrader
{
    private static readonly ClubTrader Clubs = new BasketballClubs();

    /// <inheritdoc cref="ClubTrader.GenerateTradeOffersBetweenTeams" />
    public static List<TradeOffer> GenerateTradeOffersBetweenTeams(IReadOnlyList<BasketballTeam> listTeams, string? coachedTeamId, int mostOffersToCoach) =>
        Clubs.GenerateTradeOffersBetweenTeams(listTeams, coachedTeamId, mostOffersToCoach);

    /// <inheritdoc cref="ClubTrader.AcceptTrade" />
    public static void AcceptTrade(BasketballSeason season, TradeOffer offer, BasketballTeam firstTeam, BasketballTeam secondTeam) =>
        Clubs.AcceptTrade(season, offer, firstTeam, secondTeam);

    /// <summary>
    /// Holds no state of its own here, so one instance can serve the searches and roster checks of
    /// BasketballTrader too.
    /// </summary>
    private sealed class BasketballClubs : ClubTrader
    {
        protected override int RatingTooGood => MaxRatingForTrade;

        protected override double NeedOfThinPosition => 1;

        protected override int RatingsTooFarApart => MaxDiffRatingForTrade;

        /// <summary>
        /// Looks at the size after the trade: 12 players who send 3 and receive 1 leave 10, which
        /// is just enough.
        /// </summary>
        public override bool IsTradeAcceptableRegardingRosterSize(
            SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers) =>
            team.Players.Count + listReceivedPlayers.Count - listSentPlayers.Count >= LeastRosterSize;
    }
}
