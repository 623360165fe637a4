using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>Shows an <see cref="AchievementRow"/>. With the class large there is room for how rare it is.</summary>
public sealed partial class AchievementCell : GameControl
{
    public AchievementCell() => InitializeComponent();

    protected override void OnDataContextChanged(EventArgs e)
    {
        base.OnDataContextChanged(e);
        if (DataContext is AchievementRow row)
        {
            Rarity.IsVisible = Classes.Contains("large");
            Rarity.Text = GetStringArray("achievements_rarities")[row.Rarity];
            Rarity.Bind(TextBlock.ForegroundProperty, Rarity.GetResourceObservable($"rarity-{row.Rarity}"));
        }
    }
}
