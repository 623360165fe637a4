namespace Vexa.Desktop.Framework;

/// <summary>What is done while the player waits for his career.</summary>
public static class LoadingScene
{
    /// <summary>Copies the career only when its coach and its season can be read: a damaged one never replaces a sound copy.</summary>
    public static void BackUpCareer()
    {
        try
        {
            VexaEngine.Init(GameType.Basketball);
            DataContainer container = DataContainer.Instance;
            if (container.DataSaver is DataSaver saver && container.GetPlayer() is not null && BasketballDataContainer.Instance.GetSeason() is not null)
            {
                saver.CopySaveFolder();
                Logger.Log("Backup complete");
            }
        }
        catch (Exception exception)
        {
            Logger.Log("Cannot backup save");
            Logger.LogException(exception);
        }
    }

    /// <summary>Reads what the first screen would otherwise wait for.</summary>
    public static void ReadAhead()
    {
        try
        {
            _ = Career.Feed;
            GameAssets.Get<ProceduralTextMetadata>();
        }
        catch (Exception exception)
        {
            // The screen will need the same and tell the player.
            Logger.LogException(exception);
        }
    }
}
