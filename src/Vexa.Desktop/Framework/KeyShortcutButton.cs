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
        button.AttachedToVisualTree += (_, e) => Listen(button, e.RootVisual as TopLevel ?? TopLevel.GetTopLevel(button));
    });

    private KeyShortcutButton()
    {
    }

    public static Key GetKey(Button button) => button.GetValue(KeyProperty);

    public static void SetKey(Button button, Key value) => button.SetValue(KeyProperty, value);

    /// <summary>What is printed on the key.</summary>
    private static string GetLegend(Key key) => key is >= Key.D0 and <= Key.D9 ? $"{key - Key.D0}" : $"{key}";

    private static void Listen(Button button, TopLevel? window)
    {
        window?.AddHandler(InputElement.KeyUpEvent, OnKeyUp, RoutingStrategies.Tunnel);
        button.DetachedFromVisualTree += OnDetached;

        void OnDetached(object? sender, VisualTreeAttachmentEventArgs e)
        {
            button.DetachedFromVisualTree -= OnDetached;
            window?.RemoveHandler(InputElement.KeyUpEvent, OnKeyUp);
        }

        void OnKeyUp(object? sender, KeyEventArgs e)
        {
            if (e.Key == GetKey(button) && e.KeyModifiers == KeyModifiers.None && e.Source is not TextBox && IsWithinReach(button))
            {
                e.Handled = true;
                Press(button);
            }
        }
    }

    private static bool IsWithinReach(Button button) =>
        button is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }
        && !BusyOverlay.Instance.IsVisible
        && (DialogLayer.Instance.Top is not Visual dialog || dialog.IsVisualAncestorOf(button));

    private static void Press(Button button)
    {
        switch (ControlAutomationPeer.CreatePeerForElement(button))
        {
            case IToggleProvider toggle:
                toggle.Toggle();
                break;
            case IInvokeProvider invoke:
                invoke.Invoke();
                break;
        }
    }
}
