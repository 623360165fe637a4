using Avalonia;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>The way back and the name of a page that has no band, on plates over its drawing.</summary>
public sealed partial class PlaceHeader : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<PlaceHeader, string?>(nameof(Title));
    public static readonly StyledProperty<string?> SubtitleProperty = AvaloniaProperty.Register<PlaceHeader, string?>(nameof(Subtitle));

    public PlaceHeader() => InitializeComponent();

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public string? Subtitle
    {
        get => GetValue(SubtitleProperty);
        set => SetValue(SubtitleProperty, value);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => ScreenManager.Instance.CurrentScreen?.OnBackPressed();
}
