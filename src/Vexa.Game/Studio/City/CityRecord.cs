namespace Vexa.Game.Studio;

/// <summary>A player's street club, and what is open between him and the studio.</summary>
[SavedRecord]
internal sealed class CityRecord
{
    public const int LeagueGamesADay = 10;
    public const int TowerGamesADay = 5;

    private const int MostPaydays = 400;

    /// <summary>Its money, points and levels hold, whatever was sent. Nothing before it was founded.</summary>
    public MpCityTeam? Club;

    /// <summary>The mornings on which the houses have paid, the latest payment last. Each pays once, whatever the clock was set to since.</summary>
    public List<int> Paydays = [];

    public DailyGames LeagueGames = new();
    public DailyGames TowerGames = new();

    /// <summary>By their gamer tags: who waits to be played, in the league and in the tower; empty for nobody.</summary>
    public string LeagueOpponent = "";

    public string TowerOpponent = "";

    /// <summary>The days on which he won on the tower's top floor, one for each season of the ladder.</summary>
    public List<int> TopFloorDays = [];

    /// <summary>Trainings that were paid for, until the player's new rating arrives.</summary>
    public List<CityTraining> PaidTrainings = [];

    /// <summary>The gems of the store that have reached the club.</summary>
    public int GemsDelivered;

    /// <summary>Up with a win, and down again with a defeat; what was reached stays on the board.</summary>
    public void Climb(MpCityTeam club, bool hasWon)
    {
        if (hasWon && club.TowerModeCurrentLevel == MpCityTeam.TopFloor && !TopFloorDays.Exists(day => RankedSeasons.Find(day) == RankedSeasons.Current))
        {
            TopFloorDays.Add(StudioClock.Today);
        }

        club.TowerModeCurrentLevel = Math.Clamp(club.TowerModeCurrentLevel + (hasWon ? 1 : -1), 1, MpCityTeam.TopFloor);
        club.TowerModeMaxLevel = Math.Max(club.TowerModeMaxLevel, club.TowerModeCurrentLevel);
    }

    /// <summary>How many of the last mornings have not paid yet. From now on, they have.</summary>
    public int CountPaydays(int most)
    {
        List<int> due = [.. Enumerable.Range(StudioClock.Today - most + 1, most).Except(Paydays)];
        Paydays.AddRange(due);
        Paydays.RemoveRange(0, Math.Max(0, Paydays.Count - MostPaydays));
        return due.Count;
    }
}
