/*
 * Draws the standings of a conference as a staircase with a person on each step. Show builds the
 * children for one set of rows: hall, confetti, persons, steps and whatever the own person
 * carries. ArrangeOverride then places them by hand from the size it is given, using the places
 * and the burden that Show left in the fields. Clicking a step raises TeamOpened with the team's
 * id, and the owner decides what to open.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A conference on the stairs: a step for each place, the first at the right, and on it the club's coach. A step opens its club.</summary>
public sealed class Stairs : FillingPanel
{
    /// <summary>The height in which everything was drawn.</summary>
    private const double DrawnHeight = 808;

    /// <summary>
    /// The widths and sizes here hold at scale 1; ArrangeOverride multiplies them by the scale it
    /// works out.
    /// </summary>
    private const double StepWidth = 82;
    private const double LowestStep = 142;

    /// <summary>The stairs begin there, as a share of the height.</summary>
    private const double Top = 0.372;

    private const double OwnSize = 176;
    private const double CarryingSize = 152;
    private const double OtherSize = 122;

    /// <summary>How much higher somebody stands who carries something.</summary>
    private const double Lift = 42;

    private const double TallStep = 170;

    /// <summary>Of the hall, right of the window.</summary>
    private const double HiddenWall = 70;

    private static readonly Color Night = Color.FromRgb(0x0A, 0x0C, 0x12);
    private static readonly IBrush Soft = new ImmutableSolidColorBrush(Color.FromRgb(0xD5, 0xDB, 0xE3));

    /// <summary>The window through which the evening comes in stands at the right end of the hall.</summary>
    private readonly SceneView hall = new() { Scene = "season.hall" };

    /// <summary>
    /// In the order of the rows, which ArrangeOverride turns into positions; the order of drawing
    /// is kept apart, in Children.
    /// </summary>
    private readonly List<Place> places = [];
    private SceneView? burden;
    private Confetti? confetti;

    public event Action<string>? TeamOpened;

    /// <summary>What is held at the end of a season.</summary>
    public enum Burden
    {
        Nothing,
        Cup,

        /// <summary>With what stood on his desk.</summary>
        Box,
    }

    /// <param name="rows">From first to last, cut after the last place in the playoffs.</param>
    /// <param name="hero">Who stands on the step of the own club.</param>
    public void Show(IReadOnlyList<StandingsRow> rows, BasketballSeason season, BasketballTeam own, Person hero, Burden carried)
    {
        // Children are drawn in the order they are added, so the sequence in this method settles
        // who covers whom.
        Children.Clear();
        Children.Add(hall);
        confetti = carried == Burden.Cup ? Confetti.Of(own) : null;
        if (confetti is not null)
        {
            Children.Add(confetti);
        }

        places.Clear();
        Color wall = Tones.Wall(TeamUiUtils.GetTeamColor(own));
        // Index of the row that carries the cut. When none does, the fallback is the last index,
        // and each step counts as inside.
        int inside = rows.Index().FirstOrDefault(row => row.Item.IsCut, (rows.Count - 1, null!)).Index;
        foreach ((int index, StandingsRow row) in rows.Index())
        {
            // A row whose team is not found in the season gets no step, and the others share the
            // width.
            if (season.GetTeamById(row.TeamId) is { } team)
            {
                // What is carried decides the own person's face; with empty hands it is the place:
                // of 15 rows, indexes 0 to 6 grin and the rest stay calm.
                PictureView person = row.IsOwn
                    ? MakePerson(hero, team, carried == Burden.Box ? "frown" : carried == Burden.Cup ? "laugh" : index < rows.Count / 2 ? "grin" : "calm", turn: 0)
                    : MakePerson(Person.CoachOf(team), team, GetMouth(index, rows.Count), turn: 0.4);
                places.Add(new Place(person, MakeStep(row, team, wall, index <= inside), row.IsOwn));
            }
        }

        burden = carried == Burden.Nothing ? null : new SceneView { Scene = carried == Burden.Cup ? "title.cup" : "season.box" };

        // Who stands behind is covered by the steps; the own person stands before the others.
        foreach (Place place in places.OrderBy(place => place.IsOwn))
        {
            Children.Add(place.Person);
        }

        // The steps come after the persons and hide their lower ends; the burden comes last and so
        // lies in front of both.
        Children.AddRange(places.Select(place => place.Step));
        if (burden is not null)
        {
            Children.Add(burden);
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // With no places there would be no step width to divide by, so nothing is arranged.
        if (places.Count == 0)
        {
            return finalSize;
        }

        (double width, double height) = finalSize;
        Size room = hall.Source!.Frame;
        // What lies below the stairs' foot is never seen.
        Size drawn = room * Math.Max(width / (room.Width - HiddenWall), height / DrawnHeight);
        // The larger of the two ratios makes the picture cover the panel both ways. Its right edge
        // is pushed beyond the panel by the share of the hidden wall, which is then cut off from
        // view.
        hall.Arrange(new Rect(width - drawn.Width * (1 - HiddenWall / room.Width), 0, drawn.Width, drawn.Height));
        confetti?.Arrange(new Rect(finalSize));
        double step = width / places.Count;
        // The tighter of width and height decides, up to a scale of 2. A step 82 wide at a height
        // of 808 gives the smaller of 1 and 1.12, so 1.
        double scale = Math.Min(Math.Min(step / StepWidth, height / DrawnHeight + 0.12), 2);
        // Spreads the places evenly so that the last step is still LowestStep high. At height 808,
        // scale 1 and 15 places, top is about 300.6 and each step lies about 26.1 lower than the
        // one before. A single place needs no rise, and the check avoids dividing by zero.
        double top = height * Top, rise = places.Count > 1 ? (height - LowestStep * scale - top) / (places.Count - 1) : 0;
        foreach ((int index, Place place) in places.Index())
        {
            // Index 0 lands at the right end, and x falls by one step width for each further
            // place.
            double x = width - (index + 1) * step, y = top + index * rise;
            bool isCarrying = place.IsOwn && burden is not null;
            double up = isCarrying ? Lift * scale : 0;
            double size = (isCarrying ? CarryingSize : place.IsOwn ? OwnSize : OtherSize) * scale;
            // Pixels for one unit of the portrait, used to convert between the panel and the
            // picture.
            double unit = size / PortraitPicture.Side;
            if (place.Person.Source is StandingPicture picture)
            {
                // The picture is told how far the person is lifted, plus a margin of ten, in its
                // own units. The frame has to be read from this new picture, not from the one
                // before.
                place.Person.Source = picture with { Down = Math.Round((up + 10) / unit) };
                Size frame = place.Person.Source.Frame * unit;
                place.Person.Arrange(new Rect(x + step / 2 - size / 2, y - size * 0.95 - up - StandingPicture.Above * unit, frame.Width, frame.Height));
            }

            place.Step.Arrange(new Rect(x, y, step, height - y));
            place.Figures.Width = Math.Min(step, StepWidth * scale);
            // On a step lower than TallStep the number shrinks from 30 to 20, which leaves more
            // room for the emblem and figures above it.
            place.Number.FontSize = (height - y > TallStep * scale ? 30 : 20) * scale;
            if (place.IsOwn && burden is { Source: { } thing })
            {
                // The width is fixed by what is carried, and the height follows from the picture's
                // proportions.
                double burdenWidth = (burden.Scene == "title.cup" ? 70 : 84) * scale, burdenHeight = burdenWidth * thing.Frame.Height / thing.Frame.Width;
                burden.Arrange(new Rect(x + (step - burdenWidth) / 2, y + 2 - burdenHeight, burdenWidth, burdenHeight));
            }
        }

        return finalSize;
    }

    /// <summary>
    /// The first arm that fits wins. Of 15 places, index 0 laughs, 1 and 2 grin, 3 to 7 smile, 8 to
    /// 11 are calm and 12 to 14 frown.
    /// </summary>
    private static string GetMouth(int index, int count) => index switch
    {
        0 => "laugh",
        < 3 => "grin",
        _ when index < count / 2 + 1 => "smile",
        _ when index < count - 3 => "calm",
        _ => "frown",
    };

    private static PictureView MakePerson(Person person, BasketballTeam team, string mouth, double turn)
    {
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        PortraitPicture head = new(Casting.GetFace(person) with { Mouth = mouth, Turn = turn }, Outfit.For(person, jersey.Base, jersey.Accent), null);
        // The zero is provisional: ArrangeOverride replaces it once the size is known.
        return new PictureView { Source = new StandingPicture(head, 0) };
    }

    private Button MakeStep(StandingsRow row, BasketballTeam team, Color wall, bool isInside)
    {
        // Steps after the cut get another mix of wall and night, and a fainter edge, which sets
        // them apart from those inside.
        Color front = Tones.Mix(wall, Night, isInside ? 0.64 : 0.78);
        Viewbox figures = new()
        {
            VerticalAlignment = VerticalAlignment.Top,
            Child = new StackPanel
            {
                Width = StepWidth,
                Children =
                {
                    new PictureView { Source = row.Emblem, Width = 40, Height = 40, Margin = new Thickness(0, 18, 0, 8) },
                    new TextBlock { Text = $"{row.Wins}-{row.Losses}", FontSize = 14, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = row.Figure, FontSize = 12, HorizontalAlignment = HorizontalAlignment.Center, Opacity = 0.85 },
                },
            },
        };
        TextBlock number = new()
        {
            Text = Figures.Whole(row.Rank),
            FontWeight = Weights.Heavy,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 0, 6),
            Opacity = row.IsOwn ? 1 : 0.4,
        };
        Border edge = new() { Height = 7, VerticalAlignment = VerticalAlignment.Top, Background = new ImmutableSolidColorBrush(Colors.White, row.IsOwn ? 0.35 : isInside ? 0.28 : 0.14) };
        Border line = new()
        {
            Width = row.IsCut ? 3 : 2,
            HorizontalAlignment = HorizontalAlignment.Left,
            Background = row.IsCut ? Soft : new ImmutableSolidColorBrush(Colors.Black, 0.2),
            Margin = new Thickness(0, 7, 0, 0),
        };
        Button step = new()
        {
            Content = new Panel { Children = { edge, line, figures, number } },
            Classes = { "step" },
            Foreground = Brushes.White,
            Background = new ImmutableSolidColorBrush(front),
        };
        if (row.IsOwn)
        {
            // The own step follows the theme's resources through bindings, which take the place of
            // the fixed colours set above.
            step[!Button.BackgroundProperty] = step.GetResourceObservable("fill").ToBinding();
            step[!Button.ForegroundProperty] = step.GetResourceObservable("on").ToBinding();
        }

        string name = team.ToString();
        ToolTip.SetTip(step, name);
        AutomationProperties.SetName(step, $"{Figures.Place(row.Rank)}, {name}, {row.Wins}-{row.Losses}");
        step.Click += (_, _) => TeamOpened?.Invoke(row.TeamId);
        return step;
    }

    private sealed record Place(PictureView Person, Button Step, bool IsOwn)
    {
        /// <summary>
        /// Relies on the content built by MakeStep; a button with any other content would fail at
        /// the cast.
        /// </summary>
        private readonly Panel content = (Panel)Step.Content!;

        public Viewbox Figures => (Viewbox)content.Children[2];

        public TextBlock Number => (TextBlock)content.Children[3];
    }
}
