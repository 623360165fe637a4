using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>
/// The card of a player: of any team, the free agents, the coach's minor team, a hall of fame or a cup. What can be done with him is decided
/// by <see cref="PlayerOptions"/>.
/// </summary>
public sealed partial class PlayerDetailsScreen : AbstractPlayerScreen
{
    private PlayerDetailsArgs? args;
    private PlayerPlace place;
    private BasketballTeam? selectedTeam;
    private BasketballPlayer? selectedPlayer;

    public PlayerDetailsScreen()
    {
        InitializeComponent();
        CanAutoInitTutorial = false;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            this.args = args as PlayerDetailsArgs;
            place = GetPlace(this.args);
        }

        // Looked up again after every other screen: a match or a day may have put another object in the player's place.
        FindPlayer();
        base.OnNavigateTo(args, fromBack);
        if (selectedPlayer is null || selectedTeam is null)
        {
            Dispatcher.UIThread.Post(() => Finish(true));
            return;
        }

        if (!fromBack && season is { } current && selectedTeam == coachTeam)
        {
            PlayerHonours.Claim(current, selectedPlayer);
        }

        UpdateUi();
        if (coachTeam is { } coached)
        {
            TutorialView.Instance.SetContextPlayer(selectedPlayer);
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

    private void FindPlayer()
    {
        selectedPlayer = null;
        if (args is null || season is not { } current)
        {
            return;
        }

        selectedTeam = place switch
        {
            PlayerPlace.FreeAgents => current.GetFreeAgentsTeam(),
            PlayerPlace.Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>()?.GetTeamById(args.TeamId),
            _ => current.getTeamById(args.TeamId),
        };
        selectedPlayer = place switch
        {
            PlayerPlace.MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers.Find(player => player.id == args.PlayerId),
            PlayerPlace.HallOfFame => current.mapHallOfFame.GetValueOrDefault(args.TeamId)?.Find(player => player.id == args.PlayerId) as BasketballPlayer,
            _ => selectedTeam?.getBasketballPlayerById(args.PlayerId),
        };
    }
}
