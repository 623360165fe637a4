/*
 * Draws a season as a horizontal bar with dots, names and day numbers, from the dates, the current
 * day and the season's length that Show stores. Show only stores them and asks for a repaint;
 * Render then turns days into pixels through ToX and paints from back to front: bars, dots,
 * today's stroke, labels. Labels are placed one after another, the next date first, and each one
 * drawn reserves its span against those that follow. Names and days keep separate lists of spans,
 * so a name that finds no room does not cost the date its day.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// The season as a line: what lies behind is filled, today is a stroke, the coming dates are rings with their day above and their name below.
/// A name may give way to the one before it; when it would lose its date it is left out, the next date's never. Its day stays.
/// </summary>
public sealed class SeasonTimeline : Control
{
    public static readonly StyledProperty<IBrush?> DoneProperty = AvaloniaProperty.Register<SeasonTimeline, IBrush?>(nameof(Done));
    public static readonly StyledProperty<IBrush?> AheadProperty = AvaloniaProperty.Register<SeasonTimeline, IBrush?>(nameof(Ahead));
    public static readonly StyledProperty<IBrush?> GroundProperty = AvaloniaProperty.Register<SeasonTimeline, IBrush?>(nameof(Ground));
    public static readonly StyledProperty<IBrush?> QuietProperty = AvaloniaProperty.Register<SeasonTimeline, IBrush?>(nameof(Quiet));
    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<SeasonTimeline>();
    public static readonly StyledProperty<FontFamily> FontFamilyProperty = TextElement.FontFamilyProperty.AddOwner<SeasonTimeline>();

    private const double LineY = 33;
    private const double LineHeight = 6;
    private const double DotRadius = 8;
    private const double RingWidth = 3;
    private const double MarkHeight = 26;
    private const double FontSize = 12.5;
    private const double NameY = 48;
    private const double LeastGap = 8;
    private const double LeastDayGap = 4;

    private IReadOnlyList<Date> dates = [];
    private double today;
    /// <summary>
    /// ToX divides by it, so it starts at 1 and Show never lets it fall below.
    /// </summary>
    private double length = 1;

    static SeasonTimeline()
    {
        // A brush that changes repaints the control only because it is registered here.
        AffectsRender<SeasonTimeline>(DoneProperty, AheadProperty, GroundProperty, QuietProperty, ForegroundProperty);
        HeightProperty.OverrideDefaultValue<SeasonTimeline>(66);
        MinWidthProperty.OverrideDefaultValue<SeasonTimeline>(240);
    }

    public IBrush? Done
    {
        get => GetValue(DoneProperty);
        set => SetValue(DoneProperty, value);
    }

    public IBrush? Ahead
    {
        get => GetValue(AheadProperty);
        set => SetValue(AheadProperty, value);
    }

    public IBrush? Ground
    {
        get => GetValue(GroundProperty);
        set => SetValue(GroundProperty, value);
    }

    public IBrush? Quiet
    {
        get => GetValue(QuietProperty);
        set => SetValue(QuietProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    /// <param name="currentDay">Counted from 1, like the days of the dates.</param>
    public void Show(IReadOnlyList<Date> seasonDates, int currentDay, int days)
    {
        dates = seasonDates;
        today = currentDay;
        length = Math.Max(1, days);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        double end = ToX(today);
        DrawBar(context, Ahead, 0, Bounds.Width);
        DrawBar(context, Done, 0, end);
        // Takes the first match in list order, so the dates must come sorted by day. A date that
        // falls today still counts as next, and when all have passed the last one takes its place.
        // With days 10, 40 and 80, today 40 gives 40 and today 90 gives 80; an empty list gives
        // null.
        Date? next = dates.FirstOrDefault(date => date.Day >= today) ?? dates.LastOrDefault();
        foreach (Date date in dates)
        {
            DrawDot(context, date, date == next);
        }

        // The stroke is 3 wide, so it starts 1.5 to the left of today. It comes after the dots, or
        // a date that falls today would cover it.
        context.DrawRectangle(Foreground, null, new Rect(end - 1.5, LineY - MarkHeight / 2, 3, MarkHeight), 1.5, 1.5);
        List<(double From, double To)> taken = [];
        List<(double From, double To)> takenDays = [];
        // True sorts last, so the descending order puts the next date first, while the sort keeps
        // the others in list order. It therefore meets empty lists and loses its place to no
        // neighbour. The second condition keeps the last date labelled once all have passed.
        foreach (Date date in dates.Where(date => date.Day >= today || date == next).OrderByDescending(date => date == next))
        {
            DrawName(context, date, date == next, taken);
            DrawDay(context, date, takenDays);
        }
    }

    /// <summary>The line leaves room for half a name behind its last date.</summary>
    private double ToX(double day) => Math.Clamp(day / length, 0, 1) * (Bounds.Width - 36);

    private static void DrawBar(DrawingContext context, IBrush? brush, double from, double to) =>
        context.DrawRectangle(brush, null, new Rect(from, LineY - LineHeight / 2, Math.Max(0, to - from), LineHeight), LineHeight / 2, LineHeight / 2);

    private void DrawDot(DrawingContext context, Date date, bool isNext)
    {
        Point center = new(ToX(date.Day), LineY);
        if (date.Day < today && !isNext)
        {
            context.DrawEllipse(Done, null, center, DotRadius, DotRadius);
        }
        else
        {
            // The pen straddles the edge of the ellipse, so the radius gives up half the ring: 8 -
            // 1.5 = 6.5, and the ring's outer edge is again 8 from the centre, like a filled dot.
            context.DrawEllipse(Ground, new Pen(isNext ? Foreground : Quiet, RingWidth), center, DotRadius - RingWidth / 2, DotRadius - RingWidth / 2);
        }
    }

    private void DrawName(DrawingContext context, Date date, bool isNext, List<(double From, double To)> taken)
    {
        FormattedText name = Text(date.Name, isNext ? FontWeight.Bold : FontWeight.Normal, isNext ? Foreground : Quiet);
        double x = ToX(date.Day);
        // The inner maximum is for a name wider than the control: Math.Clamp throws when its upper
        // bound lies below its lower one.
        double centered = Math.Clamp(x - name.Width / 2, 0, Math.Max(0, Bounds.Width - name.Width));
        // Pushes the name to the right of the names that begin before its date. For a date at 100
        // and a name 60 wide, centred means 70; a name ending at 80 moves it to 88, which is still
        // drawn. One ending at 95 would move it to 103, past its own date, and it is left out.
        double besideOthers = taken.Where(other => other.From < x).Select(other => other.To + LeastGap).DefaultIfEmpty(centered).Max();
        double from = Math.Max(centered, besideOthers);
        double to = from + name.Width;
        // Names to the right are checked only here, as the push above looks at those on the left.
        // A name that fails reserves nothing, so its room stays free for later ones.
        if (from <= x && to <= Bounds.Width && taken.TrueForAll(other => from >= other.To + LeastGap || to <= other.From - LeastGap))
        {
            taken.Add((from, to));
            context.DrawText(name, new Point(from, NameY));
        }
    }

    private void DrawDay(DrawingContext context, Date date, List<(double From, double To)> taken)
    {
        FormattedText day = Text(Figures.Whole(date.Day), FontWeight.Normal, Quiet);
        double from = ToX(date.Day) - day.Width / 2;
        double to = from + day.Width;
        // A day is never moved aside, since it has to stand above its dot; too close to one
        // already drawn, it is left out.
        if (taken.TrueForAll(other => from >= other.To + LeastDayGap || to <= other.From - LeastDayGap))
        {
            taken.Add((from, to));
            context.DrawText(day, new Point(from, 0));
        }
    }

    private FormattedText Text(string text, FontWeight weight, IBrush? brush) =>
        new(text, CultureInfo.CurrentCulture, FlowDirection.LeftToRight, new Typeface(GetValue(FontFamilyProperty), FontStyle.Normal, weight), FontSize, brush);

    /// <summary>A date of the season, its day counted from 1.</summary>
    public sealed record Date(int Day, string Name);
}
