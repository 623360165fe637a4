using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Game.Basketball;

/// <summary>The chances of a match: whether a shot falls, a block or steal succeeds, who passes and who gets the rebound.</summary>
public static class BasketballGameHelper
{
    private const double WorstShot = 0.15;
    private const double BestShot = 0.7;
    private const double BestThreeOfACenter = 0.4;

    /// <summary>Among so many shots, a point of the shooter's talent lets one more fall, and a point of the defender's rating one less.</summary>
    private const double ShotsOfTalent = 100;
    private const double ShotsOfDefense = 500;

    /// <summary>The smaller the shooter, the more often he is blocked: a point guard three times as often as a center.</summary>
    private const double BlocksPerPosition = 0.25;

    private const double InjuryEffect = 0.25;
    private const double BestDefenderChance = 0.5;
    private const double WorstStealChance = 0.09;
    private const double PythagoreanExponent = 13.91;

    /// <summary>The best of the league take some 14 rebounds a game with it, and a guard four. With 1 it would be twenty, and less than three.</summary>
    private const double ReboundExponent = 0.65;

    /// <summary>More candidates than ever stand on a floor.</summary>
    private const int UsualCandidates = 8;

    /// <param name="surplus">By how much of its chance the shot falls; below zero it misses, by so much.</param>
    public static bool ShootBall(
        BasketballPlayer shooter,
        BasketballPlayer defender,
        bool isThreePointer,
        bool isPaintShot,
        BasketballGameStrategy? defenseStrategy,
        BasketGameStats? shooterGameStats,
        int shooterPositionOnCourt,
        int defenderPositionOnCourt,
        bool isOffenseCoachTeam,
        bool isDefenseCoachTeam,
        bool isMpMode,
        out double surplus)
    {
        double ability = isThreePointer ? shooter.Base3FieldGoalPercentage : shooter.BaseFieldGoalPercentage;
        ability /= !isPaintShot && shooter.IsCenter() ? 1.5 : 1;
        ability += (shooter.PotentialBonus + Math.Abs(shooter.Potential)) / ShotsOfTalent;
        if (shooterGameStats is not null)
        {
            ability += shooterGameStats.ShotBonus / 100f;
            shooterGameStats.ShotBonus = 0;
        }

        double chance = (ability - GetDefense(defender) / ShotsOfDefense) * (1 + 0.02 * GetSizeAdvantage(shooter, defender, isThreePointer, isPaintShot));
        chance -= shooter.IsInjured() ? InjuryEffect : 0;
        chance += defender.IsInjured() ? InjuryEffect : 0;
        chance -= GetMalusOutOfPosition(shooter, shooterPositionOnCourt, shooterPositionOnCourt, isOffenseCoachTeam || isMpMode, 0.05);
        chance += GetMalusOutOfPosition(defender, defenderPositionOnCourt, shooterPositionOnCourt, isDefenseCoachTeam || isMpMode, 0.07);
        chance -= GetStrategyMalus(defenseStrategy, shooter);
        chance -= (100 - shooter.GameEnergy) / 1000f;
        chance = Math.Clamp(chance, WorstShot, isThreePointer && shooter.IsCenter() ? BestThreeOfACenter : BestShot);
        surplus = chance - RandomExtension.NextDouble();
        return surplus > 0;
    }

    public static bool TryToBlockShot(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, BasketGameConfig? config)
    {
        double chance = defender.BaseBlocksPerGame * 0.115 * (1 + 0.02 * (defender.PlayerLevel - shooter.PlayerLevel));
        chance *= 1 + BlocksPerPosition * (BasketballPlayer.PositionSmallForward - shooter.Position);
        chance /= isThreePointer ? 3 : 1;
        chance += GetBlocksSkill(defender, config);
        chance *= config is { IsSuperBlockEnabled: true } ? 2 : 1;
        return RandomExtension.NextDouble() < Math.Clamp(chance, 0, BestDefenderChance);
    }

    public static bool TryToSteal(BasketballPlayer shooter, BasketballPlayer defender, BasketGameConfig? config)
    {
        double steals = defender.BaseStealsPerGame;
        double turnovers = shooter.BaseTurnoversPerGame;
        double chance = steals / 6;
        if (Math.Abs(steals - turnovers) > 10)
        {
            chance *= turnovers > steals ? 1.1 : 0.9;
        }

        chance *= 1 + 0.01 * (defender.PlayerLevel - shooter.PlayerLevel);
        chance += GetBlocksSkill(defender, config);
        chance *= config is { IsSuperStealEnabled: true } ? 2 : 1;
        return RandomExtension.NextDouble() < Math.Clamp(chance, WorstStealChance, BestDefenderChance);
    }

    /// <summary>Everybody looks for the playmaker: who passes twice as well as another passes four times as often.</summary>
    public static BasketballPlayer? GetAssistingPlayer(BasketballPlayer shooter, List<BasketballPlayer> offensePlayers) =>
        IndividualOrders.FindEager(offensePlayers, BasketballPlayer.IndividualStrategy.PassMore, shooter)
        ?? DrawByRate(offensePlayers, shooter, static player => player.BaseAssistsPerGame * player.BaseAssistsPerGame);

    /// <summary>Who fights for the ball. The shooter of a three stands too far away for his own rebound.</summary>
    public static BasketballPlayer? GetRebounder(BasketballPlayer? shooter, List<BasketballPlayer> listPlayers, bool isThreePointer, bool isOffense) => DrawByRate(
        listPlayers,
        isThreePointer ? shooter : null,
        isOffense ? static player => player.BaseOffenseReboundsPerGame : static player => player.BaseDefenseReboundsPerGame);

