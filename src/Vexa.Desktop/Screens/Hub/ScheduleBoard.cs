using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Material.Icons;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The season as a board game: its fields run clockwise and inwards, and lead to the cup. The coach stands on the one of today.</summary>
public sealed class ScheduleBoard : Panel
{
    private const int Columns = 13;
    private const int Rows = 8;
    private const double Gap = 5;
    private const double Way = 26;
    private const double MarkSize = 26;
    private const double PawnWidth = 42;
    private const double FaceSize = 31;

    /// <summary>The fields in the middle that stay free, whatever the length of a season: column, row, width and height.</summary>
    private static readonly (int X, int Y, int Width, int Height) Middle = (2, 3, 6, 3);

    private readonly List<ScheduleField> fields = [];
    private readonly List<(int Field, Control Mark)> marks = [];
    private readonly Trail trail = new();

    /// <summary>Stands over the end of the way.</summary>
    private readonly TextBlock goal = new()
    {
        FontSize = 20,
        FontWeight = FontWeight.ExtraBold,
        HorizontalAlignment = HorizontalAlignment.Center,
    };

    private Control? pawn;
    private Control? middle;

    public event Action<CoachSchedule.Entry>? Opened;

    public static MaterialIconKind GetIcon(CoachSchedule.Occasion occasion) => occasion switch
    {
        CoachSchedule.Occasion.DraftOpening => MaterialIconKind.Binoculars,
        CoachSchedule.Occasion.LegendsContest => MaterialIconKind.Star,
        CoachSchedule.Occasion.TradeDeadline => MaterialIconKind.SwapHorizontal,
        CoachSchedule.Occasion.Draft or CoachSchedule.Occasion.DraftProjection => MaterialIconKind.AccountStar,
        _ => MaterialIconKind.Vote,
    };

    /// <summary>A date's golden token.</summary>
    public static Border MakeToken(CoachSchedule.Occasion occasion, double size) => new()
    {
        Width = size,
        Height = size,
        CornerRadius = new CornerRadius(size / 2),
        Background = new ImmutableSolidColorBrush(Color.FromRgb(0xE8, 0xB9, 0x44)),
        IsHitTestVisible = false,
        Child = new Icon { Kind = GetIcon(occasion), Size = size * 0.68, Foreground = new ImmutableSolidColorBrush(Tones.Print), HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center },
    };

    /// <param name="dates">Between the games.</param>
    /// <param name="walker">Who lives through this season.</param>
    /// <param name="center">What stands in the middle of the board. A preseason has nothing there: it is a short way to opening day.</param>
    public void Show(IEnumerable<ScheduleField> games, IReadOnlyCollection<CoachSchedule.Entry> dates, BasketballTeam own, Person walker, Control? center)
    {
        Children.Clear();
        fields.Clear();
        marks.Clear();
        fields.AddRange(games.Take(Columns * Rows));
        trail.Ink = new ImmutablePen(new ImmutableSolidColorBrush(ScheduleField.Shade(TeamUiUtils.GetTeamColor(own), 0.4)), Way, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round);
        Children.Add(trail);
        foreach (ScheduleField field in fields)
        {
            field.Click += (_, _) => Opened?.Invoke(field.Entry);
            Children.Add(field);
        }

        foreach (CoachSchedule.Entry date in dates)
        {
            // A date without a game of the club stands on the next one.
            if (fields.FindIndex(field => field.Entry.Day >= date.Day) is >= 0 and int field)
            {
                marks.Add((field, MakeToken(date.What!.Value, MarkSize)));
            }
        }

        Children.AddRange(marks.Select(mark => mark.Mark));
        pawn = fields.Exists(field => field.IsToday) ? MakePawn(own, walker) : null;
        if (pawn is not null)
        {
            Children.Add(pawn);
        }

        middle = center;
        if (center is not null)
        {
            Children.Add(center);
        }

        goal.Text = TranslationService.Instance.GetString(center is null ? "next_step_opening_day" : "schedule_playoffs");
        goal.VerticalAlignment = center is null ? VerticalAlignment.Center : VerticalAlignment.Bottom;
        Children.Add(goal);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control child in Children)
        {
            child.Measure(child == middle ? FindMiddle(availableSize).Size : availableSize);
        }

        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // The few games of a preseason stand in one row, and opening day behind them.
        bool isRow = middle is null;
        double width = (finalSize.Width + Gap) / (isRow ? fields.Count + 2 : Columns), height = isRow ? width : (finalSize.Height + Gap) / Rows;
        double top = isRow ? (finalSize.Height - height) / 2 : 0;
        IEnumerable<(int X, int Y)> way = isRow ? Enumerable.Range(0, fields.Count).Select(x => (x, 0)) : FindWay(fields.Count);
        foreach (((int x, int y), ScheduleField field) in way.Zip(fields))
        {
            Rect place = new(x * width, top + y * height, width - Gap, height - Gap);
            field.Arrange(place);
            if (field.IsToday)
            {
                pawn?.Arrange(new Rect(place.Right - PawnWidth - 1, place.Center.Y - PawnWidth * 0.72, PawnWidth, PawnWidth * 92 / 64));
            }
        }

