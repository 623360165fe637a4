/*
 * Projects the court's lines through the first arena camera and strokes them faintly in a themed
 * brush. The view is worked out anew in each Render from the current bounds, so the lines follow
 * the size of the control. Render drops pieces too close to the eye, and See turns the rest into
 * points of the control.
 */
using System.Numerics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Arena;

/// <summary>What lies behind the screens when the player doesn't want the arena: the lines of a court on the plain ground.</summary>
internal sealed class QuietCourt : Control
{
    private const int Steps = 48;
    private const double LineWidth = 2.5;
    private const double Faintness = 0.4;

    public static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<QuietCourt, IBrush?>(nameof(Line));

    /// <summary>
    /// Without this a new brush, such as after a change of theme, wouldn't cause a repaint.
    /// </summary>
    static QuietCourt() => AffectsRender<QuietCourt>(LineProperty);

    public QuietCourt()
    {
        ClipToBounds = true;
        Bind(LineProperty, this.GetResourceObservable("t3"));
    }

    public IBrush? Line
    {
        get => GetValue(LineProperty);
        set => SetValue(LineProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        Matrix4x4 view = ArenaCamera.All[0].Pose.GetView((float)Bounds.Width, (float)Bounds.Height);
        Pen pen = new(Line, LineWidth);
        using DrawingContext.PushedState faint = context.PushOpacity(Faintness);
        foreach (Vector2[] line in CourtMeasures.FindLines(Steps))
        {
            for (int i = 1; i < line.Length; i++)
            {
                Vector4 from = Vector4.Transform(new Vector3(line[i - 1].X, 0, line[i - 1].Y), view);
                Vector4 to = Vector4.Transform(new Vector3(line[i].X, 0, line[i].Y), view);
                // W is the distance along the line of sight. A piece with an end nearer than 1 is
                // left out whole, which keeps See from dividing by zero or mirroring points behind
                // the eye.
                if (from.W > 1 && to.W > 1)
                {
                    context.DrawLine(pen, See(from), See(to));
                }
            }
        }
    }

    private Point See(Vector4 point) => new((point.X / point.W + 1) / 2 * Bounds.Width, (1 - point.Y / point.W) / 2 * Bounds.Height);
}
