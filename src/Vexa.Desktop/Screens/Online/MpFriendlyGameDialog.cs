/*
 * Asks whom to call for a friendly game and hands the answer back as a task. ShowToPlay opens the
 * sheet and returns the task of selection. A typed tag, a recent opponent or an entry of his menu
 * leads to PlayGame, which completes the task with a choice, while closing the sheet in another
 * way completes it with null. The first result set on selection counts, so the order of setting it
 * and hiding matters.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Whom the player wants to call for a game: by his gamer tag, or somebody he has just played.</summary>
public sealed class MpFriendlyGameDialog : GameBottomSheet
{
    /// <summary>
    /// Used twice: the field accepts no more characters than this, and OnValidateClick refuses
    /// fewer, so a tag has exactly this length.
    /// </summary>
    private const int TagLength = 7;
    private const int MaxFriendsInHistory = 10;
    private const double MostHeight = 340;
    private const string FriendsScreen = "MP/MpFriends";

    private readonly AbstractScreen parentScreen;
    private readonly TextBox gamerTagField = new() { MaxLength = TagLength, Width = 200 };
    private readonly StackPanel friendsContainer = new();
    private readonly TextBlock friendsTitle;
    /// <summary>
    /// Exists from the start, so that Hide has something to complete even before ShowToPlay was
    /// called.
    /// </summary>
    private TaskCompletionSource<(string Tag, bool IsStreetGame)?> selection = new();
    /// <summary>
    /// Needed to refuse the player's own tag. While it is null the comparison fails, and no tag
    /// counts as his own.
    /// </summary>
    private ZarnUser? currentMpProfile;

    public MpFriendlyGameDialog(AbstractScreen parentScreen)
    {
        this.parentScreen = parentScreen;
        Title = GetString("mp_friendly_title");
        gamerTagField.PlaceholderText = GetString("mp_gamer_tag");
        AutomationProperties.SetName(gamerTagField, GetString("mp_gamer_tag"));
        Button play = new() { Content = GetString("mp_friendly_play"), Classes = { "primary" }, IsDefault = true };
        play.Click += (_, _) => OnValidateClick();
        friendsTitle = new TextBlock { Text = GetString("mp_recent_opponents"), Classes = { "panel-title" } };
        XYFocus.SetNavigationModes(friendsContainer, XYFocusNavigationModes.Keyboard);
        Content = new StackPanel
        {
            Spacing = 16,
            Width = 560,
            HorizontalAlignment = HorizontalAlignment.Left,
            Children =
            {
                new TextBlock { Text = GetString("mp_help_message_friendly"), Classes = { "body", "second" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap },
                new StackPanel { Orientation = Orientation.Horizontal, Spacing = 12, Children = { gamerTagField, play } },
                friendsTitle,
                new ScrollViewer { MaxHeight = MostHeight, Content = friendsContainer, Margin = new Thickness(-12, 0) },
            },
        };
    }

    /// <summary>Nothing when the player calls nobody.</summary>
    public Task<(string Tag, bool IsStreetGame)?> ShowToPlay(ZarnUser profile)
    {
        currentMpProfile = profile;
        // A completed source can't be used again, so each showing gets a new one, before Show
        // makes the sheet reachable.
        selection = new TaskCompletionSource<(string, bool)?>();
        DisplayFriends();
        Show();
        return selection.Task;
    }

    public override void Hide(bool animate)
    {
        base.Hide(animate);
        // Frees the waiting caller when the sheet closes without a choice. After PlayGame the
        // result is already set, and TrySetResult changes nothing.
        selection.TrySetResult(null);
    }

    private void DisplayFriends()
    {
        // Read anew at each showing, so opponents met since the last time appear. An empty list
        // hides the title, too.
        List<MpZarnUserHistory> friends = ZarnService.GetInstance().GetFriendsHistory();
        friendsTitle.IsVisible = friends.Count > 0;
        friendsContainer.Children.Clear();
        foreach (MpZarnUserHistory friend in friends.Take(MaxFriendsInHistory))
        {
            FriendCell cell = new();
            cell.SetUser(friend, enableMenu: true);
            cell.Chosen += () => PlayGame(friend.GamerTag, false);
            cell.MenuOpened += () => OnUserClick(friend).Watch();
            friendsContainer.Children.Add(cell);
        }
    }

    private void OnValidateClick()
    {
        // Trimming can make a full field too short: a space and six characters fill all seven
        // places but leave a tag of six, which is refused. Capitals make the comparison with the
        // player's own tag independent of case.
        string tag = (gamerTagField.Text ?? "").Trim().ToUpperInvariant();
        if (tag.Length < TagLength)
        {
            ToastWithTranslation("mp_gamer_tag_error");
        }
        else if (tag == currentMpProfile?.gamerTag?.ToUpperInvariant())
        {
            ToastWithTranslation("mp_gamer_tag_error_same");
        }
        else
        {
            PlayGame(tag, false);
        }
    }

    private async Task OnUserClick(MpZarnUserHistory friend)
    {
        bool hasFriendsPage = parentScreen.ScreenManager.Registry.Has(FriendsScreen);
        string[] actions = GetStringArray("mp_friend_actions");
        // The picker answers with a position, so the cases depend on the order of
        // mp_friend_actions. Without the friends page only the first two are offered, which keeps
        // case 2 out of reach. Any other answer leaves the sheet open.
        switch (await new GenericStringPickerPopup().Show(friend.GamerTag, hasFriendsPage ? actions : actions[..2]))
        {
            case 0:
                PlayGame(friend.GamerTag, false);
                break;
            case 1:
                PlayGame(friend.GamerTag, true);
                break;
            case 2:
                // Closes first, which gives the caller null, so no game is started while the
                // friends page opens.
                Hide(true);
                parentScreen.NavigateToScreen(FriendsScreen, new MpFriendsArgs(friend.GamerTag));
                break;
        }
    }

    private void PlayGame(string tag, bool isStreetGame)
    {
        // Has to come before Hide, which would otherwise complete the task with null and lose the
        // choice.
        selection.TrySetResult((tag, isStreetGame));
        Hide(true);
    }
}
