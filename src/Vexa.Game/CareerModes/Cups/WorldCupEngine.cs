namespace Vexa.Game.CareerModes;

/// <summary>Keeps the cup that is being played beside the career.</summary>
public sealed class WorldCupEngine
{
    public const string PREFS_WORLD_CUP = nameof(PREFS_WORLD_CUP);

    private WorldCup? currentWorldcup;

    public static WorldCupEngine GetInstance() => GameWorld.Current.CareerSingle<WorldCupEngine>();

    /// <summary>Nothing when there is no cup, or only one of another kind.</summary>
    public T? GetCurrentWorldCup<T>() where T : WorldCup =>
        (currentWorldcup ??= DataContainer.Instance.DataSaver.Load<WorldCup>(PREFS_WORLD_CUP, true)) as T;

    /// <summary>Takes the place of any cup there was.</summary>
    public T CreateWorldCup<T>() where T : WorldCup, new()
    {
        T cup = new();
        currentWorldcup = cup;
        SaveWorldCup();
        return cup;
    }

    public void SaveWorldCup() => DataContainer.Instance.DataSaver.Save(PREFS_WORLD_CUP, currentWorldcup, true);

    public void DeleteWorldCup()
    {
        currentWorldcup = null;
        DataContainer.Instance.DataSaver.Delete(PREFS_WORLD_CUP, true);
    }
}
