/*
 * Starts from the current name and answers with the text of the field when the player keeps it.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Asks for the name of a draft class.</summary>
public sealed class ClassNameDialog : QuestionPopup<string?>
{
    private readonly TextBox field = new() { Name = "ClassNameField", MaxLength = 40, Margin = new Thickness(0, 12, 0, 0) };

    public ClassNameDialog(string name)
        : base(null)
    {
        Title = GetString("draft_editor_rename");
        field.Text = name;
        AutomationProperties.SetName(field, Title);
        Content = field;
        AddButton(GetString("cancel"));
        // The text goes out as typed, so the caller has to expect an empty one.
        AddButton(GetString("draft_editor_keep"), () => Answer(field.Text), isMain: true).Name = "KeepButton";
    }

    /// <summary>
    /// Hides the inherited Show, so callers can await the name directly.
    /// </summary>
    public new Task<string?> Show() => Ask();
}
