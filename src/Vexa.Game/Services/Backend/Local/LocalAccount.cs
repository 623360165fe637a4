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

    /// <summary>What the studio has given, by the ids of the gifts: none comes twice.</summary>
    public List<string> StudioGifts = [];

    public AnsweredRequests Answered = new();

    public int LastGiftWeek = -1;
    public int LastDealDay = -1;
    public int DealsTaken;
}
