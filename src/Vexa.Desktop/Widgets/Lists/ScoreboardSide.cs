using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>One of the two teams of a game or series.</summary>
/// <param name="Score">Nothing before the game.</param>
public sealed record ScoreboardSide(string Name, Picture? Emblem, Color Color, int? Score)
{
    public static ScoreboardSide Of(SportsTeam team, int? score) => new($"{team}", TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetTeamColor(team), score);
}
