/*
 * Draws the match and remembers how much of it is drawn. ShowMatch sets up teams, colours and
 * controls once, then UpdateInGameUi redraws after a step, a skip or a landed ball. ShowNewPlays
 * moves shownPlays through the list of plays, so each redraw adds only what is new to the court,
 * the lead chart and the feed. The summary is filled only while it is visible.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>What the match shows. Everything stands from the start; a step only changes what it has changed.</summary>
public sealed partial class GameScreen
{
    private const int LastQuarter = 4;

    /// <summary>Older plays are out of sight anyway.</summary>
    private const int PlaysInFeed = 13;

    private readonly BasketballGameScore scoreSoFar = new();
    private readonly MatchSounds sounds = new();
    private Color homeColor;
    private Color visitorColor;
    private PlayByPlay? commentary;
    private int shownPlays;
    private bool isShowingBoxscore = true;

    /// <summary>From the summary one step back leads to the game.</summary>
    public override void OnBackPressed()
    {
        if (SummaryButton.IsChecked == true)
        {
            // Clearing the check raises IsCheckedChanged, which runs OnToggleGameSummaryClick, so
            // the panels switch without a call here.
            SummaryButton.IsChecked = false;
            return;
        }

        base.OnBackPressed();
    }

    public void OnToggleGameSummaryClick()
    {
        // Must be set before UpdateSummary, which does nothing while the box score is showing. The
        // summary has missed the steps since it was last open and catches up here.
        isShowingBoxscore = SummaryButton.IsChecked != true;
        SummaryPanel.IsVisible = !isShowingBoxscore;
        Play.IsVisible = isShowingBoxscore;
        UpdateSummary();
    }

    /// <param name="index">0 to 3.</param>
    public async Task OnStatsColumnClick(int index)
    {
        if (await BoxscoreList.ChooseColumn(index))
        {
            UpdateHeaders();
            UpdatePlayersList();
        }
    }

    private void ShowMatch(BasketballGame game)
    {
        // The order matters: the colours come before ShowControlsOfMode, which paints the dungeon
        // with them, and the first redraw comes last, because it needs the commentary,
        // Plan.CoachTeam and the visibility of the time-out button.
        commentary = new PlayByPlay(game);
        Board.SetTeams(game.HomeTeam, game.VisitorTeam);
        Court.SetTeams(game.HomeTeam, game.VisitorTeam, isOnTheStreet: game.IsBlacktopGame);
        Lead.SetTeams(game.HomeTeam, game.VisitorTeam, game.CoachTeamId);
        Feed.SetTeams(game.HomeTeam, game.VisitorTeam);
        (homeColor, visitorColor) = MatchColors.Of(game.HomeTeam, game.VisitorTeam);
        List<BasketballPlayer> homePlayers = GetListedPlayers(game.HomeTeam);
        List<BasketballPlayer> visitors = GetListedPlayers(game.VisitorTeam);
        // Those who play against each other stand at one height.
        HomeBoxscore.LinesInRoom = VisitorBoxscore.LinesInRoom = Math.Max(homePlayers.Count, visitors.Count);
        HomeBoxscore.SetTeam(game.HomeTeam, homePlayers);
        VisitorBoxscore.SetTeam(game.VisitorTeam, visitors);
        Look.SetTeamColor(HomeBoxscore, homeColor);
        Look.SetTeamColor(VisitorBoxscore, visitorColor);
        Plan.Match = game;
        // An id that isn't the home team's means the visitor, so one of the two is set in either
        // case.
        Plan.CoachTeam = game.CoachTeamId == game.HomeTeam.Id ? game.HomeTeam : game.VisitorTeam;
        ShowControlsOfMode(game);
        UpdateHeaders();
        UpdateInGameUi();
    }

    private void UpdateInGameUi()
    {
        // A DispatcherTimer repeats until it is stopped, and this method is its tick. A redraw
        // that comes before the ball lands also cancels the pending one, since it shows the
        // outcome itself.
        landing.Stop();
        if (currentGame is not { } game)
        {
            return;
        }

        try
        {
            ShowNewPlays(game);
            Board.Update(game);
            DisplayOnCourtMessage(game);
            if (!game.IsFinished)
            {
                // Quarter 1 reads entry 0 and quarter 4 entry 3; anything above 4 is overtime and
                // has its own text. After the end the last label stays.
                ShotsOf.Text = game.CurrentQuarter > LastQuarter ? GetString("live_shots_of_overtime") : GetStringArray("live_shots_of_quarter")[game.CurrentQuarter - 1];
            }

            RemainingTimeouts.Text = GetString("game_timeout_remaining", game.GetRemainingTimeouts());
            TimeoutButton.IsEnabled = game.CanAskForTimeout();
            // Reads whether the time-out button is enabled, so it has to follow the line above.
            ShowRestedStarters(game);
            // Only ever adds visibility: the button of a regular match stays, and a dungeon gets
            // it once quarter 2 begins.
            SkipGameButton.IsVisible |= matchMode == MatchMode.Dungeon && game.CurrentQuarter > 1;
            UpdateCandle(game);
            UpdatePlayersList();
            UpdateTotals(game);
            UpdateSummary();
        }
        catch (Exception exception)
        {
            // The match itself is sound: it goes on, and the next step draws again.
            Logger.LogException(exception);
            Analytics.OnCrash(exception);
        }
    }

    private void ShowRestedStarters(BasketballGame game)
    {
        // The names appear only while a time-out can be called; otherwise the list is empty and so
        // is the text.
        List<BasketballPlayer> rested = TimeoutButton is { IsVisible: true, IsEnabled: true } && Plan.CoachTeam is { } team ? game.GetRestedStarters(team) : [];
        RestedStarters.Text = rested.Count == 0 ? "" : GetString("live_rested", string.Join(", ", rested.Select(player => player.Name)));
    }

    /// <summary>A match that is resumed shows at once what happened before; only the latest shot is seen flying.</summary>
    private void ShowNewPlays(BasketballGame game)
    {
        List<MatchPlay> plays = game.ListPlays ?? [];
        if (shownPlays == plays.Count || commentary is null)
        {
            return;
        }

        int firstNew = shownPlays;
        // The field itself is the counter, so a play counts as shown once its turn is done.
        // LetBallFly relies on this: it holds a shot back only when every earlier play has been
        // drawn.
        for (; shownPlays < plays.Count; shownPlays++)
        {
            MatchPlay play = plays[shownPlays];
            // Of 40 plays in a resumed match, index 27 has 12 to come and is the first to enter
            // the feed of 13; index 26 has 13 and is left out.
            int playsToCome = plays.Count - shownPlays - 1;
            Lead.Add(game, play);
            if (play.Kind == MatchPlay.PlayKind.EndOfPeriod && !game.IsFinished)
            {
                // Each new period starts on an empty court. After the final one the shots stay
                // where they are.
                Court.Clear();
            }
            else if (play.Zone > 0 && play != flyingShot)
            {
                // LetBallFly has already put flyingShot on the court, so it is passed over here.
                // Of the others, only the last play of the batch may fly.
                ShowShot(game, play, isFlying: playsToCome == 0);
            }

            if (playsToCome < PlaysInFeed)
            {
                Feed.Add(ToldPlay.Of(game, play, commentary));
            }
        }

        Lead.Refresh(game);
        Feed.Refresh(game);
        if (isEndWatched && !game.IsFinished)
        {
            // Silent after a skip and when a stored match is opened, because isEndWatched is false
            // then. The flying shot is passed along so that it is heard at full strength.
            sounds.Play(plays.Skip(firstNew), flyingShot);
        }
    }

    private void ShowShot(BasketballGame game, MatchPlay shot, bool isFlying)
    {
        BasketballTeam team = shot.IsHomeTeam ? game.HomeTeam : game.VisitorTeam;
        // The shooter is handed over only for a flying shot; one that is simply marked goes
        // without.
        Court.AddShot(shot, isFlying ? team.GetBasketballPlayerById(shot.PlayerId) : null);
    }

    private void DisplayOnCourtMessage(BasketballGame game)
    {
        if (onCourtPersonaEngine.GetTextToDisplay() is not { } text)
        {
            return;
        }

        // A featured player who isn't found in the home team is taken for a visitor.
        bool isHome = game.HomeTeam.GetPlayerById(onCourtPersonaEngine.GetFeaturedPlayerId()) is not null;
        // On the street the card isn't even asked, because the first condition already fails.
        bool isTaken = matchMode != MatchMode.Blacktop && PersonaCard.Show(text, TeamUiUtils.GetTeamLogo(isHome ? game.HomeTeam : game.VisitorTeam), onCourtPersonaEngine.ShouldPostTimeshift);
        // Reported even when no card took the text; only the sound depends on that.
        onCourtPersonaEngine.OnTextDisplayed();
        if (isTaken)
        {
            FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, false);
        }
    }

    private void UpdateHeaders()
    {
        HomeBoxscore.UpdateHeader(Profile);
        VisitorBoxscore.UpdateHeader(Profile);
    }

    private void UpdatePlayersList()
    {
        if (currentGame is { } game)
        {
            HomeBoxscore.UpdateStats(Profile, game.HomeTeamStats, game.HomePlayersOnFloor);
            VisitorBoxscore.UpdateStats(Profile, game.VisitorTeamStats, game.VisitorPlayersOnFloor);
        }
    }

    /// <summary>Equal rows are the same to the cells, which then draw nothing.</summary>
    private void UpdateTotals(BasketballGame game)
    {
        Show(0, "live_total_fg", BoxScoreTotals.GetFgValue, GetString("percent_unit"));
        Show(1, "live_total_threes", BoxScoreTotals.GetFieldGoals3);
        Show(2, "live_total_rebounds", BoxScoreTotals.GetRebounds);
        Show(3, "live_total_assists", BoxScoreTotals.GetAssists);

        // The row is an index into totals, which holds TotalsRows cells. Rows 0 to 3 fill it, so a
        // fifth needs a higher TotalsRows.
        void Show(int row, string label, Func<Dictionary<string, BasketGameStats>, int> total, string unit = "") => totals[row].DataContext = new GameSummaryRow(
            GetString(label),
            Side(visitorColor, total(game.VisitorTeamStats), unit),
            Side(homeColor, total(game.HomeTeamStats), unit),
            IsAnimated: true);

        static GameSummaryRow.Side Side(Color color, int value, string unit) =>
            new(color, value, Figures.Whole(value) + unit);
    }

    private void UpdateSummary()
    {
        if (currentGame is { } game && !isShowingBoxscore)
        {
            // One score object is filled anew each time, and only while the summary can be seen.
            scoreSoFar.InitFromGame(game);
            Summary.Show(scoreSoFar, game.HomeTeam, game.VisitorTeam, false);
        }
    }
}
