using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What a shop looks like, from the street and from inside. What it sells decides on the house.</summary>
internal static class ShopLook
{
    private const int YoungestSeller = 22;
    private const int SellerAges = 46;

    /// <summary>Neighbors wear different colors.</summary>
    private static readonly string[] Paints = ["first", "second", "#C9423A", "#3B6EA8", "#7A4E9E", "#C77F12", "#2F8F5B"];

    private static readonly Lazy<Dictionary<string, string>> Fronts = new(() =>
        ArtFile.Read<Dictionary<string, string[]>>("shopfronts").SelectMany(front => front.Value.Select(goods => (goods, front.Key))).ToDictionary());

    /// <summary>The lights are on by day, too. A workshop sells everything that has no house of its own.</summary>
    public static ScenePicture DrawFront(StadiumShop shop) =>
        ScenePicture.Of("row." + Fronts.Value.GetValueOrDefault(shop.Picture, "workshop"), CoachedTeam.Find()) with { Clothes = GetPaint(shop), IsOutdoors = true };

    public static ShopRoomPicture DrawInside(StadiumShop shop)
    {
        ScenePicture goods = ScenePicture.Of(shop.Picture, CoachedTeam.Find());
        bool isKitchen = shop.Type == StadiumShop.ShopType.TYPE_FOOD;
        string key = $"seller {shop.Id}";
        Person seller = new(key, KeyedChoice.Chance(key, "woman", 50), YoungestSeller + KeyedChoice.Pick(key, "age", SellerAges), isKitchen ? Role.Chef : Role.Staff) { Mood = Mood.Excellent };
        PortraitPicture portrait = TeamUiUtils.GetPortrait(seller, goods.First, goods.Second, hasGround: false);
        return new ShopRoomPicture(goods with { Clothes = GetPaint(shop) }, goods, isKitchen ? new ChefPicture(portrait, null) : portrait, isKitchen);
    }

    private static Color GetPaint(StadiumShop shop) =>
        SceneArt.Instance.GetColor(Paints[shop.Id % Paints.Length], ScenePicture.Of(shop.Picture, CoachedTeam.Find()));
}
