using System.Globalization;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The result of a finished game of any kind: both box scores with their shots, and the game at a glance.</summary>
public sealed partial class GameScoreScreen : AbstractPlayerScreen
{
    private GameScoreArgs? navigationArgs;
    private PlayedGame? game;

    public GameScoreScreen()
    {
        InitializeComponent();
        Summary.ParentScreen = this;
        foreach (BoxscoreList list in (BoxscoreList[])[VisitorBoxscore, HomeBoxscore])
        {
            list.ColumnClicked += OnStatsColumnClick;
        }
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || season is not { } current)
        {
            return;
        }

        navigationArgs = args as GameScoreArgs;
        game = navigationArgs is null ? null : PlayedGame.Find(navigationArgs, current);
        Game.IsVisible = ShareButton.IsVisible = game is not null;
        ShowControls(current);
        if (game is not null)
        {
            ShowArena(game.Home, isMatch: true);
            ShowGame(current, game);
            ShowArticle(current);
            ShowDecidedSeries(current, game);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_GAMESCORE";

    public override void Finish(bool shouldEnablePreviousScreen)
    {
        ShowArena(coachTeam, isMatch: false);
        base.Finish(shouldEnablePreviousScreen);
    }

    private void ShowGame(BasketballSeason current, PlayedGame shown)
    {
        Board.SetTeams(shown.Home, shown.Visitor);
        Board.ShowFinal(shown.Score, GetDay(current));
        Summary.Show(shown.Score, shown.Home, shown.Visitor, true);
        VisitorShots.ShowForTeam(shown.Visitor, shown.Score);
        HomeShots.ShowForTeam(shown.Home, shown.Score);
        (Color home, Color visitor) = MatchColors.Of(shown.Home, shown.Visitor);
        Look.SetTeamColor(HomeShots, home);
        Look.SetTeamColor(VisitorShots, visitor);
        ShowBoxscores(current);
    }

    /// <summary>The coach's match has just ended a series, or the whole season: those are the biggest words on the page.</summary>
    private void ShowDecidedSeries(BasketballSeason current, PlayedGame shown)
    {
        BasketballTeam? own = shown.Home.id == coachTeam?.id ? shown.Home : shown.Visitor.id == coachTeam?.id ? shown.Visitor : null;
        if (shown.Where != PlayedGame.Stage.League || own is null || current is not { isInPlayoffs: true, hasToFinishDay: true })
        {
            return;
        }

        BasketballTeam other = own == shown.Home ? shown.Visitor : shown.Home;
        bool hasWon = Playoffs.IsOut(current, other.id);
        if (!hasWon && !Playoffs.IsOut(current, own.id))
        {
            return;
        }

        SeriesPanel.IsVisible = true;
        SeriesTitle.Text = hasWon && current.CurrentPlayoffsStep == BasketballSeason.PlayoffsStep.Finale ? GetString("end_season_champion")
            : Career.Mode.IsCollege ? GetString(hasWon ? "series_won_college" : "end_season_playoffs")
            : GetString(hasWon ? "series_won" : "series_lost", GetWins(own), GetWins(other));

        int GetWins(BasketballTeam team) => current.GetTeamStatsById(team.id)?.playoffsWins ?? 0;
    }

    private void ShowControls(BasketballSeason current)
    {
        bool isInCup = game?.Where == PlayedGame.Stage.Cup;
        ChartsButton.IsVisible = game is not null && !isInCup;
        ArticleButton.IsVisible = game?.Where == PlayedGame.Stage.League;
        OpponentButton.IsVisible = !string.IsNullOrEmpty(navigationArgs?.MpOpponentGamerTag);
        // After a match the day still has to end, which happens on the way back; a cup or a dungeon goes on, too.
        ContinueButton.IsVisible = current.hasToFinishDay || isInCup || ScreenManager.Children.OfType<IGameHost>().Any();
        BackButton.IsVisible = !ContinueButton.IsVisible;
    }

    private string GetDay(BasketballSeason current)
    {
        int day = game?.Where == PlayedGame.Stage.League && navigationArgs?.GameDayId is { } id ? current.listGamedaysIds.IndexOf(id) : -1;
        return day < 0 ? "" : GetString("schedule_day", day + 1);
    }

    private void ShowBoxscores(BasketballSeason current)
    {
        if (game is { } shown)
        {
            // Players of street and online games have no card to open.
            if (shown.Where is PlayedGame.Stage.League or PlayedGame.Stage.Cup)
            {
                VisitorBoxscore.PlayerClicked += SelectPlayer;
                HomeBoxscore.PlayerClicked += SelectPlayer;
            }

            Show(VisitorBoxscore, shown.Visitor, shown.Score.VisitorTeamStats);
            Show(HomeBoxscore, shown.Home, shown.Score.HomeTeamStats);
            UpdateColumns();

            void Show(BoxscoreList list, BasketballTeam team, Dictionary<string, BasketGameStats> lines) =>
                list.SetTeam(team, shown.GetPlayers(team, current), player => lines[player.id].IsStarter);
        }
    }

    private void UpdateColumns()
    {
        if (game is { } shown)
        {
            GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
            VisitorBoxscore.UpdateHeader(profile);
            HomeBoxscore.UpdateHeader(profile);
            VisitorBoxscore.UpdateStats(profile, shown.Score.VisitorTeamStats, []);
            HomeBoxscore.UpdateStats(profile, shown.Score.HomeTeamStats, []);
        }
    }

    private void ShowArticle(BasketballSeason current)
    {
        DodurArticle? article = game is { Where: PlayedGame.Stage.League } shown && Career.Articles is BasketballDodurEngine engine
            ? engine.CreateArticleFromGameScore(current, shown.Score)
            : null;
        ArticlePanel.IsVisible = article is not null;
        ArticleTitle.Text = article?.Title;
        ArticleText.Markup = article?.Content;
    }

    private async void OnStatsColumnClick(int index)
    {
        if (await BoxscoreList.ChooseColumn(index))
        {
            UpdateColumns();
        }
    }

    private async void SelectPlayer(BasketballPlayer player)
    {
        if (game is not { } shown)
        {
            return;
        }

        BasketballTeam team = shown.Score.HomeTeamStats.ContainsKey(player.id) ? shown.Home : shown.Visitor;
        // He may have been traded since.
        BasketballTeam club = season?.GetPlayerTeamById(player.id) ?? team;
        List<(string Text, Action Act)> options =
        [
            (GetString("lineup_see_details"), () => SeePlayerDetails(club, player)),
            (GetString("shot_chart"), () => new ShotsChart().Show(player, shown.Score.GetTeamStats(team.id)[player.id])),
            (GetString("player_details_advanced_compare"), () => NavigateToScreen<PlayerCompareScreen>(new PlayerDetailsArgs(club.id, player.id))),
        ];
        int choice = await new GenericStringPickerPopup().Show(player.name, options.ConvertAll(option => option.Text));
        if (choice >= 0)
        {
            options[choice].Act();
        }
    }

    private async void OnShareGameScoreClick(object? sender, RoutedEventArgs e)
    {
        if (game is { } shown)
        {
            string adjective = Strings.GetAdjectiveForScore(this, shown.Score.GetWinnerScore(), shown.Score.GetLoserScore());
            string score = string.Create(CultureInfo.CurrentCulture, $"{shown.Score.finalHomeTeamScore}-{shown.Score.finalVisitorTeamScore}");
            await CopyToClipboard(GetString("share_gamescore", shown.Home, shown.Visitor, adjective, score), "game_score_share_done");
        }
    }

    private void OnAdvancedStatsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<GameAdvancedStatsScreen>(navigationArgs);

    private void OnReadArticleClick(object? sender, RoutedEventArgs e)
    {
        if (navigationArgs is { GameDayId: { } day, GameScoreId: { } score })
        {
            NavigateToScreen<DodurScreen>(new DodurArgs(day, score));
        }
    }

    private async void OnOpponentClick(object? sender, RoutedEventArgs e) => await MpProfilePopup.Open(this, navigationArgs!.MpOpponentGamerTag!);

    private void OnCloseClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
