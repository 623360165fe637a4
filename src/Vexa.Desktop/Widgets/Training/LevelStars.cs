/*
 * Draws a level as a row of star icons, which is rebuilt whenever the level changes. The same step
 * renews the name that screen readers get.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A level of training as stars, out of five; a sixth one shows only when it is earned.</summary>
public sealed class LevelStars : StackPanel
{
    /// <summary>
    /// Starts at -1 so that setting 0 counts as a change and draws five unearned stars; with 0 as
    /// the default, the row would stay empty.
    /// </summary>
    public static readonly StyledProperty<int> LevelProperty = AvaloniaProperty.Register<LevelStars, int>(nameof(Level), -1);

    private const int Count = 5;

    public LevelStars()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 2;
    }

    public int Level
    {
        get => GetValue(LevelProperty);
        set => SetValue(LevelProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == LevelProperty)
        {
            Children.Clear();
            // Level 3 gives five stars, three of them earned, and the name 3/5; level 6 gives six
            // and 6/6.
            for (int star = 0; star < Math.Max(Level, Count); star++)
            {
                Icon icon = new() { Kind = MaterialIconKind.Star, Classes = { "level-star" } };
                icon.Classes.Set("earned", star < Level);
                Children.Add(icon);
            }

            Avalonia.Automation.AutomationProperties.SetName(this, $"{Level}/{Math.Max(Level, Count)}");
        }
    }
}
