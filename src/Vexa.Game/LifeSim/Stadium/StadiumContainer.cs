/*
 * Keeps the arenas, their souvenirs and the running chef contest in memory, backed by the data
 * saver under three keys. A getter loads on first use and hands out the held object itself, so
 * changes made to it last only once a save method is called. A load that finds no arenas or no
 * contest leaves the field null, and the next call loads again.
 */
namespace Vexa.Game.LifeSim;

/// <inheritdoc/>
public sealed class StadiumContainer : IStadiumContainer
{
    public const string PrefsStadiums = "PREFS_STADIUMS";
    public const string PrefsStadiumSouvenirs = "PREFS_STADIUM_SOUVENIRS";

    public const string PrefsStadiumChefChallenge = "PREFS_STADIUM_CHEF_CHALLENGE";

    private List<Stadium>? listStadiums;
    private List<StadiumSouvenir>? listSouvenirs;
    private StadiumChefChallenge? chefChallenge;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public List<Stadium>? GetListStadiums() => listStadiums ??= DataSaver.Load<List<Stadium>>(PrefsStadiums, true);

    /// <summary>
    /// Goes through the getter, so arenas that were not loaded yet are read first and not
    /// overwritten with null.
    /// </summary>
    public Task SaveListStadiumsAsync() => DataSaver.SaveAsync(PrefsStadiums, GetListStadiums(), true);

    public Task SaveListStadiumsAsync(List<Stadium> stadiums)
    {
        listStadiums = stadiums;
        return SaveListStadiumsAsync();
    }

    public void SaveListStadiumsSync() => DataSaver.Save(PrefsStadiums, GetListStadiums(), true);

    public void ImportListStadiums(List<Stadium> stadiums)
    {
        listStadiums = stadiums;
        SaveListStadiumsSync();
    }

    public Stadium GetStadiumByTeamId(string teamId) => GetNullableStadiumByTeamId(teamId) ?? HouseNewTeam(teamId);

    public Stadium? GetNullableStadiumByTeamId(string? teamId) => GetListStadiums()?.Find(stadium => stadium.TeamId == teamId);

    /// <summary>
    /// Without saved souvenirs the new empty list is kept in the field, so what callers add to it
    /// reaches the next save.
    /// </summary>
    public List<StadiumSouvenir> GetListSouvenirs() =>
        listSouvenirs ??= DataSaver.Load<List<StadiumSouvenir>>(PrefsStadiumSouvenirs, true) ?? [];

    public void SaveListSouvenirs() => DataSaver.Save(PrefsStadiumSouvenirs, GetListSouvenirs(), true);

    public void ImportListSouvenirs(List<StadiumSouvenir> souvenirs)
    {
        listSouvenirs = souvenirs;
        SaveListSouvenirs();
    }

    public StadiumChefChallenge? GetChefChallenge() => chefChallenge ??= DataSaver.Load<StadiumChefChallenge>(PrefsStadiumChefChallenge, true);

    public void SaveChefChallenge() => DataSaver.Save(PrefsStadiumChefChallenge, GetChefChallenge(), true);

    public void SaveChefChallenge(StadiumChefChallenge challenge)
    {
        chefChallenge = challenge;
        SaveChefChallenge();
    }

    public void ResetChefChallenge()
    {
        // Both copies must go: with the field alone cleared, the next GetChefChallenge would load
        // the old contest again.
        chefChallenge = null;
        DataSaver.Delete(PrefsStadiumChefChallenge, true);
    }

    private Stadium HouseNewTeam(string teamId)
    {
        List<BasketballTeam> teams = BasketballDataContainer.Instance.GetSeason()?.ListTeams ?? [];
        List<Stadium> stadiums = GetListStadiums() ?? throw new InvalidOperationException("The league has no arenas yet.");
        // An arena is free when no team of the season has its TeamId. Without the count check an
        // empty team list would make the first arena look free, as TrueForAll is true for an empty
        // list.
        if (teams.Count > 0 && stadiums.Find(stadium => teams.TrueForAll(team => team.Id != stadium.TeamId)) is { } empty)
        {
            // Neither this change nor the arena added below is saved here; that is left to the
            // caller.
            empty.ResetTeamId(teamId);
            return empty;
        }

        // A team that isn't in the season has no name, and Trim then turns " Stadium" into
        // "Stadium".
        Stadium built = new(teamId, $"{teams.Find(team => team.Id == teamId)?.Name} Stadium".Trim());
        stadiums.Add(built);
        return built;
    }
}
