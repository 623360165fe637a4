/*
 * Draws one dungeon item as a button: picture, name, effect, rarity and an optional note. The
 * constructor builds everything from the item, and PictureHeight can change the picture's height
 * while the object is being initialised. What a click does is left to whoever creates the cell.
 */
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
    /// <summary>
    /// Public because the popups work out their own width from it.
    /// </summary>
    public const double CellWidth = 176;

    private const double UsualPictureHeight = 74;

    private readonly PictureView picture;

    /// <param name="item">A pair of shoes or anything else.</param>
    /// <param name="note">Its price, for example; nothing when there is nothing to say.</param>
    public DungeonItemBonusCell(DungeonItem item, string? note = null)
    {
        Name = "Item" + item.Id;
        Classes.Add("thing");
        (Width, Padding) = (CellWidth, new Thickness(10));
        (HorizontalContentAlignment, VerticalContentAlignment) = (HorizontalAlignment.Stretch, VerticalAlignment.Stretch);
        picture = new PictureView { Source = DungeonThings.GetPicture(item), Height = UsualPictureHeight, HorizontalAlignment = HorizontalAlignment.Center };
        string effect = item.GetEffectsLabel(TranslationService.Instance);
        TextBlock rarity = new() { Classes = { "caption", "strong" }, Text = DungeonThings.GetRarityName(item) };
        // Bound by key, so that the colour follows the theme while the cell is on the screen.
        rarity[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(DungeonThings.GetRarityColor(item));
        // In the last row the note stands before the rarity, because a DockPanel gives the space
        // that is left to its last child.
        Content = new StackPanel
        {
            Children =
            {
                new Border { Classes = { "stand" }, Child = picture },
                new Border
                {
                    Classes = { "words" },
                    Child = new StackPanel
                    {
                        Spacing = 2,
                        Margin = new Thickness(0, 6, 0, 0),
                        Children =
                        {
                            new NameText { Text = item.Name, FontWeight = FontWeight.Bold },
                            new TextBlock { Classes = { "body", "small" }, Text = effect, TextWrapping = TextWrapping.Wrap },
                            new DockPanel
                            {
                                Children = { new TextBlock { Classes = { "caption" }, Text = note, [DockPanel.DockProperty] = Dock.Right }, rarity },
                            },
                        },
                    },
                },
            },
        };
        // Empty parts are left out, so a cell without a note does not end in a stray comma when it
        // is read aloud.
        AutomationProperties.SetName(this, string.Join(", ", new[] { item.Name, effect, rarity.Text, note }.Where(part => !string.IsNullOrEmpty(part))));
        ToolTip.SetTip(this, item.Description);
    }

    /// <summary>Not a number lets the picture fill its stand.</summary>
    public double PictureHeight
    {
        // Initialisers run after the constructor, so the picture already exists here and the usual
        // height is replaced.
        init => picture.Height = value;
    }

    /// <summary>
    /// Makes the cell take the styles and the template of a Button; otherwise Avalonia would look
    /// for those of this very type.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
