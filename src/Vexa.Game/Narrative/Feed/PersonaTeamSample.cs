namespace Vexa.Game.Narrative;

/// <summary>What a team's own account says after its game.</summary>
public sealed class PersonaTeamSample : PersonaSample
{
    public const int TypeWin = 0;
    public const int TypeLoss = 1;

    public int Type { get; init; }
}
