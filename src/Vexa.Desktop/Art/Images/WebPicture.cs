using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>Shows the picture at a web address as soon as it is here; until then, and when it can't be had, nothing.</summary>
public sealed class WebPicture : PictureView
{
    public static readonly StyledProperty<string?> AddressProperty = AvaloniaProperty.Register<WebPicture, string?>(nameof(Address));

    /// <summary>The name of a drawn picture will do, too.</summary>
    public string? Address
    {
        get => GetValue(AddressProperty);
        set => SetValue(AddressProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == AddressProperty)
        {
            Show(Address);
        }
    }

    private async void Show(string? address)
    {
        Source = null;
        if (!string.IsNullOrEmpty(address))
        {
            Picture? picture = await WebPictures.Instance.GetPicture(address);
            // A row of a list may show something else by now.
            Source = Address == address ? picture : Source;
        }
    }
}
