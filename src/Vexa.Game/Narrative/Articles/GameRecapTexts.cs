using static Vexa.Game.Narrative.BasketArticleSample;

namespace Vexa.Game.Narrative;

/// <summary>Finds the texts that are true of a game and weren't read lately.</summary>
internal static class GameRecapTexts
{
    private const int OneSidedAbove = 15;
    private const int CloseUpTo = 5;
    private const int LeastScore = 50;
    private const int MostScore = 149;

    /// <summary>Which part of a list is near enough to suit a score as well as the best.</summary>
    private const int NearPart = 5;

    /// <summary>The more the winners have scored, the later in the list.</summary>
    public static BasketArticleSample GetSampleFromGameScore(List<BasketArticleSample> listSamples, BasketballGameScore gameScore, bool isPlayoffs)
    {
        List<BasketArticleSample> fitting = listSamples.FindAll(sample => Fits(sample, gameScore, isPlayoffs));
        int index = ((Math.Min(gameScore.GetWinnerScore(), MostScore) - LeastScore) * fitting.Count / 100f).TruncateToInt();
        return fitting[Math.Clamp(index, 0, fitting.Count - 1)];
    }

    /// <summary>Every text has its turns. Those whose turn it is, and that stand near the sample that suits the score, take it one after the other.</summary>
    public static string Choose(List<BasketArticleSample> listSamples, BasketballGameScore gameScore, bool isPlayoffs, int turn, int daysOfRest)
    {
        BasketArticleSample best = GetSampleFromGameScore(listSamples, gameScore, isPlayoffs);
        int place = listSamples.IndexOf(best);
        List<(int Distance, string Text)> due =
        [
            .. listSamples.Index()
                .GroupBy(entry => entry.Item.ListTags.Count == 0 ? -1 : (int)entry.Item.ListTags[0])
                .SelectMany(kind => kind
                    .SelectMany(entry => entry.Item.GetTexts(), (entry, text) => (entry.Index, Sample: entry.Item, Text: text))
                    .Where((_, number) => number % daysOfRest == turn % daysOfRest))
                .Where(entry => Fits(entry.Sample, gameScore, isPlayoffs))
                .Select(entry => (Math.Abs(entry.Index - place), entry.Text))
                .OrderBy(entry => entry.Item1),
        ];
        if (due.Count == 0)
        {
            return best.Text;
        }

        int near = Math.Max(due.Count(entry => entry.Distance <= listSamples.Count / NearPart), 1);
        return due[turn / daysOfRest % near].Text;
    }

    private static bool Fits(BasketArticleSample sample, BasketballGameScore game, bool isPlayoffs)
    {
        int margin = game.GetWinnerScore() - game.GetLoserScore();
        return sample.ListTags.Count == 0 || sample.ListTags.Exists(tag => tag switch
        {
            ArticleTag.ONESIDED => margin > OneSidedAbove,
            ArticleTag.CLOSEGAME => margin <= CloseUpTo,
            _ => isPlayoffs,
        });
    }
}
