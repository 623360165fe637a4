/*
 * Holds the scenarios in a list and looks one up by its id, giving null when none matches.
 */
namespace Vexa.Game.Core;

public sealed class ScenarioMetadatas
{
    public List<Scenario> ListScenarios { get; init; } = [];

    public Scenario? GetScenarioById(string? id) => ListScenarios.Find(scenario => scenario.Id == id);
}
