/*
 * Keeps the player's choice of four box score columns and five lineup columns, each in a field of
 * its own. Screens can reach them by an index from 0, which the getters look up in an array built
 * from the fields and the setters map back with a switch. A new column therefore needs its field,
 * its place in the array and its case in the switch, all in the same order.
 */
namespace Vexa.Game.Core;

/// <summary>The statistics that the player wants to see in box scores and in lists of players.</summary>
public partial class GlobalPlayerProfile
{
    [SavedRecord]
    public enum BoxscoreStat
    {
        None = 0,
        Fg = 1,
        Rebounds = 2,
        Assists = 3,
        Points = 4,
        FGP = 5,
        FG3 = 6,
        FG3P = 7,
        FG2 = 8,
        FG2P = 9,
        STL = 10,
        BLK = 11,
        PLUSMINUS = 12,
        FG_AGAINST = 13,
        FT = 14,
        FTP = 15,
        POINTS_AGAINST = 16,
        GAMESCORE = 17,
        DEF_REB = 18,
        OFF_REB = 19,
        OFF_DEF_REB = 20,
        TO = 21,
        DEFENSE = 22,
    }

    /// <summary>
    /// Numbered apart from BoxscoreStat: FGP is 2 here but 5 there, so a cast from one enum to the
    /// other would pick a different statistic.
    /// </summary>
    [SavedRecord]
    public enum LineupStat
    {
        None = 0,
        Ppg = 1,
        FGP = 2,
        FGP3 = 3,
        RPG = 4,
        APG = 5,
        DEF = 6,
        STPG = 7,
        BPG = 8,
        EFG = 9,
        Age = 10,
        OppPgg = 11,
        FGPA = 12,
        FG2P = 13,
    }

    /// <summary>
    /// Columns start as None, the enum's 0, until something is chosen.
    /// </summary>
    public BoxscoreStat BoxscoreColumn1;
    public BoxscoreStat BoxscoreColumn2;
    public BoxscoreStat BoxscoreColumn3;
    public BoxscoreStat BoxscoreColumn4;
    public LineupStat LineupColumn1;
    public LineupStat LineupColumn2;
    public LineupStat LineupColumn3;
    public LineupStat LineupColumn4;
    public LineupStat LineupColumn5;

    /// <summary>
    /// Index 0 is BoxscoreColumn1 and 3 is BoxscoreColumn4. Unlike the setter, which falls back to
    /// the first column, this throws for an index outside 0 to 3.
    /// </summary>
    public BoxscoreStat GetBoxscoreStatByIndex(int index) =>
        new[] { BoxscoreColumn1, BoxscoreColumn2, BoxscoreColumn3, BoxscoreColumn4 }[index];

    /// <summary>An index that is no column sets the first one.</summary>
    public void SetBoxscoreStatByIndex(int index, BoxscoreStat stat)
    {
        // Index 0 has no case of its own and lands in default, together with negative numbers and
        // those above 3.
        switch (index)
        {
            case 1:
                BoxscoreColumn2 = stat;
                break;
            case 2:
                BoxscoreColumn3 = stat;
                break;
            case 3:
                BoxscoreColumn4 = stat;
                break;
            default:
                BoxscoreColumn1 = stat;
                break;
        }
    }

    /// <summary>
    /// Builds a new array on each call, so writing into it changes no column; use
    /// SetLineupStatByIndex for that.
    /// </summary>
    public LineupStat[] GetLineupStats() => [LineupColumn1, LineupColumn2, LineupColumn3, LineupColumn4, LineupColumn5];

    /// <summary>
    /// Takes 0 to 4 and throws for others; index 2 gives LineupColumn3.
    /// </summary>
    public LineupStat GetLineupStatByIndex(int index) => GetLineupStats()[index];

    /// <summary>An index that is no column sets the first one.</summary>
    public void SetLineupStatByIndex(int index, LineupStat stat)
    {
        // The order must match GetLineupStats, or a stat that is set at one index is read back at
        // another.
        switch (index)
        {
            case 1:
                LineupColumn2 = stat;
                break;
            case 2:
                LineupColumn3 = stat;
                break;
            case 3:
                LineupColumn4 = stat;
                break;
            case 4:
                LineupColumn5 = stat;
                break;
            default:
                LineupColumn1 = stat;
                break;
        }
    }
}
