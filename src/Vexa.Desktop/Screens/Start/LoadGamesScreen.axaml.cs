using Avalonia.Interactivity;
using Vexa.Desktop.Screens.Settings;

namespace Vexa.Desktop.Screens.Start;

/// <summary>All careers, to be continued or deleted.</summary>
public sealed partial class LoadGamesScreen : AbstractScreen
{
    private bool isSortingByDate = true;

    public LoadGamesScreen() => InitializeComponent();

    private static DataContainer Container => DataContainer.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack) => UpdateUi();

    public override string? GetScreenNameForAnalytics() => null;

    public void OnSaveClick(GameSaveMetadata metadata)
    {
        Container.SetGameSaveId(metadata.GameId);
        NavigateToScreen("MainMenu/Loading");
    }

    /// <summary>Deletes the career when the player, told what he loses, still wants it.</summary>
    public async Task OnDeleteClick(GameSaveMetadata gameSave)
    {
        ConfirmPopup question = new(
            GetString("load_game_delete_title"),
            gameSave.TeamName is { } team
                ? GetString("load_game_delete_text", team, gameSave.SeasonsCount, gameSave.SeasonDay + 1)
                : GetString("load_game_delete_unfinished"),
            GetString("load_game_delete_no"),
            GetString("load_game_delete_yes"),
            isDestructive: true);
        if (!await question.Show())
        {
            return;
        }

        try
        {
            await BusyOverlay.Instance.Run(GetString("busy_working"), _ => Container.DeleteGameSave(gameSave));
            PlayfabService.Instance.SendEvent("EVENT_DELETE_SAVE");
            UpdateUi();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("load_game_delete_error");
        }
    }

    private void UpdateUi()
    {
        IEnumerable<GameSaveMetadata> saves = Container.GetListGameSaves() ?? [];
        if (isSortingByDate)
        {
            saves = saves.OrderByDescending(save => save.LastModificationDate);
        }

        Rows.Children.Clear();
        Rows.Children.AddRange(saves.Select(save =>
        {
            GameSaveCell cell = new();
            cell.SetGameSave(this, save, Container.ScenarioMetadatas);
            return cell;
        }));
        NoCareers.IsVisible = Rows.Children.Count == 0;
        SortButton.IsVisible = Rows.Children.Count > 1;
        SortButton.Content = GetString(isSortingByDate ? "load_game_sort_created" : "load_game_sort_date");
    }

    private void OnSortByDateClick(object? sender, RoutedEventArgs e)
    {
        isSortingByDate = !isSortingByDate;
        UpdateUi();
    }

    private void OnImportClick(object? sender, RoutedEventArgs e) => new CareerTravel(this).Import().Watch();

    private void OnStorageClick(object? sender, RoutedEventArgs e) => NavigateToScreen("More/CloudSave", new SettingsArgs());

    private void OnNewGameClick(object? sender, RoutedEventArgs e)
    {
        Container.AddNewSave();
        NavigateToScreen("MainMenu/Loading");
    }
}
