/*
 * Shows one legend of the album: with portrait and name if he is collected, else as an unlit
 * picture whose tooltip keeps his name back.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.League;

/// <summary>A legend in the album, or the place that waits for him.</summary>
public sealed partial class LegendSticker : GameControl
{
    public LegendSticker() => InitializeComponent();

    public LegendSticker(BasketballPlayer legend, bool isCollected)
        : this()
    {
        Sticker.Classes.Set("free", !isCollected);
        (LegendName.Text, LegendName.IsVisible) = (legend.Name, isCollected);
        Picture portrait = TeamUiUtils.GetPortrait(legend, CoachedTeam.Find(), hasGround: isCollected);
        Face.Source = isCollected ? portrait : new UnlitPicture(portrait, 0);
        // Trim takes away the blank that an empty first name would leave in front.
        ToolTip.SetTip(this, isCollected ? $"{legend.FirstName} {legend.Name}".Trim() : GetString("legends_unknown"));
    }
}
