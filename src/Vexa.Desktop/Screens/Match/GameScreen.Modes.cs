/*
 * Picks the match from the navigation record, notes its mode, and lets that mode decide which
 * controls show, which players are listed and which score screen follows. OpenMatch has to run
 * first, because the other methods read the matchMode it sets. ShowMatch then calls
 * ShowControlsOfMode once, and UpdateInGameUi calls UpdateCandle with each redraw. Street and
 * dungeon games end in ShowFriendlyScore, which builds the score from the game itself.
 */
namespace Vexa.Desktop.Screens.Match;

/// <summary>Street and dungeon games, which are played here too but leave no trace in the career.</summary>
public sealed partial class GameScreen
{
    private MatchMode matchMode;
    private int blacktopTeamId;
    private bool isMpMode;
    private DungeonGameArgs? dungeonGameArgs;

    /// <summary>Nobody escapes from a dungeon, or from a result that is being booked.</summary>
    public override bool CanLeave() => matchMode != MatchMode.Dungeon && !isFinishingGame;

    /// <summary>The match that the navigation record asks for, or nothing when it can't be played.</summary>
    private BasketballGame? OpenMatch(INavigationArgs? args, BasketballSeason currentSeason, BasketballTeam team)
    {
        switch (args)
        {
            case BlacktopArgs street:
                matchMode = MatchMode.Blacktop;
                (blacktopTeamId, isMpMode) = (street.TeamId, street.MpTeam is not null || street.ForceMpMode);
                // A given MpTeam is the opponent as it stands; otherwise CallCrew looks one up by
                // TeamId. An unknown id gives null, and OnNavigateTo then says that there is no
                // match and leaves.
                return (street.MpTeam ?? CallCrew(street.TeamId, currentSeason, team)) is { } opponent
                    ? FriendlyMatch.OnTheStreet(currentSeason, team, opponent, street.MpTeam is not null)
                    : null;
            case DungeonGameArgs dungeon:
                (matchMode, dungeonGameArgs) = (MatchMode.Dungeon, dungeon);
                return FriendlyMatch.InTheDungeon(dungeon.CoachTeam, dungeon.VisitorTeam, dungeon.ListModifiers);
            default:
                // Null arguments land here too. matchMode isn't touched, so a new screen keeps its
                // initial value, Regular.
                return TodaysMatch.Open(currentSeason);
        }
    }

    private static BasketballTeam? CallCrew(int id, BasketballSeason currentSeason, BasketballTeam team) =>
        GameAssets.Get<BlacktopTeams>().GetTeamById(id) is { } crew ? BlacktopTeams.CreateBlacktopTeam(currentSeason, team, crew) : null;

    /// <summary>A street game has no arena, no clock, no bench and no time-outs; a franchise player isn't the coach.</summary>
    private void ShowControlsOfMode(BasketballGame game)
    {
        bool isStreet = matchMode == MatchMode.Blacktop;
        Board.HasClock = PauseButton.IsVisible = SkipQuarterButton.IsVisible = LeadPanel.IsVisible = ShotsOf.IsVisible = !isStreet;
        // A dungeon starts without this button; UpdateInGameUi brings it in from the second
        // quarter.
        SkipGameButton.IsVisible = matchMode == MatchMode.Regular;
        BackButton.IsVisible = matchMode != MatchMode.Dungeon;
        PlanPanel.IsVisible = TimeoutButton.IsVisible = !isStreet && Career.Mode.LeadsTeam;
        ShowsArena = matchMode == MatchMode.Regular;
        Lead.IsVisible = matchMode != MatchMode.Dungeon;
        Candle.IsVisible = matchMode == MatchMode.Dungeon;
        Surroundings.IsVisible = !ShowsArena;
        // The hall is painted in both team colours, so ShowMatch must have set them before this
        // runs.
        Surroundings.Source = matchMode switch
        {
            MatchMode.Dungeon => new ScenePicture("fight.hall", visitorColor, homeColor),
            MatchMode.Blacktop => TeamUiUtils.GetBackground(game.HomeTeam),
            _ => null,
        };
    }

    private void UpdateCandle(BasketballGame game)
    {
        if (dungeonGameArgs is { Dungeon: { } dungeon } args)
        {
            DungeonRun.Follow(game);
            // What counts is how far the home team is behind: at 50 to 58 the dungeon is asked
            // about 8. Damage below zero is shown as none.
            Candle.Show(args.Life, dungeon.StartingHp, Math.Max(0, dungeon.GetDamages(game.VisitorTeamScore - game.HomeTeamScore)));
        }
    }

    private List<BasketballPlayer> GetListedPlayers(BasketballTeam team) =>
        matchMode == MatchMode.Blacktop ? team.GetStarters() : team.ListPlayers;

    private void ShowFriendlyScore(BasketballGame game)
    {
        BasketballGameScore score = new();
        score.InitFromGame(game);
        Finish(false);
        // The dungeon is tested first, so isMpMode only divides the street games.
        ScreenManager.LoadScreen<GameScoreScreen>(true, matchMode switch
        {
            MatchMode.Dungeon => new GameScoreArgs(score, game.HomeTeam, game.VisitorTeam, ""),
            _ when isMpMode => new GameScoreArgs(score, game.VisitorTeam, ""),
            _ => new GameScoreArgs(game.VisitorTeam, score, blacktopTeamId),
        });
    }
}
