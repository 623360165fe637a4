/*
 * Builds the label for one past season and places it on a wardrobe rail under the jersey of that
 * year. Hang is the way in for a season: it works out the middle from the index, then adds the
 * string, the jersey and a new card. The card's constructor formats the history and spreads seven
 * figures over a main row and a list below. AddBareHanger uses the same rail height for a hanger
 * with nothing on it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The label on the jersey of a past season, with the averages of whoever wore it.</summary>
public sealed partial class PastSeasonCard : GameControl
{
    /// <summary>
    /// The middle of the first jersey; the next ones follow 264 apart, at 808, 1072 and so on.
    /// </summary>
    private const double FirstMiddle = 544;
    private const double Apart = 264;
    private const double LabelWidth = 240;
    private const double MainColumn = 60;
    private const double HookTop = 100;

    private static readonly Color FadedJersey = Color.Parse("#8A95A3");
    private static readonly IBrush Line = new ImmutableSolidColorBrush(Color.Parse("#D8CFBF"));

    /// <summary>For the designer.</summary>
    public PastSeasonCard() => InitializeComponent();

    /// <param name="history">What he did.</param>
    /// <param name="year">Counted from the career's first season.</param>
    /// <param name="team">Nothing when his club of that time doesn't play any more.</param>
    public PastSeasonCard(BasketPlayerHistory history, int year, BasketballTeam? team)
        : this()
    {
        // The club may be gone, so its name and emblem have a fallback each: a fixed text and no
        // picture.
        Year.Text = Figures.Season(year);
        Team.Text = team is null ? GetString("history_team_gone") : GetString("history_player_team", team.NameInTable());
        Games.Text = GetString("player_games_count", history.SeasonGames);
        // A season without games keeps its card but says nothing about a count of 0.
        Games.IsVisible = history.SeasonGames > 0;
        Emblem.Source = team is null ? null : TeamUiUtils.GetTeamLogo(team);
        // The labels are paired with the figures by position alone, so the string array must keep
        // the order points, rebounds, assists, steals, blocks, field goals, threes. Zip stops at
        // the shorter of the two, and a missing label drops its figure silently.
        string[] labels = GetStringArray("history_player_stats");
        string[] figures =
        [
            Figures.Average(history.GetPtsPerGame()),
            Figures.Average(history.GetReboundsPerGame()),
            Figures.Average(history.GetAssistsPerGame()),
            Figures.Average(history.GetStealsPerGame()),
            Figures.Average(history.GetBlocksPerGame()),
            Figures.ShortRatio(history.GetFieldGoalPercentage()),
            Figures.ShortRatio(history.Get3FieldGoalPercentage()),
        ];
        foreach ((int index, (string label, string figure)) in labels.Zip(figures).Index())
        {
            // Points, rebounds and assists stand as large columns, and the other four become rows.
            if (index < 3)
            {
                Main.Children.Add(MakeColumn(label, figure));
            }
            else
            {
                Rest.Children.Add(MakeRow(label, figure));
            }
        }
    }

    /// <summary>Puts a hanger, the jersey and its label on the rail.</summary>
    /// <param name="rail">In the units of the wardrobe.</param>
    /// <param name="index">From the left.</param>
    public static void Hang(PlanPanel rail, int index, BasketballPlayer player, BasketPlayerHistory history, int year, BasketballTeam? team)
    {
        double middle = FirstMiddle + index * Apart;
        JerseyView jersey = new();
        // Without a team there are no club colours to take, so the jersey gets a single faded one.
        if (team is null)
        {
            jersey.DisplayTeamJersey(FadedJersey);
        }
        else
        {
            jersey.DisplayTeamJersey(team, player);
        }

        // The string runs from 364 to 396 and the card starts at 394, so the two overlap by 2 and
        // no gap shows.
        rail.Add(new Border { Background = Line }, new Rect(middle - 1, 364, 2, 32));
        JerseyRail.Hang(rail, middle, HookTop, jersey);
        // Centred under the jersey; at 240 wide and 264 apart, neighbouring labels keep 24 between
        // them.
        rail.Add(new PastSeasonCard(history, year, team), new Rect(middle - LabelWidth / 2, 394, LabelWidth, 340));
    }

    /// <summary>Nobody has worn anything that could hang here yet.</summary>
    public static void AddBareHanger(PlanPanel rail, double middle) => JerseyRail.Hang(rail, middle, HookTop, jersey: null);

    private static StackPanel MakeColumn(string label, string figure) => new()
    {
        MinWidth = MainColumn,
        Children = { new TextBlock { Text = figure, Classes = { "figure" }, FontSize = 25 }, new TextBlock { Text = label, Classes = { "caption" } } },
    };

    /// <summary>
    /// The line is only on top, so it divides a row from what stands above it. The figure comes
    /// before the label because a DockPanel gives the space that is left to its last child.
    /// </summary>
    private static Border MakeRow(string label, string figure) => new()
    {
        BorderBrush = Line,
        BorderThickness = new Thickness(0, 1, 0, 0),
        Child = new DockPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Dock(new TextBlock { Text = figure, Classes = { "panel-title" } }),
                new NameText { Text = label, Classes = { "body", "second" }, VerticalAlignment = VerticalAlignment.Center },
            },
        },
    };

    /// <summary>
    /// An attached property needs a call, which doesn't fit into the initializer above, so this
    /// sets it and hands the same block back. The enum is written in full because this method's
    /// name hides it.
    /// </summary>
    private static TextBlock Dock(TextBlock figure)
    {
        DockPanel.SetDock(figure, Avalonia.Controls.Dock.Right);
        return figure;
    }
}
