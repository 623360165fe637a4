using Avalonia;
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Framework;

/// <summary>
/// A dialog: a title that asks the question, its content, and buttons that name the act, the safe one at the left. It stands over every
/// screen from <see cref="Show"/> to <see cref="Hide"/>.
/// </summary>
[TemplatePart("PART_Scrim", typeof(Control))]
[TemplatePart("PART_Buttons", typeof(Panel))]
public class GamePopup : CalvornComponent, IDialog
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<GamePopup, string?>(nameof(Title));
    public static readonly StyledProperty<double> DialogWidthProperty = AvaloniaProperty.Register<GamePopup, double>(nameof(DialogWidth), 480);

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    /// <summary>420 to 560 for a question; more for what needs room.</summary>
    public double DialogWidth
    {
        get => GetValue(DialogWidthProperty);
        set => SetValue(DialogWidthProperty, value);
    }

    /// <summary>Enter presses the one that is marked as default.</summary>
    public AvaloniaList<Control> Buttons { get; } = [];

    public bool IsOpen { get; private set; }

    protected override Type StyleKeyOverride => typeof(GamePopup);

    public virtual void Show()
    {
        IsOpen = true;
        DialogLayer.Instance.Open(this);
        _ = AnimationUtils.FadeIn(this);
        PlayClick();
    }

    public virtual void Hide()
    {
        if (IsOpen)
        {
            IsOpen = false;
            PlayClick();
            DialogLayer.Instance.GiveBackFocus(this);
            _ = FadeAway();
        }
    }

    public virtual void OnBackPressed() => Hide();

    protected virtual bool IsSoundEnabled() => true;

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        if (e.NameScope.Find<Panel>("PART_Buttons") is { } row)
        {
            row.Children.AddRange(Buttons);
            row.IsVisible = Buttons.Count > 0;
        }

        if (e.NameScope.Find<Control>("PART_Scrim") is { } scrim)
        {
            scrim.PointerPressed += (_, _) => OnBackPressed();
        }
    }

    private async Task FadeAway()
    {
        await AnimationUtils.FadeOut(this);
        if (!IsOpen)
        {
            DialogLayer.Instance.Remove(this);
        }
    }

    private void PlayClick()
    {
        if (IsSoundEnabled())
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        }
    }
}
