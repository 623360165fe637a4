/*
 * Moves a picture to and fro between the two ends of its way by an animation that depends on the
 * size shown. The constructor wires the events: each change of size runs Set, which cancels the
 * running animation before it starts another with a fresh token source, and leaving the visual
 * tree cancels the last one.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Somebody who walks, drives or sails to and fro. With reduced motion he stands still.</summary>
internal sealed class Traveller : PictureView
{
    private readonly PlaceTraveller travels;
    private CancellationTokenSource? way;

    public Traveller(PlaceTraveller travels, ScenePicture colors)
    {
        this.travels = travels;
        Source = new PlaceThingPicture(travels, colors);
        SizeChanged += (_, _) => Set();
        DetachedFromVisualTree += (_, _) => way?.Cancel();
    }

    private void Set()
    {
        way?.Cancel();
        if (!Motion.Instance.IsFull || Bounds.Width == 0)
        {
            return;
        }

        way = new CancellationTokenSource();
        // Locate and Frame share the plan's units, so the way is scaled by the shown width over
        // the planned one: a frame 20 wide shown at 30 turns a way of 100 into 150.
        Vector distance = (PlacePlan.Locate(travels.ToX, travels.ToY) - PlacePlan.Locate(travels.X, travels.Y)) * (Bounds.Width / PlacePlan.Frame(travels).Width);
        new Animation
        {
            Duration = TimeSpan.FromSeconds(travels.Seconds),
            // An endless animation could not be stopped when he leaves.
            IterationCount = new IterationCount(int.MaxValue),
            PlaybackDirection = PlaybackDirection.Alternate,
            Easing = new SineEaseInOut(),
            Children = { At(0, default), At(1, distance) },
        }.RunAsync(this, way.Token).Watch();
    }

    private static KeyFrame At(double cue, Vector moved) => new()
    {
        Cue = new Cue(cue),
        Setters = { new Setter(TranslateTransform.XProperty, moved.X), new Setter(TranslateTransform.YProperty, moved.Y) },
    };
}
