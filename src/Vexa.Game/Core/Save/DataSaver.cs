namespace Vexa.Game.Core;

/// <summary>The save store as the career sees it: a key belongs to the current career's folder or to the global one.</summary>
public sealed class DataSaver : IDataSaver
{
    private const string GlobalFolder = "Save";
    private const string CareerPrefix = GlobalFolder + "_";
    private const string ArticlePrefix = "dodur_";
    private const int MostGameDays = 300;
    private const int MostArticles = 200;

    /// <summary>The global files that a career's step stores together with its own.</summary>
    private static readonly string[] PlayerKeys =
    [
        .. typeof(DataSaver).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IPlayerKeeper)))
            .SelectMany(type => (string[])type.GetProperty(nameof(IPlayerKeeper.Keys))!.GetValue(null)!),
    ];

    public string? CurrentGameId;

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

    public void SaveIfChanged(string key, object data, bool useGameId) => SaveManager.SaveIfChanged(data, key, GetFolderName(useGameId));

    public async Task SaveAsync(string key, object? data, bool useGameId)
    {
        string folder = GetFolderName(useGameId);
        Save(key, data, useGameId);
        await Task.Run(() => SaveManager.Flush(key, folder));
    }

    public void Delete(string key, bool useGameId) => SaveManager.Delete(key, GetFolderName(useGameId));

    public T? Load<T>(string key, bool useGameId) => SaveManager.Load<T>(key, GetFolderName(useGameId));

    public void DeleteAll() => SaveManager.DeleteAll(GlobalFolder);

    public void SetCurrentGameId(string? gameId)
    {
        if (gameId != CurrentGameId)
        {
            SaveManager.WriteWaiting();
        }

        CurrentGameId = gameId;
    }

    public string? GetCurrentGameId() => CurrentGameId;

    /// <summary>Replaces the career's damaged and lost files before anything is read of it.</summary>
    public void MendSaveFolder() => SaveManager.MendFolder(GetFolderName(true), DataContainer.PrefsSeason, DataContainer.PrefsPlayer);

    public void CopySaveFolder() => SaveManager.CopyFolder(GetFolderName(true), GetBackupDestinationPath(), true);

    /// <summary>The same for what belongs to no career: the player's own files, and what the servers of this computer keep of him.</summary>
    public void CopyPlayerFolders()
    {
        foreach (string folder in SaveManager.ListFolders().Intersect([GlobalFolder, LocalBackend.Folder]).ToList())
        {
            SaveManager.CopyFolder(folder, SaveFolders.GetCopyFolder(folder), false);
        }

        StudioWorld.Instance.BackUp();
    }

    /// <summary>The career that makes room stays, in a slot of its own: the list finds it there.</summary>
    public void RestoreSaveFolder() =>
        SaveManager.RestoreFolder(GetBackupDestinationPath(), GetFolderName(true), GetFolderName(RandomExtension.GenerateId()));

    /// <summary>Makes room for another state of the career. The safety copy keeps this one.</summary>
    public void ClearSaveFolder()
    {
        string folder = GetFolderName(true);
        if (Directory.Exists(SaveManager.DetermineSavePath(folder)))
        {
            CopySaveFolder();
            SaveFolders.Settle(SaveManager.DetermineSavePath(GetBackupDestinationPath()));
            SaveManager.ListKeys(folder).ToList().ForEach(key => Delete(key, true));
        }
    }

    public void DeleteAllGameDays() => SaveManager.DeleteMatching(GetFolderName(true), DataContainer.PrefsGameDay, MostGameDays);

    /// <summary>Deletes the days that a season no longer lists, and answers how many there were.</summary>
    public int DeleteGameDaysBeside(Season season)
    {
        List<string> left = [.. SaveManager.ListKeys(GetFolderName(true))
            .Where(key => key.StartsWith(DataContainer.PrefsGameDay, StringComparison.Ordinal))
            .Except(season.ListGamedaysIds.Select(id => DataContainer.PrefsGameDay + id))];
        left.ForEach(key => Delete(key, true));
        return left.Count;
    }

    public void DeleteAllArticles() => SaveManager.DeleteMatching(GetFolderName(true), ArticlePrefix, MostArticles);

    public void DeleteSaveFolder(string gameId)
    {
        CurrentGameId = gameId;
        // The copy first: alone, it would bring the career back.
        SaveManager.DeleteFolder(GetBackupDestinationPath());
        SaveManager.DeleteFolder(GetFolderName(true));
    }

    public ISaveTransaction BeginTransaction() => SaveManager.BeginTransaction(GetFolderName(true), GlobalFolder, PlayerKeys);

    /// <summary>The careers that have a folder, or at least a safety copy of one.</summary>
    public HashSet<string> ListGameIds() =>
    [
        .. SaveManager.ListFolders()
            .Select(SaveFolders.GetCopiedFolder)
            .Where(folder => folder.StartsWith(CareerPrefix, StringComparison.Ordinal))
            .Select(folder => folder[CareerPrefix.Length..])
            .Where(gameId => gameId.Length > 0),
    ];

    /// <summary>Whether a career's coach was told that it's over for good.</summary>
    public bool HasEnded(string gameId) => SaveManager.Load<PlayerProfile>(DataContainer.PrefsPlayer, GetFolderName(gameId))?.Verdict is not null;

    /// <summary>What the list of saves shows of a career, read from its own files; nothing when it was never founded.</summary>
    public GameSaveMetadata? DescribeGame(string gameId) => Describe(gameId, GetFolderName(gameId));

    /// <summary>The same of the current career's safety copy; nothing when there is none that could go on.</summary>
    public GameSaveMetadata? DescribeBackup() => CurrentGameId is { } gameId
        && Directory.Exists(SaveManager.DetermineSavePath(GetBackupDestinationPath()))
        && Describe(gameId, GetBackupDestinationPath()) is { TeamName: not null } copy
            ? copy
            : null;

    /// <summary>The name of the folder that holds the career's backup.</summary>
    public string GetBackupDestinationPath() => SaveFolders.GetCopyFolder(GetFolderName(true));

    public string GetFolderName(bool useGameId) => useGameId ? GetFolderName(CurrentGameId) : GlobalFolder;

    public string GetFolderName(string? gameId) => CareerPrefix + gameId;

    private static GameSaveMetadata? Describe(string gameId, string folder)
    {
        PlayerProfile? coach = SaveManager.Load<PlayerProfile>(DataContainer.PrefsPlayer, folder);
        Season? season = SaveManager.Load<Season>(DataContainer.PrefsSeason, folder);
        if (coach is null && season is null)
        {
            return null;
        }

        GameSaveMetadata description = new(gameId);
        if (season?.GetTeamById<SportsTeam>(coach?.TeamId) is { } team)
        {
            description.Refresh(season, team, coach);
            description.LastModificationDate = SaveManager.GetWriteTime(DataContainer.PrefsSeason, folder).ToUnixTimeMilliseconds();
        }

        return description;
    }
}
