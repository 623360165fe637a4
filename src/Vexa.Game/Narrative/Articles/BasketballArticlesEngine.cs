using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>The articles of a basketball league.</summary>
public partial class BasketballArticlesEngine : BaseArticlesEngine
{
    private const int PreDraftCandidates = 10;

    /// <summary>Tells how a game went. The article is kept: who opens it again reads the same. Nothing when nobody has played.</summary>
    public NewsArticle? CreateArticleFromGameScore(BasketballSeason season, BasketballGameScore gameScore)
    {
        if (GetArticleById(gameScore.Id) is { } written)
        {
            return written;
        }

        NewsArticle? recap = new GameRecap(ArticlesData, season, gameScore).Write();
        if (recap is not null)
        {
            Keep(recap);
        }

        return recap;
    }

    /// <summary>Two of the best prospects lead their colleges against each other; answers the article's id.</summary>
    public string? CreateArticleAboutPreDraftGame(IReadOnlyList<SportsPlayer> listPlayers, PersonaCommentator commentator)
    {
        List<SportsPlayer> captains =
            [.. listPlayers.OrderByDescending(player => player.GetPlayerRating() + RandomExtension.NextInt(-5, 5)).Take(PreDraftCandidates)];
        captains.Shuffle();
        if (captains.FirstOrDefault() is not { } winner || captains.Find(captain => captain.UniversityId != winner.UniversityId) is not { } loser)
        {
            return null;
        }

        int winnerScore = RandomExtension.NextInt(100, 140);
        int loserScore = RandomExtension.NextInt(90, 130);
        if (loserScore >= winnerScore)
        {
            winnerScore = loserScore + RandomExtension.RollD20();
        }

        string text = Draw(ArticlesData.ListPreDraftGameTexts)
            .PutName("WCAPTAIN", winner.Name.EscapeTags())
            .Replace("WUNIVERSITY", GetSchool(winner).University, StringComparison.Ordinal)
            .PutName("LCAPTAIN", loser.Name.EscapeTags())
            .Replace("LUNIVERSITY", GetSchool(loser).University, StringComparison.Ordinal)
            .PutName("SCORE", $"{winnerScore}-{loserScore}");
        return Publish(commentator, Draw(ArticlesData.ListPreDraftGameTitles), Career.Texts.ReplaceGenderTexts(text, winner), false);
    }

    /// <summary>Somebody whom the coach has trained at his high school has played against him.</summary>
    public void CreateArticleAboutSchoolReunion(BasketballPlayer student, SportsTeam team, int points, SportsTeam coachTeam, string school)
    {
        string text = Draw(ArticlesData.ListSchoolReunionTexts)
            .PutName("PLAYER", Career.Texts.MakePlayerLink(student, false))
            .PutName("SCHOOL", school.EscapeTags())
            .PutName("POINTS", points.ToString(CultureInfo.InvariantCulture))
            .PutCoach(CoachToken, coachTeam)
            .PutTeam(TeamToken, team);
        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        (string title, string article) = (Draw(ArticlesData.ListSchoolReunionTitles), Career.Texts.ReplaceGenderTexts(text, student));
        Career.Inbox.SendSchoolReunionMessage(reporter.Name, title, article.Split(LineBreak)[0], Publish(reporter, title, article, true));
    }

    /// <summary>Who plays in a college league studies where his team plays.</summary>
    private protected override (string University, string Coach) GetSchool(SportsPlayer prospect) =>
        BasketballDataContainer.Instance.GetSeason() is { } season && season.Mode.IsCollege && season.GetPlayerTeamById(prospect.Id) is { } team
            ? (team.NameOrCity().EscapeTags().AsName(), team.CoachName.EscapeTags().AsName())
            : base.GetSchool(prospect);
}
