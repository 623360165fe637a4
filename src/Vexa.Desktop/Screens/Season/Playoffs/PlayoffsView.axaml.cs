/*
 * Builds one column per playoff round, from left to right, with the games of the last played day
 * beside them. UpdateUi first awaits the bracket from PlayoffsBracket, then clears and refills the
 * columns, so a repeated call replaces what the one before drew. MakeSeries fills a column with
 * series or empty places, and a DrawRail stands before every column but the first. Clicks on the
 * last games leave through GameOpened, so the owner decides where they lead.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>
/// The playoffs from the first round to the title. The winners of a round are drawn anew, so no place leads to another: between two rounds
/// stands their draw.
/// </summary>
public sealed partial class PlayoffsView : GameControl
{
    /// <summary>Between two rounds, where the draw stands.</summary>
    public const double RoundsGap = 40;

    /// <summary>
    /// Halved once for each later round by shifting: 8 &gt;&gt; 0 is 8, then 4, 2 and 1 for the
    /// finale.
    /// </summary>
    private const int FirstRoundSeries = 8;

    /// <summary>
    /// The order matters: the index gives the column, the number of series in it and whether the
    /// round counts as drawn.
    /// </summary>
    private static readonly PlayoffsStep[] AllRounds = [PlayoffsStep.Wildcard, PlayoffsStep.FirstRound, PlayoffsStep.SecondRound, PlayoffsStep.Finale];

    public PlayoffsView() => InitializeComponent();

    public event Action<GameScoreArgs>? GameOpened;

    /// <summary>How many games a series has at most; nothing where one game decides.</summary>
    public static string GetFormat(IStringProvider texts, int winsRequired) => winsRequired switch
    {
        3 => texts.GetString("playoffs_best_of_five"),
        4 => texts.GetString("playoffs_best_of_seven"),
        _ => "",
    };

    public async Task UpdateUi(BasketballSeason season, BasketballTeam coachTeam)
    {
        // Nothing on screen is cleared until the bracket has arrived; after this line there is no
        // further await, so clearing and refilling happen in one go.
        List<PlayoffsBracket.Round> rounds = await BusyOverlay.Instance.Read(GetString("schedule_loading"), () => PlayoffsBracket.List(season));
        ShowLastGames(season, coachTeam);
        Rounds.Children.Clear();
        for (int i = 0; i < AllRounds.Length; i++)
        {
            PlayoffsStep step = AllRounds[i];
            int winsRequired = BasketballPlayoffsEngine.GetWinsRequired(season, step);
            Grid column = new() { RowDefinitions = new RowDefinitions("Auto,*") };
            column.Children.Add(new StackPanel
            {
                Height = 44,
                Children =
                {
                    new TextBlock { Text = step.GetTitle(), Classes = { "panel-title" } },
                    new TextBlock { Text = GetFormat(this, winsRequired), Classes = { "caption" } },
                },
            });
            // A round that is missing from the list gives null here, which MakeSeries turns into
            // empty places.
            Control series = MakeSeries(rounds.Find(round => round.Step == step), FirstRoundSeries >> i, coachTeam);
            Grid.SetRow(series, 1);
            column.Children.Add(series);
            if (i > 0)
            {
                // Round i counts as drawn once the list holds more than i rounds: with two rounds
                // listed, the rail before column 1 is solid and the one before column 2 dashed. It
                // shares row 1 with the series, because its lines are placed by fractions of that
                // height.
                DrawRail draw = new(FirstRoundSeries >> i, isDrawn: i < rounds.Count);
                Grid.SetRow(draw, 1);
                column.Children.Add(draw);
            }

            if (step == PlayoffsStep.Finale)
            {
                // Without a champion the team is null, and the cup then shows no emblem or name.
                PlayoffsCup cup = new(season.GetTeamById(season.PlayoffsChampionTeamId));
                Grid.SetRow(cup, 1);
                column.Children.Add(cup);
            }

            Rounds.Children.Add(column);
        }
    }

    /// <summary>The coach's series first. A round that is not drawn yet has empty places.</summary>
    private static UniformGrid MakeSeries(PlayoffsBracket.Round? round, int count, BasketballTeam coachTeam)
    {
        // The rows are fixed by count even when the round is open, so each place has the height
        // that the rail's lines reckon with.
        UniformGrid places = new() { Columns = 1, Rows = count };
        if (round is null)
        {
            places.Children.AddRange(Enumerable.Range(0, count).Select(_ => new Border { Classes = { "series", "open" }, Height = 60 }));
            return places;
        }

        // True sorts before false when descending, and the sort is stable, so the other series
        // keep their order.
        places.Children.AddRange(round.ListSeries.OrderByDescending(series => series.First == coachTeam || series.Second == coachTeam).Select(series => new SeriesCell(
            SeriesSide.Of(series.First, series.FirstWins, series, coachTeam.Id),
            SeriesSide.Of(series.Second, series.SecondWins, series, coachTeam.Id))));
        return places;
    }

    private void ShowLastGames(BasketballSeason season, BasketballTeam coachTeam)
    {
        LastGames.Children.Clear();
        if (season.GetLastPlayedDay() is not { } day)
        {
            return;
        }

        // IndexOf counts from 0 and the label from 1, so the day at index 4 reads as day 5.
        LastDay.Text = GetString("schedule_day", season.ListGamedaysIds.IndexOf(day.Id) + 1);
        foreach (BasketballGameScore game in day.GetListGameScores(coachTeam.Id))
        {
            if (season.GetTeamById(game.HomeTeamId) is { } home && season.GetTeamById(game.VisitorTeamId) is { } visitor)
            {
                Button card = new()
                {
                    Classes = { "game" },
                    Content = new SeriesCell(SeriesSide.Of(visitor, game, coachTeam.Id), SeriesSide.Of(home, game, coachTeam.Id)),
                };
                // Day and game are captured anew for each card, so each opens its own score.
                card.Click += (_, _) => GameOpened?.Invoke(new GameScoreArgs(day.Id, game.Id));
                LastGames.Children.Add(card);
            }
        }
    }
}
