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
        plan.Children.RemoveRange(1, plan.Children.Count - 1);
        List<JourneyTeam> standings = league.GetStandings();
        int lead = Math.Max(standings.Max(team => team.wins) - standings.Min(team => team.wins), 1);
        double byWins = Math.Min(1, lead / (double)LeadsOfFullCourse);
        List<(JourneyTeam Team, int Rank, int Lane, double X)> fleet = [.. standings.Index().Select(place => (
            place.Item,
            place.Index + 1,
            (place.Index + 1) * LaneStep % Lanes,
            Start + Course * (byWins * (place.Item.wins - standings.Min(team => team.wins)) / lead + (1 - byWins) * (1 - place.Index / (Lanes - 1.0)))))];
        List<(Boat Boat, double From, double To)> boats = [];
        // Who is nearer covers who is further away.
        foreach ((JourneyTeam team, int rank, int lane, double x) in fleet.OrderBy(boat => boat.Lane))
        {
            double y = 350 + lane * 19.5 + lane * lane * 1.45;
            double scale = 0.6 + lane * 0.036;
            int won = before?.GetTeamById(team.teamId) is { } known ? Math.Max(0, team.wins - known.wins) : 0;
            double old = x - won * Course / Math.Max(lead, LeadsOfFullCourse);
            if (won > 0)
            {
                plan.Add(CreateWake(), new Rect(old - 30 * scale, y - 3, x - old, 11 * scale));
                plan.Add(new PictureView { Source = new BoatPicture(null) }, GetPlace(old, y, scale));
            }

            Boat boat = new(team, rank, y, scale);
            boat.Click += (_, _) => BoatOpened?.Invoke(team);
            boat.Plate.Tapped += (_, _) => BoatOpened?.Invoke(team);
            boats.Add((boat, hasSailed ? x : old, x));
        }

        plan.Children.AddRange(boats.Select(way => way.Boat));
        // No sail hides a name.
        plan.Children.AddRange(boats.Select(way => way.Boat.Plate));
        // What isn't on the sea yet can't sail.
        boats.ForEach(way => way.Boat.Go(way.From, way.To));
        hasSailed |= boats.Exists(way => way.From != way.To);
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

        private readonly double y;
        private readonly double scale;

        public Boat(JourneyTeam team, int rank, double y, double scale)
        {
            (this.y, this.scale) = (y, scale);
            Classes.Add("drawn");
            Name = team.teamId + "Boat";
            string record = $"{team.wins}-{team.loses}";
            AutomationProperties.SetName(this, $"{rank}. {team.teamName}, {record}");
            Content = new PictureView { Source = new BoatPicture(EmblemDesign.Of(team.GetTeamLogo())) };
            TextBlock name = new() { Text = $"{rank}  {team.teamName}", FontSize = 12, FontWeight = FontWeight.Bold };
            TextBlock score = new() { Text = record, FontSize = 12, FontWeight = FontWeight.Medium, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t3") };
            Plate = new Border
            {
                Padding = new Thickness(11, 3),
                CornerRadius = new CornerRadius(11),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Top,
                Child = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8, Children = { name, score } },
                [!Border.BackgroundProperty] = new DynamicResourceExtension("s1-arena"),
            };
        }

        /// <summary>Keeps its size, however far away the boat is.</summary>
        public Border Plate { get; }

        protected override Type StyleKeyOverride => typeof(Button);

        public void Go(double from, double to)
        {
            SetValue(XProperty, from);
            Place();
            if (from != to && !Motion.Instance.IsOff)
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
}
