/*
 * Paints a summer hall with a few fixed things and drops one crumpled calendar leaf on its floor
 * for each week gone by. The constructor lays out the still scene on a fixed plan; Show can then
 * be called again and again, and only adds or removes the leaves that differ from the last call.
 * New leaves fall when the calendar moves on, but simply lie there when the screen opens in the
 * middle of the summer.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The empty arena at noon. Every week that is torn off the calendar ends up on its floor.</summary>
public sealed class SummerHall : PlanPanel
{
    /// <summary>
    /// Added to each x in Weeks and Place, which therefore count from 200 to the right of the
    /// plan's edge.
    /// </summary>
    private const int Sides = 200;
    private static readonly Size Crumpled = new(61, 51);
    private static readonly TimeSpan FallTime = TimeSpan.FromMilliseconds(500);

    /// <summary>Where the torn weeks lie, and how they are turned.</summary>
    private static readonly (double X, double Y, double Turn)[] Weeks =
    [
        (640, 800, 0), (706, 828, 7), (600, 846, 13), (772, 846, 3), (870, 838, -9), (664, 764, 16), (938, 852, 21), (738, 786, -14),
    ];

    /// <summary>
    /// The leaf at an index lies at the same index of Weeks. Show adds and removes at the end only,
    /// which keeps the two in step.
    /// </summary>
    private readonly List<SceneView> torn = [];

    public SummerHall()
    {
        Plan = new Size(1632, 900);
        Covers = IsCentered = ClipToBounds = true;
        // Added first, so that the other things are drawn over it.
        Add(new SceneView { Scene = "summer.hall" }, new Rect(Plan));
        Place("summer.bucket", 668, 470, 100);
        Place("summer.chairs", 1070, 436, 130);
        Place("summer.cat", 834, 716, 176);
    }

    /// <param name="week">Of the summer, from 0.</param>
    public void Show(int week)
    {
        // Has to be asked before the loops change the list. Opening at week 5 with an empty floor
        // lays five leaves without a fall; going on to week 6 lets the sixth fall.
        bool isNext = torn.Count > 0 || week == 1;
        // There are eight places: week 10 still shows eight leaves, and week 0 clears the floor.
        while (torn.Count > Math.Min(week, Weeks.Length))
        {
            Children.Remove(torn[^1]);
            torn.RemoveAt(torn.Count - 1);
        }

        while (torn.Count < Math.Min(week, Weeks.Length))
        {
            (double x, double y, double turn) = Weeks[torn.Count];
            // The turn at rest, which holds when no animation runs.
            SceneView leaf = new() { Scene = "summer.crumpled", RenderTransform = new RotateTransform(turn) };
            Add(leaf, new Rect(new Point(Sides + x, y), Crumpled));
            torn.Add(leaf);
            if (isNext && Motion.Instance.IsFull)
            {
                // Not awaited: Show returns while the leaf is still falling.
                Fall(leaf, turn).Watch();
            }
        }
    }

    private void Place(string scene, double x, double y, double width)
    {
        // The height follows the drawing's own proportions: a frame of 200 by 300 placed at width
        // 100 becomes 150 high.
        Size frame = ScenePicture.Of(scene, null).Frame;
        Add(new SceneView { Scene = scene }, new Rect(Sides + x, y, width, width * frame.Height / frame.Width));
    }

    /// <summary>
    /// Starts 260 above the leaf's place and 160 degrees back, and ends at its resting turn, so
    /// nothing jumps at the end. A leaf with turn 7 spins from -153 to 7.
    /// </summary>
    private static Task Fall(SceneView leaf, double turn) => new Animation
    {
        Duration = FallTime,
        Easing = new QuadraticEaseIn(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, -260.0), new Setter(RotateTransform.AngleProperty, turn - 160) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 0.0), new Setter(RotateTransform.AngleProperty, turn) } },
        },
    }.RunAsync(leaf);
}
