/*
 * Keeps a scout's identity and the state of his current watch, and answers for him as an INpc.
 * StartScouting sets the prospect and waits for a decision, GetsDecisionOnProspect sets the days,
 * and ContinueScouting counts them down. HasFinishedScoutingReport then clears the watch and
 * raises ScoutedPlayers, on which levelling up depends.
 */
namespace Vexa.Game.League;

/// <summary>Someone who watches prospects for the coach.</summary>
[SavedRecord]
public partial class Scout : INpc
{
    /// <summary>
    /// Initializers run before every constructor body, so even the parameterless constructor draws
    /// an id, gender, age and personality.
    /// </summary>
    public string Id = RandomExtension.GenerateId();
    public int Gender = RandomExtension.GetRandomBool() ? Npc.GenderFemale : Npc.GenderMale;
    public string FirstName = "";

    /// <summary>The last name.</summary>
    public string Name = "";

    public string Nickname = "";
    public string Bio = "";
    public int Age = RandomExtension.NextInt(32, 56);

    /// <summary>Where he works, or -1.</summary>
    public int CurrentContinentId = -1;

    public Npc.PersonalityArchetype Personality = NpcRules.DrawPersonality();
    public int OriginContinent;
    public string OriginCity = "";
    public int UniversityId;
    public bool IsLegendary;

    /// <summary>The prospect he is watching.</summary>
    public string? ScoutedPlayerId;

    public int ScoutedPlayerDaysSpent;
    public int ScoutedPlayerBaseRating;

    /// <summary>The coach has to say how closely he should look.</summary>
    public bool IsWaitingADecision;

    /// <summary>
    /// Set to 1 for medium accuracy and 3 for high; the report is due once it drops below 1, so
    /// high takes three ContinueScouting calls.
    /// </summary>
    public int DaysRemainingToScout;

    /// <summary>1 to 5.</summary>
    public int Level = 1;

    /// <summary>
    /// Levelling up doesn't reset this total: it is compared with the requirement at index Level -
    /// 1.
    /// </summary>
    public int ScoutedPlayers;

    /// <summary>Prospects he reported on who were drafted later.</summary>
    public int DraftedPlayers;

    public bool IsFormerPlayer;
    public string Avatar = "";
    public MinPlayerLevel MinPlayerSkillLevel;
    public List<Npc.NpcTag> ListTags = [];

    /// <summary>For reading a stored scout.</summary>
    public Scout()
    {
    }

    public Scout(string name, int originContinent, string originCity)
    {
        Name = name;
        OriginContinent = originContinent;
        CurrentContinentId = originContinent;
        OriginCity = originCity;
    }

    /// <summary>
    /// Leaves CurrentContinentId at -1 and OriginContinent at 0; the given age replaces the drawn
    /// one.
    /// </summary>
    public Scout(string name, int universityId, int age, string originCity)
    {
        Name = name;
        UniversityId = universityId;
        Age = age;
        OriginCity = originCity;
    }

    /// <summary>The weakest prospect that he takes on.</summary>
    [SavedRecord]
    public enum MinPlayerLevel
    {
        LOW = 0,
        MEDIUM = 1,
        HIGH = 2,
    }

    /// <summary>
    /// Reads Gender, so a change of gender must come before this call.
    /// </summary>
    public void GenerateFirstNameFromGender(ProceduralTextMetadata proceduralTextMetadata) =>
        FirstName = NpcRules.DrawFirstName(proceduralTextMetadata, IsFemale());

    public string GetId() => Id;

    public string GetFirstName() => FirstName;

    public string GetName() => Name;

    public string GetCompleteName() => FirstName + " " + Name;

    public string GetAvatar() => Avatar;

    public Npc.NpcType GetNpcType() => Npc.NpcType.Scout;

    public bool IsFemale() => Gender == Npc.GenderFemale;

    public bool HasTag(string tagName) => NpcRules.HasTagNamed(ListTags, tagName);

    public bool HasTag(Npc.NpcTag tag) => ListTags.Contains(tag);

    public void AddTag(Npc.NpcTag tag) => NpcRules.AddOnce(ListTags, tag);

    public void RemoveTag(Npc.NpcTag tag) => ListTags.Remove(tag);

    public Npc.PersonalityArchetype GetPersonality() => Personality;
}
