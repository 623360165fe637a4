using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>Gives a coach, or whoever else works for the club, another name or another story.</summary>
public sealed class CoachNameDialog : GamePopup
{
    private const int LongestName = 24;
    private const int LongestStory = 800;

    private readonly Rename rename;
    private readonly Action renamed;
    private readonly string refusal;
    private readonly TextBox firstName = new() { Name = "FirstNameField", MaxLength = LongestName };
    private readonly TextBox name = new() { Name = "NameField", MaxLength = LongestName };
    private readonly TextBox bio = new() { Name = "BioField", MaxLength = LongestStory, TextWrapping = TextWrapping.Wrap, Height = 160, Padding = new Avalonia.Thickness(12, 8), VerticalContentAlignment = Avalonia.Layout.VerticalAlignment.Top };

    /// <param name="coach">The coach.</param>
    /// <param name="rename">Takes over what was typed.</param>
    /// <param name="refusal">The key of why it may not be taken.</param>
    /// <param name="renamed">Shows the new name.</param>
    public CoachNameDialog(MinorCoach coach, Rename rename, string refusal, Action renamed)
        : this(coach.GetCompleteName(), (coach.FirstName, coach.Name, coach.Bio), rename, refusal, renamed)
    {
    }

    /// <param name="title">Whom it is about.</param>
    /// <param name="current">What is known of him so far.</param>
    /// <param name="rename">Takes over what was typed.</param>
    /// <param name="refusal">The key of why it may not be taken.</param>
    /// <param name="renamed">Shows the new name.</param>
    public CoachNameDialog(string title, (string FirstName, string Name, string Bio) current, Rename rename, string refusal, Action renamed)
    {
        (this.rename, this.refusal, this.renamed) = (rename, refusal, renamed);
        DialogWidth = 540;
        Title = title;
        (firstName.Text, name.Text, bio.Text) = current;
        Content = new StackPanel
        {
            Spacing = 12,
            Margin = new Avalonia.Thickness(0, 8, 0, 0),
            Children = { Field("coaches_first_name", firstName), Field("coaches_last_name", name), Field("coaches_story", bio) },
        };
        AddButton(GetString("cancel"));
        AddButton(GetString("coaches_save"), OnValidateEditClick, isMain: true).Name = "SaveButton";
    }

    /// <summary>False when one of the names won't do.</summary>
    public delegate bool Rename(string firstName, string name, string bio);

    private void OnValidateEditClick()
    {
        if (rename(firstName.Text ?? "", name.Text ?? "", bio.Text ?? ""))
        {
            Hide();
            renamed();
        }
        else
        {
            ToastWithTranslation(refusal);
        }
    }

    private StackPanel Field(string key, TextBox input)
    {
        AutomationProperties.SetName(input, GetString(key));
        return new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } };
    }
}
