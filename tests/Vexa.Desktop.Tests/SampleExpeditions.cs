namespace Vexa.Desktop.Tests;

/// <summary>A museum with some finds, and a crew that is at home or somewhere on its way.</summary>
internal static class SampleExpeditions
{
    private const int Finds = 7;
    private const int Displayed = 5;

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    private static BasketballTeam Team => SampleSeason.Coached;

    /// <summary>The first day finds everybody at home; later the crew is on its way, and the walls have filled.</summary>
    public static INavigationArgs? FillMuseum()
    {
        if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay > 0 && Engine.GetExpeditionCrew().ListArtefactIds.Count == 0)
        {
            foreach (ExpeditionArtefact artefact in Engine.ExpeditionsData.ListArtefacts.Where((_, index) => index % 6 == 0).Take(Finds))
            {
                Engine.GetExpeditionCrew().ListArtefactIds.Add(artefact.Id);
            }

            Engine.GetExpeditionCrew().ListArtefactIds.Take(Displayed).ToList().ForEach(id => Engine.DisplayOrHideArtefact(id));
            SendOff(days: 3);
        }

        return null;
    }

    /// <summary>They have stopped, and wait for the coach.</summary>
    public static INavigationArgs? MeetObstacle()
    {
        SendOff(days: Expedition.MaxStoryLength);
        return null;
    }

    public static INavigationArgs? HireCrew()
    {
        Team.AddTrainingPoints(5000);
        while (BasketballDataContainer.Instance.GetSeason()!.CurrentDay > 0 && Engine.HireArcheologist(Team, Engine.GetListAvailableArcheologists()[0]))
        {
        }

        return null;
    }

    private static void SendOff(int days)
    {
        HireCrew();
        if (Engine.GetCurrentExpedition() is null)
        {
            Engine.StartExpedition(Team, Engine.GetAvailableListExpeditions()[0], Expedition.BudgetLevel.High);
        }

        for (int day = 0; day < days; day++)
        {
            Engine.OnGameEnd();
        }
    }
}
