using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>Gives a scout another name, or another story.</summary>
public sealed class ScoutEditDialog : GamePopup
{
    private const int ShortestName = 2;
    private const int LongestName = 24;
    private const int LongestBio = 600;

    private readonly DraftScout scout;
    private readonly Action edited;
    private readonly TextBox nameInput = new() { Name = "NameInput", MaxLength = LongestName };
    private readonly TextBox bioInput = new() { Name = "BioInput", MaxLength = LongestBio, TextWrapping = TextWrapping.Wrap, Height = 160, Padding = new Avalonia.Thickness(12, 8), VerticalContentAlignment = Avalonia.Layout.VerticalAlignment.Top };

    public ScoutEditDialog(DraftScout scout, Action edited)
    {
        (this.scout, this.edited) = (scout, edited);
        Title = scout.GetCompleteName();
        (nameInput.Text, bioInput.Text) = (scout.Name, scout.Bio);
        Content = new StackPanel { Spacing = 12, Margin = new Avalonia.Thickness(0, 8, 0, 0), Children = { Field("scouts_edit_name", nameInput), Field("scouts_edit_bio", bioInput) } };
        AddButton(GetString("cancel"));
        AddButton(GetString("scouts_edit_save"), OnValidateEditClick, isMain: true).Name = "SaveButton";
    }

    private void OnValidateEditClick()
    {
        string name = nameInput.Text?.Trim() ?? "";
        if (name.Length < ShortestName)
        {
            ToastWithTranslation("international_scout_rename_error");
            return;
        }

        (scout.Name, scout.Bio) = (name, bioInput.Text?.Trim() ?? "");
        ScoutingEngine.GetInstance().SaveDraftScouts();
        Hide();
        edited();
    }

    private StackPanel Field(string key, TextBox input)
    {
        AutomationProperties.SetName(input, GetString(key));
        return new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } };
    }
}
