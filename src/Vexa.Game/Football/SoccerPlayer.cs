namespace Vexa.Game.Football;

/// <summary>A soccer player. No league is played in this sport.</summary>
[NotBuiltYet]
public class SoccerPlayer : SportsPlayer
{
    public override int GetPlayerPrice() => 0;

    public override bool isReadyForRetirement() => false;

    public override bool IsMvp() => false;

    public override int GetPlayerRating() => 0;

    public override void evolvePlayerIfNeeded()
    {
    }

    public override void checkForTitles()
    {
    }

    public override bool isPlayingAtPosition(string position) => false;

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public override bool isHot() => false;

    public override bool isCold() => false;
}
