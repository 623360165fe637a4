using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Chooses what the columns of a list of players show. The player's choice holds from now on in every list.</summary>
public sealed class StatsDisplayBox : ComboBox
{
    private bool isShowing;

    public StatsDisplayBox()
    {
        ItemsSource = TranslationService.Instance.GetStringArray("lineup_stats_choices");
        SelectedIndex = 0;
        SelectionChanged += (_, _) => OnSelectionChanged();
    }

    /// <summary>The player has chosen something else.</summary>
    public event Action? Chosen;

    public static StatsDisplay Favorite => (StatsDisplay)(DataContainer.Instance.GetPlayer()?.FavoriteStatsDisplay ?? 0);

    public StatsDisplay Display
    {
        get => (StatsDisplay)Math.Max(0, SelectedIndex);
        set
        {
            isShowing = true;
            SelectedIndex = (int)value;
            isShowing = false;
        }
    }

    protected override Type StyleKeyOverride => typeof(ComboBox);

    private void OnSelectionChanged()
    {
        if (!isShowing && SelectedIndex >= 0 && DataContainer.Instance.GetPlayer() is { } profile)
        {
            profile.FavoriteStatsDisplay = SelectedIndex;
            DataContainer.Instance.SavePlayer();
            Chosen?.Invoke();
        }
    }
}
