using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The sea with its twelve boats: the further to the right, the more games were won. Dotted sails show where the player saw them last.</summary>
public sealed class Regatta : Panel
{
    private const int Lanes = 12;
    private const int LaneStep = 7;
    private const double Start = 120;
    private const double Course = 950;

    /// <summary>As long as all clubs have nearly the same wins, they are spread by their ranks.</summary>
    private const int LeadsOfFullCourse = 10;

    private static readonly TimeSpan Sail = TimeSpan.FromSeconds(1.6);

    private readonly PlanPanel plan = new() { Plan = new Size(1232, 900) };

    /// <summary>By their clubs. They stay when the league is shown anew: somebody may be about to press one.</summary>
    private readonly Dictionary<string, Boat> boats = [];

    /// <summary>Wakes and dotted sails.</summary>
    private readonly List<Control> traces = [];

    /// <summary>They do it once, before the player's eyes.</summary>
    private bool hasSailed;

    public Regatta()
    {
        Children.Add(plan);
        plan.Add(new SeaView(), new Rect(-SeaPicture.Beside, 0, plan.Plan.Width + 2 * SeaPicture.Beside, plan.Plan.Height));
    }

    /// <summary>Somebody wants to see a club.</summary>
    public event Action<JourneyTeam>? BoatOpened;

    /// <param name="league">As it stands.</param>
    /// <param name="before">As the player saw it last; nothing when he never did, or in another season.</param>
    public void Show(JourneyLeagueInfo league, JourneyLeagueInfo? before)
    {
        plan.Children.RemoveAll(traces);
        traces.Clear();
        List<JourneyTeam> standings = league.GetStandings();
        int lead = Math.Max(standings.Max(team => team.Wins) - standings.Min(team => team.Wins), 1);
        double byWins = Math.Min(1, lead / (double)LeadsOfFullCourse);
        List<(JourneyTeam Team, int Rank, int Lane, double X)> fleet = [.. standings.Index().Select(place => (
            place.Item,
            place.Index + 1,
            (place.Index + 1) * LaneStep % Lanes,
            Start + Course * (byWins * (place.Item.Wins - standings.Min(team => team.Wins)) / lead + (1 - byWins) * (1 - place.Index / (Lanes - 1.0)))))];
        bool isMoving = false;
        foreach ((JourneyTeam team, int rank, int lane, double x) in fleet)
        {
            double y = 350 + lane * 19 + lane * lane * 1.15;
            double scale = 0.6 + lane * 0.036;
            int won = before?.GetTeamById(team.TeamId) is { } known ? Math.Max(0, team.Wins - known.Wins) : 0;
            double old = x - won * Course / Math.Max(lead, LeadsOfFullCourse);
            if (won > 0)
            {
                Leave(CreateWake(), lane, new Rect(old - 30 * scale, y - 3, x - old, 11 * scale));
                Leave(new PictureView { Source = new BoatPicture(null) }, lane, GetPlace(old, y, scale));
            }

            Boat boat = GetBoat(team);
            boat.Show(team, rank, lane, y, scale);
            boat.Go(hasSailed ? x : old, x);
            isMoving |= won > 0;
        }

        hasSailed |= isMoving;
    }

    private void Leave(Control trace, int lane, Rect place)
    {
        trace.ZIndex = lane;
        traces.Add(trace);
        // Before the boats of the same lane.
        PlanPanel.SetPlace(trace, place);
        plan.Children.Insert(1, trace);
    }

    private Boat GetBoat(JourneyTeam team)
    {
        if (!boats.TryGetValue(team.TeamId, out Boat? boat))
        {
            boats[team.TeamId] = boat = new Boat(team);
            boat.Click += (_, _) => BoatOpened?.Invoke(team);
            boat.Plate.Tapped += (_, _) => BoatOpened?.Invoke(team);
            plan.Children.Add(boat);
            plan.Children.Add(boat.Plate);
        }

        return boat;
    }

    private static Avalonia.Controls.Shapes.Path CreateWake() =>
        new() { Data = Geometry.Parse("M0 5L100 0L100 10Z"), Stretch = Stretch.Fill, Fill = Brushes.White, Opacity = 0.3, IsHitTestVisible = false };

    private static Rect GetPlace(double x, double y, double scale) => new(x - 76 * scale, y - 170 * scale, 152 * scale, 190 * scale);

    /// <summary>Sails from where it was to where it is.</summary>
    private sealed class Boat : Button
    {
        private const double PlateWidth = 200;
        private const double PlateHeight = 40;

        private static readonly StyledProperty<double> XProperty = AvaloniaProperty.Register<Boat, double>("X");

        private readonly TextBlock name = new() { FontSize = 12, FontWeight = FontWeight.Bold };
        private readonly TextBlock record = new() { FontSize = 12, FontWeight = FontWeight.Medium, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t3") };
        private double y;
        private double scale;

        public Boat(JourneyTeam team)
        {
            Classes.Add("drawn");
            Name = team.TeamId + "Boat";
            // Between the sails of one boat another can be pressed.
            Background = null;
            Content = new Panel { Children = { new PictureView { Source = new BoatPicture(EmblemDesign.Of(team.GetTeamLogo())) }, new Sails() } };
            Plate = new Border
            {
                // No sail hides a name.
                ZIndex = Lanes,
                Padding = new Thickness(11, 3),
                CornerRadius = new CornerRadius(11),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Top,
                Child = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8, Children = { name, record } },
                [!Border.BackgroundProperty] = new DynamicResourceExtension("s1-arena"),
            };
        }

        /// <summary>Keeps its size, however far away the boat is.</summary>
        public Border Plate { get; }

        protected override Type StyleKeyOverride => typeof(Button);

        /// <param name="team">As it stands now.</param>
        /// <param name="rank">From 1.</param>
        /// <param name="lane">Who is nearer covers who is further away.</param>
        /// <param name="top">Where the lane lies.</param>
        /// <param name="size">How large boats are there.</param>
        public void Show(JourneyTeam team, int rank, int lane, double top, double size)
        {
            (ZIndex, y, scale) = (lane, top, size);
            (name.Text, record.Text) = ($"{rank}  {team.TeamName}", $"{team.Wins}-{team.Loses}");
            AutomationProperties.SetName(this, $"{rank}. {team.TeamName}, {record.Text}");
        }

        public void Go(double from, double to)
        {
            Transitions = null;
            SetValue(XProperty, from);
            Place();
            if (from != to && Motion.Instance.IsFull)
            {
                Transitions = [new DoubleTransition { Property = XProperty, Duration = Sail, Easing = new CubicEaseOut() }];
            }

            SetValue(XProperty, to);
        }

        protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
        {
            base.OnPropertyChanged(change);
            if (change.Property == XProperty)
            {
                Place();
            }
        }

        private void Place()
        {
            Rect place = GetPlace(GetValue(XProperty), y, scale);
            PlanPanel.SetPlace(this, place);
            PlanPanel.SetPlace(Plate, new Rect(place.Center.X - PlateWidth / 2, y + 13 * scale, PlateWidth, PlateHeight));
        }
    }

    /// <summary>The part of a boat that takes clicks.</summary>
    private sealed class Sails : Control
    {
        private static readonly Geometry Shape = Geometry.Parse("M76 8L8 144L14 182H138L142 144Z");

        public override void Render(DrawingContext context)
        {
            double scale = Bounds.Width / 152;
            using (context.PushTransform(Matrix.CreateScale(scale, scale)))
            {
                context.DrawGeometry(Brushes.Transparent, null, Shape);
            }
        }
    }
}
