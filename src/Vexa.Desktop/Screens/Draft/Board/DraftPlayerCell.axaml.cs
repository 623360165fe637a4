/*
 * Connects the view that displays one prospect to its markup.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Shows a <see cref="DraftPlayerRow"/>.</summary>
public sealed partial class DraftPlayerCell : UserControl
{
    public DraftPlayerCell() => InitializeComponent();
}
