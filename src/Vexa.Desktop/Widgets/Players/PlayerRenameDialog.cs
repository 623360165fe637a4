/*
 * Fills its inputs from the player and writes nothing until the save button is clicked.
 * OnValidateClick then checks the number, renames, changes the picture if its address was edited,
 * saves the season, hides the popup and calls back the opener. A refused number or name only
 * brings a toast and leaves the dialog open with what was typed.
 */
using System.Globalization;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Gives a player another name, number, nickname or picture.</summary>
public sealed class PlayerRenameDialog : GamePopup
{
    private readonly BasketballPlayer player;
    /// <summary>
    /// Called after saving and hiding, so the opener can show the new data.
    /// </summary>
    private readonly Action renamed;
    private readonly TextBox nameInput = new();
    private readonly TextBox jerseyInput = new() { MaxLength = 2 };
    private readonly TextBox nicknameInput = new();
    private readonly TextBox avatarInput = new();

    public PlayerRenameDialog(BasketballPlayer player, bool fromCoachTeam, Action renamed)
    {
        (this.player, this.renamed) = (player, renamed);
        Title = GetString("player_rename_title", player.Name);
        nameInput.Text = player.Name;
        jerseyInput.Text = player.JerseyNumber.ToString(CultureInfo.InvariantCulture);
        // Filled even when its field isn't shown, because saving passes this text to Rename in any
        // case; the nickname he has is then handed back unchanged.
        nicknameInput.Text = player.Nickname;
        avatarInput.Text = GetAvatar();
        StackPanel fields = new() { Spacing = 12, Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        fields.Children.AddRange([Field("player_rename_name", nameInput), Field("player_rename_number", jerseyInput)]);
        // Only the coach's own players get a nickname row, and those who can't have one yet see a
        // hint in its place.
        if (fromCoachTeam)
        {
            fields.Children.Add(PlayerNaming.CanHaveNickname(player)
                ? Field("player_rename_nickname", nicknameInput)
                : new TextBlock { Text = GetString("player_rename_nickname_hint"), Classes = { "body", "second" } });
        }

        fields.Children.Add(Field("player_rename_picture", avatarInput));
        Content = fields;
        AddButton(GetString("cancel"));
        AddButton(GetString("player_rename_save"), OnValidateClick, isMain: true).Name = "SaveButton";
    }

    /// <summary>Only an address is something to read; faces that the game draws have their own editor.</summary>
    private string GetAvatar() =>
        (player.AvatarUrl ?? DataContainer.Instance.GetPlayerAvatar(player.Id)) is { } avatar && avatar.StartsWith("https:", StringComparison.Ordinal) ? avatar : "";

    private void OnValidateClick()
    {
        // Checked before anything is changed, and apart from Rename, so that a retired number gets
        // its own message.
        if (PlayerNaming.IsNumberRetired(player, jerseyInput.Text ?? ""))
        {
            ToastWithTranslation("player_rename_retired");
            return;
        }

        if (!PlayerNaming.Rename(player, nameInput.Text ?? "", nicknameInput.Text ?? "", jerseyInput.Text ?? ""))
        {
            ToastWithTranslation("player_rename_invalid");
            return;
        }

        // The var pattern always matches and merely names the trimmed text. Comparing it with
        // GetAvatar skips an untouched field: a face without an https address shows as empty, and
        // saving a new name alone must not replace it with an empty address.
        if (avatarInput.Text?.Trim() is var avatar && avatar != GetAvatar() && !PlayerNaming.ChangePicture(player, avatar ?? ""))
        {
            // No return here: the name is already changed, so a refused picture is reported and
            // the rest is still saved.
            ToastWithTranslation("player_avatar_error");
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        Hide();
        renamed();
    }

    private StackPanel Field(string key, TextBox input)
    {
        // The caption is a separate text block, so the input gets the same words as its name for
        // screen readers.
        Avalonia.Automation.AutomationProperties.SetName(input, GetString(key));
        return new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } };
    }
}
