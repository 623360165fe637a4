/*
 * Lays out up to four leaders as pictures in a rock scene, each with a button that raises
 * LeaderOpened with his id. Show stores the leaders and whether they are carved, has Carve fill
 * the layer of heads, and then fills the layer of words with names and figures or with the text of
 * the break. Carve reads only stored state, so a change of theme can run it again without a new
 * call of Show. All positions are in units of one drawing, 832 by 900, and Places gives them by
 * rank.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.League;

/// <summary>The first four of a ranking, carved into a mountain. Before the first game they are a sketch, and the masons have a break.</summary>
public sealed class Mountain : PlanPanel
{
    /// <summary>
    /// The share of a place's size that an emblem takes: for the first, 470 * 0.62 = 291.4.
    /// </summary>
    private const double FirstEmblem = 0.62;
    private const double OtherEmblem = 0.54;

    /// <summary>How far the lower rocks stand below their place in the drawing.</summary>
    private const double ChestDrop = 52;

    private const int DustGrains = 16;

    private static readonly Size Drawing = new(832, 900);
    /// <summary>
    /// Wider than the drawing on both sides: it begins 334 before the left edge and ends at 1566,
    /// which is 734 beyond the right one.
    /// </summary>
    private static readonly Rect Rocks = new(-334, 0, 1900, 900);
    private static readonly Color NightStone = Color.FromRgb(0xB4, 0xBD, 0xCA);
    private static readonly Color DayStone = Color.FromRgb(0xE2, 0xE3, 0xE2);
    private static readonly TimeSpan CarvingTime = TimeSpan.FromMilliseconds(500);

    /// <summary>By rank: the middle, the size of a head, its upper edge, and the middle of an emblem's height.</summary>
    private static readonly (double Middle, double Size, double Top, double EmblemLine)[] Places =
        [(510, 470, 78, 312), (272, 372, 151, 345), (744, 340, 191, 356), (92, 288, 237, 375)];

    private readonly PlanPanel heads = new() { Plan = Drawing };
    private readonly PlanPanel words = new() { Plan = Drawing };
    private readonly SceneView mason = new() { Scene = "rock.mason" };
    private readonly SceneView pause = new() { Scene = "rock.break" };
    private readonly Border rope = new() { Background = new Avalonia.Media.Immutable.ImmutableSolidColorBrush(Tones.Paper) };
    private IReadOnlyList<Leader> leaders = [];
    /// <summary>
    /// Kept from the last Show, because Work needs it again when only the theme changes.
    /// </summary>
    private bool isCarved;

    public Mountain()
    {
        Plan = Drawing;
        Rect whole = new(Drawing);
        // Later children are drawn over earlier ones. The heads come after the peak and before the
        // chest, so the lower rocks cover where the pictures end, and the words come last to stay
        // readable on top.
        Add(new SceneView { Scene = "rock.peak", IsOutdoors = true }, Rocks);
        Add(heads, whole);
        Add(new SceneView { Scene = "rock.chest", IsOutdoors = true }, new Rect(Rocks.X, 420 + ChestDrop, Rocks.Width, 480));
        Add(new SceneView { Scene = "rock.meadow", IsOutdoors = true }, new Rect(Rocks.X, 640, Rocks.Width, 260));
        Add(rope, new Rect(645, -400, 3, 570));
        Add(mason, new Rect(616, 157, 70, 150));
        Add(pause, new Rect(588, -8, 230, 190));
        Add(words, whole);
        // The colour of the stone depends on the theme, so the pictures are made again, but
        // without letting them emerge a second time.
        ActualThemeVariantChanged += (_, _) => Carve(isNew: false);
    }

    /// <summary>The id of whom the player wants to know more about.</summary>
    public event Action<string>? LeaderOpened;

    /// <param name="first">At most four, the best one first.</param>
    /// <param name="areCarved">False as long as they are only expected to lead.</param>
    internal void Show(IReadOnlyList<Leader> first, bool areCarved)
    {
        (leaders, isCarved) = (first, areCarved);
        mason.IsVisible = rope.IsVisible = areCarved;
        pause.IsVisible = !areCarved;
        Carve(isNew: true);
        // Only after Carve, which empties the layer that the dust is added to.
        if (areCarved && Motion.Instance.IsFull)
        {
            DropDust();
        }

        words.Children.Clear();
        if (areCarved)
        {
            foreach ((int rank, Leader leader) in first.Index())
            {
                // The box is centred on the middle of the place, so its offset is half its width:
                // 150 of 300 for the first, 80 of 160 for the others. Rank 1 reaches from 192 to
                // 352.
                words.Add(Describe(leader, rank), new Rect(Places[rank].Middle - (rank == 0 ? 150 : 80), rank == 0 ? 540 : rank == 3 ? 574 : 580, rank == 0 ? 300 : 160, 130));
            }
        }
        else
        {
            words.Add(DescribeBreak(), new Rect(Places[0].Middle - 200, 562, 400, 110));
        }
    }

    private static StackPanel Describe(Leader leader, int rank) => new()
    {
        VerticalAlignment = VerticalAlignment.Top,
        Children =
        {
            new TextBlock { Text = leader.Figure, Classes = { rank == 0 ? "score" : "figure" }, HorizontalAlignment = HorizontalAlignment.Center },
            new NameText { Text = leader.Name, Classes = { rank == 0 ? "title" : "panel-title" }, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, rank == 0 ? GetGap(leader.Figure) : 0, 0, 0) },
            new NameText { Text = leader.Team, Classes = { "team" }, HorizontalAlignment = HorizontalAlignment.Center },
        },
    };

    /// <summary>A comma reaches further down than digits.</summary>
    private static double GetGap(string figure) => figure.Contains(',') ? 2 : -7;

    private static StackPanel DescribeBreak() => new()
    {
        Spacing = 6,
        Children =
        {
            new TextBlock { Text = TranslationService.Instance.GetString("rankings_sketch_title"), Classes = { "title" }, TextAlignment = TextAlignment.Center },
            new TextBlock { Text = TranslationService.Instance.GetString("rankings_sketch_text").WithoutWidow(), Classes = { "body", "strong" }, TextAlignment = TextAlignment.Center },
        },
    };

    /// <summary>From the last to the first, who stands before the others.</summary>
    private void Carve(bool isNew)
    {
        // This also removes the grains of dust left from the last Show.
        heads.Children.Clear();
        // Index comes before Reverse, so each leader keeps his true rank while the first is added
        // last and so drawn in front. A rank above 3 has no entry in Places and would throw.
        foreach ((int rank, Leader leader) in leaders.Index().Reverse())
        {
            (double middle, double size, double top, double line) = Places[rank];
            // A portrait is scaled so that its side becomes the size of the place; an emblem is a
            // smaller square centred on the emblem line instead.
            double unit = size / PortraitPicture.Side, emblem = size * (rank == 0 ? FirstEmblem : OtherEmblem);
            Rect place = leader.IsEmblem
                ? new Rect(middle - emblem / 2, line - emblem / 2, emblem, emblem)
                : new Rect(new Point(middle - size / 2, top - StandingPicture.Above * unit), leader.Model.Frame * unit);
            PictureView picture = new() { Source = Work(leader) };
            heads.Add(picture, place);
            // Over a portrait the button covers only the middle, not the whole frame, which may
            // reach into a neighbour's place. For the first it is 225.6 wide and 319.6 high,
            // beginning at (397.2, 115.6).
            heads.Add(MakeButton(leader, rank), leader.IsEmblem ? place : new Rect(middle - size * 0.24, top + size * 0.08, size * 0.48, size * 0.68));
            if (isNew && Motion.Instance.IsFull)
            {
                Emerge(picture).Watch();
            }
        }
    }

    /// <summary>What still falls down when the first one has just come out of the rock.</summary>
    private void DropDust()
    {
        (double middle, double size, double top, _) = Places[0];
        for (int i = 0; i < DustGrains; i++)
        {
            // Grains measure 4, 6, 8 or 10. The fraction of i * 0.618 scatters them without chance
            // over 60 % of the head's width: for i = 1 it is 0.618, so x = 510 + 0.118 * 470 *
            // 0.6, about 543.
            double grain = 4 + i % 4 * 2, x = middle + ((i * 0.618 % 1) - 0.5) * size * 0.6;
            // With a base opacity of 0 a grain is seen only while its animation runs. It lies
            // above the buttons, so it must let clicks through.
            Ellipse dust = new() { Fill = new Avalonia.Media.Immutable.ImmutableSolidColorBrush(NightStone), Opacity = 0, IsHitTestVisible = false };
            heads.Add(dust, new Rect(x, top + size * (0.25 + i % 5 * 0.08), grain, grain));
            Fall(dust).Watch();
        }
    }

    /// <summary>
    /// Takes 500 * 1.6 = 800 milliseconds, longer than the heads need to emerge, so the dust is
    /// still falling when they are done.
    /// </summary>
    private static Task Fall(Control dust) => new Animation
    {
        Duration = CarvingTime * 1.6,
        Easing = new QuadraticEaseIn(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(OpacityProperty, 0.9), new Setter(TranslateTransform.YProperty, 0.0) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(OpacityProperty, 0.0), new Setter(TranslateTransform.YProperty, 240.0) } },
        },
    }.RunAsync(dust);

    /// <summary>
    /// A sketch is the same in both themes; carved stone takes its colour from the theme at the
    /// moment of the call.
    /// </summary>
    private Picture Work(Leader leader)
    {
        if (!isCarved)
        {
            return new SketchPicture(leader.Model);
        }

        Color stone = ActualThemeVariant == ThemeVariant.Light ? DayStone : NightStone;
        return leader.IsEmblem ? new CarvedPicture(leader.Model, stone, 0.39f, 0.7f) : new CarvedPicture(leader.Model, stone, 0.32f, 0.84f);
    }

    private Button MakeButton(Leader leader, int rank)
    {
        // The buttons are added from the last to the first, so the tab index has to bring the
        // keyboard to the best one first.
        Button button = new() { Classes = { "carved" }, TabIndex = rank };
        AutomationProperties.SetName(button, $"{leader.Name}, {leader.Figure}");
        button.Click += (_, _) => LeaderOpened?.Invoke(leader.Id);
        return button;
    }

    /// <summary>
    /// The picture rises by 26 to its place while it fades in.
    /// </summary>
    private static Task Emerge(Control picture) => new Animation
    {
        Duration = CarvingTime,
        Easing = new CubicEaseOut(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(OpacityProperty, 0.0), new Setter(TranslateTransform.YProperty, 26.0) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(OpacityProperty, 1.0), new Setter(TranslateTransform.YProperty, 0.0) } },
        },
    }.RunAsync(picture);
}
