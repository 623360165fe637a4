using Avalonia;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Shows a <see cref="TransactionRow"/>: the news lies on a shelf, and whoever came stands beside it.</summary>
public sealed partial class TransactionCell : GameControl
{
    /// <summary>Between the post and the first one.</summary>
    private const double Gap = 20;

    public TransactionCell() => InitializeComponent();

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Rung.RowMarginProperty && Shelf is not null)
        {
            PlaceShelf();
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        PlaceShelf();
    }

    private void PlaceShelf() => Shelf.Width = Math.Max(0, Rung.GetRowMargin(this).Right - Gap);
}
