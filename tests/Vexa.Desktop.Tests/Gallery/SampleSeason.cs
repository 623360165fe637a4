namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The sample career in the middle of its first season.</summary>
internal static class SampleSeason
{
    private const int Day = 43;

    public static BasketballSeason Season { get; private set; } = new();

    public static BasketballTeam Coached => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    /// <summary>Plays the season up to its sample day.</summary>
    public static void Reach()
    {
        Season = BasketballDataContainer.Instance.GetSeason()!;
        while (Season.currentDay < Day)
        {
            PlayDay();
        }

        // Nobody has rested the team in all that time.
        for (int i = 0; i < Coached.ListPlayers.Count; i++)
        {
            Coached.ListPlayers[i].ChangeEnergy(100 - i * 17 % 60);
            Coached.ListPlayers[i].ChangeMorale(100 - i * 23 % 70);
        }
    }

    /// <summary>Plays the current day and answers it.</summary>
    public static BasketballGameDay PlayDay()
    {
        Season = BasketballDataContainer.Instance.GetSeason()!;
        BasketballGameDay day = Season.GetCurrentGameDay()!;
        Season.FinishCurrentGameDay(DataContainer.Instance.GetPlayerTeamId());
        return day;
    }

    public static List<StandingsRow> GetStandings(int conference)
    {
        StandingsCalculator<BasketballTeam> standings = Season.GetStandings();
        return [.. standings.listTeams.Where(team => team.conference == conference).Select((team, index) =>
            StandingsRow.Of(team, standings.mapTeamsStats[team.id], team == Coached, index + 1) with { IsCut = index == 7 })];
    }
}
