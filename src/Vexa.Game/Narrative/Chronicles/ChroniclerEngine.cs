/*
 * Keeps the season's chronicles in one list that is loaded from the saver at first use and held
 * from then on. The Add methods differ only in which fields of a Chronicle they fill; they all end
 * in AddChronicle(Chronicle), which appends and saves at once. GetRandomChronicleByType then draws
 * among the entries of one type.
 */
namespace Vexa.Game.Narrative;

/// <summary>Remembers what happened this season for the magazine to write about.</summary>
public sealed class ChroniclerEngine
{
    public const string PrefsChronicles = "PREFS_CHRONICLES";

    /// <summary>
    /// Null means not loaded yet. Go through GetChronicles, since only that method fills it.
    /// </summary>
    private List<Chronicle>? listChronicles;

    public static ChroniclerEngine GetInstance() => GameWorld.Current.CareerSingle<ChroniclerEngine>();

    /// <summary>Oldest first.</summary>
    public List<Chronicle> GetChronicles() =>
        listChronicles ??= DataContainer.Instance.DataSaver.Load<List<Chronicle>>(PrefsChronicles, true) ?? [];

    /// <summary>Nothing when no such thing has happened.</summary>
    public Chronicle? GetRandomChronicleByType(ChronicleType type) => GetChronicles().FindAll(chronicle => chronicle.Type == type).Sample();

    public void SaveChronicles() => DataContainer.Instance.DataSaver.Save(PrefsChronicles, GetChronicles(), true);

    /// <summary>
    /// Puts an empty list in place rather than null, because null would make SaveChronicles load
    /// the old entries again and write them back.
    /// </summary>
    public void ClearChronicles()
    {
        listChronicles = [];
        SaveChronicles();
    }

    public void AddChronicle(ChronicleType type, string playerId, string teamId) =>
        AddChronicle(new Chronicle { Type = type, PlayerId = playerId, TeamId = teamId });

    public void AddChronicleForTeams(ChronicleType type, string firstTeamId, string secondTeamId) =>
        AddChronicle(new Chronicle { Type = type, TeamId = firstTeamId, Team2Id = secondTeamId });

    /// <summary>For what happens in a player's own life.</summary>
    public void AddChronicleOfPlayer(ChronicleType type, string playerId) => AddChronicle(new Chronicle { Type = type, PlayerId = playerId });

    public void AddChronicle(ChronicleType type, string winnerTeamId, string loserTeamId, int winnerScore, int loserScore) =>
        AddChronicle(new Chronicle { Type = type, TeamId = winnerTeamId, Team2Id = loserTeamId, BigWinScore = $"{winnerScore}-{loserScore}" });

    /// <summary>
    /// Appending at the end is what keeps the list oldest first.
    /// </summary>
    public void AddChronicle(Chronicle chronicle)
    {
        GetChronicles().Add(chronicle);
        SaveChronicles();
    }
}
