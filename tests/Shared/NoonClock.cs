namespace Vexa.Tests;

/// <summary>Goes as the real one does, from a Wednesday at noon: no test meets the end of a day or a week, when some doors close.</summary>
public sealed class NoonClock : TimeProvider
{
    private static readonly DateTimeOffset Noon = new(2026, 3, 4, 12, 0, 0, TimeSpan.Zero);

    private readonly TimeSpan difference = Noon - System.GetUtcNow();

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + difference;
}
