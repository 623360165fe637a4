using Avalonia.Media;
using Vexa.Desktop.Art;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The colours in which two teams meet. When they look alike, the visitor comes in his second one.</summary>
internal static class MatchColors
{
    private const double LeastDistance = 110;

    /// <summary>For visitors who have nothing else to wear.</summary>
    private static readonly Color[] Spares = [Color.FromRgb(0xC9, 0x4A, 0x2A), Color.FromRgb(0x2F, 0x66, 0xA8)];

    public static Color OfVisitor(SportsTeam homeTeam, SportsTeam visitorTeam)
    {
        Color home = TeamUiUtils.GetTeamColor(homeTeam);
        JerseyPicture jersey = TeamUiUtils.GetJersey(visitorTeam);
        Color[] wardrobe = [TeamUiUtils.GetTeamColor(visitorTeam), jersey.Accent, .. Spares];
        return wardrobe.First(color => GetDistance(color, home) >= LeastDistance);
    }

    private static double GetDistance(Color one, Color other) =>
        Math.Sqrt(Square(one.R - other.R) + Square(one.G - other.G) + Square(one.B - other.B));

    private static double Square(int value) => value * value;
}
