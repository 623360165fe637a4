using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.TextFormatting;

namespace Vexa.Desktop.Widgets;

/// <summary>Lines that end at the right edge. A plain text block leaves room there for the space at which a line was broken.</summary>
public sealed class RightText : TextBlock
{
    public RightText() => (TextAlignment, TextWrapping) = (TextAlignment.Right, TextWrapping.Wrap);

    protected override Type StyleKeyOverride => typeof(TextBlock);

    protected override void RenderTextLayout(DrawingContext context, Point origin)
    {
        foreach (TextLine line in TextLayout.TextLines)
        {
            line.Draw(context, origin + new Point(line.WidthIncludingTrailingWhitespace - line.Width, 0));
            origin += new Point(0, line.Height);
        }
    }
}
