namespace Vexa.Game.League;

/// <summary>What a new career could be called, for players who would rather play than type.</summary>
public static class CareerIdeas
{
    /// <summary>Whoever takes the first proposal hasn't asked for the league's hardest job.</summary>
    public static City? PickCity() => DataContainer.Instance.GetTeamData().ListCities.FindAll(city => !city.IsUphill).Sample();

    /// <summary>The city's college, or the club that its emblem belongs to.</summary>
    public static string GetTeamName(City city, GameMode mode)
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        return mode == GameMode.COLLEGE && teams.GetUniversityOverrideByCity(city.Name) is { } college
            ? college.OverrideName
            : teams.ListTeamNames.Find(team => team.Logo == city.Logo)?.Name ?? "";
    }

    public static string InventCoachName()
    {
        string firstName = NpcRules.DrawFirstName(GameAssets.Get<ProceduralTextMetadata>(), RandomExtension.GetRandomBool());
        return $"{firstName} {DataContainer.Instance.GetListLastNames().Sample()}".Trim();
    }
}
