using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;
using Material.Icons;
using SkillType = Vexa.Game.League.DraftScoutSkillMetadata.DraftScoutSkillType;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>One thing that a scout can learn, as a road across the map: a pin stands where he has been, and the next stop is for sale.</summary>
public sealed class ScoutRoad : Panel
{
    private const double Start = 232;
    private const double FirstStop = 352;

    /// <summary>What the road still needs behind its last stop.</summary>
    private const double Rest = 100;

    private const double PinWidth = 48;
    private const double PinHeight = 68;

    private static readonly Size SignSize = new(236, 100);
    private static readonly TimeSpan DropTime = TimeSpan.FromMilliseconds(400);
    private static readonly IBrush Paper = new ImmutableSolidColorBrush(Tones.Paper);
    private static readonly IBrush Ink = new ImmutableSolidColorBrush(Tones.Print);
    private static readonly IBrush Soft = new ImmutableSolidColorBrush(Color.FromRgb(0x58, 0x62, 0x71));

    private readonly DraftScoutSkillMetadata skill;

    /// <summary>Each road bends elsewhere.</summary>
    private readonly double bend;

    private readonly Track track;
    private readonly Border sign;
    private readonly TextBlock details = new() { FontSize = 13, LineHeight = 18, FontWeight = FontWeight.Medium, Foreground = Soft, TextWrapping = TextWrapping.Wrap };
    private readonly Button lesson = new() { Name = "UpgradeButton", Classes = { "lesson" } };
    private readonly List<SceneView> pins = [];

    public ScoutRoad(DraftScoutSkillMetadata skill, int index)
    {
        this.skill = skill;
        bend = index * 1.7;
        track = new Track(this);
        sign = MakeSign();
        lesson.Click += (_, _) => LessonWanted?.Invoke();
        Children.AddRange([track, sign, lesson]);
    }

    public event Action? LessonWanted;

