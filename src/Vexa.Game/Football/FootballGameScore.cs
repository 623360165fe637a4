namespace Vexa.Game.Football;

/// <summary>The result of a football game.</summary>
[NotBuiltYet]
public class FootballGameScore : GameScore
{
    public override int getGameScoreForPitcher(SportsTeam pitcherTeam) => 0;

    public override string? getWinnerTeamId() => null;

    public override string? getLoserTeamId() => null;

    public override int getHomeTeamScore() => 0;

    public override int getVisitorTeamScore() => 0;
}
