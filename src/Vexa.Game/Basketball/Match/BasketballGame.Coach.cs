namespace Vexa.Game.Basketball;

/// <summary>What the coach can do during a match: time-outs and orders for the next action.</summary>
public sealed partial class BasketballGame
{
    public bool CanAskForTimeout() => remainingHomeTimeouts > 0;

    public void AskForTimeout()
    {
        isInTimeout = true;
        remainingHomeTimeouts--;
    }

    public void OnTimeoutDone()
    {
        isInTimeout = false;
        secondsSinceLastManualTimeout = 0;
    }

    public int GetRemainingTimeouts() => remainingHomeTimeouts;

    /// <summary>The choice decides the kind of the next shot, and may give the ball to someone else first.</summary>
    public void OnTimeshiftDecisionTaken(BasketTimeShiftSituation.BasketTimeShiftChoice choice, OnCourtPersonaEngine? onCourtPersonaEngine)
    {
        lastTimeshiftChoice = choice;
        if (choice.Type == TimeShiftChoice.Assist && OffensePlayers.Count > 0)
        {
            RepairBallOwner();
            assistingPlayer = BallOwner;
            int slot = (currentBallOwnerIndex + choice.AssistIndexModifier) % OffensePlayers.Count;
            currentBallOwnerIndex = slot < 0 ? OffensePlayers.Count - 1 : slot;
        }

        if (!string.IsNullOrEmpty(choice.ForcedOwnerId))
        {
            List<BasketballPlayer> players = IsCoachTeam(HomeTeam) ? HomePlayersOnFloor : VisitorPlayersOnFloor;
            currentBallOwnerIndex = players.FindIndex(player => player.id == choice.ForcedOwnerId);
            if (choice.IsForcingAssist && players.Find(player => player.id == choice.ForcedAssistPlayerId) is { } passer)
            {
                assistingPlayer = passer;
            }
        }

        onCourtPersonaEngine?.EnableTimeshiftForNextAction();
    }
}
