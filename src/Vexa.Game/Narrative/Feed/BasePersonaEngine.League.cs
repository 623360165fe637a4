/*
 * Turns league events such as a new season, trades, hirings and farewells into posts on the feed.
 * The usual path is a chain: Write draws a template from a list in PersonaData, the Put calls fill
 * in its tokens, and a PostBy call picks the author and sends the text to the feed. SayGoodbye and
 * Greet hold the chains that several events share. Draft comments come with their text and author
 * and skip the templates.
 */
namespace Vexa.Game.Narrative;

/// <summary>What the feed says about the calendar, and about who comes and goes.</summary>
public abstract partial class BasePersonaEngine
{
    /// <summary>
    /// These names must agree with the placeholders in the persona texts. The engines of single
    /// sports use some of them too, as the basketball engine does PlayerToken.
    /// </summary>
    private protected const string PlayerToken = "PLAYER";
    private protected const string TeamToken = "TEAM";
    private protected const string Team2Token = "TEAM2";
    private protected const string CityToken = "CITY";
    private const string MinorToken = "MINOR";

    /// <summary>What a team gives that trades no player away.</summary>
    private const string NoPlayers = "future considerations";

    public void CreateNewSeasonMessage() => Write(PersonaData.ListEndSeasonMessages).PostByReporter();

    public void AddReigningChampionMessage(SportsTeam champion) =>
        Write(PersonaData.ListReigningChampionMessages).PutTeam(TeamToken, champion).PostByReporter();

    public void CreateOffseasonMessage() => Write(PersonaData.ListOffseasonMessages).PostByReporter();

    public void AddEndOffseasonMessages() => Write(PersonaData.ListEndOffseasonMessages).PostByReporter();

    public void AddAlumniCupOpeningMessage() => Write(PersonaData.ListAlumniCupMessages).PostByReporter();

    public void AddWorldCupChampionMessage(SportsTeam team) =>
        Write(PersonaData.ListWorldCupEndMessages).PutTeam(TeamToken, team).PostBy(Draw(PersonaData.ListFans), null, true, 0);

    /// <summary>The city greets the coach of a new career, each fan in other words.</summary>
    public void OnTeamCreated(SportsTeam coachTeam) => Greet(PersonaData.ListBeginningNewsMessages, coachTeam, greeting => greeting.PutCoach(coachTeam));

    /// <summary>
    /// Takes the same path as a new coach's greeting; only the callback differs, which here fills
    /// in the rookie's name.
    /// </summary>
    public void OnRookieArrived(SportsTeam team, SportsPlayer rookie) =>
        Greet(PersonaData.ListRookieArrivalMessages, team, greeting => greeting.Put(PlayerToken, rookie.Name));

    /// <summary>
    /// Saved at once. No token is filled in, yet Add still resolves procedural text in the content.
    /// </summary>
    public void AddDraftMessage(PersonaCommentator commentator, string content) => AddGenericMessage(commentator, content, true, 0, null);

    /// <summary>The coach has traded these players, given by name, for those.</summary>
    public PersonaMessage AddTradeMessage(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IReadOnlyCollection<string> listCoachTeamSelectedPlayers,
        IReadOnlyCollection<string> listSecondTeamSelectedPlayers)
    {
        // The false holds back the save, because the post gets its tag only afterwards.
        PersonaMessage post = Write(PersonaData.ListTradeMessages)
            .Put("COACH_PLAYERS", Enumerate(listCoachTeamSelectedPlayers))
            .Put("TEAM2_PLAYERS", Enumerate(listSecondTeamSelectedPlayers))
            .PutTeam(Team2Token, secondTeam)
            .PutTeam(TeamToken, coachTeam)
            .PostBy(GetRandomReporter(), false, 0);
        post.Tag = PersonaMessage.PersonaTag.Trade;
        // Has to follow the tag, or the stored post would lack it until some later save.
        SaveMessages();
        return post;
    }

