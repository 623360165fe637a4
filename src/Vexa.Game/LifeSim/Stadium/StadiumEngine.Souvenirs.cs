/*
 * Orders, finds and removes the arena's monuments, which live in one list kept by
 * StadiumContainer. BuildSouvenir and DeleteSouvenir change that list and then save it, while the
 * lookups only read it. No step here completes a monument: its end time is set with the order, and
 * the monument itself is asked whether it is still being built.
 */
namespace Vexa.Game.LifeSim;

/// <summary>The monuments that stand in the coach's arena.</summary>
public sealed partial class StadiumEngine
{
    /// <summary>Orders a monument, which takes a day. Its price is the caller's matter.</summary>
    public StadiumSouvenir BuildSouvenir(
        Souvenir souvenir,
        StadiumSouvenir.SouvenirSection section,
        StadiumSouvenir.SouvenirMonumentType monumentType,
        string entityId,
        string entityName,
        BasketballPlayer? player)
    {
        StadiumSouvenir monument = new()
        {
            Section = section,
            SouvenirType = souvenir.Type,
            MonumentType = monumentType,
            EntityId = entityId,
            EntityName = entityName,
            Year = souvenir.Year,
            EndBuilding = GameWorld.Current.Clock.GetLocalNow().DateTime + StadiumSouvenir.BuildingTime,
            Description = StadiumData.GetSouvenirTextMetadata(monumentType, souvenir.Type)?.GenerateDescription(souvenir, entityName, section, player) ?? "",
        };
        // SaveListSouvenirs takes no list, so the monument has to be in the container's before
        // that call.
        StadiumContainer.GetListSouvenirs().Add(monument);
        StadiumContainer.SaveListSouvenirs();
        return monument;
    }

    /// <summary>
    /// Null when nothing is being built; if several are, the first in the list.
    /// </summary>
    public StadiumSouvenir? GetCurrentlyBuildingSouvenir() => StadiumContainer.GetListSouvenirs().Find(monument => monument.IsBuilding());

    public StadiumSouvenir? GetSouvenirById(string id) => StadiumContainer.GetListSouvenirs().Find(monument => monument.Id == id);

    public void DeleteSouvenir(string id)
    {
        StadiumContainer.GetListSouvenirs().RemoveAll(monument => monument.Id == id);
        StadiumContainer.SaveListSouvenirs();
    }

    public List<StadiumSouvenir> GetListSouvenirsBySection(StadiumSouvenir.SouvenirSection section) =>
        StadiumContainer.GetListSouvenirs().FindAll(monument => monument.Section == section);
}
