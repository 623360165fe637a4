/*
 * Draws the player's present sponsor, his level there as stars, and a cell for each reward.
 * OnNavigateTo builds it all, and closes the screen at once unless the franchise player, his
 * season player, the team and the sponsor are all found. From here the user can go on to the list
 * of sponsors, if the player may sign with a new one.
 */
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The franchise player on his sponsor's poster, and what the sponsor pays for.</summary>
public sealed partial class MyPlayerSponsorDetailsScreen : AbstractMyFranchisePlayerScreen
{
    private const double StarSize = 24;

    public MyPlayerSponsorDetailsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (FranchisePlayer is not { } player || SelectedPlayer is not { } seasonPlayer || CoachTeam is not { } team || GetMetadata().GetSponsorById(player.SponsorId) is not { } sponsor)
        {
            Logger.Log("No franchise player or not in team, or maybe no sponsor, create one or change team!");
            Finish(true);
            return;
        }

        Look.SetTeamColor(Poster, EmblemDesign.Of(sponsor.HeaderImage).First);
        Emblem.Key = Ghost.Key = sponsor.HeaderImage;
        (SponsorName.Text, Description.Text) = (sponsor.Name, sponsor.Description);
        Face.SetPlayer(seasonPlayer, team);
        // Starts from the Source that SetPlayer leaves behind, so the two calls can't be swapped.
        Face.Source = Faces.Turn(Face.Source, Faces.Left / 2, "smile");
        Level.Text = GetString("my_player_sponsors_level_now", player.SponsorLevel);
        Stars.Children.Clear();
        Stars.Children.AddRange(Enumerable.Range(0, player.SponsorLevel).Select(_ => new Icon { Kind = MaterialIconKind.Star, Size = StarSize }));
        Rewards.Children.Clear();
        for (int i = 0; i < sponsor.ListRewards.Count; i++)
        {
            MyPlayerRewardCell reward = new();
            // The cell counts a reward as unlocked when the level is above its index: at level 2,
            // rewards 0 and 1 are, and reward 2 is not.
            reward.SetReward(player, sponsor, i);
            Rewards.Children.Add(reward);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_SPONSOR_DETAILS";

    private void OnChangeSponsorClick(object? sender, RoutedEventArgs e)
    {
        // A missing player gives null, which is refused just like false.
        if (FranchisePlayer?.CanSignWithNewSponsor() != true)
        {
            ToastWithTranslation("my_player_sponsors_engaged");
            return;
        }

        // Closes this screen before the list opens, so that the list doesn't lie on top of it.
        Finish(false);
        NavigateToScreen<MyPlayerSponsorsScreen>();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
