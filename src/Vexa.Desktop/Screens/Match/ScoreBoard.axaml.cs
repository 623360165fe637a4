using System.Globalization;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Both teams with their points and the clock between them, the visitor at the left.</summary>
public sealed partial class ScoreBoard : GameControl
{
    private const int SecondsOfAMinute = 60;
    private const double Percent = 100;

    public ScoreBoard() => InitializeComponent();

    public bool HasClock
    {
        get => Time.IsVisible;
        set => Time.IsVisible = value;
    }

    public void SetTeams(BasketballTeam homeTeam, BasketballTeam visitorTeam)
    {
        (Color home, Color visitor) = MatchColors.Of(homeTeam, visitorTeam);
        Look.SetTeamColor(HomeSide, home);
        Look.SetTeamColor(VisitorSide, visitor);
        ShowName(homeTeam, HomeCity, HomeName);
        ShowName(visitorTeam, VisitorCity, VisitorName);
        (HomeEmblem.Source, VisitorEmblem.Source) = (Nations.GetSign(homeTeam), Nations.GetSign(visitorTeam));
    }

    /// <summary>Nations and universities have a single name.</summary>
    private static void ShowName(BasketballTeam team, TextBlock city, TextBlock name)
    {
        (city.Text, name.Text) = (team.City, team.Name.Length > 0 ? team.Name : Nations.GetName(team));
        city.IsVisible = team.Name.Length > 0;
    }

    /// <summary>Answers whether somebody has scored since the last call.</summary>
    public bool Update(BasketballGame game)
    {
        Quarter.IsVisible = !game.IsFinished;
        Quarter.Text = Figures.Period(game.CurrentQuarter);
        Clock.Text = game.IsFinished ? GetString("game_score_final") : FormatClock(game.SecondsLeft);
        Clock.Classes.Set("crunch", game.IsCrunchTime);
        QuarterProgress.Ratio = game.QuarterProgress / Percent;
        return HomeScore.Update(game.HomeTeamScore) | VisitorScore.Update(game.VisitorTeamScore);
    }

    /// <summary>A game that is over.</summary>
    /// <param name="score">Its result.</param>
    /// <param name="day">When it was played; empty when that says nothing.</param>
    public void ShowFinal(BasketballGameScore score, string day)
    {
        HomeScore.Update(score.FinalHomeTeamScore);
        VisitorScore.Update(score.FinalVisitorTeamScore);
        Quarter.IsVisible = QuarterProgress.IsVisible = false;
        Clock.Text = GetString("game_score_final");
        Day.Text = day;
        Day.IsVisible = day.Length > 0;
    }

    public static string FormatClock(int seconds) =>
        string.Create(CultureInfo.CurrentCulture, $"{seconds / SecondsOfAMinute}:{seconds % SecondsOfAMinute:00}");
}
