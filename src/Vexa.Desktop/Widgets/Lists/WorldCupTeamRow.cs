using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A team that can be taken to a cup.</summary>
/// <param name="Origin">The continent or the university that it plays for.</param>
public sealed record WorldCupTeamRow(string Origin, string Name, Picture? Emblem, Color Color) : ListRow<WorldCupTeamCell>
{
    public static WorldCupTeamRow Of(SportsTeam team, Continent continent) =>
        new(continent.Name, $"{team}", TeamUiUtils.GetTeamLogo(team), TeamUiUtils.GetTeamColor(team));

    public static WorldCupTeamRow Of(SportsTeam team, UniversityData university, UniversityMetadata metadata) => new(
        string.IsNullOrEmpty(university.OverrideName) ? metadata.Name : university.OverrideName,
        TranslationService.Instance.GetString("coaching_coach_formatter", university.CoachName),
        TeamUiUtils.GetTeamLogo(team),
        TeamUiUtils.GetTeamColor(team));
}
