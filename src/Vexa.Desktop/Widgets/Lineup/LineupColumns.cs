/*
 * Supplies the headings and cell texts of the player columns, as skill grades or as statistics.
 * GetTitles and GetValues branch on the same display and read the same profile, so both must be
 * given the same pair or the headings will not fit the figures. Choose stores another statistic
 * for one column and saves the profile; a list shows it when it asks for titles and values again.
 * A column set to None falls back on a usual statistic that depends on its position.
 */
using static Vexa.Game.Core.GlobalPlayerProfile;

namespace Vexa.Desktop.Widgets;

/// <summary>The five columns of every list of players: their headings and what they say of a player.</summary>
public static class LineupColumns
{
    public const int Count = BasketballRatingHelper.SkillsCount;

    /// <summary>
    /// Headings and grades meet by index alone, so this order must match that of
    /// BasketballRatingHelper.ListRatings.
    /// </summary>
    private static readonly string[] SkillKeys =
        ["draft_shooting_short", "draft_3shooting_short", "draft_rebounds_short", "draft_passing_short", "draft_defense_short"];

    /// <summary>
    /// Indexed by column for LineupStat.None, and tied to the column arms at the end of GetFigure:
    /// change one and the other must follow.
    /// </summary>
    private static readonly string[] UsualKeys = ["lineup_ppg_short", "lineup_3fg_short", "lineup_rpg_short", "lineup_apg_short", "draft_defense_short"];

    /// <summary>The five skills in short.</summary>
    public static string[] GetSkillTitles() => [.. SkillKeys.Select(key => TranslationService.Instance.GetString(key))];

    public static string[] GetTitles(StatsDisplay display, GlobalPlayerProfile profile) =>
        display == StatsDisplay.Grades ? GetSkillTitles() : [.. profile.GetLineupStats().Select(GetTitle)];

    public static string[] GetValues(StatsDisplay display, GlobalPlayerProfile profile, BasketballPlayer player) => display == StatsDisplay.Grades
        ? [.. BasketballRatingHelper.ListRatings(player).Select(BasketballRatingHelper.GetRatingLetter)]
        : [.. profile.GetLineupStats().Select((kind, column) => GetFigure(kind, player, column))];

    /// <summary>Lets the user choose what a column shows, from now on in every list of players. False when he leaves it as it is.</summary>
    public static async Task<bool> Choose(int column)
    {
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        TranslationService texts = TranslationService.Instance;
        // The picker counts its options from 0, one below the enum's values: a stored 3 preselects
        // option 2, and picking option 4 stores 5 further down.
        int current = (int)profile.GetLineupStats()[column] - 1;
        int choice = await new GenericStringPickerPopup().Show(texts.GetString("lineup_stats_display"), texts.GetStringArray("lineup_stats_options_details"), current);
        // A negative index means nothing was picked, so it returns before the profile is changed
        // or saved.
        if (choice < 0)
        {
            return false;
        }

        profile.SetLineupStatByIndex(column, (LineupStat)(choice + 1));
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return true;
    }

    private static string GetTitle(LineupStat kind, int column)
    {
        TranslationService texts = TranslationService.Instance;
        // The option texts are found by enum value less one, so their order must follow the
        // enum's.
        return kind == LineupStat.None ? texts.GetString(UsualKeys[column]) : texts.GetStringArray("lineup_stats_options")[(int)kind - 1];
    }

    /// <summary>
    /// None, like a kind without an arm of its own, reaches the last arm, which calls the method
    /// again with the column's usual kind. Those kinds have arms of their own, so it goes one step
    /// deep at most: None in column 1 becomes FGP3, the three-point percentage.
    /// </summary>
    private static string GetFigure(LineupStat kind, BasketballPlayer player, int column) => kind switch
    {
        LineupStat.Ppg => Figures.Average(player.GetRegularSeason().GetPtsPerGame()),
        LineupStat.FGP => Figures.ShortRatio(player.GetRegularSeason().GetFieldGoalPercentage()),
        LineupStat.FG2P => Figures.ShortRatio(player.GetRegularSeason().GetTwoPointPercentage()),
        LineupStat.FGP3 => Figures.ShortRatio(player.GetRegularSeason().Get3FieldGoalPercentage()),
        LineupStat.RPG => Figures.Average(player.GetRegularSeason().GetReboundsPerGame()),
        LineupStat.APG => Figures.Average(player.GetRegularSeason().GetAssistsPerGame()),
        LineupStat.DEF => Figures.Whole(BasketballRatingHelper.GetShownDefenseRating(player)),
        LineupStat.STPG => Figures.Average(player.GetRegularSeason().GetStealsPerGame()),
        LineupStat.BPG => Figures.Average(player.GetRegularSeason().GetBlocksPerGame()),
        LineupStat.EFG => Figures.ShortRatio(player.GetRegularSeason().GetEffectiveFieldGoalPercentage()),
        LineupStat.Age => Figures.Whole(player.Age),
        LineupStat.OppPgg => Figures.Average(player.GetOpponentPpg()),
        LineupStat.FGPA => Figures.ShortRatio(player.GetFgpAgainst()),
        _ => column switch
        {
            0 => GetFigure(LineupStat.Ppg, player, column),
            1 => GetFigure(LineupStat.FGP3, player, column),
            2 => GetFigure(LineupStat.RPG, player, column),
            3 => GetFigure(LineupStat.APG, player, column),
            _ => GetFigure(LineupStat.DEF, player, column),
        },
    };
}
