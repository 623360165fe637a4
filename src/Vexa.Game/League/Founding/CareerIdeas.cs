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
}
