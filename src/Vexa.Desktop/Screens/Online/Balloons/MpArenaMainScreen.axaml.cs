/*
 * Paints the day's courts, the opponents and the balloon from the account in CurrentMpProfile, and
 * takes the coach through an arena game. On arrival the page is painted from the cached account;
 * Renew then asks the studio for account and opponents and paints again. OnPlayClick finds, plays
 * and books a game and leaves its outcome in untold. While that is set, Renew doesn't paint; the
 * next OnNavigateTo lets the balloon rise, then ShowReward tells the outcome and empties the
 * field.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Courts under balloons, as high as the rating that they ask for. The player's own balloon rises with each win, and the day's points open chests.</summary>
public sealed partial class MpArenaMainScreen : AbstractMpScreen
{
    private const string Leaderboard = "arenaDailyPoints";

    /// <summary>
    /// How many children Plan has from the markup. ShowCourts removes what comes after them, so the
    /// constructor has to count before a court is hung.
    /// </summary>
    private readonly int scenery;
    private readonly List<HangingCourt> courts = [];

    /// <summary>
    /// Nothing until ShowCourts has run. A click changes it, and a rebuild of the courts sets it
    /// back to the highest open one.
    /// </summary>
    private MpArenaCourt? selectedCourt;

    /// <summary>What a game has brought waits until the player has read how it went.</summary>
    private (OnlineMatch Match, string Words, int Points, int Elo, int Money)? untold;

    public MpArenaMainScreen()
    {
        InitializeComponent();
        scenery = Plan.Children.Count;
        Reset.Ended += () => Renew().Watch();
        (LowMark.Text, MiddleMark.Text) = (Figures.Grouped(MpArenaCourts.GetHeight(0)), Figures.Grouped(MpArenaCourts.GetHeight(1)));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_ARENA_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The shop has taken money in between.
        CurrentMpProfile = Studio.GetUserAccount();
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        // The order matters: UpdateUi lets the balloon rise only while untold is set, and
        // ShowReward empties it.
        UpdateUi();
        ShowReward();
        // Coming back on the same day keeps the opponents that are listed. A reset time of 0
        // counts as passed, so then the studio is asked again.
        if (!fromBack || CurrentMpProfile.NextArenaResetTime <= TimeUtils.GetCurrentTimestamp())
        {
            Renew().Watch();
        }
    }

    /// <summary>Another day has other courts and other people.</summary>
    private async Task Renew()
    {
        // The account comes first; if it can't be had, the opponents aren't asked for. After such
        // a failure the page is still painted below, from what was known.
        try
        {
            await LoadUserInfo();
            await LoadOpponents();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            DisplayNetworkError();
        }

        // The balloon waits for its coach.
        if (IsOnTop && untold is null)
        {
            UpdateUi();
        }
    }

    private async Task LoadOpponents()
    {
        if (await StudioApi.GetArenaOpponents(GetSessionId()) is not { Success: true } answer)
        {
            DisplayNetworkError();
            return;
        }

        List<ArenaOpponentRow> rows = [.. answer.ListOpponents.Select(ArenaOpponentRow.Of)];
        Opponents.ItemsSource = rows;
        // Chooses the first opponent who isn't marked as highest: with marks yes, no, no that is
        // index 1. FindIndex gives -1 when there is no such row, and Max turns that into 0.
        Opponents.SelectedIndex = Math.Max(0, rows.FindIndex(row => !row.IsHighest));
        // The list chooses its first row by itself, and says so before it can name it.
        NameOpponent();
    }

    private void UpdateUi()
    {
        StudioUser user = CurrentMpProfile!;
        Energy.Text = GetString("mp_left_today", user.ArenaEnergy);
        DailyPoints.Text = GetString("mp_arena_points_daily", Figures.Whole(user.ArenaDailyPoints));
        Money.Text = GetString("mp_arena_money", Figures.Grouped(user.ArenaCurrency));
        Chests.Show(user);
        bool isChestWaiting = ArenaChests.IsWaiting(user);
        ClaimButton.IsEnabled = isChestWaiting;
        // With 1 tier taken today the button names the place of chest 2; from ChestsADay on there
        // is no next one to name.
        ClaimButton.Content = user.ArenaDailyTiers >= ArenaChests.ChestsADay ? GetString("mp_arena_all_open") : GetString("mp_arena_open_chest", Figures.Place(user.ArenaDailyTiers + 1));
        if (user.NextArenaResetTime > 0)
        {
            Reset.Show("{0}", user.NextArenaResetTime);
        }

        Balloon.Show(CoachTeam!, user.ArenaElo, isRising: untold is not null);
        (LowMark.IsVisible, MiddleMark.IsVisible) = (!ClubBalloon.Hides(user.ArenaElo, MpArenaCourts.GetHeight(0)), !ClubBalloon.Hides(user.ArenaElo, MpArenaCourts.GetHeight(1)));
        ShowCourts(user);
    }

    private void ShowCourts(StudioUser user)
    {
        List<MpArenaCourt> today = GameAssets.Get<MpArenaCourts>().ListToday();
        List<bool> open = [.. today.Select((_, place) => MpArenaCourts.IsOpen(place, user.ArenaElo))];
        // Rebuilds only when the courts, their order or what is open differ from what hangs there.
        // A rating that has just opened a court turns its pair from false to true, which is a
        // difference. Without one, the coach's own choice of court stays.
        if (!courts.Select(court => (court.Court, court.IsOpen)).SequenceEqual(today.Zip(open)))
        {
            // Has to be gathered before courts is cleared. On the first build it is empty.
            HashSet<MpArenaCourt> hidden = [.. courts.Where(court => !court.IsOpen).Select(court => court.Court)];
            Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
            courts.Clear();
            foreach ((int place, MpArenaCourt court) in today.Index())
            {
                HangingCourt hanging = new(court, place, open[place]);
                hanging.Click += (_, _) => OnCourtClick(hanging, place);
                courts.Add(hanging);
                Plan.Add(hanging, hanging.GetPlace());
                // Closed courts hang in clouds. One that was closed until this rebuild gets them
                // once more if motion is full, though it is open now.
                if (!hanging.IsOpen || (hidden.Contains(court) && Motion.Instance.IsFull))
                {
                    Plan.Children.AddRange(hanging.CreateClouds());
                }
            }

            // The highest of those that are open.
            selectedCourt = today[open.LastIndexOf(true)];
        }

        courts.ForEach(court => court.Show(CoachTeam!, court.Court == selectedCourt));
    }

    private void OnCourtClick(HangingCourt court, int place)
    {
        if (!court.IsOpen)
        {
            Toast(GetString("mp_arena_courts_locked_hint", Figures.Grouped(MpArenaCourts.GetHeight(place))));
            return;
        }

        selectedCourt = court.Court;
        courts.ForEach(other => other.Show(CoachTeam!, other == court));
    }

    private void OnOpponentClick(object? sender, SelectionChangedEventArgs e) => NameOpponent();

    private void NameOpponent() =>
        PlayButton.Content = Opponents.SelectedItem is ArenaOpponentRow row ? GetString("mp_arena_play", row.Club.Name) : GetString("mp_tip_off");

    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        StudioUser user = CurrentMpProfile!;
        if (Opponents.SelectedItem is not ArenaOpponentRow { Coach: var opponent } || selectedCourt is not { } court)
        {
            DisplayNetworkError();
            return;
        }

        if (user.ArenaEnergy < 1)
        {
            ToastWithTranslation("mp_energy_error");
            return;
        }

        if (!CheckIfTeamRosterIsValid(CoachTeam!))
        {
            ToastWithTranslation("mp_save_lineup_centers");
            return;
        }

        // The steps run in this order, and the first that fails ends the attempt before anything
        // is played. FindGame and ReadTeam have told the coach why by then; a plans popup that
        // gives false ends it without a word.
        if (await FindGame(() => ArenaGame.Find(GetSessionId(), opponent, court)) is not { } game
            || await ReadTeam(game.Opponent) is not { } team
            || !await new PlansPopup(CoachTeam!, team).Show())
        {
            return;
        }

        if (await PlayMatch(game) is not var (match, answer, words) || answer is not MpArenaGameResponse result)
        {
            // Whoever is up there may be somebody else by now.
            await Renew();
            return;
        }

        // Works out the differences before Book writes the new totals into the same user: 1200
        // before and 1225 in the answer give 25, but after Book they would give 0.
        untold = (match, words, result.Points, result.ArenaElo - user.ArenaElo, result.ArenaCurrency - user.ArenaCurrency);
        Book(user, result);
        SendEvent(match.HasWon ? "EVENT_MP_ARENA_PLAY_WIN" : "EVENT_MP_ARENA_PLAY_LOSS");
        await Follow(match, game.Opponent);
        // The coach may have left while the match was shown. Coming back from the box score runs
        // OnNavigateTo, which tells the reward.
        if (IsOnTop)
        {
            ShowBoxScore(match, game.Opponent.GamerTag);
        }

        await Renew();
    }

    /// <summary>
    /// Serves games and opened chests alike. The answer carries totals, not differences, so they
    /// replace what the account held, and booking the same answer twice changes nothing.
    /// </summary>
    private static void Book(StudioUser user, MpArenaGameResponse answer)
    {
        (user.ArenaEnergy, user.ArenaElo, user.ArenaDailyPoints) = (answer.ArenaEnergy, answer.ArenaElo, answer.ArenaDailyPoints);
        (user.ArenaCurrency, user.ArenaDailyTiers) = (answer.ArenaCurrency, answer.ArenaDailyTiers);
        Studio.SaveUserAccount(user);
    }

    private void ShowReward()
    {
        if (untold is not var (match, words, points, elo, money))
        {
            return;
        }

        untold = null;
        Reward.IsVisible = true;
        RewardResult.Text = $"{match.HomeScore}-{match.VisitorScore}, {match.Opponent}";
        RewardWords.Text = words;
        RewardEloLabel.Text = Figures.Signed(elo);
        RewardPoints.Text = Figures.Signed(points);
        RewardCurrencyLabel.Text = Figures.Signed(money);
    }

    private async void OnClaimRewardClick(object? sender, RoutedEventArgs e)
    {
        StudioUser user = CurrentMpProfile!;
        if (!ArenaChests.IsWaiting(user) || await Ask(GetString("mp_arena_claim_loading"), () => StudioApi.ClaimArenaReward(GetSessionId())) is not { } answer)
        {
            return;
        }

        // The gain has to be read before Book: 300 held and 450 in the answer show 150.
        Toast(GetString("mp_arena_claim_success", answer.ArenaCurrency - user.ArenaCurrency));
        Book(user, answer);
        UpdateUi();
    }

    private void OnLeaderboardsClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(Leaderboard);

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpArenaShopScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_arena");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
