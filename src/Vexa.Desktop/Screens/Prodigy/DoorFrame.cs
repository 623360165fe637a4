using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>
/// The door frame at home on which the prodigy is measured. He stands before it, and each of his skills has its mark on the scale. The
/// drawing takes the whole height; at its right may lie panels.
/// </summary>
public sealed class DoorFrame : Panel
{
    /// <summary>How much of the right side others take.</summary>
    public static readonly StyledProperty<double> PanelWidthProperty = AvaloniaProperty.Register<DoorFrame, double>(nameof(PanelWidth));

    private const double RowHeight = 46;
    private const double RowDistance = 56;
    private const double LabelHeight = 18;
    private const double Edge = 28;

    // In units of the drawing.
    private const double NamesLeft = 624;
    private const double HoopTop = 660;
    private static readonly Size Drawing = new(1232, 900);
    private static readonly Rect Hoop = new(680, HoopTop, 170, 196);
    private static readonly Rect Standing = new(-40, 232, 668, 668);

    private readonly SceneView yard = new() { Scene = "room.home" };
    private readonly SceneView room = new() { Scene = "room.home" };
    private readonly SceneView hoop = new() { Scene = "home.hoop" };
    private readonly PictureView person = new();
    private readonly Scale scale = new();
    private IReadOnlyList<SkillMark> marks = [];
    private List<TextBlock> limits = [];
    private Control? header;

    static DoorFrame() => AffectsMeasure<DoorFrame>(PanelWidthProperty);

    public DoorFrame()
    {
        ClipToBounds = true;
        Children.AddRange([yard, room, hoop, person, scale]);
    }

    public double PanelWidth
    {
        get => GetValue(PanelWidthProperty);
        set => SetValue(PanelWidthProperty, value);
    }

    /// <summary>Stands on the wall, beside the frame.</summary>
    public Control? Header
    {
        get => header;
        set
        {
            header = value;
            Children.Add(value!);
        }
    }

    public Picture? Person
    {
        get => person.Source;
        set => person.Source = value;
    }

    /// <summary>The marks of the four skills, and how high he may grow each year.</summary>
    /// <param name="skills">Always the same ones; before the first time nothing is measured.</param>
    /// <param name="year">The one that he is in.</param>
    public void ShowMarks(IReadOnlyList<SkillMark> skills, int year)
    {
        Children.RemoveAll(limits);
        string[] years = TranslationService.Instance.GetStringsArray("prodigy_years");
        limits = [.. years.Select((name, index) => CreateLimit(index == year ? TranslationService.Instance.GetString("prodigy_this_year") : name, index, index == year))];
        Children.AddRange(limits);
        if (marks.Count == 0)
        {
            marks = skills;
            Children.AddRange(marks);
        }

        scale.Year = year;
        InvalidateArrange();
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double size = availableSize.Height / Drawing.Height;
        foreach (Control child in Children)
        {
            child.Measure(
                child is SkillMark ? new Size(GetNamesWidth(availableSize), RowHeight)
                : child == header ? new Size(Scale.Left * size - 2 * Edge, availableSize.Height)
                : availableSize);
        }

        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double size = finalSize.Height / Drawing.Height;
        (double names, double width) = (NamesLeft * size, GetNamesWidth(finalSize));
        room.Arrange(new Rect(Drawing * size));
        yard.Arrange(new Rect(new Point(finalSize.Width - Drawing.Width * size, 0), Drawing * size));
        person.Arrange(Standing * size);
        header?.Arrange(new Rect(new Point(Edge, Edge - 4), header.DesiredSize));
        scale.Arrange(new Rect(finalSize));

        foreach ((int index, TextBlock limit) in limits.Index())
        {
            limit.Arrange(new Rect(names, Scale.GetHeight(ProdigyEngine.GetMaxSkillLevel(index)) * size - LabelHeight, width, LabelHeight));
        }

        SkillMark[] fromTop = [.. marks.OrderByDescending(mark => mark.Level)];
        double[] heights = [.. fromTop.Select(mark => Scale.GetHeight(mark.Level) * size)];
        double[] places = SpreadOut(heights, finalSize.Height, [.. limits.Select((_, index) => Scale.GetHeight(ProdigyEngine.GetMaxSkillLevel(index)) * size)]);
        foreach ((int index, SkillMark mark) in fromTop.Index())
        {
            mark.Arrange(new Rect(names, places[index] - RowHeight / 2, width, RowHeight));
        }

        // The hoop in the yard is seen once no name stands before it.
        hoop.Arrange(Hoop * size);
        hoop.Opacity = places.All(place => place + RowHeight / 2 < HoopTop * size) ? 1 : 0;
        scale.Draw(size, names, names + width, heights.Zip(places));
        return finalSize;
    }

