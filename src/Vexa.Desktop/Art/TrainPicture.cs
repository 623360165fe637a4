using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>An event as a train in the week's station: a coach for each day it stays, and today's has its door open.</summary>
/// <param name="Head">What pulls it: "shunter", "express", "steam", "diesel", "handcar"; nothing for a train that goes on.</param>
/// <param name="From">The day of its first coach, 0 on Monday; below 0 when that was last week.</param>
/// <param name="To">The day on which it leaves.</param>
/// <param name="Today">0 on Monday.</param>
public sealed record TrainPicture(string? Head, int From, int To, int Today, Color First, Color Second) : Picture
{
    public const double DayWidth = 168;

    /// <summary>The rails lie there.</summary>
    public const double Ground = 96;

    /// <summary>A little of the days before and after is seen at either side.</summary>
    public const double Beside = 28;

    /// <summary>So far the rails go on for wide windows.</summary>
    public const double Beyond = 380;

    private const int DaysAWeek = 7;

    /// <summary>How many days fit there.</summary>
    private const int DaysBeyond = 3;

    private const float Gone = 0.4f;

    /// <summary>Of a train with two heads, the one that looks back.</summary>
    public Color? OtherHead { get; init; }

    public override Size Frame => new(DaysAWeek * DayWidth + 2 * (Beside + Beyond), 114);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture part = new("train.track", First, Second);
        canvas.ClipRect(new SKRect(0, -20, (float)Frame.Width, (float)Frame.Height));
        canvas.Translate((float)Beyond, 0);
        for (int day = -DaysBeyond; day < DaysAWeek + DaysBeyond; day++)
        {
            Put(canvas, pixels, part, day);
        }

        bool isGoods = Head == "shunter";
        string coach = isGoods ? "goods" : "coach";
        for (int day = Math.Max(-DaysBeyond, From); day <= Math.Min(DaysAWeek + DaysBeyond - 1, To); day++)
        {
            bool isHead = day == To && Head is not null;
            string car = Head == "diesel" && day == From ? "diesel.left" : isHead ? Head! : coach;
            ScenePicture painted = part with { Name = "train." + car, First = Head == "diesel" && isHead && OtherHead is { } other ? other : First };
            bool isOver = day < Today && !isGoods;
            using SKPaint pale = new() { Color = new SKColor(255, 255, 255, (byte)(255 * Gone)) };
            if (isOver)
            {
                canvas.SaveLayer(pale);
            }

            Put(canvas, pixels, painted, day);
            if (isOver)
            {
                canvas.Restore();
            }

            if (!isHead && car == coach && (isGoods ? day <= Today : day == Today))
            {
                Put(canvas, pixels, part with { Name = $"train.{car}.lit" }, day);
            }
        }
    }

    /// <summary>A car's picture reaches 8 below the rails; the rails themselves begin 2 above.</summary>
    private void Put(SKCanvas canvas, double pixels, ScenePicture car, int day)
    {
        double top = car.Name == "train.track" ? Ground - 2 : Ground + 8 - car.Frame.Height;
        DrawPart(canvas, pixels, car, (float)(Beside + day * DayWidth), (float)top);
    }
}
