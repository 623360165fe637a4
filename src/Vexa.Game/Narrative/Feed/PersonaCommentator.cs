namespace Vexa.Game.Narrative;

/// <summary>Somebody who writes or speaks about the league for a living.</summary>
public sealed class PersonaCommentator
{
    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string Bio { get; init; } = "";
}
