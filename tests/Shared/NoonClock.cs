namespace Vexa.Tests;

/// <summary>Goes as the real one does, from a Wednesday at noon: no test meets the end of a day or a week, when some doors close.</summary>
public sealed class NoonClock : TimeProvider
{
    private static readonly DateTimeOffset Noon = new(2026, 3, 4, 12, 0, 0, TimeSpan.Zero);

    private TimeSpan difference = Noon - System.GetUtcNow();

    private DateTimeOffset? stoppedAt;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>From now on time passes only by <see cref="Advance"/>: for what must happen within a second, also on a busy machine.</summary>
    public void Stop() => stoppedAt = GetUtcNow();

    public void Advance(TimeSpan time)
    {
        stoppedAt += time;
        difference += time;
    }

    public override DateTimeOffset GetUtcNow() => stoppedAt ?? System.GetUtcNow() + difference;

    public override long GetTimestamp() => GetUtcNow().Ticks;
}
