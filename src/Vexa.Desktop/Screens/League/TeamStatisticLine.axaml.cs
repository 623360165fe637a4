namespace Vexa.Desktop.Screens.League;

/// <summary>What a team does in one statistic, and which place in the league that is. The first place fills the bar.</summary>
public sealed partial class TeamStatisticLine : GameControl
{
    public TeamStatisticLine() => InitializeComponent();

    public TeamStatisticLine(string label, string figure, int place, int teams)
        : this()
    {
        (Label.Text, Figure.Text, Place.Text) = (label, figure, Figures.Place(place));
        Bar.Ratio = (teams - place + 1) / (double)teams;
    }
}
