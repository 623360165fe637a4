namespace Vexa.Game.CareerModes;

/// <summary>The leader of the coaching staff proposes a challenge for one of the players.</summary>
public static class AssistantsChallenge
{
    /// <summary>Answers whether there is a new challenge; the coach finds it explained in his inbox.</summary>
    public static bool SendIfNeeded(BasketballTeam coachTeam)
    {
        ChallengesEngine engine = ChallengesEngine.GetInstance();
        if (FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach is not { } leader
            || engine.AddProceduralChallengeForPlayerIfNeeded(coachTeam) is not { } challenge
            || coachTeam.GetPlayerById(challenge.PlayerId) is not { } player)
        {
            return false;
        }

        Career.Inbox.SendGenericMessage(
            leader.GetCompleteName(), challenge.Title, WriteMessage(engine, challenge, player, leader, coachTeam),
            BasePostmanEngine.ChallengeTag, false, challenge.Id);
        return true;
    }

    private static string WriteMessage(ChallengesEngine engine, Challenge challenge, SportsPlayer player, INpc leader, SportsTeam coachTeam)
    {
        // The longer token goes first: it contains the shorter one.
        string message = (engine.ChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)?.PlayerProceduralMessage ?? "")
            .PutName("PLAYER", Career.Texts.MakePlayerLink(player, true))
            .PutName("FASSISTANT", leader.GetFirstName())
            .PutName("ASSISTANT", leader.GetCompleteName())
            .PutCoach("COACH", coachTeam);
        return Career.Texts.ReplaceGenderTexts(message, player).ShowNames();
    }
}
