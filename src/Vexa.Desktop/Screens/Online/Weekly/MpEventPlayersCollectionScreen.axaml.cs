/*
 * Shows all collections of event players as carriages, with those the coach owns marked, and the
 * total above them. OnNavigateTo fills the list and the count, and the item template calls
 * CreateCarriage for each collection. Whether a player is owned comes from GlobalPlayerProfile
 * both times.
 */
using Avalonia.Controls.Templates;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The whole train of event players. Some don't say their name until the coach has them.</summary>
public sealed partial class MpEventPlayersCollectionScreen : AbstractMpScreen
{
    public MpEventPlayersCollectionScreen()
    {
        InitializeComponent();
        // Set before the items arrive in OnNavigateTo, so each collection is drawn as a carriage
        // from the start.
        Train.ItemTemplate = new FuncDataTemplate<MpEventPlayers>((collection, _) => CreateCarriage(collection));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_COLLECTION";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null)
        {
            Finish(true);
            return;
        }

        IReadOnlyList<MpEventPlayers> collections = GameAssets.Get<MpEventPlayersCollections>().GetListAllCollections();
        // Assigned on each visit.
        Train.ItemsSource = collections;
        // Sums over the collections: 2 of 5 and 1 of 4 owned read as 3 of 9.
        int owned = collections.Sum(CountOwned);
        int total = collections.Sum(collection => collection.ListPlayers.Count);
        TotalCountLabel.Text = GetString("legends_collected", GetString("mp_live_collection_count", owned, total));
    }

    private int CountOwned(MpEventPlayers collection) => collection.ListPlayers.Count(player => GlobalPlayerProfile.HasUnlockedEventPlayer(player.EventId));

    private PlayersCarriage CreateCarriage(MpEventPlayers collection)
    {
        PlayersCarriage carriage = new() { Classes = { "album" } };
        carriage.Show(collection, CountOwned(collection), collection.ListPlayers.Select(player =>
        {
            MpLiveShopCell cell = new();
            // Nothing is for sale here, so the price is 0, there is no promotion, and the cell
            // gets no click handler.
            cell.SetPlayer(new EventPlayerOffer(player, collection, Price: 0, IsPromo: false, GlobalPlayerProfile.HasUnlockedEventPlayer(player.EventId)));
            return cell;
        }));
        return carriage;
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
