using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The games of one day, the coach's first. Those that were played open their score.</summary>
public sealed partial class ScoreboardView : GameControl
{
    /// <summary>So many times more boards hang side by side than below each other.</summary>
    private const double GamesAcross = 1.6;

    public ScoreboardView() => InitializeComponent();

    public event Action<GameScoreArgs>? GameOpened;

    /// <summary>The results of the last day that has any; before the first game, who meets whom.</summary>
    public void ShowLastDay(BasketballSeason season, string? coachTeamId) => Show(season, season.GetLastPlayedDay() ?? season.GetCurrentGameDay(), coachTeamId);

    public void Show(BasketballSeason season, BasketballGameDay? gameDay, string? coachTeamId)
    {
        List<ScoreboardRow> rows = [];
        int day = gameDay is null ? -1 : season.ListGamedaysIds.IndexOf(gameDay.Id);
        foreach (BasketballGameScore game in gameDay?.GetListGameScores(coachTeamId) ?? [])
        {
            if (season.GetTeamById(game.HomeTeamId) is { } home && season.GetTeamById(game.VisitorTeamId) is { } visitor)
            {
                rows.Add(ScoreboardRow.Of(game, home, visitor) with
                {
                    IsOwn = home.Id == coachTeamId || visitor.Id == coachTeamId,
                    PlayedGame = day < season.CurrentDay ? new GameScoreArgs(gameDay!.Id, game.Id) : null,
                });
            }
        }

        Day.IsVisible = rows.Count > 0;
        EmptyScoreboard.IsVisible = rows.Count == 0;
        DayLabel.Text = GetString("schedule_day", day + 1);
        Games.ItemsPanel = new FuncTemplate<Panel?>(() => new UniformGrid { Rows = (int)Math.Round(Math.Sqrt(rows.Count / GamesAcross)), ColumnSpacing = 14 });
        Games.ItemsSource = rows;
        Games.IsEnabled = rows.Exists(row => row.PlayedGame is not null);
    }

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.Instance.SwitchTo<NextGameScreen>();

    private void OnRowOpened(object? sender, RowOpenedEventArgs e)
    {
        if (e.Item is ScoreboardRow { PlayedGame: { } score })
        {
            GameOpened?.Invoke(score);
        }
    }
}
