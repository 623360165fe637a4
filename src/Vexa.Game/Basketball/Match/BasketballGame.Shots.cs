/*
 * Plays one shot, from the choice between two and three points to the entry in the statistics.
 * DoShoot settles the passer, gathers what helps or hinders in the line's ShotBonus, has ShootBall
 * decide, and books the attempt before the shot ends as a miss, a block or a basket. The passer,
 * his bonus and the deciding badge travel in the fields assistingPlayer, passBonus and
 * decisiveSkill. An order in LastTimeshiftChoice can fix the kind of shot and its zone, but not
 * whether it goes in. A basket always ends the turn, a failed shot only if the defence gets the
 * rebound.
 */
using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>A shot: from where, after whose pass, how likely it goes in, and what it counts.</summary>
public sealed partial class BasketballGame
{
    private const double AssistedShotPercentage = 0.45;
    /// <summary>
    /// A shooter whose base percentage is below this tries threes half as often.
    /// </summary>
    private const double RareThreePointer = 0.2;
    /// <summary>
    /// Together with the next constant, this gives a shooter of position 1 a chance of 35 + 10 = 45
    /// before strategies count.
    /// </summary>
    private const int PaintShotChance = 35;
    private const int PaintShotChancePerPosition = 10;
    private const int FourPointsChance = 32;

    /// <summary>So many in a row are worth a word.</summary>
    private const int BasketsOfStreak = 4;

    private void DoShoot(BasketballPlayer shooter, BasketballPlayer defender, OnCourtPersonaEngine? engine)
    {
        BasketGameStats line = LineOf(shooter);
        bool isThreePointer = IsThreePointAttempt(shooter);
        if (isThreePointer)
        {
            // The season counts threes and twos apart: a three does not appear among
            // SeasonFieldGoalsAttempts.
            shooter.Season3FieldGoalsAttempts++;
        }
        else
        {
            shooter.SeasonFieldGoalsAttempts++;
        }

        // Has to run before ShootBall, since it adds the worth of the pass to ShotBonus and sets
        // the passBonus that FindDecisiveSkill needs.
        FindAssistingPlayer(shooter, line);
        // A side that has scored a lot finds it harder: with 125 points it loses 10, with 131 it
        // loses 30, and with exactly 120 nothing.
        line.ShotBonus -= OffenseScore switch
        {
            > 130 => 30,
            > 120 => 10,
            _ => 0,
        };
        bool isPaintShot = IsPaintShot(shooter, isThreePointer);
        line.ShotBonus += GetDifficultyBonus() + GetShotBonus(shooter, defender, isThreePointer, isPaintShot);

        // Copied before ShootBall receives the line, so that AddXPoints below works with the bonus
        // as it stood before the shot.
        int shotBonus = line.ShotBonus;
        bool isMade = BasketballGameHelper.ShootBall(
            shooter, defender, isThreePointer, isPaintShot, GetStrategy(false, true), line,
            GetSlot(OffensePlayers, shooter), GetSlot(DefensePlayers, defender),
            IsCoachTeam(OffenseTeam), IsCoachTeam(DefenseTeam), IsMpgame, out double surplus);
        // Needs the passer of this shot, so it must come before StartNextTurn clears him, and
        // before TellShot, which names the badge.
        decisiveSkill = FindDecisiveSkill(shooter, defender, isThreePointer, isPaintShot, surplus);
        if (isThreePointer)
        {
            line.IncreaseThreePointsFGAttempts();
            line.AddXPoints(shooter, 3, shotBonus);
        }
        else
        {
            line.IncreaseTwoPointsFGAttempts(isPaintShot);
            line.AddXPoints(shooter, 2, shotBonus);
        }

        // Only after the attempt is booked is the last entry that of this shot. The ordered zone
        // then counts for everything that asks for GetLastShotZone, such as the dunk check in
        // OnShotMade; a zone of 0 leaves the entry alone.
        if (LastTimeshiftChoice is { Zone: > 0 } order)
        {
            line.ListShotPositions[^1] = order.Zone;
        }

        if (!isMade)
        {
            // Only a shot that would have gone in can be blocked, so a plain miss never counts as
            // a block.
            OnShotFailed(shooter, defender, isThreePointer, false, engine);
        }
        else if (FindBlocker(shooter, isThreePointer) is { } blocker)
        {
            blocker.SeasonBlocks++;
            LineOf(blocker).IncreaseBlocks();
            engine?.OnBlock(this, shooter, blocker, IsHomeOffense);
            GetChallengesOf(DefenseTeam)?.AddBlock(blocker.Id);
            // The blocker takes the place of the defender, and the shot is handled as a failure
            // although ShootBall let it in.
            OnShotFailed(shooter, blocker, isThreePointer, true, engine);
        }
        else
        {
            OnShotMade(shooter, defender, isThreePointer, isPaintShot, engine);
        }
    }

