/*
 * Settles a shot that missed or was blocked. OnShotFailed books the failure, lets one player of
 * each side fight for the ball, picks the rebounder from the side that won and leaves the rest to
 * OnOffensiveRebound or OnDefensiveRebound. In the first case the turn stays where it is and only
 * the ball owner and the passer change; the second ends in StartNextTurn, which gives the ball to
 * the other side. DoShoot has to book the attempt before, because TellShot reads the zone from the
 * shooter's line.
 */
using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>A shot that failed, and who gets the ball then.</summary>
public sealed partial class BasketballGame
{
    /// <summary>In percent. What nobody is credited with is the team's, and the play names nobody either.</summary>
    private const int UncreditedRebounds = 33;

    private const int RebounderKeepsBallChance = 19;
    /// <summary>
    /// Rolled only if he has not kept the ball: on a die from 1 to 100 that is 65% of the remaining
    /// 81%, about 53% of his rebounds.
    /// </summary>
    private const int RebounderPassesChance = 65;

    /// <summary>
    /// After a block, the defender given here is the blocker, so the failed shot goes into his line
    /// and not into that of the shooter's opponent.
    /// </summary>
    private void OnShotFailed(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isBlocked, OnCourtPersonaEngine? engine)
    {
        IncreaseGameSuccess(shooter, -1);
        defender.OnShotAgainst(false, isThreePointer);
        LineOf(defender).OnShotAgainst(false, isThreePointer);
        if (assistingPlayer is not null)
        {
            LineOf(assistingPlayer).OnShotAssistFailed();
        }

        bool isOffensiveRebound = IsOffenseFasterToRebound(shooter, isThreePointer);
        // A defender who is ordered to go for rebounds takes the ball whenever his side wins it.
        // The attack has no such preference.
        BasketballPlayer? rebounder = isOffensiveRebound
            ? BasketballGameHelper.GetCatcherOfRebound(shooter, OffensePlayers, isThreePointer, true)
            : IndividualOrders.FindEager(DefensePlayers, BasketballPlayer.IndividualStrategy.ReboundMore)
                ?? BasketballGameHelper.GetCatcherOfRebound(null, DefensePlayers, isThreePointer, false);
        bool isCredited = RandomExtension.RollD100() > UncreditedRebounds;
        // Must come before the rebound is handled: StartNextTurn changes the side that
        // IsHomeOffense stands for. A block names the blocker, credited rebound or not.
        TellShot(isBlocked ? PlayKind.Block : PlayKind.Miss, shooter, isBlocked ? defender : isCredited ? rebounder : null);
        // If the attack won but no catcher was found, the ball goes over to the defence with no
        // rebounder.
        if (isOffensiveRebound && rebounder is not null)
        {
            OnOffensiveRebound(rebounder, isCredited);
        }
        else
        {
            OnDefensiveRebound(rebounder, isCredited);
        }

        engine?.OnShotFailed(shooter, defender);
    }

    /// <summary>One of each side fights for the ball, and decides only which side gets it. If he always held it then, too, nothing would be left for guards.</summary>
    private bool IsOffenseFasterToRebound(BasketballPlayer shooter, bool isThreePointer)
    {
        BasketballPlayer? attacker = BasketballGameHelper.GetRebounder(shooter, OffensePlayers, isThreePointer, true);
        BasketballPlayer? defender = BasketballGameHelper.GetRebounder(null, DefensePlayers, isThreePointer, false);
        return BasketballGameHelper.AttackerTryingToRebound(attacker, defender, GetReboundBonus(attacker, true), GetReboundBonus(defender, false));
    }

    private double GetReboundBonus(BasketballPlayer? rebounder, bool isOffense)
    {
        double bonus = GetBonusForStrategyType(StrategyType.REBOUNDS, isOffense);
        return GameConfig.AreSkillsEnabled && rebounder is not null
            ? bonus + Skills.GetBonusFromSkillsAndType(rebounder, BasketballSkill.BadgeType.Rebounds)
            : bonus;
    }

    private void OnOffensiveRebound(BasketballPlayer rebounder, bool isCredited)
    {
        if (isCredited)
        {
            rebounder.SeasonOffensiveRebounds++;
            IncreaseGameSuccess(rebounder, 1);
            LineOf(rebounder).IncreaseOffensiveRebounds();
            GetChallengesOf(OffenseTeam)?.AddRebounds(rebounder.Id);
        }

        int slot = GetSlot(OffensePlayers, rebounder);
        if (RandomExtension.RollD100() <= RebounderKeepsBallChance)
        {
            currentBallOwnerIndex = slot;
            assistingPlayer = null;
            return;
        }

        // The draw leaves out the rebounder by moving up from his slot on: if he stands in slot 2,
        // a 1 stays 1 and a 2 becomes 3. Alone on the floor, he leaves the index as it was.
        if (OffensePlayers.Count > 1)
        {
            int other = RandomExtension.NextInt(0, OffensePlayers.Count - 2);
            currentBallOwnerIndex = other < slot ? other : other + 1;
        }

        if (RandomExtension.RollD100() <= RebounderPassesChance)
        {
            assistingPlayer = rebounder;
        }
    }

    private void OnDefensiveRebound(BasketballPlayer? rebounder, bool isCredited)
    {
        if (rebounder is not null)
        {
            if (isCredited)
            {
                rebounder.SeasonDefensiveRebounds++;
                LineOf(rebounder).IncreaseDefensiveRebounds();
                GetChallengesOf(DefenseTeam)?.AddRebounds(rebounder.Id);
            }

            // Unlike in attack, he gets this even for a rebound that is not credited.
            IncreaseGameSuccess(rebounder, 1);
        }

        StartNextTurn();
    }
}
