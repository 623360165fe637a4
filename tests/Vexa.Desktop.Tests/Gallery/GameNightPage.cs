/*
 * Picks four matches from the days the sample season has already played and stacks one GameNight
 * view for each. The local function Tell looks up both teams, shows the match and adds an article
 * where one is wanted. SampleSeason.Reach has to run first, because the season and the coached
 * team are read right after it.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Evenings that the screen's sample doesn't show: a clear defeat and a narrow one, a match of others, and a title won in a match of which nobody writes.</summary>
public sealed class GameNightPage : UserControl
{
    private const double NightHeight = 808;

    public GameNightPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        // Takes days 0 to CurrentDay - 1, so today's games stay out. Day order is kept, which lets
        // Last below find the latest match.
        List<BasketballGameScore> played = [.. Enumerable.Range(0, season.CurrentDay).SelectMany(day => season.GetGameDay(day)!.ListGameScores)];
        string own = SampleSeason.Coached.Id;
        // Sorted by margin, narrowest first: lost[0] is the close defeat and lost[^1] the clear
        // one. A season without a defeat would throw at these indexes.
        List<BasketballGameScore> lost = [.. played.Where(game => game.GetLoserTeamId() == own).OrderBy(game => game.GetWinnerScore() - game.GetLoserScore())];
        // The factor must match the number of nights told below.
        Height = 4 * NightHeight;
        Content = new StackPanel
        {
            Children =
            {
                Tell(lost[^1], isOwn: true, null, hasArticle: true),
                Tell(lost[0], isOwn: true, null, hasArticle: true),
                Tell(played.Last(game => game.HomeTeamId != own && game.VisitorTeamId != own), isOwn: false, null, hasArticle: true),
                Tell(played.Last(game => game.GetWinnerTeamId() == own), isOwn: true, "Champions", hasArticle: false),
            },
        };

        GameNight Tell(BasketballGameScore score, bool isOwn, string? decided, bool hasArticle)
        {
            BasketballTeam home = season.GetTeamById(score.HomeTeamId)!, visitor = season.GetTeamById(score.VisitorTeamId)!;
            GameNight night = new() { Height = NightHeight };
            night.Show(new PlayedGame(score, home, visitor, PlayedGame.Stage.League, isOwn ? SampleSeason.Coached : null), season, decided);
            // CreateArticleFromGameScore may answer null; the night then stands without an
            // article.
            if (hasArticle && Career.BasketballArticles.CreateArticleFromGameScore(season, score) is { } article)
            {
                night.ShowArticle(article, "Day 44");
            }

            return night;
        }
    }
}
