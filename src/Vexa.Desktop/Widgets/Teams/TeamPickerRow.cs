using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A team that can be chosen, with what it has left to spend.</summary>
public sealed record TeamPickerRow(SportsTeam Team, string Name, string Money, Picture Emblem, Color Color) : ListRow<TeamPickerCell>
{
    public static TeamPickerRow Of(SportsTeam team) => new(
        team,
        $"{team}",
        TranslationService.Instance.GetString("trade_team_payroll", team.MoneyForFreeAgents),
        TeamUiUtils.GetTeamLogo(team),
        TeamUiUtils.GetTeamColor(team));
}
