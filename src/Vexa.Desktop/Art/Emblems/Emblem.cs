/*
 * Keeps the picture of its base class in step with Team. The work is done in OnPropertyChanged,
 * not in the setter, because bindings and styles change the property without calling the setter.
 */
using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>Shows a team's logo.</summary>
public sealed class Emblem : PictureView
{
    public static readonly StyledProperty<SportsTeam?> TeamProperty = AvaloniaProperty.Register<Emblem, SportsTeam?>(nameof(Team));

    public SportsTeam? Team
    {
        get => GetValue(TeamProperty);
        set => SetValue(TeamProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == TeamProperty)
        {
            Source = Team is { } team ? TeamUiUtils.GetTeamLogo(team) : null;
        }
    }
}
