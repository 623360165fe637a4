namespace Vexa.Game.Sports;

/// <summary>
/// What a trade is worth, in any sport. The first team proposes and the second must accept. Each side has a scale of its own:
/// a computer-led club asks for its players by the one, and judges what it is offered by the other, on which only good players count for much.
/// </summary>
public static class Trader
{
    /// <summary>No club gives away a player rated above it.</summary>
    public const int MaxRatingForTrade = 94;

    /// <summary>The balance of a trade that the second team won't even discuss.</summary>
    public const int Refused = 1000;

    private const int BestRatingOfQuickTrade = 86;
    private const int LeastPromiseCounted = 70;
    private const int LeastPromiseOfExtraPlayer = 82;
    private const double PlayerAndPickShare = 0.95;
    private const double ThirdForOneShare = 0.7;
    private const double TradeBlockShare = 0.8;
    private const int TradeBlockPoints = 1;
    private const int WorthOfNobody = -60;
    private const int RookieBonus = 5;
    private const int BestRatingOfPromisingRookie = 91;
    private const int BestRatingWithRookieBonus = 92;
    private const int LeastPickRating = 75;
    private const int FirstCoveted = 85;
    private const double IntermediateShare = 0.9;
    private const int SecondRound = 1;
    private const double DearestFairSalary = 32;
    private const double SalaryNobodyMinds = 8;
    private const double FairShareOfPrice = 1.3;

    /// <summary>
    /// What the second team would lose by the trade; it accepts when this is below 1. Picks count only once the draft order is known,
    /// that is when both positions are 0 or more.
    /// </summary>
    public static int IsTradeAcceptableForSecondTeam(
        SeasonConfig? seasonConfig,
        IReadOnlyList<SportsPlayer> listFirstTeamPlayers,
        IReadOnlyList<SportsPlayer> listSecondTeamPlayers,
        IReadOnlyCollection<string>? secondTeamTradeBlock,
        IReadOnlyList<int>? listFirstTeamPicksGiven,
        IReadOnlyList<int>? listSecondTeamPicksGiven,
        int firstTeamDraftPosition,
        int secondTeamDraftPosition)
    {
        IReadOnlyList<int> firstPicks = listFirstTeamPicksGiven ?? [];
        IReadOnlyList<int> secondPicks = listSecondTeamPicksGiven ?? [];
        if (listFirstTeamPlayers.Count + firstPicks.Count == 0
            || listSecondTeamPlayers.Count + secondPicks.Count == 0
            || FindObjection(listFirstTeamPlayers, listSecondTeamPlayers) is not null)
        {
            return Refused;
        }

        if (secondPicks.Count == 0 && IsClearGain(listFirstTeamPlayers, listSecondTeamPlayers, secondTeamTradeBlock))
        {
            return 0;
        }

        int places = CountPlacesFreed(listSecondTeamPlayers, secondPicks.Count);
        int offered = ListOfferedValues(listFirstTeamPlayers, places, seasonConfig)
            .Select((value, index) => index == 2 && places == 1 ? (value * ThirdForOneShare).TruncateToInt() : value)
            .Sum();
        int asked = GetAskedValue(listSecondTeamPlayers, secondTeamTradeBlock);
        if (listSecondTeamPlayers.Count == 1 && secondPicks.Count == 0 && listFirstTeamPlayers.Count == 1 && firstPicks.Count > 0)
        {
            offered = (offered * PlayerAndPickShare).TruncateToInt();
        }

        if (firstTeamDraftPosition < 0 || secondTeamDraftPosition < 0)
        {
            return asked - offered;
        }

        offered += firstPicks.Sum(round => GetCoachDraftPickValue(firstTeamDraftPosition, round, seasonConfig));
        asked += secondPicks.Sum(round => GetDraftPickValue(secondTeamDraftPosition, round));
        return asked - offered;
    }

