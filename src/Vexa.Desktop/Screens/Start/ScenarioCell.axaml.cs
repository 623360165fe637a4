/*
 * Fills one list entry from a Scenario: its name, its story as plain text, and an icon with a
 * colour looked up in a fixed table. Clicks on the inner button are offered as the cell's own
 * event.
 */
using Avalonia.Interactivity;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One scenario of the list.</summary>
public sealed partial class ScenarioCell : GameControl
{
    /// <summary>The scenarios' pictures by name, each with its colour.</summary>
    private static readonly Dictionary<string, (MaterialIconKind Icon, string Color)> Pictures = new()
    {
        ["scenario_clean_out_your_desk"] = (MaterialIconKind.BriefcaseRemoveOutline, "#B3261E"),
        ["scenario_coupons"] = (MaterialIconKind.TicketPercentOutline, "#2F7D4F"),
        ["scenario_no_signal"] = (MaterialIconKind.PhoneOffOutline, "#4B5563"),
        ["scenario_first_whistle"] = (MaterialIconKind.WhistleOutline, "#C2266B"),
        ["scenario_made_of_glass"] = (MaterialIconKind.Bandage, "#0E7490"),
        ["scenario_eight_arms"] = (MaterialIconKind.HandBackRightOffOutline, "#5B21B6"),
        ["scenario_two_brothers"] = (MaterialIconKind.AccountMultipleOutline, "#0A8F8F"),
        ["scenario_popcorn_money"] = (MaterialIconKind.Popcorn, "#C2410C"),
        ["scenario_stamp_collection"] = (MaterialIconKind.StarBoxMultipleOutline, "#2456D6"),
        ["scenario_great_reshuffle"] = (MaterialIconKind.ShuffleVariant, "#7A1F3D"),
        ["scenario_borrowed_league"] = (MaterialIconKind.Bookshelf, "#8E2B3E"),
    };

    public ScenarioCell() => InitializeComponent();

    /// <summary>
    /// Handlers are attached straight to the inner button, so the sender they get is that button
    /// and not the cell.
    /// </summary>
    public event EventHandler<RoutedEventArgs>? Click
    {
        add => CellButton.Click += value;
        remove => CellButton.Click -= value;
    }

    public void SetScenario(Scenario scenario)
    {
        ScenarioName.Text = scenario.Name;
        Story.Text = scenario.Description.FromHtml().WithoutWidow();
        // The key is the scenario's Foreground, not its Id. A name that is missing from the table
        // leaves icon and colour as they were, so a new scenario needs its own entry to get a
        // picture.
        if (Pictures.TryGetValue(scenario.Foreground, out (MaterialIconKind Icon, string Color) picture))
        {
            // Both layers must get the same icon, as one lies over the other.
            Picture.Kind = PictureOverlay.Kind = picture.Icon;
            Look.SetTeamColor(this, Color.Parse(picture.Color));
        }
    }
}
