namespace Vexa.Game.Services;

/// <summary>An account at the backend of this computer.</summary>
[SavedRecord]
internal sealed class LocalAccount
{
    public string Id = "";
    public string CustomId = "";
    public string DisplayName = "";
    public string Avatar = "";
    public string ContactEmail = "";
    public string Email = "";

    /// <summary>Nothing without a password, which itself is never kept.</summary>
    public string PasswordHash = "";

    public Dictionary<string, string> Data = [];
    public Dictionary<string, string> ReadOnlyData = [];
    public Dictionary<string, int> Statistics = [];

    /// <summary>By gamer tag.</summary>
    public List<string> ListFriends = [];

    /// <summary>The ids of owned items, each with that of its kind.</summary>
    public Dictionary<string, string> Items = [];

    /// <summary>What has been given, by the reasons for it: nothing comes twice, whatever the clock was set to since.</summary>
    [SavedName("StudioGifts")]
    public List<string> Gifts = [];

    public AnsweredRequests Answered = new();

    public int LastDealDay = -1;
    public int DealsTaken;

    /// <summary>Puts a gift among the items. False when it was there before.</summary>
    public bool Receive(string reason, string item)
    {
        if (Gifts.Contains(reason))
        {
            return false;
        }

        Gifts.Add(reason);
        // The same gift has the same id, also when this account was damaged and knows nothing of it: the player does.
        Items[$"{Id} {reason}"] = item;
        return true;
    }
}
