/*
 * Searches the opposing club in a professional game for a player with a record in the coach's
 * school, and has an article made about the first who scored enough. LastReunionYear on that
 * record keeps the same player from being told of twice in a season.
 */
namespace Vexa.Game.CareerModes;

/// <summary>Once a year the press remembers where a player of the other club has learned it.</summary>
internal static class SchoolReunion
{
    private const int PointsWorthAnArticle = 8;

    public static void Tell(BasketballGame game, string coachTeamId)
    {
        HighSchoolEngine engine = HighSchoolEngine.GetInstance();
        if (engine.GetSeason() is not { CoachHighSchoolTeam: { } school, CoachTeam: { } schoolTeam })
        {
            return;
        }

        (BasketballTeam own, BasketballTeam other) = game.HomeTeam.Id == coachTeamId ? (game.HomeTeam, game.VisitorTeam) : (game.VisitorTeam, game.HomeTeam);
        int year = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0;
        foreach (BasketballPlayer player in other.ListPlayers)
        {
            int points = game.GetGameStats(player).PointsMade;
            // Exactly 8 points are enough. The year is kept per player, so another former student
            // can still have his article in the same season.
            if (points >= PointsWorthAnArticle && school.GetPlayerByPlayerId(player.Id) is { } student && student.LastReunionYear != year)
            {
                student.LastReunionYear = year;
                engine.SaveSeason();
                Career.BasketballArticles.CreateArticleAboutSchoolReunion(player, other, points, own, schoolTeam.City);
                return;
            }
        }
    }
}
