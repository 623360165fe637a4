/*
 * Shows one club's half of the trade table: its players and picks, the buttons to add more, and
 * its payroll and roster after the trade. Show rebuilds all of this from the talks and the side it
 * is given. Clicks only raise events, so whoever listens changes the talks and calls Show again.
 * While changes are not allowed, the rows lose their clear buttons and the places for adding are
 * hidden.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>What one club gives, and what the trade does to its payroll and roster.</summary>
public sealed partial class TradeSideView : GameControl
{
    /// <summary>
    /// The most picks a side can hold here; with two on the table the place for another is hidden.
    /// </summary>
    private const int Rounds = 2;

    public TradeSideView()
    {
        InitializeComponent();
        AddPlayerButton.Click += (_, _) => PlayerWanted?.Invoke();
        AddPickButton.Click += (_, _) => PickWanted?.Invoke();
    }

    public event Action? PlayerWanted;

    public event Action? PickWanted;

    public event Action<int>? PickCleared;

    /// <summary>Stands between the table and the payroll.</summary>
    public Control? Extra
    {
        // Gives null when the content is empty or not a control.
        get => ExtraPlace.Content as Control;
        set => ExtraPlace.Content = value;
    }

    public void Show(TradeTalks talks, TradeSide side, bool canChange)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(side.Team));
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        LineupRow.RowButton button = canChange ? LineupRow.RowButton.Clear : LineupRow.RowButton.None;
        Rows.Children.Clear();
        Rows.Children.AddRange(side.Players.Select(player =>
            new TradePlayerCell { DataContext = LineupRow.Of(player, side.Team, StatsDisplay.Grades, profile, button, isRosterMode: true) }));
        foreach (int round in side.Picks)
        {
            // A new cell at each Show, so its handlers are attached once and hold this round.
            TradePickCell cell = new();
            cell.SetPick(side.Team, round, canChange);
            cell.Cleared += () => PickCleared?.Invoke(round);
            Rows.Children.Add(cell);
        }

        // Shades the first, third and fifth row, counting players and picks as one list. It must
        // come after both are added.
        for (int i = 0; i < Rows.Children.Count; i += 2)
        {
            ((UserControl)Rows.Children[i]).Bind(BackgroundProperty, this.GetResourceObservable("s2"));
        }

        PlayerPlace.IsVisible = canChange && side.HasRoom;
        // Without a draft order the button stays visible but disabled, and its tip tells why.
        AddPickButton.IsEnabled = talks.HasDraftOrder;
        ToolTip.SetTip(AddPickButton, talks.HasDraftOrder ? null : GetString("trade_add_draft_pick_not_available"));
        PickPlace.IsVisible = canChange && side.Picks.Count < Rounds;

        // Whichever stands alone takes the whole line.
        Grid.SetColumn(PickPlace, PlayerPlace.IsVisible ? 1 : 0);
        // Relies on both visibilities set above. With a full side, picks move to column 0 and span
        // 2; with two picks, the player's place spans 2 instead.
        Grid.SetColumnSpan(PickPlace, PlayerPlace.IsVisible ? 1 : 2);
        Grid.SetColumnSpan(PlayerPlace, PickPlace.IsVisible ? 1 : 2);
        ShowLimits(talks, side);
    }

    /// <summary>For the keyboard, when the row that it was on is gone.</summary>
    public void TakeFocus() => AddPlayerButton.Focus();

    private void ShowLimits(TradeTalks talks, TradeSide side)
    {
        (double thisSeason, double nextSeason, int players) = talks.GetTeamAfterTrade(side);
        // Both seasons are measured against this same amount. Spending exactly all of it is not
        // marked as bad.
        double budget = side.Team.TeamMoney;
        Payroll.Text = GetString("contract_money", thisSeason);
        // Sets or removes the class, so a mark from an earlier proposal goes away once the payroll
        // fits.
        Payroll.Classes.Set("bad", thisSeason > budget);
        Budget.Text = GetString("trade_payroll_of", GetString("contract_money", budget));
        PayrollBar.UpdateBar(thisSeason, 0, budget, animate: false);
        (thisSeason > budget ? Tone.Bad : Tone.None).Mark(PayrollBar);
        NextSeason.Text = GetString("trade_next_season", GetString("contract_money", nextSeason));
        NextSeason.Classes.Set("bad", nextSeason > budget);
        // Having exactly the least roster size is enough; only fewer counts as short.
        bool isShort = players < BasketballTrader.LeastRosterSize;
        Roster.Text = GetString(isShort ? "trade_roster_short" : "trade_roster", players, BasketballTrader.LeastRosterSize);
        Roster.Classes.Set("bad", isShort);
    }
}
