/*
 * Runs the weekly event: progress, guest, rank, tickets and the way into a game. OnNavigateTo
 * draws what is stored and starts Renew, which loads event, user and rank and draws again; both
 * countdowns start it too when they end. UpdateUi hands the same event and user to the Show
 * methods, each of which fills one part of the screen. OnPlayGameClick and OnSignClick work on the
 * loaded event and profile.
 */
using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The event of the week from inside its train. The line above the window leads to the goal, the guest sits opposite, and a game is a ticket.
/// </summary>
public sealed partial class MpWeeklyLiveEventScreen : AbstractMpScreen
{
    public const string LeaderboardId = "weeklyLiveEventPoints";

    private MpWeeklyLiveEvent? liveEvent;
    /// <summary>
    /// The coach's rank on the leaderboard; 0 means that none is known.
    /// </summary>
    private int place;

    public MpWeeklyLiveEventScreen()
    {
        InitializeComponent();
        End.Ended += () => Renew().Watch();
        Reset.Ended += () => Renew().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_WEEKLY_LIVE_EVENT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Read again from the store on each visit, so that what other screens have saved shows at
        // once.
        CurrentMpProfile = Studio.GetUserAccount();
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        // A stored event that has ended is dropped. Then UpdateUi draws nothing until Renew has
        // brought a new one.
        liveEvent = Studio.GetWeeklyLiveEvent() is { } known && !known.IsFinished() && !known.IsFinishedWithTime() ? known : null;
        UpdateUi();
        Renew().Watch();
    }

    /// <summary>The event's train with its guest, who is one of the league's men or women.</summary>
    public static RidePicture Draw(MpWeeklyLiveEvent ride) => RidePicture.Of(
        ride.HeaderImage,
        TeamUiUtils.ParseColor(ride.Color),
        TeamUiUtils.ParseColor(ride.TrimColor),
        EventPlayers.Find(ride.FeaturedPlayerId) is { } guest ? Person.Of(guest) : null);

    private async Task Renew()
    {
        bool isHere = await Refresh(async () =>
        {
            if (await StudioApi.GetWeeklyLiveEvent(GetSessionId()) is { Success: true, WeeklyLiveEvent: { } loaded })
            {
                // If the answer fails or holds no event, the former one stays and is judged below.
                liveEvent = loaded;
                Studio.SaveWeeklyLiveEvent(loaded);
            }

            await LoadUserInfo();
            // Looks for the coach's own tag among the rows returned, after LoadUserInfo has had
            // its turn with the profile. No answer or no such row gives 0.
            place = (await StudioApi.GetLeaderboardData(GetSessionId(), LeaderboardId))?.Find(user => user.GamerTag == CurrentMpProfile?.GamerTag)?.Rank ?? 0;
        });
        if (!isHere)
        {
            return;
        }

        // With nothing to show, neither stored nor loaded, or with an event that is over, the
        // screen closes.
        if (liveEvent is null || liveEvent.IsFinished())
        {
            Finish(true);
            return;
        }

        // Whoever is here needs no announcement.
        GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.LastSeenLiveEventId, liveEvent.Id);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (liveEvent is not { } ride || CurrentMpProfile is not { } user)
        {
            return;
        }

