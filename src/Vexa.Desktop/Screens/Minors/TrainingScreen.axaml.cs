/*
 * Builds a shelf and a card for each of three revenue types and fills them from the minor team's
 * generators. The constructor makes the controls once and keeps them in pairs; UpdateUi fills the
 * pairs on arrival and whenever a card reports that something was built. Without a minor team or a
 * coached team it leaves the controls as they are.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using static Vexa.Game.CareerModes.MinorTeam;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>What the minor team's wins are made into: fans bring money, and money brings training points for the big team.</summary>
public sealed partial class TrainingScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Shelves and cards are added in this order. The hint is the key of a text, not the text
    /// itself.
    /// </summary>
    private static readonly (int RevenueType, string Hint)[] Generators =
    [
        (RevenueTypeFans, "training_fans_hint"),
        (RevenueTypeMoney, "training_money_hint"),
        (RevenueTypeTraining, "training_training_points_hint"),
    ];

    private readonly List<(GeneratorShelf Shelf, GeneratorCard Card)> generators = [];

    public TrainingScreen()
    {
        InitializeComponent();
        foreach ((int revenueType, string hint) in Generators)
        {
            GeneratorCard card = new() { RevenueType = revenueType };
            // A build in one card refreshes all pairs, not just its own.
            card.Built += UpdateUi;
            GeneratorShelf shelf = new();
            TextBlock words = new() { Text = GetString(hint), Classes = { "body", "small", "second" }, Margin = new Thickness(0, 0, 0, 12) };
            // The words take the top edge; the shelf, as the panel's last child, gets the room
            // that is left.
            DockPanel.SetDock(words, Dock.Top);
            Shelves.Children.Add(new Border { Classes = { "panel", "over-arena" }, Child = new DockPanel { Children = { words, shelf } } });
            Cards.Children.Add(card);
            generators.Add((shelf, card));
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TRAINING";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam || CoachTeam is not { } team)
        {
            return;
        }

        Look.SetTeamColor(Room, TeamUiUtils.ParseColor(minorTeam.Color));
        foreach ((GeneratorShelf shelf, GeneratorCard card) in generators)
        {
            card.UpdateUi(minorTeam, team);
            shelf.Show(minorTeam.GetGeneratorForRevenueType(DataContainer.Instance.GetIdleGeneratorsData(), card.RevenueType));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
