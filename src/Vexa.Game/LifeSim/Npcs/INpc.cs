namespace Vexa.Game.LifeSim;

/// <summary>Anyone in the coach's world whom a story can be about.</summary>
public interface INpc : IPerson
{
    string GetId();

    string GetFirstName();

    string GetName();

    string GetCompleteName();

    string GetAvatar();

    Npc.NpcType GetNpcType();

    /// <summary>Whether the person carries the tag of that name, in any case.</summary>
    bool HasTag(string tagName);

    bool HasTag(Npc.NpcTag tag);

    void AddTag(Npc.NpcTag tag);

    void RemoveTag(Npc.NpcTag tag);

    Npc.PersonalityArchetype GetPersonality();
}
