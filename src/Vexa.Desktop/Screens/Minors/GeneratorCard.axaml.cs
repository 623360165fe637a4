/*
 * Shows one revenue type of the minor team and lets the user build its next generator. The owner
 * sets RevenueType and calls UpdateUi, which fills the card from the team's current figures. A
 * click builds through MinorTeamOffice and then raises Built; the card does not refresh itself, so
 * the owner has to answer Built with another UpdateUi.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using static Vexa.Game.CareerModes.MinorTeam;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>One kind of generator: what it has brought, what each win adds, and the next one for sale.</summary>
public sealed partial class GeneratorCard : GameControl
{
    /// <summary>
    /// Until a type is set the value is -1, which GetScene and the label treat like training.
    /// </summary>
    public static readonly StyledProperty<int> RevenueTypeProperty = AvaloniaProperty.Register<GeneratorCard, int>(nameof(RevenueType), -1);

    private static readonly TimeSpan GrowthTime = TimeSpan.FromSeconds(0.5);

    public GeneratorCard() => InitializeComponent();

    /// <summary>One more was built.</summary>
    public event Action? Built;

    /// <summary>One of the minor team's revenue types.</summary>
    public int RevenueType
    {
        get => GetValue(RevenueTypeProperty);
        set => SetValue(RevenueTypeProperty, value);
    }

    /// <summary>
    /// GeneratorShelf draws with the same scene names, so a change here alters both.
    /// </summary>
    public static string GetScene(int revenueType) => revenueType switch
    {
        RevenueTypeFans => "gen.fans",
        RevenueTypeMoney => "item.till",
        _ => "item.weights",
    };

    public void UpdateUi(BasketballMinorTeam minorTeam, BasketballTeam coachTeam)
    {
        OwnedGenerator owned = minorTeam.GetGeneratorForRevenueType(DataContainer.Instance.GetIdleGeneratorsData(), RevenueType);
        bool isTraining = RevenueType == RevenueTypeTraining;
        // Training is paid for with money, the other types with fans, even the one that brings
        // money.
        double purse = isTraining ? minorTeam.Money : minorTeam.Fans;
        Thing.Scene = GetScene(RevenueType);
        Kind.Text = GetString(RevenueType switch
        {
            RevenueTypeFans => "training_fans",
            RevenueTypeMoney => "training_money",
            _ => "training_training_points",
        });
        Level.Text = owned.IsComplete ? GetString("training_level_max") : GetString("training_level", owned.Count);
        // Never rounded up: a price that seems to be reached must be.
        Amount.Text = isTraining ? Figures.Grouped(coachTeam.TrainingPoints) : GetString("training_amount", Math.Floor(RevenueType == RevenueTypeFans ? minorTeam.Fans : minorTeam.Money));
        Revenue.Text = GetString("training_revenue", owned.Revenue);
        BuildButton.IsVisible = !owned.IsComplete;
        // The exact amount is compared, while the label shows it rounded down: with 99.7 fans and
        // a price of 100 the card says 99 and the button stays disabled.
        BuildButton.IsEnabled = purse >= owned.NextPrice;
        BuildButton.Content = GetString(isTraining ? "training_upgrade_with_money" : "training_upgrade_with_popularity", owned.NextPrice);
        AutomationProperties.SetName(BuildButton, GetString("label_and_text", Kind.Text, BuildButton.Content));
        // The tip explains what is lacking, and is cleared again once the purse suffices.
        ToolTip.SetTip(BuildButton, BuildButton.IsEnabled ? null : GetString(isTraining ? "training_error_money" : "training_error_fans"));
    }

    private void OnBuildClick(object? sender, RoutedEventArgs e)
    {
        // Sound, animation and Built follow only a purchase that went through, so listeners read
        // figures that already include it.
        if (MinorTeamOffice.Build(RevenueType))
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            Growth.Start(Thing, 0.6, GrowthTime);
            Built?.Invoke();
        }
    }
}
