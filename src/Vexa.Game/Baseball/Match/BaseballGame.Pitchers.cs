/*
 * Decides who pitches for the fielding side and settles the pitchers' results at the end.
 * PrepareNextPitcher runs at the start of a half inning, ChangePitcherIfNeeded in the middle of
 * one, and both rely on ShouldReplaceStarter as long as the starter is on the mound.
 * CloseGameForPitchers runs once for either side when the game is over, and reads the
 * DecisivePitcherId and IsClosing that were noted during play.
 */
namespace Vexa.Game.Baseball;

/// <summary>When the starter goes, who comes, and who gets the win or the save.</summary>
public partial class BaseballGame
{
    private const int LateInning = 8;
    private const int SmallestLeadToSave = 1;
    private const int LargestLeadToSave = 3;

    /// <summary>
    /// One reason is enough. HasBullpenBeenCalled keeps a starter who has left from coming back.
    /// For a patient coach, four runs are too many only for a pitcher who usually allows far fewer:
    /// with an ERA of 1.8, 2 * 1.8 = 3.6 is below 4 and he goes, with 2.5 he may stay until the
    /// sixth run.
    /// </summary>
    private static bool ShouldReplaceStarter(GameSide side, GameSide opponent, int inning)
    {
        BaseballTeam team = side.Team;
        int runsAllowed = opponent.Score;
        int mostRuns = team.PitchingStrategy switch
        {
            BaseballTeam.PitchingStrategyKeepLonger => 7,
            BaseballTeam.PitchingStrategyQuickReplace => 4,
            _ => 6,
        };
        bool isPatient = team.PitchingStrategy is BaseballTeam.PitchingStrategyRegular or BaseballTeam.PitchingStrategyGoCompleteGames;
        return side.Bullpen.IsChangedRequested
            || side.Bullpen.HasBullpenBeenCalled
            || runsAllowed >= mostRuns
            || (isPatient && runsAllowed >= 4 && 2 * side.Starter.CareerLine.Era < runsAllowed)
            || (inning >= LateInning && !CanFinish(side, runsAllowed) && HasAnyHit(opponent));
    }

    /// <summary>Nobody takes out a man against whom the others haven't had one.</summary>
    private static bool HasAnyHit(GameSide side) => side.HitResults.Values.Any(inning => inning.Exists(entry => entry.IsHit));

    /// <summary>
    /// At 2:1 in the eighth, a starter stays only under the strategy of complete games; otherwise
    /// he must be of elite level and have allowed nothing. With fewer than two runs of his own side
    /// he cannot finish under either rule.
    /// </summary>
    private static bool CanFinish(GameSide side, int runsAllowed) =>
        side.Score > 1
        && (side.Team.PitchingStrategy == BaseballTeam.PitchingStrategyGoCompleteGames ? runsAllowed <= 1
            : runsAllowed == 0 && side.Starter.PlayerLevel >= SportsPlayer.PlayerLevelElite);

    private void PrepareNextPitcher()
    {
        GameSide side = Fielding;
        List<BaseballPitcher> relievers = side.Team.ListRelievers;
        // Without relievers the starter goes on, whatever speaks against him.
        if (relievers.Count == 0 || !ShouldReplaceStarter(side, AtBat, CurrentInning))
        {
            CurrentPitcher = side.Starter;
            return;
        }

        int lead = side.Score - AtBat.Score;
        // The bullpen is told how close the game is, not who leads.
        CurrentPitcher = side.Bullpen.GetNextReliever(relievers, CurrentInning, Math.Abs(lead));
        // Once set, the mark stays for the rest of the game, even if the lead grows or another
        // reliever follows. It is only reached when a reliever pitches, so a starter who finishes
        // the ninth does not set it.
        side.IsClosing |= CurrentInning == InningsPerGame && lead is >= SmallestLeadToSave and <= LargestLeadToSave;
    }

    /// <summary>After a run, or when the coach has asked for it.</summary>
    private void ChangePitcherIfNeeded()
    {
        bool isTired = CurrentPitcher == Fielding.Starter
            ? ShouldReplaceStarter(Fielding, AtBat, CurrentInning)
            : Fielding.Bullpen.IsChangedRequested || Fielding.Bullpen.ShouldChangeReliever(Fielding.Team.ListRelievers);
        if (!isTired)
        {
            return;
        }

        BaseballPitcher before = CurrentPitcher;
        PrepareNextPitcher();
        // The choice may fall on the same man again, for instance when there are no relievers.
        // Only a real change is logged.
        if (CurrentPitcher != before)
        {
            AddPitchResult();
        }
    }

    /// <summary>
    /// The opponent's log is the record of this side's pitching, hence the use of
    /// opponent.HitResults. The save can only go to the reliever who was on the mound last.
    /// </summary>
    private void CloseGameForPitchers(GameSide side, GameSide opponent, bool hasWon)
    {
        foreach (BaseballPitcher pitcher in side.Team.ListPitchers)
        {
            pitcher.FinishGame(
                hasWon,
                hasPitched: pitcher == side.Starter || side.Bullpen.HasRelieverPlayed(pitcher),
                isDecisive: pitcher.Id == side.DecisivePitcherId,
                hasClosed: side.IsClosing && side.Bullpen.CurrentRelieverId == pitcher.Id);
        }

        side.Starter.LastGameScore = BaseballGameHelper.GetGameScoreForStarter(opponent.HitResults);
        if (opponent.Score == 0)
        {
            AwardShutout(side.Starter, opponent.HitResults);
        }
    }

    private static void AwardShutout(BaseballPitcher starter, Dictionary<int, List<GameHit>> pitchingHitResults)
    {
        // The opponent has not scored, but the starter may have had help, so his own innings must
        // come to nine. A perfect game brings both titles, as it is also a no-hitter.
        StarterLine line = StarterLine.Read(pitchingHitResults);
        if (line.Innings != InningsPerGame)
        {
            return;
        }

        starter.SeasonCompleteGames++;
        starter.SeasonShutouts++;
        if (line.Hits == 0)
        {
            starter.AddTitle(BaseballPitcher.PitcherTitleNoHitter);
            if (line.Walks == 0)
            {
                starter.AddTitle(BaseballPitcher.PitcherTitlePerfectGame);
            }
        }
    }
}
