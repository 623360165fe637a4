using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>How much may move in the window.</summary>
public sealed class Motion
{
    public static Motion Instance => GameWorld.Current.Single<Motion>();

    /// <summary>Told when <see cref="IsWatched"/> has changed.</summary>
    public event Action? WatchedChanged;

    /// <summary>The player's system asks for little movement: fades stay, everything else stands still.</summary>
    public bool IsReduced { get; set; }

    /// <summary>Nothing moves or fades: for pictures of the window.</summary>
    public bool IsOff { get; set; }

    /// <summary>Everything moves as it was meant to.</summary>
    public bool IsFull => !IsReduced && !IsOff;

    /// <summary>The player has the window before him. While he works in another one, whatever moves without an end rests.</summary>
    public bool IsWatched { get; private set; } = true;

    /// <summary>Follows whether the player is in the window. Where the system never says so, he is taken to be there.</summary>
    public void Follow(Window window)
    {
        window.Activated += (_, _) => Watch(true);
        window.Deactivated += (_, _) => Watch(false);
        window.PropertyChanged += (_, e) =>
        {
            if (e.Property == Window.WindowStateProperty)
            {
                Watch(window.WindowState != WindowState.Minimized);
            }
        };
    }

    /// <summary>Takes the bars, knobs and underlines of a window their gliding, when they shall stand still.</summary>
    public void Calm(TopLevel window)
    {
        if (!IsFull)
        {
            window.Styles.Add(new Style(selector => selector.Is<Control>()) { Setters = { new Setter(Animatable.TransitionsProperty, null) } });
        }
    }

    private void Watch(bool isWatched)
    {
        if (isWatched != IsWatched)
        {
            IsWatched = isWatched;
            WatchedChanged?.Invoke();
        }
    }
}
