using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>What happens with the ball. Chances are percentages on a d100 unless they are fractions.</summary>
public sealed partial class BasketballGame
{
    private const int StealAttemptBelow = 20;
    private const double FoulChance = 0.25;
    private const double ASSISTED_SHOT_PERCENTAGE = 0.45;
    private const double RareThreePointer = 0.2;
    private const int PaintShotChance = 35;
    private const int PaintShotChancePerPosition = 10;
    private const int FourPointsChance = 32;

    /// <summary>From this many rebounds on, a player is rarely credited with another.</summary>
    private const int ManyRebounds = 16;
    private const int ReboundBeyondManyChance = 8;
    private const int UncreditedDefensiveRebounds = 40;
    private const int RebounderKeepsBallChance = 19;
    private const int RebounderPassesChance = 65;

    private const double StarPoints = 25;
    private const double GoodScorerPoints = 20;
    private const int ManyAttempts = 32;
    private const int ShareBallAfterManyAttemptsChance = 49;

    /// <summary>Plays what is left, with nobody watching.</summary>
    public void PlayToEnd()
    {
        while (!IsFinished)
        {
            PlayNextAction(null);
        }
    }

    /// <summary>Plays one action: a steal attempt or a shot, with all that follows. A finished match stays as it is.</summary>
    public void PlayNextAction(OnCourtPersonaEngine? onCourtPersonaEngine)
    {
        if (IsFinished)
        {
            return;
        }

        if (isInTimeout)
        {
            Logger.Log("Game is in timeout");
        }

        StepsPlayed++;
        RepairBallOwner();
        int slot = currentBallOwnerIndex;
        if (AddSecondsPlayed(ACTION_DURATION))
        {
            // A period may have ended and changed the players: the ball goes to whoever has taken the slot.
            BasketballPlayer shooter = OffensePlayers[slot < OffensePlayers.Count ? slot : 0];
            BasketballPlayer defender = DefensePlayers[slot < DefensePlayers.Count ? slot : 0];
            int stealBonus = GetBonusForStrategyType(StrategyType.STEAL_MORE, false).TruncateToInt();
            if (RandomExtension.RollD100() < StealAttemptBelow + stealBonus)
            {
                PlayStealAction(shooter, defender, onCourtPersonaEngine);
            }
            else
            {
                DoShoot(shooter, defender, onCourtPersonaEngine);
            }
        }

        lastTimeshiftChoice = null;
    }

    private void PlayStealAction(BasketballPlayer shooter, BasketballPlayer defender, OnCourtPersonaEngine? engine)
    {
        if (BasketballGameHelper.TryToSteal(shooter, defender, GameConfig))
        {
            defender.SeasonSteals++;
            shooter.SeasonTurnovers++;
            IncreaseGameSuccess(shooter, -2);
            IncreaseGameSuccess(defender, 2);
            LineOf(defender).IncreaseSteals();
            LineOf(shooter).IncreaseTurnovers();
            GetChallengesOf(DefenseTeam)?.AddSteals(defender.id);
            engine?.OnSteal(this, shooter, defender, IsHomeOffense);
            TellPlay(PlayKind.Steal, IsHomeOffense, shooter, defender);
            StartNextTurn();
        }
        else if (RandomExtension.NextDouble() < FoulChance && !IsBlacktopGame)
        {
            int made = PlayFreeThrows(shooter);
            TellPlay(PlayKind.FreeThrows, IsHomeOffense, shooter, defender, made);
            LineOf(defender).IncreaseFouls();
            ReplaceTiredPlayers(true);
            StartNextTurn();
            engine?.OnFoul(shooter, defender);
        }
        else
        {
            engine?.OnNothingHappening(shooter, defender);
        }
    }

    private void DoShoot(BasketballPlayer shooter, BasketballPlayer defender, OnCourtPersonaEngine? engine)
    {
        BasketGameStats line = LineOf(shooter);
        bool isThreePointer = IsThreePointAttempt(shooter);
        if (isThreePointer)
        {
            shooter.Season3FieldGoalsAttempts++;
        }
        else
        {
            shooter.SeasonFieldGoalsAttempts++;
        }

        FindAssistingPlayer(shooter, line);
        line.ShotBonus -= OffenseScore switch
        {
            > 130 => 30,
            > 120 => 10,
            _ => 0,
        };
        bool isPaintShot = IsPaintShot(shooter, isThreePointer);
        line.ShotBonus += GetDifficultyBonus() + GetShotBonus(shooter, defender, isThreePointer, isPaintShot);

        int shotBonus = line.ShotBonus;
        bool isMade = BasketballGameHelper.ShootBall(
            shooter, defender, isThreePointer, isPaintShot, GetStrategy(false, true), line,
            GetSlot(OffensePlayers, shooter), GetSlot(DefensePlayers, defender),
            IsCoachTeam(OffenseTeam), IsCoachTeam(DefenseTeam), IsMpgame);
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

        if (!isMade)
        {
            OnShotFailed(shooter, defender, isThreePointer, false, engine);
        }
        else if (BasketballGameHelper.TryToBlockShot(shooter, defender, isThreePointer, GameConfig))
        {
            defender.SeasonBlocks++;
            LineOf(defender).IncreaseBlocks();
            engine?.OnBlock(this, shooter, defender, IsHomeOffense);
            GetChallengesOf(DefenseTeam)?.AddBlock(defender.id);
            OnShotFailed(shooter, defender, isThreePointer, true, engine);
        }
        else
        {
            OnShotMade(shooter, defender, isThreePointer, isPaintShot, engine);
        }
    }

