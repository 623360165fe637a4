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

    /// <summary>Something of a team's that leads, with its picture.</summary>
    public void Show(string label, string name, BasketballTeam team, string value, Picture picture)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        (Label.Text, LeaderName.Text, Value.Text) = (label, name, value);
        (TeamLogo.Source, TeamName.Text) = (TeamUiUtils.GetTeamLogo(team), $"{team}");
        Emblem.Source = TeamLogo.Source;
        Picture.Source = picture;
    }
}
