/*
 * Shows the course of a match's lead as bars above and below a middle line. SetGame reduces the
 * scoring log to one signed lead per entry, keeps the colours and breaks, and asks for a redraw.
 * Render then scales the stored leads to the current bounds and draws the grid, the bars, the
 * breaks and the middle line, each over the one before.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>Who led a match after every basket, and by how much: one team above the line, the other below it.</summary>
public sealed class LeadChart : Control
{
    /// <summary>A larger lead stays at the edge.</summary>
    private const int MostLead = 50;

    private const int LeastSpan = 10;
    private const int Step = 10;
    private const double LabelsWidth = 30;

    /// <summary>
    /// One number per entry of the log, positive when the upper team leads, and limited to 50
    /// either way.
    /// </summary>
    private readonly List<int> leads = [];
    private IReadOnlyList<int> breaks = [];
    /// <summary>
    /// The team colours are kept as given. Mark fits them to the theme during Render, so a theme
    /// change needs only a redraw.
    /// </summary>
    private Color upperColor;
    private Color lowerColor;

    public LeadChart()
    {
        ActualThemeVariantChanged += (_, _) => InvalidateVisual();
        // The last bar is half a unit wider than its slot and would stick out at the right.
        ClipToBounds = true;
    }

    /// <param name="listActions">The scoring log.</param>
    /// <param name="isHomeAbove">Whose leads stand above the line.</param>
    /// <param name="upper">The colour of that team in this match.</param>
    /// <param name="lower">The other one's.</param>
    /// <param name="breaks">The first entry of the log after each break.</param>
    public void SetGame(IReadOnlyList<GameAction> listActions, bool isHomeAbove, Color upper, Color lower, IReadOnlyList<int> breaks)
    {
        (upperColor, lowerColor, this.breaks) = (upper, lower, breaks);
        leads.Clear();
        int lead = 0;
        foreach (GameAction action in listActions)
        {
            lead += action.IsHomeTeam == isHomeAbove ? action.Points : -action.Points;
            // Only the stored copy is limited. The running lead goes on to 55 and back, so later
            // entries remain right.
            leads.Add(Math.Clamp(lead, -MostLead, MostLead));
        }

        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // An empty log would make Max throw, and without room beside the labels the bars would
        // have no width.
        if (leads.Count == 0 || Bounds.Width <= LabelsWidth)
        {
            return;
        }

        // Rounds the largest lead up to a full ten: 23 gives (23 + 9) / 10 × 10 = 30. Small leads
        // still get a span of 10.
        int span = Math.Max(LeastSpan, (leads.Max(Math.Abs) + Step - 1) / Step * Step);
        double middle = Bounds.Height / 2;
        // Leaves 10 units free above and below for the outermost labels. A height of 220 and a
        // span of 20 give 5 units per point.
        double unit = (middle - 10) / span;
        double width = (Bounds.Width - LabelsWidth) / leads.Count;
        DrawGrid(context, span, middle, unit);
        IBrush upper = Mark(upperColor);
        IBrush lower = Mark(lowerColor);
        for (int i = 0; i < leads.Count; i++)
        {
            double height = leads[i] * unit;
            // A rectangle starts at its top, so a positive bar begins above the middle and a
            // negative one at it. The extra half unit covers seams between neighbours.
            Rect bar = new(LabelsWidth + i * width, height > 0 ? middle - height : middle, width + 0.5, Math.Abs(height));
            context.FillRectangle(height > 0 ? upper : lower, bar);
        }

        Pen thin = new(Look.FindBrush(this, "t3"));
        // This is the left edge of the entry's bar, so the line falls between the last basket
        // before the break and the first after it.
        foreach (double x in breaks.Select(entry => LabelsWidth + entry * width))
        {
            context.DrawLine(thin, new Point(x, middle - span * unit), new Point(x, middle + span * unit));
        }

        context.DrawLine(new Pen(Look.FindBrush(this, "t3"), 1.5), new Point(LabelsWidth, middle), new Point(Bounds.Width, middle));
    }

    private void DrawGrid(DrawingContext context, int span, double middle, double unit)
    {
        Pen line = new(Look.FindBrush(this, "line"));
        // Integer division keeps the lines on multiples of the step and so includes zero: a span
        // of 30 has a step of 20 and lines at -20, 0 and 20.
        int step = span > 2 * Step ? 2 * Step : Step;
        for (int lead = -span / step * step; lead <= span; lead += step)
        {
            double y = middle - lead * unit;
            context.DrawLine(line, new Point(LabelsWidth, y), new Point(Bounds.Width, y));
            FormattedText label = new(
                Figures.Whole(Math.Abs(lead)), CultureInfo.CurrentCulture, FlowDirection.LeftToRight, new Typeface(GetValue(TextBlock.FontFamilyProperty)), 12, Look.FindBrush(this, "t3"));
            context.DrawText(label, new Point(LabelsWidth - 8 - label.Width, y - label.Height / 2));
        }
    }

    private SolidColorBrush Mark(Color team) => new(AccentColors.Of(team, ActualThemeVariant == Avalonia.Styling.ThemeVariant.Dark).Mark);
}
