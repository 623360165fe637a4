/*
 * Prints two newspaper articles in one stack, once the sample season has been played far enough to
 * have game scores and rankings to write about.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Two pages of the paper: a game and a long list.</summary>
public sealed class PaperPage : UserControl
{
    public PaperPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        BasketballArticlesEngine press = Career.BasketballArticles;
        // The current day is still to be played, so the scores come from the day before.
        BasketballGameScore game = season.GetGameDay(season.CurrentDay - 1)!.ListGameScores[0];
        // This call returns only an id, with which the article itself is fetched below.
        string ranking = press.CreateArticleAboutPowerRankings(Career.Feed.GetRandomReporter(), season.ListTeams, SampleSeason.Coached.Id)!;
        Content = new StackPanel { Children = { Print(press.CreateArticleFromGameScore(season, game)!, game), Print(press.GetArticleById(ranking)!, null) } };

        PaperView Print(NewsArticle article, BasketballGameScore? told)
        {
            PaperView page = new() { Height = 780 };
            page.Show(article, told, season);
            return page;
        }
    }
}
