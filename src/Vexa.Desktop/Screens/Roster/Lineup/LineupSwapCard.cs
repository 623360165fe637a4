/*
 * Lists the players who could take one man's place and reports the pair once a choice is made.
 * Show keeps the leaving player and his possible replacements, fills the rows and opens the sheet.
 * Opening a row and pressing its button both lead to Choose, which raises Chosen and then hides
 * the sheet. The card does not change the lineup itself; that is left to whoever listens to
 * Chosen.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>Asks who takes a player's place in the lineup.</summary>
public sealed class LineupSwapCard : GameBottomSheet
{
    private const double RowsHeight = 460;

    private readonly LineupTableHeaderCell header = new();
    private readonly CardList rows = new() { MaxHeight = RowsHeight, Classes = { "striped" } };

    private BasketballPlayer? leaving;
    private List<BasketballPlayer> replacements = [];

    public LineupSwapCard()
    {
        DockPanel.SetDock(header, Dock.Top);
        Content = new DockPanel { Children = { header, rows } };
        AddHandler(RowList.RowOpenedEvent, Choose);
        AddHandler(LineupCell.ButtonPressedEvent, Choose);
    }

    /// <summary>Told when the player has chosen: who goes, who comes.</summary>
    public event Action<BasketballPlayer, BasketballPlayer>? Chosen;

    public void Show(BasketballPlayer player, BasketballTeam team, StatsDisplay statsDisplay, GlobalPlayerProfile globalPlayerProfile)
    {
        Title = GetString("lineup_swap_title", player.Name);
        header.UpdateUi(statsDisplay, globalPlayerProfile, hasRating: true);
        leaving = player;
        replacements = team.ListReplacements(player);
        rows.ItemsSource = replacements.ConvertAll(other => LineupRow.Of(other, team, statsDisplay, globalPlayerProfile, LineupRow.RowButton.Swap) with { HasRating = true });
        Show();
    }

    private void Choose(object? sender, RowOpenedEventArgs e)
    {
        // The row is matched by player id against the list kept by Show, so a row whose player is
        // not in that list is ignored, as is an event that comes while the sheet is closed.
        if (IsOpen && leaving is { } player && e.Item is LineupRow row && replacements.Find(other => other.Id == row.PlayerId) is { } replacement)
        {
            Chosen?.Invoke(player, replacement);
            Hide(true);
        }
    }
}
