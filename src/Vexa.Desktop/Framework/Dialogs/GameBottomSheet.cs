using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>A sheet that slides up from the bottom, at most four fifths of the window high.</summary>
[PseudoClasses(":open")]
public class GameBottomSheet : GameDialog
{
    private const double FadeTime = 0.15;

    /// <summary>The sheet closes; it may still be fading.</summary>
    public event EventHandler? OnHidden;

    protected override Type StyleKeyOverride => typeof(GameBottomSheet);

    public virtual void Show()
    {
        Appear(FadeTime);
        Dispatcher.UIThread.Post(() => PseudoClasses.Set(":open", IsOpen), DispatcherPriority.Loaded);
    }

    public virtual void Hide(bool animate)
    {
        if (IsOpen)
        {
            PseudoClasses.Set(":open", false);
            _ = Disappear(animate ? FadeTime : null);
            OnHidden?.Invoke(this, EventArgs.Empty);
        }
    }

    public override void OnBackPressed() => Hide(true);
}
