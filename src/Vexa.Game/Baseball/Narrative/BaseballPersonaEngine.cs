/*
 * Writes the feed posts and award letters of a baseball league by filling templates with players,
 * teams and scores. After a game, GenerateMessagesForGame describes it in tags, hands them to
 * PostAboutGame and then adds an interview. During a game, CreateInGameMessage posts only if a
 * template is drawn. The award methods share Announce, which sends a post and a letter, and both
 * take their names from the private Write.
 */
namespace Vexa.Game.Baseball;

/// <summary>The feed of a baseball league.</summary>
public sealed class BaseballPersonaEngine : BasePersonaEngine
{
    /// <summary>
    /// A margin of 1 is a close game, 2 to 5 get no tag, and 6 or more is one-sided.
    /// </summary>
    private const int LargestOrdinaryMargin = 5;
    private const string BatterToken = "BATTER";
    private const string PitcherToken = "PITCHER";
    private const string PitchersTeamToken = "PTEAM";

    public override string AwardSender => BaseballTexts.AwardSender;

    private static BaseballFeedTexts BaseballTexts => GameAssets.Get<BaseballFeedTexts>();

    /// <summary>What fans, reporters, commentators and the team itself say after the coach's game.</summary>
    /// <param name="decidesRound">A playoff series ends with this game.</param>
    /// <param name="decidesTitle">It was the final.</param>
    public void GenerateMessagesForGame(
        BaseballGameScore gameScore, BaseballTeam homeTeam, BaseballTeam awayTeam, bool isPlayoffs, string? playerTeamId, bool decidesRound, bool decidesTitle)
    {
        // Seen from the coach's side: whenever his team isn't the home team, the game is tagged as
        // away.
        List<PersonaSample.SampleTag> tags = [homeTeam.Id == playerTeamId ? PersonaSample.SampleTag.Home : PersonaSample.SampleTag.Away];
        switch (gameScore.GetWinnerScore() - gameScore.GetLoserScore())
        {
            case 1:
                tags.Add(PersonaSample.SampleTag.CloseGame);
                break;
            case > LargestOrdinaryMargin:
                tags.Add(PersonaSample.SampleTag.OneSided);
                break;
        }

        if (isPlayoffs)
        {
            tags.Add(PersonaSample.SampleTag.Playoffs);
        }

        // decidesTitle counts only together with decidesRound, and a title replaces the tag for a
        // finished series.
        if (decidesRound)
        {
            tags.Add(decidesTitle ? PersonaSample.SampleTag.Title : PersonaSample.SampleTag.SeriesOver);
        }

        PostAboutGame(gameScore, homeTeam, awayTeam, playerTeamId, tags);
        AddPersonaInterview(gameScore, homeTeam, awayTeam);
    }

    /// <summary>Now and then a commentator can't keep quiet while the coach's team plays.</summary>
    public void CreateInGameMessage(BaseballGame game)
    {
        // ShouldShowMessage returns null unless both LastBatter and LastPitcher are set, and the !
        // marks below rely on that.
        if (GameAssets.Get<BaseballInGameMessages>().ShouldShowMessage(game) is { } template)
        {
            new PersonaPost(this, template)
                .Put(BatterToken, game.LastBatter!.Name)
                .Put(PitcherToken, game.LastPitcher!.Name)
                .PutTeam(Team2Token, game.Visitor.Team)
                .PutTeam(TeamToken, game.Home.Team)
                .Put("SCORE", $"{Math.Max(game.Home.Score, game.Visitor.Score)}-{Math.Min(game.Home.Score, game.Visitor.Score)}")
                .SpeakOf(game.LastBatter!)
                .PostBy(Draw(PersonaData.ListCommentators), false, 0);
        }
    }

    public void AddPlayersOfTheWeekMessage((BaseballTeam Team, BaseballBatter Player) batter, (BaseballTeam Team, BaseballPitcher Player) pitcher) =>
        Announce(BaseballTexts.PlayersOfWeek, batter, pitcher, isNews: true);

    public void AddPlayersOfTheMonthMessage((BaseballTeam Team, BaseballBatter Player) batter, (BaseballTeam Team, BaseballPitcher Player) pitcher) =>
        Announce(BaseballTexts.PlayersOfMonth, batter, pitcher, isNews: true);

    public void AddRookieOfTheYearMessage((BaseballTeam Team, BaseballBatter Player) batter, (BaseballTeam Team, BaseballPitcher Player) pitcher) =>
        Announce(BaseballTexts.RookiesOfYear, batter, pitcher, isNews: false);

