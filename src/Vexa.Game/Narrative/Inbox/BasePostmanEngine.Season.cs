/*
 * Sends the messages that mark a season: the tutorial, projections, rankings, cups, awards and
 * all-star contests. Simple announcements draw a template through Write and send it at once, while
 * methods with candidates or lineups first build numbered tokens or lines. SendTeamAward serves
 * the awards given to a team, and SendContest serves the two contests with a drawn description.
 * Messages about an article receive its id from the caller, so the article must exist beforehand.
 */
namespace Vexa.Game.Narrative;

/// <summary>The season, its titles and its awards.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// The winner's score in the duel, and the limit below which the loser's score is drawn.
    /// </summary>
    private const int DuelPoints = 21;
    /// <summary>
    /// With the three pitchers this caps the preview at eight lines; a shorter list simply gives
    /// fewer.
    /// </summary>
    private const int BattersInPreview = 5;
    private const int PitchersInPreview = 3;
    private const string WinnerToken = "WINNER";
    private const string WinnerTeamToken = "WTEAM";

    public void SendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames)
    {
        // An empty list of names leaves the assistant blank, and the letter is still sent. The
        // same name signs the letter and fills ASSISTANT.
        string assistant = listNames.Sample() ?? "";
        Write(Career.Mode.IsCollege ? PostmanData.ListCollegeTutorialMessages : PostmanData.ListTutorialMessages)
            .From(assistant)
            .Put("ASSISTANT", assistant)
            .PutTeam(TeamToken, team)
            .PutCoach(team)
            .SendMail(TutorialTag);
    }

    public void SendRateTheAppMessage(SportsTeam team) =>
        Write(PostmanData.ListRateAppMessages).PutCoach(team).SendMail(RateAppTag);

    public void SendPreseasonBeginningMessage() => Write(PostmanData.ListPreseasonBeginningMessages).SendNews();

    public void SendPreseasonEndMessage() => Write(PostmanData.ListPreseasonEndMessages).SendNews();

    /// <summary>
    /// The teams must arrive sorted, because their place in the sequence becomes their printed
    /// number. The coach's own team is shown in bold; a null id marks none.
    /// </summary>
    public void SendYearProjectionsMessage(IEnumerable<SportsTeam> listSortedTeams, string? coachTeamId) =>
        Write(PostmanData.ListYearProjectionMessages)
            .List(Number(listSortedTeams.Select(team => BoldIf(team.Id == coachTeamId, team.NameInTable().EscapeTags()))))
            .SendMail();

    /// <summary>
    /// Only the first team is named, so the list must be sorted best first and must not be empty.
    /// </summary>
    public void SendPowerRankingsMessage(IReadOnlyList<SportsTeam> listTeams, string? articleId) =>
        Write(PostmanData.ListPowerRankingsMessages)
            .PutTeam(TeamToken, listTeams[0])
            .PutCoach(listTeams[0])
            .Announce(articleId)
            .SendNews(PowerRankingsTag, articleId);

    public void SendPlayoffsMessage() => Write(PostmanData.ListPlayoffsMessages).SendNews();

    public void AddCupMvpMessage(SportsTeam team, SportsPlayer player) =>
        Write(PostmanData.ListCupMvpMessages).PutLink(PlayerToken, player).PutBoldTeam(TeamToken, team).SendNews();

    /// <summary>
    /// One random teammate writes about the parade. The ring's id goes with the tag.
    /// </summary>
    public void AddCupParadeMessage(SportsTeam coachTeam, string ringId)
    {
        // The franchise player is left out of the draw, so he never gets a letter written by
        // himself. If nobody else is on the team, no letter is sent.
        if (coachTeam.GetListAllPlayers().FindAll(player => !MyPlayerEngine.IsFranchisePlayer(player)).Sample() is { } player)
        {
            Write(Career.Mode.FollowsOnePlayer ? PostmanData.ListMyPlayerCupParadeMessages : PostmanData.ListCupParadeMessages)
                .PutInSender(PlayerToken, player.Name)
                .Put(PlayerToken, player.Name)
                .PutCoach(coachTeam)
                .Put(CityToken, coachTeam.City)
                .PutBoldTeam(TeamToken, coachTeam)
                .SpeakOf(player)
                .SendMail(RingsTag, ringId);
        }
    }

    public void AddWorldCupChampionMessage(SportsTeam team) =>
        Write(PostmanData.ListWorldCupEndMessages).PutTeam(TeamToken, team).SendNews();

    public void SendTessarAwardMessage(SportsTeam team) => SendTeamAward(PostmanData.ListTessarAwardMessages, team);

    public void SendQuendalAwardMessage(SportsTeam team) => SendTeamAward(PostmanData.ListQuendalAwardMessages, team);

    public void SendCoachOfTheYearAwardMessage(SportsTeam team) => SendTeamAward(PostmanData.ListCoachOfTheYearMessages, team);

    /// <summary>
    /// Goes out as mail although it announces an article, so unlike news it depends on its tag
    /// being welcome.
    /// </summary>
    public void SendPositionPlayersOfYearMessage(string? articleId) =>
        Write(PostmanData.ListPositionPlayersYearMessage).Announce(articleId).SendMail(PositionPlayersYearTag, articleId);

    public void SendDefendersOfYearMessage(string? articleId) =>
        Write(PostmanData.ListDefendersYearMessage).Announce(articleId).SendMail(DefensivePlayersYearTag, articleId);

    public void SendLegendsContestCityMessage(string city) => Write(PostmanData.ListLegendsContestCityMessages).Put(CityToken, city).SendNews();

    public void SendLegendsContestMessage(string? articleId) =>
        Write(Career.Mode.IsCollege ? PostmanData.ListCollegeLegendsContestMessage : PostmanData.ListLegendsContestMessage)
            .Announce(articleId)
            .SendMail(LegendsContestTag, articleId);

    /// <summary>
    /// The descriptions here are drawn directly as texts. The dunk contest's are messages, so that
    /// method draws one and passes on its Body.
    /// </summary>
    public void AddThreePointsChallengeMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        SendContest(PostmanData.ListThreePointsChallengeMessages, ToldTexts.GetInstance().Draw(PostmanData.ListThreePointsChallengeDescriptions), listCandidates, winner, winnerTeam);

    public void AddDunkContestMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        SendContest(PostmanData.ListDunkContestMessages, Draw(PostmanData.ListDunkContestDescriptions).Body, listCandidates, winner, winnerTeam);

    /// <summary>
    /// The loser's points are drawn from 1 with 20 as the upper bound, which keeps them below the
    /// winner's 21 whether or not the bound is included. A score may read "21-17".
    /// </summary>
    public void AddUltimateDuelMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam, SportsPlayer loserPlayer) =>
        Write(PostmanData.ListUltimateDuelMessages)
            .PutLink(WinnerToken, winner)
            .PutLink("LOSER", loserPlayer)
            .PutRichText(PlayersToken, ToLines(Number(listCandidates.Select(MakePlayerLink))))
            .PutRichText("SCORE", $"{DuelPoints}-{RandomExtension.NextInt(1, DuelPoints - 1)}")
            .PutBoldTeam(WinnerTeamToken, winnerTeam)
            .SpeakOf(winner)
            .SendMail();

    public void SendAllStarPreview(
        List<(SportsTeam Team, BaseballPlayer Player)> listAllStarBatters, List<(SportsTeam Team, BaseballPlayer Player)> listAllStarPitchers)
    {
        // Shuffling works in place, so copies keep the caller's lists in their order.
        List<(SportsTeam Team, BaseballPlayer Player)> batters = [.. listAllStarBatters];
        List<(SportsTeam Team, BaseballPlayer Player)> pitchers = [.. listAllStarPitchers];
        batters.Shuffle();
        pitchers.Shuffle();
        // Batters come before pitchers, each group cut after its shuffle so that the choice is
        // random. Name and city are escaped before they are made bold.
        Write(PostmanData.ListAllStarPreviewMessages)
            .List(batters.Take(BattersInPreview).Concat(pitchers.Take(PitchersInPreview)).Select(star =>
                $"{star.Player.Name.EscapeTags().Bold()} ({PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, star.Player).LcFirst()}) from {star.Team.City.EscapeTags().Bold()}"))
            .SendMail();
    }

    /// <param name="listCandidates">Numbered from 0 in the template.</param>
    /// <param name="sample">The template.</param>
    public void AddMvpRaceMessage(IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listCandidates, PostmanMessage sample)
    {
        // The caller has already chosen the template, so the letter is made directly, without
        // Write's draw and its check for welcome templates.
        PostmanLetter letter = new(this, sample);
        // Two candidates fill PLAYER0, TEAM0, PLAYER1 and TEAM1. The team token receives the city
        // rather than the team's name.
        foreach ((int index, (SportsTeam team, SportsPlayer player)) in listCandidates.Index())
        {
            letter.PutLink($"{PlayerToken}{index}", player).Put($"{TeamToken}{index}", team.City);
        }

        letter.SendMail();
    }

    private void SendTeamAward(List<PostmanMessage> templates, SportsTeam team) =>
        Write(templates).PutCoach(team).PutTeam(TeamToken, team).SendMail();

    /// <summary>
    /// The description is a text with its own variants, which must be settled for this winner
    /// before it enters the letter.
    /// </summary>
    private void SendContest(
        List<PostmanMessage> templates, string? description, IEnumerable<SportsPlayer> candidates, SportsPlayer winner, SportsTeam winnerTeam)
    {
        // Gender wording is resolved first and the alternatives separated by '|' afterwards. A
        // missing description becomes an empty text, and the letter is still sent.
        string story = Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(description ?? "", winner), '|');
        PostmanLetter letter = Write(templates).PutTemplate("DESCRIPTION", story).Put("COMMENTATOR", Career.Feed.GetRandomReporter().Name);
        // Contest templates count candidates from 1, so index 0 fills PLAYER1. The MVP race counts
        // from 0, and the two kinds of template are not interchangeable.
        foreach ((int index, SportsPlayer candidate) in candidates.Index())
        {
            letter.PutLink($"{PlayerToken}{index + 1}", candidate);
        }

        letter.PutLink(WinnerToken, winner).PutBoldTeam(WinnerTeamToken, winnerTeam).SendMail();
    }
}
