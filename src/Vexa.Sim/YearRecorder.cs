namespace Vexa.Sim;

/// <summary>Watches a year from outside and writes down what changed each day.</summary>
/// <param name="report">Where the year's events go.</param>
/// <param name="texts">Where the career's texts go.</param>
/// <param name="rules">Checked on the way.</param>
public sealed class YearRecorder(SeasonReport report, TextRecorder texts, LeagueRules rules)
{
    private readonly Dictionary<string, (string TeamId, int Titles, bool IsInjured)> playersBefore = [];
    private readonly Dictionary<(int Round, string First, string Second), SeriesReport> series = [];
    private int day;
    private int round;
    private string phase = "";
    private BasketballGameDay? gameDay;

    public SeasonReport Report => report;

    public void BeginDay(BasketballSeason season)
    {
        day = season.currentDay;
        round = (int)season.CurrentPlayoffsStep;
        phase = season.isPreseason ? "spring" : season.isInPlayoffs ? "playoffs" : "regular";
        gameDay = season.GetCurrentGameDay();
        texts.Record(season, new Moment(report.Year, phase, day), rules);
        playersBefore.Clear();
        foreach (BasketballTeam team in season.ListTeams)
        {
            foreach (BasketballPlayer player in team.ListPlayers)
            {
                playersBefore[player.id] = (team.id, player.listTitles.Count, player.IsInjured());
            }
        }
    }

    public void EndDay(BasketballSeason season)
    {
        Moment now = new(report.Year, phase, day);
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        foreach (BasketballGameScore score in gameDay?.listGameScores ?? [])
        {
            rules.CheckBoxScore(score);
            Record(score);
            if (score.homeTeamId == coachTeamId || score.visitorTeamId == coachTeamId)
            {
                texts.RecordGame(season, now, score, rules);
            }
        }

        RecordPlayers(season);
        texts.Record(season, now, rules);
    }

    public void RecordDraft(BasketballSeason season, DraftRoom room)
    {
        rules.CheckDraftDay(season);
        report.Draft.AddRange(room.Picks.Select(pick =>
            new DraftReport(pick.Number, pick.Team.id, pick.Player?.id, pick.Player?.age ?? 0, pick.Player?.GetPlayerRating() ?? 0)));
    }

    /// <summary>What was written between two seasons.</summary>
    public void RecordSummer(BasketballSeason season) => texts.Record(season, new Moment(report.Year, "summer", season.offseasonDay), rules);

    /// <summary>The figures of the finished season, before the year turns.</summary>
    public void CloseSeason(BasketballSeason season)
    {
        report.Playoffs = [.. series.Values];
        report.CoachTeam = DataContainer.Instance.GetPlayerTeamId() ?? "";
        report.MinorTeam = MinorTeamReport.OfCareer();
        report.Teams = season.ListTeams.ConvertAll(team => Describe(season, team));
        report.Players = [.. season.ListTeams.SelectMany(team => team.ListPlayers.Select(player => Describe(team, player)))];
    }

    private void Record(BasketballGameScore score)
    {
        report.Games.Add(new GameReport(
            day, phase, score.homeTeamId, score.visitorTeamId, score.finalHomeTeamScore, score.finalVisitorTeamScore,
            [.. score.ListQuarterHomeScores.Zip(score.ListQuarterVisitorScores, (home, visitor) => new[] { home, visitor })], score.StepsPlayed));
        if (phase != "playoffs")
        {
            return;
        }

        (int, string, string) key = (round, score.homeTeamId, score.visitorTeamId);
        if (!series.TryGetValue(key, out SeriesReport? current))
        {
            series[key] = current = new SeriesReport(round, score.homeTeamId, score.visitorTeamId);
        }

        bool hasFirstWon = score.finalHomeTeamScore > score.finalVisitorTeamScore;
        current.FirstWins += hasFirstWon ? 1 : 0;
        current.SecondWins += hasFirstWon ? 0 : 1;
    }

    /// <summary>Trades, awards and injuries show in who plays where, with how many titles.</summary>
    private void RecordPlayers(BasketballSeason season)
    {
        List<(string From, string To, string PlayerId)> moves = [];
        foreach (BasketballTeam team in season.ListTeams)
        {
            foreach (BasketballPlayer player in team.ListPlayers)
            {
                if (!playersBefore.TryGetValue(player.id, out (string TeamId, int Titles, bool IsInjured) before))
                {
                    continue;
                }

                if (before.TeamId != team.id)
                {
                    moves.Add((before.TeamId, team.id, player.id));
                }

                report.Awards.AddRange(player.listTitles.Skip(before.Titles).Select(code => new AwardReport(season.currentDay, code, player.id)));
                report.Injuries += player.IsInjured() && !before.IsInjured ? 1 : 0;
            }
        }

        foreach (IGrouping<(string, string), (string From, string To, string PlayerId)> trade in moves.GroupBy(GetTeams))
        {
            (string first, string second) = trade.Key;
            report.Trades.Add(new TradeReport(
                day, first, second,
                [.. trade.Where(move => move.From == first).Select(move => move.PlayerId)],
                [.. trade.Where(move => move.From == second).Select(move => move.PlayerId)]));
        }
    }

    private static (string, string) GetTeams((string From, string To, string PlayerId) move) =>
        string.CompareOrdinal(move.From, move.To) < 0 ? (move.From, move.To) : (move.To, move.From);

    private static TeamReport Describe(BasketballSeason season, BasketballTeam team)
    {
        SportsTeamStats? stats = season.GetTeamStatsById(team.id);
        return new TeamReport(
            team.id, team.ToString(), team.conference, stats?.wins ?? 0, stats?.loses ?? 0, team.elo, team.currentPayroll, team.TeamMoney, team.ListPlayers.Count);
    }

    private static PlayerReport Describe(BasketballTeam team, BasketballPlayer player) => new(
        player.id, player.name, team.id, player.age, player.Position, player.GetPlayerRating(), player.playerLevel, player.currentContract?.money ?? 0,
        player.seasonGames, player.GetSeasonPointsMade(), player.GetSeasonRebounds(), player.SeasonAssists, player.SeasonSteals, player.SeasonBlocks,
        player.SeasonFieldGoalsMade, player.SeasonFieldGoalsAttempts, player.Season3FieldGoalsMade, player.Season3FieldGoalsAttempts,
        player.SeasonFreeThrowsMade, player.SeasonFreeThrowsAttempts);
}
