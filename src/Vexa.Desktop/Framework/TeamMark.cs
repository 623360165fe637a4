using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Framework;

/// <summary>The sign of the coach's team.</summary>
[NotBuiltYet]
public sealed class TeamMark : Decorator
{
    private readonly TextBlock initial = new() { FontWeight = FontWeight.ExtraBold, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };

    public TeamMark()
    {
        Border ground = new() { Child = initial };
        ground.Bind(Border.BackgroundProperty, this.GetResourceObservable("fill"));
        initial.Bind(TextBlock.ForegroundProperty, this.GetResourceObservable("on"));
        Child = ground;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScreenManager.Instance.ScreenChanged += Refresh;
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.Instance.ScreenChanged -= Refresh;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        ((Border)Child!).CornerRadius = new CornerRadius(finalSize.Width / 2);
        initial.FontSize = finalSize.Width * 0.45;
        return base.ArrangeOverride(finalSize);
    }

    private void Refresh() => initial.Text = CoachTeam.Find() is { name.Length: > 0 } team ? team.name[..1] : initial.Text ?? "V";
}
