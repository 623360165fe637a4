namespace Vexa.Game.Narrative;

/// <summary>Turns templates into texts: random names, conditions, alternatives and synonyms.</summary>
[NotBuiltYet]
public class BaseProceduralTextEngine
{
    public ProceduralTextMetadata ProceduralTextMetadata => GameAssets.Get<ProceduralTextMetadata>();

    /// <param name="text">The template.</param>
    /// <param name="separator">Stands between the alternatives of a choice.</param>
    public string ReplaceAllProceduralText(string text, char separator) => text;
}
