namespace Vexa.Game.Core;

/// <summary>What the player has bought for online play.</summary>
public partial class GlobalPlayerProfile
{
    /// <summary>Gems for his street club, counted since ever: the studio knows how many of them have arrived.</summary>
    public int CityGemsBought;

    private DateTime rankedGamesDay;
    private int rankedGames;

    private static DateTime Today => GameWorld.Current.Clock.GetLocalNow().Date;

    /// <summary>More ranked games than everybody has today.</summary>
    public int GetExtraRankedGames() => rankedGamesDay == Today ? rankedGames : 0;

    public void AddRankedGames(int count) => (rankedGames, rankedGamesDay) = (GetExtraRankedGames() + count, Today);
}
