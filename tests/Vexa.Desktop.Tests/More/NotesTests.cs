using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.More;

public sealed class NotesTests
{
    [AvaloniaFact]
    public async Task Whoever_clicks_beside_his_note_keeps_what_he_wrote()
    {
        using ScreenRun run = await ScreenRun.Begin();
        DataContainer.Instance.AddNewNote(new PlayerNote { Title = "Draft" });
        ScreenManager.Instance.LoadScreen<NotesScreen>(true);
        NotesScreen screen = await run.WaitFor<NotesScreen>();
        run.Settle();
        await run.Click(screen.GetVisualDescendants().OfType<NoteCell>().Last());
        GameDialog note = DialogLayer.Instance.Top!;
        note.GetVisualDescendants().OfType<TextBox>().Single(box => box.AcceptsReturn).Text = "Take the tall one.";

        note.OnBackPressed();

        await run.WaitUntil(() => DataContainer.Instance.GetNotes()[^1].Note == "Take the tall one.");
    }
}
