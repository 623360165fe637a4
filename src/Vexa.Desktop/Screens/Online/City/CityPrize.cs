namespace Vexa.Desktop.Screens.Online;

/// <summary>What a game in the street has brought.</summary>
/// <param name="Points">For the league.</param>
/// <param name="TowerLevel">Where the club stands in the tower now; nothing after a league game.</param>
/// <param name="IsTop">The guards of the tower's top floor are beaten.</param>
public sealed record CityPrize(bool HasWon, string Score, int Points, int? TowerLevel, bool IsTop, int Coins, int Training, int Gems)
{
    /// <param name="club">As it was before the game.</param>
    public static CityPrize Of(MpCityTeam club, MpCityGamePlayedResponse after, OnlineMatch match, bool isTowerMode) => new(
        match.HasWon,
        $"{Figures.Whole(match.HomeScore)}-{Figures.Whole(match.VisitorScore)}",
        after.Points - club.LeaguePoints,
        isTowerMode ? after.TowerModeCurrentLevel : null,
        isTowerMode && match.HasWon && club.TowerModeCurrentLevel == MpCityTeam.TopFloor,
        after.SoftCurrency - club.SoftCurrency,
        after.TrainingPoints - club.TrainingPoints,
        after.HardCurrency - club.HardCurrency);
}
