namespace Vexa.Game.Core;

/// <summary>One game's result.</summary>
[SavedRecord]
public abstract class GameScore
{
    public string id = "";
    public string homeTeamId = "";
    public string visitorTeamId = "";

    /// <summary>Baseball's score of the team's starting pitcher; 0 in the other sports.</summary>
    public abstract int GetGameScoreForPitcher(SportsTeam pitcherTeam);

    public abstract string? GetWinnerTeamId();

    public abstract string? GetLoserTeamId();

    public abstract int GetHomeTeamScore();

    public abstract int GetVisitorTeamScore();
}
