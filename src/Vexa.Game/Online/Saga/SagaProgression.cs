namespace Vexa.Game.Online;

/// <summary>The player's way over the saga maps: on each level he wins a series, and earns up to three stars for how clearly.</summary>
[SavedRecord]
public class SagaProgression
{
    /// <summary>For a series without a defeat.</summary>
    public const int MostStars = 3;

    private const int NoMap = -1;

    /// <summary>-1 while no map is being played.</summary>
    public int CurrentSagaMapId = NoMap;

    public int CurrentSagaMapLevelId = NoMap;
    public int CurrentSeriesWins { get; set; }
    public int CurrentSeriesLoses { get; set; }

    /// <summary>The first map that was never completed.</summary>
    public int CurrentSagaMapProgression;

    /// <summary>For each map, the best stars of its levels.</summary>
    public Dictionary<int, List<int>> MapSagaIdAndStars = [];

    public void StartMap(int mapId)
    {
        CurrentSagaMapId = mapId;
        CurrentSagaMapLevelId = 0;
    }

    public void ResetSeries()
    {
        CurrentSeriesWins = 0;
        CurrentSeriesLoses = 0;
    }

    /// <summary>Books a game of the current series. A won series leads to the next level, a lost one off the map.</summary>
    public void OnGamePlayed(bool isWin, bool isBestofSeven, bool isLastLevel)
    {
        if (isWin)
        {
            CurrentSeriesWins++;
        }
        else
        {
            CurrentSeriesLoses++;
        }

        int winsNeeded = isBestofSeven ? 4 : 3;
        if (CurrentSeriesWins >= winsNeeded)
        {
            KeepStars(Math.Min(CurrentSeriesWins - CurrentSeriesLoses, MostStars));
            if (isLastLevel)
            {
                EndRun(isMapFinished: true);
            }
            else
            {
                CurrentSagaMapLevelId++;
                ResetSeries();
            }
        }
        else if (CurrentSeriesLoses >= winsNeeded)
        {
            EndRun(isMapFinished: false);
        }
    }

    /// <summary>A finished map opens the next one.</summary>
    public void EndRun(bool isMapFinished)
    {
        if (isMapFinished)
        {
            CurrentSagaMapProgression = Math.Max(CurrentSagaMapId + 1, CurrentSagaMapProgression);
        }

        CurrentSagaMapId = NoMap;
        CurrentSagaMapLevelId = NoMap;
        ResetSeries();
    }

    public override string ToString() =>
        $"Current map: {CurrentSagaMapId} and level {CurrentSagaMapLevelId} with progression {CurrentSagaMapProgression}";

    private void KeepStars(int stars)
    {
        if (!MapSagaIdAndStars.TryGetValue(CurrentSagaMapId, out List<int>? levels))
        {
            MapSagaIdAndStars[CurrentSagaMapId] = levels = [];
        }

        while (levels.Count <= CurrentSagaMapLevelId)
        {
            levels.Add(0);
        }

        levels[CurrentSagaMapLevelId] = Math.Max(levels[CurrentSagaMapLevelId], stars);
    }
}
