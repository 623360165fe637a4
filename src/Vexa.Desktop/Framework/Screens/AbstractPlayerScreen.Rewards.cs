using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>Rewards from the hosted backend. An item is used up only when it is known what it gives.</summary>
public abstract partial class AbstractPlayerScreen
{
    private ItemInstance? gift;

    /// <summary>Shows where a gift lies, if one waits that this career can take.</summary>
    protected async Task OfferGift(Control place)
    {
        gift = await LoadGift();
        place.IsVisible = gift is not null;
    }

    /// <summary>Takes the gift that lies there. If another one waits, it comes next.</summary>
    protected async Task TakeGift(Control place)
    {
        place.IsVisible = false;
        if (gift is { } item)
        {
            gift = null;
            await CollectItem(item);
            await OfferGift(place);
        }
    }

    /// <summary>The first gift in the player's account that this career can take; the others wait for one that can. Nothing when there is none.</summary>
    private static async Task<ItemInstance?> LoadGift()
    {
        string[] classes = Career.Mode.LeadsTeam ? [BackendAccount.ItemClassTraining, BackendAccount.ItemClassPlayer] : [BackendAccount.ItemClassFranchisePoints];
        await BackendAccount.Instance.LoadItemDefinitions();
        return (await BackendAccount.Instance.LoadPlayerItems())?.FirstOrDefault(item => classes.Contains(item.ItemClass));
    }

    /// <summary>Takes a gift that was offered, and tells what it has brought.</summary>
    private Task CollectItem(ItemInstance item) => (BackendAccount.Instance.GetItemById(item.ItemId), item.ItemClass) switch
    {
        ({ } definition, BackendAccount.ItemClassTraining) => AddTrainingPointsFromGift(definition, item),
        ({ } definition, BackendAccount.ItemClassPlayer) => AddLegendaryPlayerFromGift(definition, item),
        ({ } definition, BackendAccount.ItemClassFranchisePoints) => AddFranchisePointsFromGift(definition, item),
        _ => Task.CompletedTask,
    };

    public Task AddTrainingPointsFromGift(CatalogItem itemDefinition, ItemInstance item)
    {
        int points = ItemContents.Of(itemDefinition).WholePoints;
        return Take(new GiftRequest { ItemInstanceId = item.ItemInstanceId, ItemId = item.ItemId, TrainingPoints = points }, isWhole: points > 0);
    }

    public Task AddFranchisePointsFromGift(CatalogItem itemDefinition, ItemInstance item)
    {
        int points = ItemContents.Of(itemDefinition).WholePoints;
        return Career.Mode.LeadsTeam ? Task.CompletedTask : Take(new GiftRequest { ItemInstanceId = item.ItemInstanceId, ItemId = item.ItemId, FranchisePoints = points }, isWhole: points > 0);
    }

    /// <summary>The legend that the item names, or a random one.</summary>
    public Task AddLegendaryPlayerFromGift(CatalogItem itemDefinition, ItemInstance item)
    {
        ItemContents reward = ItemContents.Of(itemDefinition);
        GiftRequest gift = new() { ItemInstanceId = item.ItemInstanceId, ItemId = item.ItemId };
        if (string.IsNullOrEmpty(reward.PlayerId) && !string.IsNullOrEmpty(reward.EventPlayerId))
        {
            gift.EventPlayerId = EventPlayers.Find(reward.EventPlayerId)?.EventId;
        }
        else
        {
            gift.LegendId = GiftRequest.FindLegend(itemDefinition.CustomData is null ? null : reward.PlayerId ?? "")?.UniqueId;
        }

        return Take(gift, isWhole: (gift.EventPlayerId ?? gift.LegendId) is not null);
    }

    /// <summary>Tells what has come late, because the game had ended in between.</summary>
    protected void TellDelivery(ServerRequest request)
    {
        if (request is GiftRequest gift)
        {
            TellGift(gift);
        }
        else if (request is EventPlayerRequest { NewPlayerId: { } newPlayerId })
        {
            Welcome(newPlayerId);
        }
    }

    /// <summary>Tells what a gift has brought.</summary>
    protected void TellGift(GiftRequest gift)
    {
        if (gift.NewPlayerId is { } newPlayerId)
        {
            Welcome(newPlayerId);
        }
        else
        {
            Toast(GetString(FindReason(gift), Math.Max(gift.TrainingPoints, gift.FranchisePoints)));
        }
    }

    /// <summary>What was won days ago says for what it is. Gifts of several sizes have a number behind their name.</summary>
    private static string FindReason(GiftRequest gift) => gift.ItemId switch
    {
        { } id when id.StartsWith("training_event", StringComparison.Ordinal) => "gift_of_event",
        { } id when id.StartsWith("training_rope", StringComparison.Ordinal) => "gift_of_rope",
        { } id when id.StartsWith("training_ride", StringComparison.Ordinal) => "gift_of_ride",
        { } id when id.StartsWith("franchise_points_rope", StringComparison.Ordinal) => "gift_of_rope_player",
        _ => gift.TrainingPoints > 0 ? "leaderboards_get_reward_training" : "leaderboards_get_reward_fp",
    };

    private async Task Take(GiftRequest gift, bool isWhole)
    {
        bool? isTaken = null;
        if (isWhole && Season is not null && CoachTeam is not null)
        {
            await BusyOverlay.Instance.Run(GetString("busy_working"), async _ => isTaken = await ServerRequests.Send(gift));
        }

        if (isTaken == true)
        {
            TellGift(gift);
        }
        else
        {
            ToastWithTranslation("leaderboards_get_reward_error");
        }
    }

    protected void Welcome(string newPlayerId) => NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs(newPlayerId));
}
