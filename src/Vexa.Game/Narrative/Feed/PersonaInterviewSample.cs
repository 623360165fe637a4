namespace Vexa.Game.Narrative;

/// <summary>What a fan says when his team has won, or has lost.</summary>
public sealed class PersonaInterviewSample : PersonaSample
{
    public bool fromWinner { get; init; }
    public bool fromLoser { get; init; }
}
