/*
 * Draws one item of the collection as a cell that can be clicked. ModsScreen creates a cell for
 * each item listed, fills it with SetMod and listens to Click. The static methods that choose
 * colours and scene also serve ModDetailsDialog, so both show the same picture.
 */
using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>An item of the collection, with a picture of what it changes in colours of its own.</summary>
public sealed partial class ModCell : GameControl
{
    private static readonly Dictionary<string, string> Scenes = new()
    {
        [UserContentItem.NamesTag] = "club.lockers",
        [UserContentItem.RostersTag] = "club.trades",
        [UserContentItem.DraftTag] = "club.draft",
    };

    public ModCell() => InitializeComponent();

    /// <summary>
    /// Handlers go straight to the inner button, so the cell keeps no list of its own.
    /// </summary>
    public event EventHandler<RoutedEventArgs>? Click
    {
        add => CellButton.Click += value;
        remove => CellButton.Click -= value;
    }

    /// <summary>A team that wears the item's colour.</summary>
    public static SportsTeam GetColours(UserContentItem item)
    {
        // The city is picked by the item's name within the number of cities, so the item needs no
        // stored colour.
        List<City> cities = DataContainer.Instance.GetTeamData().ListCities;
        return new BasketballTeam("", item.Name, cities[KeyedChoice.Pick(item.Name, "color", cities.Count)].Color);
    }

    /// <summary>
    /// A tag without a scene gives null instead of throwing.
    /// </summary>
    public static string? GetScene(UserContentItem item) => Scenes.GetValueOrDefault(item.Tag);

    public void SetMod(UserContentItem item, bool isInstalled)
    {
        (Cover.Team, Cover.Scene) = (GetColours(item), GetScene(item));
        ModName.Text = item.Name;
        ModDescription.Text = item.Description.Length > 0 ? item.Description : GetString("settings_mods_own");
        CreatorName.Text = item.Creator.Length > 0 ? GetString("settings_mods_created_by", item.Creator) : "";
        InstalledContainer.IsVisible = isInstalled;
        AutomationProperties.SetName(CellButton, item.Name);
    }
}
