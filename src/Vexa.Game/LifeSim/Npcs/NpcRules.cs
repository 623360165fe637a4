using System.Globalization;

namespace Vexa.Game.LifeSim;

/// <summary>What holds for every person, whichever record keeps him.</summary>
internal static class NpcRules
{
    /// <summary>A face follows from its whole name, so many people have one of their own.</summary>
    private const int Portraits = 999_999;

    public static Npc.PersonalityArchetype DrawPersonality() =>
        (Npc.PersonalityArchetype)RandomExtension.NextInt((int)Npc.PersonalityArchetype.Innocent, (int)Npc.PersonalityArchetype.Creator);

    /// <summary>Cheerful people see more in a player than there is, the others less.</summary>
    public static bool HasPositiveAttitude(Npc.PersonalityArchetype personality) => personality is not (
        Npc.PersonalityArchetype.Sage
        or Npc.PersonalityArchetype.Explorer
        or Npc.PersonalityArchetype.Outlaw
        or Npc.PersonalityArchetype.Magician
        or Npc.PersonalityArchetype.Everyman
        or Npc.PersonalityArchetype.Ruler);

    public static string DrawPortrait(bool isFemale) =>
        string.Create(CultureInfo.InvariantCulture, $"npc_portrait_{(isFemale ? "female" : "male")}_{RandomExtension.NextInt(1, Portraits)}");

    public static string DrawFirstName(ProceduralTextMetadata words, bool isFemale) =>
        (isFemale ? words.ListFirstNamesFemale : words.ListFirstNamesMale).GenerateText();

    /// <summary>"Ann Varga" as first and last name. A surname alone has no first name, even when it is "Del Toro" or "Varga Jr.".</summary>
    public static (string FirstName, string Name) SplitName(string name)
    {
        string founder = FamilyNames.NameFounder(name);
        return founder.Contains(' ') && !DataContainer.Instance.GetListLastNames().Contains(founder) && name.Split(' ', 2) is [var first, var last]
            ? (first, last)
            : ("", name);
    }

    public static bool HasTagNamed(List<Npc.NpcTag> tags, string tagName) =>
        Enum.TryParse(tagName, ignoreCase: true, out Npc.NpcTag tag) && tag != Npc.NpcTag.None && tags.Contains(tag);

    public static void AddOnce(List<Npc.NpcTag> tags, Npc.NpcTag tag)
    {
        if (!tags.Contains(tag))
        {
            tags.Add(tag);
        }
    }
}
