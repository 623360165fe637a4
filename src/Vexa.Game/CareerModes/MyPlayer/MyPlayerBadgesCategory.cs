namespace Vexa.Game.CareerModes;

/// <summary>Badges that belong together; whoever has them all is paid for it.</summary>
public sealed class MyPlayerBadgesCategory
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public List<MyPlayerBadge> ListBadges { get; init; } = [];
    public int RewardFranchisePoints { get; init; }

    public bool HasAllBadgesUnlocked(MyFranchisePlayer player) => ListBadges.TrueForAll(badge => player.IsBadgeUnlocked(badge.Id));
}
