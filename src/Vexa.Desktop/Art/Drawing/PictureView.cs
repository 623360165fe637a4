using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Vexa.Desktop.Art;

/// <summary>Shows a picture as large as fits, sharp at every scale of the window.</summary>
public class PictureView : Control
{
    public static readonly StyledProperty<Picture?> SourceProperty = AvaloniaProperty.Register<PictureView, Picture?>(nameof(Source));
    public static readonly StyledProperty<string?> KeyProperty = AvaloniaProperty.Register<PictureView, string?>(nameof(Key));
    public static readonly StyledProperty<CornerRadius> CornerRadiusProperty = Border.CornerRadiusProperty.AddOwner<PictureView>();

    public static readonly StyledProperty<bool> CoversProperty = AvaloniaProperty.Register<PictureView, bool>(nameof(Covers));
    public static readonly StyledProperty<Size> BeyondProperty = AvaloniaProperty.Register<PictureView, Size>(nameof(Beyond));

    /// <summary>How many pixels of the screen one unit of the interface takes. The window sets it.</summary>
    public static readonly AttachedProperty<double> PixelScaleProperty =
        AvaloniaProperty.RegisterAttached<PictureView, Control, double>("PixelScale", 1, inherits: true);

    /// <summary>Shapes that end at the edge of a picture have a soft line there, which would be seen.</summary>
    private const double Seam = 2;

    static PictureView()
    {
        AffectsRender<PictureView>(SourceProperty, CornerRadiusProperty, CoversProperty, BeyondProperty, PixelScaleProperty);
        AffectsMeasure<PictureView>(SourceProperty, CoversProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<PictureView>(false);
    }

    /// <summary>The bitmap has the size in which it is shown: a finer filter would only blur it, and takes long without a graphics chip.</summary>
    public PictureView() => RenderOptions.SetBitmapInterpolationMode(this, BitmapInterpolationMode.LowQuality);

    public Picture? Source
    {
        get => GetValue(SourceProperty);
        set => SetValue(SourceProperty, value);
    }

    /// <summary>Shows the picture of that name, as the game's data write it: "ic_team_owls", "ring_night_train", "event_blacktop".</summary>
    public string? Key
    {
        get => GetValue(KeyProperty);
        set => SetValue(KeyProperty, value);
    }

    public CornerRadius CornerRadius
    {
        get => GetValue(CornerRadiusProperty);
        set => SetValue(CornerRadiusProperty, value);
    }

    /// <summary>The picture fills the whole control and is cropped around its middle, as the ground of a page.</summary>
    public bool Covers
    {
        get => GetValue(CoversProperty);
        set => SetValue(CoversProperty, value);
    }

    /// <summary>So far a room or a sky goes on at either side, as in a mirror, and above itself, as its topmost line.</summary>
    public Size Beyond
    {
        get => GetValue(BeyondProperty);
        set => SetValue(BeyondProperty, value);
    }

    public static double GetPixelScale(Control control) => control.GetValue(PixelScaleProperty);

    public static void SetPixelScale(Control control, double value) => control.SetValue(PixelScaleProperty, value);

    public override void Render(DrawingContext context)
    {
        if (Source is { } source)
        {
            Draw(context, source);
        }
    }

    protected void Draw(DrawingContext context, Picture whole)
    {
        (Picture source, Size size, PixelSize pixels) = Measure(whole, Bounds.Size);
        if (pixels.Width <= 0 || pixels.Height <= 0)
        {
            return;
        }

        Rect place = new Rect(Bounds.Size).CenterRect(new Rect(size));
        Bitmap image = PictureCache.Instance.Get(source, pixels);
        using (context.PushClip(new RoundedRect(place.Intersect(new Rect(Bounds.Size)), CornerRadius)))
        {
            context.DrawImage(image, place);
        }

        DrawAbove(context, image, place);
        foreach (double edge in Beyond.Width > 0 ? [place.X + Seam, place.Right - Seam] : Array.Empty<double>())
        {
            using (context.PushTransform(new Matrix(-1, 0, 0, 1, 2 * edge, 0)))
            {
                context.DrawImage(image, place);
                DrawAbove(context, image, place);
            }
        }
    }

    private void DrawAbove(DrawingContext context, Bitmap image, Rect place)
    {
        if (Beyond.Height > 0)
        {
            // From the middle of a line nothing of its neighbors comes along.
            Rect line = new(0, 1.5, image.Size.Width, 0.01);
            context.DrawImage(image, line, new Rect(place.X, place.Y - Beyond.Height - Seam, place.Width, Beyond.Height + 2 * Seam));
        }
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == KeyProperty)
        {
            Source = string.IsNullOrEmpty(Key) ? null : Picture.Find(Key);
        }
    }

    /// <summary>A ground will fill the room there is, and can be drawn while the page before it is measured.</summary>
    protected override Size MeasureOverride(Size availableSize)
    {
        if (Covers)
        {
            Expect(availableSize);
            return default;
        }

        return Source is { } source ? Fit(source, availableSize) : default;
    }

    /// <summary>The place is known now, and the picture is drawn in a moment.</summary>
    protected override Size ArrangeOverride(Size finalSize)
    {
        Expect(finalSize);
        return base.ArrangeOverride(finalSize);
    }

    private void Expect(Size room)
    {
        if (Source is not null && !double.IsInfinity(room.Width + room.Height) && IsEffectivelyVisible
            && Measure(Source, room) is { Pixels: { Width: > 0, Height: > 0 } pixels } shown)
        {
            PictureCache.Instance.Expect(shown.Picture, pixels);
        }
    }

    private (Picture Picture, Size Size, PixelSize Pixels) Measure(Picture source, Size room)
    {
        Picture picture = Covers ? source.Cover(room) : source;
        Size size = Fit(picture, room);
        return (picture, size, PixelSize.FromSize(size, GetPixelScale(this)));
    }

    protected static Size Fit(Picture picture, Size room)
    {
        double scale = Math.Min(room.Width / picture.Frame.Width, room.Height / picture.Frame.Height);
        return double.IsInfinity(scale) ? picture.Frame : picture.Frame * scale;
    }
}
