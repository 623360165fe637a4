namespace Vexa.Game.Baseball;

/// <summary>A year of baseball.</summary>
[NotBuiltYet]
public class BaseballSeason : Season
{
    public override int draftDay => 0;

    public override int daysInSeason => 0;

    public override int DraftRoundsNumber => 0;

    public override void AddNewTeam(SportsTeam newTeam)
    {
    }

    public override void generateGameDayForDay(int day)
    {
    }

    public override void saveGamedays()
    {
    }

    public override bool isSeasonComplete() => false;

    public override T? getTeamById<T>(string? teamId) where T : class => null;

    public override T? getTeamStatsById<T>(string? teamId) where T : class => null;

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => false;
}
