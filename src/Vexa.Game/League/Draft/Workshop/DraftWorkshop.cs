using System.Text.Json;

namespace Vexa.Game.League;

/// <summary>Keeps the draft classes that the player makes himself. They are the same in every career.</summary>
public static class DraftWorkshop
{
    public const string PrefsCustomDraftClasses = "PREFS_CUSTOM_DRAFT_CLASSES";

    private const double Version = 1;

    private static IDataSaver Saver => DataContainer.Instance.DataSaver;

    public static string GetDraftFilePath(string id) => "draft_" + id;

    public static string GetDraftFolderPath() => "custom_draft";

    /// <summary>The player's classes, for their ids and names.</summary>
    public static List<ImportedDraftClass> ListClasses() => LoadMetadatas().ListDraftClasses;

    /// <summary>A new class, with its own copies of these prospects.</summary>
    public static ImportedDraftClass Create(string? name = null, IEnumerable<BasketCustomRosterDataPlayer>? prospects = null)
    {
        ImportedDraftClass draftClass = new() { Version = Version, ListPlayers = [.. (prospects ?? []).Select(CustomProspects.Copy)] };
        draftClass.Name = name ?? draftClass.Name;
        SaveDraftClass(draftClass, true);
        return draftClass;
    }

    /// <summary>Nothing when its file is missing or can't be read.</summary>
    public static ImportedDraftClass? Open(string id)
    {
        try
        {
            Logger.Log("Loading draft with id " + id);
            ImportedDraftClass? draftClass = JsonConverter.FromJson<ImportedDraftClass>(SaveManager.LoadJson(GetDraftFilePath(id), GetDraftFolderPath()));
            Logger.Log("Draft class loaded");
            return draftClass;
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    /// <param name="withMetadatas">It is new, or has another name.</param>
    public static void SaveDraftClass(ImportedDraftClass draftClass, bool withMetadatas)
    {
        SaveManager.SaveJson(JsonConverter.ToJson(draftClass), GetDraftFilePath(draftClass.Id), GetDraftFolderPath());
        if (withMetadatas)
        {
            ChangeMetadatas(metadatas => metadatas.UpdateDraftClass(draftClass));
        }
    }

    /// <summary>A name of which nothing is left without forbidden characters changes nothing.</summary>
    public static bool Rename(ImportedDraftClass draftClass, string name)
    {
        if (Strings.CleanInput(name).Length == 0)
        {
            return false;
        }

        draftClass.Name = name.Trim();
        SaveDraftClass(draftClass, true);
        return true;
    }

    public static void Delete(ImportedDraftClass draftClass)
    {
        ChangeMetadatas(metadatas => metadatas.RemoveDraftClass(draftClass.Id));
        SaveManager.DeleteJson(GetDraftFilePath(draftClass.Id), GetDraftFolderPath());
    }

    private static CustomDraftClassMetadatas LoadMetadatas() => Saver.Load<CustomDraftClassMetadatas>(PrefsCustomDraftClasses, false) ?? new();

    private static void ChangeMetadatas(Action<CustomDraftClassMetadatas> change)
    {
        CustomDraftClassMetadatas metadatas = LoadMetadatas();
        change(metadatas);
        Saver.Save(PrefsCustomDraftClasses, metadatas, false);
    }
}
