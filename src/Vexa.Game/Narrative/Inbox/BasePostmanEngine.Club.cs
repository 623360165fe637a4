/*
 * Writes the letters about coaches, scouts, the minor team, the arena and the storyline's
 * challenge. Each public method picks a template list, starts a letter through Write or one of the
 * WriteAs helpers, fills in the tokens and ends with SendMail or SendNews. The door in IsWelcome
 * judges a letter twice, by its template list and by its tag, so the choice of both decides which
 * careers get it. Lists are recognised there by reference: a copied or combined list is not found
 * in the door's sets.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Coaches, scouts, the minor team, the arena, and the storyline's challenge.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// The coach's name is read from the new team, so he must already have been assigned to it when
    /// this is called.
    /// </summary>
    public void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam) =>
        Write(PostmanData.ListChangedCoachTeamInCareerMode)
            .Put(CoachToken, newTeam.CoachName)
            .PutTeam("OLD_TEAM", formerTeam)
            .PutTeam(TeamToken, newTeam)
            .SendNews();

    public void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
        // Drawn once and used both as the sender and in the text, so that the two agree.
        string sender = GameAssets.Get<ProceduralTextMetadata>().ListFirstNames.GenerateText();
        Write(PostmanData.ListNewCoachWelcomeCareerMode)
            .From(sender)
            .Put(BaseProceduralTextEngine.RandomNameToken, sender)
            .PutCoach(newTeam)
            .PutTeam(TeamToken, newTeam)
            .SendMail();
    }

    /// <summary>
    /// Subject and body are expanded before the values go in, so that tokens in the expanded text
    /// are still filled. The subject needs its own calls for coach, city and team.
    /// </summary>
    public void SendFiredAiCoachMessage(SportsTeam coachTeam) =>
        Write(PostmanData.ListFiredAiCoachMessages)
            .ExpandSubject()
            .ExpandBody()
            .PutInSubject(CoachToken, coachTeam.CoachName)
            .PutInSubject(CityToken, coachTeam.City)
            .PutInSubject(TeamToken, coachTeam.NameInSentence())
            .Put(CoachToken, coachTeam.CoachName)
            .Put(CityToken, coachTeam.City)
            .PutTeam(TeamToken, coachTeam)
            .SendNews();

    /// <summary>
    /// FrontOfficeTag is among the CoachTags, so a franchise player does not get this letter.
    /// </summary>
    public void SendCoachRetireMessage(MinorCoach coach) =>
        Write(PostmanData.ListCoachRetiresMessages).From(coach.GetCompleteName()).Put(NameToken, coach.GetCompleteName()).SendMail(FrontOfficeTag);

    /// <summary>
    /// Goes out without a tag, so the list of coach-only tags does not hold it back; whether there
    /// is a scout to speak of is up to the caller.
    /// </summary>
    public void SendScoutLevelUpMessage(Scout scout) =>
        Write(PostmanData.ListScoutLevelUpMessages).From(scout.GetCompleteName()).PutBold(ScoutToken, scout.GetCompleteName()).SendMail();

    /// <summary>
    /// Takes the bare name and age, so no Scout is needed any more when the letter is written.
    /// </summary>
    public void SendScoutRetiringMessage(string name, int age) =>
        Write(PostmanData.ListScoutRetiringMessages).From(name).Put(ScoutToken, name).Put("AGE", age).SendMail();

    public void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout) =>
        Write(PostmanData.ListScoutOfYearMessages)
            .Put(ScoutToken, scout.GetCompleteName())
            .PutTeam(TeamToken, coachTeam)
            .PutCoach(coachTeam)
            .SendMail();

    /// <summary>
    /// Wins and losses are read at the time of the call, so it belongs before the record is reset
    /// for another season. The template list is one for club coaches, which keeps the report from a
    /// university's coach, whom MinorTeamTag alone would let through.
    /// </summary>
    public void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(PostmanData.ListMinorTeamReportMessages, playerTeam, minorTeam)
            .Put("WINS", minorTeam.Wins)
            .Put("LOSSES", minorTeam.Losses)
            .SendMail(MinorTeamTag);

    public void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(PostmanData.ListMinorTeamLevelUpMessages, playerTeam, minorTeam).SendMail(MinorTeamTag);

    /// <summary>
    /// The retiring coach is passed in rather than read from the team, so the letter is right even
    /// if a successor has taken over. The team token stands for the minor team here, whereas
    /// WriteAsMinorCoach fills it with the club.
    /// </summary>
    public void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach) =>
        Write(PostmanData.ListMinorCoachRetiresMessages)
            .From(minorCoach.GetCompleteName())
            .Put(NameToken, minorCoach.GetCompleteName())
            .Put(TeamToken, minorTeam.Name)
            .SendMail(MinorTeamTag);

    /// <summary>
    /// ArenaTag lets the letter in while there is no season, or when CareerGates allows managing
    /// the stadium in the current one.
    /// </summary>
    public void SendStadiumBeginningMessage(SportsTeam team, Stadium stadium) =>
        WriteAsDirector(PostmanData.ListStadiumBeginningMessage, stadium).PutCoach(team).SendMail(ArenaTag);

    public void SendStadiumExtensionsMessage(Stadium stadium) =>
        WriteAsDirector(PostmanData.ListStadiumExtensionsMessages, stadium).PutInSubject(ParkToken, stadium.Name).SendMail(ArenaTag);

    /// <summary>
    /// An event with a story adds the show templates to the usual ones. The event token is filled
    /// in two steps: first with the event's phrase, which may hold the token again, then with the
    /// name of the attraction. If the phrase is empty, the first step puts the token back, so the
    /// attraction takes its place directly. Attendance is written the same way on any machine:
    /// 12345 becomes 12,345.
    /// </summary>
    public void SendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance) =>
        WriteAsDirector(
                [.. PostmanData.ListStadiumAfterEventMessages, .. stadiumEvent.HasStory() ? PostmanData.ListStadiumAfterShowMessages : []], stadium)
            .Titled(stadiumEvent.Name)
            .PutTemplate(EventToken, stadiumEvent.NameInSentence.Length > 0 ? stadiumEvent.NameInSentence : EventToken)
            .Put(EventToken, stadiumEvent.EventAttractionName)
            .PutRichText(AttendanceToken, attendance.ToString("N0", CultureInfo.InvariantCulture))
            .SendMail(ArenaTag);

    /// <summary>
    /// ArenaAwardsTag is neither ArenaTag nor one of the CoachTags, so this letter reaches careers
    /// that have no arena to manage. The article's id goes both into the announcement and to the
    /// sent mail.
    /// </summary>
    public void SendStadiumAwardsMessage(string? articleId) =>
        Write(PostmanData.ListStadiumAwardsMessages).Announce(articleId).SendMail(ArenaAwardsTag, articleId);

    public void SendSpecialGuestMessage(Stadium stadium, INpc guest) =>
        Write(PostmanData.ListStadiumSpecialGuestMessages)
            .Put(ParkToken, stadium.Name)
            .Put(FirstNameToken, guest.GetFirstName())
            .Put(NameToken, guest.GetName())
            .SpeakOf(guest)
            .SendMail(ArenaTag);

    /// <summary>
    /// Two rules apply: the template list is for coaches of clubs, and ArenaTag asks for a stadium
    /// that can be managed.
    /// </summary>
    public void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef) =>
        WriteAsChef(PostmanData.ListStadiumRenewMenuMessages, chef)
            .ExpandSubject()
            .PutCoach(coachTeam)
            .Put(ParkToken, stadium.Name)
            .SendMail(ArenaTag);

    public void SendChefRetiringMessage(StadiumChef chef) =>
        WriteAsChef(PostmanData.ListStadiumChefRetiringMessages, chef).Put("CRESTAURANT", chef.RestaurantName).SendMail(ArenaTag);

    public void SendRedezazavaWinMessage(SportsTeam coachTeam) => SendChallengeEnd(PostmanData.ListRedezazavaWinMessages, coachTeam);

    public void SendRedezazavaLossMessage(SportsTeam coachTeam) => SendChallengeEnd(PostmanData.ListRedezazavaLossMessages, coachTeam);

    /// <summary>
    /// Win and loss differ just in their templates. RedezazavaTag is one of the CoachTags, so the
    /// end of the challenge is told to those who lead a team.
    /// </summary>
    private void SendChallengeEnd(List<PostmanMessage> templates, SportsTeam coachTeam) =>
        Write(templates).PutCoach(coachTeam).PutTeam(TeamToken, coachTeam).SendMail(RedezazavaTag);

    /// <summary>
    /// The director signs the letter and can be named in it, both from the same stadium.
    /// </summary>
    private PostmanLetter WriteAsDirector(List<PostmanMessage> templates, Stadium stadium) =>
        Write(templates).From(stadium.DirectorName).Put(ParkToken, stadium.Name).Put(ParkDirectorToken, stadium.DirectorName);

    private PostmanLetter WriteAsChef(List<PostmanMessage> templates, StadiumChef chef) =>
        Write(templates).From(chef.GetCompleteName()).Put(FirstNameToken, chef.GetFirstName()).Put(NameToken, chef.GetName());

    /// <summary>
    /// Shared by the report and the level-up letter. The club is needed as well as the minor team,
    /// because the minor team's complete name is built from it.
    /// </summary>
    private PostmanLetter WriteAsMinorCoach(List<PostmanMessage> templates, SportsTeam team, MinorTeam minorTeam)
    {
        // The minor team must have a current coach at this point, since his name is read at once.
        string coach = minorTeam.GetCurrentCoach().GetCompleteName();
        string name = minorTeam.GetTeamCompleteName(team);
        // The name stands in the middle of the sender's line, so its first letter is made small:
        // "The Owls" would give "coach of the Owls".
        return Write(templates)
            .From($"{coach}, coach of {name.LcFirst()}")
            .Put(MinorTeamCoachToken, coach)
            .Put(MinorTeamToken, name)
            .PutCoach(team)
            .PutTeam(TeamToken, team);
    }
}
