/*
 * Draws one note as a tilted sheet of paper that works as a button. The constructor copies title
 * and text into its text blocks, so a changed note needs a new cell. A click only runs the action
 * handed in, and the caller decides what opening means.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;
using Material.Icons;

namespace Vexa.Desktop.Screens.More;

/// <summary>A note on its piece of paper, held by a pin. No two hang quite alike.</summary>
public sealed class NoteCell : Button
{
    private static readonly IBrush Paper = new ImmutableSolidColorBrush(Tones.Paper);
    private static readonly IBrush Ink = new ImmutableSolidColorBrush(Tones.Print);
    /// <summary>
    /// Degrees, taken in turn by place on the board.
    /// </summary>
    private static readonly double[] Angles = [-1.4, 0.8, -0.5, 1.5, -0.9];

    public NoteCell(PlayerNote note, int place, Action open)
    {
        (Width, Height, Padding, CornerRadius) = (256, 216, new Thickness(18, 12, 18, 14), new CornerRadius(3));
        (Background, Foreground) = (Paper, Ink);
        (HorizontalContentAlignment, VerticalContentAlignment) = (HorizontalAlignment.Stretch, VerticalAlignment.Stretch);
        // The remainder repeats the tilts after the fifth note: place 7 gives 7 % 5 = 2, so -0.5
        // degrees. The place must not be negative.
        RenderTransform = new RotateTransform(Angles[place % Angles.Length]);
        AutomationProperties.SetName(this, note.Title);
        Icon pin = new() { Kind = MaterialIconKind.Pin, Size = 20, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 0, 0, 8) };
        // The colour is looked up where the pin hangs, inside the light scope below, so it suits
        // the paper in a dark theme too.
        pin[!ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("fill");
        Content = new StackPanel
        {
            Height = Height - Padding.Top - Padding.Bottom,
            Children =
            {
                new ThemeVariantScope { RequestedThemeVariant = ThemeVariant.Light, Child = pin },
                new TextBlock { Text = note.Title, Classes = { "panel-title" }, TextTrimming = TextTrimming.CharacterEllipsis },
                new TextBlock { Text = note.Note, Classes = { "body" }, FontWeight = FontWeight.Normal, MaxLines = 6, TextTrimming = TextTrimming.CharacterEllipsis, Margin = new Thickness(0, 4, 0, 0) },
            },
        };
        Click += (_, _) => open();
    }

    /// <summary>
    /// Styles are matched by this type. Without it the templates written for Button would not apply
    /// to the derived class.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
