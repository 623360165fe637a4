namespace Vexa.Game.Narrative;

/// <summary>The players: moods, bodies, names and farewells.</summary>
public abstract partial class BasePostmanEngine
{
    private const int HappyMorale = 80;
    private const int AngryMorale = 20;

    public void SendHappyPlayerMessage(SportsTeam team) =>
        SendMood(postmanData.listHappyPlayerMessages, team, team.GetListAllPlayers().FindAll(player => player.morale > HappyMorale).Sample());

    public void SendAngryPlayerMessage(SportsTeam team) =>
        SendMood(postmanData.listAngryPlayerMessages, team, team.GetListAllPlayers().Find(player => player.morale < AngryMorale));

    public void SendPlayerTrainingRequestMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(postmanData.ListPlayerTrainingRequestMessages)
            .From(player.name)
            .PutCoach(coachTeam)
            .SendMail(tagId: player.id, senderTeamId: coachTeam.id);

    public void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(postmanData.ListPlayerGoalAchievedMessages)
            .PutBold(PLAYER_TOKEN, player.name)
            .PutTeam(TEAM_TOKEN, coachTeam)
            .PutCoach(coachTeam)
            .SpeakOf(player)
            .SendMail(FAVORITE_PLAYER_TAG);

    public void SendInjuryReport(SportsTeam randomTeam, SportsPlayer player) =>
        Write(postmanData.ListInjuryReportMessages)
            .PutCoach(randomTeam)
            .Put("DAYS", Strings.Pluralize($"{player.InjuryDays} day", player.InjuryDays))
            .Put(PLAYER_TOKEN, player.name)
            .SpeakOf(player)
            .SendMail();

    public void SendNicknameMessage(SportsPlayer player, (PersonaNickname Nickname, PersonaNicknameCategory Category) nicknameResult)
    {
        string story = nicknameResult.Nickname.text.IsNotEmpty() ? nicknameResult.Nickname.text : nicknameResult.Category.text;
        Write(postmanData.listNicknameMessages)
            .PutLink(PLAYER_TOKEN, player)
            .PutBold("NICKNAME", player.nickname)
            .PutRichText("TEXT", story.Replace(PLAYER_TOKEN, player.name.EscapeTags().Bold(), StringComparison.Ordinal))
            .SendMail();
    }

    public void SendCoverMessage(SportsPlayer player, SportsTeam team) =>
        Write(postmanData.listCoverMessages).PutLink(PLAYER_TOKEN, player).PutCoach(team).SpeakOf(player).SendMail();

    public void SendSoonRetiringPlayerMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        WriteFarewell(postmanData.listSoonRetiringPlayerMessages, team, newHofPlayer).SendMail();

    public void SendRetiringPlayersMessage(SportsTeam team, IEnumerable<SportsPlayer> listPlayers) =>
        Write(postmanData.listRetiringPlayersMessages)
            .PutInSender(TEAM_TOKEN, team.name)
            .PutCoach(team)
            .PutRichText(PlayersToken, ToLines(listPlayers.Select(player => player.name.EscapeTags().Bold())))
            .SendMail();

    public void SendHofMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        WriteFarewell(postmanData.listHofMessages, team, newHofPlayer).Put(CITY_TOKEN, team.city).SendMail();

    public void SendHofPlayerRequestMessage(SportsTeam coachTeam, IReadOnlyList<RetiredPlayer>? listRetiredPlayers)
    {
        if (listRetiredPlayers?.Where(player => !player.IsNumberRetired).ToList().Sample() is { } player)
        {
            Write(postmanData.ListHofPlayerRequestMessages)
                .From(player.Name)
                .Put(PLAYER_TOKEN, player.Name)
                .PutCoach(coachTeam)
                .PutTeam(TEAM_TOKEN, coachTeam)
                .SendMail();
        }
    }

    private PostmanLetter WriteFarewell(List<PostmanMessage> templates, SportsTeam team, SportsPlayer player) =>
        Write(templates).From(player.name).PutCoach(team).Put(PLAYER_TOKEN, player.name);

    private void SendMood(List<PostmanMessage> templates, SportsTeam team, SportsPlayer? player)
    {
        if (player is null)
        {
            return;
        }

        PostmanLetter letter = Write(templates).From(player.name).PutCoachInSubject(team).PutCoach(team);
        foreach ((string token, string name) in new[] { (TEAM_TOKEN, team.NameAtStart()), (CITY_TOKEN, team.city) })
        {
            letter.PutInSubject(token, name).Put(token, name);
        }

        letter.SendMail(tagId: player.id, senderTeamId: team.id);
    }
}
