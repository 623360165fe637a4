using System.Collections.Concurrent;

namespace Vexa.Game.Online;

/// <summary>Every card that there is, and how often each rarity is drawn.</summary>
public sealed class AgeOfPlayerMetadatas
{
    private readonly ConcurrentDictionary<string, AgeOfPlayerMetadata> mapCacheCardIdAndMeta = new();

    public List<AgeOfPlayerMetadata> ListPlayers { get; init; } = [];

    /// <summary>A draw is a roll from 1 to this.</summary>
    public int DropRateTotalRoll { get; init; }

    /// <summary>The first roll that brings an uncommon card; likewise the others.</summary>
    public int DropRateUncommonValue { get; init; }

    public int DropRateRareValue { get; init; }
    public int DropRateEpicValue { get; init; }
    public int DropRateDravenicValue { get; init; }

    /// <summary>In percent.</summary>
    public int ProbabilityToDropFoil { get; init; }

    public AgeOfPlayerMetadata? GetCardById(string id)
    {
        if (mapCacheCardIdAndMeta.TryGetValue(id, out AgeOfPlayerMetadata? known))
        {
            return known;
        }

        return ListPlayers.Find(player => player.Id == id) is { } found ? mapCacheCardIdAndMeta.GetOrAdd(id, found) : null;
    }
}
