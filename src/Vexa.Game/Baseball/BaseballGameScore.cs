namespace Vexa.Game.Baseball;

/// <summary>The result of a baseball game.</summary>
[NotBuiltYet]
public class BaseballGameScore : GameScore
{
    public override int getGameScoreForPitcher(SportsTeam pitcherTeam) => 0;

    public override string? getWinnerTeamId() => null;

    public override string? getLoserTeamId() => null;

    public override int getHomeTeamScore() => 0;

    public override int getVisitorTeamScore() => 0;
}
