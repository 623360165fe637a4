namespace Vexa.Game.Football;

/// <summary>A football club. The order of its players is its lineup: the offence first, then the defence, then those who kick and return.</summary>
[SavedRecord]
public partial class FootballTeam : SportsTeam<FootballPlayer>
{
    public const int PlayersPerSquad = 11;

    private const int LastCoachingStrategy = FootballGameStrategy.TypePassingMediumPlay;

    /// <summary>Who starts. A position stands there as often as it is played.</summary>
    private static readonly int[] OffenseSlots = [0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 7];

    private static readonly int[] DefenseSlots = [10, 10, 11, 11, 12, 12, 12, 13, 13, 14, 14];

    /// <summary>This season.</summary>
    public int PointsScored { get; private set; }

    public int PointsAllowed { get; private set; }

    /// <summary>The type of play that the coach likes best, and the type that he fears most.</summary>
    public int CoachingOffenseStrategy { get; private set; }

    public int CoachingDefenseStrategy { get; private set; }

    public FootballStrategyLearner StrategyLearner { get; private set; } = new();

    public override double GetPointDifferential() => PointsScored - PointsAllowed;

    /// <summary>Fans speak of those who have the ball.</summary>
    public override IEnumerable<SportsPlayer> GetLineup() => GetListPlayersOnOffense(onField: true);

    public List<FootballPlayer> GetListPlayersOnOffense(bool onField) => GetSquad(player => player.IsOffensive(), onField);

    public List<FootballPlayer> GetListPlayersOnDefense(bool onField) => GetSquad(player => player.IsDefensive(), onField);

    public List<FootballPlayer> GetListPlayersOnSpecialTeam() => ListPlayers.FindAll(player => player.IsInSpecialTeam());

    /// <summary>Every newcomer gets a number that nobody wears. Nobody joins twice.</summary>
    public override void AddNewPlayer(SportsPlayer newPlayer)
    {
        if (HasPlayer(newPlayer))
        {
            return;
        }

        newPlayer.JerseyNumber = DrawFreeJerseyNumber();
        if (Name != FreeAgentsName)
        {
            newPlayer.LastTeamId = Id;
        }

        base.AddNewPlayer(newPlayer);
    }

    /// <summary>The best of each position start, in the order in which plays count on them. Who is hurt starts only where nobody else can.</summary>
    public override void OrganizePositions()
    {
        List<FootballPlayer> best = [.. ListPlayers.OrderBy(player => player.IsInjured()).ThenByDescending(player => player.GetPlayerRating())];
        IEnumerable<FootballPlayer> specialists = best.Where(player => player.IsInSpecialTeam());
        ListPlayers =
        [
            .. PutStartersFirst(best.Where(player => player.IsOffensive()), OffenseSlots),
            .. PutStartersFirst(best.Where(player => player.IsDefensive()), DefenseSlots),
            .. PutStartersFirst(specialists, [FootballPlayer.PositionKicker, FootballPlayer.PositionKickoffReturner]),
        ];
    }

    public override bool IsLineupInOrder() =>
        GetListPlayersOnOffense(true).Select(player => player.PlayerPosition).SequenceEqual(OffenseSlots)
        && GetListPlayersOnDefense(true).Select(player => player.PlayerPosition).SequenceEqual(DefenseSlots);

    /// <summary>Learns from a game.</summary>
    public void FinishGame(FootballSide side, FootballSide opponent)
    {
        PointsScored += side.Score;
        PointsAllowed += opponent.Score;
        StrategyLearner.OnGameFinished(side.StrategiesResults);
    }

    public override void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(reinitStatsForNewSeason, shouldChangeStrategy, isPreseason);
        PointsScored = 0;
        PointsAllowed = 0;
        if (shouldChangeStrategy)
        {
            StrategyLearner.Reset();
            ChooseCoachingStrategies();
        }
    }

    private static IEnumerable<FootballPlayer> PutStartersFirst(IEnumerable<FootballPlayer> squad, int[] slots)
    {
        List<int> openSlots = [.. slots];
        ILookup<bool, FootballPlayer> players = squad.ToLookup(player => openSlots.Remove(player.PlayerPosition));
        return players[true].OrderBy(player => player.PlayerPosition).Concat(players[false]);
    }

    private List<FootballPlayer> GetSquad(Func<FootballPlayer, bool> belongs, bool onField) =>
        [.. ListPlayers.Where(belongs).Take(onField ? PlayersPerSquad : int.MaxValue)];

    private void ChooseCoachingStrategies()
    {
        CoachingOffenseStrategy = RandomExtension.NextInt(0, LastCoachingStrategy);
        CoachingDefenseStrategy = RandomExtension.NextInt(0, LastCoachingStrategy);
    }
}