    /// <summary>Whether the team can pay everybody after the trade, this season and the next.</summary>
    public static bool IsTradeAcceptableRegardingTeamMoney(
        SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers)
    {
        (double thisSeason, double nextSeason) = GetTeamPayrollWithTrade(team, listReceivedPlayers, listSentPlayers);
        (double thisLimit, double nextLimit) = GetPayrollLimits(team);
        return thisSeason <= thisLimit && nextSeason <= nextLimit;
    }

    /// <summary>What the team may pay after a trade, this season and the next: its budget, or as much as today when it is over it already.</summary>
    public static (double ThisSeason, double NextSeason) GetPayrollLimits(SportsTeam team)
    {
        (double thisSeason, double nextSeason) = GetTeamPayrollWithTrade(team, [], []);
        return (Math.Max(team.TeamMoney, thisSeason), Math.Max(team.TeamMoney, nextSeason));
    }

    public static (double ThisSeason, double NextSeason) GetTeamPayrollWithTrade(
        SportsTeam team, IReadOnlyList<SportsPlayer> listReceivedPlayers, IReadOnlyList<SportsPlayer> listSentPlayers)
    {
        double thisSeason = team.CurrentPayroll;
        double nextSeason = team.NextYearPayroll + team.GetPromisedExtensions(listSentPlayers);
        foreach (SportsPlayer player in listReceivedPlayers)
        {
            thisSeason += player.CurrentContract?.Money ?? 0;
            nextSeason += player.GetNextYearMoneyContract();
        }

        foreach (SportsPlayer player in listSentPlayers)
        {
            thisSeason -= player.CurrentContract?.Money ?? 0;
            nextSeason -= player.GetNextYearMoneyContract();
        }

        // Whoever comes for as much as another leaves changes nothing, not even by the last digit.
        return (Math.Round(thisSeason, 2), Math.Round(nextSeason, 2));
    }

    /// <summary>Why the second team won't even discuss the trade: the key of a text, and the player it is about.</summary>
    public static (string Key, SportsPlayer Player)? FindObjection(IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> asked)
    {
        if (asked.FirstOrDefault(player => player.GetPlayerRating() > MaxRatingForTrade) is { } star)
        {
            return ("trade_objection_star", star);
        }

        if (offered.FirstOrDefault(player => !IsContractFair(player)) is { } dear)
        {
            return ("trade_trade_around_contract_not_fair", dear);
        }

        return asked.FirstOrDefault(player => player.IsLegendary()) is { } legend && !offered.Any(player => player.IsLegendary())
            ? ("trade_objection_legend", legend)
            : null;
    }

    /// <summary>Whether another club would take the player's salary over.</summary>
    public static bool IsContractFair(SportsPlayer player)
    {
        if (player.CurrentContract is { Money: > DearestFairSalary } || player.NextContract is { Money: > DearestFairSalary })
        {
            return false;
        }

        if (player.NextContract is null && player.CurrentContract is null or { Money: <= SalaryNobodyMinds })
        {
            return true;
        }

        double salary = (player.NextContract ?? player.CurrentContract)?.Money ?? 0;
        return salary <= FairShareOfPrice * player.GetPlayerPriceForTrade();
    }

