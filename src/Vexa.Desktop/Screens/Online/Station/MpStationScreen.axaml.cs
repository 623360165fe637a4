/*
 * Draws the week as a station in which each departure has its own train, and lets the player
 * choose one and open its screen. Arriving draws at once from what Studio already holds; Renew
 * then fetches fresh data, stores it and draws again. UpdateUi rebuilds departures and clamps
 * selected, and the heading, corner, trains and event panel follow from those two fields and the
 * clock. A click on a train goes through Choose, which selects it or, if it is chosen already,
 * opens it; the panel's button opens the same selection.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The station of all events, which is the week's calendar, too. A train stays as long as its event, and leads there.</summary>
public sealed partial class MpStationScreen : AbstractMpScreen
{
    private const int DaysAWeek = 7;

    // Units of the drawing.
    private const double FirstTrack = 250;
    private const double TrackStep = 105;
    private const double DayTop = 106;
    private const double NameWidth = 440;

    private const double WidthOfTitle = 230;
    private const double WidthOfBackButton = 44;

    /// <summary>The quiz, the road map and the regatta stay open all week; the latter two need a coach.</summary>
    private static readonly (Type Screen, string Label)[] AlwaysOpen = [(typeof(OracleMainScreen), "more_quiz"), (typeof(MpSagaMapsScreen), "saga_title"), (typeof(JourneyTutorialScreen), "station_regatta")];

    /// <summary>
    /// Number of children the markup put into Station. ShowTrains deletes from this index on, so it
    /// must be read after InitializeComponent and before anything is drawn.
    /// </summary>
    private readonly int scenery;
    /// <summary>Whoever follows one player has no window in the street on whose ledge it could lie.</summary>
    private readonly Button gift = new() { Classes = { "primary" }, IsVisible = false };

    private IReadOnlyList<Departure> departures = [];
    /// <summary>
    /// Index into departures and at the same time the track number; UpdateUi keeps it in range when
    /// the list shrinks.
    /// </summary>
    private int selected;

    public MpStationScreen()
    {
        InitializeComponent();
        scenery = Station.Children.Count;
        // The heading's place depends on measured text widths, which are zero until the first
        // layout, so it is worked out again whenever the size changes.
        Station.SizeChanged += (_, _) => PlaceHeading();
        gift.Content = GetString("mp_gift");
        gift.Click += async (_, _) => await TakeGift(gift);
    }

    private static bool IsOnePlayer => Career.Mode.FollowsOnePlayer;

    /// <summary>
    /// Monday is 0 and Sunday 6, while DayOfWeek starts with Sunday as 0: Wednesday gives (3 + 6) %
    /// 7 = 2, Sunday (0 + 6) % 7 = 6.
    /// </summary>
    private static int Today => ((int)GameWorld.Current.Clock.GetLocalNow().DayOfWeek + DaysAWeek - 1) % DaysAWeek;

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_VEZORED_SUMMARY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
        // Not awaited, so that the stored state is visible while the requests run.
        Renew().Watch();
    }

    /// <summary>Each part for itself: what can't be had stays as it was.</summary>
    private async Task Renew()
    {
        // An answer without an event fails the pattern and leaves the stored week untouched; the
        // requests below follow the same rule.
        if (await StudioApi.GetTasks().OrNothing() is { Event: { } tasks } week)
        {
            Studio.SaveTasks(week);
            GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.LastSeenTaskWeek, tasks.Id);
        }

        if (await StudioApi.GetTaskProgress(GetSessionId()).OrNothing() is { Success: true } own)
        {
            Studio.SaveTaskProgress(own);
        }

        if ((await StudioApi.GetDailyMatchupEvent(GetSessionId()).OrNothing())?.Event is { } matchup)
        {
            Studio.SaveCurrentDailyMatchup(matchup);
        }

        if (await StudioApi.GetWeeklyLiveEvent(GetSessionId()).OrNothing() is { Success: true, WeeklyLiveEvent: { } ride })
        {
            Studio.SaveWeeklyLiveEvent(ride);
        }

        if (await StudioApi.GetDailyLiveEvent(GetSessionId()).OrNothing() is { } today)
        {
            Studio.SaveDailyLiveEvent(today);
        }

        await TryLoadUserInfo();
        await LiveOpsManager.GetInstance().Renew();
        await LiveOpsManager.GetInstance().LoadRemoteMpCalendar();
        await Studio.LoadPass(IsOnePlayer ? PassType.FP : PassType.SOLO, GetSessionId());
        // The player may have moved on during the requests. What was saved isn't lost, since
        // OnNavigateTo draws from it on the next visit.
        if (!IsOnTop)
        {
            return;
        }

        UpdateUi();
        if (IsOnePlayer)
        {
            await OfferGift(gift);
        }
    }

    private void UpdateUi()
    {
        Week.Text = GetString("station_week", ISOWeek.GetWeekOfYear(GameWorld.Current.Clock.GetLocalNow().DateTime));
        departures = [.. ListDepartures()];
        // With selected at 4 and three departures left, this gives 2; with none left it gives 0
        // rather than -1.
        selected = Math.Min(selected, Math.Max(0, departures.Count - 1));
        PlaceHeading();
        ShowCorner();
        // ShowTrains throws away the train buttons and makes new ones, so it is handed to Keep
        // instead of being called directly.
        KeyboardPlace.Keep(Station, ShowTrains);
        ShowEvent();
    }

    private void ShowTrains()
    {
        // Keeps the markup's own children and drops what the last drawing added. Later children
        // lie over earlier ones, so the days must be added before the trains.
        Station.Children.RemoveRange(scenery, Station.Children.Count - scenery);
        ShowDays();
        for (int track = 0; track < departures.Count; track++)
        {
            AddTrain(departures[track], track);
        }
    }

    /// <summary>Early in the week the clock hangs where the heading usually stands, which then stands behind it.</summary>
    private void PlaceHeading()
    {
        // The heading starts right of the back button, 44 units in, and reaches as far as its
        // widest text. If the clock begins before that point, the margin pushes the heading to the
        // clock's right edge; the 44 are subtracted because the margin counts from the heading's
        // own start.
        Rect clock = Station.Find(GetPlaceOfClock());
        bool isCovered = clock.Left < WidthOfBackButton + Heading.Children.Max(text => text.DesiredSize.Width);
        Heading.Margin = new Thickness(isCovered ? clock.Right - WidthOfBackButton : 0, 0, 0, 0);
    }

    /// <summary>
    /// The middle lies 32 + 104 / 2 = 84 units into the day, which is the same 84 that ShowDays
    /// passes to AddHand. Change them together.
    /// </summary>
    private static Rect GetPlaceOfClock() => new(TrainPicture.Beside + Today * TrainPicture.DayWidth + 32, -6, 104, 128);

    /// <summary>
    /// Puts the corner on the side away from the clock. The integer division makes the limit 3, so
    /// Monday to Thursday it sits on the right, and from Friday (4) on the left, moved in by the
    /// title's width.
    /// </summary>
    private void ShowCorner()
    {
        // The clock hangs over today.
        bool isClockRight = Today > DaysAWeek / 2;
        (Corner.HorizontalAlignment, Corner.Margin) = isClockRight ? (HorizontalAlignment.Left, new Thickness(WidthOfTitle, 20, 0, 0)) : (HorizontalAlignment.Right, new Thickness(0, 20, 20, 0));
        // Must come before the gift is inserted below: it is one button for the whole life of the
        // screen, and a control can't be added while it still has a parent.
        Corner.Children.Clear();
        // The quiz depends on the remote configuration and stays hidden while there is none; the
        // other two are shown unless the career follows one player.
        foreach ((Type screen, string label) in AlwaysOpen.Where(way => way.Screen == typeof(OracleMainScreen) ? LiveOpsManager.GetInstance().GetRemoteConfigs()?.IsOracleEnabled == true : !IsOnePlayer))
        {
            Button way = new() { Content = GetString(label) };
            way.Click += (_, _) => NavigateToScreen(screen);
            Corner.Children.Add(way);
        }

        // Where it moves nothing when it comes.
        Corner.Children.Insert(isClockRight ? Corner.Children.Count : 0, gift);
    }

    private void ShowDays()
    {
        // This array starts with Sunday, so the sign for day 0 reads index 1, Monday, and day 6
        // wraps round to index 0.
        string[] days = CultureInfo.CurrentCulture.DateTimeFormat.AbbreviatedDayNames;
        for (int day = 0; day < DaysAWeek; day++)
        {
            bool isToday = day == Today;
            double left = TrainPicture.Beside + day * TrainPicture.DayWidth;
            if (isToday)
            {
                // Band, clock and hands are added in this order so that each lies over the one
                // before.
                Station.Add(new Border { Background = Brush.Parse("#F5E3B8"), Opacity = 0.1 }, new Rect(left, 134, TrainPicture.DayWidth, 766));
                Station.Add(new SceneView { Scene = "train.clock" }, GetPlaceOfClock());
                DateTime now = GameWorld.Current.Clock.GetLocalNow().DateTime;
                // The minutes move the hour hand on, too: 15:30 gives 3 / 12 + 30 / 720 = 0.29, or
                // 105 degrees, while the minute hand stands at 0.5, or 180.
                AddHand(left + 84, now.Hour % 12 / 12.0 + now.Minute / 720.0, 19, 5);
                AddHand(left + 84, now.Minute / 60.0, 28, 3.4);
            }

            Border sign = new()
            {
                Background = Brush.Parse(isToday ? "#F8F4EC" : "#B812161C"),
                CornerRadius = new CornerRadius(12),
                Child = new TextBlock
                {
                    Text = days[(day + 1) % DaysAWeek],
                    FontSize = 13,
                    FontWeight = isToday ? FontWeight.ExtraBold : FontWeight.SemiBold,
                    Foreground = Brush.Parse(isToday ? "#12161C" : day < Today ? "#929CAB" : "#F3F5F8"),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            };
            Station.Add(sign, new Rect(left + TrainPicture.DayWidth / 2 - 30, DayTop, 60, 24));
        }
    }

    /// <param name="x">The clock's middle.</param>
    /// <param name="turn">Part of the way round, from the top.</param>
    /// <param name="length">Of the hand.</param>
    /// <param name="width">Of its line.</param>
    private void AddHand(double x, double turn, double length, double width)
    {
        // Height of the clock's middle. A hand is an upright bar whose lower end lies here and
        // serves as the pivot: one of length 28 reaches from 28 to 56 before it is turned.
        const double middle = 56;
        Border hand = new()
        {
            Background = Brush.Parse("#15191F"),
            CornerRadius = new CornerRadius(width / 2),
            RenderTransformOrigin = new RelativePoint(0.5, 1, RelativeUnit.Relative),
            RenderTransform = new RotateTransform(turn * 360),
        };
        Station.Add(hand, new Rect(x - width / 2, middle - length, width, length));
    }

    private void AddTrain(Departure departure, int track)
    {
        // Tracks lie below each other in the order of departures: track 2 has its rails at 250 + 2
        // * 105 = 460.
        double rails = FirstTrack + track * TrackStep;
        CountdownText left = new() { FontSize = 13, FontWeight = FontWeight.SemiBold, Foreground = Brush.Parse("#C9D1DB") };
        left.Show("{0}", departure.End);
        // An event that runs out while the screen is open triggers a new load, and with it a fresh
        // list of departures.
        left.Ended += () => Renew().Watch();
        // The name is laid over the train's button, so it ignores the pointer and lets clicks
        // through to the button.
        StackPanel name = new()
        {
            Orientation = Orientation.Horizontal,
            Spacing = 10,
            IsHitTestVisible = false,
            Children = { new TextBlock { Text = departure.Name, FontSize = 15, FontWeight = FontWeight.Bold, Foreground = Brushes.White }, left },
        };
        Button train = new() { Classes = { "drawn", "train" }, Content = new PictureView { Source = departure.Train } };
        // The button holds only a picture, so a screen reader needs the name from here.
        Avalonia.Automation.AutomationProperties.SetName(train, departure.Name);
        train.Click += (_, _) => Choose(departure, track);
        Size frame = departure.Train.Frame;
        // The picture begins left of the drawing's edge by Beyond, and is raised by Ground so that
        // it stands on the rails.
        Station.Add(train, new Rect(-TrainPicture.Beyond, rails - TrainPicture.Ground, frame.Width, frame.Height));
        if (track == selected)
        {
            Station.Add(new Border { Background = Brushes.White, CornerRadius = new CornerRadius(2) }, new Rect(TrainPicture.Beside, rails - 3, DaysAWeek * TrainPicture.DayWidth, 5));
        }

        // A negative From is treated as Monday, so the name stays within the week's columns.
        double start = TrainPicture.Beside + Math.Max(0, departure.Train.From) * TrainPicture.DayWidth + 4;
        bool isHandcar = departure.Train is { Head: "handcar" };
        if (isHandcar)
        {
            // Its people stand where other trains have their name.
            name.HorizontalAlignment = departure.Train.To < DaysAWeek - 2 ? HorizontalAlignment.Left : HorizontalAlignment.Right;
            // A handcar that leaves before Saturday (To below 5) has its name one day further
            // right. Otherwise the name goes to its left, where the right-aligned box ends 12
            // units before start: -440 - 12 + 440.
            start += departure.Train.To < DaysAWeek - 2 ? TrainPicture.DayWidth : -NameWidth - 12;
        }

        // Other trains carry the name higher up, and start is capped at 780 so that the 440 units
        // of the name end at 1220 at the latest.
        Station.Add(name, isHandcar ? new Rect(start, rails - 52, NameWidth, 22) : new Rect(Math.Min(start, 780), rails - 98, NameWidth, 22));
    }

    /// <summary>Whoever clicks on the chosen train gets on.</summary>
    private void Choose(Departure departure, int track)
    {
        if (track == selected)
        {
            Open(departure);
            return;
        }

        // The full redraw moves the white rail to the new track and fills the panel with the new
        // event.
        selected = track;
        UpdateUi();
    }

    private void ShowEvent()
    {
        // With no departures there is nothing to get on, and the panel below isn't filled.
        GetOn.IsEnabled = departures.Count > 0;
        if (departures.ElementAtOrDefault(selected) is not { } departure)
        {
            return;
        }

        (EventName.Text, EventText.Text) = (departure.Name, departure.Text);
        Facts.Children.Clear();
        foreach ((string value, string caption) in departure.Facts)
        {
            Facts.Children.Add(new StackPanel
            {
                Classes = { "fact" },
                Children = { new TextBlock { Text = value, Classes = { "panel-title" } }, new TextBlock { Text = caption, Classes = { "caption" } } },
            });
        }
    }

    private void Open(Departure departure)
    {
        // Only departures with an event name are reported to analytics, before the screen changes.
        if (departure.EventName is { } name)
        {
            SendEvent(name);
        }

        NavigateToScreen(departure.Screen, departure.Args);
    }

    private void OnGetOnClick(object? sender, RoutedEventArgs e)
    {
        if (departures.ElementAtOrDefault(selected) is { } departure)
        {
            Open(departure);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
