/*
 * Turns one half inning's log into a paragraph; Write asks for one per decisive inning.
 * DescribeInning walks the log in order, keeping the running score, the current pitcher and the
 * hitters who haven't been put out, and draws a text for each play. Runs are logged after the play
 * that brought them in, so a play looks ahead for them before its sentence is built. The helpers
 * below then fill the tokens with names, descriptions and the score. One result outlives the
 * paragraph: Quote may store a single quote in FeedQuote instead of returning it.
 */
using System.Globalization;

namespace Vexa.Game.Baseball;

/// <summary>Tells a half inning, batter by batter, until its runs are in.</summary>
internal sealed partial class BaseballGameRecap
{
    /// <summary>
    /// Checked before a play, not within it: with two runs told, a grand slam is still told in full
    /// and makes six.
    /// </summary>
    private const int RunsToTell = 3;
    private const int FeedQuoteChance = 40;

    private string DescribeInning(HalfInning half)
    {
        (BaseballTeam batting, BaseballTeam pitching) = half.IsHome ? (home, visitor) : (visitor, home);
        // The first entry is read as the pitcher's, with his id in HitterId, so an empty log
        // throws here. If he isn't found the paragraph is empty, and Write drops it.
        BaseballPitcher? pitcher = pitching.GetPitcherById(half.Hits[0].HitterId);
        if (pitcher is null)
        {
            return "";
        }

        HashSet<string> onBase = [];
        List<string> sentences = [GetInningIntroduction(half, batting)];
        int score = half.Before;
        bool wasOut = false;
        // Stops once the last run is in, so whatever follows it in the inning goes untold.
        for (int i = 0; i < half.Hits.Count && score < half.After && score - half.Before < RunsToTell; i++)
        {
            GameHit hit = half.Hits[i];
            // A change of pitcher counts for the plays after it; an unknown id keeps the previous
            // man.
            pitcher = hit.Result == GameHit.Pitching ? pitching.GetPitcherById(hit.HitterId) ?? pitcher : pitcher;
            // Runs get no sentence here, as the play before them looks ahead for them. Skipping
            // leaves wasOut alone, so two outs with a new pitcher between them are still joined.
            if (hit.Result is GameHit.Pitching or GameHit.Steal or GameHit.Run || batting.GetBatterById(hit.HitterId) is not { } batter)
            {
                continue;
            }

            bool isOut = hit.Result is GameHit.Out or GameHit.Strikeout;
            // Collects the runs that belong to this play. Entries of hitters already in onBase,
            // such as a steal, don't end the search, but the next new hitter does. It must run
            // before the batter himself is added to onBase below.
            List<BaseballBatter> scorers = [.. half.Hits.Skip(i + 1).TakeWhile(next => next.Result == GameHit.Run || onBase.Contains(next.HitterId))
                .Where(next => next.Result == GameHit.Run).Select(next => batting.GetBatterById(next.HitterId)).OfType<BaseballBatter>()];
            // Add returns false for a hitter who is already in the set, which marks this entry as
            // something that happens to a runner.
            string play = PutPlayers(Draw(GetPlayTexts(hit, isRunner: !onBase.Add(hit.HitterId))), batter, pitcher);
            if (scorers.Count > 0)
            {
                // Judged by the score before and after this play alone, so score may only be
                // raised afterwards.
                InningKind kind = HalfInning.GetKind(score, score + scorers.Count, half.Opponent);
                score += scorers.Count;
                play += DescribeScorers(scorers, batter) + PutScore(Draw(Texts.RunsLabels[kind]), score, half.Opponent, batting);
                play += Quote(hit, kind, batter, pitcher);
            }

            if (isOut)
            {
                onBase.Remove(hit.HitterId);
            }

            // Two outs in a row share one sentence, so the second play keeps its small first
            // letter.
            if (isOut && wasOut)
            {
                sentences[^1] += $", {Draw(Texts.ListLinks)} {play}";
            }
            else
            {
                sentences.Add(play.UcFirst());
            }

            wasOut = isOut;
        }

        // Runs are left over when the limit ended the loop or a scorer wasn't found. The text
        // gives the total of the half inning, not the remainder.
        if (score < half.After)
        {
            sentences.Add(Draw(Texts.InningManyRunsLabel).PutName("RUNS", PluralizeWithNo("run", half.Runs)).PutShortName("TEAM", batting).UcFirst());
        }

        if (course.Kind == GameKind.Dominant && half.Kind == InningKind.Opening)
        {
            sentences.Add(Draw(Texts.InningAdditionalInfo).PutShortName("TEAM", batting));
        }

        // A play that ends with a quote has its closing mark already. An empty sentence would
        // throw here.
        return string.Join(' ', sentences.Select(sentence => sentence[^1] is '.' or '"' ? sentence : sentence + "."));
    }

    private static string GetInningIntroduction(HalfInning half, BaseballTeam batting) => Draw(Texts.InningIntros[half.Kind])
        .PutName("HALF", half.IsHome ? "bottom" : "top")
        .PutName("INNING", Strings.GetOrdinalFor(half.Inning))
        .PutName("CITY", batting.City.EscapeTags())
        .PutShortName("TEAM", batting);

