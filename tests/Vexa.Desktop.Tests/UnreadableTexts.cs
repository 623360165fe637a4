using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Media.TextFormatting;
using Avalonia.Platform;
using Avalonia.Styling;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>Texts that have nearly the colour of what is drawn behind them: in light mode, and in dark mode with a black club.</summary>
public static class UnreadableTexts
{
    /// <summary>By WCAG's formula. What nobody could read had up to 1.5, the quietest of the other texts has 2.9.</summary>
    private const double LeastContrast = 2.5;

    /// <summary>The heaviest letters cover half of their line: of the rest, most has to stand out from them.</summary>
    private const double LeastGround = 0.4;

    /// <summary>Every second pixel of every second line tells as much as all.</summary>
    private const int Step = 2;

    /// <summary>A drawn place that ends too soon shows the page's own ground here.</summary>
    private const double HighWindow = 1200;

    /// <summary>What a page still waits for, such as a picture, may be the ground of its texts.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private static readonly Color Black = Color.FromRgb(0x16, 0x18, 0x1D);

    /// <summary>On the open dialog, or else on the screen.</summary>
    public static List<string> Find(ScreenRun run)
    {
        (ThemeVariant? mode, double height) = (run.Window.RequestedThemeVariant, run.Window.Height);
        (run.Window.RequestedThemeVariant, run.Window.Height) = (ThemeVariant.Light, HighWindow);
        List<string> found = FindAtRest(run);
        (run.Window.RequestedThemeVariant, run.Window.Height) = (ThemeVariant.Dark, height);
        Theme.Look.SetTeamColor(run.Window, Black);
        found.AddRange(FindAtRest(run));
        run.Window.RequestedThemeVariant = mode;
        Theme.Look.SetTeamColor(run.Window, null);
        return found;
    }

    private static List<string> FindAtRest(ScreenRun run)
    {
        DateTime end = DateTime.Now + Patience;
        List<string> found;
        do
        {
            ScreenRun.HearStudio();
            run.Settle();
            found = FindNow(run.Window);
        }
        while (found.Count > 0 && DateTime.Now < end);

        return found;
    }

    private static List<string> FindNow(Window window)
    {
        ToastService.Instance.Place!.Children.Clear();
        using WriteableBitmap picture = window.CaptureRenderedFrame()!;
        using ILockedFramebuffer pixels = picture.Lock();
        Visual place = (Visual?)DialogLayer.Instance.Top ?? ScreenManager.Instance.CurrentScreen!;
        List<string> found = [];
        foreach (TextBlock text in place.GetVisualDescendants().OfType<TextBlock>().Where(IsMeantToBeRead))
        {
            Matrix toWindow = text.TransformToVisual(window)!.Value;
            Rect seen = FindSeen(text, window);
            double opacity = GetOpacity(text);
            Point start = new(text.Padding.Left, text.Padding.Top);
            foreach (TextLine line in text.TextLayout.TextLines)
            {
                foreach (TextRunBounds run in line.GetTextBounds(line.FirstTextSourceIndex, line.Length).SelectMany(bounds => bounds.TextRunBounds))
                {
                    if (run.TextRun.Properties?.ForegroundBrush is ISolidColorBrush ink
                        && !IsReadable(ink.Color, opacity * ink.Opacity * ink.Color.A / byte.MaxValue, CountColors(pixels, run.Rectangle.Translate(start), toWindow, seen)))
                    {
                        found.Add($"\"{run.TextRun.Text}\" in {ink.Color}, {window.ActualThemeVariant}");
                    }
                }

                start += new Point(0, line.Height);
            }
        }

        return found;
    }

    /// <summary>The letters on a roof have a side, which is a text behind the text.</summary>
    private static bool IsMeantToBeRead(TextBlock text) =>
        text.IsEffectivelyVisible && text.IsEffectivelyEnabled && GetOpacity(text) > 0 && !text.Classes.Contains("side");

    private static double GetOpacity(Visual part) => part.GetSelfAndVisualAncestors().Aggregate(1.0, (opacity, around) => opacity * around.Opacity);

    private static Rect FindSeen(Visual part, Visual window) => part.GetVisualAncestors().Where(around => around.ClipToBounds)
        .Aggregate(new Rect(window.Bounds.Size), (seen, around) => seen.Intersect(new Rect(around.Bounds.Size).TransformToAABB(around.TransformToVisual(window)!.Value)));

    private static Dictionary<Color, int> CountColors(ILockedFramebuffer pixels, Rect place, Matrix toWindow, Rect seen)
    {
        Dictionary<Color, int> counts = [];
        for (double y = place.Top; y < place.Bottom; y += Step)
        {
            for (double x = place.Left; x < place.Right; x += Step)
            {
                Point point = new Point(x, y).Transform(toWindow);
                if (seen.ContainsExclusive(point))
                {
                    int pixel = Marshal.ReadInt32(pixels.Address, (int)point.Y * pixels.RowBytes + (int)point.X * sizeof(int));
                    CollectionsMarshal.GetValueRefOrAddDefault(counts, Color.FromRgb((byte)pixel, (byte)(pixel >> 8), (byte)(pixel >> 16)), out _)++;
                }
            }
        }

        return counts;
    }

    private static bool IsReadable(Color ink, double opacity, Dictionary<Color, int> colors)
    {
        int ground = colors.Where(color => AccentColors.Contrast(Mix(color.Key), color.Key) >= LeastContrast).Sum(color => color.Value);
        return ground >= LeastGround * colors.Values.Sum();

        Color Mix(Color behind) => Color.FromRgb(MixChannel(ink.R, behind.R), MixChannel(ink.G, behind.G), MixChannel(ink.B, behind.B));

        byte MixChannel(byte front, byte behind) => (byte)(behind + (front - behind) * opacity);
    }
}
