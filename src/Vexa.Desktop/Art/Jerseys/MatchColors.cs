using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>
/// The colours in which two teams meet. The coach's team always wears its own, and among others the home team; when the other one looks alike,
/// it comes in its second one.
/// </summary>
internal static class MatchColors
{
    /// <summary>Nearer than this, small dots of two colours are taken for one another.</summary>
    private const double LeastDistance = 110;

    /// <summary>For a team that has nothing else to wear.</summary>
    private static readonly Color[] Spares = [Color.FromRgb(0xC9, 0x4A, 0x2A), Color.FromRgb(0x2F, 0x66, 0xA8)];

    public static (Color Home, Color Visitor) Of(SportsTeam homeTeam, SportsTeam visitorTeam) =>
        visitorTeam.Id == DataContainer.Instance.GetPlayerTeamId()
            ? (OfOther(visitorTeam, homeTeam), TeamUiUtils.GetTeamColor(visitorTeam))
            : (TeamUiUtils.GetTeamColor(homeTeam), OfOther(homeTeam, visitorTeam));

    /// <summary>What a team wears beside one that keeps its colour.</summary>
    public static Color OfOther(SportsTeam keeper, SportsTeam other)
    {
        Color kept = GetShade(TeamUiUtils.GetTeamColor(keeper));
        Color[] wardrobe = [TeamUiUtils.GetTeamColor(other), TeamUiUtils.GetJersey(other).Accent, .. Spares];
        return wardrobe.First(color => GetDistance(GetShade(color), kept) >= LeastDistance);
    }

    /// <summary>A team's jersey for one match, with its city on the chest.</summary>
    /// <param name="team">Who wears it.</param>
    /// <param name="color">In which it plays today.</param>
    public static JerseyPicture Dress(SportsTeam team, Color color)
    {
        JerseyPicture usual = TeamUiUtils.GetJersey(team) with { Word = team.City.Length > 0 ? team.City : team.Name };
        return color == TeamUiUtils.GetTeamColor(team) ? usual : usual with { Base = color, Accent = usual.Base };
    }

    /// <summary>What bars, lines and shots make of a colour: a navy and a blue become the same there.</summary>
    private static Color GetShade(Color team) => AccentColors.Of(team, isDark: true).Mark;

    /// <summary>How different two colours look, from 0 to 765: the eye is best at green, and better at red the redder they are.</summary>
    private static double GetDistance(Color one, Color other)
    {
        double red = (one.R + other.R) / 512.0;
        return Math.Sqrt(
            (2 + red) * Math.Pow(one.R - other.R, 2)
            + 4 * Math.Pow(one.G - other.G, 2)
            + (3 - red) * Math.Pow(one.B - other.B, 2));
    }
}
