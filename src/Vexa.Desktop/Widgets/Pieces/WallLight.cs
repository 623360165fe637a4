using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Widgets;

/// <summary>Lights a wall in the coach's colour when that is nearly black, or dark things before it would not be seen.</summary>
public sealed class WallLight : Border
{
    /// <summary>From this contrast to white on, a team's colour is nearly black.</summary>
    private const double ContrastOfBlack = 13;

    private static readonly ImmutableSolidColorBrush Light = new(Color.FromArgb(0x30, 0xFF, 0xFF, 0xFF));

    public WallLight() => (Background, IsHitTestVisible) = (Light, false);

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        IsVisible = CoachedTeam.Find() is { } team && AccentColors.Contrast(Colors.White, TeamUiUtils.GetTeamColor(team)) > ContrastOfBlack;
    }
}
