using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A roll of wallpaper that a coach may hang into his window.</summary>
public sealed class WallpaperTile : Button
{
    private const double PictureHeight = 104;
    private const double Locked = 0.38;

    /// <summary>Where a room ends behind its window frame.</summary>
    private const double Seam = 7;

    private readonly Border ring = new() { CornerRadius = new CornerRadius(9), BorderThickness = new Thickness(3), IsVisible = false };
    private readonly TextBlock label = new() { FontSize = 13, Margin = new Thickness(5, 3, 0, 0), TextTrimming = TextTrimming.CharacterEllipsis };

    /// <param name="picture">As it looks on the wall.</param>
    /// <param name="name">What it is called, or how it is earned.</param>
    /// <param name="isLocked">He hasn't earned it yet.</param>
    public WallpaperTile(Picture picture, string name, bool isLocked)
    {
        Classes.Add("drawn");
        AutomationProperties.SetName(this, name);
        ToolTip.SetTip(this, name);
        Panel paper = new() { Children = { new PictureView { Source = picture, Covers = true, Margin = new Thickness(-Seam), Opacity = isLocked ? Locked : 1 } } };
        if (isLocked)
        {
            paper.Children.Add(new Icon { Kind = MaterialIconKind.Lock, Size = 24, Foreground = Brushes.White, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center });
        }

        label.Text = name;
        label.Bind(TextBlock.ForegroundProperty, label.GetResourceObservable(isLocked ? "t3" : "t1"));
        ring.Bind(Border.BorderBrushProperty, ring.GetResourceObservable("t1"));
        Border roll = new() { CornerRadius = new CornerRadius(6), ClipToBounds = true, Height = PictureHeight, Margin = new Thickness(5), Background = Brushes.Black, Child = paper };
        Content = new StackPanel { Children = { new Panel { Children = { roll, ring } }, label } };
    }

    /// <summary>It hangs in his window now.</summary>
    public bool IsChosen
    {
        set
        {
            label.FontWeight = value ? FontWeight.Bold : FontWeight.Medium;
            ring.IsVisible = value;
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
