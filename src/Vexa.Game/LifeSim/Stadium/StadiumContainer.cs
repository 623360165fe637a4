namespace Vexa.Game.LifeSim;

/// <inheritdoc/>
public sealed class StadiumContainer : IStadiumContainer
{
    public const string PREFS_STADIUMS = nameof(PREFS_STADIUMS);
    public const string PREFS_STADIUM_SOUVENIRS = nameof(PREFS_STADIUM_SOUVENIRS);

    private List<Stadium>? listStadiums;
    private List<StadiumSouvenir>? listSouvenirs;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public List<Stadium>? GetListStadiums() => listStadiums ??= DataSaver.Load<List<Stadium>>(PREFS_STADIUMS, true);

    public Task SaveListStadiumsAsync() => DataSaver.SaveAsync(PREFS_STADIUMS, GetListStadiums(), true);

    public Task SaveListStadiumsAsync(List<Stadium> stadiums)
    {
        listStadiums = stadiums;
        return SaveListStadiumsAsync();
    }

    public void SaveListStadiumsSync() => DataSaver.Save(PREFS_STADIUMS, GetListStadiums(), true);

    public void ImportListStadiums(List<Stadium> stadiums)
    {
        listStadiums = stadiums;
        SaveListStadiumsSync();
    }

    public Stadium GetStadiumByTeamId(string teamId) =>
        GetNullableStadiumByTeamId(teamId) ?? throw new InvalidOperationException($"The team {teamId} has no stadium.");

    public Stadium? GetNullableStadiumByTeamId(string? teamId) => GetListStadiums()?.Find(stadium => stadium.TeamId == teamId);

    public List<StadiumSouvenir> GetListSouvenirs() =>
        listSouvenirs ??= DataSaver.Load<List<StadiumSouvenir>>(PREFS_STADIUM_SOUVENIRS, true) ?? [];

    public void ImportListSouvenirs(List<StadiumSouvenir> souvenirs)
    {
        listSouvenirs = souvenirs;
        DataSaver.Save(PREFS_STADIUM_SOUVENIRS, souvenirs, true);
    }
}