        foreach ((int index, Control mark) in marks)
        {
            mark.Arrange(new Rect(fields[index].Bounds.TopRight + new Point(-MarkSize - 2, 2), new Size(MarkSize, MarkSize)));
        }

        middle?.Arrange(FindMiddle(finalSize));
        trail.Points = [.. fields.Select(field => field.Bounds.Center)];
        if (isRow)
        {
            goal.Arrange(new Rect(fields.Count * width, top, 2 * width, height - Gap));
        }
        else if (fields.Count > 0)
        {
            LeadToCup(width, height);
        }

        trail.Arrange(new Rect(finalSize));
        return finalSize;
    }

    /// <summary>From the last game straight on as long as that leads nearer to the cup's foot, and around one corner. Short seasons end far from it.</summary>
    private void LeadToCup(double width, double height)
    {
        Point last = trail.Points[^1], cup = new((Middle.X + Middle.Width * 0.76) * width, (Middle.Y + Middle.Height - 0.5) * height - Gap / 2);
        List<(int X, int Y)> way = FindWay(fields.Count + 1);
        Vector ahead = new(way[^1].X - way[^2].X, way[^1].Y - way[^2].Y);
        // Not a hair less, when the last game is on a level with the cup's foot.
        bool isNearer = Vector.Dot(ahead, cup - last) >= -1;
        bool turnsAtCup = ahead.Y == 0 == isNearer;
        trail.Points.Add(turnsAtCup ? new Point(cup.X, last.Y) : new Point(last.X, cup.Y));
        trail.Points.Add(cup);
        // The word stands beside the way, where neither fields nor dates are.
        double row = turnsAtCup && last.Y < cup.Y - 1 ? Middle.Y - 1 : Middle.Y + 1;
        double center = !turnsAtCup ? last.X + Math.Sign(cup.X - last.X) * 0.9 * width
            : row < Middle.Y ? cup.X + 1.1 * width
            : (Middle.X + Middle.Width + 1) * width;
        goal.Arrange(new Rect(center - width, row * height, 2 * width, height - 2 * Gap));
    }

    private static Rect FindMiddle(Size room)
    {
        double width = (room.Width + Gap) / Columns, height = (room.Height + Gap) / Rows;
        return new Rect(Middle.X * width, Middle.Y * height, Middle.Width * width - Gap, Middle.Height * height - Gap);
    }

    private static Panel MakePawn(BasketballTeam own, Person walker) => new()
    {
        IsHitTestVisible = false,
        Children =
        {
            new SceneView { Scene = "board.pawn", Team = own },
            new Portrait
            {
                Person = walker,
                Team = own,
                Width = FaceSize,
                Height = FaceSize,
                CornerRadius = new CornerRadius(FaceSize / 2),
                VerticalAlignment = VerticalAlignment.Top,
                Margin = new Thickness(0, 3, 0, 0),
            },
        },
    };

    /// <summary>From the corner clockwise, and round after round further inwards.</summary>
    private static List<(int X, int Y)> FindWay(int length)
    {
        List<(int, int)> way = [];
        for (int ring = 0; way.Count < length; ring++)
        {
            (int left, int right, int top, int bottom) = (ring, Columns - 1 - ring, ring, Rows - 1 - ring);
            way.AddRange(Enumerable.Range(left, right - left + 1).Select(x => (x, top)));
            way.AddRange(Enumerable.Range(top + 1, bottom - top).Select(y => (right, y)));
            way.AddRange(Enumerable.Range(left, right - left).Reverse().Select(x => (x, bottom)));
            way.AddRange(Enumerable.Range(top + 1, Math.Max(0, bottom - top - 1)).Reverse().Select(y => (left, y)));
        }

        return way[..length];
    }

    /// <summary>The way under the fields.</summary>
    private sealed class Trail : Control
    {
        public IPen? Ink { get; set; }

        public List<Point> Points { get; set; } = [];

        public override void Render(DrawingContext context)
        {
            if (Points.Count > 1)
            {
                context.DrawGeometry(null, Ink, new PolylineGeometry(Points, isFilled: false));
            }
        }
    }
}
