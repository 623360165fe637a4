namespace Vexa.Game.Core;

/// <summary>The legends and logos that the coach owns, and the legends that the shop offers him next.</summary>
public partial class PlayerProfile
{
    public const int IapLegendsQueueSize = 10;

    /// <summary>Unique ids; a legend signed twice stands twice.</summary>
    public List<string> ListLegendaryPlayersCollected { get; set; } = [];

    /// <summary>Names of the teams whose logos are unlocked.</summary>
    public List<string> ListUnlockedLogos { get; set; } = [];

    /// <summary>Unique ids, the next one to be delivered first.</summary>
    public List<string> ListIapLegendsQueue = [];

    /// <summary>-1 before the first queue.</summary>
    public double LastIapQueueResetTsMs = -1;

    public void AddCollectedLegend(string uniqueId) => (ListLegendaryPlayersCollected ??= []).Add(uniqueId);

    public bool HasUnlockedLogo(TeamName teamName) => ListUnlockedLogos?.Contains(teamName.Name) == true;

    public void UnlockLogo(TeamName teamName)
    {
        ListUnlockedLogos ??= [];
        if (!ListUnlockedLogos.Contains(teamName.Name))
        {
            ListUnlockedLogos.Add(teamName.Name);
        }
    }

    /// <summary>Buys a logo with the team's training points; nothing happens when the coach has it already or can't pay.</summary>
    public void BuyLogo(SportsTeam team, TeamName logo)
    {
        if (!HasUnlockedLogo(logo))
        {
            ClubPurse.Pay(team, logo.LogoPrice, "Logos", () =>
            {
                UnlockLogo(logo);
                DataContainer.Instance.SavePlayer();
            });
        }
    }

    /// <summary>The shop's next legends, drawn anew each day, and stored with the draw. When the league knows fewer legends than the queue has places, it is shorter.</summary>
    public List<string> GetListIapLegendsQueue(List<BasketballPlayer> listLegends)
    {
        List<string> legendIds = GetLegendIds(listLegends);
        ListIapLegendsQueue ??= [];
        if (TimeUtils.HasPassed(TimeUtils.DayMilliseconds, since: LastIapQueueResetTsMs))
        {
            ListIapLegendsQueue = [];
            LastIapQueueResetTsMs = TimeUtils.GetCurrentTimestamp();
        }

        ListIapLegendsQueue.RemoveAll(id => !legendIds.Contains(id));
        FillLegendsQueue(legendIds);
        return ListIapLegendsQueue;
    }

    /// <summary>The queue's first legend was delivered: the others move up, and a new one joins them.</summary>
    public void OnLegendBought(List<BasketballPlayer> listLegends)
    {
        ListIapLegendsQueue ??= [];
        if (ListIapLegendsQueue.Count > 0)
        {
            ListIapLegendsQueue.RemoveAt(0);
        }

        FillLegendsQueue(GetLegendIds(listLegends));
    }

    private static List<string> GetLegendIds(List<BasketballPlayer> listLegends) =>
        [.. listLegends.Select(legend => legend.UniqueId).OfType<string>().Where(id => id.Length > 0).Distinct()];

    private void FillLegendsQueue(List<string> legendIds)
    {
        int known = ListIapLegendsQueue.Count;
        legendIds.RemoveAll(ListIapLegendsQueue.Contains);
        while (ListIapLegendsQueue.Count < IapLegendsQueueSize && legendIds.Sample() is { } drawn)
        {
            legendIds.Remove(drawn);
            ListIapLegendsQueue.Add(drawn);
        }

        if (ListIapLegendsQueue.Count > known)
        {
            DataContainer.Instance.SavePlayer();
        }
    }
}
