namespace Vexa.Game.Narrative;

/// <summary>A title or a text of an article.</summary>
public sealed class PersonaArticleSample
{
    public int Id { get; init; }
    public string Message { get; init; } = "";
}
