using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>One subject of a report card. Its button names the price of the lesson.</summary>
public sealed partial class HighSchoolPlayerRatingCell : GameControl
{
    public HighSchoolPlayerRatingCell() => InitializeComponent();

    public event Action? TrainAsked;

    /// <param name="price">Nothing for whom nobody teaches here.</param>
    /// <param name="points">What the school can pay.</param>
    public void Show(MaterialIconKind icon, string subject, int rating, int? price, int points)
    {
        Icon.Kind = icon;
        (StatsLabel.Text, StatsRating.Text) = (subject, Figures.Whole(rating));
        StatsProgressBar.Ratio = RatioBar.GetRatio(rating, 1, HighSchoolPlayer.MaxRating);
        TrainButton.IsVisible = price is not null;
        TrainButton.IsEnabled = price > 0 && price <= points;
        TrainButton.Content = price > 0 ? Figures.Grouped(price.Value) : "";
        ToolTip.SetTip(TrainButton, price == 0 ? GetString("highschool_upgrade_none") : price > points ? GetString("highschool_upgrade_dear") : null);
        AutomationProperties.SetName(TrainButton, GetString("highschool_upgrade_hint", subject, price ?? 0));
    }

    public void FocusButton() => TrainButton.Focus();

    private void OnTrainClick(object? sender, RoutedEventArgs e) => TrainAsked?.Invoke();
}
