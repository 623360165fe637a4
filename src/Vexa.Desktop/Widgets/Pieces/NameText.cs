using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A name that may be cut short when room is scarce; the tooltip then has all of it.</summary>
public sealed class NameText : TextBlock
{
    public NameText() => TextTrimming = TextTrimming.CharacterEllipsis;

    protected override Type StyleKeyOverride => typeof(TextBlock);

    protected override void OnPointerEntered(PointerEventArgs e)
    {
        base.OnPointerEntered(e);
        ToolTip.SetTip(this, TextLayout.TextLines.Any(line => line.HasCollapsed) ? Text : null);
    }
}
