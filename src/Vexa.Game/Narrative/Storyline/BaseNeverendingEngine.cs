namespace Vexa.Game.Narrative;

/// <summary>The story as it runs in every sport.</summary>
[NotBuiltYet]
public abstract class BaseNeverendingEngine : INeverendingEngine
{
    public bool onSeasonDayPassed(
        PlayerProfile player, SportsTeam team, SportsTeam? rivalTeam, int day, bool isPlayoffs, SeasonConfig seasonConfig, IPostmanEngine postmanEngine) => false;

    /// <summary>The rivalry holds for both clubs.</summary>
    public void createNewRival(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, IPostmanEngine postmanEngine)
    {
        team.createNewRival(rivalTeam.id);
        rivalTeam.createNewRival(team.id);
    }

    /// <summary>Counts a game of the challenge that a late chapter sets the coach.</summary>
    public void OnRedezazavaGameEnded(PlayerProfile player, SportsTeam team, bool hasWon, IPostmanEngine postmanEngine) =>
        player.OnRedezazavaGameEnded(hasWon);

    public void OnSeasonFinished(
        PlayerProfile player, SportsTeam coachTeam, SportsTeam? rivalTeam, bool hasWonCup, IPostmanEngine postmanEngine, bool isRivalryEnabled)
    {
    }
}
