namespace Vexa.Game.Basketball;

/// <summary>Where the result of a played match is kept, to show it. When booking failed, nothing of it was booked.</summary>
public sealed record BookedMatch(CareerStepResult Outcome, string GameDayId, string GameScoreId, bool HasWon);
