namespace Vexa.Desktop.Framework;

/// <summary>A fresh start of the window: everything open closes, the game is made ready, and a first screen opens.</summary>
public abstract class StartScene
{
    /// <summary>Ends when the first screen is open, or when the player has been told why it isn't.</summary>
    public async Task Start()
    {
        ScreenManager stack = ScreenManager.Instance;
        try
        {
            await Task.Run(Prepare);
            SettingsInUse.Apply();
            stack.BeginScene();
            stack.LoadScreen(GetFirstScreen(), true);
            _ = Task.Run(ContinueInBackground);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            stack.CloseAll();
            stack.LoadScreen<StartFailedScreen>(true, new StartFailedArgs(this, exception));
        }
    }

    /// <summary>What has to be ready before the first screen; runs on a worker.</summary>
    protected abstract void Prepare();

    protected abstract Type GetFirstScreen();

    /// <summary>What may come while the player already looks at the first screen; runs on a worker.</summary>
    protected virtual void ContinueInBackground()
    {
    }
}
