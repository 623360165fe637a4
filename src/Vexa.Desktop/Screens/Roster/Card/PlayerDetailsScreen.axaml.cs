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

        if (!fromBack)
        {
            UnlockAchievements(selectedPlayer);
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

    /// <summary>One at a time: the next one waits until a card is opened again.</summary>
    private void UnlockAchievements(BasketballPlayer player)
    {
        if (selectedTeam?.id != DataContainer.Instance.getPlayerTeamId())
        {
            return;
        }

        (int Title, int Count, int Achievement)[] achievements =
        [
            (BasketballPlayer.TITLE_MVP, 1, 4),
            (BasketballPlayer.TITLE_MVP, 2, 5),
            (BasketballPlayer.TITLE_MVP, 5, 6),
            (BasketballPlayer.TITLE_MVP, 10, 7),
            (BasketballPlayer.TITLE_DEFENDER_YEAR, 1, 15),
            (BasketballPlayer.TITLE_DUNK_SHOW, 1, 16),
            (BasketballPlayer.TITLE_LONG_RANGE_SHOW, 1, 17),
            (BasketballPlayer.TITLE_SIXTH_MAN, 1, 18),
            (BasketballPlayer.TITLE_ALL_STAR, 5, 19),
            (BasketballPlayer.TITLE_ALL_STAR, 10, 20),
            (BasketballPlayer.TITLE_ALL_STAR, 15, 21),
        ];
        if (achievements.Any(entry => player.listTitles.Count(title => title == entry.Title) >= entry.Count && UnlockAchievement(entry.Achievement, false)))
        {
            AchievementsEngine.GetInstance().SaveAchievements();
        }
    }
}
