namespace Vexa.Game.Sports;

/// <summary>What the coach trades himself, and whom his staff could get for one of his players.</summary>
public abstract partial class ClubTrader
{
    private const int UnknownDraftOrder = -1;
    private const int BestRatingFoundAround = 89;
    private const int MoraleOfTradedPlayer = -30;
    private const int MostFansFollowing = 5;

    /// <summary>Whether the other club would agree, picks left aside.</summary>
    public virtual bool IsAccepted(
        SeasonConfig? seasonConfig, IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> wanted, IReadOnlyCollection<string>? tradeBlock) =>
        Trader.IsTradeAcceptableForSecondTeam(seasonConfig, offered, wanted, tradeBlock, null, null, UnknownDraftOrder, UnknownDraftOrder) < 1;

    /// <summary>The players of other teams that the given player alone could bring, at most the wished number of the best.</summary>
    public Task<List<SportsPlayer>> TradeAroundGivenPlayer(
        SeasonConfig? seasonConfig, SportsTeam coachTeam, SportsPlayer playerForSearch, Season season, int maxResults) =>
        Task.Run(() =>
        {
            List<SportsPlayer> found = FindPlayersAround(seasonConfig, coachTeam, playerForSearch, season);
            return found.Count <= maxResults ? found : [.. found.OrderByDescending(player => player.GetPlayerRating()).Take(maxResults)];
        });

    /// <summary>A traded player is hurt, and some of his fans change clubs with him.</summary>
    internal static void SendWithFans(SportsPlayer player, SportsTeam from, SportsTeam to)
    {
        player.AddOrRemoveMorale(MoraleOfTradedPlayer);
        Send(player, from, to);
        int fans = Math.Min(MostFansFollowing, player.Popularity);
        from.AddPopularity(-fans);
        to.AddPopularity(fans);
    }

    private List<SportsPlayer> FindPlayersAround(SeasonConfig? seasonConfig, SportsTeam coachTeam, SportsPlayer offered, Season season)
    {
        List<SportsPlayer> found = [];
        foreach (SportsTeam team in season.Teams.Where(team => team.Id != coachTeam.Id))
        {
            List<string>? tradeBlock = season.TradeBlock.GetValueOrDefault(team.Id);
            found.AddRange(team.Players.Where(player =>
                player.CurrentContract is not null
                && CanBeTraded(player)
                && player.GetPlayerRating() <= BestRatingFoundAround
                && IsAccepted(seasonConfig, [offered], [player], tradeBlock)
                && IsTradeAcceptableWithMoneyAndRoster(coachTeam, team, [player], [offered])));
        }

        return found;
    }
}
