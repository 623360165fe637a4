/*
 * Writes the letters that come from players or concern them: moods, training, injuries, nicknames,
 * covers, retirement and the Hall of Fame. Most methods draw a template through Write, fill in the
 * player and coach, and send the letter as mail. SendMood and SendHofPlayerRequestMessage first
 * pick a random player who qualifies, and send nothing when nobody does. WriteFarewell gives two
 * of the farewell letters a common start.
 */
namespace Vexa.Game.Narrative;

/// <summary>The players: moods, bodies, names and farewells.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// The limit is exclusive: a morale of 80 does not count as happy, but 81 does.
    /// </summary>
    private const int HappyMorale = 80;
    /// <summary>
    /// Also exclusive: 20 is not angry, 19 is.
    /// </summary>
    private const int AngryMorale = 20;

    public void SendHappyPlayerMessage(SportsTeam team) => SendMood(PostmanData.ListHappyPlayerMessages, team, player => player.Morale > HappyMorale);

    public void SendAngryPlayerMessage(SportsTeam team) => SendMood(PostmanData.ListAngryPlayerMessages, team, player => player.Morale < AngryMorale);

    /// <summary>
    /// The player is the sender, and his id and the club's id are passed along with the letter,
    /// although it has no tag.
    /// </summary>
    public void SendPlayerTrainingRequestMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(PostmanData.ListPlayerTrainingRequestMessages)
            .From(player.Name)
            .PutCoach(coachTeam)
            .SendMail(tagId: player.Id, senderTeamId: coachTeam.Id);

    public void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(PostmanData.ListPlayerGoalAchievedMessages)
            .PutBold(PlayerToken, player.Name)
            .PutTeam(TeamToken, coachTeam)
            .PutCoach(coachTeam)
            .SpeakOf(player)
            .SendMail(FavoritePlayerTag);

    /// <summary>
    /// The day count is given twice: once inside the text and once for Pluralize to choose the form
    /// by.
    /// </summary>
    public void SendInjuryReport(SportsTeam randomTeam, SportsPlayer player) =>
        Write(PostmanData.ListInjuryReportMessages)
            .PutCoach(randomTeam)
            .Put("DAYS", Strings.Pluralize($"{player.InjuryDays} day", player.InjuryDays))
            .Put(PlayerToken, player.Name)
            .SpeakOf(player)
            .SendMail();

    public void SendNicknameMessage(SportsPlayer player, (PersonaNickname Nickname, PersonaNicknameCategory Category) nicknameResult)
    {
        // The nickname's own story takes precedence; the category's general one fills in when it
        // is empty.
        string story = nicknameResult.Nickname.Text.IsNotEmpty() ? nicknameResult.Nickname.Text : nicknameResult.Category.Text;
        // The franchise player has his own templates. PLAYER inside the story is replaced here,
        // case-sensitively, before the story becomes rich text, so the name is escaped and then
        // made bold by hand.
        Write(MyPlayerEngine.IsFranchisePlayer(player) ? PostmanData.ListMyPlayerNicknameMessages : PostmanData.ListNicknameMessages)
            .PutLink(PlayerToken, player)
            .PutBold("NICKNAME", player.Nickname)
            .PutRichText("TEXT", story.Replace(PlayerToken, player.Name.EscapeTags().Bold(), StringComparison.Ordinal))
            .SendMail();
    }

    public void SendCoverMessage(SportsPlayer player, SportsTeam team) =>
        Write(MyPlayerEngine.IsFranchisePlayer(player) ? PostmanData.ListMyPlayerCoverMessages : PostmanData.ListCoverMessages)
            .PutLink(PlayerToken, player)
            .PutCoach(team)
            .SpeakOf(player)
            .SendMail();

    public void SendSoonRetiringPlayerMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        WriteFarewell(PostmanData.ListSoonRetiringPlayerMessages, team, newHofPlayer).SendMail();

    /// <summary>
    /// Unlike the other farewells, this one comes from the club and lists each player on his own
    /// line. An empty sequence still sends a letter, with an empty list.
    /// </summary>
    public void SendRetiringPlayersMessage(SportsTeam team, IEnumerable<SportsPlayer> listPlayers) =>
        WriteFromClub(PostmanData.ListRetiringPlayersMessages, team)
            .PutRichText(PlayersToken, ToLines(listPlayers.Select(player => player.Name.EscapeTags().Bold())))
            .SendMail();

    public void SendHofMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        WriteFarewell(PostmanData.ListHofMessages, team, newHofPlayer).Put(CityToken, team.City).SendMail();

    public void SendHofPlayerRequestMessage(SportsTeam coachTeam, IReadOnlyList<RetiredPlayer>? listRetiredPlayers)
    {
        // Only players whose number is not yet retired can ask for it. A null list, or one in
        // which nobody is left, sends no letter.
        if (listRetiredPlayers?.Where(player => !player.IsNumberRetired).ToList().Sample() is { } player)
        {
            Write(PostmanData.ListHofPlayerRequestMessages)
                .From(player.Name)
                .Put(PlayerToken, player.Name)
                .PutCoach(coachTeam)
                .PutTeam(TeamToken, coachTeam)
                .SendMail();
        }
    }

    /// <summary>
    /// The retiring player signs the letter himself, so his name is both sender and PLAYER. The
    /// caller still has to send it.
    /// </summary>
    private PostmanLetter WriteFarewell(List<PostmanMessage> templates, SportsTeam team, SportsPlayer player) =>
        Write(templates).From(player.Name).PutCoach(team).Put(PlayerToken, player.Name);

    /// <summary>Whoever came by trade this year is often the angriest, but has no fall or winter here to write about.</summary>
    private void SendMood(List<PostmanMessage> templates, SportsTeam team, Func<SportsPlayer, bool> isInMood)
    {
        // The mood and the trade check are applied before drawing, so the random choice falls only
        // on players who pass both.
        if (team.GetListAllPlayers().FindAll(player => isInMood(player) && !ClubTrader.HasJustCome(player)).Sample() is not { } player)
        {
            return;
        }

        // Subject and body are filled separately, hence the coach is put into each.
        PostmanLetter letter = Write(templates).From(player.Name).PutCoachInSubject(team).PutCoach(team);
        // Both tokens may occur in the subject and in the body, so each value goes into both. The
        // team name is in its form for the start of a sentence.
        foreach ((string token, string name) in new[] { (TeamToken, team.NameAtStart()), (CityToken, team.City) })
        {
            letter.PutInSubject(token, name).Put(token, name);
        }

        letter.SendMail(tagId: player.Id, senderTeamId: team.Id);
    }
}
