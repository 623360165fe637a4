namespace Vexa.Game.Football;

/// <summary>An American football player.</summary>
[NotBuiltYet]
public class FootballPlayer : SportsPlayer
{
    public int playerPosition;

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
