using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop;

/// <summary>
/// The game's window. It shows everything larger when it has more room than the interface was drawn for, and smaller on a screen that has
/// no room for it: one that enlarges all programs, as a rule.
/// </summary>
public sealed class MainWindow : Window
{
    internal const double DesignWidth = 1440;
    internal const double DesignHeight = 900;
    private const double SmallestWidth = 1200;
    private const double SmallestHeight = 720;
    private const double LargestScale = 1.6;

    /// <summary>What the system may put around a window.</summary>
    internal const double Decorations = 60;

    private readonly ScaleTransform scale = new();
    private ConfirmPopup? unsavedQuestion;
    private bool isGivingUpUnsaved;

    public MainWindow()
    {
        Title = "Vexa";
        Width = DesignWidth;
        Height = DesignHeight;
        MinWidth = SmallestWidth;
        MinHeight = SmallestHeight;
        WindowStartupLocation = WindowStartupLocation.CenterScreen;
        Motion.Instance.Calm(this);
        Motion.Instance.Follow(this);
        if (OperatingSystem.IsLinux())
        {
            // Fitted to whole pixels there, a small bold "i" looks like an "l".
            TextOptions.SetTextHintingMode(this, TextHintingMode.None);
        }

        // Clipped to its own size, the enlarged frame would count as smaller than it is, and long lists would end too early.
        Content = new LayoutTransformControl { LayoutTransform = scale, Child = new GameFrame { ClipToBounds = false } };
        WindowMemory.Restore(this);
        ScalingChanged += (_, _) => FitPictures();
    }

    protected override void OnOpened(EventArgs e)
    {
        base.OnOpened(e);
        if (Screens.ScreenFromWindow(this) is { } screen)
        {
            Size room = screen.WorkingArea.Size.ToSize(screen.Scaling);
            MinWidth = Math.Min(SmallestWidth, room.Width - Decorations);
            MinHeight = Math.Min(SmallestHeight, room.Height - Decorations);
            Dispatcher.UIThread.Post(() => FillBareScreen(room), DispatcherPriority.Background);
        }

        _ = FollowSystemMotion();
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        double smallest = Math.Min(1, Math.Min(e.NewSize.Width / SmallestWidth, e.NewSize.Height / SmallestHeight));
        scale.ScaleX = scale.ScaleY = Math.Clamp(Math.Min(e.NewSize.Width / DesignWidth, e.NewSize.Height / DesignHeight), smallest, LargestScale);
        FitPictures();
    }

    protected override void OnClosing(WindowClosingEventArgs e)
    {
        base.OnClosing(e);
        if (!isGivingUpUnsaved && !SaveAll())
        {
            e.Cancel = true;
            if (unsavedQuestion is null || DialogLayer.Instance.Top != unsavedQuestion)
            {
                AskToGiveUpUnsaved().Watch();
            }
        }
    }

    /// <summary>Also when the player moves the window to a finer screen.</summary>
    private void FitPictures() => PictureView.SetPixelScale(this, scale.ScaleX * RenderScaling);

    /// <summary>Where nobody puts a frame around a window, nobody brings it to full size either.</summary>
    private void FillBareScreen(Size room)
    {
        if (WindowState == WindowState.Maximized && FrameSize is null)
        {
            (Width, Height) = (Math.Min(DesignWidth, room.Width), Math.Min(DesignHeight, room.Height));
        }
    }

    /// <summary>Answers whether everything has got to the disk.</summary>
    private bool SaveAll()
    {
        try
        {
            WindowMemory.Keep(this);
            return SaveManager.WriteWaiting();
        }
        catch (SaveFileException)
        {
            // Who never got to the saves has nothing to lose.
            return true;
        }
    }

    private async Task AskToGiveUpUnsaved()
    {
        TranslationService texts = TranslationService.Instance;
        unsavedQuestion = new ConfirmPopup(
            texts.GetString("close_unsaved_title"),
            texts.GetString("close_unsaved_text"),
            texts.GetString("close_unsaved_keep"),
            texts.GetString("close_unsaved_act"),
            isDestructive: true);
        if (await unsavedQuestion.Show())
        {
            isGivingUpUnsaved = true;
            Close();
        }
    }

    private async Task FollowSystemMotion()
    {
        if (!Motion.Instance.IsOff && await Task.Run(SystemMotion.IsReduced))
        {
            Motion.Instance.IsReduced = true;
            Motion.Instance.Calm(this);
        }
    }
}
