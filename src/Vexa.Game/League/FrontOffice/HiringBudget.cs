namespace Vexa.Game.League;

/// <summary>Whom the club could pay today. Nobody sends the coach shopping for people he can't afford.</summary>
public static class HiringBudget
{
    /// <summary>For somebody modest, in training points. It counts until the coach has looked at who is there.</summary>
    private const int ModestPrice = 1000;

    public static bool AllowsAssistant(SportsTeam team) =>
        Allows(team, FrontOfficeEngine.GetInstance().GetCoaches().ListAvailableCoaches.Select(coach => coach.GetPrice()));

    public static bool AllowsScout(SportsTeam team) =>
        Allows(team, ScoutingEngine.GetInstance().GetDraftScouts().ListAvailableScouts.Select(scout => scout.GetRecruitingPrice()));

    public static bool AllowsMinorCoach(SportsTeam team, MinorTeam minorTeam) =>
        Allows(team, (minorTeam.ListAvailableCoaches ?? []).Select(coach => coach.GetPrice()));

    /// <summary>Chefs are looked for anew each time.</summary>
    public static bool AllowsChef(SportsTeam team) => Allows(team, []);

    private static bool Allows(SportsTeam team, IEnumerable<int> prices) => team.TrainingPoints >= prices.DefaultIfEmpty(ModestPrice).Min();
}