    /// <summary>
    /// Sends two announcements, each with a post and a letter of its own: one for the batter and
    /// the pitcher, one for the closer.
    /// </summary>
    public void AddMvpMessage(
        (BaseballTeam Team, BaseballBatter Player) batter, (BaseballTeam Team, BaseballPitcher Player) pitcher, (BaseballTeam Team, BaseballPitcher Player) closer)
    {
        Announce(BaseballTexts.MostValuablePlayers, batter, pitcher, isNews: false);
        // Without a batter only the pitcher's tokens are filled, so these templates can't use
        // BATTER.
        Announce(BaseballTexts.CloserOfYear, null, closer, isNews: false);
    }

    /// <summary>He writes to the coach himself.</summary>
    public void IntroduceStranger(SportsTeam coachTeam, BaseballPlayer player) => Career.Inbox.SendGenericMessage(
        player.Name,
        BaseballTexts.StrangerSubject,
        Write(BaseballTexts.ListStrangerLetters).PutCoach(coachTeam).PutTeam(TeamToken, coachTeam).Finished,
        null,
        false);

    /// <summary>Somebody who has made the difference talks to a reporter, or somebody who hasn't.</summary>
    private void AddPersonaInterview(BaseballGameScore gameScore, BaseballTeam homeTeam, BaseballTeam awayTeam)
    {
        // Either side may speak, whether it has won or lost; the result then narrows the choice of
        // templates.
        bool isHomeSpeaking = RandomExtension.GetRandomBool();
        (BaseballTeam team, BaseballTeam opponent) = isHomeSpeaking ? (homeTeam, awayTeam) : (awayTeam, homeTeam);
        bool hasWon = gameScore.GetWinnerTeamId() == team.Id;
        BaseballInterviewSample sample = ToldTexts.GetInstance().Draw(
            BaseballTexts.ListMessagesInterview.Where(interview => interview.FromWinner == hasWon), interview => interview.Message);
        // The template is drawn first, because it decides who has to speak: the team's starter or
        // its notable batter.
        BaseballPlayer? speaker = sample.IsPitcher ? team.GetPitcherById(gameScore.GetStarterId(team.Id)) : GetHero(gameScore, team);
        // The speaker is taken out of the lineup so that he doesn't talk about himself. If PLAYER2
        // is no teammate, he is the opponent's notable batter.
        BaseballBatter? other = sample.FromTeammate ? team.BattingLineup.FindAll(teammate => teammate != speaker).Sample() : GetHero(gameScore, opponent);
        // No second template is tried, so the game then goes without an interview.
        if (speaker is null || other is null)
        {
            return;
        }

        // PLAYER2 and TEAM2 are filled before the shorter tokens, which would otherwise match the
        // beginning of them.
        new PersonaPost(this, sample.Message)
            .Put("PLAYER2", other.Name)
            .Put(PlayerToken, speaker.Name)
            .PutCoach(team)
            .PutTeam(Team2Token, opponent)
            .PutTeam(TeamToken, team)
            .SpeakOf(speaker)
            .PostBy(GetRandomReporter(), true, 0);
    }

    /// <summary>Whose bat people talk about after the game.</summary>
    private static BaseballBatter? GetHero(BaseballGameScore gameScore, BaseballTeam team) =>
        team.GetBatterById(BaseballGameHelper.GetNotableBatter(gameScore.GetHitsOf(team.Id))) ?? team.BattingLineup.Sample();

    /// <summary>A reporter posts the result of a vote, and the coach gets it by mail.</summary>
    private void Announce(BaseballAwardTexts texts, (BaseballTeam Team, BaseballBatter Player)? batter, (BaseballTeam Team, BaseballPitcher Player) pitcher, bool isNews)
    {
        // Post and letter come from separate lists and are filled separately, with the same
        // players. Only the letter carries isNews.
        Write(texts.ListPosts, batter, pitcher).PostByReporter();
        Career.Inbox.SendGenericMessage(AwardSender, texts.Subject, Write(texts.ListLetters, batter, pitcher).Finished, null, isNews);
    }

    /// <summary>
    /// Adds the winners to a post from the inherited Write. The pitcher is required; the batter may
    /// be null.
    /// </summary>
    private PersonaPost Write(List<string> templates, (BaseballTeam Team, BaseballBatter Player)? batter, (BaseballTeam Team, BaseballPitcher Player) pitcher)
    {
        // The two winners may play for different teams, so the pitcher's has its own token, PTEAM,
        // filled before TEAM.
        PersonaPost post = Write(templates).PutLink(PitcherToken, pitcher.Player).PutTeam(PitchersTeamToken, pitcher.Team);
        // With a batter, TEAM is his team. Without one, the post is marked as being about the
        // pitcher, and TEAM isn't filled here.
        return batter is { } winner ? post.PutLink(BatterToken, winner.Player).PutTeam(TeamToken, winner.Team) : post.SpeakOf(pitcher.Player);
    }
}
