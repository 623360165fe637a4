namespace Vexa.Game.Online;

/// <summary>What the studio keeps ready for city clubs: their prices, and of what their names are made.</summary>
public sealed class CityStreet
{
    public MpCityMetadatas Metadatas { get; init; } = new();

    /// <summary>What training costs.</summary>
    public List<JourneyPricingUpdate> ListPrices { get; init; } = [];

    /// <summary>Where a club has begun: "Tin Roof".</summary>
    public List<string> ListPlaces { get; init; } = [];

    /// <summary>What its people call themselves: "Union".</summary>
    public List<string> ListNames { get; init; } = [];

    public string InventName() => $"{ListPlaces.Sample()} {ListNames.Sample()}";
}