    private bool IsThreePointAttempt(BasketballPlayer shooter)
    {
        double chance = shooter.Base3FieldGoalPercentage;
        if (shooter.Position >= BasketballPlayer.POSITION_PF)
        {
            chance += GetBonusForStrategyType(StrategyType.THREE, true) / 100;
        }

        chance -= GetBonusForStrategyType(StrategyType.THREE, false) / 100;
        chance /= shooter.Base3FieldGoalPercentage < RareThreePointer ? 2 : 1;
        chance /= shooter.IsCenter() ? 2 : 1;
        double roll = RandomExtension.NextDouble();
        return lastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotLong => true,
            TimeShiftChoice.ShotPaint or TimeShiftChoice.ShotMidrange => false,
            _ => roll < chance,
        };
    }

    /// <summary>Settles who passes for the shot, unless that is known already, and what his pass is worth.</summary>
    private void FindAssistingPlayer(BasketballPlayer shooter, BasketGameStats shooterLine)
    {
        // The passer of an earlier action may have got the ball back or left the floor since.
        if (assistingPlayer is not null && !ReferenceEquals(assistingPlayer, shooter) && GetSlot(OffensePlayers, assistingPlayer) >= 0)
        {
            return;
        }

        double chance = GetBonusForStrategyType(StrategyType.ASSISTS, true) / 100
            + ASSISTED_SHOT_PERCENTAGE
            - GetBonusForStrategyType(StrategyType.ASSISTS, false) / 100;
        assistingPlayer = RandomExtension.NextDouble() < chance
            ? BasketballGameHelper.GetAssistingPlayer(shooter, OffensePlayers)
            : null;
        if (assistingPlayer is null)
        {
            return;
        }

        shooterLine.ShotBonus += LineOf(assistingPlayer).ShotAssistBonus + (assistingPlayer.BaseAssistsPerGame * 0.5).TruncateToInt();
        if (GameConfig.AreSkillsEnabled)
        {
            BasketballSkill.BadgeType situation = OffenseScore < DefenseScore
                ? BasketballSkill.BadgeType.LosingAssists
                : BasketballSkill.BadgeType.WinningAssists;
            shooterLine.ShotBonus += Skills.GetBonusFromSkillsAndType(assistingPlayer, BasketballSkill.BadgeType.Passing) / 2
                + Skills.GetBonusFromSkillsAndType(assistingPlayer, situation) / 2;
        }
    }

    private bool IsPaintShot(BasketballPlayer shooter, bool isThreePointer)
    {
        if (isThreePointer)
        {
            return false;
        }

        double chance = PaintShotChance + PaintShotChancePerPosition * shooter.Position
            + GetBonusForStrategyType(StrategyType.PAINT, true)
            - GetBonusForStrategyType(StrategyType.PAINT, false)
            + shooter.Position switch
            {
                BasketballPlayer.POSITION_PF => 5,
                BasketballPlayer.POSITION_CENTER => 10,
                _ => 0,
            };
        bool isPaintShot = chance > RandomExtension.RollD100();
        return lastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotPaint => true,
            TimeShiftChoice.ShotMidrange => false,
            _ => isPaintShot,
        };
    }

    /// <summary>Only the coach's team feels the difficulty, and only the first setting that applies.</summary>
    private int GetDifficultyBonus()
    {
        if (!IsCoachTeam(OffenseTeam))
        {
            return 0;
        }

        if (GameConfig.DDaLevel != 0 && !IsMpgame)
        {
            return -GameConfig.DDaLevel;
        }

        if (isExtremeMode)
        {
            return -25;
        }

        if (IsChampionDifficulty)
        {
            return -8;
        }

        if (isHardMode)
        {
            return -7;
        }

        if (GameConfig.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate)
        {
            return -3;
        }

        if (IsMpgame)
        {
            return 0;
        }

        return IsEasyMode ? 2 : IsSuperEasyMode ? 8 : 0;
    }

    /// <summary>What the shooter's and the defender's gifts, the rules of the match and the score add to a shot.</summary>
    private int GetShotBonus(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot)
    {
        int bonus = IsMpgame ? GetOnlineBonus(shooter) : GetCareerBonus(shooter);
        if (GameConfig.AreSkillsEnabled)
        {
            bonus += Skills.GetShootingBonusFromSkills(shooter, isThreePointer, isPaintShot, OffenseScore < DefenseScore)
                - Skills.GetDefenseBonusFromSkills(defender, shooter, OffenseScore > DefenseScore);
        }

        double energyBonus = GetBonusForStrategyType(StrategyType.ENERGY_FG, true);
        if (energyBonus > 0 && shooter.HasBigEnergy())
        {
            bonus += energyBonus.TruncateToInt();
        }

        return bonus;
    }

    private int GetOnlineBonus(BasketballPlayer shooter)
    {
        int bonus = 0;
        if (GameConfig.IsRookieFriday && shooter.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE)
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
            bonus += isHardMode || isExtremeMode || IsChampionDifficulty ? 0 : 1;
            bonus += GameConfig.IsSuperLegendsMode ? 8 : 0;
        }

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

    private void OnShotMade(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot, OnCourtPersonaEngine? engine)
    {
        BasketGameStats line = LineOf(shooter);
        int points = GetPoints(isThreePointer, isPaintShot);
        AddPoints(IsHomeOffense, points);
        GetChallengesOf(OffenseTeam)?.AddPointsScore(points);
        CreditAssist();
        IncreaseGameSuccess(shooter, isThreePointer ? 2 : 1);
        if (isThreePointer)
        {
            shooter.Season3FieldGoalsMade++;
            line.IncreaseThreePointsFGMade();
            GetChallengesOf(OffenseTeam)?.AddThreePointer(shooter.id);
            engine?.OnThreePointer(this, shooter, IsHomeOffense);
        }
        else
        {
            shooter.SeasonFieldGoalsMade++;
            line.IncreaseTwoPointsFGMade(isPaintShot);
            if (isPaintShot)
            {
                shooter.SeasonDunks++;
                TireDefender(defender);
                engine?.OnDunk(this, shooter, defender, IsHomeOffense, line);
            }
            else
            {
                engine?.OnMidRangeShot(shooter, defender, line);
            }
        }

        defender.OnShotAgainst(true, isThreePointer);
        LineOf(defender).OnShotAgainst(true, isThreePointer);
        TellShot(PlayKind.Basket, shooter, assistingPlayer, points);
        StartNextTurn();
    }

    private int GetPoints(bool isThreePointer, bool isPaintShot)
    {
        int points = isThreePointer && GameConfig.AreThreePointersAllowed ? 3 : 2;
        if (isThreePointer && GameConfig.IsFourPointsBonusEnabled && RandomExtension.RollD100() <= FourPointsChance)
        {
            points++;
        }

        points -= IsBlacktopGame ? 1 : 0;
        points += isPaintShot && GameConfig.IsDunkBonusEnabled ? 1 : 0;
        return points;
    }

    private void AddPoints(bool isHomeTeam, int points)
    {
        if (isHomeTeam)
        {
            HomeTeamScore += points;
        }
        else
        {
            VisitorTeamScore += points;
        }

        foreach (BasketballPlayer player in isHomeTeam ? HomePlayersOnFloor : VisitorPlayersOnFloor)
        {
            LineOf(player).OnPointsScored(points);
        }

        foreach (BasketballPlayer player in isHomeTeam ? VisitorPlayersOnFloor : HomePlayersOnFloor)
        {
            LineOf(player).OnPointsScoreAgainst(points);
        }

        ListGameActions.Add(GameAction.Of(isHomeTeam, points));
    }

    private void CreditAssist()
    {
        if (assistingPlayer is null)
        {
            return;
        }

        assistingPlayer.SeasonAssists++;
        IncreaseGameSuccess(assistingPlayer, 1);
        LineOf(assistingPlayer).IncreaseAssists();
        GetChallengesOf(OffenseTeam)?.AddAssists(assistingPlayer.id);
    }

    private void TireDefender(BasketballPlayer defender)
    {
        int energy = GetBonusForStrategyType(StrategyType.ALLEY_HOOP, true).TruncateToInt();
        if (energy > 0)
        {
            defender.UseGameEnergy(energy);
        }
    }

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
        TellShot(isBlocked ? PlayKind.Block : PlayKind.Miss, shooter, isBlocked ? defender : isOffensiveRebound ? offRebounder : defRebounder);
        if (isOffensiveRebound && offRebounder is not null)
        {
            OnOffensiveRebound(offRebounder);
        }
        else
        {
            OnDefensiveRebound(defRebounder);
        }

        engine?.OnShotFailed(shooter, defender, isThreePointer, isOffensiveRebound, offRebounder, defRebounder);
    }

    private double GetReboundBonus(BasketballPlayer? rebounder, bool isOffense)
    {
        double bonus = GetBonusForStrategyType(StrategyType.REBOUNDS, isOffense);
        return GameConfig.AreSkillsEnabled && rebounder is not null
            ? bonus + Skills.GetBonusFromSkillsAndType(rebounder, BasketballSkill.BadgeType.Rebounds)
            : bonus;
    }

    private void OnOffensiveRebound(BasketballPlayer rebounder)
    {
        if (IsReboundCredited(rebounder))
        {
            rebounder.SeasonOffensiveRebounds++;
            IncreaseGameSuccess(rebounder, 1);
            LineOf(rebounder).IncreaseOffensiveRebounds();
            GetChallengesOf(OffenseTeam)?.AddRebounds(rebounder.id);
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

    private void OnDefensiveRebound(BasketballPlayer? rebounder)
    {
        if (rebounder is not null)
        {
            if (RandomExtension.RollD100() > UncreditedDefensiveRebounds && IsReboundCredited(rebounder))
            {
                rebounder.SeasonDefensiveRebounds++;
                LineOf(rebounder).IncreaseDefensiveRebounds();
                GetChallengesOf(DefenseTeam)?.AddRebounds(rebounder.id);
            }

            IncreaseGameSuccess(rebounder, 1);
        }

        StartNextTurn();
    }

    private bool IsReboundCredited(BasketballPlayer rebounder) =>
        LineOf(rebounder).ReboundsMade < ManyRebounds || RandomExtension.RollD100() <= ReboundBeyondManyChance;

    /// <summary>A foul always gives two. Answers how many went in.</summary>
    private int PlayFreeThrows(BasketballPlayer shooter)
    {
        int made = 0;
        BasketGameStats line = LineOf(shooter);
        double percentage = shooter.BaseFreeThrowsPercentage;
        for (int i = 0; i < 2; i++)
        {
            shooter.SeasonFreeThrowsAttempts++;
            if (percentage > RandomExtension.NextDouble())
            {
                made++;
                shooter.SeasonFreeThrowsMade++;
                AddPoints(IsHomeOffense, 1);
                line.IncreaseFreeThrowsMade();
                line.AddXPoints(shooter, 1, 0);
                GetChallengesOf(OffenseTeam)?.AddPointsScore(1);
            }

            line.IncreaseFreeThrowsAttempts();
        }

        return made;
    }

    /// <summary>The other side gets the ball, and one of its players the next action.</summary>
    private void StartNextTurn()
    {
        currentTurn = IsHomeOffense ? GameTurn.VisitorTeam : GameTurn.HomeTeam;
        List<BasketballPlayer> players = OffensePlayers;
        currentBallOwnerIndex = RandomExtension.NextInt(0, players.Count - 1);
        OverridBallOwnerIndexWithStrategies();
        FavourScorers(players);
        RepairBallOwner();
        if (LineOf(BallOwner).GetFieldGoalsAttempts() > ManyAttempts && RandomExtension.RollD100() <= ShareBallAfterManyAttemptsChance)
        {
            currentBallOwnerIndex = RandomExtension.NextInt(0, players.Count - 1);
        }

        assistingPlayer = null;
        AddSecondsPlayed(NEXT_TURN_DURATION);
    }

    private void FavourScorers(List<BasketballPlayer> players)
    {
        for (int slot = 0; slot < players.Count; slot++)
        {
            double points = players[slot].GetCareerPtsPerGame();
            if ((points > StarPoints && RandomExtension.RollD100() < 7) || (points > GoodScorerPoints && RandomExtension.RollD100() <= 2))
            {
                currentBallOwnerIndex = slot;
                break;
            }
        }

        int eager = RandomExtension.NextInt(0, players.Count - 1);
        if (players[eager].Strategy == BasketballPlayer.IndividualStategy.ScoreMore && RandomExtension.RollD100() == 1)
        {
            currentBallOwnerIndex = eager;
        }
    }

    private void RepairBallOwner()
    {
        if (currentBallOwnerIndex < 0 || currentBallOwnerIndex >= OffensePlayers.Count)
        {
            currentBallOwnerIndex = 0;
        }
    }

    private void IncreaseGameSuccess(BasketballPlayer player, int bonus) => LineOf(player).GameSuccess += bonus;

    /// <summary>The challenges to credit when that team does something: only the coach's career games count.</summary>
    private ChallengesEngine? GetChallengesOf(BasketballTeam team) =>
        ChallengesEngine is not null && !IsMpgame && IsCoachTeam(team) ? ChallengesEngine : null;
}
