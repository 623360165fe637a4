using Avalonia.Styling;

namespace Vexa.Desktop.Art;

/// <summary>The sea of the regatta, in the light of the window's mode.</summary>
public sealed class SeaView : PictureView
{
    public SeaView() => ActualThemeVariantChanged += (_, _) => Refresh();

    protected override Type StyleKeyOverride => typeof(PictureView);

    protected override void OnAttachedToVisualTree(Avalonia.VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Refresh();
    }

    private void Refresh() => Source = SeaPicture.Of(CoachedTeam.Find(), ActualThemeVariant == ThemeVariant.Light);
}
