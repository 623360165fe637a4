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

    /// <summary>The picture on its ground, and beside it what is said about it.</summary>
    public static Grid Beside(Control words, Control picture)
    {
        const double gap = 20;
        Grid.SetColumn(words, 1);
        return new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = gap, Children = { new PictureGround(picture), words } };
    }
}
