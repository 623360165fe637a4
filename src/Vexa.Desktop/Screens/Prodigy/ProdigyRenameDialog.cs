/*
 * Lets the player edit the names in text boxes that start with the present ones. The constructor
 * builds the boxes and OnValidateClick hands their text to the engine, which accepts or refuses
 * all of it in one call; the callback runs after a success.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Gives the prodigy, and those who are close to him, other names.</summary>
public sealed class ProdigyRenameDialog : GamePopup
{
    private readonly ProdigyCharacter character;
    private readonly Action renamed;
    private readonly TextBox firstNameInput;
    private readonly TextBox nameInput;
    private readonly TextBox friendInput;
    private readonly TextBox? partnerInput;

    public ProdigyRenameDialog(ProdigyCharacter character, Action renamed)
    {
        (this.character, this.renamed) = (character, renamed);
        Title = GetString("prodigy_rename");
        StackPanel fields = new() { Spacing = 12, Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        firstNameInput = AddField("prodigy_first_name", character.FirstName);
        nameInput = AddField("prodigy_last_name", character.Name);
        friendInput = AddField("prodigy_best_friend", character.EntourageBestFriend);
        // Without love there is no box, and Rename then gets null for the partner instead of a
        // text.
        partnerInput = character.LoveLevel > 0 ? AddField("prodigy_partner", character.EntourageGirlfriend) : null;
        Content = fields;
        AddButton(GetString("cancel"));
        AddButton(GetString("player_rename_save"), OnValidateClick, isMain: true);

        // Adds its box to the panel itself, so the order of the calls above is the order on
        // screen.
        TextBox AddField(string key, string? text)
        {
            TextBox input = new() { Text = text, MaxLength = ProdigyEngine.LongestName };
            AutomationProperties.SetName(input, GetString(key));
            fields.Children.Add(new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } });
            return input;
        }
    }

    private void OnValidateClick()
    {
        // A refusal leaves the dialog open with what was typed. A null text in the first three
        // boxes is passed as an empty name.
        if (!ProdigyEngine.GetInstance().Rename(character, firstNameInput.Text ?? "", nameInput.Text ?? "", friendInput.Text ?? "", partnerInput?.Text))
        {
            ToastWithTranslation("player_rename_invalid");
            return;
        }

        // Hidden before the callback, because the main screen's Refresh tells no story while a
        // dialog is on top.
        Hide();
        renamed();
    }
}
