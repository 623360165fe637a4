using ClaimedSteps = Vexa.Game.Online.BattlePassProgression.ClaimedSteps;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Studio;

/// <summary>
/// Who asks the studio, with what its desks have to know of his side: read there before the request enters the studio's world,
/// where no career can be found.
/// </summary>
/// <param name="Account">Nothing while nobody is logged in: then only what is open to all is answered.</param>
/// <param name="Rivals">The other coaches by name, as every leaderboard of this computer knows them.</param>
/// <param name="Record">His club's wins and losses this season.</param>
/// <param name="Passes">What he has taken of each kind of pass, by season.</param>
internal sealed record StudioVisitor(StudioUser? Account, IReadOnlyList<LocalRival> Rivals, (int Wins, int Losses) Record, IReadOnlyDictionary<PassType, IReadOnlyDictionary<int, ClaimedSteps>> Passes)
{
    /// <summary>What he has bought for today.</summary>
    public int ExtraRankedGames { get; init; }

    /// <summary>All that he ever bought for his street club.</summary>
    public int CityGems { get; init; }

    /// <summary>The weeks whose online pass he has taken to its last step.</summary>
    public IReadOnlyCollection<int> PassTitles { get; init; } = [];

    /// <summary>What he has posted to the backend's leaderboards.</summary>
    public IReadOnlyDictionary<string, int> Statistics { get; init; } = new Dictionary<string, int>();
}
