using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The momentum of the match: who was ahead when, and who is on a run now. The coach's leads point up, or among others those of the home team.</summary>
public sealed partial class LeadChart : GameControl
{
    private const int RegularQuarters = 4;

    /// <summary>So many points in a row are worth telling.</summary>
    private const int RemarkableRun = 6;

    /// <summary>Universities and nations have names of more letters, which need a wider column.</summary>
    private const int LongName = 12;
    private const double WideLabels = 204;

    private BasketballTeam? runningTeam;
    private int run;
    private int overtimes;

    public LeadChart()
    {
        InitializeComponent();
        for (int quarter = 0; quarter < RegularQuarters; quarter++)
        {
            AddPeriod();
        }
    }

    public void SetTeams(BasketballTeam homeTeam, BasketballTeam visitorTeam, string? coachTeamId)
    {
        bool isVisitorAbove = visitorTeam.Id == coachTeamId;
        Place(HomeArea, isVisitorAbove);
        Place(VisitorArea, !isVisitorAbove);
        (Color home, Color visitor) = MatchColors.Of(homeTeam, visitorTeam);
        Look.SetTeamColor(HomeArea, home);
        Look.SetTeamColor(VisitorArea, visitor);
        if (Math.Max(homeTeam.Name.Length, visitorTeam.Name.Length) > LongName)
        {
            Labels.Width = WideLabels;
        }
    }

    public void Add(BasketballGame game, MatchPlay play)
    {
        double time = (play.Quarter + overtimes) * BasketballGame.QuarterDuration - play.SecondsLeft;
        int lead = play.HomeScore - play.VisitorScore;
        HomeArea.Add(time, lead);
        VisitorArea.Add(time, -lead);
        if (play.Kind == MatchPlay.PlayKind.EndOfPeriod && lead == 0 && play.Quarter >= RegularQuarters)
        {
            // Every overtime has the number 5, and needs room of its own.
            overtimes += play.Quarter > RegularQuarters ? 1 : 0;
            AddPeriod();
        }

        if (play.Points > 0)
        {
            BasketballTeam team = play.IsHomeTeam ? game.HomeTeam : game.VisitorTeam;
            run = team == runningTeam ? run + play.Points : play.Points;
            runningTeam = team;
        }
    }

    /// <summary>Shows what has been added.</summary>
    public void Refresh(BasketballGame game)
    {
        double length = Quarters.Children.Count * BasketballGame.QuarterDuration;
        HomeArea.Refresh(length);
        VisitorArea.Refresh(length);
        LeadLabel.Text = game.WinnerScore == game.LoserScore
            ? GetString("live_lead_level")
            : GetString("live_lead_of", game.WinnerTeam.Name, game.WinnerScore - game.LoserScore);
        RunLabel.Text = run >= RemarkableRun ? GetString("live_run", runningTeam?.Name, run) : GetString("live_lead");
    }

    private static void Place(LeadArea area, bool isBelow)
    {
        area.IsBelow = isBelow;
        Grid.SetRow(area, isBelow ? 2 : 0);
    }

    private void AddPeriod()
    {
        Border period = new() { BorderThickness = new Thickness(1, 0, 0, 0) };
        period.Bind(Border.BorderBrushProperty, this.GetResourceObservable("line"));
        Quarters.Children.Add(period);
    }
}
