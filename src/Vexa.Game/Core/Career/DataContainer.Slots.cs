namespace Vexa.Game.Core;

/// <summary>The careers that the player keeps side by side, each in a save slot.</summary>
public sealed partial class DataContainer
{
    /// <summary>Makes the save store ready and opens the slot that was used last.</summary>
    public void Open(GameType type)
    {
        Type = type;
        Sport = GetSport(type);
        DataSaver.Init();
        CheckListGameSaves();
        DataSaver.SetCurrentGameId(GetLastGameSaveId());
        Logger.Log("Vexa Engine is init!");
    }

    public List<GameSaveMetadata>? GetListGameSaves() => DataSaver.Load<List<GameSaveMetadata>>(PrefsGameSaves, false);

    public string? GetLastGameSaveId() => DataSaver.Load<string>(PrefsLastGameSave, false);

    /// <summary>Opens a new slot, makes it the current one and answers its id. The list shows its career once that is stored.</summary>
    public string AddNewSave()
    {
        string id = RandomExtension.GenerateId();
        SetGameSaveId(id);
        return id;
    }

    /// <summary>Brings the list in line with the careers on the disk: it may be lost, or older than a crash.</summary>
    public void CheckListGameSaves()
    {
        if (DataSaver is not DataSaver saver || !SaveManager.WriteWaiting())
        {
            return;
        }

        List<GameSaveMetadata> saves = GetListGameSaves() ?? [];
        HashSet<string> storedIds = saver.ListGameIds();
        int gone = saves.RemoveAll(save => !storedIds.Contains(save.GameId));
        List<GameSaveMetadata> found = [.. storedIds.Except(saves.Select(save => save.GameId)).Select(saver.DescribeGame).OfType<GameSaveMetadata>()];

        saves.AddRange(found);

        // Lists of before don't tell it. Only the career that is offered to go on with has to.
        int ended = 0;
        while (saves.Find(save => save.GameId == FindSaveToContinue(saves)) is { } next && saver.HasEnded(next.GameId))
        {
            next.HasEnded = true;
            ended++;
        }

        if (gone + found.Count + ended > 0)
        {
            SaveListGameSaves(saves);
        }
    }

    /// <summary>The slot to go on with: the current one or, when its career has ended, the one played last of the others. Nothing when all have ended.</summary>
    public string? FindSaveToContinue() => FindSaveToContinue(GetListGameSaves() ?? []);

    /// <summary>A career is stored in a slot from the first moment on. Where none is current, it's the one played last, or a new one.</summary>
    public void EnsureSave()
    {
        if (GetLastGameSaveId() is null)
        {
            if (FindLastPlayed(GetListGameSaves() ?? []) is { } last)
            {
                SetGameSaveId(last);
            }
            else
            {
                AddNewSave();
            }
        }
    }

    /// <summary>Makes a slot the current one; the career in memory is forgotten when it was another's.</summary>
    public void SetGameSaveId(string gameId)
    {
        if (DataSaver.GetCurrentGameId() != gameId)
        {
            DataSaver.SetCurrentGameId(gameId);
            RestartGame();
        }

        DataSaver.Save(PrefsLastGameSave, gameId, false);
    }

    /// <summary>Brings the slot's entry in the list up to date; a career without one gets it.</summary>
    public void UpdateGameSaveMetadata(string gameSaveId, Season season, SportsTeam team)
    {
        List<GameSaveMetadata> saves = GetListGameSaves() ?? [];
        GameSaveMetadata? entry = saves.Find(save => save.GameId == gameSaveId);
        if (entry is null)
        {
            entry = new GameSaveMetadata(gameSaveId);
            saves.Add(entry);
        }

        entry.Refresh(season, team, GetPlayer());
        SaveListGameSaves(saves);
    }

    /// <summary>Deletes a career. When it was the current one, the one played last before it takes its place.</summary>
    public async Task DeleteGameSave(GameSaveMetadata gameSave)
    {
        string? currentId = DataSaver.GetCurrentGameId();
        await Task.Run(() =>
        {
            DataSaver.DeleteSaveFolder(gameSave.GameId);
            List<GameSaveMetadata> saves = GetListGameSaves() ?? [];
            saves.RemoveAll(save => save.GameId == gameSave.GameId);
            SaveListGameSaves(saves);

            string? nextId = saves.Exists(save => save.GameId == currentId) ? currentId : FindLastPlayed(saves);
            DataSaver.SetCurrentGameId(nextId);
            DataSaver.Save(PrefsLastGameSave, nextId, false);
        });
        if (DataSaver.GetCurrentGameId() != currentId)
        {
            RestartGame();
        }
    }

    /// <summary>Goes back to the career played last when nothing was ever founded in the current slot.</summary>
    public void LeaveUnfoundedSave()
    {
        List<GameSaveMetadata> saves = GetListGameSaves() ?? [];
        string? currentId = GetLastGameSaveId();
        if (saves.Exists(save => save.GameId == currentId) || GetPlayer() is not null || GetSeason() is not null)
        {
            return;
        }

        string? lastPlayed = FindLastPlayed(saves);
        DataSaver.SetCurrentGameId(lastPlayed);
        DataSaver.Save(PrefsLastGameSave, lastPlayed, false);
        RestartGame();
    }

    /// <summary>Goes back to the career played before this one, if there is one. This one stays in the list, as one that nobody has played yet.</summary>
    public void GoToFormerSave()
    {
        string? currentId = GetLastGameSaveId();
        List<GameSaveMetadata> saves = GetListGameSaves() ?? [];
        if (saves.Find(save => save.GameId == currentId) is { } current)
        {
            current.LastModificationDate = 0;
            SaveListGameSaves(saves);
        }

        if (FindLastPlayed(saves.FindAll(save => save.LastModificationDate > 0)) is { } former)
        {
            SetGameSaveId(former);
        }
    }

    public bool IsPlayerPlayingFirstSeasonEver() =>
        GetListGameSaves()?.Exists(save => save.GameId != DataSaver.GetCurrentGameId()) != true && GetPlayer() is { SeasonsCount: 1 };

    private string? FindSaveToContinue(List<GameSaveMetadata> saves) =>
        GetLastGameSaveId() is { } currentId && !saves.Exists(save => save.GameId == currentId && save.HasEnded)
            ? currentId
            : FindLastPlayed(saves.FindAll(save => !save.HasEnded));

    private static string? FindLastPlayed(List<GameSaveMetadata> saves) => saves.MaxBy(save => save.LastModificationDate)?.GameId;

    private void SaveListGameSaves(List<GameSaveMetadata> saves) => DataSaver.Save(PrefsGameSaves, saves, false);
}
