namespace Vexa.Game.LifeSim;

/// <summary>What stands at an arena, in the catalogue's order, counted once for all who ask.</summary>
public sealed class BuiltShops
{
    private readonly int[] shopsByLevel;

    private BuiltShops(List<StadiumShop> all, int levels)
    {
        All = all;
        shopsByLevel = new int[levels];
        foreach (StadiumShop shop in all)
        {
            if (shop.IsDecoration)
            {
                Decorations++;
            }
            else
            {
                shopsByLevel[shop.Level]++;
                Shops++;
            }
        }
    }

    public IReadOnlyList<StadiumShop> All { get; }

    /// <summary>All that need room.</summary>
    public int Shops { get; }

    public int Decorations { get; }

    public static BuiltShops Of(Stadium stadium)
    {
        StadiumData data = GameAssets.Get<StadiumData>();
        HashSet<int> built = [.. stadium.ListShops];
        return new BuiltShops(data.ListShops.FindAll(shop => built.Contains(shop.Id)), data.ListGenerators.Count);
    }

    /// <summary>Shops of a level, without decorations.</summary>
    public int CountOfLevel(int level) => shopsByLevel[level];

    public int Count(StadiumShop.ShopType type) => All.Count(shop => shop.Type == type);
}
