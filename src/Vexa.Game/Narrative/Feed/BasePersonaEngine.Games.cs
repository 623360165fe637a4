/*
 * Writes the feed's posts around games: projections, visits, milestones and the reactions to the
 * coach's own game. PostAboutGame leads the reactions: it works out who won, then lets fans, the
 * sport's own highlights, a commentator and sometimes the team speak, and saves at the end. The
 * tags passed to it describe the game and filter the samples at each of these steps except the
 * highlights. A sport adds its own posts by overriding PostHighlights.
 */
namespace Vexa.Game.Narrative;

/// <summary>What every sport's feed says about games.</summary>
public abstract partial class BasePersonaEngine
{
    private const int FanPostsPerGame = 2;
    private const int SummaryPriority = 9;
    private const int TeamPostPriority = 1;
    /// <summary>
    /// Rolls up to this value keep the team quiet after a win; after a loss only rolls up to 10 do.
    /// </summary>
    private const int SilentWinsChance = 40;
    private const int SilentLossesChance = 10;

    /// <summary>Says which of two teams the media see ahead.</summary>
    public void AddMediaProjectionMessage(SportsTeam winnerTeam, SportsTeam loserTeam) =>
        Write(PersonaData.ListMediaProjectionMessages)
            .Put("WCITY", winnerTeam.City)
            .PutShortName("WNAME", winnerTeam)
            .Put("LCITY", loserTeam.City)
            .PutShortName("LNAME", loserTeam)
            .Put("LPLAYER", loserTeam.GetBestPlayer()?.Name)
            .PostByReporter();

    /// <summary>Somebody whom the coach knows from online play has come to see the game.</summary>
    public void AddMpFriendMessage(RecentOpponent friend, SportsTeam coachTeam) =>
        Write(PersonaData.ListMpFriendVisitingMessages)
            .Put("FRIEND", friend.CoachName)
            .Put(TeamToken, friend.TeamName)
            .PutCoach(coachTeam)
            .PostByReporter();

