namespace Vexa.Game.Studio;

/// <summary>A player's street club, and what is open between him and the studio.</summary>
[SavedRecord]
internal sealed class CityRecord
{
    public const int LeagueGamesADay = 10;
    public const int TowerGamesADay = 5;

    /// <summary>Its money, points and levels hold, whatever was sent. Nothing before it was founded.</summary>
    public MpCityTeam? Club;

    /// <summary>The last morning on which the houses have paid.</summary>
    public int LastPayday;

    public DailyGames LeagueGames = new();
    public DailyGames TowerGames = new();

    /// <summary>By their gamer tags: who waits to be played, in the league and in the tower; empty for nobody.</summary>
    public string LeagueOpponent = "";

    public string TowerOpponent = "";

    /// <summary>Trainings that were paid for, until the player's new rating arrives.</summary>
    public List<CityTraining> PaidTrainings = [];

    /// <summary>The gems of the store that have reached the club.</summary>
    public int GemsDelivered;
}
