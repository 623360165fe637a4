using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Stands in the stack for a screen that lies far below and merely showed something. The screen itself is gone; who comes back to it finds it
/// as he left it.
/// </summary>
internal sealed class LeftScreen : Control
{
    private readonly Type type;
    private readonly INavigationArgs args;
    private readonly Vector[] scrolled;
    private readonly (Point Place, bool IsMarked)? keyboard;

    private LeftScreen(AbstractScreen screen, INavigationArgs args)
    {
        IsVisible = false;
        (type, this.args, SideBarEntry) = (screen.GetType(), args, screen.SideBarEntry);
        scrolled = [.. FindScrollers(screen).Select(scroller => scroller.Offset)];
        keyboard = screen.FocusedBefore is { Element: Visual element, IsMarked: var isMarked } && screen.IsVisualAncestorOf(element)
            ? (KeyboardPlace.FindCenter(element, screen), isMarked)
            : null;
    }

    public SideBarEntry? SideBarEntry { get; }

    /// <returns>Nothing for a screen that has to stay.</returns>
    public static LeftScreen? Of(AbstractScreen screen) => screen.GetWayBack() is { } args ? new LeftScreen(screen, args) : null;

    public AbstractScreen Create(ScreenManager stack)
    {
        AbstractScreen screen = (AbstractScreen)Activator.CreateInstance(type)!;
        screen.ScreenManager = stack;
        return screen;
    }

    /// <summary>Fills the new screen, which lies in the stack by now.</summary>
    public void Fill(AbstractScreen screen)
    {
        screen.OnNavigateTo(args, false);
        screen.UpdateLayout();
        foreach ((ScrollViewer scroller, Vector offset) in FindScrollers(screen).Zip(scrolled))
        {
            scroller.Offset = offset;
        }

        screen.UpdateLayout();
        InputElement? element = keyboard is null ? null : KeyboardPlace.FindNearest(screen, keyboard.Value.Place);
        screen.FocusedBefore = new KeyboardPlace(element ?? screen, keyboard is { IsMarked: true });
    }

    private static IEnumerable<ScrollViewer> FindScrollers(AbstractScreen screen) => screen.GetVisualDescendants().OfType<ScrollViewer>();
}
