namespace Vexa.Desktop.Screens.Match;

/// <summary>The head of a question to the coach: what it is about, and who has the ball.</summary>
public sealed partial class TimeshiftHeader : GameControl
{
    public TimeshiftHeader() => InitializeComponent();

    public void Show(string situation, BasketballTeam coachTeam, BasketballPlayer ballOwner)
    {
        Situation.Text = situation;
        Band.Emblem = TeamUiUtils.GetTeamLogo(coachTeam);
        Portrait.SetPlayer(ballOwner, coachTeam);
    }
}
