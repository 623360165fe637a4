namespace Vexa.Game.Baseball;

/// <summary>A baseball player: a batter or a pitcher.</summary>
[NotBuiltYet]
public abstract class BaseballPlayer : SportsPlayer
{
    public const int LEFT_HANDED = 1;

    public int hand;

    /// <summary>The position as lists show it.</summary>
    public virtual string GetPositionLetter() => "";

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
