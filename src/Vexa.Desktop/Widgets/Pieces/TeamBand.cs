using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A band in a team's colour with its emblem, large behind the content and small beside it.</summary>
public sealed class TeamBand : ContentControl
{
    public static readonly StyledProperty<Picture?> EmblemProperty = AvaloniaProperty.Register<TeamBand, Picture?>(nameof(Emblem));

    public Picture? Emblem
    {
        get => GetValue(EmblemProperty);
        set => SetValue(EmblemProperty, value);
    }

    public void SetTeam(SportsTeam team) => Show(TeamUiUtils.GetTeamLogo(team), team.Color);

    public void SetTeam(MinorTeam team) => Show(TeamUiUtils.GetTeamLogo(team.Logo, team.Color), team.Color);

    private void Show(Picture? emblem, string color)
    {
        Emblem = emblem;
        Look.SetTeamColor(this, TeamUiUtils.ParseColor(color));
    }
}
