namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="GameSummaryRow"/> that two players stand for: the names outside, their values inside.</summary>
public sealed partial class GameBestPlayersCell : GameControl
{
    public GameBestPlayersCell() => InitializeComponent();
}
