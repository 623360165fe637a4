/*
 * Builds the album on the way in: the coach's present roster goes into the collection first, then
 * each position gets a section with its legends, and the subtitle counts how many of them are
 * collected.
 */
namespace Vexa.Desktop.Screens.League;

/// <summary>An album with a place for every legend. Those who have played for the coach are glued in.</summary>
public sealed partial class LegendsCollectionScreen : AbstractPlayerScreen
{
    public LegendsCollectionScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_LEGENDS_COLLECTION";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The loop below adds sections without clearing Positions, so building again on the way
        // back would show them twice.
        if (fromBack || Season is not { } current || PlayerProfile is not { } profile || CoachTeam is not { } team)
        {
            return;
        }

        // Has to run before the collected ids are read, so that legends of the present roster
        // count too.
        LegendsCollection.AddFromRoster(profile, team);
        HashSet<string> collected = [.. profile.ListLegendaryPlayersCollected];
        List<BasketballPlayer> legends = Legends.ListForAlbum(current);
        string[] labels = GetStringArray("player_positions");
        for (int position = 0; position < labels.Length; position++)
        {
            CollectionSectionLegendCell section = new();
            section.Show(labels[position], legends.FindAll(legend => legend.Position == position), collected);
            Positions.Children.Add(section);
        }

        Subtitle = GetString("legends_collected", Figures.OutOf(legends.Count(legend => collected.Contains(legend.UniqueId!)), legends.Count));
    }
}
