namespace Vexa.Game.Services;

/// <summary>The player's account at the hosted backend.</summary>
[NotBuiltYet]
public sealed class PlayfabService
{
    public static PlayfabService Instance => GameWorld.Current.Single<PlayfabService>();

    /// <summary>True after a successful login.</summary>
    public bool IsLoggedIn => false;

    /// <summary>The user's name at the backend.</summary>
    public string GetGamerTag() => "";

    /// <summary>Starts the login in the background.</summary>
    public void Login()
    {
    }

    /// <summary>Tells the backend what the player did, once he is logged in.</summary>
    public void SendEvent(string eventName, IReadOnlyDictionary<string, object> parameters)
    {
    }

    /// <summary>Posts the records of a live match, each only when it beats the last one posted.</summary>
    public void PostGameStatsOnLeaderboard(SportsTeam team, int gameScore, int mostPoints, int mostAssists, int mostRebounds, bool isWin)
    {
    }

    /// <summary>Posts a season's score on the ranking of its difficulty.</summary>
    public void PostSeasonScoreOnLeaderboard(int score, string suffix)
    {
    }

    public void PostMyPlayerScoreOnLeaderboard(int score)
    {
    }

    /// <summary>Asks the backend to use up one unit of an item.</summary>
    public void ConsumeItem(ItemInstance item, Action onSuccess, Action onError) => onSuccess();
}
