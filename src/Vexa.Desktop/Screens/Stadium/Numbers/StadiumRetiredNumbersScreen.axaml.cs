/*
 * Hangs one banner for each retired player when the screen is entered afresh, and finishes at once
 * when there is nobody to show or no coached team.
 */
namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The banners under the arena's roof.</summary>
public sealed partial class StadiumRetiredNumbersScreen : StadiumBaseScreen
{
    public StadiumRetiredNumbersScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_RETIRED_NUMBERS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        ShowArena(CoachTeam, isMatch: true);
        // Banners are added below without clearing the old ones, so filling the same screen again
        // on the way back would hang everybody twice.
        if (fromBack)
        {
            return;
        }

        List<RetiredPlayer> players = RetiredNumbers.List();
        if (players.Count == 0 || CoachTeam is not { } club)
        {
            Finish(true);
            return;
        }

        foreach (RetiredPlayer player in players)
        {
            RetiredNumberBanner banner = new();
            banner.SetPlayer(player, club);
            Banners.Children.Add(banner);
        }
    }
}
