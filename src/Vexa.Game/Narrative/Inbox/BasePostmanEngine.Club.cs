using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Coaches, scouts, the minor team, the arena, and the storyline's challenge.</summary>
public abstract partial class BasePostmanEngine
{
    public void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam) =>
        Write(postmanData.ListChangedCoachTeamInCareerMode)
            .Put(COACH_TOKEN, newTeam.coachName)
            .PutTeam("OLD_TEAM", formerTeam)
            .PutTeam(TEAM_TOKEN, newTeam)
            .SendNews();

    public void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
        string sender = GameAssets.Get<ProceduralTextMetadata>().ListFirstNames.GenerateText();
        Write(postmanData.ListNewCoachWelcomeCareerMode)
            .From(sender)
            .Put(BaseProceduralTextEngine.RANDOM_NAME_TOKEN, sender)
            .PutCoach(newTeam)
            .PutTeam(TEAM_TOKEN, newTeam)
            .SendMail();
    }

    public void SendFiredAiCoachMessage(SportsTeam coachTeam) =>
        Write(postmanData.ListFiredAiCoachMessages)
            .ExpandSubject()
            .ExpandBody()
            .PutInSubject(COACH_TOKEN, coachTeam.coachName)
            .PutInSubject(CITY_TOKEN, coachTeam.city)
            .PutInSubject(TEAM_TOKEN, coachTeam.NameInSentence())
            .Put(COACH_TOKEN, coachTeam.coachName)
            .Put(CITY_TOKEN, coachTeam.city)
            .PutTeam(TEAM_TOKEN, coachTeam)
            .SendNews();

    public void SendCoachRetireMessage(MinorCoach coach) =>
        Write(postmanData.ListCoachRetiresMessages).From(coach.GetCompleteName()).Put(NameToken, coach.GetCompleteName()).SendMail(FRONT_OFFICE_TAG);

    public void SendScoutLevelUpMessage(Scout scout) =>
        Write(postmanData.ListScoutLevelUpMessages).From(scout.GetCompleteName()).PutBold(SCOUT_TOKEN, scout.GetCompleteName()).SendMail();

    public void SendScoutRetiringMessage(string name, int age) =>
        Write(postmanData.ListScoutRetiringMessages).From(name).Put(SCOUT_TOKEN, name).Put("AGE", age).SendMail();

    public void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout) =>
        Write(postmanData.ListScoutOfYearMessages)
            .Put(SCOUT_TOKEN, scout.GetCompleteName())
            .PutTeam(TEAM_TOKEN, coachTeam)
            .PutCoach(coachTeam)
            .SendMail();

    public void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(postmanData.listMinorTeamReportMessages, playerTeam, minorTeam)
            .Put("WINS", minorTeam.Wins)
            .Put("LOSSES", minorTeam.Losses)
            .SendMail(MINOR_TEAM_TAG);

    public void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(postmanData.ListMinorTeamLevelUpMessages, playerTeam, minorTeam).SendMail(MINOR_TEAM_TAG);

    public void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach) =>
        Write(postmanData.ListMinorCoachRetiresMessages)
            .From(minorCoach.GetCompleteName())
            .Put(NameToken, minorCoach.GetCompleteName())
            .Put(TEAM_TOKEN, minorTeam.Name)
            .SendMail(MINOR_TEAM_TAG);

    public void SendStadiumBeginningMessage(SportsTeam team, Stadium stadium) =>
        WriteAsDirector(postmanData.listStadiumBeginningMessage, stadium).PutCoach(team).SendMail(ARENA_TAG);

    public void SendStadiumExtensionsMessage(Stadium stadium) =>
        WriteAsDirector(postmanData.listStadiumExtensionsMessages, stadium).PutInSubject(PARK_TOKEN, stadium.Name).SendMail(ARENA_TAG);

    public void SendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance) =>
        WriteAsDirector(
                [.. postmanData.listStadiumAfterEventMessages, .. stadiumEvent.HasStory() ? postmanData.ListStadiumAfterShowMessages : []], stadium)
            .Titled(stadiumEvent.Name)
            .PutTemplate(EVENT_TOKEN, stadiumEvent.NameInSentence.Length > 0 ? stadiumEvent.NameInSentence : EVENT_TOKEN)
            .Put(EVENT_TOKEN, stadiumEvent.EventAttractionName)
            .PutRichText(ATTENDANCE_TOKEN, attendance.ToString("N0", CultureInfo.InvariantCulture))
            .SendMail(ARENA_TAG);

    public void SendStadiumAwardsMessage(string? articleId) =>
        Write(postmanData.listStadiumAwardsMessages).Announce(articleId).SendMail(ARENA_AWARDS_TAG, articleId);

    public void SendSpecialGuestMessage(Stadium stadium, INpc guest) =>
        Write(postmanData.ListStadiumSpecialGuestMessages)
            .Put(PARK_TOKEN, stadium.Name)
            .Put(FirstNameToken, guest.GetFirstName())
            .Put(NameToken, guest.GetName())
            .SpeakOf(guest)
            .SendMail(ARENA_TAG);

    public void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef) =>
        WriteAsChef(postmanData.ListStadiumRenewMenuMessages, chef)
            .ExpandSubject()
            .PutCoach(coachTeam)
            .Put(PARK_TOKEN, stadium.Name)
            .SendMail(ARENA_TAG);

    public void SendChefRetiringMessage(StadiumChef chef) =>
        WriteAsChef(postmanData.ListStadiumChefRetiringMessages, chef).Put("CRESTAURANT", chef.RestaurantName).SendMail(ARENA_TAG);

    public void SendRedezazavaWinMessage(SportsTeam coachTeam) => SendChallengeEnd(postmanData.ListRedezazavaWinMessages, coachTeam);

    public void SendRedezazavaLossMessage(SportsTeam coachTeam) => SendChallengeEnd(postmanData.ListRedezazavaLossMessages, coachTeam);

    private void SendChallengeEnd(List<PostmanMessage> templates, SportsTeam coachTeam) =>
        Write(templates).PutCoach(coachTeam).PutTeam(TEAM_TOKEN, coachTeam).SendMail(REDEZAZAVA_TAG);

    private PostmanLetter WriteAsDirector(List<PostmanMessage> templates, Stadium stadium) =>
        Write(templates).From(stadium.DirectorName).Put(PARK_TOKEN, stadium.Name).Put(PARK_DIRECTOR_TOKEN, stadium.DirectorName);

    private PostmanLetter WriteAsChef(List<PostmanMessage> templates, StadiumChef chef) =>
        Write(templates).From(chef.GetCompleteName()).Put(FirstNameToken, chef.GetFirstName()).Put(NameToken, chef.GetName());

    private PostmanLetter WriteAsMinorCoach(List<PostmanMessage> templates, SportsTeam team, MinorTeam minorTeam)
    {
        string coach = minorTeam.GetCurrentCoach().GetCompleteName();
        string name = minorTeam.GetTeamCompleteName(team);
        return Write(templates)
            .From($"{coach} of {name.LcFirst()}")
            .Put(MINOR_TEAM_COACH_TOKEN, coach)
            .Put(MINOR_TEAM_TOKEN, name)
            .PutCoach(team)
            .PutTeam(TEAM_TOKEN, team);
    }
}
