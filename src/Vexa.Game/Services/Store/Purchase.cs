namespace Vexa.Game.Services;

/// <summary>How a purchase went, and who joined the team with it.</summary>
public sealed record Purchase(CareerStepResult Outcome, List<string> NewPlayerIds);
