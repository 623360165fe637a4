using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Another coach in a list of people: his team, his name and his gamer tag.</summary>
public sealed partial class FriendCell : CalvornComponent
{
    public FriendCell() => InitializeComponent();

    /// <summary>The row itself was chosen.</summary>
    public event Action? Chosen;

    /// <summary>The player wants to know what else he can do.</summary>
    public event Action? MenuOpened;

    public void SetUser(MpZarnUserHistory coach, bool enableMenu)
    {
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(new BasketballTeam(coach.TeamCity, coach.TeamName, coach.TeamColor) { logo = coach.TeamLogo });
        TeamName.Text = $"{coach.TeamCity} {coach.TeamName}".Trim();
        CoachName.Text = coach.CoachName;
        GamerTag.Text = coach.GamerTag;
        MenuButton.IsVisible = enableMenu;
        AutomationProperties.SetName(PlayButton, $"{TeamName.Text}, {coach.CoachName}");
        PlayButton.Click += (_, _) => Chosen?.Invoke();
        MenuButton.Click += (_, _) => MenuOpened?.Invoke();
    }
}
