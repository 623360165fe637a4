namespace Vexa.Game.Football;

/// <summary>A soccer player. No league is played in this sport.</summary>
[NotBuiltYet]
public class SoccerPlayer : SportsPlayer
{
    public override string GetPositionCode() => "";

    public override int GetPlayerPrice() => 0;

    public override bool IsReadyForRetirement() => false;

    public override bool IsMvp() => false;

    public override int GetPlayerRating() => 0;

    public override void EvolvePlayerIfNeeded()
    {
    }

    public override void CheckForTitles()
    {
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public override bool IsHot() => false;

    public override bool IsCold() => false;
}
