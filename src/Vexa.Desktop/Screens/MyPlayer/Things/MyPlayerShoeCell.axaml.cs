using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A pair of shoes on its shelf, and below the board its name, what it does, and in the store what it costs.</summary>
public sealed partial class MyPlayerShoeCell : Button
{
    public MyPlayerShoeCell() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Button);

    public void SetItem(MyPlayerItem item)
    {
        Shoe.Shoe = item;
        ShoeName.Text = item.Name;
        Rarity.Text = GetRarityName(item);
        Rarity[!TextBlock.ForegroundProperty] = new DynamicResourceExtension($"rarity-{(int)item.Rarity}");
        Effects.Text = item.GetEffectsLabel(TranslationService.Instance);
        AutomationProperties.SetName(this, $"{item.Name}, {Rarity.Text}, {Effects.Text}");
    }

    /// <summary>Adds what the pair costs, unless he has it already.</summary>
    public void ShowOffer(MyPlayerItem item, bool hasDeal, MyFranchisePlayer player)
    {
        bool isOwned = MyPlayerEngine.GetInstance().IsOwningItem(item);
        Prices.IsVisible = true;
        Prices.Children.AddRange(isOwned ? [] : Price.ListFor(item, hasDeal, player).Select(price => new PriceTag(price)));
        NoteChip.IsVisible = isOwned || hasDeal;
        Note.Text = TranslationService.Instance.GetString(isOwned ? "my_player_items_owned" : "my_player_items_buy_daily_deal");
    }

    public static string GetRarityName(MyPlayerItem item) => TranslationService.Instance.GetStringArray("my_player_item_rarities")[(int)item.Rarity];
}
