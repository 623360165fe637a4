using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>The colours in which two teams meet. When they look alike, the visitor comes in his second one.</summary>
internal static class MatchColors
{
    private const double LeastHueDistance = 25;
    private const double LeastLightnessDistance = 0.3;
    private const double GreySaturation = 0.2;

    /// <summary>For visitors who have nothing else to wear.</summary>
    private static readonly Color[] Spares = [Color.FromRgb(0xC9, 0x4A, 0x2A), Color.FromRgb(0x2F, 0x66, 0xA8)];

    public static Color OfVisitor(SportsTeam homeTeam, SportsTeam visitorTeam)
    {
        HslColor home = GetShade(TeamUiUtils.GetTeamColor(homeTeam));
        Color[] wardrobe = [TeamUiUtils.GetTeamColor(visitorTeam), TeamUiUtils.GetJersey(visitorTeam).Accent, .. Spares];
        return wardrobe.First(color => !AreAlike(GetShade(color), home));
    }

    /// <summary>What bars, lines and shots make of a colour: a navy and a blue become the same there.</summary>
    private static HslColor GetShade(Color team) => AccentColors.Of(team, isDark: true).Mark.ToHsl();

    private static bool AreAlike(HslColor one, HslColor other)
    {
        bool isOneGrey = one.S < GreySaturation;
        bool isOtherGrey = other.S < GreySaturation;
        double hueDistance = Math.Abs(one.H - other.H);
        return isOneGrey == isOtherGrey
            && (isOneGrey || Math.Min(hueDistance, 360 - hueDistance) < LeastHueDistance)
            && Math.Abs(one.L - other.L) < LeastLightnessDistance;
    }
}
