/*
 * Asks for the title and text of one note and answers with what shall become of it. The form works
 * on its own copies and leaves the note untouched: the caller awaits Show, then reads NoteTitle
 * and NoteText if the answer is Keep.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.More;

/// <summary>Title and text of one note.</summary>
public sealed class NotePopup : QuestionPopup<NotePopup.Choice>
{
    /// <summary>
    /// Limits the text box and is also the figure that the counter measures against.
    /// </summary>
    private const int MaxCharactersInNote = 1000;
    private const int MaxCharactersInTitle = 40;

    private readonly TextBox title = new() { MaxLength = MaxCharactersInTitle };
    private readonly TextBlock counter = new() { Classes = { "caption" }, HorizontalAlignment = HorizontalAlignment.Right };
    private readonly TextBox text = new()
    {
        MaxLength = MaxCharactersInNote,
        AcceptsReturn = true,
        TextWrapping = TextWrapping.Wrap,
        Height = 240,
        VerticalContentAlignment = VerticalAlignment.Top,
        Padding = new Thickness(12, 10),
    };

    public NotePopup(PlayerNote note)
        : base(Choice.Leave)
    {
        DialogWidth = 560;
        Title = GetString("notes_edit");
        (title.Text, text.Text) = (note.Title, note.Note);
        AutomationProperties.SetName(title, GetString("notes_heading"));
        AutomationProperties.SetName(text, GetString("notes_text"));
        text.PlaceholderText = GetString("notes_text");
        text.TextChanged += (_, _) => OnNoteChanged();
        // Sets the counter for the text that the note brought along, before anything is typed.
        OnNoteChanged();
        Content = new StackPanel { Spacing = 10, Margin = new Thickness(0, 8, 0, 0), Children = { title, text, counter } };
        AddButton(GetString("notes_delete"), () => Answer(Choice.Delete));
        // Whoever has written comes to this button before the one that tears it up.
        (title.TabIndex, text.TabIndex, AddButton(GetString("notes_keep"), () => Answer(Choice.Keep), isMain: true).TabIndex) = (0, 1, 2);
    }

    public enum Choice
    {
        /// <summary>
        /// Handed to the base class by the constructor, while both buttons and the way back give
        /// one of the other two answers.
        /// </summary>
        Leave,
        Keep,
        Delete,
    }

    /// <summary>
    /// A text box may hold null, which callers get as an empty string.
    /// </summary>
    public string NoteTitle => title.Text ?? "";

    public string NoteText => text.Text ?? "";

    /// <summary>
    /// Hides the inherited Show, so that callers get a task that ends with the player's choice.
    /// </summary>
    public new Task<Choice> Show() => Ask();

    /// <summary>What was written is kept: a click beside the paper tears up nothing.</summary>
    public override void OnBackPressed() => Answer(Choice.Keep);

    private void OnNoteChanged()
    {
        int length = NoteText.Length;
        counter.Text = $"{length}/{MaxCharactersInNote}";
        // Bold type tells that the limit is reached: 999 characters show as 999/1000 in medium
        // weight, and one more turns the line bold.
        counter.FontWeight = length == MaxCharactersInNote ? FontWeight.Bold : FontWeight.Medium;
    }
}
