namespace Vexa.Game.Narrative;

/// <summary>The season, its titles and its awards.</summary>
public abstract partial class BasePostmanEngine
{
    private const int DuelPoints = 21;
    private const int BattersInPreview = 5;
    private const int PitchersInPreview = 3;
    private const string WinnerToken = "WINNER";
    private const string WinnerTeamToken = "WTEAM";

    public void SendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames)
    {
        string assistant = listNames.Sample() ?? "";
        Write(Career.Mode.IsCollege ? postmanData.ListCollegeTutorialMessages : postmanData.listTutorialMessages)
            .From(assistant)
            .Put("ASSISTANT", assistant)
            .PutTeam(TEAM_TOKEN, team)
            .PutCoach(team)
            .SendMail(TUTORIAL_TAG);
    }

    public void SendRateTheAppMessage(SportsTeam team) =>
        Write(postmanData.listRateAppMessages).PutCoach(team).SendMail(RATE_APP_TAG);

    public void SendPreseasonBeginningMessage() => Write(postmanData.listPreseasonBeginningMessages).SendNews();

    public void SendPreseasonEndMessage() => Write(postmanData.listPreseasonEndMessages).SendNews();

    public void SendYearProjectionsMessage(IEnumerable<SportsTeam> listSortedTeams, string? coachTeamId) =>
        Write(postmanData.ListYearProjectionMessages)
            .List(Number(listSortedTeams.Select(team => BoldIf(team.id == coachTeamId, team.NameInTable().EscapeTags()))))
            .SendMail();

    public void SendPowerRankingsMessage(IReadOnlyList<SportsTeam> listTeams, string? articleId) =>
        Write(postmanData.listPowerRankingsMessages)
            .PutTeam(TEAM_TOKEN, listTeams[0])
            .PutCoach(listTeams[0])
            .Announce(articleId)
            .SendNews(POWER_RANKINGS_TAG, articleId);

    public void SendPlayoffsMessage() => Write(postmanData.listPlayoffsMessages).SendNews();

    public void AddCupMvpMessage(SportsTeam team, SportsPlayer player) =>
        Write(postmanData.ListCupMvpMessages).PutLink(PLAYER_TOKEN, player).PutBoldTeam(TEAM_TOKEN, team).SendNews();

    public void AddCupParadeMessage(SportsTeam coachTeam, string ringId)
    {
        if (coachTeam.GetListAllPlayers().Sample() is { } player)
        {
            Write(postmanData.ListCupParadeMessages)
                .PutInSender(PLAYER_TOKEN, player.name)
                .Put(PLAYER_TOKEN, player.name)
                .PutCoach(coachTeam)
                .Put(CITY_TOKEN, coachTeam.city)
                .PutBoldTeam(TEAM_TOKEN, coachTeam)
                .SpeakOf(player)
                .SendMail(RINGS_TAG, ringId);
        }
    }

    public void AddWorldCupChampionMessage(SportsTeam team) =>
        Write(postmanData.ListWorldCupEndMessages).PutTeam(TEAM_TOKEN, team).SendNews();

    public void SendTessarAwardMessage(SportsTeam team) => SendTeamAward(postmanData.listTessarAwardMessages, team);

    public void SendQuendalAwardMessage(SportsTeam team) => SendTeamAward(postmanData.listQuendalAwardMessages, team);

    public void SendCoachOfTheYearAwardMessage(SportsTeam team) => SendTeamAward(postmanData.listCoachOfTheYearMessages, team);

    public void SendPositionPlayersOfYearMessage(string? articleId) =>
        Write(postmanData.listPositionPlayersYearMessage).Announce(articleId).SendMail(POSITION_PLAYERS_YEAR_TAG, articleId);

    public void SendDefendersOfYearMessage(string? articleId) =>
        Write(postmanData.ListDefendersYearMessage).Announce(articleId).SendMail(DEFENSIVE_PLAYERS_YEAR_TAG, articleId);

    public void SendLegendsContestCityMessage(string city) => Write(postmanData.listLegendsContestCityMessages).Put(CITY_TOKEN, city).SendNews();

    public void SendLegendsContestMessage(string? articleId) =>
        Write(Career.Mode.IsCollege ? postmanData.ListCollegeLegendsContestMessage : postmanData.listLegendsContestMessage)
            .Announce(articleId)
            .SendMail(LEGENDS_CONTEST_TAG, articleId);

    public void AddThreePointsChallengeMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        SendContest(postmanData.ListThreePointsChallengeMessages, ToldTexts.GetInstance().Draw(postmanData.ListThreePointsChallengeDescriptions), listCandidates, winner, winnerTeam);

    public void AddDunkContestMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        SendContest(postmanData.ListDunkContestMessages, Draw(postmanData.ListDunkContestDescriptions).body, listCandidates, winner, winnerTeam);

    public void AddUltimateDuelMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam, SportsPlayer loserPlayer) =>
        Write(postmanData.ListUltimateDuelMessages)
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
        List<(SportsTeam Team, BaseballPlayer Player)> batters = [.. listAllStarBatters];
        List<(SportsTeam Team, BaseballPlayer Player)> pitchers = [.. listAllStarPitchers];
        batters.Shuffle();
        pitchers.Shuffle();
        Write(postmanData.ListAllStarPreviewMessages)
            .List(batters.Take(BattersInPreview).Concat(pitchers.Take(PitchersInPreview)).Select(star =>
                $"{star.Player.name.EscapeTags().Bold()} ({PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, star.Player).LcFirst()}) from {star.Team.city.EscapeTags().Bold()}"))
            .SendMail();
    }

    /// <param name="listCandidates">Numbered from 0 in the template.</param>
    /// <param name="sample">The template.</param>
    public void AddMvpRaceMessage(IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listCandidates, PostmanMessage sample)
    {
        PostmanLetter letter = new(this, sample);
        foreach ((int index, (SportsTeam team, SportsPlayer player)) in listCandidates.Index())
        {
            letter.PutLink($"{PLAYER_TOKEN}{index}", player).Put($"{TEAM_TOKEN}{index}", team.city);
        }

        letter.SendMail();
    }

    private void SendTeamAward(List<PostmanMessage> templates, SportsTeam team) =>
        Write(templates).PutCoach(team).PutTeam(TEAM_TOKEN, team).SendMail();

    private void SendContest(
        List<PostmanMessage> templates, string? description, IEnumerable<SportsPlayer> candidates, SportsPlayer winner, SportsTeam winnerTeam)
    {
        string story = Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(description ?? "", winner), '|');
        PostmanLetter letter = Write(templates).PutTemplate("DESCRIPTION", story).Put("COMMENTATOR", Career.Feed.GetRandomReporter().name);
        foreach ((int index, SportsPlayer candidate) in candidates.Index())
        {
            letter.PutLink($"{PLAYER_TOKEN}{index + 1}", candidate);
        }

        letter.PutLink(WinnerToken, winner).PutBoldTeam(WinnerTeamToken, winnerTeam).SendMail();
    }
}
