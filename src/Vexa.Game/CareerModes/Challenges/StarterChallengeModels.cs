namespace Vexa.Game.CareerModes;

/// <summary>The chain of first challenges that shows a new coach around.</summary>
public sealed class StarterChallengeModels : ChallengeModels;
