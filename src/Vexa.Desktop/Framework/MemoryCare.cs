using System.Runtime.InteropServices;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Cleans memory up while the player reads a screen, so that the next one opens without a pause for it.</summary>
public sealed class MemoryCare
{
    /// <summary>M_ARENA_MAX.</summary>
    private const int MostArenas = -8;

    private static readonly TimeSpan Quiet = TimeSpan.FromMilliseconds(300);

    private readonly DispatcherTimer clock;

    public MemoryCare() => clock = new DispatcherTimer(Quiet, DispatcherPriority.Background, (_, _) => CleanUp()) { IsEnabled = false };

    public static MemoryCare Instance => GameWorld.Current.Single<MemoryCare>();

    /// <summary>
    /// Before anything else runs. Linux would give every thread native memory of its own, and a page drawn on all processors would leave some in each.
    /// </summary>
    public static void ShareNativeMemory()
    {
        if (HasFunction("mallopt"))
        {
            _ = SetOption(MostArenas, 2);
        }
    }

    /// <summary>For whatever has used much memory and is done now.</summary>
    public void CleanUpSoon()
    {
        clock.Stop();
        clock.Start();
    }

    private void CleanUp()
    {
        clock.Stop();
        Task.Run(() =>
        {
            GC.Collect();
            GiveBack();
        }).Watch();
    }

    /// <summary>On Linux, native memory that was freed stays with the program until it says that it doesn't need it.</summary>
    private static void GiveBack()
    {
        if (HasFunction("malloc_trim"))
        {
            _ = Trim(0);
        }
    }

    private static bool HasFunction(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, name, out _);

    [DllImport("libc.so.6", EntryPoint = "mallopt")]
    private static extern int SetOption(int option, int value);

    [DllImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static extern int Trim(nuint kept);
}
