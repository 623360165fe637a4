/*
 * Connects the view that displays one turn of the draft to its markup.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Shows a <see cref="DraftPickRow"/>.</summary>
public sealed partial class DraftPickCell : UserControl
{
    public DraftPickCell() => InitializeComponent();
}
