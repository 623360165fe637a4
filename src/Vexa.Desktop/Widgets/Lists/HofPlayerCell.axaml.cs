/*
 * Turns a click on its button into the bubbling RowOpenedEvent, carrying the data context as the
 * item.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="HofPlayer"/>.</summary>
public sealed partial class HofPlayerCell : GameControl
{
    public HofPlayerCell()
    {
        InitializeComponent();
        PlayerButton.Click += (_, _) => RaiseEvent(new RowOpenedEventArgs(RowList.RowOpenedEvent, DataContext!));
    }
}
