/*
 * Asks for a new arena name in a field that starts with the present one, checks it, and writes it
 * to the stadium. The caller's callback runs after saving, and only when the name has really
 * changed.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Gives an arena of the league another name.</summary>
public sealed class StadiumRenameDialog : GameBottomSheet
{
    private const int ShortestName = 2;
    private const int LongestName = 48;

    private readonly Stadium stadium;
    private readonly Action renamed;
    private readonly TextBox name = new() { Name = "NameField", MaxLength = LongestName, Width = 420 };

    public StadiumRenameDialog(Stadium stadium, Action renamed)
    {
        (this.stadium, this.renamed) = (stadium, renamed);
        Title = name.Text = stadium.Name;
        AutomationProperties.SetName(name, GetString("stadium_rename_name"));
        Button keep = new() { Name = "SaveButton", Classes = { "primary" }, IsDefault = true, Content = GetString("stadium_rename_keep") };
        keep.Click += (_, _) => OnValidateClick();
        Content = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 12, Children = { name, keep } };
    }

    private void OnValidateClick()
    {
        string typed = Strings.CleanInput(name.Text ?? "");
        // The length is that of the cleaned text, so the field's own limit isn't enough. Names of
        // 2 and of 48 characters pass, 1 and 49 don't, and the dialog stays open for another try.
        if (typed.Length is < ShortestName or > LongestName)
        {
            ToastWithTranslation("stadium_rename_invalid");
            return;
        }

        // The same name again just closes the dialog, without saving.
        if (typed != stadium.Name)
        {
            stadium.Name = typed;
            StadiumBaseScreen.SaveListStadiums();
            renamed();
        }

        Hide(true);
    }
}
