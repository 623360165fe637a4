namespace Vexa.Game.CareerModes;

/// <summary>The coach's second team, as the career keeps it in every sport.</summary>
public interface IMinorTeam : ITeam
{
    double GetCurrentPayroll();

    double GetNextYearPayroll();

    /// <summary>Whether one of its players stays over the summer, whatever his contract says.</summary>
    bool Keeps(SportsPlayer player);

    /// <summary>Plays the minor team's game of the day; answers whether it won.</summary>
    bool HandleMinorTeam<T>(T foundTeam, bool hasBigLeagueWon, SeasonConfig seasonConfig) where T : SportsTeam;

    List<T> GetListPlayers<T>() where T : SportsPlayer;

    T? GetPlayerById<T>(string? playerId) where T : SportsPlayer;

    void GenerateListTitlesIfNeeded();
}
