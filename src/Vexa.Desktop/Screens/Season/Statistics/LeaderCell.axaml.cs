/*
 * Fills a card with a player, his team's look and one value that the caller has already formatted,
 * and raises Opened when the card is clicked, leaving it to the subscriber what to open.
 */
namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The league's first in one statistic, on his team's colour.</summary>
public sealed partial class LeaderCell : GameControl
{
    public LeaderCell()
    {
        InitializeComponent();
        Card.Click += (_, _) => Opened?.Invoke();
    }

    public LeaderCell(string label, BasketballPlayer player, BasketballTeam team, string value)
        : this()
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Portrait.Source = TeamUiUtils.GetPortrait(player, team, hasGround: false);
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(team);
        (Label.Text, PlayerName.Text, TeamName.Text, Value.Text) = (label, player.Name, team.Name, value);
    }

    public event Action? Opened;
}
