/*
 * Fills an empty shelf with the things listed under the row's shelf number, each time it gets a
 * new row.
 */
namespace Vexa.Desktop.Screens.Trades;

/// <summary>Shows a <see cref="FreeShelfRow"/>.</summary>
public sealed partial class FreeShelfCell : GameControl
{
    public FreeShelfCell() => InitializeComponent();

    protected override void OnDataContextChanged(EventArgs e)
    {
        base.OnDataContextChanged(e);
        if (DataContext is FreeShelfRow row)
        {
            Things.Show(LostThing.ListOn(row.Shelf));
        }
    }
}