    /// <summary>Tomorrow's opponent may have a word for the franchise player.</summary>
    public void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam)
    {
        // The roll must be strictly below the configured value, so a setting of 0 never posts.
        if (RandomExtension.RollD100() < PersonaData.ProbabilityToPostOpponentMessage)
        {
            Write(PersonaData.ListMyPlayerOpponentMessages)
                .Put(PlayerToken, player.Name)
                .Put("CITY2", opponentTeam.City)
                .PutShortName(Team2Token, opponentTeam)
                .PostBy(opponentPlayer.Name, opponentTeam.Id, false, 0);
        }
    }

    public void OnCareerWinsMilestoneReached(SportsTeam team, int wins) =>
        Write(PersonaFlavorData.ListMilestoneWinsMessages).PutCoach(team).Put("WINS", wins).PostByReporter();

    /// <summary>
    /// The number of games goes into the WINS token, so these templates must use that name although
    /// it isn't about wins.
    /// </summary>
    public void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games) =>
        Write(PersonaFlavorData.ListPlayerMilestoneGamesPlayedMessages)
            .PutCoach(team)
            .PutLink(PlayerToken, player)
            .PutBoldTeam(TeamToken, team)
            .Put("WINS", games)
            .SpeakOf(player)
            .PostByReporter();

    /// <summary>What only this sport's fans and reporters see in a game.</summary>
    protected virtual void PostHighlights(GameScore gameScore, SportsTeam winner, bool isOwnWin)
    {
    }

    /// <summary>What fans, commentators and the team itself say after the coach's game.</summary>
    protected void PostAboutGame(
        GameScore gameScore, SportsTeam homeTeam, SportsTeam awayTeam, string? coachTeamId, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        (SportsTeam coachTeam, SportsTeam opponent) = homeTeam.Id == coachTeamId ? (homeTeam, awayTeam) : (awayTeam, homeTeam);
        // The away team was taken as the coach's whenever the id isn't the home team's, so callers
        // must pass the id of one of the two teams. The result is then seen from the coach's side,
        // and winner and loser follow from it.
        bool isWin = gameScore.GetWinnerTeamId() == coachTeam.Id;
        (SportsTeam winner, SportsTeam loser) = isWin ? (coachTeam, opponent) : (opponent, coachTeam);
        // Each round shuffles the lineup and draws a text anew, so the two posts can speak of
        // different players.
        for (int i = 0; i < FanPostsPerGame; i++)
        {
            AddFanMessage(coachTeam, opponent, isWin, tags);
        }

        // The winner may be the opponent; the last argument tells the override whether it was the
        // coach's team.
        PostHighlights(gameScore, winner, isWin);
        AddEndSummaryForGame(gameScore, winner, loser, tags);
        // After a playoff game the team's own account stays silent, while fans and the commentator
        // still speak.
        if (!tags.Contains(PersonaSample.SampleTag.Playoffs))
        {
            AddTeamMessageForGame(coachTeam, homeTeam, awayTeam, gameScore, isWin, tags);
        }

        // Comes last so that the posts of all steps above are in the saved feed.
        SaveMessages();
    }

    /// <summary>One of the coach's fans speaks of two players.</summary>
    protected void AddFanMessage(SportsTeam coachTeam, SportsTeam opponent, bool isWin, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        // A copy, so that the shuffle below doesn't disturb the order of the team's own lineup.
        List<SportsPlayer> lineup = [.. coachTeam.GetLineup()];
        if (lineup.Count == 0)
        {
            return;
        }

        // After shuffling, the first and last entries are two random players; with a lineup of
        // one, both tokens name the same player.
        lineup.Shuffle();
        // A sample must be meant for the fan's side of the result and also fit the tags. The flags
        // FromWinner and FromLoser are separate, so a sample with both set serves wins and losses
        // alike.
        Write(PersonaData.ListMessagesFan.FindAll(sample => (isWin ? sample.FromWinner : sample.FromLoser) && sample.Fits(tags)))
            .Put("PLAYER2", lineup[^1].Name)
            .Put(PlayerToken, lineup[0].Name)
            .SpeakOf(lineup[0])
            .PutCoach(coachTeam)
            .PutTeam(Team2Token, opponent)
            .PutTeam(TeamToken, coachTeam)
            .PostByFan(false);
    }

    /// <summary>A commentator sums the game up.</summary>
    private void AddEndSummaryForGame(
        GameScore gameScore, SportsTeam winnerTeam, SportsTeam loserTeam, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        int homeScore = gameScore.GetHomeTeamScore();
        int visitorScore = gameScore.GetVisitorTeamScore();
        // Puts the winner's points first wherever the game was played: home 98, visitors 104 reads
        // as 104-98.
        int winnerScore = Math.Max(homeScore, visitorScore);
        int loserScore = Math.Min(homeScore, visitorScore);
        // Playoff games use their own list, and the tags then filter within it.
        List<PersonaSummarySample> samples = tags.Contains(PersonaSample.SampleTag.Playoffs)
            ? PersonaData.ListMessagesPlayoffsEndSummary
            : PersonaData.ListMessagesEndSummary;
        // The samples mark the teams with {0} for the winner and {1} for the loser, filled as
        // named tokens like the others, so the order of home and away plays no part.
        Write(samples.FindAll(sample => sample.Fits(tags)))
            .PutTeam("{0}", winnerTeam)
            .PutTeam("{1}", loserTeam)
            .Put("ADJSCORE", Strings.GetAdjectiveForScore(Career.Strings, winnerScore, loserScore))
            .Put("SCORE", $"{winnerScore}-{loserScore}")
            .PostBy(Draw(PersonaData.ListCommentators), false, SummaryPriority);
    }

    /// <summary>The coach's team speaks after most games, and more readily after a loss.</summary>
    private void AddTeamMessageForGame(
        SportsTeam playerTeam, SportsTeam homeTeam, SportsTeam awayTeam, GameScore gameScore, bool isWin, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        // A roll of 25 silences the team after a win but lets it speak after a loss.
        if (RandomExtension.RollD100() <= (isWin ? SilentWinsChance : SilentLossesChance))
        {
            return;
        }

        // Texts for wins and losses share one list and are told apart by this type, so a sample
        // needs the right type as well as fitting tags. The score is given as home and away here,
        // not as winner and loser.
        int type = isWin ? PersonaTeamSample.TypeWin : PersonaTeamSample.TypeLoss;
        Write(PersonaData.ListTeamMessages.FindAll(sample => sample.Type == type && sample.Fits(tags)))
            .Choose()
            .Put("HOMENAME", homeTeam.Name)
            .Put("AWAYNAME", awayTeam.Name)
            .Put("HOMESCORE", gameScore.GetHomeTeamScore())
            .Put("AWAYSCORE", gameScore.GetVisitorTeamScore())
            .PutShortName(NameToken, playerTeam)
            .PutCoach(playerTeam)
            .Put("UCITY", playerTeam.City.ToUpperInvariant())
            .Put("CITY", playerTeam.City)
            .PostBy(playerTeam.Name, playerTeam.Id, false, TeamPostPriority);
    }
}
