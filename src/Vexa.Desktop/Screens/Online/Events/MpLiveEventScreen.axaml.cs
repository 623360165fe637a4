/*
 * Runs the screen of the daily live event: its picture, points, rank, tickets, the choice of a
 * side and the start of a game. OnNavigateTo draws what is already known and then lets Renew fetch
 * the event, the user and the leaderboard; UpdateUi draws all of it from the fields. The event has
 * either two sides that compete or one goal to reach, and ShowPoints and ShowSeat tell these
 * apart. A side picked at a seat stays in sidePicked and goes out only when OnPlayGameClick looks
 * for a game.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The event of the day from inside its train. The line above the window leads to the goal, or stands where two sides part.</summary>
public sealed partial class MpLiveEventScreen : AbstractMpScreen
{
    public const string TournamentLeaderboardId = "liveEventPoints";

    private LiveEvent? liveEvent;
    /// <summary>
    /// The player's own row in the leaderboard. It is null until Renew has found it; then points
    /// count as 0 and the rank is a dash.
    /// </summary>
    private StudioUser? place;

    /// <summary>From 1. It holds from the first game on.</summary>
    private int sidePicked;

    public MpLiveEventScreen()
    {
        InitializeComponent();
        // At the end of the countdown the event is asked for again, and Renew closes the screen if
        // none is open.
        ContestEnd.Ended += () => Renew().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_EVENT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        CurrentMpProfile = Studio.GetUserAccount();
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        // An event kept from before is drawn only while it is open. Otherwise null makes UpdateUi
        // return at once, and the page waits for Renew.
        liveEvent = Studio.GetCurrentLiveEvent() is { } known && known.IsOpen() ? known : null;
        UpdateUi();
        Renew().Watch();
    }

    private async Task Renew()
    {
        bool isHere = await Refresh(async () =>
        {
            if (await StudioApi.GetDailyLiveEvent(GetSessionId()) is { } loaded)
            {
                // Has to come before liveEvent is replaced, or the ids would be equal each time
                // and a side picked for one event would be carried into the next.
                sidePicked = loaded.Id == liveEvent?.Id ? sidePicked : 0;
                liveEvent = loaded;
                Studio.SaveDailyLiveEvent(loaded);
            }

            await LoadUserInfo();
            // Comes after LoadUserInfo, so that the row is looked for with the tag of the profile
            // just loaded.
            place = (await StudioApi.GetLeaderboardData(GetSessionId(), TournamentLeaderboardId))?.Find(user => user.GamerTag == CurrentMpProfile?.GamerTag);
        });
        if (!isHere)
        {
            return;
        }

        // True for an event that has closed as well as for none at all, since null is not true
        // either.
        if (liveEvent?.IsOpen() != true)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (liveEvent is not { } ride || CurrentMpProfile is not { } user)
        {
            return;
        }

        Color line = TeamUiUtils.ParseColor(ride.TrimColor);
        MpEventPlayer? guest = ride.GuestEventPlayer?.EventId is { } id ? EventPlayers.Find(id) : null;
        Ride.Source = RidePicture.Of(ride.Icon, TeamUiUtils.ParseColor(ride.Color), line, guest is null ? null : Person.Of(guest));
        ShowSeat(ride, user);
        EventTitle.Text = GetString(ride.Name);
        EventDescription.Text = GetString(ride.Description);
        EventPointsLabel.Text = GetString(ride.PointsLabel);
        ContestEnd.Show(GetString("mp_live_end_formatter"), ride.EndInMilliseconds);
        // Only the first line counts, cut at its first " - ": "Rule - text - more" gives "Rule"
        // and "text - more". Without a label the empty text still gives an array of one, so both
        // reads below work and the notice is hidden.
        string[] rule = (ride.GameConfig?.GetConfigLabel(TranslationService.Instance) ?? "").Split('\n')[0].Split(" - ", 2);
        Notice.IsVisible = rule.Length == 2;
        (SpecialModeLabel.Text, SpecialModeText.Text) = (rule[0], rule[^1]);
        ShowPoints(ride, place?.Score ?? 0, line);
        RankLabel.Text = place is { Score: > 0 } own ? Figures.Place(own.Rank) : "–";
        AutomationProperties.SetName(RankButton, $"{GetString("mp_sill_ranking")}, {RankLabel.Text}");
        (ShopButton.IsVisible, ShopButton.Content) = (ride.HasShopOfferAttached, GetString(ride.ShopOfferLabel));
        Tickets.Show(user.LiveEventEnergy, ride.MaxEnergy);
        EnergyLabel.Text = GetString("live_tickets_left", user.LiveEventEnergy);
    }

    /// <summary>Who plays along sits there; else it is for the player, who picks his side by it, or for the cat.</summary>
    private void ShowSeat(LiveEvent ride, StudioUser user)
    {
        // Free means that the event has sides and the user has none yet. A guest takes the plate
        // before that is asked. A side already taken counts from 1, so side 2 reads the label at
        // index 1.
        bool isFree = ride.HasSides && user.HasNoDailyLiveEventSide();
        (GuestName.Text, GuestHint.Text) = ride.GuestEventPlayer is { } guest ? (guest.Name, GetString("live_guest"))
            : isFree ? (GetString("mp_live_weekly_pick_side"), null)
            : ride.HasSides ? (GetString(ride.SidesLabel[user.DailyLiveEventSide - 1]), GetString("live_side_seat"))
            : (null, null);
        GuestPlate.IsVisible = GuestName.Text is not null;
        // Exactly one of the two is seen: the plate when there is a name for it, the stowaway when
        // there is none.
        Stowaway.IsVisible = !GuestPlate.IsVisible;
        Seats.Children.Clear();
        // Seats are offered only while the side is free, even if a guest has the plate. The index
        // is raised by 1 because 0 stands for no side.
        Seats.Children.AddRange(isFree ? ride.SidesLabel.Select((label, index) => CreateSeat(GetString(label), index + 1)) : []);
    }

    private Button CreateSeat(string label, int side)
    {
        Button seat = new() { Name = "Seat" + side, Content = label, HorizontalAlignment = HorizontalAlignment.Stretch };
        seat.Classes.Add(side == sidePicked ? "primary" : "over-map");
        seat.Click += (_, _) =>
        {
            // Nothing is sent yet, so the player may change his mind until he plays. UpdateUi
            // replaces the seats, which moves the highlight to the new choice.
            sidePicked = side;
            UpdateUi();
        };
        return seat;
    }

    private void ShowPoints(LiveEvent ride, int points, Color line)
    {
        OwnPoints.Text = Figures.Grouped(points);
        // Matches exactly two values. Null or any other number of sides is treated as an event
        // with a goal.
        if (ride.SidesPoints is [var left, var right])
        {
            SideScore score = new(left, right);
            Way.Source = new StopsPicture(score.Balance, line);
            EventPoints.Text = score.Describe(this, GetString(ride.SidesLabel[0]), GetString(ride.SidesLabel[1]));
            RewardLabel.Text = GetString(ride.RewardLabel);
        }
        else
        {
            // The share of the way: 30 points of 120 give 0.25. The cast keeps the fraction,
            // Math.Max avoids a division by zero, and points beyond the goal give more than 1.
            Way.Source = new StopsPicture(points / (double)Math.Max(1, ride.Goal), line);
            EventPoints.Text = GetString("live_points_of", Figures.Grouped(points), Figures.Grouped(ride.Goal));
            RewardLabel.Text = GetString(points >= ride.Goal ? "live_reward_done" : ride.RewardLabel);
        }
    }

    private async void OnPlayGameClick(object? sender, RoutedEventArgs e)
    {
        if (liveEvent is not { } ride || CurrentMpProfile is not { } user)
        {
            DisplayNetworkError();
            return;
        }

        if (user.LiveEventEnergy < 1)
        {
            ToastWithTranslation("live_tickets_none");
            return;
        }

        // Stays 0 when there is nothing to choose, because the event has no sides or the user
        // already has his.
        int side = 0;
        if (ride is { HasSides: true, SidesLabel.Length: >= 2 } && user.HasNoDailyLiveEventSide())
        {
            // A side picked at a seat is used without asking again. Else the picker's index is
            // turned into a side: 0 becomes 1, while -1 becomes 0 and ends the attempt.
            side = sidePicked > 0 ? sidePicked : 1 + await new GenericStringPickerPopup().Show(GetString("mp_live_weekly_pick_side"), [.. ride.SidesLabel.Select(key => GetString(key))]);
            if (side < 1)
            {
                return;
            }
        }

        // The way back leads to the train.
        if (await FindGame(() => LiveEventGame.Find(GetSessionId(), ride, side)) is { } game && IsOnTop)
        {
            // Reached only if a game was found and the player is still here, so a late find
            // doesn't pull him away from another screen.
            NavigateToScreen<MpOpponentScreen>(new OnlineGameArgs(game));
        }
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(TournamentLeaderboardId);

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpLiveShopScreen>();

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_daily");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
