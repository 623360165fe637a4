/*
 * Gives a person identity, looks, character and tags, and answers INpc from those fields. Id,
 * gender and personality are drawn at random when the object is made, so a constructor call alone
 * yields a person, whose details an object initializer can then overwrite. Subclasses change the
 * complete name and the type by overriding.
 */
namespace Vexa.Game.LifeSim;

/// <summary>A person outside the teams' rosters.</summary>
[SavedRecord]
public abstract class Npc : INpc
{
    /// <summary>
    /// IsFemale compares with this value alone, so any other number counts as not female.
    /// </summary>
    public const int GenderFemale = 0;
    public const int GenderMale = 1;

    public string Id = RandomExtension.GenerateShortId();
    public string FirstName = "";

    /// <summary>The last name.</summary>
    public string Name = "";

    public string Nickname = "";
    public string Avatar = "";
    public int Gender = RandomExtension.GetRandomBool() ? GenderFemale : GenderMale;
    public string Bio = "";
    public string OriginCity = "";
    public int Age;
    public PersonalityArchetype Personality { get; set; } = NpcRules.DrawPersonality();
    public List<NpcTag> ListTags { get; set; } = [];
    /// <summary>
    /// Stays Generic for the object's life; a subclass reports another type by overriding
    /// GetNpcType.
    /// </summary>
    private readonly NpcType type = NpcType.Generic;

    protected Npc()
    {
    }

    /// <summary>
    /// Replaces the generated id. A teammate's GenericNpc takes the player's own id this way, by
    /// which the team is later searched for him.
    /// </summary>
    protected Npc(string id) => Id = id;

    [SavedRecord]
    public enum PersonalityArchetype
    {
        None = 0,
        Innocent = 1,
        Sage = 2,
        Explorer = 3,
        Outlaw = 4,
        Magician = 5,
        Hero = 6,
        Lover = 7,
        Jester = 8,
        Everyman = 9,
        Caregiver = 10,
        Ruler = 11,
        Creator = 12,
    }

    /// <summary>What a person has done or become in the course of the career.</summary>
    [SavedRecord]
    public enum NpcTag
    {
        None = 0,
        Cook = 1,
        Painter = 2,
        Musician = 3,
        Writer = 4,
        HasHadCoachToDinner = 5,
        CoachHasRefusedDinner = 6,
        LearningToCook = 7,
        FailedCook = 8,
        FailedToPaint = 9,
        LearningToPaint = 10,
        LearningToAct = 11,
        FailedActor = 12,
        Actor = 13,
    }

    [SavedRecord]
    public enum NpcType
    {
        Generic = 0,
        Coach = 1,
        Scout = 2,
        Chef = 3,
    }

    public void OnSeasonEnded() => Age++;

    public string GetId() => Id;

    public string GetFirstName() => FirstName;

    public string GetName() => Name;

    public virtual string GetCompleteName() => FirstName + " " + Name;

    public string GetAvatar() => Avatar;

    public virtual NpcType GetNpcType() => type;

    public bool IsFemale() => Gender == GenderFemale;

    public bool HasTag(string tagName) => NpcRules.HasTagNamed(ListTags, tagName);

    public bool HasTag(NpcTag tag) => ListTags.Contains(tag);

    public void AddTag(NpcTag tag) => NpcRules.AddOnce(ListTags, tag);

    /// <summary>
    /// List.Remove takes out the first match and does nothing when there is none.
    /// </summary>
    public void RemoveTag(NpcTag tag) => ListTags.Remove(tag);

    public PersonalityArchetype GetPersonality() => Personality;
}
