/*
 * Shows the regatta league from the stored copy first and then from the studio's answer.
 * OnNavigateTo keeps that stored copy as lastSeen, and LoadLeagueInfo replaces leagueInfo and the
 * store but leaves lastSeen alone, so UpdateUi can tell what happened since the last visit.
 * UpdateUi fills the sea, the news, the table and the scoreboard from leagueInfo and has to run
 * after each change of it. A boat, a table row or a candidate for player of the week leads on to
 * the team or player screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The regatta: a league that sails on by the clock. One tab shows the boats, the other the table and all games.</summary>
public sealed partial class JourneyMainScreen : AbstractMpScreen
{
    /// <summary>
    /// Both the limit below which news counts as today's and the divisor that turns games into days
    /// in ShowNews.
    /// </summary>
    private const int GamesADay = 6;
    private const int MostGames = 6;
    private const int MostNames = 3;

    /// <summary>
    /// Null until a league was found in the store or loaded; UpdateUi then shows no league at all.
    /// </summary>
    private JourneyLeagueInfo? leagueInfo;

    /// <summary>As the player saw the league when he was here last.</summary>
    private JourneyLeagueInfo? lastSeen;

    public JourneyMainScreen()
    {
        InitializeComponent();
        Sea.BoatOpened += OnTeamClick;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_JOURNEY_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            // Both start as the same league, so the first UpdateUi finds no news. Only a later
            // load sets them apart.
            leagueInfo = lastSeen = Studio.GetJourneyLeagueInfo();
            UpdateUi();
        }

        // Runs on the way back too, when lastSeen stays what it was on entry, so the news still
        // counts from there.
        LoadLeagueInfo().Watch();
    }

    /// <summary>What can't be had stays as it was.</summary>
    private async Task LoadLeagueInfo()
    {
        JourneyLeagueInfo? loaded = null;
        try
        {
            // Assigned before LoadUserInfo is awaited: if that call throws a StudioApiException,
            // the league that did arrive is still used.
            loaded = await StudioApi.GetJourneyLeagueInfo(GetSessionId());
            await LoadUserInfo();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
        }

        if (loaded is not { Success: true })
        {
            ToastWithTranslation("journey_loading_error");
            return;
        }

        leagueInfo = loaded;
        // Makes this league the lastSeen of the next visit. It is stored even when another screen
        // has come on top meanwhile; only the drawing is left out then.
        Studio.SaveJourneyLeagueInfo(loaded);
        if (IsOnTop)
        {
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        News.IsVisible = leagueInfo is not null && Tabs.SelectedIndex == 0;
        if (leagueInfo is not { } league)
        {
            return;
        }

        // A league of another season can't be compared, since its wins and games belong to other
        // counts. With no lastSeen the comparison is false as well, and before is null.
        JourneyLeagueInfo? before = lastSeen?.Season == league.Season ? lastSeen : null;
        // The first day names the winner of the last season, if the league still has that club;
        // otherwise the number of the day is shown.
        DayText.Text = league.Day == 1 && league.GetTeamById(league.LastWinnerId) is { } winner
            ? GetString("journey_first_day", winner.TeamName)
            : GetString("journey_day", league.Day);
        Sea.Show(league, before);
        ShowNews(league, before);
        // The rank is the place in GetStandings plus one. OnTeamOpened counts on this to find the
        // team again.
        Standings.ItemsSource = league.GetStandings()
            .Select((team, index) => StandingsRow.Of($"{team.TeamCity} {team.TeamName}", TeamUiUtils.GetTeamLogo(team.GetTeamLogo()), team.Wins, team.Loses, false, index + 1))
            .ToList();
        // CreateRow gives null for games with an unknown club, and OfType drops these.
        Scoreboard.ItemsSource = league.ListScores.ConvertAll(score => CreateRow(league, score)).OfType<ScoreboardRow>().ToList();
        // Compared with false because the profile may be missing: null hides the button just as a
        // vote already cast does.
        WeekButton.IsVisible = CurrentMpProfile?.JourneyHasVotedThisWeek == false && league.ListCandidates.Count > 0;
    }

    private void ShowNews(JourneyLeagueInfo league, JourneyLeagueInfo? before)
    {
        List<JourneyScore> played = league.ListScores.FindAll(score => score.IsPlayed());
        // A clock that was set back takes games away again.
        int news = before is null ? 0 : Math.Max(0, played.Count - before.ListScores.Count(score => score.IsPlayed()));
        // Days are rounded to the nearest: 8 games give (8 + 3) / 6 = 1 day, 9 games give 12 / 6 =
        // 2. Fewer than 6 count as today.
        NewsTitle.Text = news switch
        {
            0 => GetString("journey_news_title"),
            < GamesADay => GetString("journey_since_today"),
            _ => GetString("journey_since_days", (news + GamesADay / 2) / GamesADay),
        };
        NewsText.Text = news == 0 ? GetString("journey_news_hint") : GetString("journey_since_games", news);
        // With lastSeen set, before can only be null because the season changed. These texts then
        // replace the ones set above.
        if (before is null && lastSeen is not null && league.Newcomers > 0)
        {
            // The first look at a new season. Who has never been here misses nobody.
            NewsTitle.Text = GetString("journey_newcomers", league.Newcomers);
            NewsText.Text = league.ListGone.Count == 0
                ? GetString("journey_newcomers_hint")
                : GetString("journey_gone", string.Join(", ", league.ListGone.Take(MostNames).Select(player => player.Name)));
        }

        // ShowNews runs again after each load, so the old results have to go first.
        Games.Children.Clear();
        // The first six played games in the order of ListScores; nothing is sorted here.
        foreach (JourneyScore score in played.Take(MostGames))
        {
            Games.Children.Add(new StackPanel
            {
                Width = 112,
                Height = 60,
                Spacing = 4,
                Children = { CreateSide(league, score.HomeTeamId, score.HomeScore, score.VisitorScore), CreateSide(league, score.VisitorTeamId, score.VisitorScore, score.HomeScore) },
            });
        }
    }

    /// <summary>
    /// The higher score is set strong; in a draw neither side is. A club the league doesn't know
    /// keeps its points but has no logo.
    /// </summary>
    private static StackPanel CreateSide(JourneyLeagueInfo league, string teamId, int points, int others) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 10,
        Children =
        {
            new PictureView { Source = league.GetTeamById(teamId) is { } team ? TeamUiUtils.GetTeamLogo(team.GetTeamLogo()) : null, Width = 28, Height = 28 },
            new TextBlock { Text = Figures.Whole(points), Classes = { "number", points > others ? "strong" : "second" }, FontSize = 16, MinWidth = 34, VerticalAlignment = VerticalAlignment.Center },
        },
    };

    /// <summary>Nothing for a game of clubs that the league doesn't name.</summary>
    private ScoreboardRow? CreateRow(JourneyLeagueInfo league, JourneyScore score) =>
        league.GetTeamById(score.HomeTeamId) is { } home && league.GetTeamById(score.VisitorTeamId) is { } visitor
            ? new ScoreboardRow(CreateSide(visitor, score, score.VisitorScore), CreateSide(home, score, score.HomeScore), GetString("scoreboard_at"))
            : null;

    /// <summary>
    /// A game still to be played gets null for its points, so that it can't pass for a score of 0.
    /// </summary>
    private static ScoreboardSide CreateSide(JourneyTeam team, JourneyScore score, int points) =>
        new(team.TeamName, TeamUiUtils.GetTeamLogo(team.GetTeamLogo()), TeamUiUtils.ParseColor(team.TeamColor), score.IsPlayed() ? points : null);

    /// <summary>
    /// TablePage is null until InitializeComponent has set it, so a selection raised before that is
    /// passed over. Later the table takes the place of both the sea and the news.
    /// </summary>
    private void OnTabSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (TablePage is { } page)
        {
            page.IsVisible = Tabs.SelectedIndex == 1;
            Sea.IsVisible = !page.IsVisible;
            News.IsVisible = leagueInfo is not null && !page.IsVisible;
        }
    }

    /// <summary>
    /// Rank counts from 1 and the list from 0, so rank 1 opens the team at index 0.
    /// </summary>
    private void OnTeamOpened(object? sender, RowOpenedEventArgs e) => OnTeamClick(leagueInfo!.GetStandings()[((StandingsRow)e.Item).Rank - 1]);

    private void OnTeamClick(JourneyTeam team) => NavigateToScreen<JourneyTeamScreen>(new JourneyArgs(team.TeamId));

    /// <summary>Whoever had a good week is proposed; the vote itself is cast on his page.</summary>
    private async void OnPlayerOfWeekClick(object? sender, RoutedEventArgs e)
    {
        if (leagueInfo is not { } league)
        {
            return;
        }

        // Held in a local, because a load that ends while the picker is open may replace
        // leagueInfo, and the chosen index must still fit this list.
        List<JourneyPlayer> candidates = league.ListCandidates;
        int chosen = await new GenericStringPickerPopup().Show(
            GetString("journey_who"),
            [.. candidates.Select(player => GetString("journey_candidate", player.Name, league.GetTeamById(player.TeamId)?.TeamName ?? "", player.Ppg))],
            -1);
        // A negative index means that nobody was chosen. The roster is fetched and saved before
        // the player screen opens, as that one closes at once when it can't find the player.
        if (chosen >= 0 && await Ask(GetString("journey_loading"), () => StudioApi.GetJourneyTeamPlayers(GetSessionId(), candidates[chosen].TeamId), "journey_loading_error") is { } roster)
        {
            Studio.SaveJourneyPlayers(candidates[chosen].TeamId, roster.ListPlayers);
            NavigateToScreen<JourneyPlayerScreen>(new JourneyArgs(candidates[chosen].TeamId, candidates[chosen].PlayerId));
        }
    }

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_journey");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
