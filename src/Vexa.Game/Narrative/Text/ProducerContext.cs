namespace Vexa.Game.Narrative;

/// <summary>Whom the texts are about that are written now.</summary>
public sealed class ProducerContext
{
    public INpc? CurrentNpc;
}
