using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Match;

/// <summary>
/// How fast the match goes. The end of a close one and the play that the coach has decided take their time: the ball flies first, and only
/// then the window tells what became of it. Between two quarters there is a moment to read the score.
/// </summary>
public sealed partial class GameScreen
{
    private const int GameLoopDuration = 200;
    private const int GameLoopDurationSlow = 400;
    private const int CrunchTimeFactor = 3;
    private const int QuartersOfAHalf = 2;
    private const double FlightShare = 0.75;

    private static readonly TimeSpan DirectedPlayDuration = TimeSpan.FromSeconds(1.8);
    private static readonly TimeSpan QuarterBreak = TimeSpan.FromSeconds(1.5);
    private static readonly TimeSpan LongestFlight = TimeSpan.FromSeconds(0.7);

    /// <summary>One timer, so there is never more than one step at a time.</summary>
    private readonly DispatcherTimer steps = new(DispatcherPriority.Normal) { Interval = TimeSpan.FromMilliseconds(GameLoopDuration) };

    /// <summary>Runs while the outcome of a shot is still in the air.</summary>
    private readonly DispatcherTimer landing = new(DispatcherPriority.Normal);

    private MatchPlay? flyingShot;

    /// <summary>The coach has said who shall do what, and nothing has come of it yet.</summary>
    private bool isAttackDirected;

    /// <summary>The next step, unless the match waits. Nobody watches one in a minimized window, so it is paused.</summary>
    private void OnNextPlayClick()
    {
        if (currentGame is { } game && !isPaused && !isDeciding && !isFinishingGame && DialogLayer.Instance.Top is null)
        {
            if (TopLevel.GetTopLevel(this) is Window { WindowState: WindowState.Minimized })
            {
                OnPauseOrResumeClick();
                return;
            }

            PlayStep(game, isDecided: false);
        }
    }

    private void PlayStep(BasketballGame game, bool isDecided)
    {
        isAttackDirected |= isDecided;
        bool isWorthWaiting = isAttackDirected || game.IsCrunchTime;
        int playsBefore = game.ListPlays?.Count ?? 0;

        // Every overtime has the same number, so it is the periods that are counted.
        int periods = game.ListQuarterHomeScores.Count;
        game.PlayNextAction(onCourtPersonaEngine);
        isEndWatched = playsBefore < game.ListPlays?.Count;
        PauseAtHalftime(game, periods);

        TimeSpan pause = TimeSpan.FromMilliseconds(settings.HasEnabledSlowGames ? GameLoopDurationSlow : GameLoopDuration);
        steps.Interval = isAttackDirected && isEndWatched ? DirectedPlayDuration
            : game.ListQuarterHomeScores.Count > periods ? QuarterBreak
            : isWorthWaiting ? pause * CrunchTimeFactor : pause;
        Court.FlightTime = steps.Interval * FlightShare < LongestFlight ? steps.Interval * FlightShare : LongestFlight;
        isAttackDirected &= !isEndWatched;
        ShowAndSave(game, isWorthWaiting && LetBallFly(game, playsBefore));
        if (!game.IsFinished && !isPaused)
        {
            AskForDecision(game).Watch();
        }
    }

    /// <summary>The coach reads the figures and changes what he wants, then he starts the second half.</summary>
    private void PauseAtHalftime(BasketballGame game, int periodsBefore)
    {
        if (periodsBefore < QuartersOfAHalf && game.ListQuarterHomeScores.Count == QuartersOfAHalf)
        {
            isPaused = true;
            ShowPause("live_second_half");
        }
    }

    /// <summary>Shows a shot but not yet what became of it. Answers false when the step began with something else.</summary>
    private bool LetBallFly(BasketballGame game, int playsBefore)
    {
        if (shownPlays != playsBefore || game.ListPlays?.ElementAtOrDefault(playsBefore) is not { Zone: > 0 } shot)
        {
            return false;
        }

        flyingShot = shot;
        ShowShot(game, shot, isFlying: true);
        landing.Interval = Court.FlightTime;
        landing.Start();
        return true;
    }

    private void OnSpeedChanged()
    {
        settings.HasEnabledSlowGames = Speed.SelectedIndex == 0;
        _ = SaveGameSettings(settings);
    }
}
