using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// A list of <see cref="ListRow"/> records, however long. A click, Enter or the space bar opens a row. Classes for the height of its
/// rows: standings, portraits; else they are 34 high.
/// </summary>
public class RowList : ListBox
{
    public static readonly RoutedEvent<RowOpenedEventArgs> RowOpenedEvent =
        RoutedEvent.Register<RowList, RowOpenedEventArgs>(nameof(RowOpened), RoutingStrategies.Bubble);

    public static readonly StyledProperty<double> RowHeightProperty = AvaloniaProperty.Register<RowList, double>(nameof(RowHeight), 34);

    public static readonly StyledProperty<double> ClosestRowHeightProperty =
        AvaloniaProperty.Register<RowList, double>(nameof(ClosestRowHeight), double.PositiveInfinity);

    public static readonly StyledProperty<bool> FillsPlaceProperty = AvaloniaProperty.Register<RowList, bool>(nameof(FillsPlace));

    /// <summary>So many times their height, rows that could all be seen still look like one table.</summary>
    private const double Airy = 1.4;

    private double height;

    static RowList() => AffectsMeasure<RowList>(RowHeightProperty, ClosestRowHeightProperty, FillsPlaceProperty);

    public RowList()
    {
        // The rows handle the end of a press themselves, for the selection. What the frame has kept away doesn't come this far.
        AddHandler(PointerReleasedEvent, OnRowReleased, RoutingStrategies.Tunnel);
    }

    public double RowHeight
    {
        get => GetValue(RowHeightProperty);
        set => SetValue(RowHeightProperty, value);
    }

    /// <summary>Where all rows can be seen at once when they move a little closer, they do, down to this height.</summary>
    public double ClosestRowHeight
    {
        get => GetValue(ClosestRowHeightProperty);
        set => SetValue(ClosestRowHeightProperty, value);
    }

    /// <summary>The rows are as much higher than their height as it takes for the last one that is seen to end with the place.</summary>
    public bool FillsPlace
    {
        get => GetValue(FillsPlaceProperty);
        set => SetValue(FillsPlaceProperty, value);
    }

    public event EventHandler<RowOpenedEventArgs>? RowOpened
    {
        add => AddHandler(RowOpenedEvent, value);
        remove => RemoveHandler(RowOpenedEvent, value);
    }

    /// <summary>The key that selects a row opens it, too.</summary>
    public override bool UpdateSelectionFromEvent(Control container, RoutedEventArgs eventArgs)
    {
        bool isSelected = base.UpdateSelectionFromEvent(container, eventArgs);
        if (isSelected && eventArgs is KeyEventArgs { KeyModifiers: KeyModifiers.None })
        {
            Open(container);
        }

        return isSelected;
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double share = Math.Floor(availableSize.Height / Math.Max(1, ItemCount));
        bool fillsPlace = FillsPlace && !double.IsInfinity(availableSize.Height);
        double wanted = share >= ClosestRowHeight
            ? Math.Min(share, fillsPlace ? RowHeight * Airy : RowHeight)
            : fillsPlace ? WholeRows.Share(availableSize.Height, RowHeight, ItemCount) : RowHeight;
        if (wanted != height)
        {
            height = wanted;
            foreach (Control container in GetRealizedContainers())
            {
                container.MinHeight = height;
            }
        }

        return base.MeasureOverride(availableSize);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        base.ArrangeOverride(WholeRows.Fit(this, finalSize));
        return finalSize;
    }

    protected override Control CreateContainerForItemOverride(object? item, int index, object? recycleKey) => new RowContainer();

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        container.MinHeight = height;
        if (item is ListRow row)
        {
            Look.SetIsOwn(container, row.IsOwn);
            Look.SetIsCut(container, row.IsCut);
            container.Classes.Set("new", row.IsNew);
            container.IsHitTestVisible = row.CanBeOpened;
        }
    }

    private void OnRowReleased(object? sender, PointerReleasedEventArgs e)
    {
        if (e.InitialPressMouseButton == MouseButton.Left && GetContainerFromEventSource(e.Source) is { IsPointerOver: true } row)
        {
            Open(row);
        }
    }

    private void Open(Control row)
    {
        if (ItemFromContainer(row) is { } item)
        {
            if (item is ListRow { Hint: { Length: > 0 } hint })
            {
                ToastService.Instance.Toast(hint);
            }

            RaiseEvent(new RowOpenedEventArgs(RowOpenedEvent, item));
        }
    }
}
