/*
 * Builds the rows of a table of averages, each with eight figures already turned into text.
 * OfSeason and OfHistory pass a history line through OfLine, while OfCareer reads the career
 * figures from the player himself. All of them end in Format, whose order of figures is also what
 * GetWidth counts on when it gives a column its width.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A player's averages over one regular season, or over all his games.</summary>
public sealed record PlayerSeasonRow(string Year, Picture? Emblem, string Team, string[] Figures, bool IsCurrent) : ListRow<PlayerSeasonCell>
{
    public const double AverageWidth = 37;

    /// <summary>A share may be 1.000.</summary>
    public const double ShareWidth = 45;

    /// <summary>
    /// Format puts the games at 0 and the five averages at 1 to 5, so the two shares stand at 6 and
    /// 7: GetWidth(5) gives 37, GetWidth(6) gives 45. A column added or moved in Format must be
    /// followed here.
    /// </summary>
    private const int FirstShare = 6;

    /// <summary>Said below the year, where the figures hold more than those of the other rows.</summary>
    public string? Scope { get; private init; }

    /// <summary>Of a column's head, which stands above its figures.</summary>
    public static double GetWidth(int column) => column < FirstShare ? AverageWidth : ShareWidth;

    public static PlayerSeasonRow OfSeason(BasketballPlayer player, BasketballTeam? team) =>
        OfLine(player.GetRegularSeason(), TranslationService.Instance.GetString("player_season_now"), team, isCurrent: true);

    /// <summary>
    /// A career belongs to no single team, hence the null emblem and the empty team name. IsCurrent
    /// is true here too, so it doesn't single out the running season.
    /// </summary>
    public static PlayerSeasonRow OfCareer(BasketballPlayer player) => new(
        TranslationService.Instance.GetString("player_career"), null, "", Format(
            player.PlayedGames,
            player.GetCareerPtsPerGame(),
            player.GetCareerReboundsPerGame(),
            player.GetAssistsPerGame(),
            player.GetStealsPerGame(),
            player.GetBlocksPerGame(),
            player.GetCareerFieldGoalPercentage(),
            player.GetCareer3FieldGoalPercentage()),
        IsCurrent: true)
    {
        Scope = TranslationService.Instance.GetString("player_career_scope"),
    };

    public static PlayerSeasonRow OfHistory(BasketPlayerHistory history, int year, BasketballTeam? team) => OfLine(history, $"{year}", team, isCurrent: false);

    /// <summary>
    /// Without a team the row still stands, with no emblem and an empty city.
    /// </summary>
    private static PlayerSeasonRow OfLine(BasketPlayerHistory line, string year, BasketballTeam? team, bool isCurrent) => new(
        year, team is null ? null : TeamUiUtils.GetTeamLogo(team), team?.City ?? "", Format(
            line.SeasonGames,
            line.GetPtsPerGame(),
            line.GetReboundsPerGame(),
            line.GetAssistsPerGame(),
            line.GetStealsPerGame(),
            line.GetBlocksPerGame(),
            line.GetTwoPointPercentage(),
            line.Get3FieldGoalPercentage()),
        isCurrent);

    /// <summary>
    /// The Widgets prefix is needed because plain Figures would mean the record's own string array.
    /// </summary>
    private static string[] Format(double games, double points, double rebounds, double assists, double steals, double blocks, double fieldGoals, double threes) =>
    [
        games.ToString("0", CultureInfo.CurrentCulture),
        .. new[] { points, rebounds, assists, steals, blocks }.Select(Widgets.Figures.Average),
        Widgets.Figures.ShortRatio(fieldGoals),
        Widgets.Figures.ShortRatio(threes),
    ];
}
