using static Vexa.Game.Basketball.BasketballGameStrategy;
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>Who has the ball, and what he does with it. Chances are percentages on a d100 unless they are fractions.</summary>
public sealed partial class BasketballGame
{
    private const int StealAttemptBelow = 20;
    private const double FoulChance = 0.25;

    /// <summary>With a sixth he would have to leave the game, so he reaches for the ball more carefully.</summary>
    private const int MostFouls = 5;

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
        int periods = ListQuarterHomeScores.Count;

        // After the horn nobody plays on: the coach may want to change something first.
        if (AddSecondsPlayed(ActionDuration) && ListQuarterHomeScores.Count == periods)
        {
            // The clock may have changed the players: the ball goes to whoever has taken the slot.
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
                LastTimeshiftChoice = null;
            }
        }
    }

    private void PlayStealAction(BasketballPlayer shooter, BasketballPlayer defender, OnCourtPersonaEngine? engine)
    {
        if (BasketballGameHelper.TryToSteal(shooter, defender, GameConfig))
        {
            defender = IndividualOrders.FindEager(DefensePlayers, BasketballPlayer.IndividualStrategy.DefendMore) ?? defender;
            defender.SeasonSteals++;
            shooter.SeasonTurnovers++;
            IncreaseGameSuccess(shooter, -2);
            IncreaseGameSuccess(defender, 2);
            LineOf(defender).IncreaseSteals();
            LineOf(shooter).IncreaseTurnovers();
            GetChallengesOf(DefenseTeam)?.AddSteals(defender.Id);
            engine?.OnSteal(this, shooter, defender, IsHomeOffense);
            TellPlay(PlayKind.Steal, IsHomeOffense, shooter, defender);
            StartNextTurn();
        }
        else if (RandomExtension.NextDouble() < FoulChance && LineOf(defender).Fouls < MostFouls && !IsBlacktopGame)
        {
            int made = PlayFreeThrows(shooter);
            TellPlay(PlayKind.FreeThrows, IsHomeOffense, shooter, defender, made);
            LineOf(defender).IncreaseFouls();
            ReplaceTiredPlayers();
            StartNextTurn();
            engine?.OnFoul(shooter, defender);
        }
        else
        {
            engine?.OnNothingHappening(shooter, defender);
        }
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
        OverrideBallOwnerIndexWithStrategies();
        FavourScorers(players);
        RepairBallOwner();
        if (LineOf(BallOwner).GetFieldGoalsAttempts() > ManyAttempts && RandomExtension.RollD100() <= ShareBallAfterManyAttemptsChance)
        {
            currentBallOwnerIndex = RandomExtension.NextInt(0, players.Count - 1);
        }

        assistingPlayer = null;
        LastTimeshiftChoice = null;
        AddSecondsPlayed(NextTurnDuration);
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

        if (IndividualOrders.FindEager(players, BasketballPlayer.IndividualStrategy.ScoreMore) is { } eager)
        {
            currentBallOwnerIndex = GetSlot(players, eager);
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
