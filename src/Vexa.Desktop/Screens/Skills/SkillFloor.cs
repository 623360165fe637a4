using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>The court under the badges, and the play drawn on it: the walked way is solid, the open one dotted.</summary>
public sealed class SkillFloor : Control
{
    private static readonly IBrush Veil = new SolidColorBrush(Color.FromArgb(0x66, 0x0B, 0x0E, 0x12));
    private static readonly Pen Walked = new(Brushes.White, 5, lineCap: PenLineCap.Round);
    private static readonly Pen Open = new(new SolidColorBrush(Colors.White, 0.55), 4, new DashStyle([0.1, 2.6], 0), PenLineCap.Round);

    private SkillPlay? play;
    private bool[] reached = [];

    /// <param name="play">What is drawn up.</param>
    /// <param name="reached">For each badge, whether the player has it or could have it now.</param>
    public void Show(SkillPlay play, bool[] reached)
    {
        (this.play, this.reached) = (play, reached);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        CourtPicture court = new(IsHalf: true, CoachedTeam.Find() is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor);
        Size size = court.Frame * Math.Max(Bounds.Width / court.Frame.Width, Bounds.Height / court.Frame.Height);
        PixelSize pixels = PixelSize.FromSize(size, PictureView.GetPixelScale(this));
        if (pixels.Width <= 0 || pixels.Height <= 0)
        {
            return;
        }

        // The baseline stays in sight, whatever is cropped beyond the centre line.
        context.DrawImage(PictureCache.Instance.Get(court, pixels), new Rect(new Point((Bounds.Width - size.Width) / 2, 0), size));
        context.FillRectangle(Veil, new Rect(Bounds.Size));
        foreach (SkillPlay.Way way in play?.GetWays() ?? [])
        {
            StreamGeometry line = new();
            using (StreamGeometryContext path = line.Open())
            {
                path.BeginFigure(Place(play!.GetSpot(way.From)), false);
                path.CubicBezierTo(Place(way.FirstGuide), Place(way.SecondGuide), Place(play.GetSpot(way.To)));
                path.EndFigure(false);
            }

            bool isWalked = reached[way.From] && reached[way.To];
            context.DrawGeometry(null, isWalked ? Walked : Open, line);
        }
    }

    private Point Place(Point share) => new(share.X * Bounds.Width, share.Y * Bounds.Height);
}
