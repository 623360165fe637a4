/*
 * Serves the playing side of the backend from the logged-in account, the shared content and the
 * drawn rivals. Every request goes through Ask or Change, so it runs under the lock and fails when
 * nobody is logged in; Change also saves. The week's gift, the news and the daily offer are worked
 * out from LocalTitleData at the moment of asking. Requests that bring an id go through
 * AnswerOnce, which keeps the answer under that id.
 */
using System.Text.Json;

namespace Vexa.Game.Services;

/// <summary>What the game plays with: items, leaderboards, friends, news, and the backend's own functions.</summary>
public sealed partial class LocalBackend
{
    /// <summary>With the number of its week the reason for a gift.</summary>
    private const string Weekly = "week ";

    /// <summary>The one in which he comes, and the one that begins with his first Monday.</summary>
    private const int WeeksOfNewcomer = 2;

    private static BackendContent Content => GameAssets.Get<BackendContent>();

    public Task<IReadOnlyDictionary<string, string>> GetTitleData() => Ask<IReadOnlyDictionary<string, string>>(own => LocalTitleData.Get(CountDealsLeft(own)));

    public Task<IReadOnlyList<TitleNewsItem>> GetTitleNews(int count) => Ask<IReadOnlyList<TitleNewsItem>>(_ =>
    {
        int week = LocalTitleData.ThisWeek;
        List<BackendContent.Story> stories = Content.ListNews;
        // In week 10 with 4 stories, a count of 3 tells stories 2, 1 and 0. The smaller count
        // keeps a story from coming twice, and without stories the range is empty, so nothing is
        // divided by zero.
        return [.. Enumerable.Range(0, Math.Min(count, stories.Count)).Select(age => Tell(week - age, stories[(week - age) % stories.Count]))];
    });

    public Task<IReadOnlyList<CatalogItem>> GetCatalogItems() => Ask<IReadOnlyList<CatalogItem>>(_ =>
        [.. Content.ListItems.Select(item => new CatalogItem(item.Id, item.Contents is null ? null : JsonConverter.ToJson(item.Contents), item.Class))]);

    /// <summary>Each week something new lies in it.</summary>
    public Task<IReadOnlyList<ItemInstance>> GetUserInventory() => Ask<IReadOnlyList<ItemInstance>>(own =>
    {
        int week = LocalTitleData.ThisWeek;
        List<string> gifts = Content.ListGifts;
        // Asking is what brings the gift. Receive refuses a week that it has noted, even if the
        // item has been used up since, so a week's gift is stored once.
        if (gifts.Count > 0 && own.Receive(Weekly + week, ChooseGift(own, gifts, week)))
        {
            Save();
        }

        return [.. own.Items.Select(item => new ItemInstance(item.Key, item.Value, Content.ListItems.Find(kind => kind.Id == item.Value)?.Class ?? ""))];
    });

    /// <summary>A newcomer gets to know his own players first: nobody joins him in his first weeks.</summary>
    private static string ChooseGift(LocalAccount own, List<string> gifts, int week)
    {
        bool isNew = own.Gifts.Count(reason => reason.StartsWith(Weekly, StringComparison.Ordinal)) < WeeksOfNewcomer;
        // Starts at the week's place and goes around once: week 10 of 4 gifts tries places 2, 3, 0
        // and 1. If all of them are players, a newcomer gets the week's own gift after all.
        return Enumerable.Range(week, gifts.Count).Select(turn => gifts[turn % gifts.Count])
            .FirstOrDefault(gift => !isNew || Content.ListItems.Find(kind => kind.Id == gift)?.Class != "player", gifts[week % gifts.Count]);
    }

    /// <summary>
    /// A missing item throws before anything is noted, so that refusal isn't remembered; a repeated
    /// id finds the empty answer and removes nothing.
    /// </summary>
    public Task ConsumeItem(string itemInstanceId, string requestId) => Ask(own => AnswerOnce(own, requestId, () =>
        own.Items.Remove(itemInstanceId) ? "" : throw new BackendException("The account has no such item.")));

    /// <summary>Boards keep each player's best; only a rating may fall.</summary>
    public Task UpdatePlayerStatistics(IReadOnlyDictionary<string, int> statistics) => Change(own =>
    {
        foreach ((string name, int value) in statistics)
        {
            // After 30, a post of 25 leaves 30, but a rating goes from 1500 to 1450.
            own.Statistics[name] = name == BackendAccount.MyPlayerEloBoard ? value : Math.Max(value, own.Statistics.GetValueOrDefault(name));
        }
    });

