using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Another coach in a list of people: who he is, his gamer tag, and how it stands between him and the player.</summary>
public sealed partial class FriendCell : GameControl
{
    public FriendCell()
    {
        InitializeComponent();
        PlayButton.Click += (_, _) => Chosen?.Invoke();
        MenuButton.Click += (_, _) => MenuOpened?.Invoke();
    }

    /// <summary>The row itself was chosen.</summary>
    public event Action? Chosen;

    /// <summary>The player wants to know what else he can do.</summary>
    public event Action? MenuOpened;

    /// <param name="coach">As this computer met him last.</param>
    /// <param name="past">Their games against each other.</param>
    /// <param name="enableMenu">Whether there is more to do than to call him.</param>
    public void SetUser(RecentOpponent coach, Acquaintance past, bool enableMenu)
    {
        BasketballTeam club = coach.CreateFakeTeam();
        Face.Source = new PanePicture(TeamUiUtils.GetPortrait(Person.CoachOf(club), club, hasGround: true));
        SetName(coach.CoachName, coach.GamerTag, enableMenu);
        TeamName.Text = club.ToString();
        Balance.Text = past.Wins + past.Losses == 0 ? null : GetString(
            past.Wins == past.Losses ? "mp_balance_even" : past.Wins > past.Losses ? "mp_balance_lead" : "mp_balance_behind", past.Wins, past.Losses);
    }

    /// <summary>Somebody of whom only the tag is known.</summary>
    public void SetName(string name, string gamerTag, bool enableMenu)
    {
        (CoachName.Text, GamerTag.Text, MenuButton.IsVisible) = (name, gamerTag, enableMenu);
        AutomationProperties.SetName(PlayButton, name);
    }
}
