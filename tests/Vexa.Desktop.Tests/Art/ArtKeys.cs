/*
 * Gathers the picture names that the game's data mention, so that a test can draw each and compare
 * them.
 */
namespace Vexa.Desktop.Tests;

/// <summary>The names of pictures in the game's data.</summary>
public static class ArtKeys
{
    /// <summary>
    /// Filled once, when the class is first used, so the game's data must be readable by then. A
    /// name listed twice would fail the comparison in ArtTests, as it draws the same picture twice.
    /// </summary>
    public static IReadOnlyList<string> All { get; } =
    [
        .. GameAssets.Get<Achievements>().CategoryIcons,
        .. GameAssets.Get<MpEventPlayersCollections>().ListCollections.Select(collection => collection.Icon),
        GameAssets.Get<MpArenaPlayers>().Collection.Icon,
        .. GameAssets.Get<ScenarioMetadatas>().ListScenarios.Select(scenario => scenario.Foreground),
        .. GameAssets.Get<CollectableRings>().ListRings.Select(ring => ring.Sprite),
        .. GameAssets.Get<MyPlayerMetadata>().ListCars.Select(car => car.Sprite),
        .. GameAssets.Get<MyPlayerMetadata>().ListSponsors.Select(sponsor => sponsor.HeaderImage),
        "trophy_league", "trophy_conference", "trophy_cup", "trophy_award",
        .. DataContainer.Instance.GetTeamData().ListTeamNames.Select(team => team.Logo),
    ];
}
