using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;
using static Vexa.Game.Basketball.BasketTimeShiftSituation;

namespace Vexa.Desktop.Screens.Match;

/// <summary>What the coach does during the match: time-outs and decisions.</summary>
public sealed partial class GameScreen
{
    private const string WhistleSound = "whistle.mp3";

    private string? currentInsight;

    /// <summary>The answer arrives a moment after its dialog has closed. No step may slip in between.</summary>
    private bool isDeciding;

    /// <summary>When the coach is asked what his player shall do.</summary>
    public TimeShiftMoments Moments { get; } = Season is { } current ? TimeShiftMoments.ForCareer(current) : new TimeShiftMoments();

    /// <summary>Who is about to call it when a question comes gets it, and the player with the ball decides.</summary>
    public void OnTimeoutClick()
    {
        CloseQuestion();
        if (currentGame is not { } game || isFinishingGame || DialogLayer.Instance.Top is not null || !game.CanAskForTimeout())
        {
            return;
        }

        currentInsight = null;
        game.AskForTimeout();
        FxManager.Instance.PlaySound(WhistleSound, false, 1);
        TimeoutSheet sheet = new(game, Plan.CoachTeam ?? game.HomeTeam, Profile) { IsInDungeon = matchMode == MatchMode.Dungeon };
        sheet.InsightAsked += OnInsightsClick;
        sheet.StrategyChanged += Plan.UpdateUi;
        sheet.OnHidden += (_, _) => OnTimeoutEnd(game);
        sheet.Show();
        ShowAndSave(game);
        keeper?.Store();
    }

    /// <summary>The staff answers once in each time-out. Only a complete one is asked.</summary>
    public void OnInsightsClick()
    {
        if (currentInsight is null && currentGame is { } game && Plan.CoachTeam is { } team)
        {
            currentInsight = CoachingInsight.Ask(game, team.Id);
            SendEvent("EVENT_GAME_INSIGHT");
        }

        if (currentInsight is { } insight)
        {
            Toast(insight);
        }
    }

    private void OnTimeoutEnd(BasketballGame game)
    {
        game.OnTimeoutDone();
        isPaused = false;
        ShowPause();
        ShowAndSave(game);
        keeper?.Store();
    }

    /// <summary>Whoever goes on without an answer leaves the decision to the player with the ball.</summary>
    private void CloseQuestion()
    {
        if (isDeciding)
        {
            (DialogLayer.Instance.Top as GamePopup)?.Hide();
        }
    }

    /// <summary>The question covers the button, which is still meant.</summary>
    private void OnPressDuringQuestion(object? sender, PointerPressedEventArgs e)
    {
        Button[] buttons = [TimeoutButton, SkipQuarterButton, SkipGameButton];
        if (isDeciding && Array.Find(buttons, button => button is { IsEffectivelyVisible: true, IsEnabled: true }
            && new Rect(button.Bounds.Size).Contains(e.GetPosition(button))) is { } meant)
        {
            e.Handled = true;
            new ButtonAutomationPeer(meant).Invoke();
        }
    }

    private async Task AskForDecision(BasketballGame game)
    {
        bool isAsked = matchMode == MatchMode.Dungeon || (matchMode == MatchMode.Regular && settings.HasEnabledTimeshift);
        if (!isAsked || Plan.CoachTeam is not { } team)
        {
            return;
        }

        BasketTimeShiftChoice? choice = null;
        isDeciding = true;
        switch (Moments.Next(game, team.Id))
        {
            case TimeShiftMoments.Moment.Court:
                Moments.OnAsked();
                choice = await new TimeshiftCourtPopup().Show(team, game);
                break;
            case TimeShiftMoments.Moment.Situation when onCourtPersonaEngine.GetGameSituation(game, Career.Mode.FollowsOnePlayer) is { } situation:
                Moments.OnAsked();
                choice = await new TimeshiftPopup().Show(team, game, situation);
                break;
        }

        isDeciding = false;
        if (choice is not null)
        {
            game.OnTimeshiftDecisionTaken(choice, onCourtPersonaEngine);
            if (steps.IsEnabled)
            {
                PlayStep(game, isDecided: true);
            }
        }
    }
}
