/*
 * Hangs numbered pennants on one or two drawn ropes and puts a caption below. Show is the only way
 * in: it empties the canvas and builds it anew, so it can be called again whenever the count or
 * the colour changes. MakePennant builds each pennant at full size and leaves the shrinking to a
 * render transform, while Show scales the positions to match.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Transformation;
using Path = Avalonia.Controls.Shapes.Path;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>The titles of a university on ropes along its wall: a pennant each, and the last one says how many more there were.</summary>
public sealed class PennantRope : Canvas
{
    private const int PerRope = 4;
    private const int Most = 2 * PerRope;
    private const double Step = 128;

    /// <summary>
    /// Inside this class the name means this size and not the Pennant control; the pennants here
    /// are pictures.
    /// </summary>
    private static readonly Size Pennant = new(122, 75);

    public void Show(int titles, Color color)
    {
        Children.Clear();
        // Carries the whole count, which the pennants alone don't spell out once the last one sums
        // up the rest.
        AutomationProperties.SetName(this, Figures.Whole(titles));
        int ropes = titles > PerRope ? 2 : 1;
        double scale = ropes == 1 ? 1 : 0.82;
        for (int rope = 0; rope < ropes; rope++)
        {
            double top = 66 + rope * 76;
            Children.Add(new Path
            {
                Data = Geometry.Parse(FormattableString.Invariant($"M24 {top}Q{280 * scale} {top + 26} {556 * scale} {top}")),
                Stroke = new SolidColorBrush(Tones.Print),
                StrokeThickness = 3,
            });
            // With 0 titles nothing is hung and the rope stays bare; with 5 the second rope gets
            // min(5 - 4, 4) = 1.
            for (int i = 0; i < Math.Min(titles - rope * PerRope, PerRope); i++)
            {
                int number = rope * PerRope + i + 1;
                // The eighth pennant counts itself among the rest: 11 titles give 1 to 7 and then
                // "+4".
                string text = number == Most && titles > Most ? $"+{titles - Most + 1}" : number.ToString(CultureInfo.CurrentCulture);
                Control pennant = MakePennant(text, color, scale);
                SetLeft(pennant, (44 + i * Step) * scale);
                // The two in the middle hang 6 lower, as the rope sags there.
                SetTop(pennant, top + 10 + (i is 1 or 2 ? 6 : 0));
                Children.Add(pennant);
            }
        }

        TextBlock caption = new()
        {
            Text = TranslationService.Instance.GetString(titles == 0 ? "university_no_titles" : "university_champion_titles"),
            Foreground = Brushes.White,
            FontWeight = FontWeight.SemiBold,
        };
        SetLeft(caption, 44);
        SetTop(caption, titles == 0 ? 96 : ropes == 1 ? 172 : 221);
        Children.Add(caption);
    }

    private static Panel MakePennant(string text, Color color, double scale) => new()
    {
        Width = Pennant.Width,
        Height = Pennant.Height,
        RenderTransformOrigin = RelativePoint.TopLeft,
        RenderTransform = TransformOperations.Parse(FormattableString.Invariant($"scale({scale}) rotate(3deg)")),
        Children =
        {
            new PictureView { Source = new ScenePicture("campus.pennant", color, Tones.Gold) },
            new TextBlock
            {
                Text = text,
                Width = 64,
                Margin = new Thickness(14, 16, 0, 0),
                FontSize = 28,
                FontWeight = Weights.Heavy,
                TextAlignment = TextAlignment.Center,
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
                Foreground = new SolidColorBrush(Tones.WriteOn(color)),
            },
        },
    };
}
