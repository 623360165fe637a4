/*
 * Exercises UserContentService, which lists, installs, adds and deletes files of three kinds:
 * draft classes, sets of names and rosters. Items come from ListItems, Install or Add puts a file
 * in place, and FindFile then gives the path that UserFile reads; rosters are read through
 * ScenarioMod by id and name. Each test works in a TestWorld of its own, because the service is a
 * shared instance.
 */
namespace Vexa.Game.Tests.Services;

public sealed class UserContentTests
{
    private static UserContentService Service => UserContentService.Instance;

    [Fact]
    public void The_collection_holds_what_it_says()
    {
        using TestWorld world = new();
        foreach (UserContentItem item in Service.ListItems())
        {
            // Checked before Install, so it also shows that a fresh world starts with nothing
            // installed.
            Assert.False(Service.IsInstalled(item.Id));
            Service.Install(item);
            Assert.Equal(item.Tag, UserFile.Recognize(Service.FindFile(item.Id)));
        }

        Assert.All([UserContentItem.DraftTag, UserContentItem.NamesTag, UserContentItem.RostersTag], tag => Assert.Equal(4, Service.ListItems(tag).Count));
        string[] cities = [.. DataContainer.Instance.GetTeamData().ListCities.Select(city => city.Name)];
        // Keeps the teams with exactly 12 players and compares their keys with the game's cities
        // in order, so a missing city, a short roster or a different order fails.
        Assert.All(Service.ListItems(UserContentItem.RostersTag), league =>
            Assert.Equal(cities, ScenarioMod.Read(league.Id, league.Name)!.Teams.Where(team => team.Value.ListPlayers!.Count == 12).Select(team => team.Key)));
        Assert.All(Service.ListItems(UserContentItem.DraftTag), item => Assert.Equal(75, UserFile.ReadDraftClass(Service.FindFile(item.Id)).ListPlayers!.Count));
    }

    [Fact]
    public void A_set_of_names_knows_everybody_who_can_come_into_a_league()
    {
        using TestWorld world = new();
        // Gathers names from the three places players come from: the list of last names, the
        // existing players, and the names of the scouting continents.
        string[] surnames =
        [
            .. DataContainer.Instance.GetListLastNames(),
            .. BasketballDataContainer.Instance.GetExistingPlayers().Values.SelectMany(team => team).Select(player => player.Name),
            .. GameAssets.Get<ScoutingMetadata>().ListContinents.SelectMany(continent => continent.ListNames),
        ];
        List<ImportData> sets = Service.ListItems(UserContentItem.NamesTag).ConvertAll(item =>
        {
            Service.Install(item);
            return UserFile.ReadNames(Service.FindFile(item.Id));
        });
        // Except leaves the surnames that have no key in the set, so an empty result means full
        // cover. Sets without Names are passed over.
        Assert.All(sets.Where(set => set.Names is not null), set => Assert.Empty(surnames.Except(set.Names!.Keys)));
    }

    [Fact]
    public void A_file_from_outside_joins_the_collection_and_leaves_it()
    {
        using TestWorld world = new();
        string path = Path.Combine(GameWorld.Current.SaveRoot, "My league.json");
        File.WriteAllText(path, """
            { "Seattle": { "TeamMetadata": { "Name": "Otters$", "OverrideCityName": "A", "OverrideLogo": "../../secret" }, "ListPlayers": [null, { "Name": "Pim" }] }, "Denver": null }
            """);

        UserContentItem item = Service.Add(path);
        // The source is deleted before anything is read, so the checks below depend on what the
        // service kept for itself.
        File.Delete(path);

        Assert.Equal(("My league", UserContentItem.RostersTag), (item.Name, item.Tag));
        Assert.Equal(item.Id, Service.ListItems()[0].Id);
        BasketCustomRosterDataTeam team = Assert.Single(ScenarioMod.Read(item.Id, item.Name)!.Teams).Value;
        // Import cleans the values: "Otters$" loses its sign, while the city name "A" and the logo
        // path that climbs out of its folder become null. The null player and the null team are
        // dropped too.
        Assert.Equal(("Otters", null, null), (team.TeamMetadata!.Name, team.TeamMetadata.OverrideCityName, team.TeamMetadata.OverrideLogo));
        Assert.Equal("Pim", Assert.Single(team.ListPlayers!).Name);

        Service.Delete(item.Id);
        Assert.Equal("", Service.FindFile(item.Id));
        Assert.Null(ScenarioMod.Read(item.Id, item.Name));
        Assert.Equal(12, Service.ListItems().Count);
    }
}
