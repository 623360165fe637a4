using Avalonia.Media;

namespace Vexa.Desktop.Arena;

/// <summary>What the arena shows of the team that plays at home.</summary>
/// <param name="Second">The colour beside the team's own.</param>
public sealed record ArenaDress(string City, string Name, string Stadium, Color First, Color Second, Picture Logo)
{
    /// <summary>The game's own, while there is no team.</summary>
    public static ArenaDress House { get; } = new("", "Vexa", "", Look.HouseColor, Colors.White, TeamUiUtils.GetTeamLogo("Vexa"));

    public string Team => $"{City} {Name}".Trim();

    public static ArenaDress Of(SportsTeam team, string stadium)
    {
        Picture logo = TeamUiUtils.GetTeamLogo(team);
        return new ArenaDress(
            team.City, team.Name, stadium, TeamUiUtils.GetTeamColor(team), logo is EmblemPicture emblem ? emblem.Design.Second : Colors.White, logo);
    }
}
