namespace Vexa.Game.CareerModes;

/// <summary>Something that a coach or a scout has learned, and how well.</summary>
[SavedRecord]
public class MinorCoachSkill
{
    public string SkillId = "";
    public int Level = 1;

    /// <summary>For reading a stored skill.</summary>
    public MinorCoachSkill()
    {
    }

    public MinorCoachSkill(string skillId) => SkillId = skillId;
}
