/*
 * Paints one sheet of cells with Skia: two columns for each figure, one per moment, and three
 * rows, one per view. The private Draw walks the cells, clips and turns the canvas to metres for
 * each, and lets DrawChair or a short-lived Figure paint into it. Inside Figure all shapes end in
 * Fill, which adds the shade, and since nothing sorts them by depth, the order of the calls
 * decides what covers what. Find gives the place of a cell as shares of the sheet, so it must keep
 * to the same layout as Draw.
 */
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>
/// The figures of which the crowd is made: each from the front, from the side and from behind, in two moments of a movement. Red says how
/// much of the skin's colour shows, green the shirt's, blue the hair's, so that one figure stands for thousands.
/// </summary>
internal static class CrowdPicture
{
    /// <summary>The first figure is an empty chair.</summary>
    public const int Figures = 8;

    /// <summary>Sits and watches.</summary>
    public const int Calm = 1;

    /// <summary>Holds up a scarf in the colour of the shirt.</summary>
    public const int WithScarf = 7;

    /// <summary>Metres.</summary>
    public const float FigureWidth = 1.2f;
    /// <summary>
    /// Scale comes from the height alone: 128 / 1.6 = 80 pixels to the metre, and 1.2 metres times
    /// 80 is just the 96 pixels of CellWidth. Change one of these four sizes and the others must
    /// follow, or cell and figure no longer have the same proportions.
    /// </summary>
    public const float FigureHeight = 1.6f;

    private const int CellWidth = 96;
    private const int CellHeight = 128;
    private const float Scale = CellHeight / FigureHeight;
    private const float SeatHeight = 0.44f;
    private const byte Lit = 255;
    private const byte Shaded = 196;

    /// <summary>
    /// The order is fixed: Draw casts the row number to this type, and Find takes the same numbers
    /// from its callers.
    /// </summary>
    private enum View
    {
        Front,
        Side,
        Back,
    }

    /// <summary>A figure, seen from the front (0), from the side (1) or from behind (2).</summary>
    public static PicturePlace Find(int figure, int view) =>
        new(figure / (float)Figures, view / 3f, (figure + 0.5f) / Figures, (view + 1) / 3f);

    /// <summary>
    /// 96 * 8 * 2 by 128 * 3 makes a sheet of 1536 by 384 pixels. The last argument is the private
    /// overload that takes a canvas.
    /// </summary>
    public static PictureLevels Draw() => new(CellWidth * Figures * 2, CellHeight * 3, Draw);

    private static void Draw(SKCanvas canvas)
    {
        for (int view = 0; view < 3; view++)
        {
            for (int figure = 0; figure < Figures; figure++)
            {
                for (int moment = 0; moment < 2; moment++)
                {
                    canvas.Save();
                    // Figure 3 at moment 1 is column 7 and begins at x = 672. Find returns only
                    // the cell of moment 0, for figure 3 from 0.375 to 0.4375; the second moment
                    // lies one cell, a sixteenth of the sheet, further right.
                    SKRect cell = SKRect.Create((figure * 2 + moment) * CellWidth, view * CellHeight, CellWidth, CellHeight);
                    // Two pixels stay bare at the left and right of each cell, so that a wide pose
                    // can't reach into the neighbour and smoothing at the edge doesn't pick it up.
                    // The clip is set before the canvas is moved and scaled, so it is still in
                    // pixels.
                    canvas.ClipRect(SKRect.Inflate(cell, -2, 0));

                    // Metres from the feet, upward.
                    canvas.Translate(cell.MidX, cell.Bottom);
                    // The negative scale turns the y axis upward. From here on the origin is the
                    // middle of the cell's lower edge, x runs from -0.6 to 0.6 and y from 0 to
                    // 1.6.
                    canvas.Scale(Scale, -Scale);
                    if (figure == 0)
                    {
                        DrawChair(canvas, (View)view);
                    }
                    else
                    {
                        new Figure(canvas, (View)view, figure, moment).Draw();
                    }

                    // Drops clip, shift and scale together; without it the next cell would be
                    // placed inside this one's metres.
                    canvas.Restore();
                }
            }
        }
    }

