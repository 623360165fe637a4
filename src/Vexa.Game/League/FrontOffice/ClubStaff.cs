namespace Vexa.Game.League;

/// <summary>Everybody who works for the coach's club and may write to him.</summary>
public static class ClubStaff
{
    /// <summary>Nothing when nobody of that name works here, or not any more.</summary>
    public static INpc? Find(string completeName) => List().FirstOrDefault(person => person?.GetCompleteName() == completeName);

    private static IEnumerable<INpc?> List()
    {
        AssistantCoaches coaches = FrontOfficeEngine.GetInstance().GetCoaches();
        IEnumerable<INpc?> assistants = [coaches.LeaderCoach, coaches.ForwardsCoach, coaches.GuardsCoach, coaches.DefenseCoach];
        Stadium? stadium = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId());
        return assistants
            .Append(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetCurrentCoach())
            .Append(stadium?.Chef)
            .Concat(ScoutingEngine.GetInstance().GetListScouts() ?? []);
    }
}
