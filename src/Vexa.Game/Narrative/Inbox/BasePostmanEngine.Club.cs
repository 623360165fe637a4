using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>Coaches, scouts, the minor team, the arena, and the storyline's challenge.</summary>
public abstract partial class BasePostmanEngine
{
    public void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam) =>
        Write(PostmanData.ListChangedCoachTeamInCareerMode)
            .Put(COACH_TOKEN, newTeam.CoachName)
            .PutTeam("OLD_TEAM", formerTeam)
            .PutTeam(TEAM_TOKEN, newTeam)
            .SendNews();

    public void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
        string sender = GameAssets.Get<ProceduralTextMetadata>().ListFirstNames.GenerateText();
        Write(PostmanData.ListNewCoachWelcomeCareerMode)
            .From(sender)
            .Put(BaseProceduralTextEngine.RANDOM_NAME_TOKEN, sender)
            .PutCoach(newTeam)
            .PutTeam(TEAM_TOKEN, newTeam)
            .SendMail();
    }

    public void SendFiredAiCoachMessage(SportsTeam coachTeam) =>
        Write(PostmanData.ListFiredAiCoachMessages)
            .ExpandSubject()
            .ExpandBody()
            .PutInSubject(COACH_TOKEN, coachTeam.CoachName)
            .PutInSubject(CITY_TOKEN, coachTeam.City)
            .PutInSubject(TEAM_TOKEN, coachTeam.NameInSentence())
            .Put(COACH_TOKEN, coachTeam.CoachName)
            .Put(CITY_TOKEN, coachTeam.City)
            .PutTeam(TEAM_TOKEN, coachTeam)
            .SendNews();

    public void SendCoachRetireMessage(MinorCoach coach) =>
        Write(PostmanData.ListCoachRetiresMessages).From(coach.GetCompleteName()).Put(NameToken, coach.GetCompleteName()).SendMail(FRONT_OFFICE_TAG);

    public void SendScoutLevelUpMessage(Scout scout) =>
        Write(PostmanData.ListScoutLevelUpMessages).From(scout.GetCompleteName()).PutBold(SCOUT_TOKEN, scout.GetCompleteName()).SendMail();

    public void SendScoutRetiringMessage(string name, int age) =>
        Write(PostmanData.ListScoutRetiringMessages).From(name).Put(SCOUT_TOKEN, name).Put("AGE", age).SendMail();

    public void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout) =>
        Write(PostmanData.ListScoutOfYearMessages)
            .Put(SCOUT_TOKEN, scout.GetCompleteName())
            .PutTeam(TEAM_TOKEN, coachTeam)
            .PutCoach(coachTeam)
            .SendMail();

    public void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(PostmanData.ListMinorTeamReportMessages, playerTeam, minorTeam)
            .Put("WINS", minorTeam.Wins)
            .Put("LOSSES", minorTeam.Losses)
            .SendMail(MINOR_TEAM_TAG);

    public void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        WriteAsMinorCoach(PostmanData.ListMinorTeamLevelUpMessages, playerTeam, minorTeam).SendMail(MINOR_TEAM_TAG);

    public void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach) =>
        Write(PostmanData.ListMinorCoachRetiresMessages)
            .From(minorCoach.GetCompleteName())
            .Put(NameToken, minorCoach.GetCompleteName())
            .Put(TEAM_TOKEN, minorTeam.Name)
            .SendMail(MINOR_TEAM_TAG);

    public void SendStadiumBeginningMessage(SportsTeam team, Stadium stadium) =>
        WriteAsDirector(PostmanData.ListStadiumBeginningMessage, stadium).PutCoach(team).SendMail(ARENA_TAG);

    public void SendStadiumExtensionsMessage(Stadium stadium) =>
        WriteAsDirector(PostmanData.ListStadiumExtensionsMessages, stadium).PutInSubject(PARK_TOKEN, stadium.Name).SendMail(ARENA_TAG);

    public void SendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance) =>
        WriteAsDirector(
                [.. PostmanData.ListStadiumAfterEventMessages, .. stadiumEvent.HasStory() ? PostmanData.ListStadiumAfterShowMessages : []], stadium)
            .Titled(stadiumEvent.Name)
            .PutTemplate(EVENT_TOKEN, stadiumEvent.NameInSentence.Length > 0 ? stadiumEvent.NameInSentence : EVENT_TOKEN)
            .Put(EVENT_TOKEN, stadiumEvent.EventAttractionName)
            .PutRichText(ATTENDANCE_TOKEN, attendance.ToString("N0", CultureInfo.InvariantCulture))
            .SendMail(ARENA_TAG);

    public void SendStadiumAwardsMessage(string? articleId) =>
        Write(PostmanData.ListStadiumAwardsMessages).Announce(articleId).SendMail(ARENA_AWARDS_TAG, articleId);

    public void SendSpecialGuestMessage(Stadium stadium, INpc guest) =>
        Write(PostmanData.ListStadiumSpecialGuestMessages)
            .Put(PARK_TOKEN, stadium.Name)
            .Put(FirstNameToken, guest.GetFirstName())
            .Put(NameToken, guest.GetName())
            .SpeakOf(guest)
            .SendMail(ARENA_TAG);

    public void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef) =>
        WriteAsChef(PostmanData.ListStadiumRenewMenuMessages, chef)
            .ExpandSubject()
            .PutCoach(coachTeam)
            .Put(PARK_TOKEN, stadium.Name)
            .SendMail(ARENA_TAG);

    public void SendChefRetiringMessage(StadiumChef chef) =>
        WriteAsChef(PostmanData.ListStadiumChefRetiringMessages, chef).Put("CRESTAURANT", chef.RestaurantName).SendMail(ARENA_TAG);

    public void SendRedezazavaWinMessage(SportsTeam coachTeam) => SendChallengeEnd(PostmanData.ListRedezazavaWinMessages, coachTeam);

    public void SendRedezazavaLossMessage(SportsTeam coachTeam) => SendChallengeEnd(PostmanData.ListRedezazavaLossMessages, coachTeam);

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
