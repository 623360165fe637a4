/*
 * Follows a draft class through its whole life: made in the workshop, given a player, shared as a
 * file, filled up and at last imported into the draft of a season. The steps build on each other,
 * as the class kept in the workshop and the path given to the file chooser are used again later.
 * On the way it tries a bad name and a broken file, which must both leave the player where he was.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Draft;

namespace Vexa.Desktop.Tests.Workshops;

public sealed class DraftCreatorTests
{
    [AvaloniaFact]
    public async Task A_class_is_made_shared_and_drafted_from()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsShortSeason = true });
        await BasketballDraftRoom.Open(BasketballDataContainer.Instance.GetSeason()!);
        ScreenManager.Instance.LoadScreen<DraftCreatorScreen>(true);
        await run.Press("NewButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First());
        await run.Press("AddButton");
        TextBox name = DialogLayer.Instance.GetVisualDescendants().OfType<TextBox>().Single(box => box.Name == "NameField");
        // A name that isn't accepted keeps the dialog open, so the same field can be corrected and
        // kept.
        name.Text = "?";
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "KeepButton").Single());
        Assert.IsType<ProspectDialog>(DialogLayer.Instance.Top);
        name.Text = "Quillfeather";
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "KeepButton").Single());
        Assert.Null(DialogLayer.Instance.Top);

        string file = Path.Combine(GameWorld.Current.SaveRoot, "shared.json");
        // Stands in for the system's file dialog, which no test could answer. It holds until it is
        // replaced, so the import below reads the same path.
        FileChooser.Instance.Answer = file;
        await run.Press("ShareButton");
        // Read back from the disk, so that writing and reading are checked together.
        Assert.Equal("Quillfeather", Assert.Single(UserFile.ReadDraftClass(file).ListPlayers!).Name);
        await run.Press("FillButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First());
        // Filling completes the one class there is and makes no second one.
        Assert.Equal(75, DraftWorkshop.Open(Assert.Single(DraftWorkshop.ListClasses()).Id)!.ListPlayers!.Count);

        AbstractScreen room = run.Open<DraftScreen>();
        await run.Rest();
        await run.Press("PART_More");
        await run.Click(room.Actions.Single(action => action.Name == "ImportButton"));
        // Overwrites the shared class with JSON that breaks on its third line, the number the
        // message has to name.
        await File.WriteAllTextAsync(file, "{\n  \"Version\": 1,\n  oops\n}");
        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "draft_import_file").Single());
        Assert.Contains(DialogLayer.Instance.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.Contains("line 3", StringComparison.Ordinal) == true);
        // Back closes only the message. The import dialog below it must still be there for another
        // try.
        DialogLayer.Instance.Top!.OnBackPressed();
        await run.Rest();
        Assert.IsType<DraftClassImportDialog>(DialogLayer.Instance.Top);

        await run.Click(DraftRun.FindButtons(DialogLayer.Instance, "draft_import_own").Single());
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Classes.Contains("menu-item")));
        Assert.Null(DialogLayer.Instance.Top);
        // The proof is in the season's own draft class, not in the workshop's.
        Assert.Contains(DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!.ListPlayers, player => player.Name == "Quillfeather");
    }
}
