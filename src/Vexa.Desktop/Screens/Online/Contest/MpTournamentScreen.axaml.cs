/*
 * Runs the page of the weekly contest: the skyline of the standings, the player's stakes, and the
 * way to a franchise or a game. OnNavigateTo draws what Studio remembers, then Renew asks the
 * studio and draws again, as it also does when a countdown ends. UpdateUi rebuilds the houses
 * through DisplayFranchises, which leaves their positions to PlaceHouses; a new window size only
 * moves them. OnPlayGameClick first lets a player join who isn't registered, and otherwise looks
 * for a game.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The contest of the franchises. The skyline is its table: each house has as many lit windows as its members have won points.</summary>
public sealed partial class MpTournamentScreen : AbstractMpScreen
{
    public const string TournamentLeaderboardId = "contestPoints";

    /// <summary>In a strong week a window stands for more, so that every roof stays below the sky's edge.</summary>
    private const int PointsAWindow = 20;
    private const int MostWindows = 200;

    private const double Ground = 712;
    private const double SideMargin = 23.2;

    /// <summary>Walls and sky go on that far at either side of the drawing.</summary>
    private const double MostBeside = 240;

    /// <summary>
    /// How many children City has from its own layout. Everything behind them is houses and is
    /// removed at each redraw, so this must be counted right after InitializeComponent.
    /// </summary>
    private readonly int scenery;
    /// <summary>
    /// In the order of the catalogue, which is also their order from left to right.
    /// </summary>
    private readonly List<House> houses = [];
    /// <summary>
    /// Null as long as no contest is known; then UpdateUi draws no houses, and the play button
    /// reports a network error.
    /// </summary>
    private MpTournament? currentTournament;

    public MpTournamentScreen()
    {
        InitializeComponent();
        scenery = City.Children.Count;
        ContestEnd.Ended += () => Renew().Watch();
        NextReset.Ended += () => Renew().Watch();
        // Each house picture is told at its creation whether it is day, so a change of theme has
        // to build them anew.
        ActualThemeVariantChanged += (_, _) => UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_TOURNAMENT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        CurrentMpProfile = Studio.GetUserAccount();
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        if (CurrentMpFranchise is null)
        {
            // He may have moved out on the page above this one.
            if (!fromBack)
            {
                ToastWithTranslation("mp_franchise_required");
            }

            Finish(true);
            return;
        }

        currentTournament = Studio.GetTournamentInfo();
        UpdateUi();
        Renew().Watch();
    }

    private async Task Renew()
    {
        bool isHere = await Refresh(async () =>
        {
            // An empty answer leaves the last known contest in place; the player's own figures are
            // loaded either way.
            if (await StudioApi.GetTournamentInfo(GetSessionId()) is { } loaded)
            {
                Studio.SaveTournamentInfo(loaded);
                currentTournament = loaded;
            }

            await LoadUserInfo();
        });
        if (isHere)
        {
            UpdateUi();
            await LoadTournamentRanking();
        }
    }

    private async Task LoadTournamentRanking()
    {
        // Without an answer, without the player on the board, or with a rank of 0, the button
        // keeps the text it has.
        if (await StudioApi.GetLeaderboardData(GetSessionId(), TournamentLeaderboardId).OrNothing() is { } board
            && board.Find(coach => coach.GamerTag == CurrentMpProfile?.GamerTag) is { Rank: > 0 } own)
        {
            RankButton.Content = GetString("tournament_rank", Figures.Place(own.Rank));
        }
    }

    private void UpdateUi()
    {
        if (CurrentMpProfile is not { } user || CurrentMpFranchise is not { } own)
        {
            return;
        }

        bool isRegistered = user.IsRegisteredForTournament;
        PlayButton.Content = isRegistered ? GetString("tournament_play_for", own.Name) : GetString("tournament_take_part");
        Fidelity.IsVisible = isRegistered && user.FranchiseFidelityBonus > 0;
        FidelityBonus.Text = GetString("mp_contest_fidelity_bonus", user.FranchiseFidelityBonus);
        FidelityHint.Text = GetString("mp_contest_fidelity_hint");
        // Only a registered player can have used up his games; he then sees the countdown instead
        // of the stakes. Somebody who hasn't joined keeps the stakes line, which invites him, even
        // with an energy of 0.
        bool isOver = isRegistered && user.ContestEnergy < 1;
        (Stakes.IsVisible, NextReset.IsVisible) = (!isOver, isOver);
        Stakes.Text = isRegistered ? GetString("tournament_stakes", MpTournament.PointsForWin + user.FranchiseFidelityBonus, user.ContestEnergy) : GetString("tournament_new_week");
        Sky.Background = GetDusk();
        if (currentTournament is { } contest)
        {
            // The text is formatted twice: here with the week, where "{0}" is put in as a plain
            // value, and then by the countdown, which finds that placeholder for its time. The
            // week is shown as at least 1.
            ContestEnd.Show(GetString("tournament_end_label_formatter", Math.Max(1, contest.Week), "{0}"), contest.EndDate);
            NextReset.Show(GetString("tournament_next_reset_label_formatter"), contest.NextResetTime);
            SpecialMode.Show(contest.GetModifiers());
            DisplayFranchises(contest, own, user.ContestPoints);
        }
    }

    private void DisplayFranchises(MpTournament contest, MpFranchise own, int ownPoints)
    {
        City.Children.RemoveRange(scenery, City.Children.Count - scenery);
        houses.Clear();
        // Without any standings the maximum is 0 instead of an exception.
        int most = contest.FranchisePoints.Select(standing => standing.Points).DefaultIfEmpty().Max();
        // Rounded up, so the leader never needs more than MostWindows. With 3000 points the
        // division gives 15, the minimum of 20 holds, and 150 windows are lit. With 5000 it gives
        // 25, and exactly 200 are lit.
        int worth = Math.Max(PointsAWindow, (most + MostWindows - 1) / MostWindows);
        foreach (MpFranchise franchise in GameAssets.Get<MpFranchises>().ListFranchises)
        {
            // A franchise without a standing still gets its house, with an empty standing.
            MpTournamentFranchiseRanking standing = contest.FranchisePoints.Find(other => other.Id == franchise.Id) ?? new MpTournamentFranchiseRanking();
            bool isOwn = franchise == own;
            // Windows are rounded up too, so the first point already shows: at 20 points a window,
            // 0 points light none, 1 lights one and 41 light three. The player's own share is
            // counted with the same worth.
            House house = new(
                new FranchiseHousePicture(EmblemDesign.Of(franchise), (standing.Points + worth - 1) / worth, ActualThemeVariant == ThemeVariant.Light)
                {
                    IsHome = isOwn,
                    Own = isOwn ? (ownPoints + worth - 1) / worth : 0,
                },
                franchise,
                standing,
                isOwn && ownPoints > 0 ? GetString("tournament_yours", ownPoints) : null);
            house.Button.Click += (_, _) => NavigateToScreen<MpFranchiseScreen>(new MpFranchiseArgs(franchise.Id));
            houses.Add(house);
            City.Children.AddRange(house.Parts);
        }

        // New houses don't change the size of City, so no size event would place them.
        PlaceHouses(City.Bounds.Size);
    }

    /// <summary>They share the width of the window.</summary>
    private void PlaceHouses(Size room)
    {
        // Before the first layout there is no size to share out; OnCitySizeChanged calls again
        // once there is.
        if (room.Width <= 0 || room.Height <= 0)
        {
            return;
        }

        // The smaller ratio fits the whole plan into the room. If the height decides, the room is
        // wider than the plan, and the houses may spread by up to MostBeside at either side; if
        // the width decides, they have just the plan's width.
        double scale = Math.Min(room.Width / City.Plan.Width, room.Height / City.Plan.Height);
        double width = Math.Min(room.Width / scale, City.Plan.Width + 2 * MostBeside);
        // In units of the plan: 10 houses on a width of 1000 get (1000 - 46.4) / 10 = 95.36 each.
        double step = (width - 2 * SideMargin) / Math.Max(1, houses.Count);
        for (int i = 0; i < houses.Count; i++)
        {
            // Keeps the row centred on the plan. If it is 200 wider, the row starts at -100, the
            // margin moves that to -76.8, and the first house stands half a step further on.
            houses[i].Place((City.Plan.Width - width) / 2 + SideMargin + step * (i + 0.5), step, Ground);
        }

        // Before, they had no size at all.
        City.InvalidateMeasure();
    }

    private async void OnPlayGameClick(object? sender, RoutedEventArgs e)
    {
        if (CurrentMpProfile is not { } user || CoachTeam is not { } team || currentTournament is not { } contest)
        {
            DisplayNetworkError();
            return;
        }

        if (!user.IsRegisteredForTournament)
        {
            // Joining and playing take two clicks: after joining, the page is only renewed, so
            // that it shows the new stakes.
            if (await JoinTournament(contest, user))
            {
                await Renew();
            }

            return;
        }

        // Handed over as a function, this reads CurrentMpProfile at the time of the call, not the
        // user taken above, so a profile loaded in between counts.
        if (!await HasGameLeft(() => CurrentMpProfile!.ContestEnergy))
        {
            return;
        }

        // Checked before the search, so that no opponent is sought for a lineup that can't play.
        if (!CheckIfTeamRosterIsValid(team))
        {
            ToastWithTranslation("mp_save_lineup_centers");
            return;
        }

        // The search takes time; a game found after the player has left this page doesn't pull him
        // into the next one.
        if (await FindGame(() => ContestGame.Find(GetSessionId())) is { } game && IsOnTop)
        {
            NavigateToScreen<MpOpponentScreen>(new OnlineGameArgs(game));
        }
    }

    private void OnCitySizeChanged(object? sender, SizeChangedEventArgs e) => PlaceHouses(e.NewSize);

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(TournamentLeaderboardId);

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_contest");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);

    /// <summary>A franchise in the skyline: its house, its points above the sign, and its name on the pavement.</summary>
    private sealed class House
    {
        private const double RoomForPoints = 60;

        private readonly FranchiseHousePicture picture;
        private readonly TextBlock points;
        private readonly StackPanel names;
        /// <summary>
        /// Null unless the player has won points for this very house; Parts and Place then leave it
        /// out.
        /// </summary>
        private readonly Control? words;

        public House(FranchiseHousePicture picture, MpFranchise franchise, MpTournamentFranchiseRanking standing, string? ownPoints)
        {
            this.picture = picture;
            string place = Figures.Place(standing.Ranking);
            points = new TextBlock { Text = Figures.Grouped(standing.Points), Classes = { "house-points" }, IsHitTestVisible = false };
            names = new StackPanel
            {
                Classes = { "house-name" },
                IsHitTestVisible = false,
                Children = { new NameText { Text = franchise.Name, FontWeight = FontWeight.Bold }, new TextBlock { Text = place } },
            };
            Button = new Button { Name = "House" + franchise.Id, Classes = { "drawn" }, Content = new PictureView { Source = picture } };
            // The house is only a drawing, so its name for a screen reader carries what the
            // separate texts beside it show.
            AutomationProperties.SetName(Button, $"{franchise.Name}, {place}, {points.Text}");
            words = ownPoints is null ? null : new WindowNote(ownPoints);
        }

        public Button Button { get; }

        /// <summary>
        /// Later parts are drawn over earlier ones, so the texts come after the house.
        /// </summary>
        public IEnumerable<Control> Parts => words is null ? [Button, points, names] : [Button, points, names, words];

        /// <summary>
        /// Sets the house with its foot on the ground and its centre at middle. With the ground at
        /// 712 and a picture 300 high, the roof is at 412, the points take 352 to 412, and the name
        /// starts at 720. The name may use the whole slot, while the points keep to the width of
        /// the house.
        /// </summary>
        public void Place(double middle, double room, double ground)
        {
            double left = middle - picture.Frame.Width / 2;
            double top = ground - picture.Frame.Height;
            PlanPanel.SetPlace(Button, new Rect(new Point(left, top), picture.Frame));
            PlanPanel.SetPlace(points, new Rect(left, top - RoomForPoints, picture.Frame.Width, RoomForPoints));
            PlanPanel.SetPlace(names, new Rect(middle - room / 2, ground + 8, room, 60));
            if (words is not null)
            {
                PlanPanel.SetPlace(words, new Rect(left - 20, top + picture.OwnBottom, picture.Frame.Width + 40, 60));
            }
        }
    }
}
