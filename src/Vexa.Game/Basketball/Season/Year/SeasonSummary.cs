namespace Vexa.Game.Basketball;

/// <summary>How a complete season ended for the coach, and whether another one follows.</summary>
public sealed record SeasonSummary
{
    /// <summary>What closes the career for good.</summary>
    [SavedRecord]
    public enum Ending
    {
        None,
        Fired,
        ScenarioOver,
        ScenarioWon,
        ScenarioLost,
        SpeedrunOver,
        FranchisePlayerRetired,
    }

    /// <summary>In the league for the two finalists, in the conference for everybody else.</summary>
    public int Place { get; private init; }

    /// <summary>1 for the champion, 2 for the beaten finalist, 3 for the other playoff teams, -1 for the rest.</summary>
    public int PlayoffsRanking { get; private init; }

    public int Wins { get; private init; }

    public int Losses { get; private init; }

    /// <summary>Of the regular season, from 0 to 1.</summary>
    public double WinPercentage { get; private init; }

    /// <summary>In millions a year. With dynamic difficulty it takes some luck too.</summary>
    public double PayrollBonus { get; private init; }

    public int Score { get; private init; }

    /// <summary>Of all seasons so far.</summary>
    public int CareerScore { get; private init; }

    public Ending End { get; private init; }

    public bool IsChampion => PlayoffsRanking == 1;

    /// <summary>A verdict on the whole career is written down when it is first told: nothing that happens later changes it.</summary>
    public static SeasonSummary Of(BasketballSeason season, PlayerProfile player)
    {
        BasketballTeam team = season.GetTeamById(player.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");
        SportsTeamStats record = season.GetTeamStatsById(team.Id) ?? throw new InvalidOperationException($"{team.TeamCompleteName} has no standings record.");
        int ranking = season.GetTeamPlayoffsRanking(team.Id);
        CareerVerdict verdict = player.Verdict ?? new CareerVerdict { End = GetEnding(season, player, record), Score = season.GetCareerScore(team.Id) };
        if (player.Verdict is null && season.IsSeasonComplete() && verdict.End is not (Ending.None or Ending.FranchisePlayerRetired))
        {
            player.Verdict = verdict;
            Career.Save(withGameDays: false);
        }

        return new SeasonSummary
        {
            Place = ranking is 1 or 2 ? ranking : season.GetStandings().GetConferenceRank(team.Id),
            PlayoffsRanking = ranking,
            Wins = record.Wins,
            Losses = record.Loses,
            WinPercentage = record.Percentage,
            PayrollBonus = SeasonTitles.GetPayrollBonus(season, team),
            Score = season.GetSeasonScore(team.Id),
            CareerScore = verdict.Score,
            End = verdict.End,
        };
    }

    private static Ending GetEnding(BasketballSeason season, PlayerProfile player, SportsTeamStats record)
    {
        SeasonConfig config = season.GetSeasonConfig();
        if (player.SeasonsCount >= season.Mode.MostSeasons)
        {
            return Ending.SpeedrunOver;
        }

        if (config.IsTimeLimited && GetScenarioEnding(season, config, player, record.TeamId) is var ending and not Ending.None)
        {
            return ending;
        }

        if (season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().IsCareerFinished(season))
        {
            return Ending.FranchisePlayerRetired;
        }

        return record.Percentage < season.Mode.LeastWins ? Ending.Fired : Ending.None;
    }

    /// <summary>A scenario that can be won ends with the season in which it is.</summary>
    private static Ending GetScenarioEnding(BasketballSeason season, SeasonConfig config, PlayerProfile player, string teamId)
    {
        bool isTimeOver = config.MaxSeasons > 0 && player.SeasonsCount >= config.MaxSeasons;
        if (DataContainer.Instance.ScenarioMetadatas.GetScenarioById(config.ScenarioId) is not { HasVictoryConditions: true } scenario)
        {
            return isTimeOver ? Ending.ScenarioOver : Ending.None;
        }

        if (scenario.ListVictoryConditions.TrueForAll(condition => condition.IsConditionSatisfied(season, teamId)))
        {
            return Ending.ScenarioWon;
        }

        return isTimeOver ? Ending.ScenarioLost : Ending.None;
    }
}