    public Task<IReadOnlyList<LeaderboardEntry>> GetLeaderboardAroundPlayer(string statistic, int count) => Ask<IReadOnlyList<LeaderboardEntry>>(own =>
    {
        if (!LocalRivals.HasBoard(statistic))
        {
            throw new BackendException($"There is no leaderboard \"{statistic}\".");
        }

        // Whoever has posted nothing yet comes last; of equals the player comes first.
        int value = own.Statistics.GetValueOrDefault(statistic);
        // The null rival marks the player. He is put in front before the sort, which keeps the
        // order of equals.
        List<(int Value, LocalRival? Rival)> places = [.. Rivals.Select(rival => (rival.Statistics[statistic], (LocalRival?)rival)).Prepend((value, null)).OrderByDescending(place => place.Item1)];
        // Centres the window on the player and pushes it back inside the list: with 100 places and
        // a count of 11, index 50 gives 45, index 2 gives 0, and index 98 gives 89 instead of 93.
        // The inner Max is for lists shorter than the count, where Clamp would throw on a negative
        // upper bound.
        int first = Math.Clamp(places.FindIndex(place => place.Rival is null) - count / 2, 0, Math.Max(0, places.Count - count));
        return
        [
            .. places.Skip(first).Take(count).Select((place, index) => place.Rival is { } rival
                ? new LeaderboardEntry(first + index, place.Value, rival.GamerTag, rival.Team.ToString(), false)
                : new LeaderboardEntry(first + index, place.Value, own.DisplayName, own.Avatar, true)),
        ];
    });

    public Task AddFriend(string displayName) => Change(own =>
    {
        LocalRival friend = FindRival(displayName) ?? throw new BackendException("No player has this gamer tag.");
        if (own.ListFriends.Contains(friend.GamerTag))
        {
            throw new BackendException("The player is a friend already.");
        }

        // Keeps the rival's own spelling, since the search ignores case but the check above
        // doesn't.
        own.ListFriends.Add(friend.GamerTag);
    });

    public Task RemoveFriend(string friendId) => Change(own =>
    {
        if (own.ListFriends.RemoveAll(tag => FindRival(tag)?.Id == friendId) == 0)
        {
            throw new BackendException("The player is no friend.");
        }
    });

    public Task<IReadOnlyList<BackendFriend>> GetFriendsList() => Ask<IReadOnlyList<BackendFriend>>(own =>
        [.. own.ListFriends.Select(FindRival).OfType<LocalRival>().Select(friend => new BackendFriend(friend.Id, friend.GamerTag, friend.GamerTag))]);

    public Task<string?> ExecuteCloudScript(string function, string? parameter) => Ask(own =>
    {
        switch (function)
        {
            case "commitCloudSave" when parameter is not null:
                own.ReadOnlyData[CloudSaveHelper.CloudSaveMetadata] = JsonSerializer.Serialize(parameter);
                own.ReadOnlyData[CloudSaveHelper.PermissionEntry] = "true";
                SaveTwice();
                return null;
            case "onCloudSaveLoaded":
                return null;
            case "onBuyMyPlayerDailyDeal":
                // With an id, a repeated purchase gets its first answer again, also when that was
                // a refusal; without one, each call counts by itself.
                return parameter is null ? JsonConverter.ToJson(TakeDeal(own)) : AnswerOnce(own, parameter, () => JsonConverter.ToJson(TakeDeal(own)));
            default:
                throw new BackendException($"There is no function \"{function}\".");
        }
    });

    private string AnswerOnce(LocalAccount own, string requestId, Func<string> answer)
    {
        if (own.Answered.Find(requestId) is { } known)
        {
            return known;
        }

        // Has to run before the id is noted: if it throws, the same id can be tried again.
        string text = answer();
        own.Answered.Add(requestId, text);
        Save();
        return text;
    }

    private static TitleNewsItem Tell(int week, BackendContent.Story story) => new($"week-{week}", LocalTitleData.GetStart(week), story.Title, story.Body);

    /// <summary>One unit of the day's offer, while there is one.</summary>
    private MpApiResponse TakeDeal(LocalAccount own)
    {
        if (CountDealsLeft(own) == 0)
        {
            return new MpApiResponse { Success = false };
        }

        int today = LocalTitleData.Today;
        own.DealsTaken = own.LastDealDay == today ? own.DealsTaken + 1 : 1;
        own.LastDealDay = today;
        Save();
        return new MpApiResponse { Success = true };
    }

    /// <summary>
    /// What was taken counts only on its own day: of 3 units with 2 taken, 1 is left today, and a
    /// later day starts with its full offer.
    /// </summary>
    private static int CountDealsLeft(LocalAccount own) =>
        Math.Max(0, LocalTitleData.DealsToday - (own.LastDealDay == LocalTitleData.Today ? own.DealsTaken : 0));
}
