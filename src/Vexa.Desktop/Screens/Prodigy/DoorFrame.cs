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

    private const double Edge = 28;
    private const double LeastNamesWidth = 250;

    // In units of the drawing.
    private const double RowDistance = 56;
    private const double NamesLeft = 624;
    private static readonly Size Drawing = new(1232, 900);
    private static readonly Rect Hoop = new(680, 660, 170, 196);
    private static readonly Rect Standing = new(-40, 232, 668, 668);

    private readonly SceneView yard = new() { Scene = "home.evening" };
    private readonly SceneView room = new() { Scene = "room.home" };
    private readonly SceneView hoop = new() { Scene = "home.hoop" };
    private readonly PictureView person = new();
    private readonly DoorScale scale = new();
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
        limits = [.. years.Select((name, index) => CreateLimit(name, index, index == year))];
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
                child is SkillMark ? new Size(GetNamesWidth(availableSize), MarkNames.Height)
                : child == header ? new Size(GetNamesLeft(availableSize) - (NamesLeft - DoorScale.Left) * size - 2 * Edge, availableSize.Height)
                : availableSize);
        }

        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double size = finalSize.Height / Drawing.Height;
        (double names, double width) = (GetNamesLeft(finalSize), GetNamesWidth(finalSize));
        Vector aside = new(names - NamesLeft * size, 0);
        room.Arrange(new Rect(Drawing * size).Translate(aside));
        yard.Arrange(new Rect(new Point(finalSize.Width - Drawing.Width * size, 0), Drawing * size));
        person.Arrange((Standing * size).Translate(aside));
        header?.Arrange(new Rect(new Point(Edge, Edge - 4), header.DesiredSize));
        scale.Arrange(new Rect(finalSize).Translate(aside));

        double[] lines = [.. limits.Select((_, year) => DoorScale.GetLimit(year) * size)];
        foreach ((TextBlock limit, double line) in limits.Zip(lines))
        {
            limit.Arrange(new Rect(names, line - MarkNames.LimitHeight, width, MarkNames.LimitHeight));
        }

        SkillMark[] fromTop = [.. marks.OrderByDescending(mark => mark.Level)];
        double[] heights = [.. fromTop.Select(mark => DoorScale.GetHeight(mark.Level) * size)];
        double[] places = MarkNames.SpreadOut(heights, finalSize.Height, Math.Max(MarkNames.Height, RowDistance * size), lines);
        foreach ((SkillMark mark, double place) in fromTop.Zip(places))
        {
            mark.Arrange(new Rect(names, place - MarkNames.Height / 2, width, MarkNames.Height));
        }

        // The hoop in the yard is seen when no name and no panel stands before it.
        hoop.Arrange((Hoop * size).Translate(aside));
        hoop.Opacity = names + width >= Hoop.Right * size + aside.X && places.All(place => place + MarkNames.Height / 2 < Hoop.Top * size) ? 1 : 0;
        scale.Draw(size, names - aside.X, names - aside.X + width, heights.Zip(places));
        return finalSize;
    }

    /// <summary>In a high window the drawing moves to the left, so that the names can be read.</summary>
    private double GetNamesLeft(Size area) =>
        Math.Min(NamesLeft * area.Height / Drawing.Height, marks.Count == 0 ? double.PositiveInfinity : area.Width - PanelWidth - Edge / 2 - LeastNamesWidth);

    private double GetNamesWidth(Size area) => Math.Max(0, area.Width - PanelWidth - GetNamesLeft(area) - Edge / 2);

    private static TextBlock CreateLimit(string name, int year, bool isNow)
    {
        string label = isNow ? TranslationService.Instance.GetString("prodigy_this_year") : name;
        TextBlock limit = new() { Text = $"{label} {ProdigyEngine.GetMaxSkillLevel(year)}", Classes = { "caption" }, TextAlignment = TextAlignment.Right };
        (limit.Foreground, limit.FontWeight) = isNow ? (DoorScale.NowColor, FontWeight.Bold) : (DoorScale.LimitColor, FontWeight.Medium);
        return limit;
    }
}
