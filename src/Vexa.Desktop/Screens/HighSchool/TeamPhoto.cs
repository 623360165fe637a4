using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The school's team before the bleachers, the tallest at the back, the coach always in front. Who is clicked is opened.</summary>
public sealed class TeamPhoto : FillingPanel
{
    private const int MostInOneRow = 4;
    private const int MostInTwoRows = 15;

    /// <summary>Free above the tallest, where the buttons are.</summary>
    private const double Headroom = 46;

    /// <summary>Of the photo's height, so that somebody alone doesn't fill it.</summary>
    private const double LargestPortrait = 0.72;

    // In shares of a portrait's side.
    private const double LeastRise = 0.45;
    private const double MostRise = 0.58;
    private const double ClosestSpacing = 0.43;
    private const double WidestSpacing = 0.62;
    private const double HeadWidth = 0.5;
    private const double CoachSize = 1.1;

    /// <summary>Those beside the coach stand this much further away, so that his hair hides no eye.</summary>
    private const double CoachRoom = 0.1;

    /// <summary>Where the face is in a portrait.</summary>
    private static readonly Rect Face = new(0.29, 0.16, 0.42, 0.5);

    private readonly PictureView photo = new();
    private List<List<Person>> rows = [];
    private SportsTeam? team;
    private Size shown;

    public TeamPhoto()
    {
        ClipToBounds = true;
        Children.Add(photo);
    }

    public event Action<string>? PlayerOpened;

    /// <param name="school">In whose colours the gym is painted; the coach's club's before he has one.</param>
    public void Show(SportsTeam? school, IEnumerable<BasketballPlayer> players, Picture coach)
    {
        team = school;
        List<Person> people = [.. players.OrderBy(player => player.GetMeasuredHeight()).Select(player => new Person(TeamUiUtils.GetPortrait(player, school, hasGround: false), CreateFace(player)))];
        rows = Arrange(people, new Person(coach, null));
        Children.RemoveRange(1, Children.Count - 1);
        Children.AddRange(rows.SelectMany(row => row).Select(person => person.Button).OfType<Button>());
        shown = default;
        InvalidateMeasure();
        InvalidateArrange();
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (rows.Count > 0 && finalSize != shown && finalSize is { Width: > 0, Height: > 0 })
        {
            shown = finalSize;
            photo.Source = new TeamPhotoPicture(finalSize, ScenePicture.Of("room.bleachers", team ?? CoachedTeam.Find()), FindPlaces(finalSize));
        }

        photo.Arrange(new Rect(finalSize));
        return finalSize;
    }

    /// <summary>The shortest stand in front, around the coach.</summary>
    private static List<List<Person>> Arrange(List<Person> players, Person coach)
    {
        int count = players.Count + 1;
        int rowsCount = count <= MostInOneRow ? 1 : count <= MostInTwoRows ? 2 : 3;
        List<List<Person>> rows = [];
        int used = 0;
        for (int row = 0; row < rowsCount; row++)
        {
            int size = (count - used + rowsCount - row - 1) / (rowsCount - row);
            int coachs = row == 0 ? 1 : 0;
            rows.Add(players.GetRange(used - (1 - coachs), size - coachs));
            used += size;
        }

        rows[0].Insert(rows[0].Count / 2, coach);
        return rows;
    }

    /// <summary>From the back to the front, the coach last.</summary>
    private List<TeamPhotoPicture.Place> FindPlaces(Size room)
    {
        int steps = rows.Count - 1;
        double gaps = rows.Max(row => row.Count) - 1 + (HasEqualRows ? 0.5 : 0);
        double side = new[]
        {
            (room.Height - Headroom) / (1 + LeastRise * steps),
            room.Width / (gaps * ClosestSpacing + HeadWidth + 2 * CoachRoom),
            room.Height * LargestPortrait,
        }.Min();
        double spacing = Math.Min((room.Width - side * (HeadWidth + 2 * CoachRoom)) / Math.Max(1, gaps), side * WidestSpacing);
        double rise = side * Math.Clamp((room.Height - Headroom - side) / side / Math.Max(1, steps), LeastRise, MostRise);
        int coachPlace = rows[0].FindIndex(person => person.Button is null);
        List<TeamPhotoPicture.Place> places = [];
        for (int row = rows.Count - 1; row >= 0; row--)
        {
            // People look between the heads of those before them.
            double shift = HasEqualRows ? row % 2 == 0 ? -0.25 : 0.25 : 0;
            for (int i = 0; i < rows[row].Count; i++)
            {
                Person person = rows[row][i];
                double size = person.Button is null ? side * CoachSize : side;
                double aside = row == 0 ? Math.Sign(i - coachPlace) * side * CoachRoom : 0;
                double middle = room.Width / 2 + (i - (rows[row].Count - 1) / 2.0 + shift) * spacing + aside;
                Rect where = new(middle - size / 2, room.Height - row * rise - side, size, size);
                places.Add(new TeamPhotoPicture.Place(person.Portrait, where));
                person.Button?.Arrange(new Rect(where.Position + new Vector(Face.X, Face.Y) * size, Face.Size * size));
            }
        }

        int coach = places.Count - rows[0].Count + coachPlace;
        return [.. places[..coach], .. places[(coach + 1)..], places[coach]];
    }

    private bool HasEqualRows => rows.Count > 1 && rows[0].Count % 2 == rows[1].Count % 2;

    private Button CreateFace(BasketballPlayer player)
    {
        string name = $"{player.Name}, {TranslationService.Instance.GetStringArray("player_positions")[player.Position]}";
        Button button = new() { Classes = { "face" } };
        ToolTip.SetTip(button, name);
        AutomationProperties.SetName(button, name);
        button.Click += (_, _) => PlayerOpened?.Invoke(player.Id);
        return button;
    }

    /// <param name="Button">Nothing for the coach.</param>
    private sealed record Person(Picture Portrait, Button? Button);
}
