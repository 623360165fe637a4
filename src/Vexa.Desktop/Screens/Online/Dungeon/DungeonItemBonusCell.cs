using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Something from a dungeon with what it does, and below it what it costs or for whom it is.</summary>
public sealed class DungeonItemBonusCell : Button
{
    public const double CellWidth = 176;

    private const double PictureHeight = 74;

    /// <param name="item">A pair of shoes or anything else.</param>
    /// <param name="note">Its price, for example; nothing when there is nothing to say.</param>
    public DungeonItemBonusCell(DungeonItem item, string? note = null)
    {
        Name = "Item" + item.Id;
        Classes.Add("thing");
        (Width, Padding) = (CellWidth, new Thickness(10));
        (HorizontalContentAlignment, VerticalContentAlignment) = (HorizontalAlignment.Stretch, VerticalAlignment.Stretch);
        string effect = item.GetEffectsLabel(TranslationService.Instance);
        TextBlock rarity = new() { Classes = { "caption", "strong" }, Text = DungeonThings.GetRarityName(item) };
        rarity[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(DungeonThings.GetRarityColor(item));
        Content = new StackPanel
        {
            Spacing = 2,
            Children =
            {
                new PictureView { Source = DungeonThings.GetPicture(item), Height = PictureHeight, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 0, 0, 6) },
                new NameText { Text = item.Name, FontWeight = FontWeight.Bold },
                new TextBlock { Classes = { "body", "small" }, Text = effect, TextWrapping = TextWrapping.Wrap },
                new DockPanel
                {
                    Children = { new TextBlock { Classes = { "caption" }, Text = note, [DockPanel.DockProperty] = Dock.Right }, rarity },
                },
            },
        };
        AutomationProperties.SetName(this, string.Join(", ", new[] { item.Name, effect, rarity.Text, note }.Where(part => !string.IsNullOrEmpty(part))));
        ToolTip.SetTip(this, item.Description);
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
