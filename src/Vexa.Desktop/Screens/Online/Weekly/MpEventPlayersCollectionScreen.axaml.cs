using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The album of all event players. Some don't say their name until the coach has them.</summary>
public sealed partial class MpEventPlayersCollectionScreen : AbstractMpScreen
{
    public MpEventPlayersCollectionScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_COLLECTION";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (coachTeam is not { } team)
        {
            Finish(true);
            return;
        }

        IReadOnlyList<MpEventPlayers> collections = GameAssets.Get<MpEventPlayersCollections>().GetListAllCollections();
        Sections.ItemTemplate = new FuncDataTemplate<MpEventPlayers>((collection, _) => CreatePage(collection, team));
        Sections.ItemsSource = collections;
        int owned = collections.Sum(CountOwned);
        int total = collections.Sum(collection => collection.ListPlayers.Count);
        Subtitle = GetString("legends_collected", Figures.OutOf(owned, total));
    }

    private int CountOwned(MpEventPlayers collection) => collection.ListPlayers.Count(player => globalPlayerProfile.HasUnlockedEventPlayer(player.EventId));

    private StackPanel CreatePage(MpEventPlayers collection, BasketballTeam team)
    {
        CollectionSectionLegendCell section = new();
        section.SetInfo(collection.Name, collection.ListPlayers.Count, CountOwned(collection));
        UniformGrid shelf = new() { Rows = 1, ColumnSpacing = 8 };
        shelf.Children.AddRange(collection.ListPlayers.Select(player =>
        {
            MpLiveShopCell cell = new();
            cell.SetPlayer(player, team, 0, false, globalPlayerProfile.HasUnlockedEventPlayer(player.EventId));
            return cell;
        }));
        return new StackPanel { Spacing = 8, Margin = new Thickness(0, 0, 0, 8), Children = { section, shelf } };
    }
}
