/*
 * Lets the player overwrite the texts, colour and logo of one university. The constructor fills
 * the fields with what is in force now, and nothing is written to the university until the save
 * button calls OnValidateEditionClick. That takes each field over if it passes its check, saves
 * the list of universities, closes the sheet and then calls the edited callback. Cancel has no
 * action of its own here, so the values stay untouched.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>Gives a university another name, coach, motto or colour. What is too short stays as it was.</summary>
public sealed class UniversityEditSheet : GamePopup
{
    private const int LeastText = 3;
    private const int LeastName = 2;

    private readonly UniversityData university;
    private readonly Action edited;
    private readonly TextBox nameField = new() { MaxLength = 40 };
    private readonly TextBox mottoField = new() { MaxLength = 80 };
    private readonly TextBox descriptionField = new() { MaxLength = 400, AcceptsReturn = false, TextWrapping = Avalonia.Media.TextWrapping.Wrap };
    private readonly TextBox coachNameField = new() { MaxLength = 32 };
    private readonly TextBox customLogoUrlField = new();
    private readonly ComboBox customColorSpinner = new() { HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch };
    /// <summary>
    /// The entries of the spinner are made from this list in the same order, so an index chosen
    /// there is valid here. Sorting or filtering one of them alone would save the wrong colour.
    /// </summary>
    private readonly List<TeamColor> colors = DataContainer.Instance.GetTeamData().GetSortedListColors();

    public UniversityEditSheet(UniversityData university, Action edited)
    {
        (this.university, this.edited) = (university, edited);
        Title = university.GetName();
        nameField.Text = university.GetName();
        mottoField.Text = UniversityEngine.GetInstance().GetUniversityMotto(university);
        descriptionField.Text = UniversityEngine.GetInstance().GetUniversityDescription(university);
        coachNameField.Text = university.CoachName;
        customLogoUrlField.Text = university.OverrideLogoUrl;
        customColorSpinner.PlaceholderText = GetString("university_edit_color_same");
        customColorSpinner.ItemsSource = colors.ConvertAll(color => color.Name);
        // FindIndex gives -1 if no listed colour matches; then the placeholder shows and saving
        // leaves the colour alone.
        customColorSpinner.SelectedIndex = colors.FindIndex(color => TeamUiUtils.ParseColor(color.Code) == university.GetColor());
        Content = new StackPanel
        {
            Spacing = 12,
            Margin = new Thickness(0, 8, 0, 0),
            Children =
            {
                Field("university_edit_name", nameField),
                Field("university_edit_coach", coachNameField),
                Field("university_edit_motto", mottoField),
                Field("university_edit_description", descriptionField),
                Field("university_edit_color", customColorSpinner),
                Field("university_edit_logo", customLogoUrlField),
            },
        };
        AddButton(GetString("cancel"));
        AddButton(GetString("university_edit_save"), OnValidateEditionClick, isMain: true);
    }

    /// <summary>
    /// The length counts after cleaning, and a missing text counts as empty. "Al" is long enough
    /// for a coach with 2, but as a name with 3 it gives back the earlier value.
    /// </summary>
    private static string Choose(TextBox field, string before, int least) => Strings.CleanInput(field.Text ?? "") is var text && text.Length >= least ? text : before;

    /// <summary>
    /// The caption also becomes the automation name of the input, which has no label of its own.
    /// </summary>
    private StackPanel Field(string key, Control input)
    {
        AutomationProperties.SetName(input, GetString(key));
        return new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } };
    }

    private void OnValidateEditionClick()
    {
        string address = customLogoUrlField.Text?.Trim() ?? "";
        // An empty address is allowed and takes the custom logo away. A bad one only keeps the old
        // logo: the other fields are still saved and the sheet still closes.
        if (address.Length == 0 || RegexUtilities.ValidateImageUrl(address))
        {
            university.OverrideLogoUrl = address;
        }
        else
        {
            ToastWithTranslation("player_avatar_error");
        }

        // Falls back to the stored override and not to the name on display, so a text that is too
        // short never turns the displayed name into an override.
        university.OverrideName = Choose(nameField, university.OverrideName, LeastText);
        university.OverrideMotto = Choose(mottoField, university.OverrideMotto, LeastText);
        university.OverrideDescription = Choose(descriptionField, university.OverrideDescription, LeastText);
        university.CoachName = Choose(coachNameField, university.CoachName, LeastName);
        if (customColorSpinner.SelectedIndex >= 0)
        {
            university.OverrideColor = colors[customColorSpinner.SelectedIndex].Code;
        }

        UniversityEngine.GetInstance().SaveListUniversitiesSync();
        Hide();
        // Comes last, so the caller redraws from values that are already set and saved.
        edited();
    }
}
