namespace Vexa.Game.Narrative;

/// <summary>What a team's own account says after its game.</summary>
public sealed class PersonaTeamSample : PersonaSample
{
    public const int TYPE_WIN = 0;
    public const int TYPE_LOSS = 1;

    public int Type { get; init; }
}
