namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The coach's team's place in one statistic; the bar is full for the first.</summary>
public sealed partial class TeamRankCell : GameControl
{
    public TeamRankCell() => InitializeComponent();

    public TeamRankCell(string label, int place, int teams)
        : this()
    {
        Label.Text = label;
        Place.Text = Figures.Place(place);
        Bar.UpdateBar(teams + 1 - place, 0, teams, animate: true);
    }
}
