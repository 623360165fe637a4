/*
 * Runs the page of one custom league from its free places to its champion. OnNavigateTo picks the
 * league, LoadLeagueDetails fetches it and replaces selectedLeague and the three lists together,
 * and UpdateUi draws from these fields, either the preparation or the table with the day's games.
 * Whatever changes the league goes to the studio first and then through LoadLeagueDetails again,
 * so the page follows the studio's answer. Two clocks also load it again: arrivals while the
 * league is a draft, and the countdown to the next day.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A league on the fridge: first the places that fill, then the table and the day's games, and in the end its champion.</summary>
public sealed partial class MpCustomLeagueDetailsScreen : AbstractMpScreen
{
    /// <summary>While places are free, somebody may come in at any moment.</summary>
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(3);

    private readonly DispatcherTimer arrivals;
    /// <summary>
    /// Null until OnNavigateTo has accepted its arguments; the members that use it with ! count on
    /// that.
    /// </summary>
    private MpCustomLeague? selectedLeague;
    private List<MpCustomLeagueGamescore> listCurrentDayGamescores = [];
    private List<MpCustomLeagueGamescore> listPastGamescores = [];
    private List<MpCustomLeagueTeamStats> listTeamStats = [];
    private bool isPastShown;

    public MpCustomLeagueDetailsScreen()
    {
        InitializeComponent();
        // This constructor of DispatcherTimer starts the timer at once, hence IsEnabled = false.
        arrivals = new DispatcherTimer(BetweenLooks, DispatcherPriority.Background, (_, _) => LookWhoCame()) { IsEnabled = false };
        NextDayText.Ended += () => LoadLeagueDetails(false).Watch();
    }

    private bool IsAdmin => selectedLeague?.IsAdmin(CurrentMpProfile) == true;

    private string OwnTag => CurrentMpProfile?.GamerTag ?? "";

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CUSTOM_LEAGUE_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the league and the lists as they were loaded; OnAttachedToVisualTree
        // takes up the timer again.
        if (fromBack)
        {
            return;
        }

        if (args is not MpCustomLeagueDetailsArgs { LeagueId: var id } || CoachTeam is null)
        {
            Finish(true);
            return;
        }

        // A league that Studio doesn't hold starts as an empty one with only its id, which is all
        // the request needs; the answer then replaces it.
        selectedLeague = Studio.GetCustomLeagueById(id) ?? new MpCustomLeague { LeagueId = id };
        ToolbarTitle.Text = selectedLeague.LeagueName;
        LoadLeagueDetails(true).Watch();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        arrivals.IsEnabled = selectedLeague?.Status == CustomLeagueStatus.Draft;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        arrivals.Stop();
    }

    private void LookWhoCame()
    {
        if (IsOnTop)
        {
            LoadLeagueDetails(false).Watch();
        }
    }

    /// <summary>
    /// With showLoading the request goes through Ask and its message. Without it a failure leaves
    /// the page as it is, which suits the reloads nobody asked for.
    /// </summary>
    private async Task LoadLeagueDetails(bool showLoading)
    {
        string id = selectedLeague!.LeagueId;
        MpCustomLeagueDetailsApiResponse? loaded = showLoading
            ? await Ask(GetString("mp_custom_league_loading"), () => StudioApi.GetLeagueDetails(GetSessionId(), id))
            : await StudioApi.GetLeagueDetails(GetSessionId(), id).OrNothing();
        if (!await WaitUntilSeen())
        {
            return;
        }

        if (loaded?.League is { } league)
        {
            // Must be worked out before selectedLeague is replaced: only the step from InProgress
            // to Finished is celebrated, so reloading a league that was already over stays quiet.
            bool hasJustWon = selectedLeague.Status == CustomLeagueStatus.InProgress && league.Status == CustomLeagueStatus.Finished && league.GetWinnerTag() == OwnTag;
            selectedLeague = league;
            (listCurrentDayGamescores, listPastGamescores, listTeamStats) = (loaded.ListGamescores, loaded.ListPastGamescores, loaded.ListTeamStats);
            UpdateUi();
            if (hasJustWon)
            {
                PaperRain.IsVisible = true;
                FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            }
        }
        else if (showLoading && !LeaguePage.IsVisible && !PreparePage.IsVisible)
        {
            // There is nothing to show, and the player has been told why.
            Finish(true);
        }
    }

    private void UpdateUi()
    {
        MpCustomLeague league = selectedLeague!;
        ToolbarTitle.Text = league.LeagueName;
        bool isPreparing = league.Status is CustomLeagueStatus.Draft or CustomLeagueStatus.ReadyToStart;
        (PreparePage.IsVisible, LeaguePage.IsVisible) = (isPreparing, !isPreparing);
        // An answer can come after the screen was detached; without the look at VisualRoot the
        // timer would start again after OnDetachedFromVisualTree had stopped it.
        arrivals.IsEnabled = league.Status == CustomLeagueStatus.Draft && VisualRoot is not null;
        if (isPreparing)
        {
            UpdatePreparation(league);
            return;
        }

        // CurrentDay counts from 0, so a stored 2 reads as day 3.
        DayText.Text = league.Status == CustomLeagueStatus.Finished ? GetString("mp_custom_league_status_finished") : GetString("league_day", league.CurrentDay + 1, league.DaysCount);
        Standings.ItemsSource = MpCustomLeagueTeamStats.Rank(listTeamStats).Select((team, index) => LeagueTableRow.Of(GetClub(team), index + 1)).ToList();
        UpdateScoreboardUi();
        (RuleName.Text, RuleText.Text) = LeagueRules.Describe(league.Modifiers.FirstOrDefault(-1));
        UpdateRanks();
    }

    private void UpdatePreparation(MpCustomLeague league)
    {
        DayText.Text = LeagueRules.GetStatus(league);
        Letters.Source = new MagnetLettersPicture(league.LeagueName);
        AutomationProperties.SetName(Letters, league.LeagueName);
        // The clubs keep the order of listTeamStats, since LeaguePlaces fades in those beyond the
        // count it showed before; sorting them here could animate the wrong ones.
        Places.Show(league.ParticipantsCount, listTeamStats.ConvertAll(team => GetClub(team) is var club ? (club.Emblem, $"{club.Name}, {club.Coach}") : default));
        PrepareParticipantsCount.Text = GetString("mp_custom_league_admin_prepare_participants", league.GetParticipantsCount(), league.ParticipantsCount);
        bool isFull = league.Status == CustomLeagueStatus.ReadyToStart;
        PrepareHint.Text = GetString(!IsAdmin ? "league_wait" : isFull ? "league_ready" : "league_prepare");
        PrepareLeagueAdminCard.IsVisible = IsAdmin;
        PrepareInvitationCode.Text = league.LeagueId;
        // The next step is the one that is coloured.
        FillButton.IsVisible = !isFull;
        FillButton.Classes.Set("primary", !isFull);
        FillButton.IsDefault = !isFull;
        // Full or not, just one of the two buttons is the default; OnStartLeagueClick still checks
        // the count for itself.
        StartButton.Classes.Set("primary", isFull);
        StartButton.IsDefault = isFull;
    }

    private void UpdateScoreboardUi()
    {
        MpCustomLeague league = selectedLeague!;
        // The player's open game gets a card of its own and is left out of the list below; the
        // past view has no such card.
        MpCustomLeagueGamescore? own = isPastShown ? null : listCurrentDayGamescores.Find(game => league.IsToBePlayedBy(CurrentMpProfile, game));
        bool isFinished = league.Status == CustomLeagueStatus.Finished;
        bool isRunning = league.Status == CustomLeagueStatus.InProgress;
        GamesTitle.Text = GetString(isPastShown ? "league_past" : isFinished ? "league_over" : "league_today");
        OwnGame.IsVisible = own is not null;
        if (own is not null)
        {
            LeagueClub? opponent = FindClub(own.HomeTeamId == OwnTag ? own.VisitorTeamId : own.HomeTeamId);
            (OwnLogo.Source, OpponentLogo.Source) = (FindClub(OwnTag)?.Emblem, opponent?.Emblem);
            PlayButton.Content = GetString("league_play", opponent?.Team.Name);
        }

        // The player's own games come first.
        List<MpCustomLeagueGamescore> shown = isPastShown ? listPastGamescores : listCurrentDayGamescores;
        // True comes first in descending order and ties keep theirs, so the player's other games
        // lead the day, while past games stay in the order in which they were loaded.
        Games.ItemsSource = shown.Where(game => game != own).OrderByDescending(game => !isPastShown && game.Involves(OwnTag)).Select(CreateRow).ToList();
        MpCustomLeagueTeamStats? champion = isFinished && !isPastShown ? MpCustomLeagueTeamStats.FindChampion(league, listTeamStats) : null;
        FinishedLeagueCard.IsVisible = champion is not null;
        if (champion is not null)
        {
            (ChampionTeamLogo.Source, ChampionTeamName.Text) = (GetClub(champion).Emblem, GetClub(champion).Name);
        }

        // The own game counts here too: a day with nothing but that game shows its card and no
        // word of emptiness.
        EmptyScoreboardCard.IsVisible = shown.Count == 0 && champion is null;
        EmptyScoreboardCard.Text = GetString(isPastShown ? "league_past_empty" : "league_today_empty");
        // The button names the view it leads to, not the one that is shown.
        PastButton.Content = GetString(!isPastShown ? "league_past" : isFinished ? "league_over" : "league_today");
        AdminAdvanceLeagueButton.IsVisible = IsAdmin && isRunning;
        // Without games the day has yet to be opened, with games it can be ended; both go through
        // OnAdvanceLeagueClick.
        AdminAdvanceLeagueButton.Content = GetString(listCurrentDayGamescores.Count == 0 ? "league_open_day" : "league_end_day");
        AdminAdvanceLeagueButton.Classes.Set("primary", own is null && !isPastShown);
        AdminAdvanceLeagueButton.IsDefault = own is null;
        NextDay.IsVisible = !IsAdmin && isRunning;
        // Outside a running league neither the admin's button nor the countdown is there, so this
        // button takes both columns.
        Grid.SetColumnSpan(PastButton, isRunning ? 1 : 2);
        if (NextDay.IsVisible)
        {
            DateTimeOffset now = GameWorld.Current.Clock.GetLocalNow();
            // Counts down to the next midnight in the game clock's local time: at 21:30 +02:00
            // that is two and a half hours away. Its end sets off the reload hooked up in the
            // constructor.
            NextDayText.Show(GetString("league_next_day"), new DateTimeOffset(now.Date.AddDays(1), now.Offset).ToUnixTimeMilliseconds());
        }
    }

    private LeagueGameRow CreateRow(MpCustomLeagueGamescore game)
    {
        (LeagueClub? home, LeagueClub? visitor) = (FindClub(game.HomeTeamId), FindClub(game.VisitorTeamId));
        // A past game gives its day, counted from 1. Of today's, a played one says nothing and an
        // open one says who plays it, or that it is played later if FindPlayer names nobody.
        string note = isPastShown ? GetString("league_day_short", game.GamedayIndex + 1)
            : game.HasBeenPlayed ? ""
            : selectedLeague!.FindPlayer(game) is { } tag ? GetString("league_plays", FindClub(tag)?.Coach)
            : GetString("league_plays_later");
        return new LeagueGameRow(game, visitor?.Emblem, home?.Emblem, GetString("league_pair", visitor?.Name, home?.Name), note) { IsOwn = game.Involves(OwnTag) };
    }

    private LeagueClub? FindClub(string tag) => listTeamStats.Find(team => team.GamerTag == tag) is { } stats ? GetClub(stats) : null;

    /// <summary>
    /// Passing CoachTeam does two things in LeagueClub.Of: the player's club shows its present name
    /// and colours instead of those in the stats, and it is marked as his own.
    /// </summary>
    private LeagueClub GetClub(MpCustomLeagueTeamStats stats) => LeagueClub.Of(stats, stats.GamerTag == OwnTag ? CoachTeam : null);

    private void UpdateRanks()
    {
        RanksTitle.Text = GetString("league_among", listTeamStats.Count);
        Ranks.Children.Clear();
        foreach ((int row, LeagueFigure figure) in LeagueFigure.All.Index())
        {
            // While CurrentDay is 0 no place is worked out, and a dash is shown instead.
            int? place = selectedLeague!.CurrentDay > 0 ? figure.GetPlace(listTeamStats, OwnTag) : null;
            TextBlock name = new() { Text = GetString(figure.NameKey), Classes = { "body" } };
            TextBlock rank = new() { Text = place is { } known ? Figures.Place(known) : "–", FontSize = 15, FontWeight = Avalonia.Media.FontWeight.ExtraBold };
            Grid.SetRow(name, row);
            Grid.SetRow(rank, row);
            Grid.SetColumn(rank, 1);
            Ranks.Children.AddRange([name, rank]);
        }
    }

    /// <summary>
    /// Holds league, team and game in locals, since a reload during one of the waits may replace
    /// the fields. The player can still turn back at PlansPopup; LeagueMatch.Play runs only after
    /// it.
    /// </summary>
    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        if (selectedLeague is not { } league || CoachTeam is not { } team || listCurrentDayGamescores.Find(open => league.IsToBePlayedBy(CurrentMpProfile, open)) is not { } game)
        {
            return;
        }

        string loading = GetString("mp_play_loading", team.Name);
        if (await Ask(loading, async () => (BasketballTeam?)await LeagueMatch.FindOpponent(GetSessionId(), game, OwnTag), "mp_play_game_error") is not { } opponent
            || !await new PlansPopup(team, opponent).Show())
        {
            return;
        }

        // Set inside the request below before its reply is returned, so a non-null answer means
        // that match is there.
        OnlineMatch match = null!;
        MpApiResponse? answer = await Ask(loading, async () =>
        {
            if (league.ShouldForceSave)
            {
                await BringLineup();
            }

            (match, MpApiResponse? reply) = await LeagueMatch.Play(GetSessionId(), league, game, OwnTag, team);
            if (reply is { Success: true })
            {
                // Runs only once the own game has succeeded, still under the same loading message;
                // the answer stays that of the own game.
                await LeagueMatch.PlayWaiting(GetSessionId(), league, team);
            }

            return reply;
        }, "mp_play_game_error");
        if (answer is null)
        {
            return;
        }

        SendAnalyticsEvent("EVENT_MP_CUSTOM_LEAGUE_GAME_END");
        await Follow(match, isVisitor: game.VisitorTeamId == OwnTag);
        await LoadLeagueDetails(false);
        if (IsOnTop)
        {
            // Only other coaches have a window to look at.
            ShowBoxScore(match, league.PlayersTags.Contains(game.VisitorTeamId) && game.VisitorTeamId != OwnTag ? game.VisitorTeamId : null, game.VisitorTeamId == OwnTag);
        }
    }

    private async void OnGameOpened(object? sender, RowOpenedEventArgs e)
    {
        // Games gets its rows from CreateRow alone, so the cast holds, and a row opens only if its
        // game has been played.
        MpCustomLeagueGamescore game = ((LeagueGameRow)e.Item).Game;
        MpCustomLeaguesGamescoreDetailsResponse? details = await Ask(
            GetString("mp_custom_league_loading"), () => StudioApi.GetCustomLeagueGameScoreDetails(GetSessionId(), selectedLeague!.LeagueId, game.GamedayIndex, game.HomeTeamId));
        if (details is null || !IsOnTop || CoachTeam is not { } team)
        {
            return;
        }

        // Reading the details off the UI thread keeps the page from stalling; null means that they
        // gave no match to show.
        if (await Task.Run(() => LeagueMatch.Read(details, team)) is { } match)
        {
            ShowBoxScore(match, null, game.VisitorTeamId == OwnTag, !game.Involves(OwnTag));
        }
        else
        {
            ToastWithTranslation("mp_custom_league_score_not_available");
        }
    }

    private void OnPastClick(object? sender, RoutedEventArgs e)
    {
        isPastShown = !isPastShown;
        UpdateScoreboardUi();
    }

    private void OnStatsClick(object? sender, RoutedEventArgs e) =>
        new MpCustomLeagueStatsPopup().Show(selectedLeague!, listTeamStats.ConvertAll(GetClub));

    /// <summary>
    /// The league's id is itself the invitation code.
    /// </summary>
    private async void OnCopyInvitationCodeClick(object? sender, RoutedEventArgs e) => await CopyToClipboard(selectedLeague!.LeagueId, "mp_custom_league_admin_prepare_code_copied");

    private async void OnFillWithAiClick(object? sender, RoutedEventArgs e)
    {
        if (selectedLeague!.GetParticipantsCount() == selectedLeague.ParticipantsCount)
        {
            ToastWithTranslation("mp_custom_league_prepare_ai_fill_error");
        }
        else if (await Administer(StudioApi.FillWithAiParticipants))
        {
            ToastWithTranslation("mp_custom_league_prepare_ai_fill_success");
        }
    }

    private async void OnStartLeagueClick(object? sender, RoutedEventArgs e)
    {
        // Starting takes two requests, StartLeague and then AdminAdvanceLeague. If the first is
        // refused, its reply is handed back and the second isn't sent.
        if (selectedLeague!.GetParticipantsCount() < selectedLeague.ParticipantsCount)
        {
            ToastWithTranslation("mp_custom_league_prepare_start_error_members");
        }
        else if (await Administer(async (session, id) => await StudioApi.StartLeague(session, id) is { Success: false } refused ? refused : await StudioApi.AdminAdvanceLeague(session, id)))
        {
            ToastWithTranslation("mp_custom_league_prepare_start_success");
        }
    }

    /// <summary>Asks only when somebody hasn't played yet: the studio does it for him.</summary>
    private async void OnAdvanceLeagueClick(object? sender, RoutedEventArgs e)
    {
        bool isOwnOpen = listCurrentDayGamescores.Exists(game => !game.HasBeenPlayed && game.Involves(OwnTag));
        // TrueForAll is true for an empty list, so opening a day asks nothing. With 3 of 4 games
        // played the popup comes, and declining it sends no request.
        if (listCurrentDayGamescores.TrueForAll(game => game.HasBeenPlayed)
            || await new ConfirmPopup(GetString("league_end_day_title"), GetString(isOwnOpen ? "league_end_day_own" : "league_end_day_others"), GetString("league_end_day_keep"), GetString("league_end_day")).Show())
        {
            await Administer(StudioApi.AdminAdvanceLeague);
        }
    }

    /// <summary>
    /// Sends an admin's request and loads the page again whether it worked or not. The result tells
    /// only whether Ask brought an answer, and the callers show their success message on that.
    /// </summary>
    private async Task<bool> Administer(Func<string?, string, Task<MpApiResponse?>> act)
    {
        bool isDone = await Ask(GetString("mp_custom_league_loading"), () => act(GetSessionId(), selectedLeague!.LeagueId)) is not null;
        // The overlay stays until the page shows what has changed: nobody presses a button of before.
        await LoadLeagueDetails(isDone);
        return isDone;
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_leagues");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
