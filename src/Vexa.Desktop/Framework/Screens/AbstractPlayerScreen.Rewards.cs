namespace Vexa.Desktop.Framework;

/// <summary>Rewards from the hosted backend. An item is used up only when it is known what it gives.</summary>
public abstract partial class AbstractPlayerScreen
{
    public void AddTrainingPointsFromPlayfab(CatalogItem itemDefinition, ItemInstance item)
    {
        int points = Read(itemDefinition).Points.TruncateToInt();
        if (coachTeam is not { } team || points <= 0)
        {
            TellRewardError();
            return;
        }

        Consume(item, () =>
        {
            team.EarnTrainingPoints(points, "leaderboards");
            SaveSeason(true);
            Toast(GetString("leaderboards_get_reward_training", points));
        });
    }

    public void AddFranchisePointsFromPlayfab(CatalogItem itemDefinition, ItemInstance item)
    {
        int points = Read(itemDefinition).Points.TruncateToInt();
        if (season is null || Career.Mode.LeadsTeam)
        {
            return;
        }

        if (points <= 0)
        {
            TellRewardError();
            return;
        }

        Consume(item, () =>
        {
            MyPlayerEngine.GetInstance().AddTrainingPoints(points, "playfab");
            Toast(GetString("leaderboards_get_reward_fp", points));
        });
    }

    /// <summary>The legend that the item names, or a random one.</summary>
    public void AddLegendaryPlayerFromPlayfab(CatalogItem itemDefinition, ItemInstance item)
    {
        PlayfabItem reward = Read(itemDefinition);
        if (string.IsNullOrEmpty(reward.PlayerId) && !string.IsNullOrEmpty(reward.EventPlayerId))
        {
            ClaimEventPlayer(reward.EventPlayerId, item);
            return;
        }

        List<BasketballPlayer> legends = BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FREE_AGENTS_NAME];
        BasketballPlayer? legend = itemDefinition.CustomData is null ? legends.Sample() : legends.Find(player => player.uniqueId == reward.PlayerId);
        if (legend is null || season is not { } current || coachTeam is not { } team)
        {
            TellRewardError();
            return;
        }

        Consume(item, () => Welcome(Legends.Give(current, team, legend)));
    }

    public void AddEventPlayerFromPlayfab(string eventPlayerId)
    {
        if (FindEventPlayer(eventPlayerId) is { } eventPlayer && season is { } current && coachTeam is { } team)
        {
            Welcome(EventPlayers.Sign(current, team, eventPlayer));
        }
    }

    private void ClaimEventPlayer(string eventPlayerId, ItemInstance item)
    {
        if (FindEventPlayer(eventPlayerId) is null || season is null || coachTeam is null)
        {
            TellRewardError();
            return;
        }

        Consume(item, () => AddEventPlayerFromPlayfab(eventPlayerId));
    }

    private void Welcome(SportsPlayer newPlayer)
    {
        SaveSeason(true);
        NavigateToScreen("PlayerArrival", new PlayerArrivalArgs(newPlayer.id));
    }

    private async void Consume(ItemInstance item, Action grant)
    {
        if (await PlayfabService.Instance.ConsumeItem(item))
        {
            grant();
        }
        else
        {
            TellRewardError();
        }
    }

    private void TellRewardError() => ToastWithTranslation("leaderboards_get_reward_error");

    private static MpEventPlayer? FindEventPlayer(string eventPlayerId) => LiveOpsManager.GetInstance().listRemoteEventPlayers
        .SelectMany(group => group.ListPlayers)
        .FirstOrDefault(player => player.EventId == eventPlayerId);

    private static PlayfabItem Read(CatalogItem definition) =>
        (definition.CustomData is { } data ? JsonConverter.FromJson<PlayfabItem>(data) : null) ?? new PlayfabItem();
}
