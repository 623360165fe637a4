using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The home team's court with the shots of the current period, the visitor's at the left basket.</summary>
public sealed partial class MatchCourt : GameControl
{
    public MatchCourt() => InitializeComponent();

    /// <summary>How long the ball flies.</summary>
    public TimeSpan FlightTime { get; set; }

    /// <param name="homeTeam">Shoots at the right basket.</param>
    /// <param name="visitorTeam">At the left one.</param>
    /// <param name="isOnTheStreet">On a court that is nobody's, and wears no emblem.</param>
    public void SetTeams(BasketballTeam homeTeam, BasketballTeam visitorTeam, bool isOnTheStreet)
    {
        Floor.Source = new CourtPicture(false, TeamUiUtils.GetTeamColor(homeTeam), isOnTheStreet ? null : TeamUiUtils.GetTeamLogo(homeTeam)) { IsAsphalt = isOnTheStreet };
        (Color home, Color visitor) = MatchColors.Of(homeTeam, visitorTeam);
        Look.SetTeamColor(HomeSide, home);
        Look.SetTeamColor(VisitorSide, visitor);
    }

    /// <summary>Marks a shot, and lets the ball fly when the shooter is given.</summary>
    public void AddShot(MatchPlay shot, BasketballPlayer? shooter)
    {
        Point place = (shot.IsHomeTeam ? HomeShots : VisitorShots).Add(shot);
        if (shooter is not null)
        {
            (shot.IsHomeTeam ? HomeBall : VisitorBall).Show(place, shot.IsHomeTeam, shooter.JerseyNumber, shot.Kind == MatchPlay.PlayKind.Basket, FlightTime);
            (shot.IsHomeTeam ? VisitorBall : HomeBall).IsVisible = false;
        }
    }

    public void Clear()
    {
        HomeShots.Clear();
        VisitorShots.Clear();
        HomeBall.IsVisible = VisitorBall.IsVisible = false;
    }
}
