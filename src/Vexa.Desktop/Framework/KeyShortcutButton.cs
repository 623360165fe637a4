/*
 * Setting the attached key gives the button its tip and has it listen whenever it enters a visual
 * tree. Listen hooks the window's key events and keeps its state in local variables, so each stay
 * in the tree starts afresh and ends with the handlers removed. A press counts only when the key
 * goes down and comes up again during that stay; it then goes through the button's automation
 * peer.
 */
using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Automation.Provider;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>Lets a key press a button from anywhere on its screen. The button's tip names the key.</summary>
public sealed class KeyShortcutButton : AvaloniaObject
{
    public static readonly AttachedProperty<Key> KeyProperty = AvaloniaProperty.RegisterAttached<KeyShortcutButton, Button, Key>("Key");

    static KeyShortcutButton() => KeyProperty.Changed.AddClassHandler<Button>((button, _) =>
    {
        ToolTip.SetTip(button, TranslationService.Instance.GetString("key_shortcut", GetLegend(GetKey(button))));
        // Listening begins with the attachment, so the key has to be set before the button enters
        // the tree.
        button.AttachedToVisualTree += (_, e) => Listen(button, e.RootVisual as TopLevel ?? TopLevel.GetTopLevel(button));
    });

    private KeyShortcutButton()
    {
    }

    public static Key GetKey(Button button) => button.GetValue(KeyProperty);

    public static void SetKey(Button button, Key value) => button.SetValue(KeyProperty, value);

    /// <summary>It is one of several answers, each with its figure.</summary>
    public static bool IsNumbered(Button button) => GetKey(button) is >= Key.D0 and <= Key.D9;

    /// <summary>What is printed on the key.</summary>
    private static string GetLegend(Key key) => key is >= Key.D0 and <= Key.D9 ? $"{key - Key.D0}" : $"{key}";

    private static void Listen(Button button, TopLevel? window)
    {
        // The moment from which PressGuard.ReactionTime is measured; a key that goes down earlier
        // doesn't count.
        long cameAt = GameWorld.Current.Clock.GetTimestamp();
        bool isDown = false;
        // Tunnelling lets the window hear the key before the focused control does.
        window?.AddHandler(InputElement.KeyDownEvent, OnKeyDown, RoutingStrategies.Tunnel);
        window?.AddHandler(InputElement.KeyUpEvent, OnKeyUp, RoutingStrategies.Tunnel);
        button.DetachedFromVisualTree += OnDetached;

        void OnDetached(object? sender, VisualTreeAttachmentEventArgs e)
        {
            // Must go too, since the next attachment calls Listen again and adds its own.
            button.DetachedFromVisualTree -= OnDetached;
            window?.RemoveHandler(InputElement.KeyDownEvent, OnKeyDown);
            window?.RemoveHandler(InputElement.KeyUpEvent, OnKeyUp);
        }

        // A key that was already down, or comes too soon, was meant for what had its figure before.
        void OnKeyDown(object? sender, KeyEventArgs e) =>
            isDown |= e.Key == GetKey(button) && GameWorld.Current.Clock.GetElapsedTime(cameAt) >= PressGuard.ReactionTime;

        void OnKeyUp(object? sender, KeyEventArgs e)
        {
            if (e.Key != GetKey(button))
            {
                return;
            }

            // Cleared before the other conditions are tested, so that a refused release can't
            // count for a later one.
            bool isMeant = isDown;
            isDown = false;
            // Typing in a text box and combinations such as Ctrl with the key press nothing.
            if (isMeant && e.KeyModifiers == KeyModifiers.None && e.Source is not TextBox && IsWithinReach(button))
            {
                // Keeps the release from the ordinary handlers further down the route, such as
                // those of the focused control.
                e.Handled = true;
                Press(button);
            }
        }
    }

    /// <summary>
    /// With a dialog on top, only buttons inside it can be reached; those of the screen beneath
    /// stay silent.
    /// </summary>
    private static bool IsWithinReach(Button button) =>
        button is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }
        && !BusyOverlay.Instance.IsVisible
        && (DialogLayer.Instance.Top is not Visual dialog || dialog.IsVisualAncestorOf(button));

    private static void Press(Button button)
    {
        switch (ControlAutomationPeer.CreatePeerForElement(button))
        {
            // A toggle is switched, any other button that can be invoked is clicked; a peer that
            // offers neither is left alone.
            case IToggleProvider toggle:
                toggle.Toggle();
                break;
            case IInvokeProvider invoke:
                invoke.Invoke();
                break;
        }
    }
}
