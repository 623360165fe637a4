using System.Globalization;

namespace Vexa.Game.Baseball;

/// <summary>How good a game somebody had, read from the log.</summary>
public static partial class BaseballGameHelper
{
    /// <summary>The score of a batter about whom the log has nothing to tell.</summary>
    public const int OrdinaryGameOfBatter = 40;

    private const int OrdinaryStart = 50;

    /// <summary>Of everybody in the log.</summary>
    public static Dictionary<string, int> GetGameScoresOfBatters(Dictionary<int, List<GameHit>> hitResults)
    {
        Dictionary<string, int> scores = [];
        foreach (List<GameHit> hits in hitResults.Values)
        {
            foreach (GameHit hit in hits)
            {
                scores[hit.HitterId] = scores.GetValueOrDefault(hit.HitterId, OrdinaryGameOfBatter) + GetValue(hit.Result);
            }
        }

        return scores;
    }

    /// <summary>Above 60 it was a quality start.</summary>
    public static int GetGameScoreForStarter(Dictionary<int, List<GameHit>> pitchingHitResults)
    {
        StarterLine line = StarterLine.Read(pitchingHitResults);
        return line == default ? 0 : OrdinaryStart + 3 * line.Innings + 2 * line.LateInnings - 2 * line.Hits - 4 * line.Runs + line.Strikeouts - line.Walks;
    }

    /// <summary>Who has done most at bat, the first of equals; nobody in a log without a hit.</summary>
    public static string? GetNotableBatter(Dictionary<int, List<GameHit>> hitResults) => hitResults.Values.SelectMany(hits => hits)
        .Where(hit => hit.IsHit || hit.Result == GameHit.Run)
        .GroupBy(hit => hit.HitterId)
        .MaxBy(hits => hits.Sum(hit => hit.Result == GameHit.Run ? 1 : hit.Result - GameHit.Single + 1))?.Key;

    /// <param name="format">{0} at bats, {1} hits, {2} runs, {3} home runs, {4} walks.</param>
    /// <param name="batter">Of the team whose log it is.</param>
    /// <param name="hitResults">The log.</param>
    public static string GetGameStatsForBatter(string format, BaseballBatter batter, Dictionary<int, List<GameHit>> hitResults)
    {
        BatterLine line = BatterLine.Read(hitResults, batter.Id);
        return string.Format(CultureInfo.InvariantCulture, format, line.AtBats, line.Hits, line.Runs, line.Homeruns, line.Walks);
    }

    /// <param name="format">{0} innings, {1} hits, {2} runs, {3} walks, {4} strikeouts.</param>
    /// <param name="pitcher">Of the other team.</param>
    /// <param name="pitchingHitResults">The log of those who batted against him.</param>
    public static string GetGameStatsForPitcher(string format, BaseballPitcher pitcher, Dictionary<int, List<GameHit>> pitchingHitResults)
    {
        StarterLine line = StarterLine.Read(pitchingHitResults, pitcher.Id);
        return string.Format(
            CultureInfo.InvariantCulture, format, Strings.FormatInningsPitcher(line.Outs / 3.0), line.Hits, line.Runs, line.Walks, line.Strikeouts);
    }

    private static int GetValue(int result) => result switch
    {
        GameHit.Homerun => 6,
        GameHit.Run => 3,
        GameHit.Walk or GameHit.Single or GameHit.Double or GameHit.Triple or GameHit.Steal => 2,
        GameHit.Out => -2,
        GameHit.Strikeout => -3,
        _ => 0,
    };
}
