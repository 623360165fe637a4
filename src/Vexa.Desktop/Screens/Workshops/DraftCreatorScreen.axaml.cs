/*
 * Keeps one draft class open in a field and redraws the whole editor from it in UpdateUi. A class
 * is created, loaded, read from a chosen or dropped file, or copied from the collection, and each
 * of these ways ends in Open, which swaps the field and redraws. Changes to the prospects are made
 * on the open class itself and then go through Save, which stores it and redraws. Several handlers
 * wait for a dialog, so they first capture the open class in a pattern and go on with that
 * instance.
 */
using System.Globalization;
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>The player makes draft classes of his own. What he changes is kept at once.</summary>
public sealed partial class DraftCreatorScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Bound once to the list on screen, so UpdateUi clears and refills this instance instead of
    /// replacing it.
    /// </summary>
    private readonly AvaloniaList<CustomDraftRow> rows = [];
    /// <summary>
    /// Only Open sets it. While it is null, UpdateUi shows the start card and hides the editor with
    /// its buttons.
    /// </summary>
    private ImportedDraftClass? customDraftClass;

    public DraftCreatorScreen()
    {
        InitializeComponent();
        Prospects.ItemsSource = rows;
        GradeHeads.Children.AddRange(GetStringArray("draft_custom_stats").Select(label => new TextBlock { Text = label, Classes = { "head" } }));
        // A file that is refused comes out of Read as null, which OpenCopy ignores, so the open
        // class stays as it is.
        IncomingFile.AcceptDrops(this, async path => OpenCopy(await IncomingFile.Read(this, path, UserFile.ReadDraftClass)));
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (args is ModSelectionArgs mod)
        {
            // Not awaited: UpdateUi below draws the present state at once, and CopyMod draws again
            // through Open when the file has been read. ModsScreen supplies these args, both when
            // it goes back with a picked item and when a draft item is edited from there.
            CopyMod(mod).Watch();
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_CREATOR";

    private void Open(ImportedDraftClass draftClass)
    {
        customDraftClass = draftClass;
        UpdateUi();
    }

    private void OpenCopy(ImportedDraftClass? foreign)
    {
        if (foreign is not null)
        {
            // The name comes from a foreign file, so it is cleaned first. If nothing is left of
            // it, null goes to Create in place of an empty name.
            string name = Strings.CleanInput(foreign.Name ?? "");
            Open(DraftWorkshop.Create(name.Length > 0 ? name : null, foreign.ListPlayers));
        }
    }

    private void UpdateUi()
    {
        InitCard.IsVisible = customDraftClass is null;
        Editor.IsVisible = ShareButton.IsVisible = FillButton.IsVisible = AddButton.IsVisible = customDraftClass is not null;
        // Asked anew at each redraw, so the button appears once there is a class to load.
        LoadButton.IsVisible = DraftWorkshop.ListClasses().Count > 0;
        // Cleared before the early return, so no rows stay behind when no class is open.
        rows.Clear();
        if (customDraftClass is not { } draftClass)
        {
            return;
        }

        // A class without a list gets an empty one, stored in the class itself, so the counts
        // below need no null check.
        List<BasketCustomRosterDataPlayer> players = draftClass.ListPlayers ??= [];
        rows.AddRange(players.Select(player => new CustomDraftRow(player)));
        (Title, Subtitle) = (draftClass.Name, GetString("draft_editor_title"));
        Heads.IsVisible = players.Count > 0;
        Empty.IsVisible = players.Count == 0;
        CountFigure.Text = players.Count.ToString(CultureInfo.CurrentCulture);
        TotalPlayersLabel.Text = GetString("draft_editor_players_count", CustomProspects.MinClassSize);
        // Marked good only at the exact size. One prospect more takes the mark away again, while
        // the button for filling stays disabled from that size on.
        CountFigure.Classes.Set("good", players.Count == CustomProspects.MinClassSize);
        CountBar.Ratio = RatioBar.GetRatio(players.Count, 0, CustomProspects.MinClassSize);
        FillButton.IsEnabled = players.Count < CustomProspects.MinClassSize;
        ShowPositions(players);
    }

    private void ShowPositions(List<BasketCustomRosterDataPlayer> players)
    {
        PositionCounts.Children.Clear();
        // One count for each position from 0 to PositionCenter, where the index is the position. A
        // prospect with a position outside that range is counted nowhere.
        int[] counts = [.. Enumerable.Range(0, BasketballPlayer.PositionCenter + 1).Select(position => players.Count(player => player.GetPosition() == position))];
        foreach ((int position, int count) in counts.Index())
        {
            // The bars are measured against the most frequent position, not the class size: with
            // counts of 4 and 2 as the highest, both are compared with 4.
            Grid line = new()
            {
                ColumnDefinitions = new ColumnDefinitions("Auto,*,28"),
                ColumnSpacing = 12,
                Children =
                {
                    new PositionBadge { Position = position },
                    new RatioBar { Height = 6, Ratio = RatioBar.GetRatio(count, 0, counts.Max()) },
                    new TextBlock { Text = count.ToString(CultureInfo.CurrentCulture), Classes = { "number" } },
                },
            };
            // The badge needs no call, since a child without a column stands in column 0.
            Grid.SetColumn(line.Children[1], 1);
            Grid.SetColumn(line.Children[2], 2);
            PositionCounts.Children.Add(line);
        }
    }

    /// <summary>
    /// Called after the open class has been changed in place. Without an open class it does
    /// nothing, so callers needn't check.
    /// </summary>
    private void Save()
    {
        if (customDraftClass is { } draftClass)
        {
            DraftWorkshop.SaveDraftClass(draftClass, false);
            UpdateUi();
        }
    }

    private async void OnNewDraftClassClick(object? sender, RoutedEventArgs e)
    {
        ImportedDraftClass draftClass = DraftWorkshop.Create();
        // Opened before the question, so the player has an empty class to work on even if he
        // declines the prospects of his career.
        Open(draftClass);
        // The question is put only when the career has a draft class with prospects in it;
        // otherwise the condition is met before the popup is built.
        if (DataContainer.Instance.GetDraftClass<BasketballDraftClass>() is not { ListPlayers.Count: > 0 } current
            || !await new ConfirmPopup(GetString("draft_editor_seed_title"), GetString("draft_editor_seed_text"), GetString("draft_editor_seed_keep"), GetString("draft_editor_seed_act")).Show())
        {
            return;
        }

        // This is the instance that Open put into the field, so Save stores the new list with it.
        draftClass.ListPlayers = CustomProspects.Describe(current);
        Save();
    }

    private async void OnLoadDraftClassClick(object? sender, RoutedEventArgs e)
    {
        // The id of the open class lets the picker find it in its list. Null, from no choice or a
        // missing file, leaves the open class alone.
        if (await OwnClassPicker.Pick(this, customDraftClass?.Id) is { } draftClass)
        {
            Open(draftClass);
        }
    }

    private async void OnFileClick(object? sender, RoutedEventArgs e) => OpenCopy(await IncomingFile.Choose(this, UserFile.ReadDraftClass));

    private void OnCreateDraftFromImportedClass(object? sender, RoutedEventArgs e) => OnPickFromOnlineModsClick(sender, e);

    /// <summary>
    /// The answer doesn't come back here: ModsScreen goes back with ModSelectionArgs, which
    /// OnNavigateTo hands to CopyMod.
    /// </summary>
    private void OnPickFromOnlineModsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<ModsScreen>(new ModPickerArgs(ModPickerArgs.ModType.Draft));

    /// <summary>Its prospects join the open class, which takes its name.</summary>
    private async Task CopyMod(ModSelectionArgs mod)
    {
        // A file that was read but has no list of prospects is passed over just like a refused
        // one.
        if (await IncomingFile.Read(this, UserContentService.Instance.FindFile(mod.ModId), UserFile.ReadDraftClass) is not { ListPlayers: { } players })
        {
            return;
        }

        // Prospects are added to the open class, not put in place of its own: 10 there and 60 in
        // the item make 70. Only without an open class is a new one created.
        ImportedDraftClass draftClass = customDraftClass ?? DraftWorkshop.Create();
        (draftClass.ListPlayers ??= []).AddRange(players.Select(CustomProspects.Copy));
        draftClass.Name = mod.ModName + " - Copy";
        DraftWorkshop.SaveDraftClass(draftClass, true);
        Open(draftClass);
    }

    private async void OnAddPlayerClick(object? sender, RoutedEventArgs e)
    {
        if (customDraftClass is { } draftClass)
        {
            // The prospect joins the class before the dialog opens, because the dialog is given
            // the class as well. If the player leaves, he is taken out again and nothing has been
            // saved.
            BasketCustomRosterDataPlayer player = CustomProspects.Create();
            (draftClass.ListPlayers ??= []).Add(player);
            UpdateUi();
            if (!await Edit(player))
            {
                draftClass.ListPlayers.Remove(player);
                UpdateUi();
            }
        }
    }

    private async void OnRowOpened(object? sender, RowOpenedEventArgs e) => await Edit(((CustomDraftRow)e.Item).Player);

    /// <summary>False when the player leaves the prospect as he was.</summary>
    private async Task<bool> Edit(BasketCustomRosterDataPlayer player)
    {
        if (customDraftClass is not { ListPlayers: { } players } draftClass)
        {
            return false;
        }

        ProspectDialog.Choice choice = await new ProspectDialog(player, draftClass).Show();
        // Deleting counts as a change: it goes on to Save and returns true, so OnAddPlayerClick
        // doesn't try to remove the prospect a second time.
        if (choice == ProspectDialog.Choice.Delete)
        {
            players.Remove(player);
        }

        if (choice == ProspectDialog.Choice.Leave)
        {
            return false;
        }

        Save();
        return true;
    }

    private async void OnEditClassInfoClick(object? sender, RoutedEventArgs e)
    {
        // The title is redrawn only after a name was given and Rename accepted it.
        if (customDraftClass is { } draftClass && await new ClassNameDialog(draftClass.Name).Show() is { } name && DraftWorkshop.Rename(draftClass, name))
        {
            UpdateUi();
        }
    }

    private async void OnFillClassClick(object? sender, RoutedEventArgs e)
    {
        int choice = await new GenericStringPickerPopup().Show(GetString("draft_editor_fill"), [GetString("draft_editor_fill_random"), GetString("draft_editor_fill_all_f")]);
        // The index follows the order of the texts above: 0 fills at random, 1 takes the other
        // way, and a negative one means that nothing was picked.
        if (choice >= 0 && customDraftClass is { } draftClass)
        {
            CustomProspects.Fill(draftClass, choice == 0);
            Save();
        }
    }

    private async void OnShareClick(object? sender, RoutedEventArgs e)
    {
        if (customDraftClass is { } draftClass)
        {
            await IncomingFile.Share(this, draftClass.Name, JsonConverter.ToJson(draftClass));
        }
    }

    private async void OnExportClick(object? sender, RoutedEventArgs e)
    {
        if (customDraftClass is { } draftClass)
        {
            await CopyToClipboard(JsonConverter.ToJson(draftClass), "draft_editor_export_success");
        }
    }

    private async void OnClearClick(object? sender, RoutedEventArgs e)
    {
        if (await new ConfirmPopup(GetString("draft_editor_clear_title"), GetString("draft_editor_clear_text"), GetString("draft_editor_stay"), GetString("draft_editor_clear"), isDestructive: true).Show())
        {
            // The class itself remains, with its name and id, and is saved empty.
            customDraftClass?.ListPlayers?.Clear();
            Save();
        }
    }

    private async void OnDeleteClassClick(object? sender, RoutedEventArgs e)
    {
        // Captured before the question, so the class named in the popup is the one deleted.
        if (customDraftClass is { } draftClass
            && await new ConfirmPopup(GetString("draft_editor_delete_title"), GetString("draft_editor_delete_text", draftClass.Name), GetString("draft_editor_stay"), GetString("draft_editor_delete"), isDestructive: true).Show())
        {
            DraftWorkshop.Delete(draftClass);
            ToastWithTranslation("draft_editor_delete_success");
            Finish(true);
        }
    }
}
