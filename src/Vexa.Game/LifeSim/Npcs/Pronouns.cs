/*
 * Chooses English pronouns by IsFemale alone; "her" serves as possessive and object, where a man
 * has "his" and "him".
 */
namespace Vexa.Game.LifeSim;

/// <summary>The words that stand for a person.</summary>
public static class Pronouns
{
    public static string GetGenderArticle(this IPerson who) => who.IsFemale() ? "she" : "he";

    public static string GetGenderOwning(this IPerson who) => who.IsFemale() ? "her" : "his";

    public static string GetGenderQualifier(this IPerson who) => who.IsFemale() ? "her" : "him";
}