    /// <summary>What a computer-led club asks for its player; a rookie counts as what he may soon be.</summary>
    public static int GetPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock)
    {
        int rating = player.GetPlayerRating();
        if (player.PlayerLevel == SportsPlayer.PlayerLevelRookie && rating <= BestRatingOfPromisingRookie)
        {
            rating = Math.Min(rating + RookieBonus, BestRatingWithRookieBonus);
        }

        return GetTradeValueFromRating(rating, isOnTradeBlock);
    }

    public static int GetTradeValueFromRating(int rating, bool isOnTradeBlock) => GetTradeValue(rating, WorthOfNobody, isOnTradeBlock);

    /// <param name="worthOfNobody">Where the sport's curve begins.</param>
    public static int GetTradeValue(int rating, double worthOfNobody, bool isOnTradeBlock)
    {
        double value = 0.0424 * rating * rating - 0.6182 * rating + worthOfNobody;
        return (isOnTradeBlock ? TradeBlockShare * value : value).TruncateToInt();
    }

    /// <summary>What a computer-led club asks for its pick; the round counts from 0.</summary>
    public static int GetDraftPickValue(int draftPosition, int round)
    {
        int rating = (round == SecondRound ? 82 : 90) - draftPosition / 2;
        return GetTradeValueFromRating(Math.Max(rating, LeastPickRating), false);
    }

    /// <summary>What the player is worth when the proposing team offers him.</summary>
    public static int GetCoachPlayerTradeRating(SportsPlayer player, SeasonConfig? seasonConfig) =>
        GetCoachTradeValueFromRating(player.GetPlayerRating(), player.Potential, seasonConfig);

    /// <summary>
    /// Rating and potential together make a player coveted, and then his rating alone sets the price. As that curve starts low,
    /// he is never worth less than with a little less potential.
    /// </summary>
    public static int GetCoachTradeValueFromRating(double rating, int potential, SeasonConfig? seasonConfig)
    {
        double promise = rating + potential;
        if (promise < FirstCoveted)
        {
            return promise.TruncateToInt();
        }

        int value = (0.0794 * rating * rating * rating - 21.429 * rating * rating + 1936.6 * rating - 58429).TruncateToInt();
        if (seasonConfig?.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate)
        {
            value = (value * IntermediateShare).TruncateToInt();
        }

        return Math.Max(value, promise.TruncateToInt());
    }

    public static int GetCoachDraftPickValue(int draftPosition, int round, SeasonConfig? seasonConfig) =>
        GetCoachTradeValueFromRating((round == SecondRound ? 70 : 85) - draftPosition, 2 - round, seasonConfig);

    /// <summary>
    /// For its ordinary players, a club takes a better one without counting, unless the others offered are too weak. Only as many of them
    /// count as it would lose: a heap of substitutes is no reason to give a good player away. Whom it would rather do without, it lets go for
    /// somebody just as good.
    /// </summary>
    internal static bool IsClearGain(
        IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> asked, IReadOnlyCollection<string>? tradeBlock)
    {
        if (offered.Count == 0 || asked.Count == 0 || asked.Max(player => player.GetPlayerRating()) > BestRatingOfQuickTrade)
        {
            return false;
        }

        int[] lost = [.. asked.Select(player => player.GetPlayerRating() - (tradeBlock?.Contains(player.Id) == true ? TradeBlockPoints : 0)).OrderDescending()];
        int[] won = [.. offered.Select(GetPromise).OrderDescending()];

        // The best must be worth it without the others, too: else the club would agree to give two players, but not one of them.
        return offered.Max(player => player.GetPlayerRating()) > lost[0]
            && Enumerable.Range(1, lost.Length).All(count => won.Take(count).Sum() > lost.Take(count).Sum());
    }

    /// <summary>Whoever didn't play leaves no place to fill.</summary>
    internal static int CountPlacesFreed(IReadOnlyList<SportsPlayer> asked, int picks) =>
        Math.Max(1, asked.Count(player => player.GetPlayerRating() > LeastPromiseCounted) + picks);

    /// <summary>What each of the players is worth to the club, the most promising first. Who comes for nobody must be good enough to play: substitutes don't add up to a star.</summary>
    internal static IEnumerable<int> ListOfferedValues(IReadOnlyList<SportsPlayer> players, int placesFreed, SeasonConfig? seasonConfig) => players
        .OrderByDescending(GetPromise)
        .Select((player, index) => GetPromise(player) > (index < placesFreed ? LeastPromiseCounted : LeastPromiseOfExtraPlayer)
            ? GetCoachPlayerTradeRating(player, seasonConfig)
            : 0);

    private static int GetPromise(SportsPlayer player) => player.GetPlayerRating() + player.Potential;

    private static int GetAskedValue(IReadOnlyList<SportsPlayer> players, IReadOnlyCollection<string>? tradeBlock) =>
        players.Sum(player => GetPlayerTradeRating(player, tradeBlock?.Contains(player.Id) == true));
}
