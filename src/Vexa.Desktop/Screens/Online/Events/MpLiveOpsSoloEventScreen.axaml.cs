/*
 * Shows one solo live event as a fairground pole and lets the coach play its games. OnNavigateTo
 * finds the event and keeps it in liveEvent; UpdateUi reads the saved progress afresh and fills
 * the labels, the scoring and the pole. ShowPole turns scores into heights through GetHeight, and
 * compares the new score with shownScore to decide whether the weight has to travel.
 * OnPlayGameClick goes through the checks, the plans, the server and the match, then books the
 * result before reporting it.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Transformation;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>An event for one alone: a fair with a hammer and a bell. The score stands on the pole, and each step of the way has its reward beside it.</summary>
public sealed partial class MpLiveOpsSoloEventScreen : AbstractMpScreen
{
    // Units of the drawing.
    private const double Pole = 440;
    /// <summary>
    /// Heights are measured downwards, so a smaller y is higher up. The weight rests 70 above the
    /// foot, at 730, and meets the bell 610 above it, at 190.
    /// </summary>
    private const double Foot = 800;
    private const double LowestWeight = 70;
    private const double Bell = 610;
    private const double SignLeft = 68;

    private static readonly TimeSpan Rise = TimeSpan.FromMilliseconds(500);

    private LiveEvent? liveEvent;
    private int shownScore;

    public MpLiveOpsSoloEventScreen()
    {
        InitializeComponent();
        ContestEnd.Ended += UpdateUi;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LIVE_SOLO_EVENT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Once found, the event is kept, so a return with other arguments doesn't lose it.
        // Arguments of another kind on a first visit give null, which closes the screen.
        liveEvent ??= args is MpLiveSoloEventArgs wanted ? LiveOpsManager.GetInstance().GetSoloEventById(wanted.EventId) : null;
        if (liveEvent is null || CoachTeam is null)
        {
            Finish(true);
            return;
        }

        // A first visit starts from the saved score, so nothing moves. After a return the old
        // value stays: with 40 shown and 55 saved, the weight rises from 40 to 55.
        shownScore = fromBack ? shownScore : Studio.GetSoloEventData(liveEvent).CurrentScore;
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (liveEvent is not { OpponentTeam: { } opponent } fair)
        {
            return;
        }

        MpLiveOpsSoloEventData data = Studio.GetSoloEventData(fair);
        EventTitle.Text = GetString(fair.Name);
        EventDescription.Text = GetString(fair.Description);
        RewardLabel.Text = GetString(fair.RewardLabel, fair.Goal);
        ContestEnd.Show(GetString("mp_live_end_formatter"), fair.EndInMilliseconds);
        OpponentLogo.Team = new BasketballTeam(opponent.City, GetString(opponent.Name), opponent.Color) { Logo = opponent.Logo };
        OpponentName.Text = GetString(opponent.Name);
        SpecialModeLabel.Text = fair.GameConfig?.GetConfigLabel(TranslationService.Instance);
        SpecialModeLabel.IsVisible = !string.IsNullOrEmpty(SpecialModeLabel.Text);
        GuestLabel.IsVisible = fair.GuestEventPlayer is not null;
        GuestLabel.Text = GetString("live_solo_guest", fair.GuestEventPlayer?.Name);
        (ShopButton.IsVisible, ShopButton.Content) = (fair.HasShopOfferAttached, GetString(fair.ShopOfferLabel));
        ShowScoring(fair.ScoringConfig);
        Hammers.Show(data.RemainingEnergy, fair.MaxEnergy);
        // One of the three is enough to end play here. The button and the closing text are
        // switched together, so just one of them is visible.
        bool isOver = data.IsOver || !data.CanBePlayed || !fair.IsOpen();
        (PlayButton.IsVisible, EventFinished.IsVisible) = (!isOver, isOver);
        EventFinished.Text = GetString(fair.EventOverMessage);
        ShowPole(fair, data.CurrentScore);
    }

    private void ShowScoring(LiveEventScoringConfig scoring)
    {
        Scoring.Children.Clear();
        (string Key, int Points)[] lines =
        [
            ("live_solo_win", scoring.WinPointsBonus), ("live_solo_loss", scoring.LossPointsBonus), ("live_solo_hundred", scoring.HundredPointsPointsBonus),
            ("live_solo_rebound", scoring.ReboundsPointsBonus), ("live_solo_assist", scoring.AssistsPointsBonus),
        ];
        foreach ((string key, int points) in lines.Where(line => line.Points != 0))
        {
            TextBlock figure = new() { Text = Figures.Whole(points), Classes = { "strong" } };
            // The figure is docked first and the caption added last, because a DockPanel gives its
            // last child the room that remains.
            DockPanel.SetDock(figure, Dock.Right);
            Scoring.Children.Add(new DockPanel { Classes = { "fact" }, Children = { figure, new TextBlock { Text = GetString(key), Classes = { "second" } } } });
        }
    }

    private void ShowPole(LiveEvent fair, int score)
    {
        Color second = TeamUiUtils.ParseColor(fair.TrimColor);
        // The drawing is built anew from back to front: what is added later covers what came
        // before, so the weight has to follow the bar and the signs.
        Ground.Children.Clear();
        Ground.Add(new SceneView { Scene = "fair.pole" }, new Rect(Pole - 90, Foot - 690, 180, 700));
        double height = GetHeight(fair, score);
        // The bar runs from the weight down to its resting place at 730: no length at score zero,
        // 270 at half the goal, 540 at the goal.
        Ground.Add(new Border { Background = new SolidColorBrush(second), CornerRadius = new CornerRadius(4) }, new Rect(Pole - 5, height, 10, Foot - LowestWeight - height));
        foreach (LiveEventRewardStep step in fair.Reward.ListSteps)
        {
            bool isPassed = step.IsReached(score);
            // Steps share the weight's scale, so it draws level with a mark as the score reaches
            // that step.
            double y = GetHeight(fair, step.RequiredScore);
            Ground.Add(new Rectangle { Fill = new SolidColorBrush(Tones.Paper), Opacity = isPassed ? 1 : 0.6 }, new Rect(Pole + 26, y - 1.5, 44, 3));
            Ground.Add(CreateSign(step, isPassed), new Rect(Pole + SignLeft, y - 46, 340, 92));
        }

        Panel weight = new()
        {
            Children =
            {
                new PictureView { Source = new ScenePicture("fair.weight", TeamUiUtils.ParseColor(fair.Color), second) },
                new TextBlock
                {
                    Text = Figures.Whole(score), FontSize = 22, FontWeight = Weights.Heavy, Foreground = Brush.Parse("#12161C"),
                    HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        Ground.Add(weight, new Rect(Pole - 50, height - 26, 100, 52));
        Ground.Add(new SceneView { Scene = "fair.swing" }, new Rect(202 - 100, 838 - 412, 306, 416));
        if (shownScore != score && Motion.Instance.IsFull)
        {
            // Old height minus new. With a goal of 100 and a score going from 0 to 50 that is 730
            // - 460 = 270, a shift down to where the weight stood.
            Lift(weight, GetHeight(fair, shownScore) - height);
        }

        shownScore = score;
    }

    /// <summary>From where it stood before the last swing.</summary>
    private void Lift(Panel weight, double way)
    {
        // The way is given in units of the drawing, the transform in the size on screen. With the
        // plan shown at half size, 270 becomes 135.
        double scale = Ground.Bounds.Height / Ground.Plan.Height;
        // The weight is put back before it has a transition, so this jump isn't animated. The
        // invariant format keeps the decimal point where the culture would write a comma.
        weight.RenderTransform = TransformOperations.Parse(FormattableString.Invariant($"translateY({way * scale:F1}px)"));
        weight.Transitions = [new TransformOperationsTransition { Property = RenderTransformProperty, Duration = Rise, Easing = new Avalonia.Animation.Easings.CubicEaseOut() }];
        // Posted at background priority, so that the start position can be laid out and drawn
        // first. Taking the shift away then sets off the transition to the true height.
        Dispatcher.UIThread.Post(() => weight.RenderTransform = TransformOperations.Identity, DispatcherPriority.Background);
    }

    /// <summary>
    /// Maps a score to the y of the weight's middle: 730 at zero, 460 at half the goal, 190 at the
    /// goal. The clamp keeps scores beyond either end on the pole, and a goal below one counts as
    /// one, which avoids dividing by zero.
    /// </summary>
    private static double GetHeight(LiveEvent fair, int score) =>
        Foot - LowestWeight - (Bell - LowestWeight) * Math.Clamp(score / (double)Math.Max(1, fair.Goal), 0, 1);

    /// <summary>
    /// A step whose EventPlayerId finds a player shows who joins; otherwise the sign shows the
    /// score needed and the training points.
    /// </summary>
    private Border CreateSign(LiveEventRewardStep step, bool isPassed)
    {
        StackPanel line = new() { Orientation = Orientation.Horizontal, Spacing = 10 };
        if (EventPlayers.Find(step.EventPlayerId) is { } player)
        {
            line.Children.Add(new Portrait { Person = Person.Of(player), Width = 52, Height = 52 });
            line.Children.Add(new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children = { new TextBlock { Text = player.Name, Classes = { "body", "strong" } }, new TextBlock { Text = GetString("live_solo_joins"), Classes = { "body", "small", "second" } } },
            });
        }
        else
        {
            line.Children.Add(new TextBlock { Text = Figures.Whole(step.RequiredScore), Classes = { "body", "strong" }, FontSize = 17 });
            line.Children.Add(new TextBlock { Text = GetString("mp_live_solo_reward_tp", step.TrainingPoints), Classes = { "body" }, VerticalAlignment = VerticalAlignment.Center });
        }

        if (isPassed)
        {
            Icon check = new() { Kind = Material.Icons.MaterialIconKind.Check, Size = 18, VerticalAlignment = VerticalAlignment.Center };
            check[!Icon.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("good");
            line.Children.Add(check);
        }

        return new Border { Classes = { "panel", "over-arena" }, Padding = new Thickness(12, 8), HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Center, Child = line };
    }

    private async void OnPlayGameClick(object? sender, RoutedEventArgs e)
    {
        if (liveEvent is not { OpponentTeam: { } opponent } fair || CoachTeam is not { } team)
        {
            return;
        }

        // Asked again at the click, because the page may have been drawn before the event closed
        // or the energy ran out. The redraw brings the button up to date.
        if (!Studio.GetSoloEventData(fair).CanBePlayed || !fair.IsOpen())
        {
            ToastWithTranslation("mp_live_solo_energy_error");
            UpdateUi();
            return;
        }

        if (HasGameInProgress())
        {
            // Whoever joins the club couldn't play there.
            Toast(GetString("stadium_error_game_progress", team));
            return;
        }

        BasketballTeam other = opponent.CreateBasketballTeam();
        other.Name = GetString(opponent.Name);
        // The plans come first, so calling them off leaves the server unasked. After them, a null
        // answer from the server stops the game before it starts.
        if (!await new PlansPopup(team, other).Show()
            || await Ask(GetString("mp_play_loading", team.Name), () => StudioApi.PlaySoloLiveEventGame(GetSessionId()), "mp_play_game_error") is null)
        {
            return;
        }

        // Without a result from PlayMatch nothing is booked. Season and team are read after the
        // match, since the booking needs both.
        if (await PlayMatch(other, match => Task.FromResult<OnlineMatch?>(match), fair.GameConfig, fair.GameConfig?.IsStreetGame == true, fair.GuestEventPlayer) is not var (match, _)
            || Season is not { } current || CoachTeam is not { } own)
        {
            return;
        }

        // Booked before the toasts and the arrival screen, which take their figures and players
        // from the swing.
        SoloSwing swing = SoloSwing.Book(fair, match, current, own);
        SendEvent("EVENT_LIVE_SOLO_GAME_PLAYED");
        if (match.HasWon)
        {
            SendEvent("EVENT_LIVE_SOLO_GAME_PLAYED_WIN");
        }

        await Follow(match);
        Toast(GetString("live_solo_gain", swing.Score));
        if (swing.Points > 0)
        {
            Toast(GetString("mp_live_solo_reward_tp", Figures.Grouped(swing.Points)));
        }

        ShowBoxScore(match, null);
        if (swing.ListNewPlayers.Count > 0)
        {
            NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs([.. swing.ListNewPlayers]));
        }

        // It only counts there, so nobody has to wait for it.
        await StudioApi.OnSoloLiveEventGamePlayed(GetSessionId(), match).OrNothing();
    }

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpLiveShopScreen>();

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_solo");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
