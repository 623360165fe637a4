namespace Vexa.Sim.Promises;

/// <summary>Puts trades of the coach's club on the table as somebody would who doesn't know the rules.</summary>
internal sealed class TradeDesk(BasketballSeason season, BasketballTeam team)
{
    public BasketballSeason Season => season;

    public BasketballTeam Team => team;

    public BasketballTeam DrawClub() => season.ListTeams.FindAll(club => club != team).Sample()!;

    /// <summary>One to three players for one to three.</summary>
    public TradeTalks DrawProposal()
    {
        TradeTalks talks = new(season, team);
        talks.ChangePartner(DrawClub());
        Fill(talks.Own);
        Fill(talks.Partner);
        return talks;
    }

    public BasketballPlayer DrawOwn(IEnumerable<BasketballPlayer> others) => team.ListPlayers.Except(others).Where(ClubTrader.CanBeTraded).ToList().Sample()!;

    /// <summary>Whether any one or two of the coach's players bring what he asks for.</summary>
    public bool CanBeHad(TradeTalks talks)
    {
        List<BasketballPlayer> own = team.ListPlayers.FindAll(ClubTrader.CanBeTraded);
        return own.Exists(first => own.Exists(second =>
        {
            talks.Own.Clear();
            talks.Own.Players.AddRange(first == second ? [first] : [first, second]);
            return talks.Ask().IsAgreed;
        }));
    }

    private static void Fill(TradeSide side)
    {
        List<BasketballPlayer> players = side.Team.ListPlayers.FindAll(ClubTrader.CanBeTraded);
        players.Shuffle();
        side.Players.AddRange(players.Take(RandomExtension.NextInt(1, TradeTalks.MaxPlayersInTrade)));
    }
}
