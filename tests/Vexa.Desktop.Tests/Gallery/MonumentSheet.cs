/*
 * Makes one row per trophy in the stadium data, with a picture at size 300 for each monument type
 * the trophy is compatible with. Draw supplies the team and the label.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Every trophy as each monument that it may become.</summary>
public sealed class MonumentSheet() : ArtSheet(StadiumEngine.GetInstance().StadiumData.ListSouvenirMetadatas.Select(trophy => Row(trophy.ListCompatibleTypes.Select(type => Draw(trophy, type)), 300)))
{
    /// <summary>
    /// A chef contest is labelled with the chef's name, which is why Hire comes first. Other
    /// trophies take a player's id, with the numeric value of the trophy type as index: value 3
    /// picks ListPlayers[3], so the squad must be long enough.
    /// </summary>
    private static MonumentPicture Draw(SouvenirMetadata trophy, StadiumSouvenir.SouvenirMonumentType type)
    {
        SampleKitchen.Hire();
        BasketballTeam team = SampleSeason.Coached;
        string label = trophy.Type == Souvenir.SouvenirType.CHEF_CONTEST ? SampleKitchen.Arena.Chef!.GetCompleteName() : team.ListPlayers[(int)trophy.Type].Id;
        return MonumentArt.Draw(BasketballDataContainer.Instance.GetSeason()!, team, trophy.Type, label, type);
    }
}
