/*
 * Shows one dungeon reward as a popup: a picture, a line that names it and, for shoes or an item,
 * their effects. The constructor builds all of it from the reward, and Show gives the task to wait
 * on. Describe is static and needs no popup, so the same wording can be used elsewhere.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using RewardType = Vexa.Game.Online.DungeonReward.RewardType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What a room has brought. It is awaited until the player has seen it.</summary>
public sealed class DungeonRewardPopup : QuestionPopup<bool>
{
    private const double PictureHeight = 120;

    public DungeonRewardPopup(DungeonReward reward)
        : base(false)
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        // Items are searched first, then shoes. When neither knows the id, null stays, and then
        // the picture follows from the reward's type and the line of effects is hidden.
        DungeonItem? item = engine.GetItemById(reward.RewardItemId) ?? engine.GetShoeById(reward.RewardItemId);
        Title = GetString("mp_dungeon_found");
        Content = new StackPanel
        {
            Spacing = 10,
            Children =
            {
                new PictureView { Source = item is null ? Picture.Find(GetScene(reward.Type)) : DungeonThings.GetPicture(item), Height = PictureHeight, HorizontalAlignment = HorizontalAlignment.Center },
                new TextBlock { Classes = { "title" }, Text = Describe(reward), TextAlignment = Avalonia.Media.TextAlignment.Center, TextWrapping = Avalonia.Media.TextWrapping.Wrap },
                new TextBlock { Classes = { "body", "second" }, Text = item?.GetEffectsLabel(TranslationService.Instance), TextAlignment = Avalonia.Media.TextAlignment.Center, IsVisible = item is not null },
            },
        };
        AddButton(GetString("mp_dungeon_take"), isMain: true);
    }

    /// <summary>
    /// Hides the inherited Show and gives a plain Task, so the caller can wait for the end but gets
    /// no bool from it.
    /// </summary>
    public new Task Show() => Ask();

    /// <summary>In a few words.</summary>
    public static string Describe(DungeonReward reward)
    {
        (TranslationService words, DungeonEngine engine) = (TranslationService.Instance, DungeonEngine.GetInstance());
        // Only the arms for coins, points and life use this figure; things are described by their
        // name, or by an empty text when the engine doesn't find the id.
        string amount = Figures.Grouped(reward.RewardIntValue);
        return reward.Type switch
        {
            RewardType.Item => engine.GetItemById(reward.RewardItemId)?.Name ?? "",
            RewardType.Shoes => engine.GetShoeById(reward.RewardItemId)?.Name ?? "",
            RewardType.SoftCurrency => words.GetString("mp_dungeon_found_coins", amount),
            RewardType.TrainingPoints => words.GetString("mp_dungeon_found_points", amount),
            _ => words.GetString("mp_dungeon_found_life", amount),
        };
    }

    /// <summary>
    /// Asked only when no item was found. An Item whose id is unknown therefore ends at the last
    /// arm and is drawn as a gift.
    /// </summary>
    private static string GetScene(RewardType type) => type switch
    {
        RewardType.TrainingPoints => "item.weights",
        RewardType.SoftCurrency => "item.till",
        RewardType.Shoes => "gear.shoe",
        RewardType.Ally => "cave.friend",
        RewardType.Life or RewardType.Resurrection => "cave.flame",
        _ => "item.gift",
    };
}
