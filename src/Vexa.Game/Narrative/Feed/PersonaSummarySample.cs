namespace Vexa.Game.Narrative;

/// <summary>How a commentator sums a game up: {0} has beaten {1}.</summary>
public sealed class PersonaSummarySample : PersonaSample;
