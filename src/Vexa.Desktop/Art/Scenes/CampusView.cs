using Avalonia.Styling;

namespace Vexa.Desktop.Art;

/// <summary>Shows a campus by day in light mode, in the evening otherwise.</summary>
public sealed class CampusView : PictureView
{
    private CampusPicture? campus;

    public CampusView() => ActualThemeVariantChanged += (_, _) => Refresh();

    public void Show(CampusPicture shown)
    {
        campus = shown;
        Refresh();
    }

    private void Refresh() => Source = campus is null ? null : campus with { IsDay = ActualThemeVariant == ThemeVariant.Light };
}
