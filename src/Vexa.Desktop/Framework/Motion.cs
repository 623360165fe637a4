using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>How much may move in the window.</summary>
public sealed class Motion
{
    public static Motion Instance => GameWorld.Current.Single<Motion>();

    /// <summary>The player's system asks for little movement: fades stay, everything else stands still.</summary>
    public bool IsReduced { get; set; }

    /// <summary>Nothing moves or fades: for pictures of the window.</summary>
    public bool IsOff { get; set; }

    /// <summary>Everything moves as it was meant to.</summary>
    public bool IsFull => !IsReduced && !IsOff;

    /// <summary>Takes the bars, knobs and underlines of a window their gliding, when they shall stand still.</summary>
    public void Calm(TopLevel window)
    {
        if (!IsFull)
        {
            window.Styles.Add(new Style(selector => selector.Is<Control>()) { Setters = { new Setter(Animatable.TransitionsProperty, null) } });
        }
    }
}
