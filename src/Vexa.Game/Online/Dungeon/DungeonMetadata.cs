namespace Vexa.Game.Online;

/// <summary>One dungeon with all its rooms.</summary>
[SavedRecord]
public sealed class DungeonMetadata
{
    public string Id = RandomExtension.GenerateShortId();

    /// <summary>Its place in the week.</summary>
    public int WeekDungeonIndex;

    /// <summary>The keys of its texts.</summary>
    public string Name = "";

    public string Description = "";
    public string VictoryFlavorText = "";
    public int StartingHp = 100;
    public int[] Modifiers = [];

    /// <summary>What its end brings, on top of what every victory does.</summary>
    public int RewardEndTrainingPoints;

    /// <summary>What a point costs by which a match is lost.</summary>
    public float DamagesFactor = 1;

    public List<DungeonStep> ListSteps = [];

    /// <summary>How good the last team is.</summary>
    public int HighestRating => ListSteps.Max(step => step.Level?.Rating ?? 0);

    /// <summary>What a defeat by that many points takes away.</summary>
    public int GetDamages(int margin) => (DamagesFactor * margin).TruncateToInt();
}
