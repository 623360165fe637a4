namespace Vexa.Game.Baseball;

[NotBuiltYet]
public class BaseballBatter : BaseballPlayer
{
    public bool IsSwitchHitter;
}