    /// <summary>Who of a side has the ball in the end. It often falls beside those who fight for it, and then it is a teammate's.</summary>
    public static BasketballPlayer? GetCatcherOfRebound(BasketballPlayer? shooter, List<BasketballPlayer> listPlayers, bool isThreePointer, bool isOffense) => DrawByRate(
        listPlayers,
        isThreePointer ? shooter : null,
        isOffense ? static player => SpreadRebounds(player.BaseOffenseReboundsPerGame) : static player => SpreadRebounds(player.BaseDefenseReboundsPerGame));

    /// <summary>Whether the attackers keep the ball after a miss. The bonuses are percentage points.</summary>
    public static bool AttackerTryingToRebound(BasketballPlayer? offRebounder, BasketballPlayer? defRebounder, double offenseBonus, double defenseBonus)
    {
        if (offRebounder is null || defRebounder is null)
        {
            return offRebounder is not null;
        }

        double offense = offRebounder.BaseOffenseReboundsPerGame;
        double chance = offenseBonus / 100
            + offense / (offense + defRebounder.BaseDefenseReboundsPerGame)
            - defenseBonus / 100
            + offRebounder.TrainingReboundsLevel / 100f
            - defRebounder.TrainingReboundsLevel / 100f;
        return RandomExtension.NextDouble() < Math.Clamp((float)chance, 0.01f, 0.99f);
    }

    /// <summary>The share of its games that a team should win after the points it scored and allowed.</summary>
    public static double GetPythagoreanProjection(BasketballTeam team) => GetPythagoreanProjection(team.PointsScored, team.PointsAllowed);

    /// <inheritdoc cref="GetPythagoreanProjection(BasketballTeam)" />
    public static double GetPythagoreanProjection(double pointsScored, double pointsAllowed)
    {
        double scored = Math.Pow(pointsScored, PythagoreanExponent);
        return scored / (scored + Math.Pow(pointsAllowed, PythagoreanExponent));
    }

    private static int GetDefense(BasketballPlayer defender) => defender.DefenseRating + defender.PotentialBonus - Math.Abs(defender.Potential) - 50;

    /// <summary>Taller players shoot better from near, smaller ones from far, but nobody suffers from a centre outside the paint.</summary>
    private static int GetSizeAdvantage(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot)
    {
        int difference = shooter.Position - defender.Position;
        int advantage = isThreePointer ? -difference : difference;
        return defender.IsCenter() && !isPaintShot ? Math.Max(advantage, 0) : advantage;
    }

    /// <summary>Big men lose away from their own slot, the more the farther the shot is taken from there.</summary>
    private static double GetMalusOutOfPosition(BasketballPlayer player, int slot, int shooterSlot, bool isStrict, double centerMalus) => player.Position switch
    {
        BasketballPlayer.PositionCenter when slot != player.Position => centerMalus * Math.Abs(player.Position - shooterSlot),
        BasketballPlayer.PositionPowerForward when slot != player.Position && isStrict => 0.05 * Math.Abs(player.Position - shooterSlot),
        _ => 0,
    };

    private static double GetStrategyMalus(BasketballGameStrategy? strategy, BasketballPlayer shooter) => strategy switch
    {
        { Type: StrategyType.CENTER } when shooter.IsCenter() => strategy.MainBonus / 100,
        { Type: StrategyType.FORWARDS } when shooter.IsForward() => strategy.MainBonus / 100,
        { Type: StrategyType.GUARDS } when shooter.IsGuard() => strategy.MainBonus / 100,
        _ => 0,
    };

    /// <summary>The skill of blocking helps with steals too.</summary>
    private static double GetBlocksSkill(BasketballPlayer defender, BasketGameConfig? config) => config is { AreSkillsEnabled: true }
        ? EpicEngine.GetInstance().GetBonusFromSkillsAndType(defender, BasketballSkill.BadgeType.Blocks) / 100.0
        : 0;

    private static double SpreadRebounds(double perGame) => Math.Pow(Math.Max(0, perGame), ReboundExponent);

    private static BasketballPlayer? DrawByRate(List<BasketballPlayer> players, BasketballPlayer? excluded, Func<BasketballPlayer, double> getRate)
    {
        Span<Candidate> buffer = players.Count <= UsualCandidates ? stackalloc Candidate[UsualCandidates] : new Candidate[players.Count];
        Span<Candidate> candidates = Rank(players, excluded, getRate, buffer);
        if (candidates.IsEmpty)
        {
            return null;
        }

        double total = 0;
        foreach (Candidate candidate in candidates)
        {
            total += candidate.Rate;
        }

        double drawn = RandomExtension.NextDouble(0, total);
        double sum = 0;
        foreach (Candidate candidate in candidates)
        {
            sum += candidate.Rate;
            if (sum > drawn)
            {
                return players[candidate.Index];
            }
        }

        return players[candidates[RandomExtension.NextInt(0, candidates.Length - 1)].Index];
    }

    /// <summary>The highest rate first; equals keep their order.</summary>
    private static Span<Candidate> Rank(
        List<BasketballPlayer> players, BasketballPlayer? excluded, Func<BasketballPlayer, double> getRate, Span<Candidate> candidates)
    {
        int count = 0;
        for (int index = 0; index < players.Count; index++)
        {
            if (excluded is not null && players[index].Id == excluded.Id)
            {
                continue;
            }

            double rate = getRate(players[index]);
            int place = count++;
            while (place > 0 && candidates[place - 1].Rate < rate)
            {
                candidates[place] = candidates[place - 1];
                place--;
            }

            candidates[place] = new Candidate(index, rate);
        }

        return candidates[..count];
    }

    private readonly record struct Candidate(int Index, double Rate);
}
