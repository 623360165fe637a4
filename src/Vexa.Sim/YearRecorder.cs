namespace Vexa.Sim;

/// <summary>Watches a year from outside and writes down what changed each day.</summary>
/// <param name="sport">Describes its games and players.</param>
/// <param name="report">Where the year's events go.</param>
/// <param name="texts">Where the career's texts go.</param>
/// <param name="rules">Checked on the way.</param>
public sealed class YearRecorder(SimulatedSport sport, SeasonReport report, TextRecorder texts, LeagueRules rules)
{
    private readonly Dictionary<string, (string TeamId, int Titles, bool IsInjured)> playersBefore = [];
    private readonly List<SeriesReport> series = [];
    private int day;
    private int round;
    private string phase = "";
    private IReadOnlyList<GameScore> games = [];

    public SeasonReport Report => report;

    public void BeginDay(Season season)
    {
        day = season.CurrentDay;
        round = season.PlayoffRoundNumber;
        phase = season.IsPreseason ? "preseason" : season.IsInPlayoffs ? "playoffs" : "regular";
        Moment now = new(report.Year, phase, day);
        texts.Record(season, now, rules);
        if (season.GetTodaysGame(DataContainer.Instance.GetPlayerTeamId()) is { } match && sport.WritePreview(season, match) is { } preview)
        {
            texts.RecordPreview(season, now, preview, rules);
        }

        playersBefore.Clear();
        MeetLeague(season);
    }

    /// <summary>
    /// Remembers today's games, and how those stand who aren't known yet. Until they are played, the coach may have signed somebody, or looked back at
    /// so many earlier days that today's was read anew.
    /// </summary>
    public void MeetLeague(Season season)
    {
        games = season.GetTodaysGames();
        foreach (SportsTeam team in season.Teams)
        {
            foreach (SportsPlayer player in team.Players)
            {
                playersBefore.TryAdd(player.Id, (team.Id, player.ListTitles.Count, player.IsInjured()));
            }
        }
    }

    public void EndDay(Season season)
    {
        Moment now = new(report.Year, phase, day);
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        foreach (GameScore score in games)
        {
            rules.CheckGame(score);
            Record(score);
            if (score.HomeTeamId == coachTeamId || score.VisitorTeamId == coachTeamId)
            {
                texts.RecordGame(season, now, score, sport.WriteRecap(season, score), rules);
            }
        }

        RecordPlayers(season);
        texts.Record(season, now, rules);
    }

    public void RecordDraft(Season season, DraftRoom room)
    {
        rules.CheckDraftDay(season);
        report.Draft.AddRange(room.Picks.Select(pick =>
            new DraftReport(pick.Number, pick.Team.Id, pick.Player?.Id, pick.Player?.Age ?? 0, pick.Player?.GetPlayerRating() ?? 0)));
    }

    /// <summary>What was written between two seasons.</summary>
    public void RecordSummer(Season season) => texts.Record(season, new Moment(report.Year, "summer", season.OffseasonDay), rules);

    /// <summary>The figures of the finished season, before the year turns.</summary>
    public void CloseSeason(Season season)
    {
        report.Playoffs = series;
        report.CoachTeam = DataContainer.Instance.GetPlayerTeamId() ?? "";
        report.Teams = [.. season.Teams.Select(team => Describe(season, team))];
        sport.DescribePlayers(season, report);
    }

    private void Record(GameScore score)
    {
        report.Games.Add(sport.Describe(score, day, phase));
        if (phase != "playoffs")
        {
            return;
        }

        // In a round a club plays one series; it may change its place.
        SeriesReport? current = series.Find(known => known.Round == round && (known.First == score.HomeTeamId || known.Second == score.HomeTeamId));
        if (current is null)
        {
            series.Add(current = new SeriesReport(round, score.HomeTeamId, score.VisitorTeamId));
        }

        bool hasFirstWon = score.GetWinnerTeamId() == current.First;
        current.FirstWins += hasFirstWon ? 1 : 0;
        current.SecondWins += hasFirstWon ? 0 : 1;
    }

    /// <summary>Trades, awards and injuries show in who plays where, with how many titles.</summary>
    private void RecordPlayers(Season season)
    {
        List<(string From, string To, string PlayerId)> moves = [];
        foreach (SportsTeam team in season.Teams)
        {
            foreach (SportsPlayer player in team.Players)
            {
                if (!playersBefore.TryGetValue(player.Id, out (string TeamId, int Titles, bool IsInjured) before))
                {
                    continue;
                }

                if (before.TeamId != team.Id)
                {
                    moves.Add((before.TeamId, team.Id, player.Id));
                }

                report.Awards.AddRange(player.ListTitles.Skip(before.Titles).Select(code => new AwardReport(season.CurrentDay, code, player.Id)));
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

    private static TeamReport Describe(Season season, SportsTeam team)
    {
        SportsTeamStats? stats = season.GetTeamStatsById<SportsTeamStats>(team.Id);
        return new TeamReport(
            team.Id, team.ToString(), team.Conference, stats?.Wins ?? 0, stats?.Loses ?? 0, team.Elo, team.CurrentPayroll, team.TeamMoney, team.Players.Count);
    }
}
