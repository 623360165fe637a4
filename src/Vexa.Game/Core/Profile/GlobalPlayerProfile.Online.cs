namespace Vexa.Game.Core;

/// <summary>What the player has bought for one day of online play.</summary>
public partial class GlobalPlayerProfile
{
    private DateTime rankedGamesDay;
    private int rankedGames;

    private static DateTime Today => GameWorld.Current.Clock.GetLocalNow().Date;

    /// <summary>More ranked games than everybody has today.</summary>
    public int GetExtraRankedGames() => rankedGamesDay == Today ? rankedGames : 0;

    public void AddRankedGames(int count) => (rankedGames, rankedGamesDay) = (GetExtraRankedGames() + count, Today);
}
