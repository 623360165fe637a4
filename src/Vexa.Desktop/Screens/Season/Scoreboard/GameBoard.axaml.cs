namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A game of the league on its own scoreboard: it hangs from the roof, or from the one above it.</summary>
public sealed partial class GameBoard : GameControl
{
    public GameBoard() => InitializeComponent();

    protected override void OnDataContextChanged(EventArgs e)
    {
        base.OnDataContextChanged(e);
        if (DataContext is ScoreboardRow game)
        {
            Ground.Show(game.Visitor.Color, game.Home.Color);
        }
    }
}
