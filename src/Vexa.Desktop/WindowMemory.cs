using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop;

/// <summary>Puts the window where the player left it.</summary>
internal static class WindowMemory
{
    private static IDataSaver Saver => DataContainer.Instance.DataSaver;

    /// <summary>Answers false when there is no place to go back to: none was kept, or its screen is gone.</summary>
    public static bool Restore(Window window)
    {
        if (Find() is not { } place || !window.Screens.All.Any(screen => screen.WorkingArea.Contains(GetTitle(place, screen.Scaling))))
        {
            return false;
        }

        window.WindowStartupLocation = WindowStartupLocation.Manual;
        window.Position = new PixelPoint(place.X, place.Y);
        (window.Width, window.Height) = (place.Width, place.Height);
        window.WindowState = place.IsMaximized ? WindowState.Maximized : WindowState.Normal;
        return true;
    }

    public static void Keep(Window window)
    {
        WindowPlace place = Find() ?? new WindowPlace { Width = window.Width, Height = window.Height };
        place.IsMaximized = window.WindowState == WindowState.Maximized;
        if (window.WindowState == WindowState.Normal)
        {
            (place.X, place.Y) = (window.Position.X, window.Position.Y);
            (place.Width, place.Height) = (window.ClientSize.Width, window.ClientSize.Height);
        }

        Saver.Save(WindowPlace.PREFS_WINDOW, place, false);
    }

    private static WindowPlace? Find()
    {
        try
        {
            return Saver.Load<WindowPlace>(WindowPlace.PREFS_WINDOW, false);
        }
        catch (SaveFileException)
        {
            // The first screen will need the saves, too, and tell the player.
            return null;
        }
    }

    /// <summary>The middle of its upper edge, by which it can be moved.</summary>
    private static PixelPoint GetTitle(WindowPlace place, double scaling) => new(place.X + (int)(place.Width * scaling / 2), place.Y);
}
