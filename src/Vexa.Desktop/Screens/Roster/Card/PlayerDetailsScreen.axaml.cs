using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>
/// The card of a player: of any team, the free agents, the coach's minor team, a hall of fame or a cup. What can be done with him is decided
/// by <see cref="PlayerOptions"/>.
/// </summary>
public sealed partial class PlayerDetailsScreen : AbstractPlayerScreen
{
    private PlayerDetailsArgs? args;
    private PlayerPlace place;

    public PlayerDetailsScreen()
    {
        InitializeComponent();
        CanAutoInitTutorial = false;
        SeasonPanel.AdvancedAsked += ShowAdvancedStats;
        Warmths.Children.AddRange(ZoneChart.Warmths.Select(warmth => new Border { Background = warmth, CornerRadius = new CornerRadius(2) }));
    }

    private BasketballTeam? SelectedTeam => PlayerFinder.FindTeam(Season, place, args?.TeamId);

    private BasketballPlayer? SelectedPlayer => PlayerFinder.FindPlayer(Season, place, args);

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_DETAILS";

    public override INavigationArgs? GetWayBack() => args;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        this.args = PlayerFinder.Follow(Season, fromBack ? this.args : args as PlayerDetailsArgs);
        place = PlayerFinder.GetPlace(this.args);

        base.OnNavigateTo(args, fromBack);
        if (SelectedPlayer is not { } player || SelectedTeam is not { } team)
        {
            Finish(true);
            return;
        }

        UpdateUi();
        ShowTour(team, player);
    }

    /// <summary>The tour speaks of training, which others' players don't do here.</summary>
    private void ShowTour(BasketballTeam team, BasketballPlayer player)
    {
        if (CoachTeam is null || team != CoachTeam)
        {
            TutorialView.Instance.HideIfNeeded();
            return;
        }

        TutorialView.Instance.SetContextPlayer(player);
        TutorialView.Instance.InitIfNeeded(CoachTeam, nameof(PlayerDetailsScreen));
    }
}
