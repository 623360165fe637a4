namespace Vexa.Game.Basketball;

/// <summary>What the coach can do during a match: time-outs and orders for the next action.</summary>
public sealed partial class BasketballGame
{
    private const int SuggestedReplacements = 2;
    private const int LeastEnergy = 10;

    public bool CanAskForTimeout() => remainingHomeTimeouts > 0;

    public bool IsInTimeout => isInTimeout;

    public void AskForTimeout()
    {
        isInTimeout = true;
        remainingHomeTimeouts--;
        TellPlay(MatchPlay.PlayKind.Timeout, IsCoachTeam(HomeTeam));
    }

    public void OnTimeoutDone()
    {
        isInTimeout = false;
        secondsSinceLastManualTimeout = 0;
    }

    /// <summary>Who can come in for a player: two of his position first, then the rest of the bench in roster order.</summary>
    public List<BasketballPlayer> GetReplacements(BasketballTeam team, BasketballPlayer player)
    {
        List<BasketballPlayer> onFloor = GetPlayersOnFloor(team);
        List<BasketballPlayer> bench = team.ListPlayers.FindAll(other => GetSlot(onFloor, other) < 0);
        List<BasketballPlayer> suggested = [.. bench.Where(other => other.Position == player.Position).Take(SuggestedReplacements)];
        return [.. suggested, .. bench.Except(suggested)];
    }

    /// <summary>The starters on the bench who have some energy left: a little is enough to be better than a fresh substitute.</summary>
    public List<BasketballPlayer> GetRestedStarters(BasketballTeam team)
    {
        List<BasketballPlayer> onFloor = GetPlayersOnFloor(team);
        return team.GetStarters().FindAll(player =>
            GetSlot(onFloor, player) < 0 && !player.IsInjured() && player.GameEnergy >= LeastEnergy);
    }

    /// <summary>Each takes his own place again, or that of another substitute.</summary>
    public void SendIn(BasketballTeam team, IEnumerable<BasketballPlayer> starters)
    {
        List<BasketballPlayer> five = team.GetStarters();
        foreach (BasketballPlayer starter in starters)
        {
            List<BasketballPlayer> onFloor = GetPlayersOnFloor(team);
            BasketballPlayer inHisPlace = onFloor[GetSlot(five, starter)];
            if ((GetSlot(five, inHisPlace) < 0 ? inHisPlace : onFloor.Find(player => GetSlot(five, player) < 0)) is { } substitute)
            {
                SwapPlayers(team, substitute, starter);
            }
        }
    }

    public int GetRemainingTimeouts() => remainingHomeTimeouts;

    /// <summary>The choice decides the kind of the next shot, and may give the ball to someone else first.</summary>
    public void OnTimeshiftDecisionTaken(BasketTimeShiftSituation.BasketTimeShiftChoice choice, OnCourtPersonaEngine? onCourtPersonaEngine)
    {
        LastTimeshiftChoice = choice;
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
            currentBallOwnerIndex = players.FindIndex(player => player.Id == choice.ForcedOwnerId);
            if (choice.IsForcingAssist && players.Find(player => player.Id == choice.ForcedAssistPlayerId) is { } passer)
            {
                assistingPlayer = passer;
            }
        }

        onCourtPersonaEngine?.EnableTimeshiftForNextAction();
    }
}
