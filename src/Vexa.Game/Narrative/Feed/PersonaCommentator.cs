namespace Vexa.Game.Narrative;

/// <summary>Somebody who writes or speaks about the league for a living.</summary>
public sealed class PersonaCommentator
{
    public int id { get; init; }
    public string name { get; init; } = "";
    public string bio { get; init; } = "";
}
