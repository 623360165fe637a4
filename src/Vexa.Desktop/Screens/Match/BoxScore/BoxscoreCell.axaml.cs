/*
 * Fills one row of a box score. SetPlayer comes once and writes what stays the same during a
 * match: name, position, portrait and the row's style classes. UpdateStats then runs as often as
 * the figures change, asks the profile which statistic each column shows and has SetStatInColumn
 * write it. That method is static and works on any label, so it needs no cell.
 */
using System.Globalization;
using Avalonia.Controls;
using static Vexa.Game.Core.GlobalPlayerProfile;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One player's line in a box score: who he is, and the four columns that the user has chosen.</summary>
public sealed partial class BoxscoreCell : GameControl
{
    /// <summary>
    /// The index is the column, so this needs an entry for every column that can fall back on it.
    /// </summary>
    private static readonly BoxscoreStat[] UsualStats = [BoxscoreStat.Fg, BoxscoreStat.Rebounds, BoxscoreStat.Assists, BoxscoreStat.Points];

    private readonly TextBlock[] columns;

    public BoxscoreCell()
    {
        InitializeComponent();
        columns = [Column1, Column2, Column3, Column4];
    }

    /// <summary>
    /// Null until SetPlayer has run.
    /// </summary>
    public BasketballPlayer? Player { get; private set; }

    /// <param name="positions">The short names of the five positions.</param>
    public void SetPlayer(SportsTeam team, BasketballPlayer player, string[] positions, bool isStarter)
    {
        Player = player;
        // For his own player the name is cut after its first space. Without a space IndexOf gives
        // -1, so the cut begins at 0 and the whole name stays.
        bool isOwn = MyPlayerEngine.IsFranchisePlayer(player);
        // He has his whole name there, all others only the one on their backs.
        PlayerName.Text = isOwn ? player.Name[(player.Name.IndexOf(' ') + 1)..] : player.Name;
        // Trim drops the space that an empty first name would leave in front.
        ToolTip.SetTip(PlayerName, $"{player.FirstName} {player.Name}".Trim());
        // The position counts from 0 here and must lie within the array.
        PositionLabel.Text = positions[player.Position];
        Portrait.SetPlayer(player, team);
        Row.Classes.Set("starter", isStarter);
        Row.Classes.Set("own", isOwn);
    }

    /// <summary>May be called at every step: what stays the same isn't drawn again.</summary>
    public void UpdateStats(GlobalPlayerProfile profile, BasketGameStats stats, bool isPlaying)
    {
        Row.Classes.Set("playing", isPlaying);
        // The same number picks the user's setting, the label and the fallback, so the order of
        // the columns has to match that of the profile.
        for (int column = 0; column < columns.Length; column++)
        {
            SetStatInColumn(profile.GetBoxscoreStatByIndex(column), columns[column], stats, column);
        }
    }

    public static void SetStatInColumn(BoxscoreStat columnType, TextBlock label, BasketGameStats stats, int columnIndex)
    {
        // A column without a usable choice shows its usual statistic: index 2 with None gives
        // assists. Only then is columnIndex read, and it must be 0 to 3.
        BoxscoreStat stat = columnType is BoxscoreStat.None or BoxscoreStat.DEFENSE ? UsualStats[columnIndex] : columnType;
        // Counts are written whole, made and attempted as a pair, percentages as a short ratio.
        // The last arm serves Points and also any value without an arm of its own.
        label.Text = stat switch
        {
            BoxscoreStat.Fg => Pair(stats.GetFieldGoals(), stats.GetFieldGoalsAttempts()),
            BoxscoreStat.Rebounds => Figures.Whole(stats.ReboundsMade),
            BoxscoreStat.Assists => Figures.Whole(stats.Assists),
            BoxscoreStat.FGP => Figures.ShortRatio(stats.GetFieldGoalPercentage()),
            BoxscoreStat.FG3 => Pair(stats.ThreePointsFGMade, stats.ThreePointsFGAttempts),
            BoxscoreStat.FG3P => Figures.ShortRatio(stats.GetFieldGoal3Percentage()),
            BoxscoreStat.FG2 => Pair(stats.TwoPointsFGMade, stats.TwoPointsFGAttempts),
            BoxscoreStat.FG2P => Figures.ShortRatio(stats.GetFieldGoal2Percentage()),
            BoxscoreStat.STL => Figures.Whole(stats.Steals),
            BoxscoreStat.BLK => Figures.Whole(stats.Blocks),
            BoxscoreStat.PLUSMINUS => Figures.Whole(stats.PlusMinus),
            BoxscoreStat.FG_AGAINST => Figures.ShortRatio(stats.GetFieldGoalPercentageAgainst()),
            BoxscoreStat.FT => Pair(stats.FreeThrowsMade, stats.FreeThrowsAttempts),
            BoxscoreStat.FTP => Figures.ShortRatio(stats.GetFreeThrowPercentage()),
            BoxscoreStat.POINTS_AGAINST => Figures.Whole(stats.PointsAgainst),
            BoxscoreStat.GAMESCORE => Figures.Whole(stats.GetGamescore()),
            BoxscoreStat.DEF_REB => Figures.Whole(stats.DefensiveRebounds),
            BoxscoreStat.OFF_REB => Figures.Whole(stats.OffensiveRebounds),
            BoxscoreStat.OFF_DEF_REB => Pair(stats.OffensiveRebounds, stats.DefensiveRebounds),
            BoxscoreStat.TO => Figures.Whole(stats.Turnovers),
            _ => Figures.Whole(stats.PointsMade),
        };
    }

    /// <summary>
    /// Made before attempted, as in 7/15.
    /// </summary>
    private static string Pair(int first, int second) => string.Create(CultureInfo.CurrentCulture, $"{first}/{second}");
}
