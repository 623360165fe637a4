/*
 * Gives every list of players its headings and the values below them, either as letter grades of
 * the skills or as the figures chosen in the profile. GetTitles and GetValues are called
 * separately but must be given the same display and profile, since they are matched by column
 * alone. A column without a choice falls back to a usual figure, and the fallback is written
 * twice: as a heading in UsualKeys and as a value in GetFigure.
 */
using System.Globalization;
using static Vexa.Game.Core.GlobalPlayerProfile;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>The five columns of every list of players: their headings and what they say of a player.</summary>
public static class LineupColumns
{
    /// <summary>
    /// SkillKeys and UsualKeys need one entry for each of these columns, and so does the profile's
    /// choice, which GetTitle reads by index.
    /// </summary>
    public const int Count = BasketballRatingHelper.SkillsCount;

    private static readonly string[] SkillKeys =
        ["draft_shooting_short", "draft_3shooting_short", "draft_rebounds_short", "draft_passing_short", "draft_defense_short"];

    private static readonly string[] UsualKeys = ["lineup_ppg_short", "lineup_3fg_short", "lineup_rpg_short", "lineup_apg_short", "draft_defense_short"];

    public static string[] GetTitles(StatsDisplay display, GlobalPlayerProfile profile) =>
        [.. Enumerable.Range(0, Count).Select(column => GetTitle(display, profile, column))];

    /// <summary>
    /// Grades don't look at the profile, so a column chosen there shows only in the other displays.
    /// </summary>
    public static string[] GetValues(StatsDisplay display, GlobalPlayerProfile profile, BasketballPlayer player) => display == StatsDisplay.Grades
        ? [.. BasketballRatingHelper.ListRatings(player).Select(BasketballRatingHelper.GetRatingLetter)]
        : [.. profile.GetLineupStats().Select((kind, column) => GetFigure(kind, player, column))];

    private static string GetTitle(StatsDisplay display, GlobalPlayerProfile profile, int column)
    {
        TranslationService texts = TranslationService.Instance;
        if (display == StatsDisplay.Grades)
        {
            return texts.GetString(SkillKeys[column]);
        }

        // The list of options has no entry for None, so the choice with the value 1 reads the
        // option at index 0. None is caught before that, as its heading depends on the column.
        LineupStat choice = profile.GetLineupStats()[column];
        return choice == LineupStat.None ? texts.GetString(UsualKeys[column]) : texts.GetStringArray("lineup_stats_options")[(int)choice - 1];
    }

    /// <summary>
    /// None, like any kind without an arm of its own, is decided by the column and then calls this
    /// method once more with a kind that has one. Column 2 without a choice thus shows the
    /// rebounds, as the third of UsualKeys says. Changing one of the two orders means changing the
    /// other.
    /// </summary>
    private static string GetFigure(LineupStat kind, BasketballPlayer player, int column) => kind switch
    {
        LineupStat.Ppg => Average(player.GetSeasonPtsPerGame()),
        LineupStat.FGP => Share(player.GetSeasonFieldGoalPercentage()),
        LineupStat.FGP3 => Share(player.Get3SeasonFieldGoalPercentage()),
        LineupStat.RPG => Average(player.GetSeasonReboundsPerGame()),
        LineupStat.APG => Average(player.GetSeasonAssistsPerGame()),
        LineupStat.DEF => Whole(BasketballRatingHelper.GetDefenseRatingWithTraining(player)),
        LineupStat.STPG => Average(player.GetSeasonStealsPerGame()),
        LineupStat.BPG => Average(player.GetSeasonBlocksPerGame()),
        LineupStat.EFG or LineupStat.FG2P => Share(player.GetSeasonEffectiveFieldGoalPercentage()),
        LineupStat.Age => Whole(player.age),
        LineupStat.OppPgg => Average(player.GetOpponentPpg()),
        LineupStat.FGPA => Share(player.GetFgpAgainst()),
        _ => column switch
        {
            0 => GetFigure(LineupStat.Ppg, player, column),
            1 => GetFigure(LineupStat.FGP3, player, column),
            2 => GetFigure(LineupStat.RPG, player, column),
            3 => GetFigure(LineupStat.APG, player, column),
            _ => GetFigure(LineupStat.DEF, player, column),
        },
    };

    private static string Average(double value) => value.ToString("0.0", CultureInfo.CurrentCulture);

    /// <summary>
    /// Two decimals in the user's culture: 0.456 reads 0.46 with a decimal point, or 0,46 with a
    /// decimal comma.
    /// </summary>
    private static string Share(double value) => value.ToString("0.00", CultureInfo.CurrentCulture);

    private static string Whole(int value) => value.ToString(CultureInfo.CurrentCulture);
}
