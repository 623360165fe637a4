/*
 * Fills one section of the album with its position, the collected legends out of all of them, and
 * their stickers. Show appends stickers without clearing, so it is meant for one call per cell.
 */
namespace Vexa.Desktop.Screens.League;

/// <summary>The legends of one position in the album.</summary>
public sealed partial class CollectionSectionLegendCell : GameControl
{
    public CollectionSectionLegendCell() => InitializeComponent();

    public void Show(string position, List<BasketballPlayer> legends, HashSet<string> collected)
    {
        Section.Text = position;
        Count.Text = Figures.OutOf(legends.Count(legend => collected.Contains(legend.UniqueId!)), legends.Count);
        Stickers.Children.AddRange(legends.Select(legend => new LegendSticker(legend, collected.Contains(legend.UniqueId!))));
    }
}
