namespace Vexa.Game.Sports;

/// <summary>
/// The offers of the computer-led clubs: one player for one, to fill a position at which the proposing club is thin. How far clubs go, each sport says.
/// </summary>
public abstract partial class ClubTrader
{
    private const int CanceledTradeMessageChance = 9;

    private static int CurrentYear => DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1;

    /// <summary>Computer-led clubs neither offer nor want players rated this or more.</summary>
    protected abstract int RatingTooGood { get; }

    /// <summary>A club that needs more at a position looks for somebody.</summary>
    protected abstract double NeedOfThinPosition { get; }

    /// <summary>The two players of an offer are closer than this, so that neither club would regret it.</summary>
    protected abstract int RatingsTooFarApart { get; }

    /// <summary>Whether he may change clubs at all.</summary>
    public static bool CanBeTraded(SportsPlayer player) =>
        !player.IsInjured() && player.CurrentContract is null or { IsScrubContract: false, IsRestrictedByFa: false, IsInternational: false };

    /// <summary>
    /// This week's offers, at most one by each club. The coached club makes none; a few clubs turn to it first, and the rest deal among themselves.
    /// </summary>
    public List<TradeOffer> GenerateTradeOffersBetweenTeams(IReadOnlyList<SportsTeam> listTeams, string? coachedTeamId, int mostOffersToCoach)
    {
        // By lot: in a fixed order the first clubs of the league would get all the offers.
        List<SportsTeam> clubs = [.. listTeams];
        clubs.Shuffle();
        List<TradeOffer> offers = [];
        foreach (SportsTeam team in clubs.Where(club => club.Id != coachedTeamId))
        {
            bool isCoachAsked = offers.Count(offer => offer.SecondTeamId == coachedTeamId) < mostOffersToCoach;
            IEnumerable<SportsTeam> others = clubs.SkipWhile(club => club != team).Skip(1)
                .Concat(clubs.TakeWhile(club => club != team))
                .Where(club => isCoachAsked || club.Id != coachedTeamId)
                .OrderByDescending(club => club.Id == coachedTeamId);
            if (FindOffer(team, others) is { } offer)
            {
                offers.Add(offer);
            }
        }

        return offers;
    }

    /// <summary>Carries out an offer between two computer-led clubs, unless it can't be kept any more.</summary>
    public void AcceptTrade(Season season, TradeOffer offer, SportsTeam firstTeam, SportsTeam secondTeam)
    {
        List<SportsPlayer> given = [.. firstTeam.Players.Where(player => offer.ListProposingTeamPlayersId.Contains(player.Id))];
        List<SportsPlayer> wanted = [.. secondTeam.Players.Where(player => offer.ListWantedPlayersId.Contains(player.Id))];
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
            && given.Concat(wanted).Any(player => player.Id == franchisePlayer.PlayerId))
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

    /// <summary>Whether both clubs can pay everybody after the exchange and still field a team.</summary>
    public bool IsTradeAcceptableWithMoneyAndRoster(
        SportsTeam firstTeam, SportsTeam secondTeam, IReadOnlyList<SportsPlayer> playersSentToFirst, IReadOnlyList<SportsPlayer> playersSentToSecond) =>
        IsTradeAcceptableRegardingRosterSize(firstTeam, playersSentToSecond, playersSentToFirst)
        && IsTradeAcceptableRegardingRosterSize(secondTeam, playersSentToFirst, playersSentToSecond)
        && Trader.IsTradeAcceptableRegardingTeamMoney(firstTeam, playersSentToSecond, playersSentToFirst)
        && Trader.IsTradeAcceptableRegardingTeamMoney(secondTeam, playersSentToFirst, playersSentToSecond);

    public abstract bool IsTradeAcceptableRegardingRosterSize(
        SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers);

    /// <summary>Whom of these a club would like best.</summary>
    protected virtual SportsPlayer? ChooseWanted(SportsTeam owner, IEnumerable<SportsPlayer> candidates) => candidates.MaxBy(player => player.GetPlayerRating());

    /// <summary>The computer leads the coach's club too when he is only a player, or away.</summary>
    private static void ChronicleTradeOfCoach(SportsTeam firstTeam, SportsTeam secondTeam)
    {
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        if (firstTeam.Id == coachTeamId)
        {
            ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, firstTeam.Id, secondTeam.Id);
        }
        else if (secondTeam.Id == coachTeamId)
        {
            ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, secondTeam.Id, firstTeam.Id);
        }
    }

    /// <summary>Whether his club has traded for him this year: then it doesn't pass him on.</summary>
    internal static bool HasJustCome(SportsPlayer player) => player.YearOfLastTrade == CurrentYear;

    private static void Send(SportsPlayer player, SportsTeam from, SportsTeam to)
    {
        Logger.Log($"{from.City} sending {player.Name}");
        player.ListOfferedContract.Clear();
        from.RemoveGivenPlayers([player]);
        to.AddNewPlayer(player);
        player.YearOfLastTrade = CurrentYear;
    }

    private TradeOffer? FindOffer(SportsTeam team, IEnumerable<SportsTeam> others)
    {
        HashSet<string> thinPositions = [.. team.ListTeamNeeds.Where(position => position.Need > NeedOfThinPosition).Select(position => position.Position)];
        return thinPositions.Count == 0
            ? null
            : others.Select(other => FindOffer(team, other, thinPositions)).FirstOrDefault(offer => offer is not null);
    }

    private TradeOffer? FindOffer(SportsTeam team, SportsTeam other, HashSet<string> thinPositions)
    {
        SportsPlayer? wanted = ChooseWanted(other, other.Players.Where(player =>
            thinPositions.Contains(player.GetPositionCode()) && player.GetPlayerRating() < RatingTooGood && CanBeTraded(player) && !HasJustCome(player)
            && team.HasPlaceFor(player)));
        if (wanted is null)
        {
            return null;
        }

        // The other club gets what it lacks most; anything else would leave both with gaps and crowds.
        int wantedRating = wanted.GetPlayerRating();
        foreach ((string position, _) in other.ListTeamNeeds.OrderByDescending(position => position.Need))
        {
            if (!thinPositions.Contains(position)
                && FindReturn(team, other, position, wantedRating) is { } given
                && IsTradeAcceptableWithMoneyAndRoster(team, other, [wanted], [given]))
            {
                Logger.Log($"Trade offer generated between {team.City} and {other.City} sending {given.Name} against {wanted.Name}");
                return new TradeOffer(team.Id, other.Id, [given.Id], [wanted.Id], false, false);
            }
        }

        return null;
    }

    /// <summary>Of the players at the position, the one nearest in rating: nobody gives a starter for a substitute while there is another way.</summary>
    private SportsPlayer? FindReturn(SportsTeam team, SportsTeam other, string position, int wantedRating) => team.Players
        .Where(player => player.GetPositionCode() == position && IsFairReturn(player, wantedRating) && other.HasPlaceFor(player))
        .MinBy(player => Math.Abs(player.GetPlayerRating() - wantedRating));

    private bool IsFairReturn(SportsPlayer player, int wantedRating)
    {
        int rating = player.GetPlayerRating();
        return rating < RatingTooGood
            && !player.IsInjured()
            && !HasJustCome(player)
            && player.CurrentContract is not { IsScrubContract: true }
            && Math.Abs(rating - wantedRating) < RatingsTooFarApart;
    }
}
