/*
 * Shows one place of the side bar from two values that SideBarView.Refresh sets: IsCurrent
 * switches the icon and :current, while NewsCount switches :new by way of OnPropertyChanged.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Material.Icons;

namespace Vexa.Desktop.Framework;

/// <summary>One entry of the side bar. The number of new things in its place stands in a badge.</summary>
[PseudoClasses(":current", ":new")]
public sealed class SideBarItem : Button
{
    public static readonly StyledProperty<MaterialIconKind?> CurrentIconProperty = AvaloniaProperty.Register<SideBarItem, MaterialIconKind?>(nameof(CurrentIcon));
    public static readonly StyledProperty<int> NewsCountProperty = AvaloniaProperty.Register<SideBarItem, int>(nameof(NewsCount));

    private MaterialIconKind? usualIcon;

    /// <summary>The filled icon of the place where the player is.</summary>
    public MaterialIconKind? CurrentIcon
    {
        get => GetValue(CurrentIconProperty);
        set => SetValue(CurrentIconProperty, value);
    }

    public int NewsCount
    {
        get => GetValue(NewsCountProperty);
        set => SetValue(NewsCountProperty, value);
    }

    public SideBarEntry Entry { get; set; }

    public bool IsCurrent
    {
        set
        {
            PseudoClasses.Set(":current", value);
            // Has to be read before the first SetIcon: after that the button may hold CurrentIcon,
            // and the way back to the usual icon would be lost. Without a CurrentIcon the usual
            // one stays.
            usualIcon ??= Look.GetIcon(this);
            Look.SetIcon(this, value ? CurrentIcon ?? usualIcon : usualIcon);
        }
    }

    protected override Type StyleKeyOverride => typeof(SideBarItem);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == NewsCountProperty)
        {
            // Done here and not in the setter, because a binding or style changes the property
            // without calling it. A count of 3 sets :new, 0 clears it.
            PseudoClasses.Set(":new", NewsCount > 0);
        }
    }
}
