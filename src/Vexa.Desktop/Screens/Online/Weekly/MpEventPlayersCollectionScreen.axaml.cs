using Avalonia.Controls.Primitives;
using Vexa.Desktop.Screens.League;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The album of all event players. Some don't say their name until the coach has them.</summary>
public sealed partial class MpEventPlayersCollectionScreen : AbstractMpScreen
{
    public const string Link = "MP/LiveEvents/MpEventPlayersCollection";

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

        Sections.Children.Clear();
        (int owned, int total) = (0, 0);
        foreach (MpEventPlayers collection in GameAssets.Get<MpEventPlayersCollections>().GetListAllCollections())
        {
            CollectionSectionLegendCell section = new();
            int unlocked = collection.ListPlayers.Count(player => globalPlayerProfile.HasUnlockedEventPlayer(player.EventId));
            section.SetInfo(collection.Name, collection.ListPlayers.Count, unlocked);
            UniformGrid page = new() { Rows = 1, ColumnSpacing = 8 };
            page.Children.AddRange(collection.ListPlayers.Select(player =>
            {
                MpLiveShopCell cell = new();
                cell.SetPlayer(player, team, 0, false, globalPlayerProfile.HasUnlockedEventPlayer(player.EventId));
                return cell;
            }));
            Sections.Children.AddRange([section, page]);
            (owned, total) = (owned + unlocked, total + collection.ListPlayers.Count);
        }

        Subtitle = GetString("legends_collected", Figures.OutOf(owned, total));
    }
}
