/*
 * Holds the newest plays in a list and spreads them over two places: the first goes to the card of
 * its side, the others to a fixed set of reused rows. Add only stores a play, so several can be
 * added before one Refresh shows them. A change of size works out anew how many rows fit and fills
 * them from the same list.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The latest plays in words, the newest on top. As many rows as fit; they stay, and only their texts move on.</summary>
public sealed partial class PlayFeed : GameControl
{
    private const int MostRows = 12;
    private const double RowHeight = 38;
    private const double CardHeight = 62;

    private readonly List<ToldPlay> plays = [];
    private readonly PlayRow[] rows = [.. Enumerable.Range(0, MostRows).Select(_ => new PlayRow { IsVisible = false })];
    private int visibleRows;

    public PlayFeed()
    {
        InitializeComponent();
        Rows.Children.AddRange(rows);
    }

    public void SetTeams(BasketballTeam homeTeam, BasketballTeam visitorTeam)
    {
        (Color home, Color visitor) = MatchColors.Of(homeTeam, visitorTeam);
        Look.SetTeamColor(HomeCard, home);
        Look.SetTeamColor(VisitorCard, visitor);
    }

    internal void Add(ToldPlay play)
    {
        plays.Insert(0, play);
        // One play for the card and 12 for the rows are kept even when fewer fit, so a taller
        // window can show them at once.
        if (plays.Count > MostRows + 1)
        {
            plays.RemoveAt(plays.Count - 1);
        }
    }

    /// <summary>Shows what has been added.</summary>
    internal void Refresh(BasketballGame game)
    {
        if (plays.Count == 0)
        {
            return;
        }

        // A play without a team, such as the end of a period, counts as not home and goes to the
        // visitor's card.
        bool isHome = plays[0].Team == game.HomeTeam;
        (isHome ? HomeCard : VisitorCard).Show(plays[0]);
        (HomeCard.IsVisible, VisitorCard.IsVisible) = (isHome, !isHome);
        ShowRows();
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        // A height of 300 gives (300 - 62) / 38 = 6.26, so 6 rows; a height below the card's gives
        // 0.
        visibleRows = Math.Clamp(((e.NewSize.Height - CardHeight) / RowHeight).TruncateToInt(), 0, MostRows);
        Rows.Rows = visibleRows;
        ShowRows();
    }

    private void ShowRows()
    {
        for (int i = 0; i < rows.Length; i++)
        {
            // Row i shows play i + 1, since play 0 is on the card: with 3 plays, only rows 0 and 1
            // can be seen.
            rows[i].IsVisible = i < visibleRows && i + 1 < plays.Count;
            if (rows[i].IsVisible)
            {
                rows[i].Show(plays[i + 1]);
            }
        }
    }
}
