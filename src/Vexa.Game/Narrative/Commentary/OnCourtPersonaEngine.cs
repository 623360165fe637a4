namespace Vexa.Game.Narrative;

/// <summary>The commentator of the coach's live game: hears every play, and sometimes has something to say.</summary>
[NotBuiltYet]
public class OnCourtPersonaEngine
{
    /// <summary>The next play gets a comment whatever it is.</summary>
    public void EnableTimeshiftForNextAction()
    {
    }

    /// <summary>A decision to offer the coach now, when one fits the player with the ball.</summary>
    public BasketTimeShiftSituation? GetGameSituation(BasketballGame game, BasketballTeam coachTeam, bool isInMyPlayerMode) => null;

    public void OnDunk(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense, BasketGameStats basketGameStats)
    {
    }

    public void OnMidRangeShot(BasketballPlayer oPlayer, BasketballPlayer dPlayer, BasketGameStats basketGameStats)
    {
    }

    public void OnThreePointer(BasketballGame game, BasketballPlayer oPlayer, bool isHomeOffense)
    {
    }

    public void OnBlock(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
    }

    public void OnSteal(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
    }

    public void OnShotFailed(
        BasketballPlayer shooter,
        BasketballPlayer defender,
        bool isThreePointer,
        bool isOffRebound,
        BasketballPlayer? offRebounder,
        BasketballPlayer? defRebounder)
    {
    }

    public void OnFoul(BasketballPlayer shooter, BasketballPlayer defender)
    {
    }

    public void OnNothingHappening(BasketballPlayer shooter, BasketballPlayer defender)
    {
    }
}
