/*
 * Keeps the franchise player's friends and the inbox they write to. Friends from the catalogue are
 * stored as ids, custom ones as whole objects on the player. Messages go through
 * SendFriendMessage, which saves the inbox at once but only marks the player as having new mail;
 * the player is saved separately. The public methods that send messages do that themselves, while
 * the private checks for the end of a season and for convincing messages leave it to their caller.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The franchise player's friends, who write to him.</summary>
public sealed partial class MyPlayerEngine
{
    public const string PrefsMyFranchiseInbox = "PREFS_MY_FRANCHISE_INBOX";

    /// <summary>
    /// Null until the inbox is first asked for; go through GetInboxMessages instead of reading it
    /// directly.
    /// </summary>
    private List<PostmanMessage>? listInboxMessages;

    /// <summary>
    /// Loads once and then hands out the same list, so a change made to it by a caller is stored
    /// with the next SaveInboxMessages. Without saved messages it starts empty.
    /// </summary>
    public List<PostmanMessage> GetInboxMessages() => listInboxMessages ??= DataSaver.Load<List<PostmanMessage>>(PrefsMyFranchiseInbox, true) ?? [];

    /// <summary>
    /// The result is a new list: adding to it or removing from it leaves the inbox as it was.
    /// </summary>
    public List<PostmanMessage> GetInboxMessagesFromFriend(string friendId) => GetInboxMessages().FindAll(message => message.TagId == friendId);

    /// <summary>
    /// Goes through the getter, so saving before anything was read loads the old messages first
    /// instead of replacing them with nothing.
    /// </summary>
    public void SaveInboxMessages() => DataSaver.Save(PrefsMyFranchiseInbox, GetInboxMessages(), true);

    public void OnMessagesRead()
    {
        // Writes only if the mark was set, so opening the inbox again costs no save.
        if (GetPlayer() is { HasNewMessages: true } player)
        {
            player.HasNewMessages = false;
            SaveFranchisePlayer();
        }
    }

    /// <summary>By name.</summary>
    public List<MyPlayerFriend> GetListFriends() => GetPlayer() is not { } player
        ? []
        : [.. player.ListFriendsId.Select(MyPlayerMetadata.GetFriendById).OfType<MyPlayerFriend>().Concat(player.ListCustomFriends).OrderBy(friend => friend.Name, StringComparer.CurrentCulture)];

    /// <summary>Somebody of the catalogue, who has something to say himself, or anyone by name.</summary>
    public void AddFriend(string friendId, string? message)
    {
        if (GetPlayer() is not { } player)
        {
            return;
        }

        if (MyPlayerMetadata.GetFriendById(friendId) is { } known)
        {
            // The message argument isn't used for friends from the catalogue. Their greeting is
            // sent only when the player's AddFriend returns true.
            if (player.AddFriend(friendId) && known.BecomeFriendMessage.Length > 0)
            {
                SendFriendMessage(player, friendId, known.BecomeFriendMessage);
            }
        }
        else
        {
            // The name that comes out of the replacement serves as both id and name, so the checks
            // below compare it and not the raw friendId.
            string name = Career.Texts.ReplaceAlternativeTexts(friendId, '|');
            if (!player.ListCustomFriends.Exists(friend => friend.Id == name))
            {
                player.AddCustomFriend(new MyPlayerFriend
                {
                    Id = name,
                    Name = name,
                    Shooting = RandomExtension.RollD100(),
                    Shooting3 = RandomExtension.RollD100(),
                    Rebounds = RandomExtension.RollD100(),
                    Passing = RandomExtension.RollD100(),
                    Defense = RandomExtension.RollD100(),
                });
            }

            // Looks again, because AddCustomFriend may not have taken him. Somebody who was a
            // friend before also passes and gets to send his message.
            if (!string.IsNullOrEmpty(message) && player.ListCustomFriends.Exists(friend => friend.Id == name))
            {
                SendFriendMessage(player, name, message);
            }
        }

        SaveFranchisePlayer();
    }

    /// <summary>Colleagues get other names, nicknames and positions, and play better or worse than they did; their friend should know.</summary>
    public void UpdateCustomFriendsMetadata(BasketballSeason season, IStringProvider strings)
    {
        foreach (MyPlayerFriend friend in GetPlayer()?.ListCustomFriends ?? [])
        {
            // A friend without a PlayerId, or whose player is no longer found in the season, keeps
            // his last name and figures.
            if (friend.PlayerId is { } id && season.GetPlayerById(id) is { } colleague)
            {
                string position = PlayerUiHelper.GetPlayerPositionLabel(strings, colleague);
                friend.ImportStatsFromRealPlayer(colleague);
                friend.Name = colleague.Name;
                // Without a nickname the position stands alone, so that no dash is left in front
                // of it.
                friend.Subtitle = colleague.Nickname.Length > 0 ? $"{colleague.Nickname} - {position}" : position;
            }
        }

        SaveFranchisePlayer();
    }

    /// <summary>A friend congratulates him on a win.</summary>
    public void OnWinPostMessage(BasketballTeam opponentTeam, BasketballPlayer seasonPlayer)
    {
        // If nobody is left after the filter, Sample gives null and no message is sent.
        if (GetPlayer() is { } player && GetListFriends().FindAll(friend => IsSpectator(player, friend, opponentTeam)).Sample() is { } friend)
        {
            string text = ToldTexts.GetInstance().Draw(MyPlayerMetadata.ListPostGameFriendMessages)
                .PutName("PLAYER", seasonPlayer.GetFirstName().EscapeTags())
                .PutName("CITY", opponentTeam.CityOrName().EscapeTags())
                .PutTeam("TEAM", opponentTeam);
            SendFriendMessage(player, friend.Id, text);
            // SendFriendMessage has only set the mark for new mail; this stores it.
            SaveFranchisePlayer();
        }
    }

    /// <summary>Neither his rival, who never claps, nor anybody who played in the game himself.</summary>
    private static bool IsSpectator(MyFranchisePlayer player, MyPlayerFriend friend, BasketballTeam opponentTeam) => friend.PlayerId is not { } id
        || (id != player.RivalPlayerId && Career.Team.GetPlayerById(id) is null && opponentTeam.GetPlayerById(id) is null);

    /// <summary>
    /// Only teammates with more than one year of contract are drawn. The draw comes before the test
    /// for friendship, so drawing an existing friend ends it without another try.
    /// </summary>
    private void PotentiallyGetFriendAtEndOfSeason(BasketballTeam team, BasketballPlayer seasonPlayer)
    {
        if (GetPlayer() is { } player
            && RandomExtension.RollD100() < MyPlayerMetadata.ProbabilityToGetFriendAtSeasonEnd
            && team.ListPlayers.FindAll(other => other.Id != seasonPlayer.Id && other.CurrentContract?.Duration > 1).Sample() is { } teammate
            && player.GetFriendByPlayerId(teammate.Id) is null
            && MakeFriend(player, teammate) is { } friend)
        {
            SendFriendMessage(player, friend.Id, ToldTexts.GetInstance().Draw(MyPlayerMetadata.ListNewFriendGenericMessages));
        }
    }

    /// <summary>No club plays every day, least of all in a short season.</summary>
    private static bool IsFirstGameFrom(int day, BasketballSeason season, BasketballTeam team) =>
        season.CurrentDay >= day
        && Enumerable.Range(day, season.CurrentDay - day).All(earlier => season.GetGameDay(earlier)?.GetGameScoreByTeamId(team.Id) is null);

    /// <summary>On one day of a bad season somebody asks him to stay, or somebody else to come.</summary>
    private void CheckToSendConvincingMessage(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer seasonPlayer)
    {
        // The first game on or after the set day is the only chance. If that day were 40 and the
        // club first played on day 42, day 42 would qualify, and day 45 no longer would, as a game
        // lies between. Exactly the maximum of wins still counts as a bad season, and so do
        // missing statistics, because null is never greater.
        if (GetPlayer() is not { } player
            || !IsSeenPlaying(seasonPlayer)
            || !IsFirstGameFrom(MyPlayerMetadata.DayForConvincingMessage, season, coachTeam)
            || RandomExtension.RollD100() >= MyPlayerMetadata.ProbabilityToSendConvincingMessages
            || season.GetTeamStatsById(coachTeam.Id)?.Wins > season.ScaleToSeason(MyPlayerMetadata.MaxWinsNumberForConvincing))
        {
            return;
        }

        bool isTeammate = RandomExtension.GetRandomBool();
        BasketballTeam? club = isTeammate ? coachTeam : season.ListTeams.FindAll(team => team.Id != coachTeam.Id).Sample();
        // The writer is a starter of the chosen club other than the player himself. An existing
        // friend writes as he is; otherwise he becomes one first, and if that fails nothing is
        // sent.
        if (club?.GetStarters().FindAll(other => other.Id != seasonPlayer.Id).Sample() is { } writer && (player.GetFriendByPlayerId(writer.Id) ?? MakeFriend(player, writer)) is { } friend)
        {
            List<string> texts = isTeammate ? MyPlayerMetadata.ListConvincingTeammatesMessages : MyPlayerMetadata.ListConvincingOpponentMessages;
            SendFriendMessage(player, friend.Id, PutClubs(ToldTexts.GetInstance().Draw(texts), coachTeam, seasonPlayer, club, writer));
        }
    }

    /// <summary>Nothing when he has no time for one more.</summary>
    private static MyPlayerFriend? MakeFriend(MyFranchisePlayer player, BasketballPlayer colleague)
    {
        MyPlayerFriend friend = new() { Id = RandomExtension.GenerateShortId(), Name = colleague.Name, Subtitle = colleague.Nickname };
        friend.ImportStatsFromRealPlayer(colleague);
        player.AddCustomFriend(friend);
        // Looks him up instead of returning the new object, so the result is null when the player
        // didn't take him.
        return player.GetFriendByPlayerId(colleague.Id);
    }

    /// <summary>
    /// The names ending in 2 are filled in first: PLAYER is also the beginning of PLAYER2, and
    /// replacing it earlier could leave a stray 2 behind. When a teammate writes, both clubs are
    /// the same.
    /// </summary>
    private static string PutClubs(string text, BasketballTeam coachTeam, BasketballPlayer seasonPlayer, BasketballTeam otherTeam, BasketballPlayer otherPlayer) => text
        .PutName("PLAYER2", otherPlayer.Name.EscapeTags())
        .PutName("PLAYER", seasonPlayer.GetFirstName().EscapeTags())
        .PutName("CITY2", otherTeam.CityOrName().EscapeTags())
        .PutName("CITY", coachTeam.CityOrName().EscapeTags())
        .PutCoach("COACH2", otherTeam)
        .PutCoach("COACH", coachTeam);

    /// <summary>The caller saves the player.</summary>
    private void SendFriendMessage(MyFranchisePlayer player, string friendId, string text)
    {
        // The variable parts are settled before storing, so the message reads the same each time
        // it is opened.
        string body = Career.Texts.ReplaceAllProceduralText(text, '|');
        GetInboxMessages().Add(new PostmanMessage(RandomExtension.GenerateShortId(), friendId, "Conversation", body, null, friendId, null, false));
        SaveInboxMessages();
        player.HasNewMessages = true;
    }
}
