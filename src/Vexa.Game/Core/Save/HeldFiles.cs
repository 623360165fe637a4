namespace Vexa.Game.Core;

/// <summary>Scanners and backup programs hold a new file for a blink, and the system refuses to move it meanwhile. That is no full disk.</summary>
internal static class HeldFiles
{
    private const int Attempts = 10;
    private const int PauseMs = 50;

    /// <summary>Tries a refused change again for half a second before it counts as a failure. What it has done by then must be no obstacle.</summary>
    public static void Outwait(Action change)
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                change();
                return;
            }
            catch (Exception exception) when (attempt < Attempts && IsRefusal(exception))
            {
                Thread.Sleep(PauseMs);
            }
        }
    }

    private static bool IsRefusal(Exception exception) =>
        exception is UnauthorizedAccessException or IOException and not (FileNotFoundException or DirectoryNotFoundException);
}
