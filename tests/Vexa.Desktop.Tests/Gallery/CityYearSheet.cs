/*
 * Shows four city blocks side by side with rising facility levels, three of them with a building
 * begun. Create sets up a club for each and lets a CityBlock draw it.
 */
using Avalonia.Controls;
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The street of a city club over a year.</summary>
public sealed class CityYearSheet() : ArtSheet(new WrapPanel
{
    ItemSpacing = 12,
    LineSpacing = 12,
    Children = { Create(1, 1, 1, null), Create(4, 4, 3, FacilityType.Training), Create(7, 9, 6, FacilityType.Food), Create(9, 9, 10, FacilityType.Stadium) },
})
{
    // Levels come in the order food, court, training: Create(7, 9, 6, ...) gives food 7, stadium 9
    // and training 6.
    private static Border Create(int food, int court, int training, FacilityType? raised)
    {
        MpCityTeam club = new() { MainColor = "#FF7A59", FoodLevel = food, StadiumLevel = court, TrainingFacilitiesLevel = training, CityMetadatas = GameAssets.Get<CityStreet>().Metadatas };
        club.Init("Tin Roof Union", GameAssets.Get<ProceduralTextMetadata>());
        // Null leaves the club without building work; otherwise it starts now, before Show hands
        // the club to the block.
        if (raised is { } house)
        {
            club.BeginBuilding(house, TimeUtils.GetCurrentTimestamp(), 2520);
        }

        CityBlock block = new() { IsScenery = true };
        block.Show(club);
        return new Border { Width = 660, Height = 482, ClipToBounds = true, Child = block };
    }
}
