/*
 * Asks the coach which of his players shall shoot. Show sets the colours and the header, deals
 * every attacker a random spot that suits his kind of shot, and has AddPlayerOnFloor draw him; Ask
 * then gives the task with the answer. Each attacker gets a button on the court and one in the
 * list of names, and both answer with the same choice. Show only adds controls and clears none, so
 * a second call would add to what is already there.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Controls.Shapes;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using static Vexa.Game.Basketball.BasketballGame;
using static Vexa.Game.Basketball.BasketTimeShiftSituation;

namespace Vexa.Desktop.Screens.Match;

/// <summary>
/// The coach's five before the basket, each with his defender: who is picked shoots from where he stands. Closing it leaves the decision to
/// the player with the ball.
/// </summary>
public sealed partial class TimeshiftCourtPopup : QuestionPopup<BasketTimeShiftChoice?>
{
    /// <summary>
    /// Canvas units for one foot: the spot (25, 13.5) lies at 300 across and 162 down.
    /// </summary>
    private const double Foot = 12;
    private const double DefenderSize = 16;

    /// <summary>The defender stands between his man and the basket, a little aside: never beyond the sideline.</summary>
    private static readonly Point DefenderDistance = new(22, -22);

    // Places on the half court, in feet. Wherever the five stand, their names don't cover each other.
    private static readonly Point[] ListPaintSpots = [new(25, 13.5), new(19, 5.5), new(31.5, 8.5), new(20, 18.5), new(30.5, 18)];
    private static readonly Point[] ListMidRangeSpots = [new(11, 12), new(39, 13), new(25, 23), new(9.5, 5), new(41, 5.5), new(14, 15.5), new(36.4, 21.4)];
    private static readonly Point[] ListThreePointSpots = [new(6, 22), new(44, 23.5), new(25, 31), new(13, 28), new(38, 28), new(2, 8), new(48, 9)];

    public TimeshiftCourtPopup()
        : base(null)
    {
        IsUnasked = true;
        InitializeComponent();
    }

    public Task<BasketTimeShiftChoice?> Show(BasketballTeam coachTeam, BasketballGame currentGame)
    {
        BasketballTeam opponent = coachTeam.Id == currentGame.HomeTeam.Id ? currentGame.VisitorTeam : currentGame.HomeTeam;
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(coachTeam));
        Look.SetTeamColor(Opponents, MatchColors.OfOther(coachTeam, opponent));
        Floor.Source = new CourtPicture(true, TeamUiUtils.GetTeamColor(currentGame.HomeTeam));
        Header.Show(GetString("live_timeshift_court", currentGame.BallOwner.Name), coachTeam, currentGame.BallOwner);
        Dictionary<TimeShiftChoice, Queue<Point>> spots = new()
        {
            [TimeShiftChoice.ShotPaint] = Mix(ListPaintSpots),
            [TimeShiftChoice.ShotMidrange] = Mix(ListMidRangeSpots),
            [TimeShiftChoice.ShotLong] = Mix(ListThreePointSpots),
        };
        foreach (CourtAttacker attacker in CourtAttacker.PlaceAll(currentGame, coachTeam))
        {
            // A spot leaves its queue when it is dealt, so no two attackers share one. Each list
            // has at least five, which is enough even if all five attackers take the same kind of
            // shot. The shot must be one of the three keys above.
            Point spot = spots[attacker.Shot].Dequeue();
            // The spot was drawn at random, so the zone is worked out from it and replaces the one
            // that the attacker came with.
            AddPlayerOnFloor(currentGame, attacker with { Zone = ShotPlaces.GetZone(spot, attacker.Shot) }, spot);
        }

        return Ask();
    }

    private static Queue<Point> Mix(Point[] spots)
    {
        // Shuffle works in place, so it gets a copy; otherwise it would reorder the static list
        // that all popups share.
        Point[] mixed = [.. spots];
        mixed.Shuffle();
        return new Queue<Point>(mixed);
    }

    private void AddPlayerOnFloor(BasketballGame game, CourtAttacker attacker, Point spot)
    {
        // An attacker without an opponent stands there alone.
        if (attacker.Opponent is not null)
        {
            Ellipse defender = new() { Classes = { "opponent" } };
            // The shift goes sideways towards the basket. For a spot at (39, 13) to the right of
            // it, the centre of the defender is at 468 - 22 = 446 across and 156 - 22 = 134 down.
            // Half of DefenderSize is then taken off, because a canvas places the corner and not
            // the centre.
            double aside = spot.X > HalfCourt.Basket.X ? -DefenderDistance.X : DefenderDistance.X;
            Canvas.SetLeft(defender, spot.X * Foot + aside - DefenderSize / 2);
            Canvas.SetTop(defender, spot.Y * Foot + DefenderDistance.Y - DefenderSize / 2);
            Opponents.Children.Add(defender);
        }

        Button dot = CreateButton(game, attacker, attacker.Player.Name);
        // The width depends on the name and is known only after layout, so the button is centred
        // on its spot whenever its size changes.
        dot.SizeChanged += (_, size) => Canvas.SetLeft(dot, spot.X * Foot - size.NewSize.Width / 2);
        Canvas.SetTop(dot, spot.Y * Foot - 14);
        Attackers.Children.Add(dot);

        StackPanel row = new() { Margin = new Thickness(0, 6) };
        // The row isn't in the list yet, hence the + 1: the first player is written as 1, the same
        // digit that becomes his key below.
        Run key = new($"{Names.Children.Count + 1}  ") { FontWeight = FontWeight.Normal };
        key.Bind(TextElement.ForegroundProperty, this.GetResourceObservable("t3"));
        row.Children.Add(new TextBlock { Inlines = [key, new Run(attacker.Player.Name)], Classes = { "name" } });
        // The texts begin with the choice whose value is 1, so a choice of value 0 must not get
        // here: it would ask for index -1.
        row.Children.Add(new TextBlock { Text = GetStringArray("live_shots")[(int)attacker.Shot - 1], Classes = { "shot" }, HorizontalAlignment = HorizontalAlignment.Center });
        // Without a value for the points per shot this line is left out.
        if (attacker.PointsPerShot is { } points)
        {
            row.Children.Add(new TextBlock
            {
                Text = GetString("live_points_per_shot", points.ToString("0.00", CultureInfo.CurrentCulture)),
                Classes = { "shot", "number" },
                HorizontalAlignment = HorizontalAlignment.Center,
            });
        }

        WrittenButton name = new() { Content = row, Padding = new Thickness(4, 0), HorizontalAlignment = HorizontalAlignment.Stretch };
        name.Click += (_, _) => Answer(attacker.Choose(game.BallOwner));
        Names.Children.Add(name);
        // By now the row has been added, so the first one gets Key.D1. Beyond nine rows the sum
        // would leave the digit keys.
        KeyShortcutButton.SetKey(name, Key.D0 + Names.Children.Count);
    }

    private Button CreateButton(BasketballGame game, CourtAttacker attacker, string name)
    {
        // The row below does the same for the keyboard.
        Button button = new() { Content = name, Classes = { "attacker" }, Focusable = false };
        button.Classes.Set("ball", attacker.HasBall);
        button.Click += (_, _) => Answer(attacker.Choose(game.BallOwner));
        return button;
    }
}
