using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>A sheet that slides up from the bottom, at most four fifths of the window high.</summary>
[TemplatePart("PART_Scrim", typeof(Control))]
[PseudoClasses(":open")]
public class GameBottomSheet : CalvornComponent, IDialog
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<GameBottomSheet, string?>(nameof(Title));

    private const double FadeTime = 0.15;

    /// <summary>The sheet closes; it may still be fading.</summary>
    public event EventHandler? OnHidden;

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public bool IsOpen { get; private set; }

    protected override Type StyleKeyOverride => typeof(GameBottomSheet);

    public virtual void Show()
    {
        IsOpen = true;
        DialogLayer.Instance.Open(this);
        Dispatcher.UIThread.Post(() => PseudoClasses.Set(":open", IsOpen), DispatcherPriority.Loaded);
        _ = AnimationUtils.FadeIn(this, FadeTime);
    }

    public virtual void Hide(bool animate)
    {
        if (!IsOpen)
        {
            return;
        }

        IsOpen = false;
        PseudoClasses.Set(":open", false);
        DialogLayer.Instance.GiveBackFocus(this);
        _ = Leave(animate);
        OnHidden?.Invoke(this, EventArgs.Empty);
    }

    public virtual void OnBackPressed() => Hide(true);

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        if (e.NameScope.Find<Control>("PART_Scrim") is { } scrim)
        {
            scrim.PointerPressed += (_, _) => OnBackPressed();
        }
    }

    private async Task Leave(bool animate)
    {
        if (animate)
        {
            await AnimationUtils.FadeOut(this, FadeTime);
        }

        if (!IsOpen)
        {
            DialogLayer.Instance.Remove(this);
        }
    }
}
