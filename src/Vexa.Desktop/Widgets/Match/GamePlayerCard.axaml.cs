/*
 * Fills a card with one player's portrait, name and six figures of a game, and remembers the
 * player and his team for a later click. The click hands both to the parent screen, which the
 * owner has to set. The figures are built in code, and their grid changes its columns with the
 * width of the card.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A player with his line of a game, on his team's colour. Opens his card.</summary>
public sealed partial class GamePlayerCard : GameControl
{
    private const double NarrowBelow = 540;

    private SportsTeam? team;
    private SportsPlayer? player;

    public GamePlayerCard()
    {
        InitializeComponent();
        // Reads the fields at the time of the click, so one handler serves whichever player was
        // set last; without a parent screen the click does nothing.
        CellButton.Click += (_, _) => ParentScreen?.SeePlayerDetails(team, player);
    }

    /// <summary>The screen that opens the player's card.</summary>
    public AbstractPlayerScreen? ParentScreen { get; set; }

    public void SetPlayerAndStats(string title, SportsTeam playerTeam, BasketballPlayer basketballPlayer, BasketGameStats stats)
    {
        team = playerTeam;
        player = basketballPlayer;
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(playerTeam));
        Portrait.Source = TeamUiUtils.GetPortrait(basketballPlayer, playerTeam, hasGround: false);
        CardTitle.Text = title;
        PlayerName.Text = basketballPlayer.name;
        // The card can be filled again, and the old figures would otherwise stay in front of the
        // new ones.
        Stats.Children.Clear();
        AddStat("player_card_points", Figures.Whole(stats.PointsMade));
        AddStat("player_card_rebounds", Figures.Whole(stats.ReboundsMade));
        AddStat("player_card_field_goals", $"{stats.GetFieldGoals()}/{stats.GetFieldGoalsAttempts()}");
        AddStat("player_card_assists", Figures.Whole(stats.assists));
        AddStat("player_card_threes", $"{stats.threePointsFGMade}/{stats.threePointsFGAttempts}");
        AddStat("player_card_blocks", Figures.Whole(stats.blocks));
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        // Six figures stand in one line from a width of 540 on, and in two lines of three below
        // it.
        Stats.Columns = e.NewSize.Width < NarrowBelow ? 3 : 6;
    }

    private void AddStat(string label, string value) => Stats.Children.Add(new StackPanel
    {
        Children =
        {
            new TextBlock { Text = value, Classes = { "card-figure" } },
            new TextBlock { Text = GetString(label), Classes = { "caption", "second" } },
        },
    });
}
