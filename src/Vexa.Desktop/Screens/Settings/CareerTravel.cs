using System.Globalization;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Careers that leave in a file, come back from one, or return to their safety copy.</summary>
/// <param name="asking">The screen that the player is on.</param>
public sealed class CareerTravel(GameControl asking)
{
    public async Task Export()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        string? path = await FileChooser.Instance.ChooseTarget(asking, Text("career_export"), CareerFile.SuggestName(season, team), Text("career_file"), CareerFile.Extension);
        if (path is null)
        {
            return;
        }

        try
        {
            await BusyOverlay.Instance.Read(Text("career_export_busy"), () =>
            {
                CareerFile.Write(path);
                return true;
            });
            asking.Toast(asking.GetString("career_export_done", Path.GetFileName(path)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            asking.ToastWithTranslation("career_export_error");
        }
    }

    public async Task Import()
    {
        if (await FileChooser.Instance.ChooseSource(asking, Text("career_import"), Text("career_file"), CareerFile.Extension) is not { } path)
        {
            return;
        }

        Exception? failure = await BusyOverlay.Instance.Read(Text("career_import_busy"), () => Import(path));
        if (failure is null)
        {
            await GoOn("career_arrived_import");
            return;
        }

        string reason = Text(failure is IOException or UnauthorizedAccessException ? "career_import_error_disk" : "career_import_error");
        new NoticePopup(Text("career_import_error_title"), reason).Show();
    }

    /// <summary>Whether the career's last copy may take its place: the player decides between two days that he can see.</summary>
    public async Task<bool> AskForBackup()
    {
        DataContainer container = DataContainer.Instance;
        if (await BusyOverlay.Instance.Read(Text("busy_working"), () => (container.DataSaver as DataSaver)?.DescribeBackup()) is not { } copy)
        {
            asking.ToastWithTranslation("danger_zone_error");
            return false;
        }

        // The list still knows the day of a career that can't be read any more.
        GameSaveMetadata? now = container.GetListGameSaves()?.Find(save => save.GameId == copy.GameId && save.TeamName is not null);
        return await new ConfirmPopup(
            asking.GetString("danger_zone_restore_title", copy.SeasonsCount, copy.SeasonDay + 1),
            now is null
                ? asking.GetString("danger_zone_restore_text_unknown", Date(copy))
                : asking.GetString("danger_zone_restore_text", Date(copy), now.SeasonsCount, now.SeasonDay + 1, Date(now)),
            Text("danger_zone_restore_keep"),
            Text("danger_zone_restore_act"),
            isDestructive: true).Show();

        static string Date(GameSaveMetadata save) => TimeUtils.TimestampToDateTime(save.LastModificationDate).ToString("g", CultureInfo.CurrentCulture);
    }

    public async Task RestoreBackup()
    {
        if (!await AskForBackup())
        {
            return;
        }

        asking.SendEvent("EVENT_DANGER_ZONE_RESTORE");
        BackendAccount.Instance.SendEvent("EVENT_DANGER_ZONE_RESTORE", new Dictionary<string, object>());
        CareerStepResult result = CareerStepResult.Done;
        await BusyOverlay.Instance.Run(Text("danger_zone_restore_save_loading"), async _ => result = await CareerStep.Run(() =>
        {
            DataContainer.Instance.DataSaver.RestoreSaveFolder();
            DataContainer.Instance.RestartGame();
            // The list of careers still shows the later day.
            Career.Save(withGameDays: false);
            return Task.CompletedTask;
        }));
        if (result.IsDone)
        {
            await GoOn("career_arrived_backup");
        }
        else
        {
            asking.ToastWithTranslation("danger_zone_error");
        }
    }

    public async Task ClearGameDays()
    {
        await BusyOverlay.Instance.Read(Text("busy_working"), () =>
            (DataContainer.Instance.DataSaver as DataSaver)?.DeleteGameDaysBeside(BasketballDataContainer.Instance.GetSeason()!));
        asking.ToastWithTranslation("danger_zone_clear_done");
    }

    private static string Text(string key) => TranslationService.Instance.GetString(key);

    /// <summary>Answers why it failed, if it did.</summary>
    private static async Task<Exception?> Import(string path)
    {
        try
        {
            return (await GameSaveImport.Import(CareerFile.Read(path))).Failure;
        }
        catch (Exception exception)
        {
            // Whatever a file may hold, the career that is open stays.
            Logger.LogException(exception);
            return exception;
        }
    }

    /// <summary>Says what is there now; every way out of that leads into the game, since the screens beneath show the career before.</summary>
    private static async Task GoOn(string titleKey)
    {
        CareerContents contents = await BusyOverlay.Instance.Read(Text("busy_working"), CareerContents.Count);
        await new CareerArrivedPopup(Text(titleKey), contents).Show();
        ScreenManager.Instance.LoadScreen<LoadingScreen>(true);
    }
}
