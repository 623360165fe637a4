/*
 * Puts a told play into a reused row, so each call sets or resets everything the play before may
 * have left, the "strong" class included.
 */
namespace Vexa.Desktop.Screens.Match;

/// <summary>An earlier play in one line.</summary>
public sealed partial class PlayRow : GameControl
{
    public PlayRow() => InitializeComponent();

    internal void Show(ToldPlay play)
    {
        Clock.Text = play.Clock;
        Clock.IsVisible = play.Clock.Length > 0;
        Emblem.Source = play.Emblem;
        Headline.Text = play.Headline;
        Headline.Classes.Set("strong", play.IsBasket);
        Score.Text = play.Score;
    }
}
