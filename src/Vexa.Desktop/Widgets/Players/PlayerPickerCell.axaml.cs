/*
 * Only loads its markup; PlayerPickerRow names it as its cell type.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="PlayerPickerRow"/>.</summary>
public sealed partial class PlayerPickerCell : UserControl
{
    public PlayerPickerCell() => InitializeComponent();
}
