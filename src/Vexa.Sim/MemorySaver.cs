/*
 * Holds what is saved in one dictionary, by key. A load hands back the very object that was saved,
 * so later changes to it show in the next load without another save. The useGameId flag is
 * ignored, and records of different game ids share their keys. Writes take effect at once, so a
 * transaction has nothing to commit or roll back.
 */
namespace Vexa.Sim;

/// <summary>Keeps the career's records in memory as they are, so that a run measures the league and not the disk.</summary>
public sealed class MemorySaver : IDataSaver
{
    private readonly Dictionary<string, object> stored = [];
    private string? gameId;

    public void Save(string key, object? data, bool useGameId)
    {
        // Saving null removes the record, so the dictionary holds no null values.
        if (data is null)
        {
            Delete(key, useGameId);
        }
        else
        {
            stored[key] = data;
        }
    }

    public void SaveIfChanged(string key, object data, bool useGameId) => Save(key, data, useGameId);

    public Task SaveAsync(string key, object? data, bool useGameId)
    {
        Save(key, data, useGameId);
        return Task.CompletedTask;
    }

    public void Init()
    {
    }

    public void Delete(string key, bool useGameId) => stored.Remove(key);

    /// <summary>
    /// An unknown key gives the default of T, while a record of another type fails at the cast.
    /// </summary>
    public T? Load<T>(string key, bool useGameId) => stored.TryGetValue(key, out object? data) ? (T)data : default;

    public void DeleteAll() => stored.Clear();

    public void SetCurrentGameId(string? gameId) => this.gameId = gameId;

    public string? GetCurrentGameId() => gameId;

    public void RestoreSaveFolder()
    {
    }

    public void DeleteAllGameDays() => DeleteAll(DataContainer.PrefsGameDay);

    public void DeleteAllArticles() => DeleteAll("dodur_");

    public void DeleteSaveFolder(string gameId) => stored.Clear();

    public ISaveTransaction BeginTransaction() => new NoTransaction();

    private void DeleteAll(string keyPart)
    {
        // The matching keys are listed first, so that nothing is removed from a dictionary still
        // being enumerated.
        foreach (string key in stored.Keys.Where(key => key.Contains(keyPart, StringComparison.Ordinal)).ToList())
        {
            stored.Remove(key);
        }
    }

    private sealed class NoTransaction : ISaveTransaction
    {
        public void Commit()
        {
        }

        public void Dispose()
        {
        }
    }
}