    /// <summary>Anybody may come to help. If only his own opponent blocked him, who is a center himself, a center would miss far more often than a guard.</summary>
    private BasketballPlayer? FindBlocker(BasketballPlayer shooter, bool isThreePointer)
    {
        BasketballPlayer helper = DefensePlayers.Sample()!;
        // The drawn helper's try decides whether there is a block; a teammate with the order to
        // defend more then gets the credit.
        return BasketballGameHelper.TryToBlockShot(shooter, helper, isThreePointer, GameConfig)
            ? IndividualOrders.FindEager(DefensePlayers, BasketballPlayer.IndividualStrategy.DefendMore) ?? helper
            : null;
    }

    private bool IsThreePointAttempt(BasketballPlayer shooter)
    {
        // A fraction, while strategy bonuses are percentage points and are therefore divided by
        // 100. A center with 0.16 and no strategies in play ends at 0.16 / 2 / 2 = 0.04.
        double chance = shooter.Base3FieldGoalPercentage;
        if (shooter.Position >= BasketballPlayer.PositionPowerForward)
        {
            chance += GetBonusForStrategyType(StrategyType.THREE, true) / 100;
        }

        chance -= GetBonusForStrategyType(StrategyType.THREE, false) / 100;
        // Looks at the base percentage, so strategies cannot lift a rare shooter out of the
        // halving.
        chance /= shooter.Base3FieldGoalPercentage < RareThreePointer ? 2 : 1;
        chance /= shooter.IsCenter() ? 2 : 1;
        double roll = RandomExtension.NextDouble();
        // Without an order, or with one that says nothing about the distance, the roll decides.
        return LastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotLong => true,
            TimeShiftChoice.ShotPaint or TimeShiftChoice.ShotMidrange => false,
            _ => roll < chance,
        };
    }

    /// <summary>Settles who passes for the shot, unless that is known already, and what his pass is worth.</summary>
    private void FindAssistingPlayer(BasketballPlayer shooter, BasketGameStats shooterLine)
    {
        // Several paths below return early, and the bonus of an earlier shot would otherwise be
        // taken for this one's.
        passBonus = 0;

        // The passer of an earlier action may have got the ball back or left the floor since.
        if (assistingPlayer is null || ReferenceEquals(assistingPlayer, shooter) || GetSlot(OffensePlayers, assistingPlayer) < 0)
        {
            // With an assist bonus of 10 for the attack and 5 for the defence, the chance is 0.10
            // + 0.45 - 0.05 = 0.50.
            double chance = GetBonusForStrategyType(StrategyType.ASSISTS, true) / 100
                + AssistedShotPercentage
                - GetBonusForStrategyType(StrategyType.ASSISTS, false) / 100;
            assistingPlayer = RandomExtension.NextDouble() < chance
                ? BasketballGameHelper.GetAssistingPlayer(shooter, OffensePlayers)
                : null;
        }
        else if (LastTimeshiftChoice is not { IsPass: true })
        {
            // Whoever got a rebound gives the ball away in a hurry.
            return;
        }

        if (assistingPlayer is null)
        {
            return;
        }

        // Half of his assists per game, cut to a whole number: 7 a game give 3.
        shooterLine.ShotBonus += LineOf(assistingPlayer).ShotAssistBonus + (assistingPlayer.BaseAssistsPerGame * 0.5).TruncateToInt();
        if (GameConfig.AreSkillsEnabled)
        {
            // Kept apart from ShotBonus as well, because FindDecisiveSkill weighs it against the
            // shooter's own badges.
            passBonus = Skills.GetPassBonusFromSkills(assistingPlayer, IsOffenseBehind);
            shooterLine.ShotBonus += passBonus;
        }
    }

    private bool IsPaintShot(BasketballPlayer shooter, bool isThreePointer)
    {
        if (isThreePointer)
        {
            return false;
        }

        // In percent. Position 1 with a paint bonus of 10 in attack against 5 in defence comes to
        // 35 + 10 + 10 - 5 = 50.
        double chance = PaintShotChance + PaintShotChancePerPosition * shooter.Position
            + GetBonusForStrategyType(StrategyType.PAINT, true)
            - GetBonusForStrategyType(StrategyType.PAINT, false)
            + shooter.Position switch
            {
                BasketballPlayer.PositionPowerForward => 5,
                BasketballPlayer.PositionCenter => 10,
                _ => 0,
            };
        bool isPaintShot = chance > RandomExtension.RollD100();
        return LastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotPaint => true,
            TimeShiftChoice.ShotMidrange => false,
            _ => isPaintShot,
        };
    }

    /// <summary>Only the coach's team feels the difficulty: the one he chose, and on top of it the level that his results have brought him to.</summary>
    private int GetDifficultyBonus()
    {
        if (!IsCoachTeam(OffenseTeam))
        {
            return 0;
        }

        // The first mode that holds counts, so the hardest one wins if several are set.
        int chosen = IsExtremeMode ? -25
            : IsChampionDifficulty ? -8
            : IsHardMode ? -7
            : GameConfig.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate ? -3
            : 0;
        int level = IsMpgame ? 0 : GameConfig.DDaLevel;
        if (chosen != 0 || level != 0)
        {
            // A higher level makes shots harder: hard mode at level 3 gives -7 - 3 = -10. A
            // negative level helps.
            return chosen - level;
        }

        // The easy modes help only at level 0; at any other level the line above has already
        // answered.
        return IsEasyMode ? 2 : IsSuperEasyMode && !IsMpgame ? 8 : 0;
    }

    /// <summary>What the shooter's and the defender's gifts, the rules of the match and the score add to a shot.</summary>
    private int GetShotBonus(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot)
    {
        int bonus = IsMpgame ? GetOnlineBonus(shooter) : GetCareerBonus(shooter);
        bonus += GameConfig.IsSuperLegendsMode && shooter.IsLegendary() ? 8 : 0;
        if (GameConfig.AreSkillsEnabled)
        {
            // Each side's badges are told whether their own side is behind; on a tie neither is.
            bonus += Skills.GetShootingBonusFromSkills(shooter, isThreePointer, isPaintShot, IsOffenseBehind)
                - Skills.GetDefenseBonusFromSkills(defender, shooter, OffenseScore > DefenseScore);
        }

        double energyBonus = GetBonusForStrategyType(StrategyType.ENERGY_FG, true);
        if (energyBonus > 0 && shooter.HasBigEnergy())
        {
            bonus += energyBonus.TruncateToInt();
        }

        return bonus;
    }

    /// <summary>
    /// These rules add up: a legend in the favoured position gets that bonus and still loses 15 if
    /// legends are held back.
    /// </summary>
    private int GetOnlineBonus(BasketballPlayer shooter)
    {
        int bonus = 0;
        if (GameConfig.IsRookieFriday && shooter.PlayerLevel == SportsPlayer.PlayerLevelRookie)
        {
            bonus += 20;
        }

        if (GameConfig.IsSuperPositionMode && shooter.Position == GameConfig.SuperPositionIndex)
        {
            bonus += GameConfig.SuperPositionFgBonus;
        }

        if (GameConfig.IsLegendNerfing && shooter.IsLegendary())
        {
            bonus -= 15;
        }

        return bonus;
    }

    private int GetCareerBonus(BasketballPlayer shooter)
    {
        int bonus = 0;
        if (shooter.IsLegendary())
        {
            bonus += IsHardMode || IsExtremeMode || IsChampionDifficulty ? 0 : 1;
        }

        // Holds for both sides: up to 59 points give 15, from 60 to 69 give 10.
        if (CurrentQuarter == LastQuarter)
        {
            // A side with a poor score finds its hands in the last quarter.
            bonus += OffenseScore switch
            {
                <= 59 => 15,
                <= 69 => 10,
                _ => 0,
            };
        }

        return bonus;
    }

    /// <summary>
    /// The points are added before TellShot, so that the play shows the new score. StartNextTurn
    /// comes last, because it clears the passer and changes the side that OffenseTeam and
    /// IsHomeOffense stand for.
    /// </summary>
    private void OnShotMade(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot, OnCourtPersonaEngine? engine)
    {
        BasketGameStats line = LineOf(shooter);
        // Drawn once and kept, since a second draw could differ and the line would then disagree
        // with the score.
        int extraPoints = DrawExtraPoints(isThreePointer, isPaintShot);
        int points = GetUsualPoints(isThreePointer) + extraPoints;
        line.ExtraPoints += extraPoints;
        AddPoints(IsHomeOffense, points);
        GetChallengesOf(OffenseTeam)?.AddPointsScore(points);
        CreditAssist();
        IncreaseGameSuccess(shooter, isThreePointer ? 2 : 1);
        if (isThreePointer)
        {
            shooter.Season3FieldGoalsMade++;
            line.IncreaseThreePointsFGMade();
            GetChallengesOf(OffenseTeam)?.AddThreePointer(shooter.Id);
            engine?.OnThreePointer(this, shooter, IsHomeOffense);
        }
        else
        {
            shooter.SeasonFieldGoalsMade++;
            line.IncreaseTwoPointsFGMade(isPaintShot);
            if (isPaintShot)
            {
                TireDefender(defender);
            }

            if (line.GetLastShotZone() == BasketGameStats.RimZone)
            {
                shooter.SeasonDunks++;
                engine?.OnDunk(this, shooter, defender, IsHomeOffense, line);
            }
            else
            {
                engine?.OnMidRangeShot(shooter, defender, line);
            }
        }

        if (line.HasMadeLast(BasketsOfStreak))
        {
            engine?.OnHotStreak(shooter);
        }

        defender.OnShotAgainst(true, isThreePointer);
        LineOf(defender).OnShotAgainst(true, isThreePointer);
        TellShot(PlayKind.Basket, shooter, assistingPlayer, points);
        StartNextTurn();
    }

    /// <summary>
    /// A three counts 3, or 2 where threes are not allowed; a blacktop game takes one off, which
    /// leaves 2 and 1 under the usual rule.
    /// </summary>
    private int GetUsualPoints(bool isThreePointer) => (isThreePointer && GameConfig.AreThreePointersAllowed ? 3 : 2) - (IsBlacktopGame ? 1 : 0);

    /// <summary>What the rules of the match add to the basket.</summary>
    private int DrawExtraPoints(bool isThreePointer, bool isPaintShot) => isThreePointer
        ? GameConfig.IsFourPointsBonusEnabled && RandomExtension.RollD100() <= FourPointsChance ? 1 : 0
        : isPaintShot && GameConfig.IsDunkBonusEnabled ? 1 : 0;

    /// <summary>
    /// A shot without a passer credits nobody.
    /// </summary>
    private void CreditAssist()
    {
        if (assistingPlayer is null)
        {
            return;
        }

        assistingPlayer.SeasonAssists++;
        IncreaseGameSuccess(assistingPlayer, 1);
        LineOf(assistingPlayer).IncreaseAssists();
        GetChallengesOf(OffenseTeam)?.AddAssists(assistingPlayer.Id);
    }

    private void TireDefender(BasketballPlayer defender)
    {
        // Taken from the attack's strategies and cut to a whole number, so a bonus below 1 costs
        // the defender nothing.
        int energy = GetBonusForStrategyType(StrategyType.ALLEY_HOOP, true).TruncateToInt();
        if (energy > 0)
        {
            defender.UseGameEnergy(energy);
        }
    }
}
