/*
 * Draws a line from the middle of each label to its part of the shoe, with a dot at the end;
 * Connect stores what to link and asks for a redraw, and Render works out the points anew each
 * time.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Leads from the name of each part of a shoe to the part itself.</summary>
public sealed class PartLines : Control
{
    private const double DotRadius = 5;

    private static readonly ImmutablePen Line = new(Brushes.White, 1.6);
    private static readonly ImmutablePen Rim = new(Brushes.Black, 1.6);

    private ShoeInParts? shoe;
    private IReadOnlyList<Control> labels = [];
    private int model;

    public PartLines() => IsHitTestVisible = false;

    public void Connect(ShoeInParts shown, IReadOnlyList<Control> names, int shownModel)
    {
        (shoe, labels, model) = (shown, names, shownModel);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // Zip pairs by position and stops at the shorter list, so the labels have to be in the
        // order of ShoePart.All, and before Connect nothing is drawn.
        foreach ((Control label, ShoePart part) in labels.Zip(ShoePart.All))
        {
            // TranslatePoint gives null when the two controls share no visual tree, and the part
            // is then skipped.
            if (shoe?.TranslatePoint(shoe.Find(part.Piece, part.GetPlace(model)), this) is { } place
                && label.TranslatePoint(new Rect(label.Bounds.Size).Center, this) is { } name)
            {
                context.DrawLine(Line, name, place);
                context.DrawEllipse(Brushes.White, Rim, place, DotRadius, DotRadius);
            }
        }
    }
}
