using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Widgets;

/// <summary>What lies behind a drawn thing in a dialog, so that it is seen in the colours of a dark team, too.</summary>
public sealed class PictureGround : Border
{
    public PictureGround(Control picture)
    {
        Child = picture;
        CornerRadius = new CornerRadius(8);
        Padding = new Thickness(10);
        VerticalAlignment = VerticalAlignment.Top;
        this[!BackgroundProperty] = new DynamicResourceExtension("s3");
    }
}
