using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Widgets;

/// <summary>A ringed pad on which somebody keeps notes: paper in both modes. One that fills more than a column has the class wide.</summary>
public sealed class NotePad : ContentControl
{
    public NotePad()
    {
        // What has a ground of its own, such as a row or a button, is a shade of the paper.
        Resources["s2"] = new ImmutableSolidColorBrush(Color.FromRgb(0xF1, 0xEB, 0xDF));
        Resources["s3"] = new ImmutableSolidColorBrush(Color.FromRgb(0xE5, 0xDE, 0xCF));
    }
}
