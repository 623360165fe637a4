namespace Vexa.Game.Sports;

/// <summary>One entry of the career's log of trades, draft picks and signings.</summary>
[SavedRecord]
public class TransactionHistory
{
    [SavedRecord]
    public enum TransactionType
    {
        Trade = 0,
        Draft = 1,
        FreeAgency = 2,
        Shop = 3,
        Prodigy = 4,
        Mp = 5,
    }

    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public TransactionType Type;
    public string? FirstTeamId { get; private set; }
    public string? SecondTeamId { get; private set; }
    public int TradeYear;
    public int TradeDay;

    /// <summary>Light copies of who left the first team in a trade, or of the one player it drafted or signed.</summary>
    public List<CompactPlayer>? ListFirstTeamGivenPlayers { get; private set; }

    public List<CompactPlayer>? ListSecondTeamGivenPlayers { get; private set; }

    /// <summary>Draft picks given, as rounds counted from 0.</summary>
    public List<int> ListCoachTeamGivenPicks { get; private set; } = [];

    public List<int> ListSecondTeamGivenPicks { get; private set; } = [];

    /// <summary>Which of the feed's comments on such a move is shown with it.</summary>
    public int MessageIndex { get; set; }

    /// <summary>For reading a stored entry.</summary>
    public TransactionHistory()
    {
    }

    public TransactionHistory(SportsTeam team, SportsPlayer player, TransactionType type) : this(team, type)
    {
        ListFirstTeamGivenPlayers = [Summarize(player)];
        MessageIndex = DrawMessageIndex(Career.Feed.PersonaFlavorData.ListTransactionFreeAgentMessages.Count);
    }

    public TransactionHistory(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IEnumerable<SportsPlayer> listCoachTeamSelectedPlayers,
        IEnumerable<SportsPlayer> listSecondTeamSelectedPlayers,
        IEnumerable<int> listCoachTeamPicksGiven,
        IEnumerable<int> listSecondTeamPicksGiven) : this(coachTeam, TransactionType.Trade)
    {
        SecondTeamId = secondTeam.Id;
        ListFirstTeamGivenPlayers = [.. listCoachTeamSelectedPlayers.Select(Summarize)];
        ListSecondTeamGivenPlayers = [.. listSecondTeamSelectedPlayers.Select(Summarize)];
        ListCoachTeamGivenPicks = [.. listCoachTeamPicksGiven];
        ListSecondTeamGivenPicks = [.. listSecondTeamPicksGiven];
    }

    private TransactionHistory(SportsTeam firstTeam, TransactionType type)
    {
        Type = type;
        FirstTeamId = firstTeam.Id;
        TradeYear = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0;
    }

    public bool IsTwoWayTransaction() =>
        Type is not (TransactionType.Draft or TransactionType.FreeAgency)
        && ListFirstTeamGivenPlayers is { Count: > 0 }
        && ListSecondTeamGivenPlayers is { Count: > 0 };

    /// <summary>Whether this trade has brought a player from one club to the other.</summary>
    public bool HasBrought(string playerId, string fromTeamId, string toTeamId)
    {
        List<CompactPlayer>? given = Type != TransactionType.Trade ? null
            : (FirstTeamId, SecondTeamId) == (fromTeamId, toTeamId) ? ListFirstTeamGivenPlayers
            : (SecondTeamId, FirstTeamId) == (fromTeamId, toTeamId) ? ListSecondTeamGivenPlayers
            : null;
        return given?.Exists(player => player.EventId == playerId) == true;
    }

    public static CompactPlayer Summarize(SportsPlayer player) =>
        new() { EventId = player.Id, Name = player.Name, Gender = player.Gender };

    /// <summary>0 stands for an entry without a comment of its own, so the first comment is never drawn. Nor are those that were made lately.</summary>
    public static int DrawMessageIndex(int commentsCount)
    {
        IEnumerable<int> known = DataContainer.Instance.GetTradeHistory().TakeLast(commentsCount / 2).Select(entry => entry.MessageIndex);
        return Enumerable.Range(1, Math.Max(1, commentsCount - 1)).Except(known).ToList().Sample();
    }
}
