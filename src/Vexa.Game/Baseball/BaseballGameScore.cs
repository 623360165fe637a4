namespace Vexa.Game.Baseball;

/// <summary>The result of a baseball game.</summary>
[NotBuiltYet]
public class BaseballGameScore : GameScore
{
    public override int GetHomeTeamScore() => 0;

    public override int GetVisitorTeamScore() => 0;

    public override void ForgetResult()
    {
    }
}