    private double GetNamesWidth(Size area) => Math.Max(0, area.Width - PanelWidth - NamesLeft * area.Height / Drawing.Height - Edge / 2);

    private static TextBlock CreateLimit(string year, int index, bool isNow)
    {
        TextBlock limit = new() { Text = $"{year} {ProdigyEngine.GetMaxSkillLevel(index)}", Classes = { "caption" }, TextAlignment = TextAlignment.Right, Foreground = isNow ? Scale.NowColor : Scale.LimitColor };
        if (isNow)
        {
            limit.FontWeight = FontWeight.Bold;
        }

        return limit;
    }

    /// <summary>
    /// Puts each name as near to its mark as it gets without touching another one or a limit. Both lists run from the top.
    /// </summary>
    internal static double[] SpreadOut(double[] heights, double room, double[] limits)
    {
        const double step = 1;
        double[] free = [.. Enumerable.Range(0, (int)(room / step)).Select(index => index * step).Where(IsFree)];

        // The least that the names down to this one are moved in all, for each place that it may take, and where the one above it then is.
        (double Moved, int Above)[][] ways = new (double, int)[heights.Length][];
        for (int name = 0; name < heights.Length; name++)
        {
            ways[name] = new (double, int)[free.Length];
            (double Moved, int Place) best = (name == 0 ? 0 : double.PositiveInfinity, -1);
            int next = 0;
            for (int place = 0; place < free.Length; place++)
            {
                for (; name > 0 && free[next] <= free[place] - RowDistance; next++)
                {
                    best = ways[name - 1][next].Moved < best.Moved ? (ways[name - 1][next].Moved, next) : best;
                }

                ways[name][place] = (best.Moved + Math.Abs(free[place] - heights[name]), best.Place);
            }
        }

        double[] places = new double[heights.Length];
        int chosen = heights.Length == 0 ? 0 : Array.IndexOf(ways[^1], ways[^1].Min());
        for (int name = heights.Length - 1; name >= 0; name--)
        {
            places[name] = free[chosen];
            chosen = ways[name][chosen].Above;
        }

        return places;

        bool IsFree(double place) =>
            place >= RowHeight / 2
            && place <= room - RowDistance / 2
            && limits.All(limit => place + RowHeight / 2 <= limit - LabelHeight || place - RowHeight / 2 >= limit);
    }

    /// <summary>What is drawn on the frame and from there to the names.</summary>
    private sealed class Scale : Control
    {
        public const double Left = 528;
        private const double End = 606;
        private const double Bottom = 840;
        private const double PerLevel = 7.7;

        public static readonly IBrush NowColor = new SolidColorBrush(Color.Parse("#E8C34A"));
        public static readonly IBrush LimitColor = new SolidColorBrush(Color.Parse("#B9C1CD"));

        private static readonly Pen Mark = new(new SolidColorBrush(Color.Parse("#C9423A")), 5, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round);
        private static readonly Pen Now = new(NowColor, 2, new DashStyle([3, 2], 0));
        private static readonly Pen Limit = new(new SolidColorBrush(Color.Parse("#66B9C1CD")), 1.5, new DashStyle([4, 3], 0));

        private (double Mark, double Name)[] lines = [];
        private double size;
        private double names;
        private double right;

        public Scale() => IsHitTestVisible = false;

        public int Year { get; set; }

        /// <summary>Where a level lies on the drawn scale.</summary>
        public static double GetHeight(int level) => Bottom - PerLevel * level;

        public void Draw(double newSize, double newNames, double newRight, IEnumerable<(double Mark, double Name)> newLines)
        {
            (size, names, right, lines) = (newSize, newNames, newRight, [.. newLines]);
            InvalidateVisual();
        }

        public override void Render(DrawingContext context)
        {
            if (lines.Length == 0)
            {
                return;
            }

            for (int year = 0; year < 4; year++)
            {
                double height = GetHeight(ProdigyEngine.GetMaxSkillLevel(year)) * size;
                context.DrawLine(year == Year ? Now : Limit, new Point(End * size, height), new Point(right, height));
            }

            foreach ((double mark, double name) in lines)
            {
                double bend = End * size - 12;
                context.DrawGeometry(null, Mark, new PolylineGeometry([new Point(Left * size, mark), new Point(bend, mark), new Point(names - 8, name)], false));
            }
        }
    }
}
