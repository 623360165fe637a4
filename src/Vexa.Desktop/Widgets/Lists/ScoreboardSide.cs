using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>One of the two teams of a game or series.</summary>
/// <param name="Score">Nothing before the game.</param>
public sealed record ScoreboardSide(string Name, Picture? Emblem, Color Color, int? Score)
{
    /// <summary>Stands above the nickname; a university's name says enough.</summary>
    public string City { get; init; } = "";

    public string Nickname { get; init; } = "";

    public static ScoreboardSide Of(SportsTeam team, int? score) =>
        new($"{team}", TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetTeamColor(team), score) { City = team.IsCollege() ? "" : team.City, Nickname = team.Name };
}
