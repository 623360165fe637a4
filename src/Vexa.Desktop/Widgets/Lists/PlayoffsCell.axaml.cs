namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="PlayoffsRow"/>.</summary>
public sealed partial class PlayoffsCell : GameControl
{
    public PlayoffsCell() => InitializeComponent();
}
