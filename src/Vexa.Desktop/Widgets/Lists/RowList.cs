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

    // A standings row is this high; where that is a little too much for all of them to be seen, they move closer.
    private const double StandingsRow = 43;
    private const double ClosestStandingsRow = 36;

    private double? closeRow;

    public RowList()
    {
        // The rows handle both themselves, for the selection.
        AddHandler(KeyDownEvent, OnRowKeyDown, handledEventsToo: true);
        AddHandler(PointerReleasedEvent, OnRowReleased, handledEventsToo: true);
    }

    public event EventHandler<RowOpenedEventArgs>? RowOpened
    {
        add => AddHandler(RowOpenedEvent, value);
        remove => RemoveHandler(RowOpenedEvent, value);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double share = Math.Floor(availableSize.Height / Math.Max(1, ItemCount));
        double? row = Classes.Contains("standings") && !Look.GetIsCompact(this) && share is >= ClosestStandingsRow and < StandingsRow ? share : null;
        if (row != closeRow)
        {
            closeRow = row;
            foreach (Control container in GetRealizedContainers())
            {
                SetHeight(container);
            }
        }

        return base.MeasureOverride(availableSize);
    }

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        SetHeight(container);
        if (item is ListRow row)
        {
            Look.SetIsOwn(container, row.IsOwn);
            Look.SetIsCut(container, row.IsCut);
            container.Classes.Set("new", row.IsNew);
            container.IsHitTestVisible = row.CanBeOpened;
        }
    }

    private void SetHeight(Control row)
    {
        if (closeRow is { } height)
        {
            row.MinHeight = height;
        }
        else
        {
            row.ClearValue(MinHeightProperty);
        }
    }

    private void OnRowKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key is Key.Enter or Key.Space && e.KeyModifiers == KeyModifiers.None && e.Source is ListBoxItem row)
        {
            Open(row);
            e.Handled = true;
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