    /// <summary>
    /// Only green is used, so an empty chair takes its whole colour from the seat's shirt colour.
    /// Both moments look the same.
    /// </summary>
    private static void DrawChair(SKCanvas canvas, View view)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = new SKColor(0, Lit, 0) };
        if (view == View.Side)
        {
            canvas.DrawRoundRect(SKRect.Create(-0.2f, SeatHeight - 0.05f, 0.42f, 0.09f), 0.03f, 0.03f, paint);
            canvas.DrawRoundRect(SKRect.Create(-0.24f, SeatHeight, 0.09f, 0.45f), 0.03f, 0.03f, paint);
            return;
        }

        canvas.DrawRoundRect(SKRect.Create(-0.23f, SeatHeight, 0.46f, 0.45f), 0.07f, 0.07f, paint);
        paint.Color = new SKColor(0, Shaded, 0);
        canvas.DrawRoundRect(SKRect.Create(-0.23f, SeatHeight - 0.12f, 0.46f, 0.16f), 0.05f, 0.05f, paint);
    }

    /// <summary>Somebody sitting. Light falls from the left.</summary>
    private sealed class Figure(SKCanvas canvas, View view, int figure, int moment)
    {
        private const int Claps = 2;
        private const int Cheers = 3;
        private const int Photographs = 4;
        private const int Leans = 5;
        private const int Drinks = 6;

        /// <summary>
        /// These are not colours to be seen but shares of skin, shirt and hair. The eye's 70 keeps
        /// about 27 percent of the skin's colour, so it is dark on any skin; seat and trousers mix
        /// a little shirt with more hair, which varies them without a channel of their own.
        /// </summary>
        private static readonly SKColor Skin = new(Lit, 0, 0);
        private static readonly SKColor Shirt = new(0, Lit, 0);
        private static readonly SKColor Hair = new(0, 0, Lit);
        private static readonly SKColor Eye = new(70, 0, 0);
        private static readonly SKColor Mouth = new(165, 0, 0);
        private static readonly SKColor Seat = new(0, 110, 130);
        private static readonly SKColor Trousers = new(0, 30, 170);

        /// <summary>
        /// Those who cheer or hold a scarf rise from the seat, by 0.1 metres in the first moment
        /// and 0.16 in the second. Whatever hangs on the hip moves along; seat, knees and feet stay
        /// where they are.
        /// </summary>
        private readonly float lift = figure is Cheers or WithScarf ? 0.1f + 0.06f * moment : 0;
        private readonly float turn = moment * 0.02f;

        /// <summary>
        /// Paints from far to near. Seen from behind, the arms come first so that the body hides
        /// them, and the back of the chair comes last; seen from the front, legs and arms go over
        /// the body.
        /// </summary>
        public void Draw()
        {
            DrawSeat();
            if (view == View.Side)
            {
                DrawFromSide();
                return;
            }

            bool isBehind = view == View.Back;
            if (isBehind)
            {
                DrawArms();
            }

            float hip = SeatHeight + lift;
            using SKPath torso = new();
            torso.MoveTo(-0.17f, hip - 0.04f);
            torso.LineTo(-0.235f, hip + 0.46f);
            torso.QuadTo(-0.23f, hip + 0.575f, -0.08f, hip + 0.6f);
            torso.LineTo(0.08f, hip + 0.6f);
            torso.QuadTo(0.23f, hip + 0.575f, 0.235f, hip + 0.46f);
            torso.LineTo(0.17f, hip - 0.04f);
            torso.Close();
            Fill(torso, Shirt);
            DrawHead(new SKPoint(turn, hip + 0.755f), isBehind);
            if (!isBehind)
            {
                DrawLegs();
                DrawArms();
            }
            else
            {
                // Painted over the body, because from behind the back of the chair is nearest to
                // the eye.
                Block(-0.22f, SeatHeight - 0.08f, 0.44f, 0.5f);
            }
        }

        private void DrawSeat()
        {
            if (view == View.Side)
            {
                Block(-0.25f, SeatHeight - 0.12f, 0.45f, 0.08f);
                Block(-0.28f, SeatHeight - 0.1f, 0.07f, 0.5f);
                Block(-0.1f, 0, 0.08f, SeatHeight);
            }
            else
            {
                Block(-0.22f, SeatHeight - 0.14f, 0.44f, 0.12f);
                Block(-0.05f, 0, 0.1f, SeatHeight);
            }
        }

        private void Block(float x, float y, float width, float height)
        {
            using SKPath path = new();
            path.AddRoundRect(SKRect.Create(x, y, width, height), 0.03f, 0.03f);
            Fill(path, Seat);
        }

        private void DrawLegs()
        {
            for (int side = -1; side <= 1; side += 2)
            {
                // The lower leg goes first so that the thigh, which points at the viewer, covers
                // the knee.
                Limb(Trousers, 0.12f, new SKPoint(0.15f * side, SeatHeight - 0.04f), new SKPoint(0.14f * side, 0.07f));
                // Only the end at the hip takes the lift; the knee stays at the edge of the seat,
                // so the thigh grows steeper when somebody rises.
                Limb(Trousers, 0.19f, new SKPoint(0.1f * side, SeatHeight + 0.08f + lift), new SKPoint(0.15f * side, SeatHeight - 0.03f));
            }
        }

        private void DrawHead(SKPoint center, bool isBehind)
        {
            // True for figures 2 and 5. From the front the long hair must be painted before the
            // face, or it would cover it; from behind it follows the head and hides the neck.
            bool hasLongHair = figure % 3 == 2;
            if (hasLongHair && !isBehind)
            {
                Limb(Hair, 0.25f, new SKPoint(center.X, center.Y - 0.13f), new SKPoint(center.X, center.Y + 0.02f));
            }

            // The lower end of the neck follows only half of the head's turn, so that it bends
            // instead of sliding along.
            Limb(Skin, 0.1f, new SKPoint(center.X * 0.5f, center.Y - 0.2f), new SKPoint(center.X, center.Y - 0.08f));
            Oval(isBehind ? Hair : Skin, center.X, center.Y, 0.105f, 0.135f);
            if (hasLongHair && isBehind)
            {
                Limb(Hair, 0.22f, new SKPoint(center.X, center.Y - 0.15f), new SKPoint(center.X, center.Y + 0.02f));
            }

            if (isBehind)
            {
                return;
            }

            using SKPath hair = new();
            // Even figures have hair that reaches 0.1 below the middle of the head, odd ones end
            // 0.01 above it. The same height is used at the start, at the far side and at the end,
            // which closes the outline.
            hair.MoveTo(center.X - 0.115f, center.Y - (figure % 2 == 0 ? 0.1f : -0.01f));
            hair.CubicTo(center.X - 0.14f, center.Y + 0.2f, center.X + 0.14f, center.Y + 0.2f, center.X + 0.115f, center.Y - (figure % 2 == 0 ? 0.1f : -0.01f));
            hair.QuadTo(center.X + 0.085f, center.Y + 0.08f, center.X, center.Y + 0.075f);
            hair.QuadTo(center.X - 0.085f, center.Y + 0.08f, center.X - 0.115f, center.Y - (figure % 2 == 0 ? 0.1f : -0.01f));
            Fill(hair, Hair);
            for (int side = -1; side <= 1; side += 2)
            {
                Oval(Eye, center.X + 0.042f * side, center.Y + 0.012f, 0.013f, 0.017f);
            }

            Oval(Mouth, center.X, center.Y - 0.07f, 0.032f, figure is Cheers or WithScarf ? 0.02f : 0.009f);
        }

        private void DrawArms()
        {
            for (int side = -1; side <= 1; side += 2)
            {
                (SKPoint elbow, SKPoint hand) = Pose(side);
                SKPoint shoulder = new(0.2f * side, SeatHeight + lift + 0.48f);
                // The sleeve is painted before the forearm, so the skin's round end lies over it
                // at the elbow.
                Limb(Shirt, 0.1f, shoulder, elbow);
                Limb(Skin, 0.075f, elbow, hand);
            }

            // After both arms, so that the cloth lies over the hands that hold it.
            if (figure == WithScarf)
            {
                DrawScarf(-0.46f, 0.46f);
            }
        }

        private void DrawScarf(float left, float right)
        {
            float y = SeatHeight + lift + 0.95f;
            // The middle point is 0.04 higher than the ends, which gives the cloth a slight bend.
            // It follows the lift, as the hands do.
            Limb(Shirt, 0.15f, new SKPoint(left, y - 0.03f), new SKPoint((left + right) / 2, y + 0.01f), new SKPoint(right, y - 0.03f));
        }

        /// <summary>Elbow and hand of one arm, from the front.</summary>
        private (SKPoint Elbow, SKPoint Hand) Pose(int side)
        {
            float hip = SeatHeight + lift;
            // Distance of each hand from the middle: clapping hands are 0.04 apart in the first
            // moment and 0.2 in the second. Cheering arms use the same value to swing outward.
            float apart = moment == 0 ? 0.02f : 0.1f;
            // Side is -1 or 1 and mirrors the pose. Drinking is the exception: only the arm on the
            // positive side lifts the cup, from 0.36 to 0.56 above the hip, and the other falls
            // through to the last case, a hand resting in the lap.
            return figure switch
            {
                Claps => (new(0.27f * side, hip + 0.25f), new(apart * side, hip + 0.4f)),
                Cheers => (new(0.34f * side, hip + 0.66f), new((0.3f + apart) * side, hip + 0.98f)),
                WithScarf => (new(0.3f * side, hip + 0.66f), new(0.34f * side, hip + 0.9f)),
                Photographs => (new(0.26f * side, hip + 0.32f), new(0.06f * side, hip + 0.62f + 0.02f * moment)),
                Drinks when side > 0 => (new(0.28f, hip + 0.24f), new(0.1f, hip + (moment == 0 ? 0.36f : 0.56f))),
                Leans => (new(0.25f * side, hip + 0.18f), new(0.05f * side, hip + 0.1f)),
                _ => (new(0.26f * side, hip + 0.2f), new(0.13f * side, hip + 0.04f)),
            };
        }

        /// <summary>Looking to the right.</summary>
        private void DrawFromSide()
        {
            float hip = SeatHeight + lift;
            // Moves shoulder and head forward, which is toward positive x here. The head goes 1.4
            // times as far as the shoulder, so leaning forward by 0.14 carries it 0.196.
            float lean = figure == Leans ? 0.14f : figure == Calm ? -0.04f : 0.03f;
            Limb(Trousers, 0.16f, new SKPoint(-0.08f, hip + 0.02f), new SKPoint(0.32f, SeatHeight + 0.03f), new SKPoint(0.3f, 0.06f));
            Limb(Shirt, 0.27f, new SKPoint(-0.08f, hip + 0.1f), new SKPoint(-0.08f + lean, hip + 0.45f));
            SKPoint head = new(-0.03f + lean * 1.4f + turn, hip + 0.755f);
            Limb(Skin, 0.1f, new SKPoint(head.X - 0.03f, head.Y - 0.2f), new SKPoint(head.X - 0.01f, head.Y - 0.08f));
            Oval(Skin, head.X + 0.015f, head.Y, 0.11f, 0.13f);
            // The hair lies over the skin but a little back and up, so that a strip of face stays
            // free in front, where the eye is put.
            Oval(Hair, head.X - 0.035f, head.Y + 0.045f, 0.105f, 0.115f);
            Oval(Eye, head.X + 0.085f, head.Y + 0.012f, 0.011f, 0.017f);
            // One arm is enough from the side, as the other would be hidden behind the body.
            // Whoever leans has no case of their own and rests the hand like the calm one.
            SKPoint shoulder = new(-0.07f + lean, hip + 0.47f);
            (SKPoint elbow, SKPoint hand) = figure switch
            {
                Claps => (new SKPoint(0.02f, hip + 0.24f), new SKPoint(0.24f, hip + 0.4f + 0.05f * moment)),
                Cheers or WithScarf => (new SKPoint(0.1f, hip + 0.72f), new SKPoint(0.12f + 0.06f * moment, hip + 1.02f)),
                Photographs => (new SKPoint(0.08f, hip + 0.36f), new SKPoint(0.22f, hip + 0.64f)),
                Drinks => (new SKPoint(0.02f, hip + 0.26f), new SKPoint(0.2f, hip + (moment == 0 ? 0.36f : 0.56f))),
                _ => (new SKPoint(0, hip + 0.2f), new SKPoint(0.24f, hip + 0.1f)),
            };
            Limb(Shirt, 0.1f, shoulder, elbow);
            Limb(Skin, 0.075f, elbow, hand);
            if (figure == WithScarf)
            {
                DrawScarf(0.05f, 0.2f);
            }
        }

        private void Oval(SKColor color, float x, float y, float width, float height)
        {
            using SKPath path = new();
            // Width and height are measured from the middle, so a head of 0.105 by 0.135 ends up
            // 0.21 wide and 0.27 high.
            path.AddOval(SKRect.Create(x - width, y - height, width * 2, height * 2));
            Fill(path, color);
        }

        /// <summary>
        /// Draws a thick line through the points. Its round ends reach half the width beyond the
        /// first and last one, and at least one point must be given, since the first is read
        /// without a check.
        /// </summary>
        private void Limb(SKColor color, float width, params ReadOnlySpan<SKPoint> points)
        {
            using SKPath line = new();
            line.MoveTo(points[0]);
            foreach (SKPoint point in points[1..])
            {
                line.LineTo(point);
            }

            using SKPaint paint = new() { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
            using SKPath path = paint.GetFillPath(line) ?? new SKPath();
            // The stroke has been turned into an outline, so that Fill can shade limbs just like
            // solid shapes. If Skia yields no outline, an empty path is filled and nothing
            // appears.
            Fill(path, color);
        }

        /// <summary>The right side of everything lies in the shade.</summary>
        private void Fill(SKPath path, SKColor color)
        {
            using SKPaint paint = new() { IsAntialias = true, Color = color };
            canvas.DrawPath(path, paint);
            canvas.Save();
            // The shape is painted a second time, darker, and only to the right of x = 0.035. The
            // other edges lie well outside the cell and cut nothing. As the border is the same for
            // all shapes, the shade runs through the whole figure in one line.
            canvas.ClipRect(new SKRect(0.035f, -1, 2, 3));
            paint.Color = new SKColor(Dim(color.Red), Dim(color.Green), Dim(color.Blue));
            canvas.DrawPath(path, paint);
            canvas.Restore();
        }

        /// <summary>
        /// Scales by 196 / 255 and drops the fraction: 255 becomes 196, 165 becomes 126, and 0
        /// stays 0, so no channel gains a share it didn't have.
        /// </summary>
        private static byte Dim(byte channel) => (byte)(channel * Shaded / Lit);
    }
}
