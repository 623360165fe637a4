using Avalonia;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.League;

/// <summary>Who leads a ranking, larger than anybody else.</summary>
public sealed partial class LeaderPoster : GameControl
{
    public LeaderPoster()
    {
        InitializeComponent();
        Poster.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;

    public void Show(string label, BasketballPlayer player, BasketballTeam team, string value)
    {
        Show(label, player.name, team, value);
        (TeamLogo.Source, TeamName.Text) = (TeamUiUtils.GetTeamLogo(team), $"{team}");
        Picture.Source = TeamUiUtils.GetPortrait(player, team, hasGround: false);
    }

    public void Show(string label, BasketballTeam team, string value)
    {
        Show(label, team.name, team, value);
        (TeamLogo.IsVisible, TeamName.Text) = (false, team.city);
        Picture.Source = TeamUiUtils.GetTeamLogo(team);
        Picture.VerticalAlignment = VerticalAlignment.Center;
        Picture.Margin = new Thickness(36);
        Emblem.IsVisible = false;
    }

    /// <summary>Something of a team's that leads, with its picture.</summary>
    public void Show(string label, string name, BasketballTeam team, string value, Picture picture)
    {
        Show(label, name, team, value);
        (TeamLogo.Source, TeamName.Text) = (TeamUiUtils.GetTeamLogo(team), $"{team}");
        Picture.Source = picture;
    }

    private void Show(string label, string name, BasketballTeam team, string value)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        (Label.Text, LeaderName.Text, Value.Text) = (label, name, value);
        Emblem.Source = TeamUiUtils.GetTeamLogo(team);
    }
}
