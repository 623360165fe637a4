namespace Vexa.Game.League;

/// <summary>What a new career could be called, for players who would rather play than type.</summary>
public static class CareerIdeas
{
    public static City? PickCity() => DataContainer.Instance.GetTeamData().listCities.Sample();

    /// <summary>The club that the city's emblem belongs to.</summary>
    public static string GetTeamName(City city) =>
        DataContainer.Instance.GetTeamData().listTeamNames.Find(team => team.logo == city.logo)?.name ?? "";

    public static string InventCoachName()
    {
        string firstName = NpcRules.DrawFirstName(GameAssets.Get<ProceduralTextMetadata>(), RandomExtension.GetRandomBool());
        return $"{firstName} {DataContainer.Instance.GetListLastNames().Sample()}".Trim();
    }

    /// <summary>The emblems that a new club may wear: the free ones, then the cities' own.</summary>
    public static List<string> ListLogos()
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        return [.. teams.listTeamNames.Where(team => !team.isLocked).Select(team => team.logo).Concat(teams.listCities.Select(city => city.logo)).Distinct()];
    }
}
