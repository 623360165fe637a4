using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One team's box score. Its rows stay; only their figures change.</summary>
public sealed partial class BoxscoreList : CalvornComponent
{
    private readonly BasketGameStats nothingYet = new();
    private readonly List<BoxscoreCell> listBoxscoreCells = [];

    public BoxscoreList()
    {
        InitializeComponent();
        for (int column = 0; column < BoxscoreHeader.Columns; column++)
        {
            int index = column;
            Button button = new() { Classes = { "column" } };
            button.Click += (_, _) => ColumnClicked?.Invoke(index);
            ColumnButtons.Children.Add(button);
        }
    }

    /// <summary>Told the column, from 0, whose statistic the user wants to choose.</summary>
    public event Action<int>? ColumnClicked;

    public void SetTeam(BasketballTeam team, Color color, IEnumerable<BasketballPlayer> players)
    {
        Look.SetTeamColor(this, color);
        string[] positions = GetStringArray("player_positions_acronyms");
        List<BasketballPlayer> starters = team.GetStarters();
        listBoxscoreCells.Clear();
        foreach (BasketballPlayer player in players)
        {
            BoxscoreCell cell = new();
            cell.SetPlayer(team, player, positions, starters.Contains(player));
            listBoxscoreCells.Add(cell);
        }

        Rows.Children.Clear();
        Rows.Children.AddRange(listBoxscoreCells);
    }

    public void UpdateHeader(GlobalPlayerProfile profile)
    {
        Header.UpdateUi(profile);
        string[] labels = GetStringArray("game_boxscore_columns_labels");
        for (int column = 0; column < ColumnButtons.Children.Count; column++)
        {
            GlobalPlayerProfile.BoxscoreStat stat = profile.GetBoxscoreStatByIndex(column);
            string label = GetString("live_column", labels[stat == GlobalPlayerProfile.BoxscoreStat.None ? column : (int)stat - 1]);
            AutomationProperties.SetName(ColumnButtons.Children[column], label);
            ToolTip.SetTip(ColumnButtons.Children[column], label);
        }
    }

    public void UpdateStats(GlobalPlayerProfile profile, Dictionary<string, BasketGameStats> stats, List<BasketballPlayer> onFloor)
    {
        foreach (BoxscoreCell cell in listBoxscoreCells)
        {
            if (cell.Player is { } player)
            {
                cell.UpdateStats(profile, stats.GetValueOrDefault(player.id, nothingYet), onFloor.Contains(player));
            }
        }
    }
}
