using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Game.Basketball;

/// <summary>What the two teams' strategies do in a match.</summary>
public sealed partial class BasketballGame
{
    private const int AttemptsPerQuarter = 5;
    private const int PoorShooterAttempts = 4;
    private const float PoorPercentage = 0.3f;
    private const int Nobody = -1;

    /// <summary>Who gets the ball, in the order in which the rules are tried; a later one overrides an earlier one.</summary>
    private static readonly BallRule[] BallRules =
    [
        new(StrategyType.BIG_MEN, 3, 4, 4, Nobody),
        new(StrategyType.GUARDS, 0, 1, 0, 1),
        new(StrategyType.PG, 0, 0, 0, Nobody),
        new(StrategyType.SG, 1, 1, 1, Nobody),
        new(StrategyType.SF, 2, 2, 2, Nobody),
        new(StrategyType.FORWARDS, 2, 3, 2, 3),
        new(StrategyType.SG_SF, 1, 2, 4, Nobody),
        new(StrategyType.PG_C, 0, 4, Nobody, Nobody),
    ];

    /// <summary>Between the two main plans it matters whether the defence was made for the attack.</summary>
    public BasketballGameStrategy? GetStrategy(bool isOffenseTeam, bool isMainStrategy)
    {
        strategies ??= BasketballDataContainer.Instance.GameStrategies;
        if (isOffenseTeam)
        {
            BasketballTeam offense = OffenseTeam;
            return strategies.GetStrategyById(isMainStrategy ? offense.MainOffenseStrategy : offense.SecondaryOffenseStrategy, true);
        }

        BasketballTeam defense = DefenseTeam;
        return isMainStrategy
            ? strategies.GetStrategyById(defense.MainDefenseStrategy, false)?.Against(GetStrategy(true, true))
            : strategies.GetStrategyById(defense.SecondaryDefenseStrategy, false);
    }

    /// <summary>Percentage points that a side's two strategies give to a kind of play.</summary>
    public double GetBonusForStrategyType(StrategyType type, bool isOffense) => GetBonus(type, GetStrategy(isOffense, true), GetStrategy(isOffense, false));

    private double GetBonus(StrategyType type, BasketballGameStrategy? main, BasketballGameStrategy? secondary)
    {
        double bonus = main?.Type == type ? main.MainBonus : 0;
        if (secondary?.Type == type)
        {
            bonus += secondary.SecondaryBonus;
        }

        return bonus > 0 && IsMpgame && GameConfig is { HasModifiedMetaFactor: true, MetaFactor: > 0 } ? bonus * GameConfig.MetaFactor : bonus;
    }

    /// <summary>Gives the ball to those for whom the attacking team plays. The more the bonus, the more often.</summary>
    public void OverrideBallOwnerIndexWithStrategies()
    {
        // Asked for once: this happens on every possession of the league.
        (BasketballGameStrategy? main, BasketballGameStrategy? secondary) = (GetStrategy(true, true), GetStrategy(true, false));
        foreach (BallRule rule in BallRules)
        {
            double chance = GetBonus(rule.Type, main, secondary);
            if (chance > 0 && (IsUnderused(rule.WatchedSlot) || IsUnderused(rule.OtherWatchedSlot)))
            {
                chance *= 2;
            }

            if (chance > RandomExtension.RollD100())
            {
                currentBallOwnerIndex = rule.Slot == rule.OtherSlot || RandomExtension.GetRandomBool() ? rule.Slot : rule.OtherSlot;
            }
        }

        double duoChance = GetBonus(StrategyType.DUO_GUARDS, main, secondary);
        if (duoChance > 0 && IsPointGuardMissing() && duoChance > RandomExtension.RollD100())
        {
            currentBallOwnerIndex = 1;
        }

        if (GetBonus(StrategyType.STAR, main, secondary) > RandomExtension.RollD100())
        {
            currentBallOwnerIndex = GetBestSlot();
        }
    }

    /// <summary>Whether the player in a slot has shot less than his share of the finished periods.</summary>
    private bool IsUnderused(int slot) =>
        slot >= 0 && slot < OffensePlayers.Count
        && LineOf(OffensePlayers[slot]).GetFieldGoalsAttempts() < AttemptsPerQuarter * (CurrentQuarter - 1);

    private bool IsPointGuardMissing()
    {
        BasketGameStats line = LineOf(OffensePlayers[0]);
        return line.TwoPointsFGAttempts >= PoorShooterAttempts && line.GetFieldGoalPercentage() < PoorPercentage;
    }

    private int GetBestSlot()
    {
        int bestSlot = 0;
        int bestRating = int.MinValue;
        for (int slot = 0; slot < OffensePlayers.Count; slot++)
        {
            int rating = OffensePlayers[slot].GetPlayerRating();
            if (rating > bestRating)
            {
                (bestSlot, bestRating) = (slot, rating);
            }
        }

        return bestSlot;
    }

    /// <summary>The strategy's bonus counts twice while a watched slot has shot little.</summary>
    private readonly record struct BallRule(StrategyType Type, int Slot, int OtherSlot, int WatchedSlot, int OtherWatchedSlot);
}
