/*
 * Lists the items of the collection, filtered by kind and text, and installs, updates, uses or
 * deletes them. UpdateListUi rebuilds the shelf from the service and the filter fields, so each
 * change to either is followed by a call to it. A click on a cell runs through OnModCellClick,
 * which installs if needed, asks with ModDetailsDialog and carries out the answer. The field
 * tagsFilter separates two modes: null for browsing, set for picking an item for another screen.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>
/// The collection of what players have made. Opened with <see cref="ModPickerArgs"/>, it hands one item of that kind back to the screen below.
/// </summary>
public sealed partial class ModsScreen : AbstractScreen
{
    /// <summary>In the order of <see cref="ModPickerArgs.ModType"/>.</summary>
    private static readonly string[] Tags = [UserContentItem.NamesTag, UserContentItem.RostersTag, UserContentItem.DraftTag];

    /// <summary>
    /// Once set it takes precedence over the Kinds selector, which is hidden at the same time.
    /// </summary>
    private string? tagsFilter;

    public ModsScreen()
    {
        InitializeComponent();
        Kinds.ItemsSource = GetStringArray("settings_mods_kinds");
        Kinds.SelectedIndex = 0;
        Kinds.SelectionChanged += (_, _) => UpdateListUi();
        SearchField.TextChanged += (_, _) => UpdateListUi();
        // Service.Add serves as the reader here, so reading a dropped file already puts it into
        // the collection. The method Add below only shows the result.
        IncomingFile.AcceptDrops(this, async path => Add(await IncomingFile.Read(this, path, Service.Add)));
    }

    private static UserContentService Service => UserContentService.Instance;

    private static bool IsInCareer => BasketballDataContainer.Instance.GetSeason() is not null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (args is ModPickerArgs picker)
        {
            tagsFilter = Tags[(int)picker.Type];
            Kinds.IsVisible = false;
            // Whole leagues are chosen for careers that don't exist yet.
            HasSideBar = picker.Type != ModPickerArgs.ModType.FullRoster;
        }

        UpdateListUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MODS";

    private void UpdateListUi()
    {
        // Entry 0 of the selector stands for all kinds, so the tags are shifted by one: index 3
        // gives Tags[2], the draft tag.
        string? tag = tagsFilter ?? (Kinds.SelectedIndex > 0 ? Tags[Kinds.SelectedIndex - 1] : null);
        string query = SearchField.Text?.Trim() ?? "";
        // Fetched once as a set, so that each cell needs only a lookup.
        HashSet<int> installed = [.. Service.ListInstalledMods().Select(mod => mod.ModId)];
        Shelf.Children.Clear();
        foreach (UserContentItem item in Service.ListItems(tag).Where(item => Matches(item.Name, query) || Matches(item.Creator, query)))
        {
            ModCell cell = new();
            cell.SetMod(item, installed.Contains(item.Id));
            cell.Click += (_, _) => OnModCellClick(item).Watch();
            Shelf.Children.Add(cell);
        }

        Empty.IsVisible = Shelf.Children.Count == 0;
    }

    /// <summary>
    /// An empty query is contained in any text, so an empty search field hides nothing.
    /// </summary>
    private static bool Matches(string text, string query) => text.Contains(query, StringComparison.CurrentCultureIgnoreCase);

    /// <summary>The first click installs an item.</summary>
    private async Task OnModCellClick(UserContentItem item)
    {
        // A failed installation ends here, as Install has already told the player. After a
        // successful one the dialog opens within the same click.
        if (!Service.IsInstalled(item.Id) && !Install(item))
        {
            return;
        }

        switch (await new ModDetailsDialog(item, GetUse(item)).Show())
        {
            case ModDetailsDialog.Choice.Use:
                await Use(item);
                break;
            case ModDetailsDialog.Choice.Update:
                Install(item);
                break;
            // Items with a creator go without a question, as they can be installed again. The
            // player's own must be confirmed; if he declines, the case doesn't match and nothing
            // happens.
            case ModDetailsDialog.Choice.Delete when item.Creator.Length > 0 || await ConfirmDeletion(item):
                Service.Delete(item.Id);
                ToastWithTranslation("settings_mods_deleted");
                UpdateListUi();
                break;
        }
    }

    /// <summary>
    /// The order matters: when picking, each item can be used, whatever its tag. Null means no use,
    /// as with names outside a career, and the dialog then leaves its button out.
    /// </summary>
    private string? GetUse(UserContentItem item) => (tagsFilter, item.Tag) switch
    {
        (not null, _) => "settings_mods_use",
        (_, UserContentItem.DraftTag) => "settings_mods_edit",
        (_, UserContentItem.NamesTag) when IsInCareer => "settings_mods_names",
        _ => null,
    };

    /// <summary>
    /// The branches mirror GetUse. The last one is reached only by names within a career, since
    /// other items get no button for using them.
    /// </summary>
    private async Task Use(UserContentItem item)
    {
        if (tagsFilter is not null)
        {
            ScreenManager.GoBack(true, new ModSelectionArgs(item.Id, item.Name));
        }
        else if (item.Tag == UserContentItem.DraftTag)
        {
            NavigateToScreen<DraftCreatorScreen>(new ModSelectionArgs(item.Id, item.Name));
        }
        else
        {
            await new ImportNamesDialog().OnOnlineModPicked(item.Id);
        }
    }

    /// <summary>
    /// Serves the first installation and the update alike. False is returned only for file and
    /// access errors; other exceptions pass through to the caller.
    /// </summary>
    private bool Install(UserContentItem item)
    {
        try
        {
            Service.Install(item);
            ToastWithTranslation("settings_mods_downloaded");
            UpdateListUi();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            ToastWithTranslation("settings_mods_error");
            return false;
        }
    }

    /// <summary>Nobody else has the player's own file.</summary>
    private Task<bool> ConfirmDeletion(UserContentItem item) =>
        new ConfirmPopup(GetString("settings_mods_delete_title"), GetString("settings_mods_delete_text", item.Name), GetString("draft_editor_stay"), GetString("settings_mods_delete"), isDestructive: true).Show();

    private void Add(UserContentItem? added)
    {
        if (added is not null)
        {
            (Kinds.SelectedIndex, SearchField.Text) = (0, "");
            ToastWithTranslation("settings_mods_downloaded");
            // Needed even after the reset, because fields that already had these values raise no
            // change.
            UpdateListUi();
        }
    }

    private async void OnAddClick(object? sender, RoutedEventArgs e) => Add(await IncomingFile.Choose(this, Service.Add));

    /// <summary>
    /// The change handlers from the constructor redraw the list.
    /// </summary>
    private void OnShowAllClick(object? sender, RoutedEventArgs e) => (Kinds.SelectedIndex, SearchField.Text) = (0, "");
}
