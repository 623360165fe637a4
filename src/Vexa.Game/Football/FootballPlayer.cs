namespace Vexa.Game.Football;

/// <summary>An American football player.</summary>
[NotBuiltYet]
public class FootballPlayer : SportsPlayer
{
    public int playerPosition;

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

    public override bool IsPlayingAtPosition(string position) => false;

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public override bool IsHot() => false;

    public override bool IsCold() => false;
}
