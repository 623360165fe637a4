/*
 * Stacks a ground picture, a panel of loose pieces and a glass picture. Show gives each layer its
 * part of the same globe, and Shake rocks the whole panel while each piece drops into place at its
 * own speed. The pieces are clipped to the round glass, which is measured anew at each
 * arrangement.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>A globe that is shaken when it is taken from its shelf: its pieces fall anew.</summary>
public sealed class SnowGlobe : Panel
{
    /// <summary>The inner side of the glass, as shares of the width.</summary>
    private const double GlassMiddle = 0.5;
    private const double GlassRadius = 0.47;

    private static readonly TimeSpan ShakingTime = TimeSpan.FromMilliseconds(500);
    /// <summary>
    /// Paired with the pieces in order. A piece without a time here would not fall.
    /// </summary>
    private static readonly TimeSpan[] FallingTimes = [TimeSpan.FromSeconds(1.4), TimeSpan.FromSeconds(1.7), TimeSpan.FromSeconds(2)];

    private readonly PictureView ground = new();
    private readonly PictureView[] pieces = [.. Enumerable.Range(0, GlobePicture.Pieces).Select(_ => new PictureView())];
    private readonly PictureView glass = new();
    private readonly Panel inside = new();

    public SnowGlobe()
    {
        IsHitTestVisible = false;
        // Rocks about the middle of its foot, so the base stays on the stand.
        RenderTransformOrigin = new RelativePoint(0.5, 1, RelativeUnit.Relative);
        inside.Children.AddRange(pieces);
        // Later children are drawn on top, so the glass has to come last.
        Children.AddRange([ground, inside, glass]);
    }

    public void Show(GlobePicture globe)
    {
        // Piece 0 is the ground, and the loose pieces count from 1.
        ground.Source = globe with { Piece = 0 };
        glass.Source = new ScenePicture("globe.over", globe.First, globe.Second);
        foreach ((int index, PictureView piece) in pieces.Index())
        {
            piece.Source = globe with { Piece = index + 1 };
        }
    }

    public void Shake()
    {
        if (!Motion.Instance.IsFull)
        {
            return;
        }

        RenderTransform = new RotateTransform();
        Animation shaking = new() { Duration = ShakingTime };
        // Six angles at 0, 0.2, 0.4, 0.6, 0.8 and 1 of the time. The last is 0, so the globe ends
        // upright.
        shaking.Children.AddRange(new[] { 0.0, -5, 5, -4, 3, 0 }.Select((angle, index) => Frame(index / 5.0, RotateTransform.AngleProperty, angle)));
        _ = shaking.RunAsync(this);

        // The glass is 0.94 of the width high, so a start one full width above lifts a piece by
        // more than the glass measures.
        double height = Bounds.Width;
        foreach ((PictureView piece, TimeSpan time) in pieces.Zip(FallingTimes))
        {
            piece.RenderTransform = new TranslateTransform();
            Animation fall = new()
            {
                Duration = time,
                Easing = new SineEaseOut(),
                Children = { Frame(0, TranslateTransform.YProperty, -height), Frame(1, TranslateTransform.YProperty, 0) },
            };
            _ = fall.RunAsync(piece);
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // Both axes use the width: at 200 the middle is 100 and the radius 94, so the circle runs
        // from 6 to 194 across and down.
        double middle = finalSize.Width * GlassMiddle, radius = finalSize.Width * GlassRadius;
        inside.Clip = new EllipseGeometry(new Rect(middle - radius, middle - radius, 2 * radius, 2 * radius));
        return base.ArrangeOverride(finalSize);
    }

    private static KeyFrame Frame(double cue, AvaloniaProperty property, double value) => new() { Cue = new Cue(cue), Setters = { new Setter(property, value) } };
}
