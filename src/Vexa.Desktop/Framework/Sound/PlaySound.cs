/*
 * Hooks one class handler to the Click event of Button, which also covers derived buttons, and
 * passes the chosen or usual sound to FxManager.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Framework;

/// <summary>Every button clicks; one may choose another sound.</summary>
public sealed class PlaySound : AvaloniaObject
{
    /// <summary>
    /// Null, the default, means that the button has chosen nothing; CLICK is the enum's zero value
    /// and couldn't tell that apart.
    /// </summary>
    public static readonly AttachedProperty<FxManager.AvailableSounds?> SoundToPlayProperty =
        AvaloniaProperty.RegisterAttached<PlaySound, Button, FxManager.AvailableSounds?>("SoundToPlay");

    private PlaySound()
    {
    }

    public static FxManager.AvailableSounds? GetSoundToPlay(Button button) => button.GetValue(SoundToPlayProperty);

    public static void SetSoundToPlay(Button button, FxManager.AvailableSounds? value) => button.SetValue(SoundToPlayProperty, value);

    /// <summary>Called once, when the program starts.</summary>
    public static void OnEveryButton() => Button.ClickEvent.AddClassHandler<Button>(static (button, _) => OnClick(button));

    private static void OnClick(Button button)
    {
        FxManager.AvailableSounds usual = button is ToggleButton ? FxManager.AvailableSounds.SOFT_CLICK : FxManager.AvailableSounds.CLICK;
        // FxManager drops a CLICK or SOFT_CLICK that follows another within ClickPause; a chosen
        // SUCCESS isn't held back.
        FxManager.Instance.PlaySound(GetSoundToPlay(button) ?? usual, true);
    }
}
