/*
 * Loads the markup that lays out one trophy in the list.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Shows a <see cref="SouvenirRow"/>.</summary>
public sealed partial class SouvenirCell : UserControl
{
    public SouvenirCell() => InitializeComponent();
}
