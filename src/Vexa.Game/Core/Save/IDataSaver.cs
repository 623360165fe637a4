namespace Vexa.Game.Core;

/// <summary>Keeps whole objects on the device, one under each key, in the current career's folder or in the global one.</summary>
public interface IDataSaver
{
    /// <summary>Stores <paramref name="data"/> under the key; nothing as data deletes the key.</summary>
    void Save(string key, object? data, bool useGameId);

    /// <summary>The same, but a file that holds exactly this already stays as it is.</summary>
    void SaveIfChanged(string key, object data, bool useGameId);

    Task SaveAsync(string key, object? data, bool useGameId);

    void Init();

    void Delete(string key, bool useGameId);

    /// <summary>The stored object, or the type's default when nothing is stored.</summary>
    T? Load<T>(string key, bool useGameId);

    void DeleteAll();

    void SetCurrentGameId(string? gameId);

    string? GetCurrentGameId();

    void RestoreSaveFolder();

    void DeleteAllGameDays();

    void DeleteAllArticles();

    void DeleteSaveFolder(string gameId);

    /// <summary>Holds back what is written of the career, and of what the player owns and has taken, until it is committed or given up.</summary>
    ISaveTransaction BeginTransaction();
}
