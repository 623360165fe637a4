using System.ComponentModel;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>What a button opens beside itself, mostly a menu. Whoever comes by key sees where he stands, there and back.</summary>
public sealed class ButtonFlyout : Flyout
{
    private KeyboardPlace? before;

    /// <summary>Left to itself, it gives the keyboard to its first button without a mark.</summary>
    public ButtonFlyout() => ShowMode = FlyoutShowMode.Transient;

    protected override Control CreatePresenter()
    {
        Control presenter = base.CreatePresenter();
        Target?.FindAncestorOfType<GameFrame>()?.Presses.HearKeys(presenter);
        // Whoever has chosen is done with the menu.
        presenter.AddHandler(Button.ClickEvent, (_, _) => Hide(), handledEventsToo: true);
        return presenter;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        before = KeyboardPlace.Find(Target!);
        if (before is not null && FocusManager.FindFirstFocusableElement(Popup.Child!) is { } first)
        {
            (before with { Element = first }).Return();
        }
    }

    protected override void OnClosing(CancelEventArgs args)
    {
        base.OnClosing(args);
        if (Popup.Child is { IsKeyboardFocusWithin: true })
        {
            before?.Return();
        }
    }
}
