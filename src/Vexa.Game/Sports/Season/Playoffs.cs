namespace Vexa.Game.Sports;

/// <summary>
/// Drives the playoffs of any league from day to day: who plays, who goes on, who is champion. Whom they begin with, and how long a series is,
/// each sport says.
/// </summary>
public static class Playoffs
{
    public static void Start(Season season)
    {
        SetDraftOrder(season);
        Logger.Log("Starting the Playoffs");
        season.OpenPlayoffs();
        foreach (PlayoffRound round in season.PlayoffRounds)
        {
            round.TeamIds.Clear();
        }

        season.SeedPlayoffs();
        AddNextDay(season);
    }

    /// <summary>Adds the next day of games; when a round is decided, the next one begins, and after the last the season has its champion.</summary>
    public static void AddNextDay(Season season)
    {
        while (GetRound(season) is { } round)
        {
            List<(string Home, string Visitor)> open =
                [.. round.TeamIds.Chunk(2).Where(pair => !Array.Exists(pair, teamId => HasWon(season, teamId, round))).Select(pair => GetNextCourt(season, pair))];
            if (open.Count > 0)
            {
                season.AddGameDay(open);
                return;
            }

            if (season.PlayoffRounds.ElementAtOrDefault(season.PlayoffRoundNumber) is { } next)
            {
                SendWinnersOn(season, round, next);
            }

            season.StartNextPlayoffsStep();
        }

        if (season.PlayoffsChampionTeamId is null)
        {
            Finish(season);
        }
    }

    /// <summary>The team has lost its series, or is in no round any more; it may also wait in a later one.</summary>
    public static bool IsOut(Season season, string teamId)
    {
        if (GetRound(season) is not { } round)
        {
            return true;
        }

        int place = round.TeamIds.IndexOf(teamId);
        return place < 0
            ? !season.PlayoffRounds.Skip(season.PlayoffRoundNumber).Any(later => later.TeamIds.Contains(teamId))
            : HasWon(season, round.TeamIds[place ^ 1], round);
    }

    /// <summary>Whoever had the better season begins a series at home, and plays there once more than the other if it goes to its last game.</summary>
    public static string GetHomeCourt(Season season, string firstId, string secondId) =>
        GetRecord(season, secondId) > GetRecord(season, firstId) ? secondId : firstId;

    /// <summary>The fewest wins pick first.</summary>
    private static void SetDraftOrder(Season season)
    {
        int order = 0;
        foreach (SportsTeam team in season.Teams.OrderBy(team => season.GetTeamStatsById<SportsTeamStats>(team.Id)?.Wins ?? 0))
        {
            team.DraftOrder = order++;
        }
    }

    /// <summary>Two games here, two there, and from then on the series moves after each.</summary>
    private static (string Home, string Visitor) GetNextCourt(Season season, string[] pair)
    {
        string better = GetHomeCourt(season, pair[0], pair[1]);
        string other = better == pair[0] ? pair[1] : pair[0];
        int played = GetWins(season, better) + GetWins(season, other);
        return played is 2 or 3 or 5 ? (other, better) : (better, other);
    }

    private static PlayoffRound? GetRound(Season season) => season.PlayoffRounds.ElementAtOrDefault(season.PlayoffRoundNumber - 1);

    /// <summary>They join those who wait in the next round, and all are paired anew.</summary>
    private static void SendWinnersOn(Season season, PlayoffRound round, PlayoffRound next)
    {
        next.TeamIds.AddRange(round.TeamIds.OrderByDescending(teamId => GetWins(season, teamId)).Take(round.TeamIds.Count / 2));
        next.TeamIds.Shuffle();
        round.TeamIds.ForEach(teamId => season.GetTeamStatsById<SportsTeamStats>(teamId)?.ReinitPlayoffsStats());
    }

    /// <summary>Crowns the finalist with more wins.</summary>
    public static void Finish(Season season)
    {
        Logger.Log("Finishing playoffs");
        string championId = season.PlayoffRounds[^1].TeamIds.MaxBy(teamId => GetWins(season, teamId)) ?? throw new InvalidOperationException("The final has no teams.");
        season.ClosePlayoffs(championId);
        if (DataContainer.Instance.GetPlayer() is not { } coach || season.GetTeamById<SportsTeam>(coach.TeamId) is not { } coachTeam)
        {
            return;
        }

        bool isChampion = championId == coachTeam.Id;
        coach.UpdateCareerModeReputation(
            isChampion,
            season.HasReachedPlayoffs(coachTeam.Id),
            season.GetTeamStatsById<SportsTeamStats>(coachTeam.Id)?.Percentage ?? 0);
        season.OnPlayoffsFinished(isChampion);
    }

    private static bool HasWon(Season season, string teamId, PlayoffRound round) => GetWins(season, teamId) >= round.WinsRequired;

    private static double GetRecord(Season season, string teamId) => season.GetTeamStatsById<SportsTeamStats>(teamId)?.Percentage ?? 0;

    private static int GetWins(Season season, string teamId) => season.GetTeamStatsById<SportsTeamStats>(teamId)?.PlayoffsWins ?? 0;
}
