/*
 * Sends the news due on the season's current day. It keeps no record of what it has sent, so each
 * call runs the day's items again. Preseason days bring at most the cover athlete. On other days
 * the power rankings, one special event, the expiring contracts and the moods have their turn in
 * that order.
 */
namespace Vexa.Game.Football;

/// <summary>What a football league writes about on which day. A day stands for a week, so there is news every day.</summary>
public static class FootballNewsRoom
{
    private const int CoverDay = 2;
    private const int DraftOpeningDay = 2;
    private const int LastRankingsDay = 14;
    private const int NicknamesDay = 11;
    private const int LastSeasonsDate = 27;
    private const int FirstExpiringDate = 41;
    private const int ExpiringEvery = 7;

    /// <summary>Before the last day on which clubs may trade.</summary>
    private static int TradeDeadlineDay => Career.Sport.GetDay(GameConsts.TradePeriodEndDay) - 2;

    public static void SendNewsMessages(FootballSeason season, SportsTeam coachTeam)
    {
        int day = season.CurrentDay;
        if (season.IsPreseason)
        {
            if (day == CoverDay)
            {
                Guard.Run("the cover athlete", () => LeagueNews.SendCoverAthleteMessage(season, coachTeam, team => team.Players));
            }

            return;
        }

        if (day is > 0 and <= LastRankingsDay)
        {
            Guard.Run("the power rankings", () => LeagueNews.PublishPowerRankings(season, coachTeam));
        }

        // At most one of these branches runs, so when a day computed from the sport's calendar
        // falls on the day of an earlier branch, the earlier one wins.
        if (day == DraftOpeningDay)
        {
            Guard.Run("the draft's opening", () => Career.Inbox.SendDraftBeginningMessage(coachTeam));
        }
        else if (day == Career.Sport.GetDay(LastSeasonsDate))
        {
            LeagueNews.AnnounceLastSeasons(coachTeam);
        }
        else if (day == TradeDeadlineDay)
        {
            Guard.Run("the trade deadline", () => Career.Inbox.SendTradeDeadlineMessages(coachTeam));
        }
        else if (day == NicknamesDay)
        {
            Guard.Run("the nicknames", () => LeagueNews.GiveNicknameToAllStars(season, coachTeam));
        }
        else if (day == season.DaysInSeason - 1)
        {
            Guard.Run("the way to the playoffs", Career.Inbox.SendPlayoffsMessage);
            Guard.Run("the vote for the coach of the year", () => FootballAwarder.VoteForCoachOfTheYear(season, coachTeam));
        }

        // A day may cover several dates, and one match is enough. From 41 on the dates divisible
        // by 7 count, so the first is 42 and the next 49.
        if (!season.IsInPlayoffs && Career.Sport.ListDates(day).Any(date => date >= FirstExpiringDate && date % ExpiringEvery == 0))
        {
            Guard.Run("the expiring contracts", coachTeam.SendMessagesForExpiringContract);
        }

        LeagueNews.SendMoods(season, coachTeam);
    }
}
