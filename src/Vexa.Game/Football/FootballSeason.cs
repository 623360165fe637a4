namespace Vexa.Game.Football;

/// <summary>A year of football.</summary>
[NotBuiltYet]
public class FootballSeason : Season
{
    public override int draftDay => 0;

    public override int daysInSeason => 0;

    public override int DraftRoundsNumber => 0;

    public override void AddNewTeam(SportsTeam newTeam)
    {
    }

    public override void GenerateGameDayForDay(int day)
    {
    }

    public override void SaveGamedays()
    {
    }

    public override bool IsSeasonComplete() => false;

    public override T? GetTeamById<T>(string? teamId) where T : class => null;

    public override T? GetTeamStatsById<T>(string? teamId) where T : class => null;

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => false;
}
