namespace Vexa.Game.Core;

/// <summary>The cities, names and colours that clubs are made of.</summary>
public class TeamData
{
    public List<City> listCities = [];
    public List<City> ListAlternateCities = [];
    public List<TeamName> listTeamNames { get; set; } = [];
    public List<TeamColor> listColors = [];
    public List<UniversityTeamData> ListUniversityTeamData = [];
    public List<string> ListUniversityNames = [];

    /// <summary>The names that a computer-led club may take.</summary>
    public List<string> GetListTeamNames() => [.. listTeamNames.Where(team => !team.isVip && team.IsSelectableByAi).Select(team => team.name)];

    public string GetLogoFromTeamName(string teamName) =>
        listTeamNames.Find(team => team.name.Equals(teamName, StringComparison.OrdinalIgnoreCase))?.logo ?? "";

    /// <summary>The logos to choose from: those of the clubs, then the cities' own.</summary>
    public IEnumerable<string> ListLogos(bool withLocked) => listTeamNames.Where(team => withLocked || !team.isLocked).Select(team => team.logo)
        .Concat(listCities.Select(city => city.logo))
        .Distinct();

    public List<TeamColor> GetListColors() => listColors;

    /// <summary>The built-in colours and the player's own, by name.</summary>
    public List<TeamColor> GetSortedListColors() =>
    [
        .. listColors
            .Concat(DataContainer.Instance.GetListCustomColors().Select(color => new TeamColor { name = color.Name, code = color.ColorCode }))
            .OrderBy(color => color.name, StringComparer.CurrentCulture),
    ];

    public TeamColor? GetColorByName(string name) => GetSortedListColors().Find(color => color.name == name);

    public UniversityTeamData? GetUniversityOverrideByCity(string city) => ListUniversityTeamData.Find(university => university.City == city);

    /// <summary>Whether this is what a college's team is called.</summary>
    public bool IsUniversityTeam(string name) =>
        ListUniversityNames.Contains(name) || ListUniversityTeamData.Exists(university => university.OverrideName == name);
}
