namespace Vexa.Game.Baseball;

[NotBuiltYet]
public class BaseballPitcher : BaseballPlayer
{
    public bool isStarter;

    public bool IsCloser() => false;
}
