namespace Vexa.Desktop.Framework;

/// <summary>What is done while the player waits for his career.</summary>
public static class LoadingScene
{
    /// <summary>What takes long to read, and is needed on one page only.</summary>
    private static readonly Func<object>[] RareCatalogues =
    [
        GameAssets.Get<StadiumData>,
        GameAssets.Get<HighSchoolMetadatas>,
        GameAssets.Get<Achievements>,
        GameAssets.Get<IapCatalog>,
        GameAssets.Get<FrontOfficeMetadata>,
        GameAssets.Get<EpicTiersMetadata>,
        GameAssets.Get<ElectionGameMetadatas>,
        GameAssets.Get<StorylineData>,
        GameAssets.Get<PersonaFlavorData>,
        GameAssets.Get<BlacktopTeams>,
        GameAssets.Get<HelpMessages>,
        GameAssets.Get<AssistantMessages>,
        GameAssets.Get<MinorCoachSkillMetadatas>,
        GameAssets.Get<AgeOfPlayerMetadatas>,
        GameAssets.Get<MpCityFacilities>,
        GameAssets.Get<InventoryItemDefinitions>,
    ];

    /// <summary>
    /// Mends the career and copies it, so that the next damage can be mended, too. What isn't a whole career replaces no copy.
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
            if (container.IsWhole())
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
            ScoutingEngine.GetInstance().GetDraftScouts();
        }
        catch (Exception exception)
        {
            // The screen will need the same and tell the player.
            Logger.LogException(exception);
        }
    }

    /// <summary>Reads the rest while the player looks at his first screen.</summary>
    public static void ReadLater() => Task.Run(() => Array.ForEach(RareCatalogues, read => read())).Watch();
}
