namespace Vexa.Game.Online;

/// <summary>The houses of a city club, as they stand in its street.</summary>
public sealed class MpCityFacilities
{
    public List<MpCityFacility> ListFacilities { get; init; } = [];

    public MpCityFacility? GetFacilityById(string id) => ListFacilities.Find(facility => facility.Id == id);
}
