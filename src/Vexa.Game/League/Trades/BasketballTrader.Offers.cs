using System.Globalization;

namespace Vexa.Game.League;

/// <summary>
/// The offers of the computer-led clubs: one player for one, to fill a position at which the proposing club is thin.
/// </summary>
public static partial class BasketballTrader
{
    private const double NeedOfThinPosition = 1;
    private const int CanceledTradeMessageChance = 9;

    /// <summary>
    /// This week's offers, at most one by each club. The coached club makes none; a few clubs turn to it first, and the rest deal among themselves.
    /// </summary>
    public static List<TradeOffer> GenerateTradeOffersBetweenTeams(IReadOnlyList<BasketballTeam> listTeams, string? coachedTeamId, int mostOffersToCoach)
    {
        // By lot: in a fixed order the first clubs of the league would get all the offers.
        List<BasketballTeam> clubs = [.. listTeams];
        clubs.Shuffle();
        List<TradeOffer> offers = [];
        foreach (BasketballTeam team in clubs.Where(club => club.id != coachedTeamId))
        {
            bool isCoachAsked = offers.Count(offer => offer.secondTeamId == coachedTeamId) < mostOffersToCoach;
            IEnumerable<BasketballTeam> others = clubs.SkipWhile(club => club != team).Skip(1)
                .Concat(clubs.TakeWhile(club => club != team))
                .Where(club => isCoachAsked || club.id != coachedTeamId)
                .OrderByDescending(club => club.id == coachedTeamId);
            if (FindOffer(team, others) is { } offer)
            {
                offers.Add(offer);
            }
        }

        return offers;
    }

    /// <summary>Carries out an offer between two computer-led clubs, unless it can't be kept any more.</summary>
    public static void AcceptTrade(BasketballSeason season, TradeOffer offer, BasketballTeam firstTeam, BasketballTeam secondTeam)
    {
        List<BasketballPlayer> given = firstTeam.ListPlayers.FindAll(player => offer.listProposingTeamPlayersId.Contains(player.id));
        List<BasketballPlayer> wanted = secondTeam.ListPlayers.FindAll(player => offer.listWantedPlayersId.Contains(player.id));
        if (given.Count == 0 || wanted.Count == 0)
        {
            Logger.Log("Cancelling the trade!");
            return;
        }

        if (!IsTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, wanted, given))
        {
            if (RandomExtension.RollD100() <= CanceledTradeMessageChance)
            {
                Career.Feed.AddTradeCanceledAiMessage(firstTeam, secondTeam);
            }

            Logger.Log("Cancelling the trade! A team has not enough money!");
            return;
        }

        if (season.Mode.FollowsOnePlayer
            && MyPlayerEngine.GetInstance().GetPlayer() is { } franchisePlayer
            && given.Concat(wanted).Any(player => player.id == franchisePlayer.PlayerId))
        {
            Logger.Log("Cancelling the trade! It involves our franchise player :o");
            return;
        }

        given.ForEach(player => Send(player, firstTeam, secondTeam));
        wanted.ForEach(player => Send(player, secondTeam, firstTeam));
        firstTeam.OrganizePositions();
        secondTeam.OrganizePositions();
        ChronicleTradeOfCoach(firstTeam, secondTeam);
    }

    /// <summary>The computer leads the coach's club too when he is only a player, or away.</summary>
    private static void ChronicleTradeOfCoach(BasketballTeam firstTeam, BasketballTeam secondTeam)
    {
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        if (firstTeam.id == coachTeamId)
        {
            ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, firstTeam.id, secondTeam.id);
        }
        else if (secondTeam.id == coachTeamId)
        {
            ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, secondTeam.id, firstTeam.id);
        }
    }

    private static TradeOffer? FindOffer(BasketballTeam team, IEnumerable<BasketballTeam> others)
    {
        HashSet<int> thinPositions = [.. GetNeeds(team).Where(position => position.Need > NeedOfThinPosition).Select(position => position.Position)];
        return thinPositions.Count == 0
            ? null
            : others.Select(other => FindOffer(team, other, thinPositions)).FirstOrDefault(offer => offer is not null);
    }

    private static TradeOffer? FindOffer(BasketballTeam team, BasketballTeam other, HashSet<int> thinPositions)
    {
        BasketballPlayer? wanted = other.ListPlayers
            .Where(player => thinPositions.Contains(player.Position)
                && player.GetPlayerRating() < MAX_RATING_FOR_TRADE
                && CanBeTraded(player))
            .MaxBy(player => player.GetPlayerRating());
        if (wanted is null)
        {
            return null;
        }

        // The other club gets what it lacks most; anything else would leave both with gaps and crowds.
        int wantedRating = wanted.GetPlayerRating();
        foreach ((int position, _) in GetNeeds(other).OrderByDescending(position => position.Need))
        {
            if (!thinPositions.Contains(position)
                && FindReturn(team, position, wantedRating) is { } given
                && IsTradeAcceptableWithMoneyAndRoster(team, other, [wanted], [given]))
            {
                Logger.Log($"Trade offer generated between {team.city} and {other.city} sending {given.name} against {wanted.name}");
                return new TradeOffer(team.id, other.id, [given.id], [wanted.id], false, false);
            }
        }

        return null;
    }

    /// <summary>Of the players at the position, the one nearest in rating: nobody gives a starter for a substitute while there is another way.</summary>
    private static BasketballPlayer? FindReturn(BasketballTeam team, int position, int wantedRating) => team.ListPlayers
        .Where(player => player.Position == position && IsFairReturn(player, wantedRating))
        .MinBy(player => Math.Abs(player.GetPlayerRating() - wantedRating));

    private static bool IsFairReturn(BasketballPlayer player, int wantedRating)
    {
        int rating = player.GetPlayerRating();
        return rating < MAX_RATING_FOR_TRADE
            && !player.IsInjured()
            && player.currentContract is not { IsScrubContract: true }
            && Math.Abs(rating - wantedRating) < MAX_DIFF_RATING_FOR_TRADE;
    }

    private static IEnumerable<(int Position, double Need)> GetNeeds(BasketballTeam team) =>
        team.listTeamNeeds.Select(need => (int.Parse(need.position, CultureInfo.InvariantCulture), need.need));

    private static void Send(BasketballPlayer player, BasketballTeam from, BasketballTeam to)
    {
        Logger.Log($"{from.city} sending {player.name}");
        Move(player, from, to);
    }
}
