namespace Vexa.Game.League;

/// <summary>How a workout ends.</summary>
/// <param name="Rating">As the scouts see it.</param>
/// <param name="IsStar">Everybody in the gym stopped to watch.</param>
public sealed record WorkoutVerdict(int Rating, string Text, bool IsStar);
