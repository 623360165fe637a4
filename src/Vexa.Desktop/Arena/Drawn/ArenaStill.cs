using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Styling;
using Avalonia.Threading;

namespace Vexa.Desktop.Arena;

/// <summary>The arena where the machine has no OpenGL: one picture for each team and angle, drawn by a worker while the screen is already there.</summary>
internal sealed class ArenaStill : Control
{
    private static readonly TimeSpan LookAgain = TimeSpan.FromMilliseconds(150);

    private readonly DispatcherTimer clock = new() { Interval = LookAgain };
    private Bitmap? bitmap;
    private Wish? latest;
    private Wish? awaited;
    private Task drawing = Task.CompletedTask;

    public ArenaStill()
    {
        clock.Tick += (_, _) => OnTick();
        // It may have another size, or be seen again.
        LayoutUpdated += (_, _) => clock.Start();
        ActualThemeVariantChanged += (_, _) => clock.Start();
        RenderOptions.SetBitmapInterpolationMode(this, BitmapInterpolationMode.LowQuality);
    }

    public ArenaDress? Dress
    {
        get;
        set
        {
            field = value;
            clock.Start();
        }
    }

    public CameraPose Pose
    {
        get;
        set
        {
            field = value;
            clock.Start();
        }
    }

    public override void Render(DrawingContext context)
    {
        if (bitmap is not null)
        {
            Rect place = new(Bounds.Size);
            context.DrawImage(bitmap, Stretch.UniformToFill.CalculateSize(place.Size, bitmap.Size) is var size ? place.CenterRect(new Rect(size)) : place);
        }
    }

    /// <summary>Draws the picture anew when it isn't the wanted one any more. Ends when it stands.</summary>
    public Task Refresh()
    {
        if (drawing.IsCompleted && IsEffectivelyVisible && FindWish() is { } wish && wish != latest)
        {
            drawing = Fulfil(wish);
        }

        return drawing;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        clock.Stop();
    }

    /// <summary>
    /// A new picture waits until it has been wanted for one more tick: a screen that is just opening needs the processor more.
    /// Whoever takes pictures of the window asks for this one himself.
    /// </summary>
    private void OnTick()
    {
        Wish? wish = FindWish();
        if (!Motion.Instance.IsOff && (bitmap is null || wish == awaited))
        {
            Refresh();
        }

        awaited = wish;
        clock.IsEnabled = wish != latest && IsEffectivelyVisible;
    }

    private async Task Fulfil(Wish wish)
    {
        latest = wish;
        try
        {
            using Pixels pixels = await Task.Run(() => Draw(wish));
            bitmap?.Dispose();
            bitmap = new Bitmap(
                PixelFormat.Bgra8888, AlphaFormat.Premul, pixels.Bitmap.GetPixels(), wish.Size, new Vector(96, 96), pixels.Bitmap.RowBytes);
            InvalidateVisual();
            MemoryCare.Instance.CleanUpSoon();
        }
        catch (Exception exception)
        {
            // The ground stays plain.
            Logger.LogException(exception);
        }
    }

    private static Pixels Draw(Wish wish)
    {
        using ArenaScene scene = ArenaScene.Build();
        using DressPicture dress = new(wish.Dress);
        return StillPicture.Draw(scene, dress, wish.Pose, wish.Size, wish.IsDay);
    }

    private Wish? FindWish()
    {
        PixelSize size = PixelSize.FromSize(Bounds.Size, TopLevel.GetTopLevel(this)?.RenderScaling ?? 1);
        return Dress is null || size.Width == 0 || size.Height == 0 ? null : new Wish(Dress, Pose, size, ActualThemeVariant == ThemeVariant.Light);
    }

    private sealed record Wish(ArenaDress Dress, CameraPose Pose, PixelSize Size, bool IsDay);
}
