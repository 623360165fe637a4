namespace Vexa.Desktop.Screens.Online;

/// <summary>What a game in the street has brought.</summary>
/// <param name="Points">For the league.</param>
/// <param name="TowerLevel">Where the club stands in the tower now; nothing after a league game.</param>
public sealed record CityPrize(bool HasWon, string Score, int Points, int? TowerLevel, int Coins, int Training, int Gems)
{
    /// <param name="club">As it was before the game.</param>
    public static CityPrize Of(MpCityTeam club, MpCityGamePlayedResponse after, OnlineMatch match, bool isTowerMode) => new(
        match.HasWon,
        $"{Figures.Whole(match.HomeScore)}-{Figures.Whole(match.VisitorScore)}",
        after.Points - club.LeaguePoints,
        isTowerMode ? after.TowerModeCurrentLevel : null,
        after.SoftCurrency - club.SoftCurrency,
        after.TrainingPoints - club.TrainingPoints,
        after.HardCurrency - club.HardCurrency);
}
