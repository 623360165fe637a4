namespace Vexa.Desktop.Screens.Trades;

/// <summary>A draft pick on the table.</summary>
public sealed partial class TradePickCell : GameControl
{
    public TradePickCell() => InitializeComponent();

    public event Action? Cleared;

    /// <param name="team">Whose pick it is.</param>
    /// <param name="round">Counted from 0.</param>
    /// <param name="canClear">Not while a trade is being made.</param>
    public void SetPick(SportsTeam team, int round, bool canClear)
    {
        Ticket.Team = team;
        Round.Text = Figures.Place(round + 1);
        RoundPickLabel.Text = GetString("trade_pick_place", GetStringArray("trade_picks_rounds")[round], Figures.Place(team.DraftOrder + 1));
        ClearButton.IsVisible = canClear;
        ClearButton.Click += (_, _) => Cleared?.Invoke();
    }
}