    /// <param name="known">What he has learned of it.</param>
    /// <param name="isFresh">The last level only now.</param>
    public void Show(MinorCoachSkill? known, bool isFresh = false)
    {
        int level = Math.Min(known?.Level ?? 0, skill.MaxLevel);
        bool isComplete = level == skill.MaxLevel;
        details.Text = skill.GetDescription(known);
        AutomationProperties.SetName(sign, $"{skill.Name}, {level}/{skill.MaxLevel}");
        lesson.Content = isComplete
            ? TranslationService.Instance.GetString("scouts_knows_all")
            : TranslationService.Instance.GetString("scouts_learn_for", skill.GetPrice(known));
        lesson.IsEnabled = !isComplete;
        while (pins.Count < level)
        {
            SceneView pin = new() { Scene = "scout.pin" };
            pins.Add(pin);
            Children.Insert(Children.Count - 1, pin);
        }

        track.InvalidateVisual();
        InvalidateArrange();
        if (isFresh && Motion.Instance.IsFull)
        {
            Drop(pins[^1]).Watch();
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        track.Measure(availableSize);
        sign.Measure(SignSize);
        lesson.Measure(Size.Infinity);
        pins.ForEach(pin => pin.Measure(new Size(PinWidth, PinHeight)));
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        track.Arrange(new Rect(finalSize));
        sign.Arrange(new Rect(new Point(20, (finalSize.Height - SignSize.Height) / 2 - 4), SignSize));
        foreach ((int index, SceneView pin) in pins.Index())
        {
            Point stop = GetStop(index, finalSize);
            pin.Arrange(new Rect(stop.X - PinWidth / 2, stop.Y - PinHeight + 2, PinWidth, PinHeight));
        }

        Point next = GetStop(Math.Min(pins.Count, skill.MaxLevel - 1), finalSize);
        Size size = lesson.DesiredSize;
        double x = Math.Min(next.X - size.Width / 2, finalSize.Width - size.Width - 8);
        lesson.Arrange(new Rect(new Point(x, Math.Min(next.Y + 20, finalSize.Height - size.Height - 4)), size));
        return finalSize;
    }

    private static Task Drop(SceneView pin) => new Animation
    {
        Duration = DropTime,
        Easing = new QuadraticEaseIn(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, -160.0) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 0.0) } },
        },
    }.RunAsync(pin);

    private double GetHeight(double x, Size room) => room.Height / 2 - 4 + 16 * Math.Sin((x - Start) / 92 + bend);

    private Point GetStop(int index, Size room)
    {
        double x = FirstStop + index * (room.Width - FirstStop - Rest) / (skill.MaxLevel - 0.8);
        return new Point(x, GetHeight(x, room));
    }

    /// <summary>Where the road begins.</summary>
    private Border MakeSign()
    {
        Icon icon = new() { Kind = Enum.Parse<MaterialIconKind>(skill.Icon), Size = 20, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        icon[!Icon.ForegroundProperty] = new DynamicResourceExtension("on");
        Border disc = new() { Width = 34, Height = 34, CornerRadius = new CornerRadius(17), Child = icon };
        disc[!Border.BackgroundProperty] = new DynamicResourceExtension("fill");
        NameText name = new() { Text = skill.Name, FontSize = 17, FontWeight = FontWeight.ExtraBold, Foreground = Ink, VerticalAlignment = VerticalAlignment.Center };
        Grid.SetColumn(name, 1);
        return new Border
        {
            Background = Paper,
            CornerRadius = new CornerRadius(8),
            Padding = new Thickness(12, 9, 12, 0),
            Child = new StackPanel
            {
                Spacing = 7,
                Children = { new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 10, Children = { disc, name } }, details },
            },
        };
    }

    /// <summary>The road itself: wide for whoever is in the lead, narrow across the land, and rails for the night.</summary>
    private sealed class Track(ScoutRoad road) : Control
    {
        private const double Piece = 12;
        private static readonly IBrush Edge = new ImmutableSolidColorBrush(Color.Parse("#8A7A5E"));
        private static readonly Pen[] Highway = [Line(Tones.Paper, 17), Line(Color.Parse("#E0A93A"), 11)];
        private static readonly Pen[] BackRoad = [Line(Tones.Paper, 11), Line(Color.Parse("#B58A55"), 7)];
        private static readonly Pen[] Rails = [Line(Color.Parse("#5B6573"), 12), new Pen(Paper, 6, new DashStyle([1 / 6.0, 14 / 6.0], 0), PenLineCap.Round)];

        public override void Render(DrawingContext context)
        {
            Size room = Bounds.Size;
            StreamGeometry way = new();
            using (StreamGeometryContext line = way.Open())
            {
                line.BeginFigure(new Point(Start, road.GetHeight(Start, room)), false);
                for (double x = Start + Piece; x < room.Width + 2 * Piece; x += Piece)
                {
                    line.LineTo(new Point(x, road.GetHeight(x, room)));
                }

                line.EndFigure(false);
            }

            foreach (Pen pen in road.skill.Type switch { SkillType.GuardsSpeed => BackRoad, SkillType.ForwardsSpeed => Rails, _ => Highway })
            {
                context.DrawGeometry(null, pen, way);
            }

            for (int stop = 0; stop < road.skill.MaxLevel; stop++)
            {
                (IBrush outer, double radius, IBrush inner, double hole) = stop.CompareTo(road.pins.Count) switch
                {
                    < 0 => (Ink, 9, Ink, 0),
                    0 => (Ink, 11, Brushes.White, 7),
                    _ => (Edge, 9.0, Paper, 6.0),
                };
                Point place = road.GetStop(stop, room);
                context.DrawEllipse(outer, null, place, radius, radius);
                context.DrawEllipse(inner, null, place, hole, hole);
            }
        }

        private static Pen Line(Color color, double width) => new(new ImmutableSolidColorBrush(color), width, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round);
    }
}
