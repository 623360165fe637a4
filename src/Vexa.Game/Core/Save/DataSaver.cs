namespace Vexa.Game.Core;

/// <summary>Keeps everything in memory until the real store takes this file's place.</summary>
[NotBuiltYet]
public sealed class DataSaver : IDataSaver
{
    private readonly Dictionary<string, object> stored = [];
    private string? gameId;

    public void Save(string key, object? data, bool useGameId)
    {
        if (data is null)
        {
            Delete(key, useGameId);
        }
        else
        {
            stored[GetPath(key, useGameId)] = data;
        }
    }

    public Task SaveAsync(string key, object? data, bool useGameId)
    {
        Save(key, data, useGameId);
        return Task.CompletedTask;
    }

    public void Init()
    {
    }

    public void Delete(string key, bool useGameId) => stored.Remove(GetPath(key, useGameId));

    public T? Load<T>(string key, bool useGameId) => stored.TryGetValue(GetPath(key, useGameId), out object? data) ? (T)data : default;

    public void DeleteAll() => stored.Clear();

    public void SetCurrentGameId(string? gameId) => this.gameId = gameId;

    public string? GetCurrentGameId() => gameId;

    public void RestoreSaveFolder()
    {
    }

    public void DeleteAllGameDays()
    {
    }

    public void DeleteAllDodurArticles()
    {
    }

    public void DeleteSaveFolder(string gameId)
    {
    }

    public ISaveTransaction BeginTransaction() => new NoTransaction();

    private string GetPath(string key, bool useGameId) => (useGameId ? gameId + "/" : "") + key;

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
