namespace Vexa.Game.Core;

/// <summary>The cities, names and colours that clubs are made of.</summary>
public class TeamData
{
    public List<City> ListCities = [];
    public List<City> ListAlternateCities = [];
    public List<TeamName> ListTeamNames { get; set; } = [];
    public List<TeamColor> ListColors = [];
    public List<UniversityTeamData> ListUniversityTeamData = [];
    public List<string> ListUniversityNames = [];

    /// <summary>The names that a computer-led club may take.</summary>
    public List<string> GetListTeamNames() => [.. ListTeamNames.Where(team => !team.IsVip && team.IsSelectableByAi).Select(team => team.Name)];

    public string GetLogoFromTeamName(string teamName) =>
        ListTeamNames.Find(team => team.Name.Equals(teamName, StringComparison.OrdinalIgnoreCase))?.Logo ?? "";

    /// <summary>The logos to choose from: those of the clubs, then the cities' own.</summary>
    public IEnumerable<string> ListLogos(bool withLocked) => ListTeamNames.Where(team => withLocked || !team.IsLocked).Select(team => team.Logo)
        .Concat(ListCities.Select(city => city.Logo))
        .Distinct();

    public List<TeamColor> GetListColors() => ListColors;

    /// <summary>The built-in colours and the player's own, by name.</summary>
    public List<TeamColor> GetSortedListColors() =>
    [
        .. ListColors
            .Concat(DataContainer.Instance.GetListCustomColors().Select(color => new TeamColor { Name = color.Name, Code = color.ColorCode }))
            .OrderBy(color => color.Name, StringComparer.CurrentCulture),
    ];

    public TeamColor? GetColorByName(string name) => GetSortedListColors().Find(color => color.Name == name);

    public UniversityTeamData? GetUniversityOverrideByCity(string city) => ListUniversityTeamData.Find(university => university.City == city);

    /// <summary>Whether this is what a college's team is called.</summary>
    public bool IsUniversityTeam(string name) =>
        ListUniversityNames.Contains(name) || ListUniversityTeamData.Exists(university => university.OverrideName == name);
}