    /// <summary>A trade between two computer-led clubs has fallen through.</summary>
    public void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam) =>
        Write(PersonaData.ListTradeAiCanceledMessages).PutTeam(Team2Token, secondTeam).PutTeam(TeamToken, team).PostByReporter();

    /// <summary>The coach has asked about a player.</summary>
    public void AddTradeRumorMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam) =>
        Write(PersonaData.ListTradeRumorMessages)
            .PutLink(PlayerToken, player)
            .PutTeam(Team2Token, secondTeam)
            .PutTeam(TeamToken, team)
            .SpeakOf(player)
            .PostByReporter();

    public void AddScoutingRumorMessage(SportsPlayer prospect, SportsTeam team, INpc scout) =>
        Write(PersonaData.ListScoutingRumors)
            .PutLink(PlayerToken, prospect)
            .PutBold("SCOUT", scout.GetCompleteName())
            .PutTeam(TeamToken, team)
            .SpeakOf(prospect)
            .PostByReporter();

    public void AddCoachHiredMessage(SportsTeam team, INpc coach) =>
        Write(PersonaData.ListCoachHiredMessages).PutBold(CoachToken, coach.GetCompleteName()).PutTeam(TeamToken, team).PostByReporter();

    public void AddMinorCoachHiredMessage(SportsTeam team, INpc coach, MinorTeam minorTeam) =>
        Write(PersonaData.ListMinorCoachHiredMessages)
            .PutBold(CoachToken, coach.GetCompleteName())
            .PutTeam(MinorToken, minorTeam)
            .PutTeam(TeamToken, team)
            .PostByReporter();

    public void AddSentToMinorsMessage(SportsPlayer player, SportsTeam team, MinorTeam minorTeam) =>
        Write(PersonaData.ListPlayerSentToMinorsMessages)
            .PutBold(PlayerToken, player.Name)
            .PutCoach(team)
            .PutTeam(MinorToken, minorTeam)
            .PutTeam(TeamToken, team)
            .SpeakOf(player)
            .PostByReporter();

    public void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player) => SayGoodbye(PersonaData.ListRetiringPlayerMessages, coachTeam, player);

    public void AddHofMessages(SportsTeam coachTeam, SportsPlayer player) => SayGoodbye(PersonaData.ListHofMessages, coachTeam, player);

    /// <summary>
    /// No names give "future considerations", and two names A and B give "A, B", in the caller's
    /// order.
    /// </summary>
    private static string Enumerate(IReadOnlyCollection<string> players) => players.Count == 0 ? NoPlayers : string.Join(", ", players);

    /// <summary>
    /// Retirement and Hof posts differ only in their templates, so a change here reaches both.
    /// </summary>
    private void SayGoodbye(IReadOnlyList<string> templates, SportsTeam coachTeam, SportsPlayer player) =>
        Write(templates)
            .PutLink(PlayerToken, player)
            .PutCoach(coachTeam)
            .PutTeam(TeamToken, coachTeam)
            .SpeakOf(player)
            .PostByReporter();

    /// <summary>
    /// City and team are the same for every newcomer and are filled in here; the callback adds what
    /// differs between a coach and a rookie.
    /// </summary>
    private void Greet(List<string> templates, SportsTeam team, Func<PersonaPost, PersonaPost> putNewcomer)
    {
        // The smaller number counts, so there are no more greetings than templates: with 5 wanted
        // and 3 templates, three are posted. An empty list posts nothing and never reaches Write.
        for (int i = Math.Min(PersonaData.NumberOfBeginningMessagesToPost, templates.Count); i > 0; i--)
        {
            // Each pass starts a new post with a newly drawn template. The callback must return a
            // post, because PostByFan is called on its result.
            putNewcomer(Write(templates).Put(CityToken, team.City).PutShortName(TeamToken, team)).PostByFan(true);
        }
    }
}
