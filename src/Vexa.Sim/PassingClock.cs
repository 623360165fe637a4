namespace Vexa.Sim;

/// <summary>The clock of a player who needs four real days for a year of his career.</summary>
public sealed class PassingClock : TimeProvider
{
    private static readonly TimeSpan GameDay = TimeSpan.FromDays(4) / 115;

    private DateTimeOffset now = new(2026, 1, 5, 18, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => now;

    public void PassGameDay() => now += GameDay;

    public void PassHours(int hours) => now += TimeSpan.FromHours(hours);

    public void PassDay() => now += TimeSpan.FromDays(1);
}
