using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The club on its way over a road map. It stands in a <see cref="PlanPanel"/> and drives to wherever <see cref="Way"/> is set.</summary>
public sealed class SagaBus : SceneView
{
    /// <summary>The number of a stop.</summary>
    public static readonly StyledProperty<double> WayProperty = AvaloniaProperty.Register<SagaBus, double>(nameof(Way));

    private const double Scale = 0.9;
    private const double Wheels = 22;

    private static readonly TimeSpan Drive = TimeSpan.FromSeconds(1.8);

    private RoadMap? map;

    public SagaBus() => Scene = "trip.bus";

    public double Way
    {
        get => GetValue(WayProperty);
        set => SetValue(WayProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(SceneView);

    /// <summary>Puts it down at a stop, without driving.</summary>
    public void Stand(RoadMap road, int stop)
    {
        (Transitions, map, Way) = (null, road, stop);
        Place();
    }

    public void DriveTo(int stop)
    {
        Transitions = Motion.Instance.IsFull ? [new DoubleTransition { Property = WayProperty, Duration = Drive, Easing = new SineEaseInOut() }] : null;
        Way = stop;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == WayProperty)
        {
            Place();
        }
    }

    private void Place()
    {
        if (map?.GetBus(Way) is { } wheels)
        {
            Size size = new(148 * Scale, 74 * Scale);
            PlanPanel.SetPlace(this, new Rect(new Point(wheels.X - size.Width / 2, wheels.Y + Wheels - size.Height), size));
        }
    }
}
