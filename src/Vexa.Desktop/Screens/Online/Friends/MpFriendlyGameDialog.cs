/*
 * Lets the player name an opponent by typing a gamer tag or choosing a recent one. ShowToPlay
 * opens the sheet and returns the task of selection; both ways of choosing meet in PlayGame, which
 * completes it with the tag. Closing the sheet without a choice completes it with null, so the
 * caller isn't left waiting.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Whom the player wants to call: by his gamer tag, or somebody he has just played.</summary>
public sealed class MpFriendlyGameDialog : GameBottomSheet
{
    private const int MaxFriendsInHistory = 10;
    private const double MostHeight = 340;

    private readonly TextBox gamerTagField = new() { MaxLength = GamerTags.Length, Width = 200 };
    private readonly StackPanel friendsContainer = new();
    private readonly TextBlock friendsTitle;
    /// <summary>
    /// Carries the answer of the current showing. It can be completed only once, so ShowToPlay
    /// makes a new one each time.
    /// </summary>
    private TaskCompletionSource<string?> selection = new();
    private StudioUser? currentMpProfile;

    public MpFriendlyGameDialog()
    {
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

    /// <summary>A gamer tag; nothing when the player calls nobody.</summary>
    public Task<string?> ShowToPlay(StudioUser profile)
    {
        // Kept so that OnValidateClick can turn down the player's own tag.
        currentMpProfile = profile;
        selection = new TaskCompletionSource<string?>();
        DisplayFriends();
        Show();
        return selection.Task;
    }

    public override void Hide(bool animate)
    {
        base.Hide(animate);
        // Has no effect when a tag has already been set, so this null stands only for a sheet
        // closed without a choice.
        selection.TrySetResult(null);
    }

    private void DisplayFriends()
    {
        List<RecentOpponent> friends = StudioCache.GetInstance().GetFriendsHistory();
        OnlineDiary diary = OnlineDiary.Open();
        // With no history the heading goes too, and the text field remains as the way to choose.
        friendsTitle.IsVisible = friends.Count > 0;
        friendsContainer.Children.Clear();
        foreach (RecentOpponent friend in friends.Take(MaxFriendsInHistory))
        {
            FriendCell cell = new();
            cell.SetUser(friend, diary.Find(friend.GamerTag), enableMenu: false);
            cell.Chosen += () => PlayGame(friend.GamerTag);
            friendsContainer.Children.Add(cell);
        }
    }

    private void OnValidateClick()
    {
        // Read gives null for a tag that is too short or the player's own, after telling him why;
        // the sheet then stays open.
        if (GamerTags.Read(this, gamerTagField.Text, currentMpProfile) is { } tag)
        {
            PlayGame(tag);
        }
    }

    private void PlayGame(string tag)
    {
        // The tag has to be set before Hide, which would otherwise complete the selection with
        // null and lose the choice.
        selection.TrySetResult(tag);
        Hide(true);
    }
}
