namespace Vexa.Game.Narrative;

/// <summary>What a fan says when his team has won, or has lost.</summary>
public sealed class PersonaInterviewSample : PersonaSample
{
    public bool FromWinner { get; init; }
    public bool FromLoser { get; init; }
}
