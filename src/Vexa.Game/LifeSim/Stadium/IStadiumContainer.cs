namespace Vexa.Game.LifeSim;

/// <summary>Keeps the league's arenas and the monuments in the coach's.</summary>
public interface IStadiumContainer
{
    /// <summary>Nothing before the league has arenas.</summary>
    List<Stadium>? GetListStadiums();

    Task SaveListStadiumsAsync();

    /// <summary>Puts the list in place of the current one.</summary>
    Task SaveListStadiumsAsync(List<Stadium> stadiums);

    void SaveListStadiumsSync();

    /// <summary>The arena of a team that is known to have one.</summary>
    Stadium GetStadiumByTeamId(string teamId);

    Stadium? GetNullableStadiumByTeamId(string? teamId);

    void ImportListStadiums(List<Stadium> stadiums);

    List<StadiumSouvenir> GetListSouvenirs();

    void ImportListSouvenirs(List<StadiumSouvenir> souvenirs);
}
