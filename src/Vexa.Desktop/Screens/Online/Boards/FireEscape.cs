/*
 * Draws the player's rating as a height on a house whose floors are the leagues, with other
 * coaches at the windows. Show groups the coaches by league, keeps the whole drawing as an action
 * and runs it; a change of theme runs the same action again. Draw then rebuilds the plan from
 * nothing: the house, each floor from the lowest up, the fire escape, and last the climber with
 * his rating. Places are in units of the 480 by 900 plan, where y grows downward, so a greater
 * height means a smaller y.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The ranked ladder as a fire escape: a floor is a league, a rung ten points, and the player hangs where his rating is.</summary>
public sealed class FireEscape : Panel
{
    private const double WindowScale = 0.42;
    private const double WindowStep = 104;
    private const int WindowsOnFloor = 2;
    private const double ClimberScale = 0.92;
    private const double LadderMiddle = 392;

    /// <summary>His hands are that far below the rung that he has reached.</summary>
    private const double BelowRung = 20;

    /// <summary>Whoever is lower than this stands on the ground.</summary>
    private const double LowestClimb = 78;

    private static readonly Size House = new(480, 900);

    /// <summary>The left one on the lowest floor.</summary>
    private static readonly Rect FirstWindow = new(150.1, 723.8, 228 * WindowScale, 262 * WindowScale);

    private static readonly ImmutableSolidColorBrush Paper = new(Colors.White);
    private static readonly ImmutableSolidColorBrush Print = new(Tones.Print);

    private readonly PlanPanel plan = new() { Plan = House };
    /// <summary>
    /// Null until the first Show, so a change of theme before that draws nothing. Each Show
    /// replaces it, and with it the team, rating and coaches that a later redraw uses.
    /// </summary>
    private Action? draw;

    public FireEscape()
    {
        Children.Add(plan);
        ActualThemeVariantChanged += (_, _) => draw?.Invoke();
    }

    /// <param name="team">The player's.</param>
    /// <param name="elo">His rating.</param>
    /// <param name="others">The best two of each league are at home.</param>
    /// <param name="getElo">By which rating they live there.</param>
    public void Show(SportsTeam team, int elo, IEnumerable<StudioUser> others, Func<StudioUser, int> getElo)
    {
        // Sorting has to come before grouping: a lookup keeps the order within each group, and
        // DrawFloor's windows rely on the best coming first.
        ILookup<int, StudioUser> leagues = others.OrderByDescending(getElo).ToLookup(coach => OnlineElo.GetLeague(getElo(coach)));
        draw = () => Draw(team, elo, leagues);
        draw();
    }

    /// <summary>
    /// Whole floors plus the share of the current league that is already passed. In league 2,
    /// running from 1000 to 1200, a rating of 1050 gives 2 + 50 / 200 = 2.25 floors. Without a next
    /// league the share is 0, so the climber stays at the start of the top one.
    /// </summary>
    private static double GetHeight(int elo)
    {
        int league = OnlineElo.GetLeague(elo);
        // The "is var start" part matches whatever comes and only names the value. The cast keeps
        // the division from being cut to 0 in whole numbers.
        double passed = OnlineElo.GetNextLeagueStart(elo) is { } next && OnlineElo.GetStartOfLeague(league) is var start ? (elo - start) / (double)(next - start) : 0;
        return Math.Max(LowestClimb, (league + passed) * FireEscapePicture.FloorHeight);
    }

    private void Draw(SportsTeam team, int elo, ILookup<int, StudioUser> atHome)
    {
        plan.Children.Clear();
        plan.Add(new SceneView { Scene = "escape.house" }, new Rect(House));
        string[] leagues = TranslationService.Instance.GetStringArray("mp_league_levels");
        for (int league = 0; league < leagues.Length; league++)
        {
            // A league without coaches gives an empty sequence from the lookup, so its floor is
            // still drawn.
            DrawFloor(league, leagues[league], [.. atHome[league].Take(WindowsOnFloor)]);
        }

        double height = GetHeight(elo);
        // The light theme shows the house by day, which is why a change of theme needs a full
        // redraw.
        ScenePicture house = ScenePicture.Of("escape.house", team, isDay: ActualThemeVariant == ThemeVariant.Light);
        plan.Add(new PictureView { Source = new FireEscapePicture(house, height) }, new Rect(House));
        DrawClimber(house, team, elo, FireEscapePicture.Ground - height);
    }

    private void DrawFloor(int league, string name, List<StudioUser> atHome)
    {
        double floor = FireEscapePicture.Ground - league * FireEscapePicture.FloorHeight;
        for (int i = 0; i < WindowsOnFloor; i++)
        {
            CoachWindow window = new() { IsSmall = true };
            // With fewer than two coaches the rest of the windows get null. The two windows turn
            // by the same amount in opposite directions.
            window.Show(atHome.ElementAtOrDefault(i), turn: i == 0 ? 0.4 : -0.4);
            plan.Add(window, FirstWindow.Translate(new Vector(i * WindowStep, -league * FireEscapePicture.FloorHeight)));
        }

        plan.Add(new PictureView { Source = LeagueBadge.Of(league, name) }, new Rect(26, floor - 106, 44, 44));
        StackPanel words = new() { Children = { new TextBlock { Text = name, Classes = { "body", "strong" } } } };
        // The lowest league has no rating to reach, so only its name is shown.
        if (league > 0)
        {
            words.Children.Add(new TextBlock { Text = TranslationService.Instance.GetString("mp_league_from", Figures.Grouped(OnlineElo.GetStartOfLeague(league))), Classes = { "body", "small" } });
        }

        plan.Add(words, new Rect(26, floor - 58, 110, 48));
    }

    private void DrawClimber(ScenePicture house, SportsTeam team, int elo, double rung)
    {
        Face face = Casting.GetFace(Person.CoachOf(team));
        // Copying the house's picture keeps all that isn't named here, and only the scene, skin
        // and hair change.
        ScenePicture climber = house with { Name = "escape.climber", Skin = PortraitArt.Instance.Skins[face.Skin], Hair = PortraitArt.Instance.HairColors[face.HairColor] };
        Size size = climber.Frame * ClimberScale;
        // Half the width is taken off to centre him on the ladder. His picture starts 20 units
        // above the rung, as y grows downward.
        plan.Add(new PictureView { Source = climber }, new Rect(new Point(LadderMiddle - size.Width / 2, rung - BelowRung), size));
        Grid sign = new()
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,Auto"),
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
            Children =
            {
                new Polygon { Points = [new Point(0, 7), new Point(9, 0), new Point(9, 14)], Fill = Paper, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center },
                new Border
                {
                    Background = Paper,
                    CornerRadius = new CornerRadius(16),
                    Padding = new Thickness(10, 0),
                    [Grid.ColumnProperty] = 1,
                    Child = new TextBlock { Text = Figures.Grouped(elo), FontSize = 15, FontWeight = Weights.Heavy, Foreground = Print, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center },
                },
            },
        };
        plan.Add(sign, new Rect(418, rung + 6, 90, 32));
    }
}
