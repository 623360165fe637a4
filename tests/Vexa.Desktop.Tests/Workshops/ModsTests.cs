/*
 * Checks the collection of shared content from three sides: names for a running league, a whole
 * league for a new career, and files that the player adds. Each test goes through the screens as a
 * player would, then reads the season or the workshop to see what arrived. Files come in by the
 * file chooser's prepared answer or by a drop on the window, and have to be written before either.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Input.Raw;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Draft;

namespace Vexa.Desktop.Tests.Workshops;

public sealed class ModsTests
{
    [AvaloniaFact]
    public async Task The_league_takes_names_from_the_collection_and_from_a_file()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        // Takes somebody whose whole name is a known last name, so that a first name put before it
        // can be seen.
        BasketballPlayer player = season.ListTeams[1].ListPlayers.First(known => DataContainer.Instance.GetListLastNames().Contains(known.Name));
        string surname = player.Name;
        run.Open<SettingsScreen>();
        await run.Press("settings_names_import");
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "settings_names_mods").Single());

        AbstractScreen collection = Assert.IsType<ModsScreen>(ScreenManager.Instance.CurrentScreen);
        // Coming from the setting for names, the collection offers only some of its items; opened
        // by itself it has more.
        Assert.Equal(4, collection.GetVisualDescendants().OfType<ModCell>().Count());
        await run.Click(collection.GetVisualDescendants().OfType<ModCell>().First());
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "UseButton").Single());
        Assert.IsType<SettingsScreen>(ScreenManager.Instance.CurrentScreen);
        // Season and player are asked for again by id, as the objects from before may no longer be
        // the ones in use.
        player = BasketballDataContainer.Instance.GetSeason()!.GetPlayerById(player.Id)!;
        Assert.EndsWith(" " + surname, player.Name, StringComparison.Ordinal);

        FileChooser.Instance.Answer = Path.Combine(GameWorld.Current.SaveRoot, "names.json");
        // The file is keyed by the name the player has now, so it must be written after the first
        // import has changed it.
        await File.WriteAllTextAsync(FileChooser.Instance.Answer, $$"""{ "Version": 0.93, "Names": { "{{player.Name}}": "Quillfeather" }, "TeamsData": [{ "City": "Boston", "CustomLogo": "file:///etc/passwd" }] }""");
        await run.Press("settings_names_import");
        // The dialog for names is open at this point and takes a dropped file in place of a click.
        await Drop(run, FileChooser.Instance.Answer);
        Assert.Equal("Quillfeather", BasketballDataContainer.Instance.GetSeason()!.GetPlayerById(player.Id)!.Name);
        // A file that was taken closes the dialog by itself.
        Assert.Null(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public async Task A_career_begins_in_a_league_of_the_collection()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        DataContainer.Instance.Open(GameType.Basketball);
        ScreenManager.Instance.LoadScreen<CreateTeamScreen>(true);
        run.Settle();
        // Kept to make sure later that the very same form comes back, with what was entered in it.
        AbstractScreen form = ScreenManager.Instance.CurrentScreen!;
        await run.Press("ScenarioButton");
        // The buttons carry their scenario as a tag, which finds the right one whatever its text
        // is.
        Press(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(button => (button.Tag as Scenario)?.Id == "borrowed_league"));
        await run.Press("PickButton");
        Assert.IsType<ModsScreen>(ScreenManager.Instance.CurrentScreen);
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<ModCell>().First());
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "UseButton").Single());
        // Using a league returns to the form; Enter would go to the wrong screen before that.
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen == form);

        run.PressKey(Key.Enter);
        await run.WaitFor<NextGameScreen>();

        // Relies on the first cell clicked above showing the first item of this list.
        UserContentItem league = UserContentService.Instance.ListItems(UserContentItem.RostersTag)[0];
        string?[] clubs = [.. ScenarioMod.Read(league.Id, league.Name)!.Teams.Values.Select(team => team.TeamMetadata!.Name)];
        // The first team is left out, and every other one must bear a name from the chosen league.
        Assert.All(BasketballDataContainer.Instance.GetSeason()!.ListTeams.Skip(1), team => Assert.Contains(team.Name, clubs));

        void Press(Button button)
        {
            // Raises the click directly, so the button needn't be in view for a pointer.
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task The_players_own_files_join_the_collection()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen collection = run.Open<ModsScreen>();
        FileChooser.Instance.Answer = Path.Combine(GameWorld.Current.SaveRoot, "Mine.json");
        await File.WriteAllTextAsync(FileChooser.Instance.Answer, """{ "ListPlayers": [{ "Name": "Pim", "Age": 19 }] }""");
        await run.Press("AddButton");
        // The count includes the file just added.
        Assert.Equal(13, collection.GetVisualDescendants().OfType<ModCell>().Count());

        // The newest item stands first, as the name of the copy below shows.
        await run.Click(collection.GetVisualDescendants().OfType<ModCell>().First());
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "UseButton").Single());
        Assert.IsType<DraftCreatorScreen>(ScreenManager.Instance.CurrentScreen);
        ImportedDraftClass copy = DraftWorkshop.Open(Assert.Single(DraftWorkshop.ListClasses()).Id)!;
        // Using a class opens a copy in the workshop under a name of its own, so editing doesn't
        // touch the item in the collection.
        Assert.Equal(("Mine - Copy", "Pim"), (copy.Name, Assert.Single(copy.ListPlayers!).Name));

        ScreenManager.Instance.GoBack(true);
        run.Settle();
        // The same file once more: it joins as another item and doesn't replace the first.
        await Drop(run, FileChooser.Instance.Answer);
        Assert.Equal(14, collection.GetVisualDescendants().OfType<ModCell>().Count());
        await run.Click(collection.GetVisualDescendants().OfType<ModCell>().First());
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "DeleteButton").Single());
        // Deleting asks back, and only the confirming button has the "danger" class.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains("danger")));
        Assert.Equal(13, collection.GetVisualDescendants().OfType<ModCell>().Count());
    }

    /// <summary>
    /// Drops a file on the window the way a desktop does, and returns when the work that follows
    /// has come to rest.
    /// </summary>
    private static async Task Drop(ScreenRun run, string path)
    {
        using DataTransfer files = new();
        // The file must exist, since the storage provider gives null for a missing one. The path
        // has to be absolute to make a Uri.
        files.Add(DataTransferItem.CreateFile((await run.Window.StorageProvider.TryGetFileFromPathAsync(new Uri(path)))!));
        // A drop is the end of a drag, so entering and moving over the window come first, in this
        // order.
        foreach (RawDragEventType step in (RawDragEventType[])[RawDragEventType.DragEnter, RawDragEventType.DragOver, RawDragEventType.Drop])
        {
            run.Window.DragDrop(new Point(800, 500), step, files, DragDropEffects.Copy);
        }

        await run.Rest();
    }
}
