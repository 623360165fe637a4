namespace Vexa.Sim;

/// <summary>A coach who only lets the days pass: nobody takes his rewards, and nobody spends his points.</summary>
public sealed class AbsentCoach : ISimulatedCoach
{
    public Task BeginDay(BasketballSeason season)
    {
        season.IsCoachReplaced = season.IsPreseason;
        season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())?.OrganizePositions();
        return Task.CompletedTask;
    }

    public void EndDay(BasketballSeason season) => season.IsCoachReplaced = true;
}
