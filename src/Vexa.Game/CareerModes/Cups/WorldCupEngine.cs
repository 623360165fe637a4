namespace Vexa.Game.CareerModes;

/// <summary>Keeps the cup that is being played beside the career.</summary>
public sealed class WorldCupEngine
{
    public const string PrefsWorldCup = "PREFS_WORLD_CUP";

    private WorldCup? currentWorldcup;

    public static WorldCupEngine GetInstance() => GameWorld.Current.CareerSingle<WorldCupEngine>();

    /// <summary>Nothing when there is no cup, or only one of another kind.</summary>
    public T? GetCurrentWorldCup<T>() where T : WorldCup =>
        (currentWorldcup ??= DataContainer.Instance.DataSaver.Load<WorldCup>(PrefsWorldCup, true)) as T;

    /// <summary>Takes the place of any cup there was.</summary>
    public T CreateWorldCup<T>() where T : WorldCup, new()
    {
        T cup = new();
        currentWorldcup = cup;
        SaveWorldCup();
        return cup;
    }

    /// <summary>Begins a cup, with its teams.</summary>
    public T OpenWorldCup<T>(BasketballSeason season) where T : BasketWorldCup, new()
    {
        T cup = CreateWorldCup<T>();
        cup.GenerateTeams(season, GameAssets.Get<ScoutingMetadata>());
        SaveWorldCup();
        return cup;
    }

    public void SaveWorldCup() => DataContainer.Instance.DataSaver.Save(PrefsWorldCup, currentWorldcup, true);

    /// <summary>Stores what was played. A won trophy stands in the season, so the last day is stored together with it.</summary>
    public void SavePlayedDays()
    {
        CareerStep.Do(() =>
        {
            SaveWorldCup();
            if (currentWorldcup is { CurrentStep: WorldCupStep.FINISHED })
            {
                BasketballDataContainer.Instance.SaveSeason(false);
            }
        });
    }

    /// <summary>Puts a finished cup away. The next one of its kind comes in some years.</summary>
    public void CloseWorldCup(BasketballSeason season)
    {
        CareerStep.Do(() =>
        {
            if (GetCurrentWorldCup<BasketWorldCup>()?.IsWorldCup() == true)
            {
                season.OnWorldCupPlayed();
            }
            else
            {
                season.OnAlumniCupPlayed();
            }

            DeleteWorldCup();
            BasketballDataContainer.Instance.SaveSeason(season, false);
        });
    }

    public void DeleteWorldCup()
    {
        currentWorldcup = null;
        DataContainer.Instance.DataSaver.Delete(PrefsWorldCup, true);
    }
}