    /// <summary>
    /// Being a runner matters only for an out. Any code without a case of its own needs an entry in
    /// HitsLabels, or the lookup throws.
    /// </summary>
    private static List<string> GetPlayTexts(GameHit hit, bool isRunner) => hit.Result switch
    {
        GameHit.Out => isRunner ? Texts.ListRunnerOutLabels : Texts.OutsLabels,
        GameHit.Strikeout => Texts.KLabels,
        GameHit.Walk => Texts.WalkLabels,
        _ => Texts.HitsLabels[hit.Result],
    };

    /// <summary>Everybody who came home, but for the batter himself.</summary>
    private static string DescribeScorers(List<BaseballBatter> scorers, BaseballBatter batter)
    {
        List<string> names = [.. scorers.Where(scorer => scorer != batter).Select(scorer => Career.Texts.MakePlayerLink(scorer, false).AsName())];
        // Three names become ", scoring A, B and C". A solo home run leaves no names, and so no
        // addition.
        return names.Count == 0 ? "" : $", scoring {(names.Count == 1 ? names[0] : $"{string.Join(", ", names[..^1])} and {names[^1]}")}";
    }

    /// <summary>
    /// The higher figure comes first, whoever bats: 3 against 5 gives "5-3".
    /// </summary>
    private static string PutScore(string text, int score, int opponent, BaseballTeam batting) => text
        .PutName("SCORE", string.Create(CultureInfo.InvariantCulture, $"{Math.Max(score, opponent)}-{Math.Min(score, opponent)}"))
        .PutName("CITY", batting.City.EscapeTags());

    /// <summary>A new name for him each time: the reader knows by now who is meant.</summary>
    private static string PutPlayers(string text, BaseballBatter batter, BaseballPitcher pitcher) => Career.Texts.ReplaceGenderTexts(
        text
            .PutName(PitcherDescriptionToken, GetPitcherDescription(pitcher))
            .PutName(PitcherToken, Career.Texts.MakePlayerLink(pitcher, false))
            .PutName(BatterDescriptionToken, GetBatterDescription(batter))
            .PutName(BatterToken, Career.Texts.MakePlayerLink(batter, true)),
        batter);

    private static string GetPitcherDescription(BaseballPitcher pitcher)
    {
        BaseballRecapTexts.PitcherNames names = Texts.PitcherDescriptions;
        return Describe(
            pitcher,
            pitcher.Hand == BaseballPlayer.HandLeft ? names.LeftHander : names.RightHander,
            pitcher.IsStarter ? names.Starter : names.Reliever,
            (names.Rookie, names.AllStar, names.Legend, names.Mvp));
    }

    /// <summary>
    /// Batters have no job to be called by, so where Describe would pick one they get their plain
    /// name.
    /// </summary>
    private static string GetBatterDescription(BaseballBatter batter)
    {
        BaseballRecapTexts.BatterNames names = Texts.BatterDescriptions;
        return Describe(batter, batter.Hand == BaseballPlayer.HandLeft ? names.LeftHander : names.RightHander, null, (names.Rookie, names.AllStar, names.Legend, names.Mvp));
    }

    private static string Describe(BaseballPlayer player, string hand, string? job, (string Rookie, string AllStar, string Legend, string Mvp) fame)
    {
        // The cases are tried in order, and a failed condition falls through to a later one. A
        // roll of 30 calls a legend by his fame, but an ordinary starter by his job. A roll of 60
        // gives the nickname, or the MVP text if he has none. Above 70, or when the pick is null,
        // his name stands.
        string? description = RandomExtension.RollD100() switch
        {
            <= 15 => hand,
            <= 35 when player.IsLegendary() => fame.Legend,
            <= 35 when player.PlayerLevel == SportsPlayer.PlayerLevelAllStar => fame.AllStar,
            <= 35 when player.PlayerLevel == SportsPlayer.PlayerLevelRookie => fame.Rookie,
            <= 50 => job,
            <= 70 when player.Nickname.Length > 0 => player.Nickname.EscapeTags(),
            <= 70 when player.IsMvp() => fame.Mvp,
            _ => null,
        };
        return description ?? player.Name.EscapeTags();
    }

    /// <summary>Only a home run and a hit for the lead are worth a question.</summary>
    private string Quote(GameHit hit, InningKind kind, BaseballBatter batter, BaseballPitcher pitcher)
    {
        // Reached only for plays that brought in runs, so a walk or an out that gives the lead
        // still gets no quote.
        if (hit.Result != GameHit.Homerun && (kind != InningKind.Lead || !hit.IsHit))
        {
            return "";
        }

        string quote = Draw(hit.Result == GameHit.Homerun ? Texts.HomerunInterviews : Texts.RunsInterviews);
        // The first quote kept for the feed closes this branch for the rest of the article; later
        // ones are printed.
        if (FeedQuote is null && RandomExtension.RollD100() <= FeedQuoteChance)
        {
            // There nobody would know who is meant by "the rookie".
            FeedQuote = PutPlayers(quote.Replace(BatterDescriptionToken, BatterToken, StringComparison.Ordinal), batter, pitcher);
            return "";
        }

        // The leading full stop ends the sentence of the play, which the quote is appended to.
        return $". {PutPlayers(quote, batter, pitcher)}";
    }
}
