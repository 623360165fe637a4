using System.Runtime.InteropServices;

namespace Vexa.Game.LifeSim;

/// <summary>What stands at an arena, in the catalogue's order, counted once for all who ask.</summary>
public sealed class BuiltShops
{
    private readonly int[] ids;
    private readonly int[] shopsByLevel;

    private BuiltShops(int[] ids, List<StadiumShop> all, int levels)
    {
        this.ids = ids;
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

    /// <summary>Thirty arenas are asked several times a day, and seldom build: the last count holds until something changes.</summary>
    public static BuiltShops Of(Stadium stadium)
    {
        if (stadium.LastCount is { } last && CollectionsMarshal.AsSpan(stadium.ListShops).SequenceEqual(last.ids))
        {
            return last;
        }

        StadiumData data = GameAssets.Get<StadiumData>();
        HashSet<int> built = [.. stadium.ListShops];
        return stadium.LastCount = new BuiltShops([.. stadium.ListShops], data.ListShops.FindAll(shop => built.Contains(shop.Id)), data.ListGenerators.Count);
    }

    /// <summary>Shops of a level, without decorations.</summary>
    public int CountOfLevel(int level) => shopsByLevel[level];

    public int Count(StadiumShop.ShopType type) => All.Count(shop => shop.Type == type);
}
