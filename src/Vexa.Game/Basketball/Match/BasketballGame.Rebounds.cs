using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>A shot that failed, and who gets the ball then.</summary>
public sealed partial class BasketballGame
{
    /// <summary>From this many rebounds on, a player is rarely credited with another.</summary>
    private const int ManyRebounds = 16;

    private const int ReboundBeyondManyChance = 8;
    private const int UncreditedDefensiveRebounds = 40;
    private const int RebounderKeepsBallChance = 19;
    private const int RebounderPassesChance = 65;

    private void OnShotFailed(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isBlocked, OnCourtPersonaEngine? engine)
    {
        IncreaseGameSuccess(shooter, -1);
        defender.OnShotAgainst(false, isThreePointer);
        LineOf(defender).OnShotAgainst(false, isThreePointer);
        BasketballPlayer? offRebounder = BasketballGameHelper.GetRebounder(shooter, OffensePlayers, isThreePointer, true);
        BasketballPlayer? defRebounder = BasketballGameHelper.GetRebounder(null, DefensePlayers, isThreePointer, false);
        if (assistingPlayer is not null)
        {
            LineOf(assistingPlayer).OnShotAssistFailed();
        }

        bool isOffensiveRebound = BasketballGameHelper.AttackerTryingToRebound(
            offRebounder, defRebounder, GetReboundBonus(offRebounder, true), GetReboundBonus(defRebounder, false));
        if (!isOffensiveRebound)
        {
            defRebounder = IndividualOrders.FindEager(DefensePlayers, BasketballPlayer.IndividualStrategy.ReboundMore) ?? defRebounder;
        }

        // A rebound that nobody is credited with is the team's, and the play names nobody either.
        BasketballPlayer? rebounder = isOffensiveRebound ? offRebounder : defRebounder;
        bool isCredited = rebounder is not null
            && (isOffensiveRebound || RandomExtension.RollD100() > UncreditedDefensiveRebounds)
            && IsReboundCredited(rebounder);
        TellShot(isBlocked ? PlayKind.Block : PlayKind.Miss, shooter, isBlocked ? defender : isCredited ? rebounder : null);
        if (isOffensiveRebound && offRebounder is not null)
        {
            OnOffensiveRebound(offRebounder, isCredited);
        }
        else
        {
            OnDefensiveRebound(defRebounder, isCredited);
        }

        engine?.OnShotFailed(shooter, defender);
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

            IncreaseGameSuccess(rebounder, 1);
        }

        StartNextTurn();
    }

    private bool IsReboundCredited(BasketballPlayer rebounder) =>
        LineOf(rebounder).ReboundsMade < ManyRebounds || RandomExtension.RollD100() <= ReboundBeyondManyChance;
}
