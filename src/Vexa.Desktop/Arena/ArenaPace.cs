namespace Vexa.Desktop.Arena;

/// <summary>
/// Finds out what the machine can draw beside the interface: it begins with the plainest picture, and goes on to better ones as long as
/// they stay cheap. Where even the plainest is dear, the arena stands still and only changes when it has to.
/// </summary>
internal sealed class ArenaPace
{
    private const int Readings = 3;
    private const int PicturesBetweenReadings = 240;
    private const double CheapMilliseconds = 2.5;
    private const double DearMilliseconds = 7;
    private const double StillMilliseconds = 12;

    private const double IdleMilliseconds = 1000 / 30.0;
    private const double MostShare = 0.15;

    private static readonly ArenaQuality StillQuality = ArenaQuality.Levels[1];
    private static readonly TimeSpan Shortest = TimeSpan.FromSeconds(1 / 60.0);

    private int level = ArenaQuality.Levels.Count - 1;
    private int best;
    private int untilReading;
    private int readings;
    private double cost;
    private double lastCost;

    /// <summary>The machine is too slow for a picture that always moves.</summary>
    public bool IsStill { get; private set; }

    /// <summary>Whether the next picture shall be timed.</summary>
    public bool IsTiming => untilReading == 0;

    public ArenaQuality Quality => IsStill ? StillQuality : ArenaQuality.Levels[level];

    /// <summary>The window has another size: everything may cost more or less than before.</summary>
    public void Restart()
    {
        best = 0;
        IsStill = false;
        Begin(level);
    }

    /// <summary>A picture has been drawn.</summary>
    /// <param name="milliseconds">How long a timed one took, the graphics chip included.</param>
    public void Report(double? milliseconds)
    {
        if (milliseconds is not { } taken)
        {
            untilReading -= IsStill ? 0 : 1;
            return;
        }

        cost = readings == 0 ? taken : Math.Min(cost, taken);
        if (++readings == Readings)
        {
            Judge();
        }
    }

    /// <summary>The time from one picture to the next: longer when only the drift and the crowd move, and when the chip is slow.</summary>
    public TimeSpan GetWait(bool isMoving) => isMoving ? Shortest : TimeSpan.FromMilliseconds(Math.Max(IdleMilliseconds, lastCost / MostShare));

    private void Judge()
    {
        int plainest = ArenaQuality.Levels.Count - 1;
        if (cost > DearMilliseconds && level < plainest)
        {
            best = level + 1;
            Begin(best);
        }
        else if (cost < CheapMilliseconds && level > best)
        {
            Begin(level - 1);
        }
        else
        {
            IsStill = cost > StillMilliseconds;
            lastCost = cost;
            readings = 0;
            untilReading = PicturesBetweenReadings;
        }
    }

    private void Begin(int next)
    {
        level = next;
        readings = 0;
        untilReading = 0;
    }
}
