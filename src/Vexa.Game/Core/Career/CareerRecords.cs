/*
 * Caches the career's records for DataContainer, which fills most fields on first request; null
 * there means nothing loaded yet.
 */
namespace Vexa.Game.Core;

/// <summary>What the container remembers of the current career only.</summary>
internal sealed class CareerRecords
{
    public Season? Season;
    public PlayerProfile? Player;
    public IMinorTeam? MinorTeam;
    /// <summary>
    /// Tells a minor team not read yet from a sport without one, as MinorTeam is null in both
    /// cases.
    /// </summary>
    public bool IsMinorTeamRead;
    public List<string>? WatchList;
    public Dictionary<string, string>? PlayerAvatars;
    public EpicTiersProgression? EpicTiersProgression;
    public List<TransactionHistory>? TradeHistory;
    public IPostmanEngine? PostmanEngine;
    public IPersonaEngine? PersonaEngine;
    public IArticlesEngine? ArticlesEngine;
    public IStorylineEngine? StorylineEngine;
}
