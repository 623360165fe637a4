/*
 * Shows what is left of a run's life as a lying candle with a sentence beside it. Show limits the
 * three numbers, hands them to the inner Stick, asks it to redraw and writes the sentence. Stick
 * turns them into lengths on one scale: a dotted outline for the full life, wax for what is left,
 * and a coloured end for what a defeat would cost.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>A dungeon run's life as a candle that lies on its side. What a defeat would melt if the match ended now is coloured.</summary>
public sealed class CandleBar : DockPanel
{
    private readonly Stick stick = new() { Height = 40, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock words = new() { Classes = { "body", "strong" }, VerticalAlignment = VerticalAlignment.Center };

    public CandleBar()
    {
        (HorizontalSpacing, Margin) = (16, new Thickness(16, 0));
        // The words come first because a DockPanel gives its last child the remaining room, and
        // that has to be the stick.
        SetDock(words, Dock.Right);
        Children.AddRange([words, stick]);
    }

    /// <summary>
    /// Styles are matched by this type, so the bar is styled as a plain DockPanel.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(DockPanel);

    /// <param name="life">What is left.</param>
    /// <param name="most">What the run began with.</param>
    /// <param name="cost">What a defeat by the present score takes away; 0 for who doesn't trail.</param>
    public void Show(int life, int most, int cost)
    {
        (stick.Life, stick.Most, stick.Cost) = (life, Math.Max(most, life), Math.Min(cost, life));
        // The stick's properties are plain ones and cause no redraw. They are limited beforehand:
        // the outline is never shorter than the wax, and the cost never exceeds the life.
        stick.InvalidateVisual();
        // The sentence names the limited cost: with a life of 3 and a cost of 5 it says -3.
        words.Text = cost > 0
            ? TranslationService.Instance.GetString("mp_dungeon_if_now", Figures.Signed(-stick.Cost))
            : TranslationService.Instance.GetString("mp_dungeon_if_now_none");
        // Bound as a dynamic resource, so that the colour follows a change of theme without
        // another call of Show.
        words[!TextBlock.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension(cost > 0 ? "low" : "t2");
    }

    private sealed class Stick : Control
    {
        private const double Thickness = 24;
        private const double FlameRoom = 26;

        private static readonly IBrush Wax = new SolidColorBrush(Tones.Paper);
        private static readonly IBrush Shade = new SolidColorBrush(Color.FromArgb(60, 0x0A, 0x0C, 0x12));
        private static readonly IBrush Burning = new SolidColorBrush(Color.FromRgb(0xFF, 0x7A, 0x59));
        private static readonly IBrush Light = new SolidColorBrush(Color.FromRgb(0xFF, 0xD9, 0x8A));
        private static readonly IBrush Ink = new SolidColorBrush(Tones.Print);
        private static readonly Geometry Flame = Geometry.Parse("M0 -36Q13 -18 7 -7Q0 -1 -7 -7Q-13 -18 0 -36Z");
        private static readonly Geometry Core = Geometry.Parse("M0 -24Q7 -14 4 -7Q0 -4 -4 -7Q-7 -14 0 -24Z");

        public int Life { get; set; }

        /// <summary>
        /// Begins at 1 because Render divides by it, perhaps before the first Show.
        /// </summary>
        public int Most { get; set; } = 1;

        public int Cost { get; set; }

        public override void Render(DrawingContext context)
        {
            // The width of one point of life, after room for the flame is set aside. At a width of
            // 426 and a most of 100 it is 4, so a life of 75 makes 300 of wax.
            double unit = (Bounds.Width - FlameRoom) / Most, top = Bounds.Height - Thickness - 2;
            Rect whole = new(1, top, Most * unit, Thickness), wax = whole.WithWidth(Life * unit);
            context.DrawRectangle(null, new Pen(Look.FindBrush(this, "t3"), 1.5, new DashStyle([1, 4], 0)), whole, 5, 5);
            context.DrawRectangle(Wax, null, wax, 5, 5);
            // Lies on the right end of the wax, where the candle burns: with a unit of 4, a cost
            // of 20 covers the last 80.
            context.DrawRectangle(Burning, null, new Rect(wax.Right - Cost * unit, top, Cost * unit, Thickness), 4, 4);
            // Comes after both colours so that it darkens the lower part of each alike.
            context.FillRectangle(Shade, new Rect(wax.X, top + Thickness * 0.6, wax.Width, Thickness * 0.4), 4);
            FormattedText figure = new(Figures.Whole(Life), System.Globalization.CultureInfo.CurrentCulture, FlowDirection.LeftToRight, new Typeface(TextElementFont(), weight: FontWeight.Bold), 15, Ink);
            // The figure is left out unless the uncoloured wax holds it with 8 to spare on either
            // side.
            if (wax.Width - Cost * unit > figure.Width + 16)
            {
                context.DrawText(figure, new Point(wax.X + 8, top + (Thickness - figure.Height) / 2));
            }

            // The flame's outline is written around its own foot, so the origin moves to just
            // beyond the end of the wax. Disposing of the transform restores it.
            using (context.PushTransform(Matrix.CreateTranslation(wax.Right + 11, top + Thickness / 2 + 8)))
            {
                context.DrawGeometry(Burning, null, Flame);
                context.DrawGeometry(Light, null, Core);
            }
        }

        private FontFamily TextElementFont() => Avalonia.Controls.Documents.TextElement.GetFontFamily(this);
    }
}
