using static Vexa.Game.Narrative.BasketArticleSample;

namespace Vexa.Game.Narrative;

/// <summary>Finds the texts that are true of a game.</summary>
internal static class GameRecapTexts
{
    /// <summary>What the winners have won and lost in the season. It begins on opening day, and playoff games no longer change it.</summary>
    private const string Record = "WRECORD";

    private const int OneSidedAbove = 15;
    private const int CloseUpTo = 5;

    /// <summary>Winners hardly ever score less, or more than <see cref="MostScore"/>: by a wider scale the ends of the lists would never be told.</summary>
    private const int LeastScore = 75;

    private const int MostScore = 135;

    /// <summary>A list begins with games of few points and ends with those of many. What stands between its outer quarters suits any game.</summary>
    private const int OuterPart = 4;

    /// <summary>Which part of a list is near enough to suit a score as well as the best.</summary>
    private const int NearPart = 5;

    /// <summary>The more the winners have scored, the later in the list.</summary>
    public static BasketArticleSample GetSampleFromGameScore(List<BasketArticleSample> listSamples, BasketballGameScore gameScore, bool isPlayoffs)
    {
        List<BasketArticleSample> fitting = listSamples.FindAll(sample => Fits(sample, gameScore, isPlayoffs));
        int index = ((gameScore.GetWinnerScore() - LeastScore) * fitting.Count / (float)(MostScore - LeastScore)).TruncateToInt();
        return fitting[Math.Clamp(index, 0, fitting.Count - 1)];
    }

    public static IEnumerable<string> FindFitting(List<BasketArticleSample> listSamples, BasketballGameScore gameScore, bool isPlayoffs, bool hasRecord)
    {
        int count = listSamples.Count;
        int place = listSamples.IndexOf(GetSampleFromGameScore(listSamples, gameScore, isPlayoffs));
        return listSamples
            .Where((sample, index) => Fits(sample, gameScore, isPlayoffs)
                && (Math.Abs(index - place) <= count / NearPart || (index >= count / OuterPart && index < count - count / OuterPart)))
            .SelectMany(sample => sample.GetTexts())
            .Where(text => hasRecord || !text.Contains(Record, StringComparison.Ordinal));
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
