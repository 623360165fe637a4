namespace Vexa.Game.Core;

/// <summary>The save store as the career sees it: a key belongs to the current career's folder or to the global one.</summary>
public sealed class DataSaver : IDataSaver
{
    private const string GlobalFolder = "Save";
    private const string BackupSuffix = "_bck";
    private const string ArticlePrefix = "dodur_";
    private const int MostGameDays = 300;
    private const int MostArticles = 200;

    public string? currentGameId;

    public void Init() => SaveManager.Init();

    public void Save(string key, object? data, bool useGameId)
    {
        if (data is null)
        {
            Delete(key, useGameId);
        }
        else
        {
            SaveManager.Save(data, key, GetFolderName(useGameId));
        }
    }

    public async Task SaveAsync(string key, object? data, bool useGameId)
    {
        string folder = GetFolderName(useGameId);
        Save(key, data, useGameId);
        await Task.Run(() => SaveManager.Flush(key, folder));
    }

    public void Delete(string key, bool useGameId) => SaveManager.Delete(key, GetFolderName(useGameId));

    public T? Load<T>(string key, bool useGameId) => SaveManager.Load(key, GetFolderName(useGameId)) is { } stored ? (T)stored : default;

    public void DeleteAll() => SaveManager.DeleteAll(GlobalFolder);

    public void SetCurrentGameId(string? gameId)
    {
        if (gameId != currentGameId)
        {
            SaveManager.WriteWaiting();
        }

        currentGameId = gameId;
    }

    public string? GetCurrentGameId() => currentGameId;

    public void CopySaveFolder() => SaveManager.CopyFolder(GetFolderName(true), GetBackupDestinationPath(), true);

    public void RestoreSaveFolder() => SaveManager.RestoreFolder(GetBackupDestinationPath(), GetFolderName(true));

    public void DeleteAllGameDays() => SaveManager.DeleteMatching(GetFolderName(true), DataContainer.PREFS_GAMEDAY, MostGameDays);

    public void DeleteAllDodurArticles() => SaveManager.DeleteMatching(GetFolderName(true), ArticlePrefix, MostArticles);

    public void DeleteSaveFolder(string gameId)
    {
        currentGameId = gameId;
        SaveManager.DeleteFolder(GetFolderName(true));
        SaveManager.DeleteFolder(GetBackupDestinationPath());
    }

    public ISaveTransaction BeginTransaction() => SaveManager.BeginTransaction(GetFolderName(true));

    /// <summary>The name of the folder that holds the career's backup.</summary>
    public string GetBackupDestinationPath() => GetFolderName(true) + BackupSuffix;

    public string GetFolderName(bool useGameId) => useGameId ? GetFolderName(currentGameId) : GlobalFolder;

    public string GetFolderName(string? gameId) => GlobalFolder + "_" + gameId;
}
