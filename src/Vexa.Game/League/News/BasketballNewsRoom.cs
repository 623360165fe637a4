/*
 * Decides which news goes out for the current day. SendNewsMessages is the entry: it stops at once
 * in the offseason, allows only the cover athlete in the preseason, and otherwise goes through a
 * row of independent checks on day and mode. Club mail and draft news are handed to SendClubMail
 * and PublishDraftNews, which look at the day again themselves. Several items may therefore go out
 * on the same day.
 */
namespace Vexa.Game.League;

/// <summary>The league's daily news, articles and reminders. Each of them may fail without taking the others along.</summary>
public static partial class BasketballNewsRoom
{
    private const int UniversityReminderDay = 10;
    private const int RatingDay = 12;
    private const int QuietDays = 11;
    private const int SecondIssueDay = 41;
    private const int FourthIssueDay = 75;
    private const int DaysFromThirdIssueToDraft = 2;

    /// <summary>Writes the news of the day that has just been played.</summary>
    public static void SendNewsMessages(
        PlayerProfile playerProfile,
        GlobalPlayerProfile globalPlayerProfile,
        BasketballSeason season,
        BasketballTeam coachTeam)
    {
        if (season.IsOffseason)
        {
            return;
        }

        int day = season.CurrentDay;
        bool isCollege = season.Mode.IsCollege;
        // The return below belongs to the whole preseason, not only to the cover day, so that none
        // of the later checks sees a preseason day.
        if (season.IsPreseason)
        {
            if (day == BasketGameConsts.CoverDay && !isCollege)
            {
                Guard.Run("the cover athlete", () => LeagueNews.SendCoverAthleteMessage(season, coachTeam, team => team.Players));
            }

            return;
        }

        if (!isCollege && LeagueNews.IsRankingsDay(day))
        {
            Guard.Run("the power rankings", () => LeagueNews.PublishPowerRankings(season, coachTeam));
        }

        // Days count from 0 and the playoffs begin at index DaysInSeason, so this is the last day
        // before them.
        if (day == season.DaysInSeason - 1)
        {
            Guard.Run("the way to the playoffs", Career.Inbox.SendPlayoffsMessage);
            Guard.Run("the vote for the coach of the year", () => BasketballAwarder.VoteForCoachOfTheYear(season, coachTeam));
        }

        if (season.Mode.LeadsClub)
        {
            SendClubMail(season, playerProfile, coachTeam);
        }

        PublishDraftNews(season, coachTeam);
        if (day == LeagueNews.NicknamesDay)
        {
            Guard.Run("the nicknames", () => LeagueNews.GiveNicknameToAllStars(season, coachTeam));
        }

        if (day == UniversityReminderDay)
        {
            Guard.Run("the university's reminder", () => RemindOfUniversityBudget(coachTeam));
        }

        // GetMagazineIssue answers null on a day without an issue, which fails the pattern.
        if (!isCollege && GetMagazineIssue(season) is { } issue)
        {
            Guard.Run("the magazine", () => Career.Articles.CreateArticleForMagazine(season, issue));
        }

        // Keeps the first and the last stretch of the season free of memories: with 82 days, only
        // days 11 to 71 qualify. The called method then rolls its own dice, so a qualifying day
        // often brings nothing.
        if (season.Mode.LeadsTeam && day >= QuietDays && day <= season.DaysInSeason - QuietDays)
        {
            Guard.Run("a player's memories", () => SendTeamMemberMemoryMessage(season, coachTeam));
        }

        // Both counters must be 1, so a second save or a later season does not bring the request
        // again.
        if (day == RatingDay && globalPlayerProfile.SavesCreated == 1 && playerProfile.SeasonsCount == 1)
        {
            Guard.Run("the request for a rating", () => Career.Inbox.SendRateTheAppMessage(coachTeam));
        }
    }

    /// <summary>
    /// The third issue moves with the draft: a draft on day 60 puts it on day 58. The arms are
    /// tried from the top, so if that day were 41, issue 2 would win.
    /// </summary>
    private static int? GetMagazineIssue(BasketballSeason season) => season.CurrentDay switch
    {
        BasketGameConsts.DraftOpeningDay => 1,
        SecondIssueDay => 2,
        int day when day == season.DraftDay - DaysFromThirdIssueToDraft => 3,
        FourthIssueDay => 4,
        _ => null,
    };

    /// <summary>
    /// The engine must be waiting for a budget, and both the university and its metadata must be
    /// found; otherwise the reminder is dropped silently.
    /// </summary>
    private static void RemindOfUniversityBudget(BasketballTeam coachTeam)
    {
        UniversityEngine engine = UniversityEngine.GetInstance();
        if (engine.IsWaitingForBudget()
            && engine.GetMyUniversity() is { } university
            && engine.UniversityMetadatas.GetMetadataById(university.Id) is { } metadata)
        {
            Career.Inbox.SendMyUniversityReminderMessage(coachTeam, university, metadata);
        }
    }
}
