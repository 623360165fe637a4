/*
 * Edits the name and the picture address of one player directly on the object it was given. Saving
 * checks the name first, then writes both values, has the engine store the whole team and finally
 * calls the changed callback so that the page behind can redraw. Cancelling leaves the player
 * untouched, because nothing is written before the check has passed.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Gives a player of the club below the arena another name or picture.</summary>
public sealed class DungeonPlayerDialog : GamePopup
{
    /// <summary>
    /// Both limits are allowed: names of 2 and 24 characters pass, 1 and 25 do not.
    /// </summary>
    private const int ShortestName = 2;
    private const int LongestName = 24;

    private readonly CompactPlayer player;
    private readonly Action changed;
    private readonly TextBox nameInput;
    private readonly TextBox avatarInput;

    public DungeonPlayerDialog(CompactPlayer player, Action changed)
    {
        (this.player, this.changed) = (player, changed);
        Title = GetString("mp_dungeon_player_edit");
        // Has to exist before the first AddField call, which puts its input in here.
        StackPanel fields = new() { Spacing = 12, Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        nameInput = AddField("mp_dungeon_player_name", player.Name);
        avatarInput = AddField("mp_dungeon_player_avatar", player.Avatar);
        Content = fields;
        AddButton(GetString("cancel"));
        AddButton(GetString("player_rename_save"), OnValidateEditClick, isMain: true);

        TextBox AddField(string key, string? text)
        {
            TextBox input = new() { Text = text };
            AutomationProperties.SetName(input, GetString(key));
            fields.Children.Add(new StackPanel { Spacing = 4, Children = { new TextBlock { Text = GetString(key), Classes = { "caption", "second" } }, input } });
            return input;
        }
    }

    private void OnValidateEditClick()
    {
        (string name, string address) = (Strings.CleanInput(nameInput.Text ?? ""), (avatarInput.Text ?? "").Trim());
        // Measured after cleaning, so characters that were removed do not count. On failure the
        // dialog stays open with the input as it was.
        if (name.Length is < ShortestName or > LongestName)
        {
            ToastWithTranslation("player_rename_invalid");
            return;
        }

        Hide();
        player.Name = name;
        // A missing avatar counts as empty, so a field left blank is no change and skips the check
        // and the cache.
        if (address != (player.Avatar ?? ""))
        {
            SetAvatar(address);
        }

        // Runs even if the address was refused, since the new name is to be kept all the same.
        DungeonEngine.GetInstance().SaveDungeonTeam();
        changed();
    }

    private void SetAvatar(string address)
    {
        if (address.Length == 0)
        {
            player.Avatar = null;
        }
        else if (RegexUtilities.ValidateImageUrl(address))
        {
            // The cache is keyed by the player, not by the address; without clearing it, the old
            // picture could still turn up under the new address.
            CustomPictures.Instance.ClearAvatarCache(player.EventId!);
            player.Avatar = address;
        }
        else
        {
            // Only a message: the player keeps the avatar he had.
            ToastWithTranslation("player_avatar_error_network");
        }
    }
}
