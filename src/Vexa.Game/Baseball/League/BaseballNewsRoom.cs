/*
 * Decides from the current day what the league reports. SendNewsMessages handles spring first and
 * returns; in the regular season it publishes rankings, then the news tied to that day, and
 * finally the moods. Most pieces run through Guard.Run under a label that names them.
 */
namespace Vexa.Game.Baseball;

/// <summary>What a baseball league writes about on which day.</summary>
public static class BaseballNewsRoom
{
    private const int ProjectionsDay = 1;
    private const int CoverDay = 4;
    private const int DraftOpeningDay = 20;
    private const int LastSeasonsDay = 27;

    public static void SendNewsMessages(BaseballSeason season, BaseballTeam coachTeam)
    {
        int day = season.CurrentDay;
        // Spring days are matched against their own constants, so day 4 is the cover day here and
        // has no news of its own in the regular season.
        if (season.IsPreseason)
        {
            SendSpringNews(season, coachTeam);
            return;
        }

        // Kept apart from the switch, so rankings can appear on the same day as other news.
        if (LeagueNews.IsRankingsDay(day))
        {
            Guard.Run("the power rankings", () => LeagueNews.PublishPowerRankings(season, coachTeam));
        }

        switch (day)
        {
            case DraftOpeningDay:
                Guard.Run("the draft's opening", () => Career.Inbox.SendDraftBeginningMessage(coachTeam));
                break;
            case LastSeasonsDay:
                LeagueNews.AnnounceLastSeasons(coachTeam);
                break;
            case GameConsts.AllStarPreviewDay:
                Guard.Run("the all-star preview", () => PreviewAllStars(season));
                break;
            case LeagueNews.TradeDeadlineDay:
                Guard.Run("the trade deadline", () => Career.Inbox.SendTradeDeadlineMessages(coachTeam));
                break;
            case 52 or 64 or 71:
                Guard.Run("the expiring contracts", coachTeam.SendMessagesForExpiringContract);
                break;
            case LeagueNews.NicknamesDay:
                Guard.Run("the nicknames", () => LeagueNews.GiveNicknameToAllStars(season, coachTeam));
                break;
            // Days count from 0 here: with 82 days the last is 81. The first matching case wins,
            // so a season that ends on a day listed above would send that day's news and hold no
            // coach vote.
            case int last when last == season.DaysInSeason - 1:
                Guard.Run("the way to the playoffs", Career.Inbox.SendPlayoffsMessage);
                Guard.Run("the vote for the coach of the year", () => BaseballAwarder.VoteForCoachOfTheYear(season, coachTeam));
                break;
        }

        // Moods go out on each regular day, also when the switch found nothing, but not in spring,
        // which returns earlier.
        LeagueNews.SendMoods(season, coachTeam);
    }

    private static void SendSpringNews(BaseballSeason season, BaseballTeam coachTeam)
    {
        if (season.CurrentDay == ProjectionsDay)
        {
            Guard.Run("the year's projections", () => Career.Inbox.SendYearProjectionsMessage(
                season.ListTeams.OrderByDescending(team => team.GetProjectedWins()), coachTeam.Id));
        }
        else if (season.CurrentDay == CoverDay)
        {
            // The selector offers batters alone for the cover, and its cast needs each team to be
            // a baseball team.
            Guard.Run("the cover athlete", () => LeagueNews.SendCoverAthleteMessage(season, coachTeam, team => ((BaseballTeam)team).ListBatters));
        }
    }

    /// <summary>Either the young ones or the others; the vote is still open.</summary>
    private static void PreviewAllStars(BaseballSeason season)
    {
        // Batters and pitchers get a draw each, so young batters can appear with older pitchers.
        // Nobody receives a title or all-star mark here.
        List<(BaseballTeam Team, BaseballBatter Player)> batters = BaseballStatsEngine.GetAllStarBatters(season, RandomExtension.GetRandomBool());
        List<(BaseballTeam Team, BaseballPitcher Player)> pitchers = BaseballStatsEngine.GetAllStarPitchers(season, RandomExtension.GetRandomBool());
        // The general team and player types are needed by the message, so each pair is converted,
        // batters and pitchers alike.
        Career.Inbox.SendAllStarPreview(
            batters.ConvertAll(star => ((SportsTeam)star.Team, (BaseballPlayer)star.Player)),
            pitchers.ConvertAll(star => ((SportsTeam)star.Team, (BaseballPlayer)star.Player)));
    }
}
