using System.Globalization;
using static Vexa.Game.Narrative.BasketArticleSample;

namespace Vexa.Game.Narrative;

/// <summary>
/// What the paper writes about a game. Its texts are chosen by how the game went, and whatever else is drawn depends on the game alone:
/// who opens the article again reads the same.
/// </summary>
internal sealed class GameRecap(DodurData data, BasketballSeason season, BasketballGameScore game)
{
    private const string StaffAuthor = "QHR Staff";
    private const string LineBreak = "\n";
    private const int OneSidedAbove = 15;
    private const int CloseUpTo = 5;
    private const int LeastScore = 50;
    private const int MostScore = 149;

    /// <summary>Below this weight, a player's points say more about his game than anything else.</summary>
    private const int WorthTelling = 8;

    private static BaseProceduralTextEngine Texts => DataContainer.Instance.ProceduralTextEngine;

    /// <summary>Nothing when the winners have no scorer, or those who mattered have left the league.</summary>
    public DodurArticle? Write() => GameWorld.Current.Random.DrawFrom(GetSeed(), () =>
    {
        if (season.getTeamById(game.getWinnerTeamId()) is not { } winner
            || season.getTeamById(game.getLoserTeamId()) is not { } loser
            || FindBestScorer(winner) is not var (star, starLine)
            || FindHelper(winner, star) is not var (helper, helperLine)
            || FindBestScorer(loser) is not var (rival, rivalLine))
        {
            return null;
        }

        // A choice may hold a name, so it is made first.
        bool isInPlayoffs = IsInPlayoffs();
        string Choose(List<BasketArticleSample> samples) => Texts
            .ReplaceAlternativeTexts(GetSampleFromGameScore(samples, game, isInPlayoffs).Text, '|')
            .PutName("WCITY", winner.CityAlone().EscapeTags())
            .PutName("WNAME", winner.NameAlone().EscapeTags())
            .PutName("LCITY", loser.CityAlone().EscapeTags())
            .PutName("LNAME", loser.NameAlone().EscapeTags());

        SportsTeamStats? record = season.getTeamStatsById(winner.id);
        string body = Choose(data.ListIntroductionsMessages) + LineBreak
            + Choose(data.ListWinnerBestPlayerMessages) + " " + Choose(data.ListWinnerSecondPlayerMessages) + LineBreak
            + Choose(data.ListLoserBestPlayerMessages) + LineBreak
            + Choose(data.ListConclusionMessages);
        body = body
            .PutName("PLAYER1", Texts.MakePlayerLink(star, true))
            .PutName("STAT11", Count(starLine.PointsMade, "point"))
            .PutName("STAT12", GetFeaturedStats(starLine, false))
            .PutName("PLAYER2", Texts.MakePlayerLink(helper, true))
            .PutName("STAT21", GetFeaturedStats(helperLine, RandomExtension.GetRandomBool() || GetFeature(helperLine, false).Weight < WorthTelling))
            .PutName("PLAYER3", Texts.MakePlayerLink(rival, true))
            .PutName("STAT31", Count(rivalLine.PointsMade, "point"))
            .PutName("STAT32", GetFeaturedStats(rivalLine, false))
            .PutName("WRECORD", Pair(record?.wins ?? 0, record?.loses ?? 0))
            .PutName("SCORE", Pair(game.GetWinnerScore(), game.GetLoserScore()));
        string title = Choose(data.ListArticleTitles).PutName("PLAYER1", star.name.EscapeTags());
        return new DodurArticle
        {
            Id = RandomExtension.GenerateId(),
            Author = StaffAuthor,
            Title = Texts.ReplaceAllProceduralText(title, '|').FromHtml(),
            Content = Texts.ReplaceAllProceduralText(Texts.ReplaceGenderTexts(body, star), '|'),
            GameScoreId = game.id,
        };
    });

    /// <summary>The more the winners have scored, the later in the list.</summary>
    internal static BasketArticleSample GetSampleFromGameScore(List<BasketArticleSample> listSamples, BasketballGameScore gameScore, bool isPlayoffs)
    {
        int winnerScore = gameScore.GetWinnerScore();
        int margin = winnerScore - gameScore.GetLoserScore();
        bool Fits(ArticleTag tag) => tag switch
        {
            ArticleTag.ONESIDED => margin > OneSidedAbove,
            ArticleTag.CLOSEGAME => margin <= CloseUpTo,
            _ => isPlayoffs,
        };

        List<BasketArticleSample> fitting = listSamples.FindAll(sample => sample.ListTags.Count == 0 || sample.ListTags.Exists(Fits));
        int index = ((Math.Min(winnerScore, MostScore) - LeastScore) * fitting.Count / 100f).TruncateToInt();
        return fitting[Math.Clamp(index, 0, fitting.Count - 1)];
    }

    /// <summary>What the player did best; the earlier of two equals.</summary>
    internal static string GetFeaturedStats(BasketGameStats stats, bool includePoints)
    {
        (int count, string unit, _) = GetFeature(stats, includePoints);
        return Count(count, unit);
    }

    private static (int Count, string Unit, int Weight) GetFeature(BasketGameStats stats, bool includePoints)
    {
        List<(int Count, string Unit, int Weight)> features =
        [
            (stats.ReboundsMade, "rebound", (stats.ReboundsMade * 1.1).TruncateToInt()),
            (stats.assists, "assist", (stats.assists * 1.5).TruncateToInt()),
            (stats.blocks, "block", stats.blocks * 2),
            (stats.steals, "steal", stats.steals * 2),
            (stats.threePointsFGMade, "three-pointer", stats.threePointsFGMade * 2),
        ];
        if (includePoints)
        {
            features.Add((stats.PointsMade, "point", stats.PointsMade));
        }

        return features.MaxBy(feature => feature.Weight);
    }

    private static string Count(int count, string unit) => string.Create(CultureInfo.InvariantCulture, $"{count} {unit}{(count == 1 ? "" : "s")}");

    private static string Pair(int first, int second) => string.Create(CultureInfo.InvariantCulture, $"{first}-{second}");

    private ulong GetSeed() => game.id.Aggregate(14695981039346656037UL, (hash, letter) => (hash ^ letter) * 1099511628211UL);

    /// <summary>The season goes on after a game, so only its day tells.</summary>
    private bool IsInPlayoffs() => season.isInPlayoffs
        && season.listGamedaysIds.Skip(season.daysInSeason).Reverse().Any(day => season.GetGameDayById(day)?.GetGameScoreById(game.id) is not null);

    /// <summary>He may have been traded since.</summary>
    private (BasketballPlayer Player, BasketGameStats Line)? FindBestScorer(BasketballTeam team) =>
        Find(game.GetTeamStats(team.id).Where(line => line.Value.PointsMade > 0).OrderByDescending(line => line.Value.PointsMade));

    private (BasketballPlayer Player, BasketGameStats Line)? FindHelper(BasketballTeam team, BasketballPlayer star) =>
        Find(game.GetTeamStats(team.id).Where(line => line.Key != star.id).OrderByDescending(line => line.Value.GetGamescore()));

    private (BasketballPlayer Player, BasketGameStats Line)? Find(IEnumerable<KeyValuePair<string, BasketGameStats>> lines) =>
        lines.FirstOrDefault() is { Key: { } id, Value: { } line } && season.GetPlayerById(id) is { } player ? (player, line) : null;
}
