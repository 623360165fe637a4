namespace Vexa.Game.Online;

/// <summary>A run, from the first room until the page of its end is left.</summary>
[SavedRecord]
public sealed class DungeonPlayerData
{
    private const int UsualLife = 100;

    public string DungeonId = "";

    /// <summary>Never below 0.</summary>
    public int Life = UsualLife;

    /// <summary>Plays every match of the run; things and allies change it.</summary>
    public BasketballTeam CoachTeam = new();

    public Dictionary<string, string> MapPlayerIdAndShoeId = [];
    public List<string> ListTemporaryBoosters = [];
    public Dictionary<string, string> MapPlayerIdAndAllyId = [];

    /// <summary>The room that comes next.</summary>
    public int CurrentStep;

    /// <summary>All that the rooms have brought.</summary>
    public List<DungeonReward> ListCollectedRewards = [];

    /// <summary>What is in the bag; its help is in the team already.</summary>
    public List<string> ListCurrentItems = [];

    public bool HasUsedFameBooster;
    public bool IsFinished;

    /// <summary>It is over, counted and paid.</summary>
    public bool IsDungeonRemotelyFinished;

    /// <summary>What lies in the room that comes next, once its chests are open.</summary>
    public List<DungeonReward> ListFinds = [];

    /// <summary>By how much a match counts as lost that has begun and has no result yet; 0 when there is none.</summary>
    public int OpenMatchMargin;

    /// <summary>Of everybody down there: women meet women, whoever they are.</summary>
    public int Gender => CoachTeam.ListPlayers.FirstOrDefault()?.Gender ?? SportsPlayer.GenderMale;

    public bool IsDead => Life < 1;

    public bool IsDungeonFinished(DungeonMetadata dungeon) => CurrentStep >= dungeon.ListSteps.Count;

    public bool IsOver(DungeonMetadata dungeon) => IsDead || IsDungeonFinished(dungeon);

    public void OnStepFinished()
    {
        CurrentStep++;
        OpenMatchMargin = 0;
        ListFinds.Clear();
    }

    /// <summary>Less than nothing brings life, also more than the run began with.</summary>
    public void LoseHealth(int damages) => Life = Math.Max(0, Life - damages);

    /// <summary>The dungeon counts as it is, its rooms included that nobody saw.</summary>
    public int CalculateDungeonScore(DungeonMetadata dungeon)
    {
        float levels = dungeon.ListSteps.Where(step => step.Type == DungeonStep.StepType.Level).Sum(step => step.Level?.GetOverallDifficultyFactor() ?? 0);
        return (levels / 100 + CoachTeam.ListPlayers.Sum(player => player.GetPlayerRating()) / 10 + Life).TruncateToInt();
    }
}
