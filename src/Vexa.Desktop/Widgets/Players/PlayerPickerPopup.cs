namespace Vexa.Desktop.Widgets;

/// <summary>Lets the coach choose one of a team's players.</summary>
public sealed class PlayerPickerPopup : QuestionPopup<BasketballPlayer?>
{
    private const double RowsHeight = 480;

    private readonly RowList rows = new() { Classes = { "standings" }, MaxHeight = RowsHeight };

    public PlayerPickerPopup()
        : base(null)
    {
        rows.RowOpened += (_, e) => Answer(((PlayerPickerRow)e.Item).Player);
        Content = rows;
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the chosen player, or nothing.</summary>
    public Task<BasketballPlayer?> Show(string title, SportsTeam team, IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, string> describe)
    {
        Title = title;
        Look.SetTeamColor(rows, TeamUiUtils.GetTeamColor(team));
        rows.ItemsSource = players.Select(player => PlayerPickerRow.Of(player, team, describe(player))).ToList();
        return Ask();
    }
}
