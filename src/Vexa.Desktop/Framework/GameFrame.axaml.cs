using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Framework;

/// <summary>Everything in the game's window: the side bar, the stack of screens, and over them dialogs and toasts.</summary>
public sealed partial class GameFrame : UserControl
{
    private const double CompactBelowWidth = 1320;
    private const double CompactBelowHeight = 800;

    private bool isBackKeyDown;

    public GameFrame()
    {
        InitializeComponent();
        ScreensPlace.Child = ScreenManager.Instance;
        TutorialPlace.Child = TutorialView.Instance;
        DialogsPlace.Child = DialogLayer.Instance;
        ToastService.Instance.Place = ToastPlace;
        ScreenManager.Instance.ScreenChanged += () => SideBar.IsVisible = ScreenManager.Instance.CurrentScreen?.HasSideBar == true;
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        bool isCompact = e.NewSize.Width < CompactBelowWidth || e.NewSize.Height < CompactBelowHeight;
        Look.SetIsCompact(this, isCompact);
        Resources["gap"] = isCompact ? 12.0 : 16.0;
        Resources["band-height"] = isCompact ? 72.0 : 104.0;
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Key == Key.Escape && !e.Handled)
        {
            e.Handled = true;
            if (!isBackKeyDown)
            {
                isBackKeyDown = true;
                GoBack();
            }
        }
    }

    protected override void OnKeyUp(KeyEventArgs e)
    {
        base.OnKeyUp(e);
        if (e.Key == Key.Escape)
        {
            isBackKeyDown = false;
        }
    }

    private static void GoBack()
    {
        if (DialogLayer.Instance.Top is { } dialog)
        {
            dialog.OnBackPressed();
        }
        else if (ScreenManager.Instance is { CurrentScreen: { } screen } stack && stack.CanGoBack())
        {
            screen.OnBackPressed();
        }
    }
}
