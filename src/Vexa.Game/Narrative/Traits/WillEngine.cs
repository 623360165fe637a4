/*
 * Holds each player's traits in one map by player id, which is loaded on first use and then shared
 * by every method here. Adding or removing a trait changes the map in memory and then saves all of
 * it. A label is written once, when the trait is added, and stored with it.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Keeps the players' traits. They change nothing on the floor: random events give them, take them away and ask for them.</summary>
public sealed class WillEngine
{
    public const string PrefsWill = "PREFS_WILL";

    /// <summary>
    /// Null until GetMapPlayerIdAndTraits loads it; go through that method, or stored traits are
    /// missed.
    /// </summary>
    private Dictionary<string, List<WillTrait>>? mapPlayerIdAndTraits;

    public static WillEngine GetInstance() => GameWorld.Current.CareerSingle<WillEngine>();

    public WillData WillData => GameAssets.Get<WillData>();

    public Dictionary<string, List<WillTrait>> GetMapPlayerIdAndTraits() =>
        mapPlayerIdAndTraits ??= DataContainer.Instance.DataSaver.Load<Dictionary<string, List<WillTrait>>>(PrefsWill, true) ?? [];

    /// <summary>In the order in which he took them on.</summary>
    public List<WillTrait> GetTraitsForPlayer(SportsPlayer player) => GetMapPlayerIdAndTraits().GetValueOrDefault(player.Id) ?? [];

    public bool HasPlayerTrait(SportsPlayer player, string traitId) => GetTraitsForPlayer(player).Exists(trait => trait.MetadataId == traitId);

    /// <summary>Gives the trait once; a trait that needs another person names a teammate or the coach.</summary>
    public async Task AddTraitToPlayer(SportsPlayer player, SportsTeam team, WillTraitMetadata traitMetadata)
    {
        if (HasPlayerTrait(player, traitMetadata.Id))
        {
            return;
        }

        // The label comes before any change to the map: if no teammate can be named, the exception
        // leaves the traits as they were.
        WillTrait trait = new(traitMetadata.Id, WriteLabel(player, team, traitMetadata));
        // A new list is stored instead of adding to the old one, because a player without an entry
        // gets an empty list that isn't in the map, and a trait added to that would be lost.
        GetMapPlayerIdAndTraits()[player.Id] = [.. GetTraitsForPlayer(player), trait];
        await SaveWillTraits();
    }

    public Task RemoveTraitFromPlayer(SportsPlayer player, WillTraitMetadata traitMetadata)
    {
        // Without an entry this empties nothing, and the map is saved all the same.
        GetTraitsForPlayer(player).RemoveAll(trait => trait.MetadataId == traitMetadata.Id);
        return SaveWillTraits();
    }

    public Task SaveWillTraits() => DataContainer.Instance.DataSaver.SaveAsync(PrefsWill, GetMapPlayerIdAndTraits(), true);

    private static string WriteLabel(SportsPlayer player, SportsTeam team, WillTraitMetadata traitMetadata)
    {
        // Condition alone decides who is named; NeedsOtherPlayer isn't read here.
        string? other = traitMetadata.Condition switch
        {
            WillTraitMetadata.OtherPlayerCondition.NONE => null,
            WillTraitMetadata.OtherPlayerCondition.COACH => team.CoachName,
            _ => DrawTeammate(player, team, traitMetadata.Condition).Name,
        };
        // "Feud with {0}" and "Diaz" give "Feud with Diaz"; without another person the name isn't
        // formatted at all.
        return other is null ? traitMetadata.Name : string.Format(CultureInfo.InvariantCulture, traitMetadata.Name, other);
    }

    private static SportsPlayer DrawTeammate(SportsPlayer player, SportsTeam team, WillTraitMetadata.OtherPlayerCondition condition) =>
        ListTeammates(team, condition).Where(teammate => teammate.Id != player.Id).ToList().Sample()
        ?? throw new InvalidOperationException($"{team} has nobody else whom a trait of {player.Name} could name.");

    /// <summary>
    /// PLAYER falls to the last branch: starters in basketball, the whole roster elsewhere. BATTER
    /// or PITCHER on a team without such players yields nobody, and DrawTeammate throws.
    /// </summary>
    private static IEnumerable<SportsPlayer> ListTeammates(SportsTeam team, WillTraitMetadata.OtherPlayerCondition condition) => condition switch
    {
        WillTraitMetadata.OtherPlayerCondition.BATTER => team.Players.OfType<BaseballBatter>(),
        WillTraitMetadata.OtherPlayerCondition.PITCHER => team.Players.OfType<BaseballPitcher>(),
        _ => team is BasketballTeam basketballTeam ? basketballTeam.GetStarters() : team.Players,
    };
}
