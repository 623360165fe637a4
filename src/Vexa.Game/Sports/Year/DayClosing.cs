namespace Vexa.Game.Sports;

/// <summary>
/// Ends a day for the whole league. Until the day counter moves, every step sees the index of the day being finished; the calendar and the votes
/// see the new one. Only the games, the counter and the calendar can fail a day: everything else fails alone.
/// </summary>
public static class DayClosing
{
    /// <summary>From then on clubs may trade those whom they signed as free agents.</summary>
    public const int FreeAgentsTradableDay = 30;

    private const int MenuRenewalDay = 2;

    /// <summary>
    /// The stadiums, the league's other games and everything that follows from them. When it fails, nothing of the day has happened.
    /// Inside another step the caller may leave the saving to itself.
    /// </summary>
    public static Task<CareerStepResult> Close(Season season, bool shouldSave = true) => CareerStep.Run(() =>
    {
        DataContainer container = DataContainer.Instance;
        container.ExpectCurrent(season);
        Guard.Run("the stadium day", () => LeagueArenas.EndDay(season));
        Pass(season);
        season.OnDayClosed();
        container.SaveMinorTeam();
        if (shouldSave)
        {
            Career.Save(withGameDays: true);
        }

        return Task.CompletedTask;
    });

    /// <summary>Moves the league forward by one day. Saving is the caller's business.</summary>
    public static void Pass(Season season)
    {
        Logger.Log("finishCurrentGameDay " + season.CurrentDay);
        PlayGames(season, Career.Team);
        RunDailyEvents(season, Career.Team);
        Logger.Log("Gamescores are safe");
        season.CountDay();
        AdvanceCalendar(season, Career.Team);
        season.ManageAwardsForPlayers();
    }

    /// <summary>The coach's own game is there already when he has played it live.</summary>
    private static void PlayGames(Season season, SportsTeam coachTeam)
    {
        season.PlayToday(game =>
        {
            if (!game.HasBeenPlayed())
            {
                season.GenerateScoreForGameScore(game, Career.Coach, coachTeam.Id);
            }

            if (Rivalry.IsBorn(season, game, coachTeam) && season.GetTeamById<SportsTeam>(game.GetWinnerTeamId()) is { } winner)
            {
                Guard.Run("the new rivalry", () => Career.Storyline.CreateNewRival(Career.Coach, coachTeam, winner));
            }
        });

        if (season.CurrentDay == Career.Sport.GetDay(FreeAgentsTradableDay))
        {
            Guard.Run("releasing the free agents' contracts", () => FreeAgency.ReleaseContracts(season, coachTeam));
        }
    }

    private static void RunDailyEvents(Season season, SportsTeam coachTeam)
    {
        Guard.Run("the contract offers", () => ContractMarket.AnswerOffers(season, coachTeam.Id));
        Guard.Run("the news", season.SendNewsMessages);
        Guard.Run("the injuries", () => Injuries.Happen(season));
        if (!season.IsPreseason)
        {
            Guard.Run("the trades", () => ClubTrades.Manage(season, coachTeam));
            Guard.Run("the draft class", () => ScoutDraftClass(coachTeam));
            Guard.Run("the coach's reminders", () => SendReminders(season, coachTeam));
            Guard.Run("the storyline", () => AdvanceStoryline(season, coachTeam));
        }

        season.OnDayPassing();
    }

    private static void AdvanceCalendar(Season season, SportsTeam coachTeam)
    {
        if (season.IsInPlayoffs)
        {
            Playoffs.AddNextDay(season);
        }
        else if (season.IsPreseason && season.CurrentDay >= Career.Sport.PreseasonDays)
        {
            Preseason.End(season, coachTeam.Id);
        }
        else if (!season.IsPreseason && season.CurrentDay >= season.DaysInSeason)
        {
            Playoffs.Start(season);
            if (season.Mode.HasMinorTeam && DataContainer.Instance.GetMinorTeam<MinorTeam>() is { } minorTeam)
            {
                Guard.Run("the minor team's report", () => Career.Inbox.SendMinorTeamReportMessage(coachTeam, minorTeam));
            }
        }
    }

    /// <summary>The scouts may report on one of the coach's favourite prospects.</summary>
    private static void ScoutDraftClass(SportsTeam coachTeam)
    {
        DataContainer container = DataContainer.Instance;
        if (container.GetDraftClass<DraftClass>() is { } draftClass && draftClass.PotentiallySendScoutReport(coachTeam))
        {
            container.SaveDraftClass(draftClass);
        }
    }

    private static void SendReminders(Season season, SportsTeam coachTeam)
    {
        int day = season.CurrentDay;
        if (day == Career.Sport.UniversityNudgeDay && Career.Coach.FriendshipPoints > 0)
        {
            Career.Inbox.SendUniversitiesNudgeMessage();
        }
        else if (day == Career.Sport.UniversityRankingDay && season.Mode.LeadsClub)
        {
            UniversityEngine.GetInstance().GenerateUniversitiesRanking(coachTeam, DataContainer.Instance.GetListLastNames(), false);
        }
        else if (day == MenuRenewalDay && Career.Coach.SeasonsCount > 1
            && StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeam.Id) is { Chef: { } chef } stadium)
        {
            Career.Inbox.SendRenewStadiumMenuMessage(coachTeam, stadium, chef);
        }
    }

    private static void AdvanceStoryline(Season season, SportsTeam coachTeam)
    {
        if (season.GetTodaysGame(coachTeam.Id) is null)
        {
            // Out of the playoffs: the last game against the rival is over.
            coachTeam.HasPlayedAgainstRival(false, false);
        }

        if (Career.Storyline.OnSeasonDayPassed(
            Career.Coach, coachTeam, season.GetTeamById<SportsTeam>(coachTeam.RivalTeamId), season.CurrentDay, season.IsInPlayoffs, season.GetSeasonConfig()))
        {
            season.OnStorylineReward();
        }
    }
}
