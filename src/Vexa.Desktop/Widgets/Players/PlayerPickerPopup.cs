/*
 * Shows players in a list and answers with the one whose row is opened. The Show for a single team
 * turns its players into rows and hands over to the other Show, which sets title and rows and then
 * asks.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Lets the coach choose a player.</summary>
public sealed class PlayerPickerPopup : QuestionPopup<BasketballPlayer?>
{
    private const double RowsHeight = 480;

    private readonly RowList rows = new() { Classes = { "standings" }, MaxHeight = RowsHeight };

    public PlayerPickerPopup()
        : base(null)
    {
        // The cast relies on both Show methods filling the list with PlayerPickerRow items only.
        rows.RowOpened += (_, e) => Answer(((PlayerPickerRow)e.Item).Player);
        Content = rows;
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the chosen player, or nothing.</summary>
    public Task<BasketballPlayer?> Show(string title, SportsTeam team, IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, string> describe)
    {
        // Colours the list for this team; the Show for several teams leaves the colour alone.
        Look.SetTeamColor(rows, TeamUiUtils.GetTeamColor(team));
        return Show(title, [.. players.Select(player => PlayerPickerRow.Of(player, team, describe(player)))]);
    }

    /// <summary>For players of several teams.</summary>
    public Task<BasketballPlayer?> Show(string title, IReadOnlyList<PlayerPickerRow> players)
    {
        Title = title;
        rows.ItemsSource = players;
        return Ask();
    }
}
