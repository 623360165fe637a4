namespace Vexa.Desktop.Screens.Trades;

/// <summary>A shelf for which nobody has come yet.</summary>
/// <param name="Shelf">Counted from 0, the highest.</param>
public sealed record FreeShelfRow(int Shelf) : ListRow<FreeShelfCell>
{
    public override bool CanBeOpened => false;
}
