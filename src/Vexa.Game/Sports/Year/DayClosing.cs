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
        season.OnDayClosed(container.GetPlayer()!);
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
        Logger.Log("finishCurrentGameDay " + season.currentDay);
        PlayerProfile player = DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");
        SportsTeam coachTeam = season.GetTeamById<SportsTeam>(player.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");

        PlayGames(season, player, coachTeam);
        RunDailyEvents(season, player, coachTeam);
        Logger.Log("Gamescores are safe");
        season.CountDay();
        AdvanceCalendar(season, coachTeam);
        season.ManageAwardsForPlayers(coachTeam.id);
    }

    /// <summary>The coach's own game is there already when he has played it live.</summary>
    private static void PlayGames(Season season, PlayerProfile player, SportsTeam coachTeam)
    {
        IReadOnlyList<GameScore> games = season.GetTodaysGames();
        foreach (GameScore game in games)
        {
            if (!game.HasBeenPlayed())
            {
                season.GenerateScoreForGameScore(game, player, coachTeam.id);
            }

            if (Rivalry.IsBorn(season, game, coachTeam) && season.GetTeamById<SportsTeam>(game.GetWinnerTeamId()) is { } winner)
            {
                Guard.Run("the new rivalry", () => Career.Storyline.CreateNewRival(player, coachTeam, winner));
            }
        }

        if (games.Count > 0)
        {
            season.KeepTodaysResults();
        }

        if (season.currentDay == FreeAgentsTradableDay)
        {
            Guard.Run("releasing the free agents' contracts", () => FreeAgency.ReleaseContracts(season, coachTeam));
        }
    }

    private static void RunDailyEvents(Season season, PlayerProfile player, SportsTeam coachTeam)
    {
        Guard.Run("the contract offers", () => ContractMarket.AnswerOffers(season, coachTeam.id));
        Guard.Run("the news", () => season.SendNewsMessages(player, coachTeam));
        Guard.Run("the injuries", () => Injuries.Happen(season));
        if (!season.isPreseason)
        {
            Guard.Run("the trades", () => ClubTrades.Manage(season, coachTeam));
            Guard.Run("the draft class", () => ScoutDraftClass(coachTeam));
            Guard.Run("the coach's reminders", () => SendReminders(season, player, coachTeam));
            Guard.Run("the storyline", () => AdvanceStoryline(season, player, coachTeam));
        }

        season.OnDayPassing(coachTeam);
    }

    private static void AdvanceCalendar(Season season, SportsTeam coachTeam)
    {
        if (season.isInPlayoffs)
        {
            Playoffs.AddNextDay(season);
        }
        else if (season.isPreseason && season.currentDay >= Career.Sport.SpringDays)
        {
            SpringTraining.End(season, coachTeam.id);
        }
        else if (!season.isPreseason && season.currentDay >= season.daysInSeason)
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

    private static void SendReminders(Season season, PlayerProfile player, SportsTeam coachTeam)
    {
        int day = season.currentDay;
        if (day == Career.Sport.UniversityNudgeDay)
        {
            Career.Inbox.SendUniversitiesNudgeMessage();
        }
        else if (day == Career.Sport.UniversityRankingDay && season.Mode.LeadsClub)
        {
            UniversityEngine.GetInstance().GenerateUniversitiesRanking(coachTeam, DataContainer.Instance.GetListLastNames(), false);
        }
        else if (day == MenuRenewalDay && player.SeasonsCount > 1
            && StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeam.id) is { Chef: { } chef } stadium)
        {
            Career.Inbox.SendRenewStadiumMenuMessage(coachTeam, stadium, chef);
        }
    }

    private static void AdvanceStoryline(Season season, PlayerProfile player, SportsTeam coachTeam)
    {
        if (season.GetTodaysGame(coachTeam.id) is null)
        {
            // Out of the playoffs: the last game against the rival is over.
            coachTeam.HasPlayedAgainstRival(false, false);
        }

        Career.Storyline.OnSeasonDayPassed(
            player, coachTeam, season.GetTeamById<SportsTeam>(coachTeam.rivalTeamId), season.currentDay, season.isInPlayoffs, season.GetSeasonConfig());
    }
}
