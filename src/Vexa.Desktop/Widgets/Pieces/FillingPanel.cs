using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Takes the room that it gets, whatever its children would like, and puts them there itself.</summary>
public abstract class FillingPanel : Panel
{
    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control child in Children)
        {
            child.Measure(availableSize);
        }

        return default;
    }
}
