namespace Vexa.Game.CareerModes;

/// <summary>Something that a coach can learn.</summary>
public sealed class MinorCoachSkillMetadata : StaffSkillMetadata
{
    public MinorSkillType Type { get; init; }

    /// <summary>The players' position that a position skill serves.</summary>
    public int Position { get; init; }

    public enum MinorSkillType
    {
        Leadership = 0,
        Position = 1,
    }
}
