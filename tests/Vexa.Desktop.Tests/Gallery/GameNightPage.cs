using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Evenings that the screen's sample doesn't show: a defeat, a match of others, and a title won in a match of which nobody writes.</summary>
public sealed class GameNightPage : UserControl
{
    private const double NightHeight = 808;

    public GameNightPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        List<BasketballGameScore> played = [.. Enumerable.Range(0, season.currentDay).SelectMany(day => season.GetGameDay(day)!.listGameScores)];
        string own = SampleSeason.Coached.id;
        BasketballGameScore lost = played.Last(game => game.GetLoserTeamId() == own);
        Height = 3 * NightHeight;
        Content = new StackPanel
        {
            Children =
            {
                Tell(lost, isOwn: true, null, hasArticle: true),
                Tell(played.Last(game => game.homeTeamId != own && game.visitorTeamId != own), isOwn: false, null, hasArticle: true),
                Tell(played.Last(game => game.GetWinnerTeamId() == own), isOwn: true, "Champions", hasArticle: false),
            },
        };

        GameNight Tell(BasketballGameScore score, bool isOwn, string? decided, bool hasArticle)
        {
            BasketballTeam home = season.GetTeamById(score.homeTeamId)!, visitor = season.GetTeamById(score.visitorTeamId)!;
            GameNight night = new() { Height = NightHeight };
            night.Show(new PlayedGame(score, home, visitor, PlayedGame.Stage.League, isOwn ? SampleSeason.Coached : null), season, decided);
            if (hasArticle && Career.BasketballArticles.CreateArticleFromGameScore(season, score) is { } article)
            {
                night.ShowArticle(article, "Day 44");
            }

            return night;
        }
    }
}
