namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="PlayoffsRow"/>.</summary>
public sealed partial class PlayoffsCell : CalvornComponent
{
    public PlayoffsCell() => InitializeComponent();
}
