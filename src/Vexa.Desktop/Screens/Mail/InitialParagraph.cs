/*
 * Lays out a paragraph from three children: the large first letter, the text beside it and the
 * text below both. Measuring finds the room next to the letter, and Split lays the whole text out
 * at that width to see what the first three lines hold. Those go beside the letter and the rest
 * runs below at full width. Arranging then lines the letter up with the third line. Check a text
 * with Fits before constructing, since the constructor cuts off the first character unasked.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.TextFormatting;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The first paragraph of a story: its first letter is three lines high, and the text runs around it.</summary>
internal sealed class InitialParagraph : Panel
{
    private const int Lines = 3;
    private const double Gap = 10;

    /// <summary>Of Inter's capitals, as a share of the type's size.</summary>
    private const double CapitalHeight = 0.727;

    /// <summary>Fills the lines beside the letter.</summary>
    private const int ShortestText = 170;

    private readonly TextBlock initial;
    private readonly LinkableText beside;
    private readonly LinkableText below;
    private readonly string rest;
    /// <summary>
    /// No real width is negative, so the first measuring always splits.
    /// </summary>
    private double measuredWidth = -1;

    public InitialParagraph(string markup, double fontSize, double lineHeight)
    {
        rest = markup[1..].TrimStart();
        // The capital reaches from the top of the first line's capitals to the foot of the third
        // line: two line heights plus one ordinary capital. With type of 16 and lines of 24 that
        // is 48 / 0.727 + 16, about 82.
        initial = new TextBlock
        {
            Text = markup[..1],
            FontSize = (lineHeight * (Lines - 1)) / CapitalHeight + fontSize,
            FontWeight = Weights.Heavy,
            ClipToBounds = false,
        };
        initial[!TextBlock.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        beside = new LinkableText { FontSize = fontSize, LineHeight = lineHeight };
        below = new LinkableText { FontSize = fontSize, LineHeight = lineHeight };
        Children.AddRange([initial, beside, below]);
    }

    /// <summary>Only a plain letter can stand alone.</summary>
    public static bool Fits(string markup) => markup.Length > ShortestText && char.IsLetter(markup[0]);

    protected override Size MeasureOverride(Size availableSize)
    {
        double width = availableSize.Width;
        initial.Measure(Size.Infinity);
        double room = width - initial.DesiredSize.Width - Gap;
        // Where the text breaks depends on the width, so passes with an unchanged width keep the
        // split they have.
        if (width != measuredWidth)
        {
            measuredWidth = width;
            Split(room);
        }

        beside.Measure(new Size(room, double.PositiveInfinity));
        below.Measure(new Size(width, double.PositiveInfinity));
        // Counts at least three lines, so the letter has its height even beside a shorter text.
        return new Size(width, Math.Max(Lines * beside.LineHeight, beside.DesiredSize.Height) + below.DesiredSize.Height);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double left = initial.DesiredSize.Width + Gap;
        // Moves the letter by the difference of the two baselines, so it stands on the third line
        // whatever space its own font leaves above it.
        initial.Arrange(new Rect(new Point(0, GetBaseline(beside, Lines) - GetBaseline(initial, 1)), initial.DesiredSize));
        beside.Arrange(new Rect(left, 0, Math.Max(0, finalSize.Width - left), beside.DesiredSize.Height));
        below.Arrange(new Rect(0, beside.DesiredSize.Height, finalSize.Width, below.DesiredSize.Height));
        return finalSize;
    }

    /// <summary>How far below a text's top its letters stand in that line, or would stand if it had so many.</summary>
    private static double GetBaseline(TextBlock text, int line)
    {
        IReadOnlyList<TextLine> lines = text.TextLayout.TextLines;
        int last = Math.Min(line, lines.Count) - 1;
        return lines.Take(last).Sum(above => above.Height) + lines[last].Baseline + (line - 1 - last) * lines[last].Height;
    }

    private void Split(double room)
    {
        // The whole text has to stand here first, because only its layout tells how many
        // characters fit into three lines. Afterwards the markup is cut down to that part.
        beside.Markup = rest;
        beside.Measure(new Size(room, double.PositiveInfinity));
        IReadOnlyList<TextLine> lines = beside.TextLayout.TextLines;
        (string first, string second) = lines.Count <= Lines ? (rest, "") : RichText.Split(rest, lines.Take(Lines).Sum(line => line.Length));
        (beside.Markup, below.Markup) = (first.TrimEnd(), second);
        // Hidden when nothing is left over, so that it takes no height.
        below.IsVisible = second.Length > 0;
    }
}
