using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One team's box score. Its rows stay; only their figures change.</summary>
public sealed partial class BoxscoreList : GameControl
{
    private const double LowestLine = 21;
    private const double HighestLine = 56;

    private readonly BasketGameStats nothingYet = new();
    private readonly List<BoxscoreCell> listBoxscoreCells = [];

    public BoxscoreList()
    {
        InitializeComponent();
        for (int column = 0; column < BoxscoreHeader.Columns; column++)
        {
            int index = column;
            Button button = new() { Classes = { "bare", "column" } };
            button.Click += (_, _) => ColumnClicked?.Invoke(index);
            ColumnButtons.Children.Add(button);
        }
    }

    /// <summary>Told the column, from 0, whose statistic the user wants to choose.</summary>
    public event Action<int>? ColumnClicked;

    /// <summary>Told the player of a row. Whoever listens before the team is set gets rows that can be pressed.</summary>
    public event Action<BasketballPlayer>? PlayerClicked;

    /// <summary>So many lines, and the faces in them, share the list's own height. With none they are as low as in any other list.</summary>
    public int LinesInRoom { get; set; }

    public int Lines => listBoxscoreCells.Count;

    /// <summary>Lets the user choose what a column shows, from now on in every box score. False when he leaves it as it is.</summary>
    /// <param name="index">0 to 3.</param>
    public static async Task<bool> ChooseColumn(int index)
    {
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        TranslationService texts = TranslationService.Instance;
        int current = (int)profile.GetBoxscoreStatByIndex(index) - 1;
        int choice = await new GenericStringPickerPopup().Show(texts.GetString("box_score"), texts.GetStringArray("game_boxscore_columns_labels"), current);
        if (choice < 0)
        {
            return false;
        }

        profile.SetBoxscoreStatByIndex(index, (GlobalPlayerProfile.BoxscoreStat)(choice + 1));
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return true;
    }

    public void SetTeam(BasketballTeam team, IEnumerable<BasketballPlayer> players) => SetTeam(team, players, team.GetStarters().Contains);

    public void SetTeam(BasketballTeam team, IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, bool> isStarter)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        string[] positions = GetStringArray("player_positions_acronyms");
        listBoxscoreCells.Clear();
        foreach (BasketballPlayer player in players)
        {
            BoxscoreCell cell = new();
            cell.SetPlayer(team, player, positions, isStarter(player));
            listBoxscoreCells.Add(cell);
        }

        Rows.Children.Clear();
        Rows.Children.AddRange(listBoxscoreCells.Select(MakeRow));
        ShareRoom();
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
                cell.UpdateStats(profile, stats.GetValueOrDefault(player.Id, nothingYet), onFloor.Contains(player));
            }
        }
    }

    /// <summary>No line is higher than this, and none too low to be read.</summary>
    public void LimitLines(double height) => listBoxscoreCells.ForEach(cell => cell.Row.MaxHeight = Math.Max(LowestLine, Math.Floor(height)));

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        ShareRoom();
    }

    private void ShareRoom()
    {
        if (LinesInRoom > 0)
        {
            double share = (Bounds.Height - ColumnButtons.Bounds.Bottom) / LinesInRoom;
            listBoxscoreCells.ForEach(cell => cell.Row.Height = Math.Clamp(Math.Floor(share), LowestLine, HighestLine));
        }
    }

    private Control MakeRow(BoxscoreCell cell)
    {
        if (PlayerClicked is null || cell.Player is not { } player)
        {
            return cell;
        }

        WrittenButton row = new() { Classes = { "bare", "player" }, Content = cell };
        row.Click += (_, _) => PlayerClicked?.Invoke(player);
        return row;
    }
}
