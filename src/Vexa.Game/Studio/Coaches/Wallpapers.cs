namespace Vexa.Game.Studio;

/// <summary>The wallpapers of the other coaches.</summary>
internal static class Wallpapers
{
    /// <summary>They would rather see the wall.</summary>
    private const double PartWithoutAny = 0.25;

    /// <summary>The one he likes best, if he may have it; else one that is free to all. -1 for none.</summary>
    public static int Choose(Coach coach, StudioUser user)
    {
        List<MpVanityItem> all = GameAssets.Get<MpVanityItems>().ListBackgroundItems;
        if (coach.Roll("no paper", 0) < PartWithoutAny)
        {
            return -1;
        }

        MpVanityItem best = all[(int)(coach.Roll("paper", 0) * all.Count)];
        if (!best.IsHidden && best.GetRefusal(user) is null)
        {
            return best.Id;
        }

        List<MpVanityItem> free = all.FindAll(item => item is { IsHidden: false, UnlockCondition: MpVanityItem.VanityItemUnlockCondition.None });
        return free[(int)(coach.Roll("paper", 1) * free.Count)].Id;
    }
}
