using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>
/// Shows a drawn place or thing in the colours of a team, the coach's when none is given: <c>&lt;t:SceneView Scene="room.press" Covers="True" /&gt;</c>.
/// </summary>
public class SceneView : PictureView
{
    public static readonly StyledProperty<string?> SceneProperty = AvaloniaProperty.Register<SceneView, string?>(nameof(Scene));
    public static readonly StyledProperty<SportsTeam?> TeamProperty = AvaloniaProperty.Register<SceneView, SportsTeam?>(nameof(Team));

    /// <summary>The whole scene lies under the sky: by day, everything in it is lighter.</summary>
    public static readonly StyledProperty<bool> IsOutdoorsProperty = AvaloniaProperty.Register<SceneView, bool>(nameof(IsOutdoors));

    public SceneView() => ActualThemeVariantChanged += (_, _) => Refresh();

    public string? Scene
    {
        get => GetValue(SceneProperty);
        set => SetValue(SceneProperty, value);
    }

    public SportsTeam? Team
    {
        get => GetValue(TeamProperty);
        set => SetValue(TeamProperty, value);
    }

    public bool IsOutdoors
    {
        get => GetValue(IsOutdoorsProperty);
        set => SetValue(IsOutdoorsProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == SceneProperty || change.Property == TeamProperty || change.Property == IsOutdoorsProperty)
        {
            Refresh();
        }
    }

    private void Refresh() => Source = string.IsNullOrEmpty(Scene)
        ? null
        : ScenePicture.Of(Scene, Team ?? CoachedTeam.Find(), isDay: ActualThemeVariant == Avalonia.Styling.ThemeVariant.Light) with { IsOutdoors = IsOutdoors };
}
