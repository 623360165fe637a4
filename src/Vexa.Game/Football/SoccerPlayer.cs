namespace Vexa.Game.Football;

/// <summary>A soccer player. No league is played in this sport.</summary>
[NotBuiltYet]
public class SoccerPlayer : SportsPlayer
{
    public override string GetPositionCode() => "";

    public override int GetPlayerPrice() => 0;

    public override int GetPlayerRating() => 0;

    public override void EvolvePlayerIfNeeded()
    {
    }
}
