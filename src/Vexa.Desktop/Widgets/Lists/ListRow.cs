using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// What one row of a list shows, copied from the career when the list was filled: it stays valid while a worker changes the career.
/// Every list shows such a record in the cell that belongs to it.
/// </summary>
public abstract record ListRow
{
    /// <summary>The player's own club or player.</summary>
    public bool IsOwn { get; init; }

    /// <summary>A line follows: after the last playoff place, after a round.</summary>
    public bool IsCut { get; init; }

    /// <summary>The player hasn't seen it yet.</summary>
    public bool IsNew { get; init; }

    /// <summary>Told to the player when he opens the row.</summary>
    public string? Hint { get; init; }

    /// <summary>False when the row only tells something: it doesn't react to the mouse.</summary>
    public virtual bool CanBeOpened => true;

    /// <summary>The cell for this row: the former one when it is of the right kind.</summary>
    internal abstract Control GetCell(Control? former);
}

/// <inheritdoc />
public abstract record ListRow<TCell> : ListRow where TCell : Control, new()
{
    internal sealed override Control GetCell(Control? former) => former as TCell ?? new TCell();
}
