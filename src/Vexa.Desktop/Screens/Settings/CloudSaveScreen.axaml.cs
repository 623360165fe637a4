/*
 * Stores the open career in the cloud and brings the stored one back. Each visit starts with
 * LogIn, after which UpdateUi shows either the logged-out page or the storage page, filled from
 * the cloud metadata. Store and Load ask for consent where another state would be lost, then run
 * CloudSaveHelper on a pool thread under the busy overlay. Two flags steer the screen: isInCareer
 * decides whether there is anything to store, and hasSaved bars loading after a successful store.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>The storage unit in which one career waits for its coach. It opens from the list of careers, too, without one in play.</summary>
public sealed partial class CloudSaveScreen : AbstractPlayerScreen
{
    /// <summary>
    /// UpdateUi reads Season and PlayerProfile without null checks when this is true, so it may be
    /// set only while a season is loaded.
    /// </summary>
    private bool isInCareer;

    /// <summary>What was stored during this visit is what the player has before him.</summary>
    private bool hasSaved;

    public CloudSaveScreen() => InitializeComponent();

    private static BackendAccount Account => BackendAccount.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (fromBack)
        {
            return;
        }

        // SettingsArgs means the screen was opened outside a career, even if a season happens to
        // be loaded.
        isInCareer = args is not SettingsArgs && Season is not null;
        HasSideBar = isInCareer;
        if (isInCareer)
        {
            base.OnNavigateTo(args, fromBack);
        }

        LogIn().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_CLOUD_SAVES";

    private async Task LogIn()
    {
        Task login = Account.Login();
        // A login that is already complete goes straight to UpdateUi, without the overlay showing
        // up for nothing. What is shown depends on Account.IsLoggedIn, not on the task's result.
        if (!login.IsCompleted)
        {
            await BusyOverlay.Instance.Run(GetString("busy_working"), _ => login);
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        LoggedOutPage.IsVisible = !Account.IsLoggedIn;
        StoragePage.IsVisible = Account.IsLoggedIn;
        CloudSaveMetadata? stored = CloudSaveHelper.GetCloudSaveMetadata();
        Heading.IsVisible = BackupDay.IsVisible = BackupDateLabel.IsVisible = LoadButton.IsVisible = stored is not null;
        Explanation.Text = GetString(stored is null ? "cloud_saves_empty_details" : "cloud_saves_details").WithoutWidow();
        if (stored is null)
        {
            BackupTeamName.Text = GetString("cloud_saves_empty");
        }
        else
        {
            Show(stored);
        }

        if (isInCareer)
        {
            NowTeam.Text = $"{CoachTeam}";
            NowDay.Text = WriteDay(PlayerProfile!.SeasonsCount, Season!.CurrentDay);
        }

        // The order matters: outside a career the profile isn't touched.
        bool canStore = isInCareer && PlayerProfile!.CanUseCloudSaveThisSeason;
        Now.IsVisible = StoreButton.IsVisible = SeasonHint.IsVisible = isInCareer;
        StoreButton.IsEnabled = canStore;
        StoreButton.Classes.Set("primary", canStore);
        // Loading is the main action outside a career. Within one it is storing, and once this
        // season's store is used up neither button is primary.
        LoadButton.Classes.Set("primary", !isInCareer);
        SeasonHint.Text = GetString(canStore ? "cloud_saves_left" : "cloud_saves_already_saved").WithoutWidow();
    }

    private void Show(CloudSaveMetadata stored)
    {
        EmblemDesign emblem = EmblemDesign.Of(stored.TeamLogo ?? "", TeamUiUtils.ParseColor(stored.TeamColor));
        Case.Source = new ScenePicture("storage.case", emblem.First, emblem.Second);
        BackupTeamLogo.Source = new EmblemPicture(emblem);
        Heading.Text = GetString("cloud_saves_stored");
        BackupTeamName.Text = stored.TeamName;
        BackupDay.Text = WriteDay(stored.SeasonsCount, stored.SeasonDay);
        BackupDateLabel.Text = GetString("cloud_saves_date", TimeUtils.TimestampToDateTime(stored.SaveTimestamp));
    }

    /// <summary>
    /// Days are counted from 0 but shown from 1: day 0 of season 2 is written with the figures 2
    /// and 1.
    /// </summary>
    private static string WriteDay(int season, int day) => TranslationService.Instance.GetString("career_arrived_season", season, day + 1);

    private async Task Store()
    {
        // Only a stored career with another game id needs consent. An empty storage, or an older
        // state of this same career, is overwritten without a question.
        if (CloudSaveHelper.GetCloudSaveMetadata() is { } stored && stored.GameId != DataContainer.Instance.DataSaver.GetCurrentGameId() && !await ConfirmLoss(stored))
        {
            return;
        }

        string club = $"{CoachTeam}";
        // A null answer means success; anything else is the translation key of the reason, which
        // the toast below looks up.
        string? refusal = await BusyOverlay.Instance.Read(GetString("cloud_saves_loading"), () => Task.Run(CloudSaveHelper.StartCloudSave));
        // An earlier success stays: if a second store is refused, hasSaved is still true.
        hasSaved |= refusal is null;
        UpdateUi();
        Toast(refusal is null ? GetString("cloud_saves_save_success", club) : GetString(refusal));
    }

    /// <summary>There is room for one: another career would be gone, which its coach may have deleted elsewhere.</summary>
    private Task<bool> ConfirmLoss(CloudSaveMetadata stored) => new ConfirmPopup(
        GetString("cloud_saves_replace_title"),
        GetString("cloud_saves_replace_text", stored.TeamName, stored.SeasonsCount, stored.SeasonDay + 1),
        GetString("load_game_delete_no"),
        GetString("cloud_saves_replace"),
        isDestructive: true).Show();

    /// <summary>
    /// Passes three gates in turn: nothing stored during this visit, a game id that CloudSaveHelper
    /// accepts, and the player's consent. The first two say why they refuse, while a declined
    /// question just leaves the screen as it is.
    /// </summary>
    private async Task Load(CloudSaveMetadata stored)
    {
        if (hasSaved)
        {
            ToastWithTranslation("cloud_saves_load_error_saved");
        }
        else if (!CloudSaveHelper.HasCorrectGameId())
        {
            ToastWithTranslation("cloud_saves_load_error_game_id");
        }
        else if (await Confirm(stored))
        {
            if (await BusyOverlay.Instance.Read(GetString("cloud_saves_loading"), () => Task.Run(CloudSaveHelper.RestoreCloudSave)) is { } refusal)
            {
                ToastWithTranslation(refusal);
                return;
            }

            // Counted after the restore, so the popup tells of the career that has arrived and not
            // of the one before.
            CareerContents contents = await BusyOverlay.Instance.Read(GetString("busy_working"), CareerContents.Count);
            await new CareerArrivedPopup(GetString("career_arrived_storage"), contents).Show();
            // The loading screen would replace the copy of what was here before.
            ScreenManager.DisplayScene("GameScene");
        }
    }

    /// <summary>The player decides between two days that he can see.</summary>
    private Task<bool> Confirm(CloudSaveMetadata stored)
    {
        // Null when no listed save has the stored career's id. The question then has no local day
        // to compare with, uses the general text and isn't marked as destructive.
        GameSaveMetadata? here = DataContainer.Instance.GetListGameSaves()?.Find(save => save.GameId == stored.GameId);
        return new ConfirmPopup(
            GetString("cloud_saves_load_title", stored.SeasonsCount, stored.SeasonDay + 1),
            here is null ? GetString("career_import_details") : GetString("cloud_saves_load_text", here.SeasonsCount, here.SeasonDay + 1),
            GetString("danger_zone_restore_keep"),
            GetString("cloud_saves_load"),
            isDestructive: here is not null).Show();
    }

    private void OnForceCloudSaveClick(object? sender, RoutedEventArgs e) => Store().Watch();

    private void OnLoadCloudSaveClick(object? sender, RoutedEventArgs e)
    {
        if (CloudSaveHelper.GetCloudSaveMetadata() is { } stored)
        {
            Load(stored).Watch();
        }
    }

    private void OnRetryClick(object? sender, RoutedEventArgs e) => LogIn().Watch();
}
