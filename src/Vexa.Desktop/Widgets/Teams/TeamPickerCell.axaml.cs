/*
 * Loads the markup that draws one team in the picker's list.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="TeamPickerRow"/>.</summary>
public sealed partial class TeamPickerCell : UserControl
{
    public TeamPickerCell() => InitializeComponent();
}
