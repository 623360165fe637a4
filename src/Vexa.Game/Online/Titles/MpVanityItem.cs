namespace Vexa.Game.Online;

/// <summary>Something with which a coach makes his window his own.</summary>
public sealed record MpVanityItem
{
    private const int GoldLeague = 3;
    private const int PlatinumLeague = 4;

    public enum VanityItemType
    {
        Background,
    }

    public enum VanityItemUnlockCondition
    {
        None,
        King,
        WorldChampion,
        Gold,
        Platinum,
    }

    public int Id { get; init; }

    /// <summary>The key of its name.</summary>
    public string Name { get; init; } = "";

    public VanityItemType Type { get; init; }

    public VanityItemUnlockCondition UnlockCondition { get; init; }

    /// <summary>Nobody is offered it any more; who has it keeps it.</summary>
    public bool IsHidden { get; init; }

    /// <summary>A drawn wallpaper by its name, or the address of a picture.</summary>
    public string Url { get; init; } = "";

    /// <summary>The key of what a coach is told who may not have it yet.</summary>
    public string? GetRefusal(StudioUser coach) => UnlockCondition switch
    {
        VanityItemUnlockCondition.King when coach.ContestTitles == 0 => "mp_vanity_condition_king",
        // Said in the same words: the title is missing.
        VanityItemUnlockCondition.WorldChampion when coach.TowerTitles == 0 => "mp_vanity_condition_king",
        VanityItemUnlockCondition.Gold when coach.LeagueIndex < GoldLeague => "mp_vanity_condition_gold",
        VanityItemUnlockCondition.Platinum when coach.LeagueIndex < PlatinumLeague => "mp_vanity_condition_platinum",
        _ => null,
    };
}
