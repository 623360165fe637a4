namespace Vexa.Game.Football;

/// <summary>The trades of the football league. Only the coach proposes any.</summary>
public sealed class FootballTrader : FieldTrader
{
    public static readonly FootballTrader Instance = new();

    private const int LeastSquad = 12;
    private const int LeastSpecialists = 2;

    /// <summary>So nobody is ever offered by the computer.</summary>
    protected override int RatingTooGood => 0;

    protected override double NeedOfThinPosition => 1;

    protected override int RatingsTooFarApart => 0;

    /// <summary>Each side of the ball keeps a substitute, and somebody still kicks and returns.</summary>
    public override bool IsTradeAcceptableRegardingRosterSize(
        SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers)
    {
        List<FootballPlayer> roster = [.. team.Players.Except(listSentPlayers).Concat(listReceivedPlayers).OfType<FootballPlayer>()];
        return roster.Count(player => player.IsOffensive()) >= LeastSquad
            && roster.Count(player => player.IsDefensive()) >= LeastSquad
            && roster.Count(player => player.IsInSpecialTeam()) >= LeastSpecialists;
    }
}
