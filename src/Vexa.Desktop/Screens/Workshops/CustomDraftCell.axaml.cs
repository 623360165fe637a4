/*
 * Only loads its markup; the values come ready from the row.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Shows a <see cref="CustomDraftRow"/>.</summary>
public sealed partial class CustomDraftCell : UserControl
{
    public CustomDraftCell() => InitializeComponent();
}
