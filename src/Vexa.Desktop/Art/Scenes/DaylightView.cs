using Avalonia.Styling;

namespace Vexa.Desktop.Art;

/// <summary>Shows a picture by day in light mode, in the evening otherwise.</summary>
public sealed class DaylightView : PictureView
{
    private Func<bool, Picture>? draw;

    public DaylightView() => ActualThemeVariantChanged += (_, _) => Refresh();

    /// <param name="picture">By day if it is told so.</param>
    public void Show(Func<bool, Picture> picture)
    {
        draw = picture;
        Refresh();
    }

    private void Refresh() => Source = draw?.Invoke(ActualThemeVariant == ThemeVariant.Light);
}
