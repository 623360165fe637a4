namespace Vexa.Game.LifeSim;

/// <summary>What a kind of trophy looks like, and as which monuments it can be built.</summary>
public sealed class SouvenirMetadata
{
    public Souvenir.SouvenirType Type { get; init; }
    public string Label { get; init; } = "";

    /// <summary>Six hexadecimal digits.</summary>
    public string Color { get; init; } = "";

    /// <summary>In the arena's money.</summary>
    public float Price { get; init; }

    public List<StadiumSouvenir.SouvenirMonumentType> ListCompatibleTypes { get; init; } = [];
}