        MpEventPlayer? guest = EventPlayers.Find(ride.FeaturedPlayerId);
        Ride.Source = Draw(ride);
        // GetWay gives a fraction for the line. A challenge with 30 of 120 points is at 0.25, with
        // at least 1 as divisor so that a goal of 0 can't divide by zero. With two sides it is
        // their balance. Otherwise the rank counts: first place is at 1, fourth at 1 / √4 = 0.5,
        // and without points or rank it is 0.
        ProgressBar.Source = new StopsPicture(GetWay(ride, user), TeamUiUtils.ParseColor(ride.TrimColor));
        EventTitle.Text = GetString(ride.Name);
        EventDescription.Text = GetString(ride.Description);
        End.Show(GetString("mp_live_end_formatter"), ride.EndInMilliseconds);
        ShowRule(ride);
        // Has to come after EventDescription is set above, because an event with two sides writes
        // its score over it.
        ShowGoal(ride, user, guest);
        ShowGuest(ride, user, guest);
        // A rank shows once there are points as well; until then there is a dash.
        RankLabel.Text = place > 0 && user.WeeklyLiveEventPoints > 0 ? Figures.Place(place) : "–";
        AutomationProperties.SetName(RankButton, $"{GetString("mp_sill_ranking")}, {RankLabel.Text}");
        CurrencyLabel.Text = Figures.Grouped(user.LiveCurrency);
        ShowTickets(ride, user);
    }

    /// <summary>To the goal; past the others; or to where two sides part.</summary>
    private double GetWay(MpWeeklyLiveEvent ride, StudioUser user) =>
        ride.IsChallenge() ? user.WeeklyLiveEventPoints / (double)Math.Max(1, ride.PointsGoal)
        : ride.SidesPoints is [var left, var right] ? new SideScore(left, right).Balance
        : place > 0 && user.WeeklyLiveEventPoints > 0 ? 1 / Math.Sqrt(place)
        : 0;

    private void ShowRule(MpWeeklyLiveEvent ride)
    {
        // The first modifier is an index into the two translated arrays. Without modifiers it is
        // -1, which leaves the label empty and takes the text from the game's configuration
        // instead. An index past the end gives null.
        int rule = ride.Modifiers.FirstOrDefault(-1);
        SpecialModeLabel.Text = GetStringArray("mp_modifiers").ElementAtOrDefault(rule);
        SpecialModeText.Text = rule >= 0 ? GetStringArray("mp_modifiers_descriptions").ElementAtOrDefault(rule) : ride.GameConfig?.GetConfigLabel(TranslationService.Instance);
    }

    private void ShowGoal(MpWeeklyLiveEvent ride, StudioUser user, MpEventPlayer? guest)
    {
        int points = user.WeeklyLiveEventPoints;
        bool isReached = ride.IsGoalReached(points);
        EventPoints.Text = ride.IsChallenge() ? GetString("weekly_points_goal", Figures.Grouped(points), Figures.Grouped(ride.PointsGoal)) : GetString("weekly_points_total", Figures.Grouped(points));
        RewardLabel.Text = GetString(isReached ? ride.GoalAchievedMessage : ride.RewardLabel, guest?.Name);
        if (ride.SidesPoints is [var left, var right])
        {
            string sides = new SideScore(left, right).Describe(this, GetString(ride.SidesLabel[0]), GetString(ride.SidesLabel[1]));
            // Sides count from 1 and labels from 0, so side 2 reads SidesLabel[1]. A coach without
            // a side sees the score alone.
            EventDescription.Text = user.HasNoWeeklyLiveEventSide() ? sides : $"{GetString("weekly_on_side", GetString(ride.SidesLabel[user.WeeklyLiveEventSide - 1]))}. {sides}";
        }
    }

    private void ShowGuest(MpWeeklyLiveEvent ride, StudioUser user, MpEventPlayer? guest)
    {
        FeaturedPlayerName.Text = guest?.Name ?? GetString("mp_live_weekly_featured_title_none");
        FeaturedPlayerHint.Text = guest is null ? null : $"#{guest.JerseyNumber}, {GetString("weekly_along")}";
        GuestPlate.IsVisible = guest is not null;
        // Set first, because visibility and caption below are read from it. If the guest can't
        // join, the button stays in sight, disabled, with the words for a collected player. If he
        // can, it offers the promo price, unless the goal is reached, which hides it.
        SignButton.IsEnabled = EventPlayers.CanJoin(CoachTeam, ride.FeaturedPlayerId);
        // Nobody pays for a guest whom he has won and who only waits to be let in.
        SignButton.IsVisible = guest is not null && !(SignButton.IsEnabled && ride.IsGoalReached(user.WeeklyLiveEventPoints));
        SignButton.Content = SignButton.IsEnabled ? GetString("weekly_hire", Figures.Grouped(ride.EventPlayerPricePromo)) : GetString("mp_live_shop_collected");
    }

    private void ShowTickets(MpWeeklyLiveEvent ride, StudioUser user)
    {
        Tickets.Show(user.WeeklyLiveEventEnergy, ride.MaxEnergy);
        EnergyLabel.Text = GetString("live_tickets_left", user.WeeklyLiveEventEnergy);
        // A reset time of 0 means that there is no countdown to show.
        Reset.IsVisible = ride.NextResetTime > 0;
        if (Reset.IsVisible)
        {
            Reset.Show(GetString("weekly_tickets_new"), ride.NextResetTime);
        }
    }

    private async void OnPlayGameClick(object? sender, RoutedEventArgs e)
    {
        // The checks go from what the screen needs, through the line-up, to the tickets, so
        // nothing is asked of the coach or the server for a game that can't start.
        if (liveEvent is not { } ride || CurrentMpProfile is not { } user || CoachTeam is not { } team)
        {
            DisplayNetworkError();
            return;
        }

        if (!CheckIfTeamRosterIsValid(team))
        {
            ToastWithTranslation("mp_save_lineup_centers");
            return;
        }

        if (user.WeeklyLiveEventEnergy < 1)
        {
            ToastWithTranslation("mp_energy_error");
            return;
        }

        // Stays -1 when the event has no sides or the coach has already chosen one.
        int side = -1;
        if (ride is { HasSides: true, SidesLabel.Length: >= 2 } && user.HasNoWeeklyLiveEventSide())
        {
            // The picker's index counts from 0 and sides from 1, so the second entry becomes side
            // 2. An index of -1 becomes 0 and ends the click.
            side = 1 + await new GenericStringPickerPopup().Show(GetString("mp_live_weekly_pick_side"), [.. ride.SidesLabel.Select(key => GetString(key))]);
            if (side < 1)
            {
                return;
            }
        }

        // The way back leads to the train.
        if (await FindGame(() => WeeklyGame.Find(GetSessionId(), ride, side, user.WeeklyLiveEventPoints)) is { } game && IsOnTop)
        {
            // Reached when a game was found and this screen is still on top, so a late answer
            // doesn't pull the coach away from where he has gone since.
            NavigateToScreen<MpOpponentScreen>(new OnlineGameArgs(game));
        }
    }

    private async void OnSignClick(object? sender, RoutedEventArgs e)
    {
        // The guest is looked up anew from the event, and Sign gets the promo price, as on the
        // button. Events and redraw follow if it returns true.
        if (liveEvent is { } ride && CurrentMpProfile is { } user && EventPlayers.Find(ride.FeaturedPlayerId) is { } guest
            && await Sign(guest, guest.Name, ride.EventPlayerPricePromo, user.LiveCurrency, new LivePlayerRequest { EventPlayerId = guest.EventId }))
        {
            SendEvent("EVENT_LIVE_SHOP_BUY");
            SendEvent("EVENT_LIVE_SHOP_BUY_PROMO");
            // Brings the money and the sign button up to date.
            UpdateUi();
        }
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(LeaderboardId);

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpLiveShopScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_weekly_live");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
