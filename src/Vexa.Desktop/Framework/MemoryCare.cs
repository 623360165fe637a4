using System.Runtime.InteropServices;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Cleans memory up while the player reads a screen, so that the next one opens without a pause for it.</summary>
public sealed class MemoryCare
{
    /// <summary>So much may lie idle. Giving it back takes as long as two pictures, which nobody misses while he reads.</summary>
    private const long MostIdleBytes = 18 << 20;

    /// <summary>What a screen's objects take while it opens.</summary>
    private const int UsualScreenBytes = 12 << 20;

    private const int PieceBytes = 32 << 10;

    private static readonly TimeSpan Quiet = TimeSpan.FromMilliseconds(300);

    private readonly DispatcherTimer clock;

    /// <summary>What was in use when everything was cleaned up. What has died since can't be told from what lives.</summary>
    private long inUse;

    public MemoryCare() => clock = new DispatcherTimer(Quiet, DispatcherPriority.Background, (_, _) => CleanUp()) { IsEnabled = false };

    public static MemoryCare Instance => GameWorld.Current.Single<MemoryCare>();

    /// <summary>For whatever has used much memory and is done now.</summary>
    public void CleanUpSoon()
    {
        clock.Stop();
        clock.Start();
    }

    private void CleanUp()
    {
        clock.Stop();
        _ = Task.Run(() =>
        {
            GC.Collect(1, GCCollectionMode.Forced, blocking: true);
            long idle = GC.GetGCMemoryInfo(GCKind.Any).TotalCommittedBytes - inUse;
            if (idle > MostIdleBytes)
            {
                // What the system gets back the next screen has to fetch again, so it gets only what a match or the start has left.
                GC.Collect(2, idle > 2 * MostIdleBytes ? GCCollectionMode.Aggressive : GCCollectionMode.Forced, blocking: true, compacting: true);
                inUse = GC.GetTotalMemory(false);
            }

            FetchAhead();
            GiveBack();
        });
    }

    /// <summary>After a cleaning new objects may come into fresh memory, and the system takes its time to hand that out: better now than while a screen opens.</summary>
    private static void FetchAhead()
    {
        for (int fetched = 0; fetched < UsualScreenBytes; fetched += PieceBytes)
        {
            Array.Fill(new byte[PieceBytes], byte.MaxValue);
        }

        GC.Collect(0, GCCollectionMode.Forced, blocking: true);
    }

    /// <summary>On Linux, native memory that was freed stays with the program until it says that it doesn't need it.</summary>
    private static void GiveBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, "malloc_trim", out _))
        {
            _ = Trim(0);
        }
    }

    [DllImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static extern int Trim(nuint kept);
}
