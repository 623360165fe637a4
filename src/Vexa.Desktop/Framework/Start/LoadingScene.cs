namespace Vexa.Desktop.Framework;

/// <summary>What is done while the player waits for his career.</summary>
public static class LoadingScene
{
    /// <summary>
    /// Mends the career and copies it, so that the next damage can be mended, too. Without a coach or a season it is no career, and replaces
    /// no copy.
    /// </summary>
    public static void BackUpCareer()
    {
        try
        {
            DataContainer.Instance.Open(GameType.Basketball);
            DataContainer container = DataContainer.Instance;
            if (container.DataSaver is not DataSaver saver)
            {
                return;
            }

            saver.CopyPlayerFolders();

            // Who comes from the menu still has his career in memory, and that is whole.
            container.SaveCareer();
            saver.MendSaveFolder();
            if (container.GetPlayer() is not null && BasketballDataContainer.Instance.GetSeason() is not null)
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

    /// <summary>Reads what the first screens would otherwise wait for.</summary>
    public static void ReadAhead()
    {
        try
        {
            _ = Career.Feed;
            GameAssets.Get<ProceduralTextMetadata>();
            // The inbox knows its offices.
            Career.Inbox.IsOffice("");
            _ = AwardArt.Instance;
            DataContainer.Instance.GetSeasonHistory<BasketHistory>();
        }
        catch (Exception exception)
        {
            // The screen will need the same and tell the player.
            Logger.LogException(exception);
        }
    }
}
