/*
 * Lists the player's friends and his latest other opponents, and lets him call, add or remove
 * them. LoadFriends fetches the list into listFriends, from which UpdateUi builds both columns
 * together with the local history and the diary; adding and removing end by loading again. No game
 * is played here: PlayGame goes back and hands the tag to the screen before this one.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The phone on the sill: friends, the last opponents, and anybody whose gamer tag the player knows. Whoever is called is played by the hub.</summary>
public sealed partial class MpFriendsScreen : AbstractMpScreen
{
    private const int MostRecent = 10;

    private IReadOnlyList<BackendFriend> listFriends = [];

    public MpFriendsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_FRIENDS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // A tag in the arguments is added only on the way in. On a return the same arguments would
        // add it a second time, so the list is just loaded.
        if (!fromBack && args is MpFriendsArgs { TagToAddAsFriend: { Length: > 0 } tag })
        {
            AddFriend(tag).Watch();
        }
        else
        {
            LoadFriends().Watch();
        }
    }

    private async Task AddFriend(string tag)
    {
        bool isAdded = false;
        await BusyOverlay.Instance.Run(GetString("mp_friends_add_loading", tag), async _ => isAdded = await BackendAccount.Instance.AddFriend(tag));
        // Tells two failures apart: a tag that is already in the list as last loaded, and one that
        // couldn't be added for another reason.
        bool isKnown = listFriends.Any(friend => StudioCache.GetLabel(friend) == tag);
        Toast(GetString(isAdded ? "mp_friends_add_success" : isKnown ? "mp_friends_add_known" : "studio_refused_nobody", tag));
        await LoadFriends();
    }

    private async Task RemoveFriendRequest(BackendFriend friend)
    {
        string tag = StudioCache.GetLabel(friend);
        bool isRemoved = false;
        await BusyOverlay.Instance.Run(GetString("mp_friends_remove_loading", tag), async _ => isRemoved = await BackendAccount.Instance.RemoveFriend(friend));
        Toast(isRemoved ? GetString("mp_friends_remove_succcess", tag) : GetString("mp_friends_loading_error"));
        await LoadFriends();
    }

    private async Task LoadFriends()
    {
        IReadOnlyList<BackendFriend>? friends = await BackendAccount.Instance.GetFriends();
        // The answer may come after the player has left; then neither a toast nor Finish may
        // disturb the screen he is on.
        if (!IsOnTop)
        {
            return;
        }

        // Null means that loading failed, while an empty list is a valid answer and shows the hint
        // for players without friends.
        if (friends is null)
        {
            ToastWithTranslation("mp_friends_loading_error");
            Finish(true);
            return;
        }

        listFriends = friends;
        // Drawn before the strangers are asked, so the list doesn't wait for their answers. Until
        // then they appear with their tag alone.
        UpdateUi();
        await MeetStrangers();
    }

    /// <summary>A friend whom this computer has never met is asked who he is.</summary>
    private async Task MeetStrangers()
    {
        List<RecentOpponent> known = Studio.GetFriendsHistory();
        foreach (string tag in listFriends.Where(friend => StudioCache.GetUserInHistory(known, friend) is null).Select(StudioCache.GetLabel))
        {
            // Asked one after another. A failed request or a profile without a tag is passed over,
            // and each one found is saved and drawn at once.
            if (await StudioApi.GetFriendProfileAccount(GetSessionId(), tag).OrNothing() is { GamerTag: { } own } user)
            {
                Studio.SaveFriendInHistory(user, own);
                UpdateUi();
            }
        }
    }

    private void UpdateUi()
    {
        List<RecentOpponent> history = Studio.GetFriendsHistory();
        OnlineDiary diary = OnlineDiary.Open();
        Friends.Children.Clear();
        foreach (BackendFriend friend in listFriends)
        {
            string tag = StudioCache.GetLabel(friend);
            FriendCell cell = CreateCell(tag, StudioCache.GetUserInHistory(history, friend), diary);
            cell.MenuOpened += () => OnUserClick(friend, tag).Watch();
            Friends.Children.Add(cell);
        }

        Recent.Children.Clear();
        // Opponents who are friends already stand in the other column. Handing GetUserInHistory a
        // list of one applies the same match as above, and the limit comes after the filter, so
        // friends don't use up the ten places.
        foreach (RecentOpponent opponent in history.Where(coach => !listFriends.Any(friend => StudioCache.GetUserInHistory([coach], friend) is not null)).Take(MostRecent))
        {
            FriendCell cell = CreateCell(opponent.GamerTag, opponent, diary);
            cell.MenuOpened += () => OnOpponentClick(opponent.GamerTag).Watch();
            Recent.Children.Add(cell);
        }

        NoFriends.IsVisible = listFriends.Count == 0;
        RecentTitle.IsVisible = Recent.Children.Count > 0;
    }

    private FriendCell CreateCell(string tag, RecentOpponent? known, OnlineDiary diary)
    {
        FriendCell cell = new();
        if (known is null)
        {
            // Nothing but the tag is known, so it takes the place of the name and the line for the
            // tag stays empty.
            cell.SetName(tag, "", enableMenu: true);
        }
        else
        {
            cell.SetUser(known, diary.Find(tag), enableMenu: true);
        }

        cell.Chosen += () => PlayGame(tag, false);
        return cell;
    }

    private async Task OnUserClick(BackendFriend friend, string tag)
    {
        // The cases are positions in the translated array, so its order and this switch have to
        // change together. A number without a case does nothing.
        switch (await new GenericStringPickerPopup().Show(tag, GetStringArray("mp_friend_actions_2")))
        {
            case 0:
                PlayGame(tag, false);
                break;
            case 1:
                PlayGame(tag, true);
                break;
            case 2:
                await RemoveFriendRequest(friend);
                break;
            case 3:
                await MpProfilePopup.Open(this, tag);
                break;
        }
    }

    private async Task OnOpponentClick(string tag)
    {
        // This menu has its own array: here position 2 adds the coach, where the friends' menu
        // removes him.
        switch (await new GenericStringPickerPopup().Show(tag, GetStringArray("mp_friend_actions")))
        {
            case 0:
                PlayGame(tag, false);
                break;
            case 1:
                PlayGame(tag, true);
                break;
            case 2:
                await AddFriend(tag);
                break;
        }
    }

    /// <summary>
    /// The tag and the kind of game travel back as arguments, and the screen that receives them has
    /// to start the match.
    /// </summary>
    private void PlayGame(string tag, bool isStreetGame) => ScreenManager.GoBack(true, new MpFriendsArgs(tag, isStreetGame));

    private void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        if (GamerTags.Read(this, TagField.Text, CurrentMpProfile) is { } tag)
        {
            PlayGame(tag, false);
        }
    }

    private void OnAddClick(object? sender, RoutedEventArgs e)
    {
        if (GamerTags.Read(this, TagField.Text, CurrentMpProfile) is { } tag)
        {
            // Emptied once the tag has been accepted; after a refusal the text stays, so it can be
            // corrected.
            TagField.Text = null;
            AddFriend(tag).Watch();
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_friendly");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
