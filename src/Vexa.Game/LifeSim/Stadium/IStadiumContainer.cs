namespace Vexa.Game.LifeSim;

/// <summary>Keeps the league's arenas, the monuments in the coach's, and the chefs' contest.</summary>
public interface IStadiumContainer
{
    /// <summary>Nothing before the league has arenas.</summary>
    List<Stadium>? GetListStadiums();

    Task SaveListStadiumsAsync();

    /// <summary>Puts the list in place of the current one.</summary>
    Task SaveListStadiumsAsync(List<Stadium> stadiums);

    void SaveListStadiumsSync();

    /// <summary>The arena of a team of the league. A team that is new takes over the arena of one that no longer exists, or gets its own.</summary>
    Stadium GetStadiumByTeamId(string teamId);

    Stadium? GetNullableStadiumByTeamId(string? teamId);

    void ImportListStadiums(List<Stadium> stadiums);

    List<StadiumSouvenir> GetListSouvenirs();

    void SaveListSouvenirs();

    void ImportListSouvenirs(List<StadiumSouvenir> souvenirs);

    /// <summary>Nothing when no contest is running.</summary>
    StadiumChefChallenge? GetChefChallenge();

    void SaveChefChallenge();

    /// <summary>Puts the contest in place of the current one.</summary>
    void SaveChefChallenge(StadiumChefChallenge challenge);

    void ResetChefChallenge();
}
