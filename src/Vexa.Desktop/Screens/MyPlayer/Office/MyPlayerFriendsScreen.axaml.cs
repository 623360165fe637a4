/*
 * Lists the franchise player's friends, shows the conversation with the one that is open and lets
 * the two play. Entering the screen builds a cell for each friend, wired to Open, and opens the
 * friend who wrote last. Open keeps him in selectedFriend, which AskForGame reads when a game is
 * wanted. Friends, messages and saving go through the shared MyPlayerEngine, while the daily limit
 * is HasDoneActivityToday on the franchise player himself.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The franchise player's phone: his friends, what they write, and one game a day.</summary>
public sealed partial class MyPlayerFriendsScreen : AbstractMyFranchisePlayerScreen
{
    private static readonly TimeSpan GameTime = TimeSpan.FromSeconds(3);

    private MyPlayerFriend? selectedFriend;

    public MyPlayerFriendsScreen() => InitializeComponent();

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is not { } current || FranchisePlayer is null || SelectedPlayer is null)
        {
            Logger.Log("No franchise player or not in team, create one or change team!");
            Finish(true);
        }
        else if (!fromBack)
        {
            Engine.OnMessagesRead();
            // Comes before UpdateUi, which reads the friends from the same engine. On the way back
            // neither runs, so the open conversation stays as it was.
            Engine.UpdateCustomFriendsMetadata(current, this);
            UpdateUi();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_FRIENDS";

    /// <summary>Shows all friends, and lays open what came last.</summary>
    private void UpdateUi()
    {
        List<MyPlayerFriend> friends = Engine.GetListFriends();
        List<FriendCell> cells = [.. friends.Select(CreateFriendCell)];
        Friends.Children.Clear();
        Friends.Children.AddRange(cells);
        string? newest = Engine.GetInboxMessages().LastOrDefault()?.TagId;
        // Friends and cells are in the same order, so one index serves both. FindIndex gives -1
        // when the newest message isn't from a friend in the list, and then nothing is opened.
        if (friends.FindIndex(friend => friend.Id == newest) is >= 0 and int index)
        {
            Open(friends[index], cells[index]);
        }
    }

    private FriendCell CreateFriendCell(MyPlayerFriend friend)
    {
        List<PostmanMessage> messages = Engine.GetInboxMessagesFromFriend(friend.Id);
        FriendCell cell = new(friend, messages.LastOrDefault()?.Body, messages.Exists(message => !message.IsRead));
        cell.Click += (_, _) => Open(friend, cell);
        return cell;
    }

    private void Open(MyPlayerFriend friend, FriendCell cell)
    {
        // The cell was built with its unread mark and isn't built again here, so the mark is taken
        // off by hand.
        cell.ShowAsRead();
        selectedFriend = friend;
        (NoFriend.IsVisible, Details.IsVisible) = (false, true);
        FriendFace.Source = FriendCell.GetFace(friend);
        (FriendName.Text, FriendSubtitle.Text) = (friend.Name, friend.Subtitle);
        ShowBalance(friend);
        List<PostmanMessage> messages = Engine.GetInboxMessagesFromFriend(friend.Id);
        NoMessages.IsVisible = messages.Count == 0;
        Messages.Children.Clear();
        Messages.Children.AddRange(messages.Select(message => new Border { Classes = { "message" }, Child = new LinkableText { Text = message.Body, TextWrapping = TextWrapping.Wrap } }));
        if (messages.Exists(message => !message.IsRead))
        {
            // Saves only when something was unread; opening a conversation again writes nothing.
            messages.ForEach(message => message.IsRead = true);
            Engine.SaveInboxMessages();
        }

        Conversation.ScrollToEnd();
        AnimationUtils.FadeIn(Details).Watch();
    }

    /// <summary>
    /// Losses are passed before wins: after 2 lost and 3 won the text gets 2, then 3. Before the
    /// first game it stays empty.
    /// </summary>
    private void ShowBalance(MyPlayerFriend friend) => Balance.Text = friend.Wins + friend.Loses == 0 ? "" : GetString("my_player_friends_balance", friend.Loses, friend.Wins);

    private void OnAskForGameClick(object? sender, RoutedEventArgs e) => AskForGame().Watch();

    /// <summary>One game a day; his next league game opens the court again.</summary>
    private async Task AskForGame()
    {
        // Both are held in locals, so the game is played with this friend even if selectedFriend
        // changes during the awaits.
        if (FranchisePlayer is not { } own || selectedFriend is not { } friend)
        {
            return;
        }

        if (own.HasDoneActivityToday)
        {
            ToastWithTranslation("my_player_friends_activity_done");
            return;
        }

        int game = await new GenericStringPickerPopup().Show(friend.Name, GetStringArray("my_player_friends_actions"));
        // A negative number means no game was picked, and the day isn't used up. The flag is asked
        // again because it may have been set while the popup was open.
        if (game < 0 || own.HasDoneActivityToday)
        {
            return;
        }

        // Set and saved before the popup plays, so leaving halfway doesn't give the day back.
        own.HasDoneActivityToday = true;
        FriendGames.Result result = Play(game, friend);
        Engine.SaveFranchisePlayer();
        SendEvent(game switch
        {
            0 => "EVENT_MY_PLAYER_FRIENDS_SHOOTING",
            1 => "EVENT_MY_PLAYER_FRIENDS_DUEL",
            _ => "EVENT_MY_PLAYER_FRIENDS_TWOTWO",
        });
        await new FriendGamePopup(friend, result).Play(GameTime);
        ShowBalance(friend);
    }

    private FriendGames.Result Play(int game, MyPlayerFriend friend)
    {
        // OnNavigateTo ends the screen without a selected player, hence no check here.
        BasketballPlayer player = SelectedPlayer!;
        BasketballPlayer other = FriendGames.CreatePlayer(friend);
        return game switch
        {
            0 => FriendGames.PlayShootingContest(this, player, other, friend, isOnline: false),
            1 => FriendGames.PlayOneOnOne(this, player, other, friend, isOnline: false),
            _ => FriendGames.PlayTwoVsTwo(this, CoachTeam!, player, other, friend, Engine.GetListFriends(), isOnline: false),
        };
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
