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
        Season.AdvancedAsked += ShowAdvancedStats;
        Warmths.Children.AddRange(ZoneChart.Warmths.Select(warmth => new Border { Background = warmth, CornerRadius = new CornerRadius(2) }));
    }

    private BasketballTeam? selectedTeam => place switch
    {
        PlayerPlace.FreeAgents => season?.GetFreeAgentsTeam(),
        PlayerPlace.Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>()?.GetTeamById(args?.TeamId),
        _ => season?.GetTeamById(args?.TeamId),
    };

    private BasketballPlayer? selectedPlayer => args is null ? null : place switch
    {
        PlayerPlace.MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers.Find(player => player.id == args.PlayerId),
        PlayerPlace.HallOfFame => season?.mapHallOfFame.GetValueOrDefault(args.TeamId)?.Find(player => player.id == args.PlayerId) as BasketballPlayer,
        _ => selectedTeam?.GetBasketballPlayerById(args.PlayerId),
    };

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            this.args = args as PlayerDetailsArgs;
            place = GetPlace(this.args);
        }

        base.OnNavigateTo(args, fromBack);
        if (selectedPlayer is not { } player || selectedTeam is not { } team)
        {
            Finish(true);
            return;
        }

        if (!fromBack && season is { } current && team == coachTeam)
        {
            PlayerHonours.Claim(current, player);
        }

        UpdateUi();
        if (coachTeam is { } coached)
        {
            TutorialView.Instance.SetContextPlayer(player);
            TutorialView.Instance.InitIfNeeded(coached, nameof(PlayerDetailsScreen));
        }
    }

    private static PlayerPlace GetPlace(PlayerDetailsArgs? args) => args switch
    {
        { IsMinorTeam: true } => PlayerPlace.MinorTeam,
        { IsHof: true } => PlayerPlace.HallOfFame,
        { IsWorldCup: true, IsHighSchool: true } => PlayerPlace.HighSchoolCup,
        { IsWorldCup: true } => PlayerPlace.Cup,
        { IsFreeAgents: true } => PlayerPlace.FreeAgents,
        _ => PlayerPlace.Team,
    };
}
