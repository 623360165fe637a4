/*
 * Writes the article on a finished game. Write first finds the winners' star, his helper and the
 * losers' best scorer, and gives up before drawing a text if one is missing. It then draws a text
 * for each part, from those that GameRecapTexts finds fitting, and joins them. Three tellers add
 * how the game was won, and a paragraph on a player who meets his former club may follow. Teams,
 * courses and that player are filled in part by part, the other names and figures once the body is
 * whole.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// What the paper writes about a game, in texts that suit how it went and that the coach hasn't read for the longest time.
/// </summary>
internal sealed class GameRecap(ArticlesData data, BasketballSeason season, BasketballGameScore game)
{
    private const string StaffAuthor = "QHR Staff";
    private const string LineBreak = "\n";

    /// <summary>Below this weight, a player's points say more about his game than anything else.</summary>
    private const int WorthTelling = 8;

    private const int FewestPointsOfScorer = 10;

    /// <summary>
    /// Measured against the points of the MVP: if he has 18, a teammate with 26 takes his place,
    /// one with 25 doesn't.
    /// </summary>
    private const int PointsThatOutshine = 8;

    /// <summary>A single block is no praise for a scorer: rather than that, his baskets are told.</summary>
    private const int MostWeightOfBaskets = 4;

    /// <summary>Nothing when nobody has played, or those who mattered have left the league.</summary>
    public NewsArticle? Write() => GameWorld.Current.Random.DrawApart(() =>
    {
        // Each pattern fails on null, so past this point all the names are set. The star has to be
        // found before the helper, whose search leaves him out.
        if (season.GetTeamById(game.GetWinnerTeamId()) is not { } winner
            || season.GetTeamById(game.GetLoserTeamId()) is not { } loser
            || FindPlayerOfTheGame(winner) is not var (star, starLine)
            || FindHelper(winner, star) is not var (helper, helperLine)
            || FindBestScorer(loser) is not var (rival, rivalLine))
        {
            return null;
        }

        int day = season.GetDayOfGame(game);
        bool isInPlayoffs = day >= season.DaysInSeason;
        // The day is below 0 for a game that has left the calendar. Without a record to quote,
        // FindFitting drops the texts that hold WRECORD.
        bool hasRecord = day >= 0 && !isInPlayoffs && !season.IsPreseason;

        // A choice may hold a name, so it is made first.
        string Choose(List<BasketArticleSample> samples) => PutTeams(
            Career.Texts.ReplaceAlternativeTexts(ToldTexts.GetInstance().Draw(GameRecapTexts.FindFitting(samples, game, isInPlayoffs, hasRecord)), '|'), winner, loser);

        // Who has decided a game without scoring is known for something else first.
        bool isStarScorer = starLine.PointsMade >= FewestPointsOfScorer;
        (string points, string feat) = (Count(starLine.PointsMade, "point"), GetFeaturedStats(starLine, false));

        // TellCourse fills in only its figures, so the teams are put in here, as Choose does for
        // its own texts. TellHomecoming ends its paragraph itself, because it may be empty and a
        // break added here would leave a blank line.
        string body = Choose(data.ListIntroductionsMessages) + PutTeams(TellCourse(day), winner, loser) + LineBreak
            + Choose(data.ListWinnerBestPlayerMessages) + " " + Choose(data.ListWinnerSecondPlayerMessages) + LineBreak
            + Choose(data.ListLoserBestPlayerMessages) + LineBreak
            + TellHomecoming(winner, loser, day)
            + Choose(data.ListConclusionMessages);
        // A star with 9 points and 12 rebounds gets the rebounds as STAT11 and the points as
        // STAT12; from 10 points on it is the other way round. The helper's points compete for
        // STAT21 on the toss of a coin, or whenever his best other feature weighs less than 8.
        // GetRecord walks through the days since the game, so it runs only if the text asks for
        // it.
        body = body
            .PutName("PLAYER1", Career.Texts.MakePlayerLink(star, true))
            .PutName("STAT11", isStarScorer ? points : feat)
            .PutName("STAT12", isStarScorer ? feat : points)
            .PutName("PLAYER2", Career.Texts.MakePlayerLink(helper, true))
            .PutName("STAT21", GetFeaturedStats(helperLine, RandomExtension.GetRandomBool() || GetFeature(helperLine, false).Weight < WorthTelling))
            .PutName("PLAYER3", Career.Texts.MakePlayerLink(rival, true))
            .PutName("STAT31", Count(rivalLine.PointsMade, "point"))
            .PutName("STAT32", GetFeaturedStats(rivalLine, false))
            .PutName("WRECORD", body.Contains("WRECORD", StringComparison.Ordinal) ? GetRecord(winner, day) : "")
            .PutName("SCORE", $"{game.GetWinnerScore()}-{game.GetLoserScore()}");
        // A title gets the plain name, escaped, where the body gets a link. Besides the teams,
        // PLAYER1 is the only one of these placeholders filled in for it.
        string title = Choose(data.ListArticleTitles).PutName("PLAYER1", star.Name.EscapeTags());
        return new NewsArticle
        {
            Id = RandomExtension.GenerateId(),
            Author = StaffAuthor,
            Title = Career.Texts.ReplaceAllProceduralText(title, '|'),
            Content = Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(body, star), '|'),
            GameScoreId = game.Id,
        };
    });

    /// <summary>"1 steal", "2 steals".</summary>
    internal static string Count(int count, string unit) => $"{count} {unit}{(count == 1 ? "" : "s")}";

    /// <summary>What the player did best; the earlier of two equals.</summary>
    internal static string GetFeaturedStats(BasketGameStats stats, bool includePoints)
    {
        (int count, string unit, _) = GetFeature(stats, includePoints);
        // Any count above 0 weighs at least 1, so a 0 wins only if all the counts are 0.
        return count == 0 ? "not much else" : Count(count, unit);
    }

    private static (int Count, string Unit, int Weight) GetFeature(BasketGameStats stats, bool includePoints)
    {
        // The order settles ties, as MaxBy keeps the first: 7 rebounds and 5 assists both weigh 7
        // (7.7 and 7.5 cut short), and the rebounds are told. Nine baskets weigh 4, so they beat
        // one block, at 2, but lose to two.
        List<(int Count, string Unit, int Weight)> features =
        [
            (stats.ReboundsMade, "rebound", (stats.ReboundsMade * 1.1).TruncateToInt()),
            (stats.Assists, "assist", (stats.Assists * 1.5).TruncateToInt()),
            (stats.Blocks, "block", stats.Blocks * 2),
            (stats.Steals, "steal", stats.Steals * 2),
            (stats.ThreePointsFGMade, "three-pointer", stats.ThreePointsFGMade * 2),
            (stats.GetFieldGoals(), "basket", Math.Min(stats.GetFieldGoals(), MostWeightOfBaskets)),
        ];
        if (includePoints)
        {
            // Points come last, so they lose a tie: against 9 rebounds, which weigh 9, it takes 10
            // points to be told.
            features.Add((stats.PointsMade, "point", stats.PointsMade));
        }

        return features.MaxBy(feature => feature.Weight);
    }

    private static string PutTeams(string text, BasketballTeam winner, BasketballTeam loser) => text
        .PutName("WCITY", winner.CityOrName().EscapeTags())
        .PutShortName("WNAME", winner)
        .PutName("LCITY", loser.CityOrName().EscapeTags())
        .PutShortName("LNAME", loser);

    private string TellCourse(int day)
    {
        // A null course equals no sample's Course, so it yields an empty string, as does a course
        // without a sample. The space in front sets the sentence off from what stands before it.
        string Tell(GameCourse? course, Func<string, string> putFigures) =>
            data.ListCourseMessages.Find(sample => sample.Course == course) is { ListTexts: { } texts } ? " " + putFigures(ToldTexts.GetInstance().Draw(texts)) : "";

        GameCourseTeller quarters = new(game);
        // The series has a course only from DaysInSeason on and the streak only before it, so at
        // most two of the three sentences appear.
        PlayoffsSeriesTeller series = new(season, game, day);
        StreakTeller streak = new(season, game, day);
        return Tell(quarters.Course, quarters.PutFigures) + Tell(series.Course, series.PutFigures) + Tell(streak.Course, streak.PutFigures);
    }

    /// <summary>A player of one club was among the best of the other last season.</summary>
    private string TellHomecoming(BasketballTeam winner, BasketballTeam loser, int day)
    {
        if ((Homecoming.Find(season, winner, loser, day) ?? Homecoming.Find(season, loser, winner, day)) is not var (player, formerClub, average)
            || !game.HomeTeamStats.Concat(game.VisitorTeamStats).Any(line => line.Key == player.Id && line.Value.HasPlayed()))
        {
            return TellReunion(winner, loser, day) ?? TellReunion(loser, winner, day) ?? "";
        }

        string text = ToldTexts.GetInstance().Draw(data.ListHomecomingMessages)
            .PutName("HERO", Career.Texts.MakePlayerLink(player, true))
            .PutName("FORMERCITY", formerClub.CityOrName().EscapeTags())
            .PutName("AVERAGE", average.ToString("0.0", CultureInfo.InvariantCulture));
        // His gender texts are settled here, since Write later settles those left in the body by
        // the star.
        return Career.Texts.ReplaceGenderTexts(text, player) + LineBreak;
    }

    /// <summary>Whom the coach has traded, or traded for, this year scores in the first game against his former club.</summary>
    private string? TellReunion(BasketballTeam club, BasketballTeam formerClub, int day)
    {
        List<TransactionHistory> trades = DataContainer.Instance.GetTradeHistory();
        if (day < 0
            || season.IsPreseason
            || Find(game.GetTeamStats(club.Id)
                .Where(line => line.Value.PointsMade >= FewestPointsOfScorer
                    && trades.Exists(trade => trade.HasBrought(line.Key, formerClub.Id, club.Id))
                    && !Homecoming.HasMet(season, line.Key, formerClub, club, day))
                .OrderByDescending(line => line.Value.PointsMade)) is not var (player, _))
        {
            return null;
        }

        string text = ToldTexts.GetInstance().Draw(data.ListReunionMessages)
            .PutName("HERO", Career.Texts.MakePlayerLink(player, true))
            .PutName("FORMERCITY", formerClub.CityOrName().EscapeTags());
        return Career.Texts.ReplaceGenderTexts(text, player) + LineBreak;
    }

    /// <summary>As it was after this game, whenever the article is read: without what the team has played since.</summary>
    private string GetRecord(BasketballTeam team, int day)
    {
        SportsTeamStats? record = season.GetTeamStatsById(team.Id);
        (int wins, int loses) = (record?.Wins ?? 0, record?.Loses ?? 0);
        // Starts on the day after, so this game still counts, and stops before the playoffs, which
        // the standings leave out. With 30-12 today and two wins and a loss since, the article
        // says 28-11.
        for (int later = day + 1; later <= season.CurrentDay && later < season.DaysInSeason; later++)
        {
            if (season.GetGameDay(later)?.GetGameScoreByTeamId(team.Id) is { } score && score.HasBeenPlayed())
            {
                _ = score.GetWinnerTeamId() == team.Id ? wins-- : loses--;
            }
        }

        return $"{wins}-{loses}";
    }

    /// <summary>Nobody reads past a teammate who has scored far more.</summary>
    private (BasketballPlayer Player, BasketGameStats Line)? FindPlayerOfTheGame(BasketballTeam winner) =>
        game.GetGameMvp(winner) is not { } mvp ? null
        : FindBestScorer(winner) is var (scorer, line) && line.PointsMade - mvp.Value.PointsMade >= PointsThatOutshine ? (scorer, line)
        : Find([mvp]);

    private (BasketballPlayer Player, BasketGameStats Line)? FindBestScorer(BasketballTeam team) =>
        Find(game.GetTeamStats(team.Id).Where(line => line.Value.PointsMade > 0).OrderByDescending(line => line.Value.PointsMade));

    /// <summary>
    /// Ranked by game score rather than points, so a helper may have scored nothing.
    /// </summary>
    private (BasketballPlayer Player, BasketGameStats Line)? FindHelper(BasketballTeam team, BasketballPlayer star) =>
        Find(game.GetTeamStats(team.Id).Where(line => line.Key != star.Id).OrderByDescending(line => line.Value.GetGamescore()));

    /// <summary>He may have been traded since.</summary>
    private (BasketballPlayer Player, BasketGameStats Line)? Find(IEnumerable<KeyValuePair<string, BasketGameStats>> lines) =>
        lines.FirstOrDefault() is { Key: { } id, Value: { } line } && season.GetPlayerById(id) is { } player ? (player, line) : null;
}
