namespace Vexa.Game.Baseball;

/// <summary>The trades of the baseball league: whom clubs offer, and what leaves them able to play.</summary>
public sealed class BaseballTrader : FieldTrader
{
    public static readonly BaseballTrader Instance = new();

    private const int BlockedRating = 89;
    private const int MoraleOfUnhappyBatter = 9;
    private const double LegendFactor = 1.1;

    protected override int RatingTooGood => 85;

    protected override double NeedOfThinPosition => 1.5;

    protected override int RatingsTooFarApart => 15;

    /// <summary>The unhappy may go, the best excepted. The coach decides for himself.</summary>
    public static void AddBadPlayersToTeamBlock(BaseballSeason season, string? playerTeamId)
    {
        foreach (BaseballTeam team in season.ListTeams.Where(team => team.Id != playerTeamId))
        {
            season.TradeBlock[team.Id] =
            [
                .. team.Players.Where(player => player.GetPlayerRating() <= BlockedRating && player.Morale <= (player is BaseballBatter ? MoraleOfUnhappyBatter : 0))
                    .Select(player => player.Id),
            ];
        }
    }

    public static void AddPlayerToTradeBlock(BaseballSeason season, BaseballTeam team, BaseballPlayer player)
    {
        if (!IsPlayerInTradeBlock(season, team, player))
        {
            season.TradeBlock[team.Id] = [.. season.TradeBlock.GetValueOrDefault(team.Id) ?? [], player.Id];
        }
    }

    public static bool IsPlayerInTradeBlock(BaseballSeason season, BaseballTeam team, BaseballPlayer player) =>
        season.TradeBlock.GetValueOrDefault(team.Id)?.Contains(player.Id) == true;

    public override int GetPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock)
    {
        int value = base.GetPlayerTradeRating(player, isOnTradeBlock);
        return player.IsLegendary() ? (LegendFactor * value).TruncateToInt() : value;
    }

    /// <summary>Twelve batters, four starters and two relievers stay. Who comes from abroad doesn't count.</summary>
    public override bool IsTradeAcceptableRegardingRosterSize(
        SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers)
    {
        List<SportsPlayer> roster = [.. team.Players.Where(BaseballTeam.CountsForRoster).Except(listSentPlayers), .. listReceivedPlayers];
        int starters = roster.Count(player => player is BaseballPitcher { IsInRotation: true });
        int batters = roster.Count(player => player is BaseballBatter);
        return batters >= BaseballTeam.MinBattersCount
            && starters >= BaseballTeam.MinStartersCount
            && roster.Count - batters - starters >= BaseballTeam.MinRelieversCount;
    }

    /// <summary>Pitchers are only asked for where no batter helps. A coach who offers somebody himself is asked for nobody else.</summary>
    protected override SportsPlayer? ChooseWanted(SportsTeam owner, IEnumerable<SportsPlayer> candidates)
    {
        List<SportsPlayer> all = [.. candidates];
        return owner.Id == DataContainer.Instance.GetPlayerTeamId() && Career.Season?.TradeBlock.GetValueOrDefault(owner.Id) is { Count: > 0 } offered
            ? base.ChooseWanted(owner, all.Where(player => offered.Contains(player.Id)))
            : base.ChooseWanted(owner, all.OfType<BaseballBatter>()) ?? base.ChooseWanted(owner, all);
    }
}
