namespace Vexa.Game.Core;

/// <summary>What the player has bought, above all for online play.</summary>
public partial class GlobalPlayerProfile
{
    /// <summary>By gamer tag.</summary>
    private Dictionary<string, int> cityGems = [];

    /// <summary>What each career has paid for the account, by its id: an older copy of the career doesn't know of the last purchases.</summary>
    private Dictionary<string, int> creditsSpent = [];

    private DateTime rankedGamesDay;
    private int rankedGames;

    /// <summary>In all careers.</summary>
    public int PurchasesMade { get; set; }

    private static DateTime Today => GameWorld.Current.Clock.GetLocalNow().Date;

    /// <summary>All gems that were ever bought for an account's street club: the studio knows how many of them have arrived.</summary>
    public int GetCityGems(string? gamerTag) => cityGems.GetValueOrDefault(gamerTag ?? "");

    public void AddCityGems(string? gamerTag, int gems) => cityGems[gamerTag ?? ""] = GetCityGems(gamerTag) + gems;

    public int GetCreditsSpent(string? gameId) => creditsSpent.GetValueOrDefault(gameId ?? "");

    public void RememberCreditsSpent(string? gameId, int credits) => creditsSpent[gameId ?? ""] = credits;

    /// <summary>A career that goes on in another slot has paid there what it paid here.</summary>
    public void CopyCreditsSpent(string? gameId, string? newGameId) =>
        RememberCreditsSpent(newGameId, Math.Max(GetCreditsSpent(gameId), GetCreditsSpent(newGameId)));

    /// <summary>More ranked games than everybody has today.</summary>
    public int GetExtraRankedGames() => rankedGamesDay == Today ? rankedGames : 0;

    public void AddRankedGames(int count) => (rankedGames, rankedGamesDay) = (GetExtraRankedGames() + count, Today);
}
