namespace Vexa.Game.Sports;

/// <summary>How closing a season went. When it failed, the finished season is as it was.</summary>
public sealed record ClosedSeason(CareerStepResult Outcome, int Score, bool IsChampion);
