namespace Vexa.Game.Narrative;

/// <summary>What every sport's feed says about games.</summary>
public abstract partial class BasePersonaEngine
{
    private const int SummaryPriority = 9;
    private const int TeamPostPriority = 1;
    private const int SilentWinsChance = 40;
    private const int SilentLossesChance = 10;

    /// <summary>Says which of two teams the media see ahead.</summary>
    public void AddMediaProjectionMessage(SportsTeam winnerTeam, SportsTeam loserTeam) =>
        Write(personaData.ListMediaProjectionMessages)
            .Put("WCITY", winnerTeam.city)
            .PutShortName("WNAME", winnerTeam)
            .Put("LCITY", loserTeam.city)
            .PutShortName("LNAME", loserTeam)
            .Put("LPLAYER", loserTeam.GetBestPlayer()?.name)
            .PostByReporter();

    /// <summary>Somebody whom the coach knows from online play has come to see the game.</summary>
    public void AddMpFriendMessage(MpZarnUserHistory friend, SportsTeam coachTeam) =>
        Write(personaData.ListMpFriendVisitingMessages)
            .Put("FRIEND", friend.CoachName)
            .Put(TEAM_TOKEN, friend.TeamName)
            .PutCoach(coachTeam)
            .PostByReporter();

    /// <summary>Tomorrow's opponent may have a word for the franchise player.</summary>
    public void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam)
    {
        if (RandomExtension.RollD100() < personaData.ProbabilityToPostOpponentMessage)
        {
            Write(personaData.ListMyPlayerOpponentMessages)
                .Put(PLAYER_TOKEN, player.name)
                .Put("CITY2", opponentTeam.city)
                .PutShortName(TEAM2_TOKEN, opponentTeam)
                .PostBy(opponentPlayer.name, opponentTeam.id, false, 0);
        }
    }

    public void OnCareerWinsMilestoneReached(SportsTeam team, int wins) =>
        Write(PersonaFlavorData.ListMilestoneWinsMessages).PutCoach(team).Put("WINS", wins).PostByReporter();

    public void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games) =>
        Write(PersonaFlavorData.ListPlayerMilestoneGamesPlayedMessages)
            .PutCoach(team)
            .PutLink(PLAYER_TOKEN, player)
            .PutBoldTeam(TEAM_TOKEN, team)
            .Put("WINS", games)
            .SpeakOf(player)
            .PostByReporter();

    /// <summary>A commentator sums the game up.</summary>
    protected void AddEndSummaryForGame(
        GameScore gameScore, SportsTeam winnerTeam, SportsTeam loserTeam, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        int homeScore = gameScore.GetHomeTeamScore();
        int visitorScore = gameScore.GetVisitorTeamScore();
        int winnerScore = Math.Max(homeScore, visitorScore);
        int loserScore = Math.Min(homeScore, visitorScore);
        List<PersonaSummarySample> samples = tags.Contains(PersonaSample.SampleTag.Playoffs)
            ? personaData.listMessagesPlayoffsEndSummary
            : personaData.listMessagesEndSummary;
        Write(samples.FindAll(sample => sample.Fits(tags)))
            .PutTeam("{0}", winnerTeam)
            .PutTeam("{1}", loserTeam)
            .Put("ADJSCORE", Strings.GetAdjectiveForScore(Career.Strings, winnerScore, loserScore))
            .Put("SCORE", $"{winnerScore}-{loserScore}")
            .PostBy(Draw(personaData.listCommentators), false, SummaryPriority);
    }

    /// <summary>The coach's team speaks after most games, and more readily after a loss.</summary>
    protected void AddTeamMessageForGame(
        SportsTeam playerTeam, SportsTeam homeTeam, SportsTeam awayTeam, GameScore gameScore, bool isWin, IReadOnlyCollection<PersonaSample.SampleTag> tags)
    {
        if (RandomExtension.RollD100() <= (isWin ? SilentWinsChance : SilentLossesChance))
        {
            return;
        }

        int type = isWin ? PersonaTeamSample.TYPE_WIN : PersonaTeamSample.TYPE_LOSS;
        Write(personaData.listTeamMessages.FindAll(sample => sample.type == type && sample.Fits(tags)))
            .Choose()
            .Put("HOMENAME", homeTeam.name)
            .Put("AWAYNAME", awayTeam.name)
            .Put("HOMESCORE", gameScore.GetHomeTeamScore())
            .Put("AWAYSCORE", gameScore.GetVisitorTeamScore())
            .PutShortName(NAME_TOKEN, playerTeam)
            .PutCoach(playerTeam)
            .Put("UCITY", playerTeam.city.ToUpperInvariant())
            .Put("CITY", playerTeam.city)
            .PostBy(playerTeam.name, playerTeam.id, false, TeamPostPriority);
    }
}
