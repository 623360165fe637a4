/*
 * Gives one basketball player a new portrait. OnNavigateTo takes the player's id from the
 * arguments and hands the player to Editor, whose Changed event redraws the booth. Saving the
 * edited portrait and picking one from the cast both end in Keep, which stores the picture and
 * finishes the screen. Only the id is held, so the player is looked up afresh at each use.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Gives a player another portrait: put together feature by feature, drawn by lot, or taken from the game's cast.</summary>
public sealed partial class AvatarCreatorScreen : AbstractPlayerScreen
{
    private string playerId = "";

    public AvatarCreatorScreen()
    {
        InitializeComponent();
        Editor.Changed += () => Booth.Seat(Editor.Portrait, Editor.ListMoods());
        Booth.Write(GetString("avatar_booth"));
    }

    /// <summary>
    /// The season is searched first and the minor team only when that gives nothing, so the
    /// season's player wins if both know the id.
    /// </summary>
    private BasketballPlayer? SelectedPlayer => Season?.GetPlayerById(playerId)
        ?? DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetPlayerById<BasketballPlayer>(playerId);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back playerId still holds, and going on would load the player into the editor
        // again.
        if (fromBack)
        {
            return;
        }

        playerId = (args as AvatarEditorArgs)?.PlayerId ?? "";
        if (SelectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        PlayerName.Text = player.Name;
        PlayerLine.Text = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        Editor.Edit(player, Season?.GetPlayerTeamById(player.Id));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_AVATAR_CREATOR";

    public async Task ShowAvatarPicker()
    {
        if (await new NpcAvatarPicker().Show() is { } path)
        {
            // The prefix goes before the picker's path: "a/b" is kept as "npc/a/b".
            Keep("npc/" + path);
        }
    }

    private void OnSaveClick(object? sender, RoutedEventArgs e) => Keep(Editor.AvatarText);

    private void OnPickRandomPortraitClick(object? sender, RoutedEventArgs e) => Editor.DrawAnother();

    private void OnCastClick(object? sender, RoutedEventArgs e) => ShowAvatarPicker().Watch();

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void Keep(string avatar)
    {
        if (SelectedPlayer is { } player)
        {
            if (player.AvatarUrl is not null)
            {
                // His own address would win over the new picture.
                player.AvatarUrl = null;
                DataContainer.Instance.SaveCareer();
            }

            DataContainer.Instance.AddNewAvatar(player.Id, avatar, true, true);
        }

        SendEvent("EVENT_AVATAR_CREATED");
        Finish(true);
    }
}
