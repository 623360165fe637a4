namespace Vexa.Game.LifeSim;

/// <summary>What the coach has built at his arena. A refusal is the key of a text.</summary>
public static class ArenaWorks
{
    private const string GameInProgress = "stadium_error_game_progress";
    private const string SiteIsTaken = "stadium_shop_already_building";

    /// <summary>One site at a time, and a spot for each shop.</summary>
    public static string? RefuseShop(Stadium stadium) =>
        RefuseDecoration(stadium)
        ?? (BuiltShops.Of(stadium).Shops < stadium.GetMaxShopsCount() ? null
            : stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots ? "stadium_max_shops_error"
            : "stadium_max_spots_error");

    public static string? RefuseDecoration(Stadium stadium) =>
        RefuseChange() ?? (stadium.IsBuilding ? SiteIsTaken : null);

    /// <summary>While a match is on, prices, shows and works have to wait.</summary>
    public static string? RefuseChange() => BasketballDataContainer.Instance.GetCurrentGame() is null ? null : GameInProgress;

    /// <summary>Another spot is for sale once all are taken.</summary>
    public static bool IsSpotOffered(Stadium stadium) =>
        stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots && BuiltShops.Of(stadium).Shops >= stadium.GetMaxShopsCount();

    /// <summary>Builds the next level, of which the fans talk.</summary>
    public static bool Extend(Stadium stadium)
    {
        if (!stadium.BuildExtension())
        {
            return false;
        }

        Tell(stadium, GameAssets.Get<StadiumData>().ListExtensionPosts);
        return true;
    }

    /// <summary>A fan posts about the arena.</summary>
    internal static void Tell(Stadium stadium, IReadOnlyList<string> posts) =>
        Career.Feed.AddArbitraryFanMessage(ToldTexts.GetInstance().Draw(posts).PutName(Stadium.PARK_NAME_TOKEN, stadium.Name.EscapeTags()));
}
