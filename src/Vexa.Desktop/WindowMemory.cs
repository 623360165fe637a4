using Avalonia;
using Avalonia.Controls;
using Avalonia.Platform;

namespace Vexa.Desktop;

/// <summary>Puts the window where the player left it.</summary>
internal static class WindowMemory
{
    private static IDataSaver Saver => DataContainer.Instance.DataSaver;

    /// <summary>
    /// Where no place was kept, or its screen is gone, the window opens on the first screen, and fills it if it was full before or has no room there.
    /// </summary>
    public static void Restore(Window window)
    {
        WindowPlace? place = Find();
        if (place is not null && window.Screens.All.FirstOrDefault(screen => screen.WorkingArea.Contains(GetTitle(place, screen.Scaling))) is { } screen)
        {
            Put(window, place, screen);
        }
        else if ((window.Screens.Primary ?? window.Screens.All.FirstOrDefault()) is { } first && GetRoom(first) is var room
            && (place is { IsMaximized: true } || window.Width > room.Width - MainWindow.Decorations || window.Height > room.Height - MainWindow.Decorations))
        {
            PixelPoint corner = first.WorkingArea.Position;
            Put(window, new WindowPlace { X = corner.X, Y = corner.Y, Width = window.Width, Height = window.Height, IsMaximized = true }, first);
        }
    }

    public static void Keep(Window window)
    {
        WindowPlace place = Find() ?? new WindowPlace { Width = MainWindow.DesignWidth, Height = MainWindow.DesignHeight };
        place.IsMaximized = window.WindowState == WindowState.Maximized;
        if (window.WindowState == WindowState.Normal)
        {
            (place.X, place.Y) = (window.Position.X, window.Position.Y);
            (place.Width, place.Height) = (window.ClientSize.Width, window.ClientSize.Height);
        }

        Saver.Save(WindowPlace.PrefsWindow, place, false);
    }

    private static void Put(Window window, WindowPlace place, Screen screen)
    {
        // The screen may enlarge more than it did then.
        Size room = GetRoom(screen);
        bool isFull = place.IsMaximized || place.Width > room.Width || place.Height > room.Height;

        // The size that it has when the player takes it out of full size again.
        double frame = isFull ? MainWindow.Decorations : 0;
        (window.Width, window.Height) = (Math.Min(place.Width, room.Width - frame), Math.Min(place.Height, room.Height - frame));
        (window.MinWidth, window.MinHeight) = (Math.Min(window.MinWidth, window.Width), Math.Min(window.MinHeight, window.Height));
        window.WindowStartupLocation = WindowStartupLocation.Manual;
        window.Position = new PixelPoint(
            place.Width > room.Width ? screen.WorkingArea.X : place.X,
            place.Height > room.Height ? screen.WorkingArea.Y : place.Y);
        window.WindowState = isFull ? WindowState.Maximized : WindowState.Normal;
    }

    private static Size GetRoom(Screen screen) => screen.WorkingArea.Size.ToSize(screen.Scaling);

    private static WindowPlace? Find()
    {
        try
        {
            return Saver.Load<WindowPlace>(WindowPlace.PrefsWindow, false);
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
