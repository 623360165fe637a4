using Avalonia;
using Avalonia.Controls;
using Avalonia.Data;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Theme;

/// <summary>Properties that give any control a team's colour or an icon.</summary>
public sealed class Look : AvaloniaObject
{
    /// <summary>The accent while there is no team.</summary>
    public static readonly Color HouseColor = Color.FromRgb(0x0A, 0x8F, 0x8F);

    /// <summary>Everything inside the control takes its accent ("fill", "on", "text", "mark", "deep") from this colour.</summary>
    public static readonly AttachedProperty<Color?> TeamColorProperty =
        AvaloniaProperty.RegisterAttached<Look, Control, Color?>("TeamColor");

    /// <summary>The icon before the words of a button, field or row.</summary>
    public static readonly AttachedProperty<MaterialIconKind?> IconProperty =
        AvaloniaProperty.RegisterAttached<Look, Control, MaterialIconKind?>("Icon");

    /// <summary>The window is small: everything inside shows less and stands closer.</summary>
    public static readonly AttachedProperty<bool> IsCompactProperty =
        AvaloniaProperty.RegisterAttached<Look, Control, bool>("IsCompact", inherits: true);

    /// <summary>Hidden while the window is small. A style that did this for every control would be tried on every control.</summary>
    public static readonly AttachedProperty<bool> IsWideOnlyProperty = AvaloniaProperty.RegisterAttached<Look, Control, bool>("IsWideOnly");

    /// <summary>The panel lets a drawing through, so that its buttons need another ground.</summary>
    public static readonly AttachedProperty<bool> IsSheerProperty = AvaloniaProperty.RegisterAttached<Look, Control, bool>("IsSheer");

    /// <summary>The row is the player's own club or player.</summary>
    public static readonly AttachedProperty<bool> IsOwnProperty = AvaloniaProperty.RegisterAttached<Look, Control, bool>("IsOwn");

    /// <summary>A line follows the row: the last playoff place, the last one of a round.</summary>
    public static readonly AttachedProperty<bool> IsCutProperty = AvaloniaProperty.RegisterAttached<Look, Control, bool>("IsCut");

    static Look()
    {
        TeamColorProperty.Changed.AddClassHandler<Control, Color?>(static (control, change) => SetAccent(control.Resources, change.NewValue.Value));
        IsSheerProperty.Changed.AddClassHandler<Control, bool>(static (control, change) => SetSheer(control.Resources.MergedDictionaries, change.NewValue.Value));
        IsWideOnlyProperty.Changed.AddClassHandler<Control, bool>(static (control, _) =>
            control.Bind(Visual.IsVisibleProperty, control.GetObservable(IsCompactProperty, isCompact => !isCompact || !GetIsWideOnly(control)), BindingPriority.Style));
    }

    private Look()
    {
    }

    public static Color? GetTeamColor(Control control) => control.GetValue(TeamColorProperty);

    public static void SetTeamColor(Control control, Color? value) => control.SetValue(TeamColorProperty, value);

    public static MaterialIconKind? GetIcon(Control control) => control.GetValue(IconProperty);

    public static void SetIcon(Control control, MaterialIconKind? value) => control.SetValue(IconProperty, value);

    public static bool GetIsCompact(Control control) => control.GetValue(IsCompactProperty);

    public static void SetIsCompact(Control control, bool value) => control.SetValue(IsCompactProperty, value);

    public static bool GetIsWideOnly(Control control) => control.GetValue(IsWideOnlyProperty);

    public static void SetIsWideOnly(Control control, bool value) => control.SetValue(IsWideOnlyProperty, value);

    public static bool GetIsSheer(Control control) => control.GetValue(IsSheerProperty);

    public static void SetIsSheer(Control control, bool value) => control.SetValue(IsSheerProperty, value);

    public static bool GetIsOwn(Control control) => control.GetValue(IsOwnProperty);

    public static void SetIsOwn(Control control, bool value) => control.SetValue(IsOwnProperty, value);

    public static bool GetIsCut(Control control) => control.GetValue(IsCutProperty);

    public static void SetIsCut(Control control, bool value) => control.SetValue(IsCutProperty, value);

    /// <summary>A colour of the theme, by its name, as it is now where the control stands: for what is drawn in code.</summary>
    public static IBrush? FindBrush(Control control, string name) =>
        control.TryFindResource(name, control.ActualThemeVariant, out object? brush) ? brush as IBrush : null;

    /// <summary>Gives the whole interface the accent of the coach's team.</summary>
    public static void SetTeamColor(Application application, Color team) => SetAccent(application.Resources, team);

    private static void SetAccent(IResourceDictionary resources, Color? team)
    {
        foreach (AccentResources former in resources.MergedDictionaries.OfType<AccentResources>().ToArray())
        {
            resources.MergedDictionaries.Remove(former);
        }

        if (team is { } color)
        {
            resources.MergedDictionaries.Add(new AccentResources(color));
        }
    }

    private static void SetSheer(IList<IResourceProvider> dictionaries, bool isSheer)
    {
        if (isSheer)
        {
            dictionaries.Add(new SheerResources());
        }
        else if (dictionaries.OfType<SheerResources>().FirstOrDefault() is { } former)
        {
            dictionaries.Remove(former);
        }
    }
}
