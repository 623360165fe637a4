/*
 * Computes the averages and totals on which awards, rank lists and projections rest. League
 * figures divide one sum by another, so those who play more weigh more, while the averages of a
 * club go through GetAverageOnList, where players weigh the same. Nothing is cached: a call works
 * from the figures as they stand.
 */
namespace Vexa.Game.Baseball;

/// <summary>The league's figures: averages, totals and rank lists of the teams. It only reads the season.</summary>
public static partial class BaseballStatsEngine
{
    /// <summary>The runs that batters create for each out they make.</summary>
    public static double GetAverageRunsPerOut(BaseballSeason season)
    {
        // Outs are at-bats without a hit. 50 runs created in 250 at-bats with 70 hits give 50 /
        // 180, about 0.28. Before the first out the answer is 0, as the division would not yield a
        // usable number.
        double runs = 0;
        int outs = 0;
        foreach (BaseballBatter batter in season.GetAllBatters())
        {
            runs += batter.SeasonLine.RunsCreated;
            outs += batter.SeasonAtBat - batter.SeasonHits;
        }

        return outs == 0 ? 0 : runs / outs;
    }

    /// <summary>The earned runs that pitchers allow in nine innings.</summary>
    public static double GetAverageRuns9Average(BaseballSeason season)
    {
        // 400 runs in 900 innings give 9 * 400 / 900 = 4.0. Awards for pitchers pass this on as
        // the league's level.
        double innings = season.GetAllPitchers().Sum(pitcher => pitcher.SeasonInningsPlayed);
        return innings == 0 ? 0 : 9 * season.GetAllPitchers().Sum(pitcher => pitcher.SeasonRuns) / innings;
    }

    public static double GetTeamCareerBattingAverageAverage(BaseballTeam team) => GetAverageOnList(team.ListBatters, batter => batter.CareerLine.Average);

    public static double GetTeamSeasonBattingAverageAverage(BaseballTeam team) => GetAverageOnList(team.ListBatters, batter => batter.SeasonLine.Average);

    public static double GetLineupSeasonOps(BaseballTeam team) => GetAverageOnList(team.BattingLineup, batter => batter.SeasonLine.Ops);

    public static double GetSeasonOps(BaseballTeam team) => GetAverageOnList(team.ListBatters, batter => batter.SeasonLine.Ops);

    public static double GetTeamSeasonEraAverage(BaseballTeam team, bool onlyForStarters) =>
        GetAverageOnList(onlyForStarters ? team.ListStarters : team.ListPitchers, pitcher => pitcher.SeasonLine.Era);

    public static double GetTeamSeasonBullpenEraAverage(BaseballTeam team) => GetAverageOnList(team.ListRelievers, pitcher => pitcher.SeasonLine.Era);

    public static double GetTeamTotalRuns(BaseballTeam team) => team.ListBatters.Sum(batter => batter.SeasonRuns);

    public static double GetTeamRunsAllowed(BaseballTeam team) => team.ListPitchers.Sum(pitcher => pitcher.SeasonRuns);

    /// <summary>
    /// Runs scored go first and runs allowed second; swapped, they would give the projection of the
    /// opponents.
    /// </summary>
    public static double GetPythagoreanProjection(BaseballTeam team) => Odds.GetPythagoreanProjection(GetTeamTotalRuns(team), GetTeamRunsAllowed(team));

    /// <summary>Of the values above 0: who has not played yet says nothing.</summary>
    public static double GetAverageOnList<T>(List<T> players, Func<T, double> mapper)
    {
        // The mean is not weighted by playing time: .300, 0 and .200 give .250, since the 0 raises
        // neither sum nor count. If no value is above 0 the answer is 0.
        double sum = 0;
        int count = 0;
        foreach (T player in players)
        {
            double value = mapper(player);
            if (value > 0)
            {
                sum += value;
                count++;
            }
        }

        return count == 0 ? 0 : sum / count;
    }
}
