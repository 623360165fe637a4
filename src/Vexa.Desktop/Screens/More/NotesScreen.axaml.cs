/*
 * Lists the player's notes as cells on a board and lets him add, rewrite or remove them. Each
 * change goes through DataContainer first, and UpdateUi then rebuilds the board from there, so the
 * cells hold no state of their own that could fall behind.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>The player's own notes, pinned to a board. They are the same in every career.</summary>
public sealed partial class NotesScreen : AbstractPlayerScreen
{
    public NotesScreen() => InitializeComponent();

    private static DataContainer Container => DataContainer.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_NOTES";

    private void UpdateUi()
    {
        List<PlayerNote> notes = Container.GetNotes();
        Board.Children.Clear();
        // The place in the list decides the tilt, so notes behind a removed one may hang
        // differently afterwards. Each cell keeps hold of its own note for the click.
        Board.Children.AddRange(notes.Select((note, place) => new NoteCell(note, place, () => EditNote(note).Watch())));
        EmptyView.IsVisible = notes.Count == 0;
        AddButton.IsVisible = notes.Count > 0;
    }

    private async Task EditNote(PlayerNote note)
    {
        NotePopup popup = new(note);
        // Only these two answers change anything; with Leave the note stays as it was.
        switch (await popup.Show())
        {
            case NotePopup.Choice.Keep:
                note.Write(popup.NoteTitle, popup.NoteText);
                Container.SaveNotes();
                break;
            case NotePopup.Choice.Delete:
                Container.RemoveNote(note);
                break;
        }

        // Needed after a rewrite too, since a cell copies the words of its note when it is made.
        UpdateUi();
    }

    /// <summary>The note is there from the first moment on, whatever happens to the form.</summary>
    private void OnAddNoteClick(object? sender, RoutedEventArgs e)
    {
        PlayerNote note = new() { Title = GetString("notes_new") };
        Container.AddNewNote(note);
        // Pins the new note up before the form opens. EditNote rebuilds the board once more when
        // the form is answered.
        UpdateUi();
        EditNote(note).Watch();
    }
}
