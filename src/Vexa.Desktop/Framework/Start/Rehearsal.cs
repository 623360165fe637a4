using Avalonia.Controls;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Whatever runs for the first time is slow. So while the player reads the message on the loading screen, the largest screens are shown
/// once behind it, and open at once when he asks for them.
/// </summary>
public static class Rehearsal
{
    /// <param name="stage">A place in the window that isn't seen.</param>
    public static async Task Run(Panel stage, BasketballSeason season)
    {
        ScreenRegistry registry = ScreenManager.Instance.Registry;
        foreach (Type type in registry.ListScreens.Where(type => type.IsAssignableTo(typeof(IRehearsed))))
        {
            AbstractScreen screen = registry.Create(type.Name);
            stage.Children.Add(screen);
            ((IRehearsed)screen).Rehearse(season);
            await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.Background);
            stage.Children.Remove(screen);
        }
    }
}
