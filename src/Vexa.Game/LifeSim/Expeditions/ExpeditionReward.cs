namespace Vexa.Game.LifeSim;

/// <summary>What a choice does to the crew's morale.</summary>
public sealed class ExpeditionReward
{
    public RewardType Type { get; init; }
    public float RewardNumberValue { get; init; }

    /// <summary>Signed.</summary>
    public int Morale => RewardNumberValue.TruncateToInt() * (Type == RewardType.HP_GAIN ? 1 : -1);

    public enum RewardType
    {
        HP_LOSS = 0,
        HP_GAIN = 1,
    }
}
