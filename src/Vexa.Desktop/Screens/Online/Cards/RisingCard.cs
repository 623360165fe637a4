/*
 * Places a single large card in a PlanPanel by the height of its foot. Show sets the picture and
 * Foot, and OnPropertyChanged turns each new value of Foot, also those in the midst of a
 * transition, into a rectangle.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One card, held so near that it can be read. Out of a pack it comes slowly.</summary>
public sealed class RisingCard : PictureView
{
    /// <summary>Where the middle of its lower edge is in the <see cref="PlanPanel"/>.</summary>
    public static readonly StyledProperty<double> FootProperty = AvaloniaProperty.Register<RisingCard, double>(nameof(Foot));

    private const double Middle = 500;
    private const double Scale = 3.5;
    private const double InPack = 1080;
    private const double OutOfPack = 712;
    private const double WithoutPack = 760;

    private static readonly TimeSpan Rise = TimeSpan.FromSeconds(0.9);

    public double Foot
    {
        get => GetValue(FootProperty);
        set => SetValue(FootProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(PictureView);

    public void Show(CardPicture card, bool isNew)
    {
        Source = card;
        // Taken away first, or the jump to the starting height would itself be animated.
        Transitions = null;
        Foot = isNew ? InPack : WithoutPack;
        if (isNew)
        {
            // Set between the two values of Foot, so that only the way from 1080 up to 712 is
            // animated. Without full motion the card is there at once.
            Transitions = Motion.Instance.IsFull ? [new DoubleTransition { Property = FootProperty, Duration = Rise, Easing = new CubicEaseOut() }] : null;
            Foot = OutOfPack;
        }
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == FootProperty)
        {
            PlanPanel.SetPlace(this, PlayerCard.GetPlace(new Point(Middle, Foot), Scale));
        }
    }
}
