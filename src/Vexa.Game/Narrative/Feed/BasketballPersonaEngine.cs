/*
 * Adds to the feed what is particular to basketball: posts about the coach's games, career highs,
 * awards and a game's best player. After a game, GenerateMessagesForGame has GetTags describe the
 * result as a set of tags and hands them to PostAboutGame, which the base class supplies.
 * PostHighlights overrides a hook of the base class and decides by chance and by points whether
 * the best player of the winning team is praised. Career highs share one chain in PostCareerHigh.
 */
using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.Narrative;

/// <summary>The feed of a basketball league.</summary>
public class BasketballPersonaEngine : BasePersonaEngine
{
    /// <summary>
    /// Both bounds are inclusive: a margin of 5 is still close, and one of 15 still ordinary.
    /// </summary>
    private const int LargestCloseMargin = 5;
    private const int LargestOrdinaryMargin = 15;
    private const int RegularPeriods = 4;
    private const int PointsWorthPraise = 15;
    private const string RecordToken = "RECORD";

    /// <summary>What fans, commentators and the team itself say after the coach's game.</summary>
    /// <param name="gameScore">How the game ended.</param>
    /// <param name="homeTeam">The game's host.</param>
    /// <param name="awayTeam">The visitors.</param>
    /// <param name="playerTeamId">The coach's team.</param>
    /// <param name="round">Of the playoffs. Fans and commentators speak differently then, and the team not at all.</param>
    /// <param name="isSeriesOver">Whether the round ended with this game for both.</param>
    public void GenerateMessagesForGame(
        BasketballGameScore gameScore,
        BasketballTeam homeTeam,
        BasketballTeam awayTeam,
        string? playerTeamId,
        PlayoffsStep? round = null,
        bool isSeriesOver = false)
    {
        // Anything but the host's id counts as away, null included.
        bool isHome = homeTeam.Id == playerTeamId;
        PostAboutGame(gameScore, homeTeam, awayTeam, playerTeamId, [.. GetTags(gameScore, isHome, round, isSeriesOver)]);
    }

    /// <summary>
    /// The record is read from the player, so his maximum must be updated before this is called.
    /// The same holds for rebounds and assists.
    /// </summary>
    public void AddCareerHighPointsMessage(BasketballPlayer player) =>
        PostCareerHigh(PersonaFlavorData.ListCareerHighPointsMessages, player, player.MaxPoints);

    public void AddCareerHighReboundsMessage(BasketballPlayer player) =>
        PostCareerHigh(PersonaFlavorData.ListCareerHighReboundsMessages, player, player.MaxRebounds);

    public void AddCareerHighAssistsMessage(BasketballPlayer player) =>
        PostCareerHigh(PersonaFlavorData.ListCareerHighAssistsMessages, player, player.MaxAssists);

    /// <summary>The coach's mail about the vote also names those who came close.</summary>
    public void AddMvpMessage(SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates)
    {
        // The feed gets its post in any case; the mail goes out only when the inbox is the
        // basketball one.
        PostAward(awardedPlayer, team, PersonaData.ListMvpMessages);
        (Career.Inbox as BasketballPostmanEngine)?.AddMvpMessage(awardedPlayer, team, listCandidates);
    }

    public void AddDpoyMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListDpoyMessages, "players_dpoy", false);

    public void AddSixthManMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListSixthPlayerYearMessages, "players_sixth_player_year", false);

    /// <summary>Sometimes the game's best player is praised. The coach's fans only praise their own.</summary>
    protected override void PostHighlights(GameScore gameScore, SportsTeam winner, bool isOwnWin)
    {
        // Checked in this order: the roll must fall below the probability, the winner's best
        // player must have made at least 15 points, and he must still be found in the team. A best
        // player with 14 points gets no post. The casts require a basketball score and team.
        if (RandomExtension.RollD100() >= PersonaFlavorData.ProbabilityPostGameMvpMessage
            || ((BasketballGameScore)gameScore).GetGameMvp((BasketballTeam)winner) is not { Value.PointsMade: >= PointsWorthPraise } mvp
            || winner.GetPlayerById(mvp.Key) is not { } player)
        {
            return;
        }

        // A win that isn't the coach's never gets a fan's post; his own wins get one about half
        // the time.
        bool isFromFan = RandomExtension.GetRandomBool() && isOwnWin;
        PersonaPost post = Write(isFromFan ? PersonaFlavorData.ListGameMvpFanMessages : PersonaFlavorData.ListGameMvpReporterMessages)
            .Put(PlayerToken, player.Name)
            .Put("POINTS", mvp.Value.PointsMade)
            .PutCoach(winner)
            .SpeakOf(player);
        if (isFromFan)
        {
            post.PostByFan(true);
        }
        else
        {
            // Left unsaved, so it is stored with the next post or change that saves the feed.
            post.PostBy(Draw(PersonaData.ListCommentators), false, 0);
        }
    }

    /// <summary>
    /// Yields one tag for the venue, at most one for the margin, one for overtime and up to two for
    /// the playoffs. A second-round game won 101 to 96 at home that ends the series gives Home,
    /// CloseGame, Playoffs and FinalsReached.
    /// </summary>
    private static IEnumerable<PersonaSample.SampleTag> GetTags(
        BasketballGameScore gameScore, bool isHome, PlayoffsStep? round, bool isSeriesOver)
    {
        yield return isHome ? PersonaSample.SampleTag.Home : PersonaSample.SampleTag.Away;
        // Margins from 6 to 15 match neither case and get no tag.
        switch (gameScore.GetWinnerScore() - gameScore.GetLoserScore())
        {
            case <= LargestCloseMargin:
                yield return PersonaSample.SampleTag.CloseGame;
                break;
            case > LargestOrdinaryMargin:
                yield return PersonaSample.SampleTag.OneSided;
                break;
        }

        // The list holds one score for each period, so a fifth entry means that overtime was
        // played.
        if (gameScore.ListQuarterHomeScores.Count > RegularPeriods)
        {
            yield return PersonaSample.SampleTag.Overtime;
        }

        if (round is null)
        {
            yield break;
        }

        yield return PersonaSample.SampleTag.Playoffs;
        // The final round has its own pair of tags, so a title game is never tagged SeriesOver as
        // well.
        if (round == PlayoffsStep.Finale)
        {
            yield return isSeriesOver ? PersonaSample.SampleTag.Title : PersonaSample.SampleTag.Finals;
        }
        else if (isSeriesOver)
        {
            // Winning or losing the second round decides who reaches the finals, hence its own
            // tag; earlier rounds that end get the general one.
            yield return round == PlayoffsStep.SecondRound ? PersonaSample.SampleTag.FinalsReached : PersonaSample.SampleTag.SeriesOver;
        }
    }

    /// <summary>
    /// Posted without saving, so a record lasts beyond the session only once something else saves
    /// the feed.
    /// </summary>
    private void PostCareerHigh(IReadOnlyList<string> templates, BasketballPlayer player, int record)
    {
        Logger.Log("Career high for " + player.Name);
        Write(templates).Put(PlayerToken, player.Name).Put(RecordToken, record).SpeakOf(player).PostBy(GetRandomReporter(), false, 0);
    }
}
