using System.Globalization;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A player's averages over one season, or over all.</summary>
public sealed record PlayerSeasonRow(string Year, Picture? Emblem, string Team, string[] Figures, bool IsCurrent) : ListRow<PlayerSeasonCell>
{
    public const double AverageWidth = 37;

    /// <summary>A share may be 1.000.</summary>
    public const double ShareWidth = 45;

    private const int FirstShare = 6;

    /// <summary>Of a column's head, which stands above its figures.</summary>
    public static double GetWidth(int column) => column < FirstShare ? AverageWidth : ShareWidth;

    public static PlayerSeasonRow OfSeason(BasketballPlayer player, BasketballTeam? team) => new(
        TranslationService.Instance.GetString("player_season_now"), GetEmblem(team), team?.City ?? "", Format(
            player.SeasonGames,
            player.GetSeasonPtsPerGame(),
            player.GetSeasonReboundsPerGame(),
            player.GetSeasonAssistsPerGame(),
            player.GetSeasonStealsPerGame(),
            player.GetSeasonBlocksPerGame(),
            player.GetSeasonFieldGoalPercentage(),
            player.Get3SeasonFieldGoalPercentage()),
        IsCurrent: true);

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
        IsCurrent: true);

    public static PlayerSeasonRow OfHistory(BasketPlayerHistory history, int year, BasketballTeam? team) => new(
        $"{year}", GetEmblem(team), team?.City ?? "", Format(
            history.SeasonGames,
            history.GetPtsPerGame(),
            history.GetReboundsPerGame(),
            history.GetAssistsPerGame(),
            history.GetStealsPerGame(),
            history.GetBlocksPerGame(),
            history.GetTwoPointPercentage(),
            history.Get3FieldGoalPercentage()),
        IsCurrent: false);

    private static Picture? GetEmblem(BasketballTeam? team) => team is null ? null : TeamUiUtils.GetTeamLogo(team);

    private static string[] Format(double games, double points, double rebounds, double assists, double steals, double blocks, double fieldGoals, double threes) =>
    [
        games.ToString("0", CultureInfo.CurrentCulture),
        .. new[] { points, rebounds, assists, steals, blocks }.Select(Widgets.Figures.Average),
        Widgets.Figures.ShortRatio(fieldGoals),
        Widgets.Figures.ShortRatio(threes),
    ];
}
