/*
 * Draws one place for gear: with an item it shows the picture, the name and a strip in the colour
 * of its rarity, without one a plus sign and a general label. All of it is put together once in
 * the constructor, so another item needs a new button.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Something that the prodigy wears, or a place for it.</summary>
public sealed class GearButton : Button
{
    public GearButton(ProdigyEquipment? item)
    {
        (Padding, Height) = (default, 124);
        (HorizontalAlignment, HorizontalContentAlignment, VerticalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Stretch, VerticalAlignment.Stretch);
        this[!BackgroundProperty] = new DynamicResourceExtension("s2");
        string name = item?.Name ?? TranslationService.Instance.GetString("prodigy_item_equip");
        // The content is a panel, so a screen reader gets its name from here.
        AutomationProperties.SetName(this, name);
        NameText label = new() { Text = name, FontSize = 13, FontWeight = FontWeight.SemiBold, LineHeight = 16, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap, MaxLines = 2, Margin = new Thickness(8, 0, 8, 8) };
        Border rarity = new() { Height = 4 };
        DockPanel.SetDock(rarity, Dock.Bottom);
        DockPanel.SetDock(label, Dock.Bottom);
        Control picture = item is null
            ? new Icon { Kind = MaterialIconKind.Plus, Size = 28, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center }
            : new PictureView { Source = GearPicture.Of(item), Margin = new Thickness(14, 12, 14, 8), HorizontalAlignment = HorizontalAlignment.Center };
        // An empty place keeps the strip uncoloured but still 4 high, so both kinds are laid out
        // alike.
        if (item is not null)
        {
            rarity[!Border.BackgroundProperty] = new DynamicResourceExtension($"rarity-{(int)item.Rarity}");
        }

        // The order counts: the strip takes the bottom edge, the label docks above it, and the
        // last child fills what remains.
        Content = new DockPanel { Children = { rarity, label, picture } };
    }

    /// <summary>
    /// Without this the styles written for Button would not be applied to the subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
