/*
 * Shows the result page of one game and leads on to its charts, article, players and online
 * opponent. OnNavigateTo resolves the arguments into a PlayedGame, sets which buttons are visible
 * and fills the night view; the handlers below then work from the stored game and arguments. The
 * tables behind the second tab are built when that tab is first chosen, and from then on just
 * shown or hidden. Without a game the night, the tabs and the share button stay hidden.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The result of a finished game of any kind: the evening at a glance, and behind the second tab everything that was counted.</summary>
public sealed partial class GameScoreScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Kept beside the game, because the charts, the article and the opponent's profile are opened
    /// from the arguments.
    /// </summary>
    private GameScoreArgs? navigationArgs;
    private PlayedGame? game;
    /// <summary>
    /// Null until the second tab is opened for the first time.
    /// </summary>
    private GameTables? tables;

    public GameScoreScreen()
    {
        InitializeComponent();
        Night.PlayerOpened += player =>
        {
            FreeEnter();
            SeePlayerDetails(FindClub(player), player);
        };
        Night.IssueOpened += OnReadArticle;
        Tabs.SelectionChanged += OnTabChosen;
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the page still holds its game, tab and tables, so nothing is filled
        // again.
        if (fromBack || Season is not { } current)
        {
            return;
        }

        navigationArgs = args as GameScoreArgs;
        game = navigationArgs is null ? null : PlayedGame.Find(navigationArgs, current);
        Night.IsVisible = Tabs.IsVisible = ShareButton.IsVisible = game is not null;
        // Reads the game and arguments stored just above, so it has to follow them; it also runs
        // without a game, to leave a way out.
        ShowControls(current);
        if (game is not null)
        {
            Night.Show(game, current, FindDecidedSeries(current, game));
            ShowArticle(current, game);
            // Comes last: a change of tab runs OnTabChosen, which needs the game to build the
            // tables.
            Tabs.SelectedIndex = navigationArgs!.IsBoxScoreFirst ? 1 : 0;
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_GAMESCORE";

    /// <summary>The coach's match has just ended a series, or the whole season: those are the biggest words on the page.</summary>
    private string? FindDecidedSeries(BasketballSeason current, PlayedGame shown)
    {
        // Asks for the coach's own league game, in the playoffs, on the current day, with that day
        // still unfinished. An older game opened from the schedule gives null, and the night falls
        // back to its usual word.
        if (shown.Where != PlayedGame.Stage.League || shown.Own is not { } own || current is not { IsInPlayoffs: true, HasToFinishDay: true }
            || navigationArgs?.GameDayId != current.GetCurrentGameDay()?.Id)
        {
            return null;
        }

        // A series is decided when one side is out: the opponent means won, the coach's team means
        // lost, neither means it goes on.
        bool hasWon = Playoffs.IsOut(current, shown.Opponent.Id);
        if (!hasWon && !Playoffs.IsOut(current, own.Id))
        {
            return null;
        }

        // The order matters: a won finale is the title, a lost college series ends the season, and
        // the rest name the series. The coach's wins come first either way, so 4 to 2 when won and
        // 2 to 4 when lost.
        return hasWon && current.CurrentPlayoffsStep == BasketballSeason.PlayoffsStep.Finale ? GetString("end_season_champion")
            : !hasWon && Career.Mode.IsCollege ? GetString("end_season_playoffs")
            : GetString(hasWon ? "series_won" : "series_lost", GetWins(own), GetWins(shown.Opponent));

        // A team without season stats counts as 0 wins.
        int GetWins(BasketballTeam team) => current.GetTeamStatsById(team.Id)?.PlayoffsWins ?? 0;
    }

    private void ShowControls(BasketballSeason current)
    {
        bool isInCup = game?.Where == PlayedGame.Stage.Cup;
        // In a cup the bar takes the colour of the coach's team there; a cup game he only watched
        // leaves it as it is.
        if (isInCup && game?.Own is { } own)
        {
            Look.SetTeamColor(Bar, TeamUiUtils.GetTeamColor(own));
        }

        ChartsButton.IsVisible = game is not null && !isInCup;
        OpponentButton.IsVisible = !string.IsNullOrEmpty(navigationArgs?.MpOpponentGamerTag);
        // After a match the day still has to end, which happens on the way back; a cup, a dungeon, the street and online play go on, too.
        ContinueButton.IsVisible = current.HasToFinishDay || isInCup || game is { Where: PlayedGame.Stage.Street or PlayedGame.Stage.Online, Own: not null }
            || ScreenManager.Children.OfType<IGameHost>().Any();
        // One of the two is visible at any time, never both.
        BackButton.IsVisible = !ContinueButton.IsVisible;
    }

    private string GetDay(BasketballSeason current)
    {
        // IndexOf is -1 for an unknown id, the same value as for games outside the league, and
        // both end as an empty text. The first day has index 0 and is shown as day 1.
        int day = game?.Where == PlayedGame.Stage.League && navigationArgs?.GameDayId is { } id ? current.ListGamedaysIds.IndexOf(id) : -1;
        return day < 0 ? "" : GetString("schedule_day", day + 1);
    }

    private void ShowArticle(BasketballSeason current, PlayedGame shown)
    {
        if (shown.Where == PlayedGame.Stage.League && Career.BasketballArticles.CreateArticleFromGameScore(current, shown.Score) is { } article)
        {
            Night.ShowArticle(article, GetDay(current));
        }
    }

    private void OnTabChosen(object? sender, SelectionChangedEventArgs e)
    {
        // No selection, which is -1, counts as the night too.
        bool isNight = Tabs.SelectedIndex <= 0;
        // Built once: a second pass would add another table to the page and subscribe to it again.
        if (!isNight && tables is null && Season is { } current && game is { } shown)
        {
            tables = new GameTables();
            Page.Children.Add(tables);
            tables.PlayerChosen += SelectPlayer;
            tables.Show(shown, current, GetDay(current));
        }

        Night.IsVisible = isNight;
        tables?.IsVisible = !isNight;
        FreeEnter();
    }

    /// <summary>Who has clicked something and then presses Enter wants to go on, not the same again.</summary>
    private void FreeEnter()
    {
        // Focus moves to the page if a keyboard place is found and isn't marked; otherwise it
        // stays where it is.
        if (KeyboardPlace.Find(this) is { IsMarked: false })
        {
            Focus();
        }
    }

    /// <summary>He may have been traded since.</summary>
    private BasketballTeam FindClub(BasketballPlayer player) =>
        Season?.GetPlayerTeamById(player.Id) ?? (game!.Score.HomeTeamStats.ContainsKey(player.Id) ? game.Home : game.Visitor);

    private async void SelectPlayer(BasketballPlayer player)
    {
        if (game is not { } shown)
        {
            return;
        }

        BasketballTeam club = FindClub(player);
        // The visitor's lookup throws for an unknown id, so the player must have a line in one of
        // the two box scores.
        BasketGameStats line = shown.Score.HomeTeamStats.GetValueOrDefault(player.Id) ?? shown.Score.VisitorTeamStats[player.Id];
        List<(string Text, Action Act)> options =
        [
            (GetString("lineup_see_details"), () => SeePlayerDetails(club, player)),
            (GetString("shot_chart"), () => new ShotsChart().Show(player, line)),
            (GetString("player_details_advanced_compare"), () => NavigateToScreen<PlayerCompareScreen>(new PlayerDetailsArgs(club.Id, player.Id))),
        ];
        // The answer is an index into the options, so texts and actions stay paired in one list; a
        // negative one means nothing was picked.
        int choice = await new GenericStringPickerPopup().Show(player.Name, options.ConvertAll(option => option.Text));
        if (choice >= 0)
        {
            options[choice].Act();
        }
    }

    private async void OnShareGameScoreClick(object? sender, RoutedEventArgs e)
    {
        FreeEnter();
        if (game is { } shown)
        {
            // The adjective is chosen from the winner's and loser's points, while the score below
            // is written home first, like the team names.
            string adjective = Strings.GetAdjectiveForScore(this, shown.Score.GetWinnerScore(), shown.Score.GetLoserScore());
            string score = string.Create(CultureInfo.CurrentCulture, $"{shown.Score.FinalHomeTeamScore}-{shown.Score.FinalVisitorTeamScore}");
            await CopyToClipboard(GetString("share_gamescore", shown.Home, shown.Visitor, adjective, score), "game_score_share_done");
        }
    }

    private void OnAdvancedStatsClick(object? sender, RoutedEventArgs e)
    {
        FreeEnter();
        NavigateToScreen<GameAdvancedStatsScreen>(navigationArgs);
    }

    private void OnReadArticle()
    {
        FreeEnter();
        // An article is found by day and score together; if either id is missing, nothing opens.
        if (navigationArgs is { GameDayId: { } day, GameScoreId: { } score })
        {
            NavigateToScreen<ArticleScreen>(new ArticleArgs(day, score));
        }
    }

    private async void OnOpponentClick(object? sender, RoutedEventArgs e)
    {
        FreeEnter();
        // Relies on ShowControls, which shows this button only when the gamer tag isn't empty.
        await MpProfilePopup.Open(this, navigationArgs!.MpOpponentGamerTag!);
    }

    private void OnCloseClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
