namespace Vexa.Desktop.Screens.League;

/// <summary>The legends of one position in the album.</summary>
public sealed partial class CollectionSectionLegendCell : GameControl
{
    public CollectionSectionLegendCell() => InitializeComponent();

    public void SetInfo(string position, int totalPlayers, int unlockedPlayers) =>
        (Section.Text, Count.Text) = (position, Figures.OutOf(unlockedPlayers, totalPlayers));

    public void Show(string position, List<BasketballPlayer> legends, HashSet<string> collected)
    {
        SetInfo(position, legends.Count, legends.Count(legend => collected.Contains(legend.uniqueId!)));
        Stickers.Children.AddRange(legends.Select(legend => new LegendSticker(collected.Contains(legend.uniqueId!) ? legend : null)));
    }
}
