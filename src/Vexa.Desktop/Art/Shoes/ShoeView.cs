/*
 * Keeps the inherited Source in step with the Shoe property: each change of Shoe builds a new
 * picture from the item.
 */
using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>Shows a pair of shoes of the franchise player: <c>&lt;t:ShoeView Shoe="…" /&gt;</c>.</summary>
public sealed class ShoeView : PictureView
{
    public static readonly StyledProperty<MyPlayerItem?> ShoeProperty = AvaloniaProperty.Register<ShoeView, MyPlayerItem?>(nameof(Shoe));

    public MyPlayerItem? Shoe
    {
        get => GetValue(ShoeProperty);
        set => SetValue(ShoeProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ShoeProperty)
        {
            // Without a shoe the source becomes null, so the previous picture doesn't stay.
            Source = Shoe is { } shoe ? ShoePicture.Of(shoe) : null;
        }
    }
}
