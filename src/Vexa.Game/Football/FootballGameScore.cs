namespace Vexa.Game.Football;

/// <summary>The result of a football game.</summary>
[NotBuiltYet]
public class FootballGameScore : GameScore
{
    public override int GetHomeTeamScore() => 0;

    public override int GetVisitorTeamScore() => 0;

    public override void ForgetResult()
    {
    }
}
