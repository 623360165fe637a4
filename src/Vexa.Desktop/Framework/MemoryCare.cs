using System.Runtime.InteropServices;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>Cleans memory up while the player reads a screen, so that the next one opens without a pause for it.</summary>
public sealed class MemoryCare
{
    private static readonly TimeSpan Quiet = TimeSpan.FromMilliseconds(300);

    private readonly DispatcherTimer clock;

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
        Task.Run(() =>
        {
            GC.Collect();
            GiveBack();
        }).Watch();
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
