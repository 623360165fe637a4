/*
 * Draws a shoe as one picture per piece, all laid over each other in the same rectangle and pushed
 * apart by a translation on each. Apart drives the movement: Assemble animates it from 1 to 0,
 * OnPropertyChanged turns each new value into new translations, and ArrangeOverride does the same
 * when the size changes. Drawing units become pixels through GetScale and GetCorner, which layout
 * and Find share, so a point found on a piece stays on it.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A shoe taken apart, as the drawing on a cobbler's wall, until its parts come together.</summary>
public sealed class ShoeInParts : Panel
{
    public static readonly StyledProperty<double> ApartProperty = AvaloniaProperty.Register<ShoeInParts, double>(nameof(Apart), 1);

    private static readonly TimeSpan AssemblyTime = TimeSpan.FromSeconds(0.5);

    /// <summary>A new shoe wants to be looked at.</summary>
    private static readonly TimeSpan RestTime = TimeSpan.FromSeconds(0.6);

    /// <summary>How far each piece lies from its place, in units of the shoe's drawing.</summary>
    private static readonly Dictionary<string, Vector> Moves = new()
    {
        ["tongue"] = new(22, -30),
        ["sole"] = new(0, 54),
        ["midsole"] = new(0, 28),
        ["upper"] = default,
        ["heel"] = new(26, 4),
        ["toe"] = new(-24, 10),
        ["laces"] = new(-22, -22),
    };

    /// <summary>What all pieces cover while they are apart.</summary>
    private static readonly Rect Room = new(-20, -30, 276, 236);

    /// <summary>
    /// Moves is read by these same names, so a piece in ShoePicture.Pieces without an entry there
    /// throws at the first move.
    /// </summary>
    private readonly Dictionary<string, PictureView> pieces = ShoePicture.Pieces.ToDictionary(piece => piece, _ => new PictureView { RenderTransform = new TranslateTransform() });
    private ShoePicture? shoe;

    public ShoeInParts() => Children.AddRange(pieces.Values);

    /// <summary>From 1 to 0, when the shoe is whole.</summary>
    public double Apart
    {
        get => GetValue(ApartProperty);
        set => SetValue(ApartProperty, value);
    }

    public ShoePicture? Shoe
    {
        get => shoe;
        set
        {
            shoe = value;
            foreach ((string piece, PictureView view) in pieces)
            {
                view.Source = value is null ? null : value with { Piece = piece };
            }
        }
    }

    /// <summary>Where a place on one of the pieces is shown.</summary>
    public Point Find(string piece, Point place)
    {
        double scale = GetScale(Bounds.Size);
        // In a room of 600 by 472 the scale is 2 and the corner (24, 0); with Apart at 1 the point
        // (80, 138) on the sole moves by (0, 54) and is shown at (224, 444).
        return (place + Moves[piece] * Apart - Room.Position) * scale + GetCorner(Bounds.Size, scale);
    }

    /// <summary>Ends when it is whole and has been seen.</summary>
    public async Task Assemble()
    {
        // Without full motion the shoe is whole at once, and there is no rest either.
        if (!Motion.Instance.IsFull)
        {
            Apart = 0;
            return;
        }

        await new Animation
        {
            Duration = AssemblyTime,
            Easing = new CubicEaseOut(),
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(ApartProperty, 1.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(ApartProperty, 0.0) } },
            },
        }.RunAsync(this);
        // The animation doesn't keep its last value, so without this the pieces would spring apart
        // again.
        Apart = 0;
        await Task.Delay(RestTime);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        Size size = SizeOfShoe(GetScale(availableSize));
        foreach (Control piece in Children)
        {
            piece.Measure(size);
        }

        // Asks for no room of its own; the parent's layout decides the size.
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double scale = GetScale(finalSize);
        // Room begins at (-20, -30), so the drawing's zero point is pushed right and down by that
        // much, scaled, to leave space for the parted pieces.
        Rect whole = new(default(Point) + GetCorner(finalSize, scale) - Room.Position * scale, SizeOfShoe(scale));
        foreach (Control piece in Children)
        {
            piece.Arrange(whole);
        }

        MovePieces(scale);
        return finalSize;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ApartProperty)
        {
            // Only the transforms change, so a frame of the animation needs no new layout.
            MovePieces(GetScale(Bounds.Size));
        }
    }

    private void MovePieces(double scale)
    {
        foreach ((string piece, PictureView view) in pieces)
        {
            TranslateTransform move = (TranslateTransform)view.RenderTransform!;
            (move.X, move.Y) = (Moves[piece].X * Apart * scale, Moves[piece].Y * Apart * scale);
        }
    }

    private Size SizeOfShoe(double scale) => (shoe?.Frame ?? default) * scale;

    private static double GetScale(Size room) => Math.Min(room.Width / Room.Width, room.Height / Room.Height);

    private static Vector GetCorner(Size room, double scale) => new((room.Width - Room.Width * scale) / 2, (room.Height - Room.Height * scale) / 2);
}
