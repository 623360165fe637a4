namespace Vexa.Game.Services;

/// <summary>The player's account at the hosted backend.</summary>
[NotBuiltYet]
public sealed class PlayfabService
{
    public static PlayfabService Instance => GameWorld.Current.Single<PlayfabService>();

    /// <summary>Starts the login in the background.</summary>
    public void Login()
    {
    }
}
