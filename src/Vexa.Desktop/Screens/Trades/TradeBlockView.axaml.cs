/*
 * Shows the players on the partner's trade block as clickable tiles, or a notice when there are
 * none. Show rebuilds the tiles from the talks, and a click is only reported through PlayerChosen;
 * the talks are not changed here. Whether a tile can be clicked is settled when it is built, so
 * Show has to run again after the table changes.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Whom the other club would rather do without. A click puts him on the table.</summary>
public sealed partial class TradeBlockView : GameControl
{
    public TradeBlockView() => InitializeComponent();

    public event Action<BasketballPlayer>? PlayerChosen;

    public void Show(TradeTalks talks, bool canChange)
    {
        Players.Children.Clear();
        Players.Children.AddRange(talks.ListTradeBlock().Select(player => CreateTile(talks, player, canChange)));
        // Exactly one of the two states is visible: the tiles with Enough, or Nobody.
        Players.IsVisible = Enough.IsVisible = Players.Children.Count > 0;
        Nobody.IsVisible = !Players.IsVisible;
    }

    private Button CreateTile(TradeTalks talks, BasketballPlayer player, bool canChange)
    {
        LineupRow row = LineupRow.Of(player, talks.Partner.Team, StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile(), isRosterMode: true);
        // Enabled only while changes are allowed, the partner's side has room and the player is
        // not on the table yet, so he cannot be added twice.
        Button tile = new()
        {
            Classes = { "bare" },
            Padding = new Thickness(0, 2),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            IsEnabled = canChange && talks.Partner.HasRoom && !talks.Partner.Players.Contains(player),
            Content = new StackPanel
            {
                Children =
                {
                    new PictureView { Source = row.Portrait, Classes = { "offered" }, CornerRadius = new CornerRadius(6), Margin = new Thickness(0, 0, 0, 4) },
                    new NameText { Text = row.LastName, Classes = { "caption" }, TextAlignment = TextAlignment.Center },
                    new TextBlock { Text = row.Rating, Classes = { "small" }, FontWeight = FontWeight.Bold, TextAlignment = TextAlignment.Center },
                },
            },
        };
        // The tile itself shows just the last name, so the full one goes to assistive tools and
        // the tip.
        AutomationProperties.SetName(tile, player.Name);
        ToolTip.SetTip(tile, $"{player.Name}, {row.Details}");
        tile.Click += (_, _) => PlayerChosen?.Invoke(player);
        return tile;
    }
}
