using System.Text.Json;

namespace Vexa.Game.Services;

/// <summary>
/// Keeps one career with the player's account: stored away once a season, and brought back here or on another computer. What can't be
/// done answers the key of the text that says why; nothing has changed then.
/// </summary>
public static class CloudSaveHelper
{
    public const string CloudSaveFileName = "cloud_save.dvx";
    public const string CloudSaveMetadata = "cloud_save_meta";

    internal const string PermissionEntry = "can_load_cloud_save";

    private const string SwitchEntry = "cloud_saves_enabled";
    private const string Yes = "true";

    private const string AlreadyStored = "cloud_saves_already_saved";
    private const string Failed = "cloud_saves_error";
    private const string SwitchedOff = "cloud_saves_disabled";

    private static BackendAccount Account => BackendAccount.Instance;

    private static DataContainer Container => DataContainer.Instance;

    public static bool AreCloudSavesEnabled() => Account.GetTitleDataValue(SwitchEntry) == Yes;

    public static bool HasRightToLoadCurrentCloudSave() => Account.UserReadOnlyData.GetValueOrDefault(PermissionEntry) == Yes;

    /// <summary>Of the career that is stored, as the account's data told when they were last read; nothing when there is none.</summary>
    public static CloudSaveMetadata? GetCloudSaveMetadata()
    {
        try
        {
            // The backend keeps the text of the description as JSON once more.
            return Account.UserReadOnlyData.TryGetValue(CloudSaveMetadata, out string? stored) && JsonConverter.FromJson<string>(stored) is { } description
                ? JsonConverter.FromJson<CloudSaveMetadata>(description)
                : null;
        }
        catch (JsonException exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    /// <summary>The stored career may take the place of itself, or a free one. Another career of this computer has to be opened first.</summary>
    public static bool HasCorrectGameId() => GetCloudSaveMetadata() is { } stored && HasPlaceFor(stored.GameId);

    /// <summary>Stores the current career away. The season's save is used up when the account has confirmed it, and not before.</summary>
    public static async Task<string?> StartCloudSave()
    {
        if (Container.GetPlayer() is not { CanUseCloudSaveThisSeason: true })
        {
            return AlreadyStored;
        }

        if (!AreCloudSavesEnabled())
        {
            return SwitchedOff;
        }

        // The game may have ended after the account had confirmed it.
        await Account.GetUserData();
        bool isStored = GetCloudSaveMetadata() is { } stored
            && stored.GameId == Container.DataSaver.GetCurrentGameId()
            && stored.SeasonsCount == Container.GetPlayer()!.SeasonsCount;
        if (!isStored && !await Guarded(Store))
        {
            return Failed;
        }

        Container.GetPlayer()!.CanUseCloudSaveThisSeason = false;
        Container.SavePlayer();
        await Account.GetUserData();
        return isStored ? AlreadyStored : null;
    }

    /// <summary>Brings the stored career back and opens it. What stood in its place is the career's safety copy until it is loaded again.</summary>
    public static async Task<string?> RestoreCloudSave()
    {
        if (!AreCloudSavesEnabled())
        {
            return SwitchedOff;
        }

        if (!await Account.GetUserData())
        {
            return Failed;
        }

        if (!HasRightToLoadCurrentCloudSave())
        {
            return "cloud_saves_load_error_already";
        }

        if (!HasCorrectGameId())
        {
            return "cloud_saves_load_error_game_id";
        }

        return await Guarded(Restore) ? null : Failed;
    }

    private static async Task<bool> Store()
    {
        string gameId = Container.DataSaver.GetCurrentGameId()!;
        return await Account.UploadFile(CloudArchive.Pack(gameId), CloudSaveFileName) && await CommitCloudSave(gameId);
    }

    private static Task<bool> CommitCloudSave(string gameId)
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        CloudSaveMetadata description = new(gameId, season.GetTeamById(Container.GetPlayerTeamId())!)
        {
            SeasonsCount = Container.GetPlayer()!.SeasonsCount,
            SeasonDay = season.CurrentDay,
        };
        return Account.ExecuteCloudScript("commitCloudSave", JsonConverter.ToJson(description));
    }

    private static async Task<bool> Restore()
    {
        if (await Account.DownloadRemoteCloudSave(CloudSaveFileName) is not { } packed)
        {
            return false;
        }

        // An upload that was never committed may have left another career there than the one described.
        CloudArchive archive = CloudArchive.Read(packed);
        return HasPlaceFor(archive.GameId)
            && await Account.ExecuteCloudScript("onCloudSaveLoaded", JsonConverter.ToJson(GetCloudSaveMetadata()))
            && (await GameSaveImport.Import(archive.Career, archive.GameId)).IsDone;
    }

    private static bool HasPlaceFor(string gameId) =>
        gameId == Container.DataSaver.GetCurrentGameId() || Container.GetListGameSaves()?.Exists(save => save.GameId == gameId) != true;

    /// <summary>Whatever a disk, a network or an archive may bring, the career that is open goes on.</summary>
    private static async Task<bool> Guarded(Func<Task<bool>> work)
    {
        try
        {
            return await work();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return false;
        }
    }
}
