/*
 * Builds a new fridge picture at each change of size, with a lower top in a compact window.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Art;

/// <summary>Fills a page with the door of a fridge.</summary>
public sealed class FridgeView : PictureView
{
    private const double UsualTop = 108;
    private const double TopOfSmallWindow = 80;

    public FridgeView() => Covers = true;

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        // The name only serves to get the team's colours; the picture puts in its own.
        Source = e.NewSize is { Width: >= 1, Height: >= 1 } room
            ? new FridgePicture(room, Look.GetIsCompact(this) ? TopOfSmallWindow : UsualTop, ScenePicture.Of("fridge.box", CoachedTeam.Find()))
            : null;
    }
}
