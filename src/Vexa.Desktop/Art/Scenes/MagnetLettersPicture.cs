/*
 * Draws a name as one centred row of letters, each painted twice: a shifted shadow first, then the
 * coloured letter over it. Frame and Draw measure the same letters with the same font, so the row
 * fits a frame that widens with the name. Colour, tilt and drop follow from a letter's place in
 * the name, so the same name looks the same at each drawing.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A name in letters that hang on a fridge, each a little crooked. A long name is smaller.</summary>
public sealed record MagnetLettersPicture(string Name) : Picture
{
    private const float LetterSize = 112;
    private const float Blank = 40;
    private const float Gap = 3;
    private const float Height = 150;
    private const float Baseline = 108;

    /// <summary>Room for shadows and for letters that lean.</summary>
    private const float Margin = 12;

    /// <summary>A short name doesn't get larger.</summary>
    private const float LeastWidth = 960;

    private static readonly SKColor Shadow = new(0x2E, 0x5A, 0x4E);
    private static readonly SKColor[] Colours = [new(0xC9, 0x42, 0x3A), new(0x2F, 0x68, 0xC0), new(0xE8, 0xA6, 0x1E), new(0x2F, 0x8F, 0x52), new(0x7A, 0x45, 0xC9)];
    /// <summary>
    /// Six turns and drops against five colours: the sixth letter is red again but turned by 2
    /// degrees, not -4.
    /// </summary>
    private static readonly float[] Turns = [-4, 3, -2, 5, -3, 2];
    private static readonly float[] Drops = [0, 5, -3, 3, -4, 2];

    public override Size Frame
    {
        get
        {
            using SKFont font = CreateFont();
            // Letters measuring 700 need 724 and get 960; letters measuring 1000 get 1024.
            return new Size(Math.Max(LeastWidth, Measure(font) + 2 * Margin), Height);
        }
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKFont font = CreateFont();
        using SKPaint paint = new() { IsAntialias = true };
        float x = ((float)Frame.Width - Measure(font)) / 2;
        int number = 0;
        foreach (string letter in ListLetters())
        {
            if (string.IsNullOrWhiteSpace(letter))
            {
                x += Blank;
                continue;
            }

            float width = font.MeasureText(letter);
            Write(x + 4, 5, Shadow);
            Write(x, 0, Colours[number % Colours.Length]);
            x += width + Gap;
            // Blanks skip this, so a space uses up no colour or tilt.
            number++;

            void Write(float left, float down, SKColor color)
            {
                paint.Color = color;
                canvas.Save();
                // With the origin on the baseline at the letter's middle, it turns about that
                // point and not about the canvas corner.
                canvas.Translate(left + width / 2, Baseline + down + Drops[number % Drops.Length]);
                canvas.RotateDegrees(Turns[number % Turns.Length]);
                canvas.DrawText(letter, 0, 0, SKTextAlign.Center, font, paint);
                canvas.Restore();
            }
        }
    }

    private static SKFont CreateFont() => new(Lettering.Heavy, LetterSize);

    /// <summary>
    /// Must add the same steps by which Draw moves x, or the row would leave the centre.
    /// </summary>
    private float Measure(SKFont font) => ListLetters().Sum(letter => string.IsNullOrWhiteSpace(letter) ? Blank : font.MeasureText(letter) + Gap);

    /// <summary>An accent stays with its letter.</summary>
    private IEnumerable<string> ListLetters()
    {
        System.Globalization.TextElementEnumerator letters = System.Globalization.StringInfo.GetTextElementEnumerator(Name);
        while (letters.MoveNext())
        {
            yield return letters.GetTextElement();
        }
    }
}
