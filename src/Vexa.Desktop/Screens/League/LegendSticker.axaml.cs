using Avalonia.Controls;

namespace Vexa.Desktop.Screens.League;

/// <summary>A legend in the album, or the place that waits for him.</summary>
public sealed partial class LegendSticker : GameControl
{
    public LegendSticker()
        : this(null)
    {
    }

    public LegendSticker(BasketballPlayer? legend)
    {
        InitializeComponent();
        Place.IsVisible = legend is null;
        Picture.IsVisible = legend is not null;
        ToolTip.SetTip(this, legend is null ? GetString("legends_unknown") : $"{legend.FirstName} {legend.Name}".Trim());
        if (legend is not null)
        {
            LegendName.Text = legend.Name;
            Face.Source = TeamUiUtils.GetPortrait(legend, CoachedTeam.Find());
        }
    }
}
