namespace Vexa.Desktop.Tests.Scouting;

/// <summary>A draft class and a staff for the screens that need them.</summary>
internal static class SampleScouts
{
    public static INavigationArgs InviteProspect()
    {
        BasketballDraftClass prospects = new();
        prospects.GeneratePlayers();
        DataContainer.Instance.SaveDraftClass(prospects);
        SampleSeason.Coached.AddTrainingPoints(DraftClass.DraftInvitationPrice);
        return new PlayerDetailsArgs("", prospects.ListPlayers[0].Id);
    }

    /// <summary>One seat stays empty.</summary>
    public static INavigationArgs HireTwo()
    {
        INavigationArgs leader = HireAll();
        Staff.ForwardsScout = null;
        return leader;
    }

    /// <summary>The leader, who could reach the next level, and two others.</summary>
    public static INavigationArgs HireAll()
    {
        Staff.LeaderScout = Create("Marchetti", 48);
        Staff.LeaderScout.ScoutedPlayers = 12;
        Staff.LeaderScout.ListTitles = [DraftScout.TitleScoutYear, DraftScout.TitleScoutYear, DraftScout.TitleAllStar];
        Staff.GuardsScout = Create("Varga", 61);
        Staff.ForwardsScout = Create("Abernathy", 35);
        return new DraftAvailableScoutsArgs(DraftScouts.ScoutType.LEADER);
    }

    private static DraftScouts Staff => ScoutingEngine.GetInstance().GetDraftScouts();

    private static DraftScout Create(string name, int age) => ScoutingEngine.GetInstance().GenerateDraftScout(name, 3, age, "Omaha");
}
