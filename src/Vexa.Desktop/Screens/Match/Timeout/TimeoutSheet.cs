using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Match;

/// <summary>
/// The coach's time-out: while the countdown runs he changes players, gives one of them orders of his own, asks his staff and changes the
/// team's strategies. The sheet stays as high while the list changes between those on the floor and the bench.
/// </summary>
public sealed class TimeoutSheet : GameBottomSheet
{
    public const double TimeoutDuration = 24;

    private static readonly TimeSpan CountdownStep = TimeSpan.FromSeconds(0.1);

    private readonly TimeoutView view = new();
    private readonly IndividualStrategyPicker individualStrategyPicker = new();
    private readonly DispatcherTimer countdown;
    private readonly BasketballGame currentGame;
    private readonly BasketballTeam coachTeam;
    private readonly GlobalPlayerProfile globalPlayerProfile;

    private readonly HashSet<BasketballPlayer> takenOff = [];
    private BasketballPlayer? selectedPlayer;
    private long start;

    public TimeoutSheet(BasketballGame game, BasketballTeam team, GlobalPlayerProfile profile)
    {
        Content = view;
        (currentGame, coachTeam, globalPlayerProfile) = (game, team, profile);
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        XYFocus.SetNavigationModes(view.Players, XYFocusNavigationModes.Keyboard);
        view.Players.AddHandler(PointerPressedEvent, OnPressComing, RoutingStrategies.Tunnel);
        int onFloor = game.GetPlayersOnFloor(team).Count;
        view.Players.MinHeight = Math.Max(onFloor, team.ListPlayers.Count - onFloor) * TimeoutRow.RowHeight;
        view.Header.UpdateUi(profile);
        (view.Plan.CoachTeam, view.Plan.Match) = (team, game);
        view.Plan.StrategyChanged += () => StrategyChanged?.Invoke();

        bool isStaffComplete = !FrontOfficeEngine.GetInstance().GetCoaches().HasMissingCoach();
        view.InsightsButton.IsEnabled = isStaffComplete;
        ToolTip.SetTip(view.InsightsButton, isStaffComplete ? null : GetString("coaches_insights_staff_needed"));
        view.InsightsButton.Click += (_, _) => InsightAsked?.Invoke();
        view.ValidateButton.Click += (_, _) => Hide(true);
        view.StartersButton.Click += (_, _) => OnStartersClick();
        view.IndividualStrategyButton.Click += (_, _) => OnStrategyClick().Watch();
        view.CancelReplacementButton.Click += (_, _) => OnCancelReplacementClick();
        countdown = new DispatcherTimer(CountdownStep, DispatcherPriority.Normal, (_, _) => CountDown()) { IsEnabled = false };
    }

    public event Action? InsightAsked;

    public event Action? StrategyChanged;

    /// <summary>Down there, players are rated by what they were taught.</summary>
    public bool IsInDungeon { get; init; }

    public override void Show()
    {
        ShowPlayersOnFloor();
        start = GameWorld.Current.Clock.GetTimestamp();
        CountDown();
        countdown.Start();
        base.Show();
    }

    /// <summary>The match goes on: whatever is still open in the time-out closes with it.</summary>
    public override void Hide(bool animate)
    {
        countdown.Stop();
        individualStrategyPicker.Hide();
        view.Plan.StrategyPicker.Hide();
        base.Hide(animate);
    }

    public override void OnBackPressed()
    {
        if (selectedPlayer is null)
        {
            Hide(true);
        }
        else
        {
            OnCancelReplacementClick();
        }
    }

    /// <summary>Whatever takes the match away ends the time-out: its last second would store that match in the career that is open by then.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        countdown.Stop();
    }

    /// <summary>A click beside the sheet was meant for something in it. The time-out is over when the coach says so.</summary>
    protected override void OnPressedBeside()
    {
    }

    public void OnCancelReplacementClick() => ShowPlayersOnFloor();

    public Task OnStrategyClick() => selectedPlayer is { } player ? individualStrategyPicker.Choose(player) : Task.CompletedTask;

    /// <summary>A click changes the list under the pointer: a double click would send somebody in whom the coach has not even seen.</summary>
    private static void OnPressComing(object? sender, PointerPressedEventArgs e) => e.Handled |= e.ClickCount > 1;

    private void ShowPlayersOnFloor()
    {
        selectedPlayer = null;
        view.Question.Text = GetString("live_timeout");
        view.Hint.Text = GetString("game_timeout_hint");
        ShowPlayers(currentGame.GetPlayersOnFloor(coachTeam), SelectPlayer);
    }

    private void SelectPlayer(BasketballPlayer player)
    {
        selectedPlayer = player;
        view.Question.Text = GetString("lineup_replace_by", player.Name);
        view.CancelReplacementButton.Content = GetString("live_keep_player", player.Name);
        ShowPlayers(currentGame.GetReplacements(coachTeam, player), replacement => ReplacePlayerByAnother(player, replacement));
    }

    private void ReplacePlayerByAnother(BasketballPlayer player, BasketballPlayer replacement)
    {
        currentGame.SwapPlayers(coachTeam, player, replacement);
        takenOff.Add(player);
        Logger.Log($"{player.Name} replaced by {replacement.Name}");
        ShowPlayersOnFloor();
    }

    private void OnStartersClick()
    {
        currentGame.SendIn(coachTeam, ListRestedStarters());
        ShowPlayersOnFloor();
    }

    /// <summary>Nobody is told to send those back in whom he has just taken off.</summary>
    private List<BasketballPlayer> ListRestedStarters() => [.. currentGame.GetRestedStarters(coachTeam).Except(takenOff)];

    private void ShowPlayers(List<BasketballPlayer> players, Action<BasketballPlayer> select)
    {
        bool isMarked = KeyboardPlace.Find(view) is { IsMarked: true };
        List<BasketballPlayer> rested = ListRestedStarters();
        view.RestedStarters.IsVisible = view.StartersButton.IsVisible = rested.Count > 0;
        view.RestedStarters.Text = GetString("game_timeout_rested", string.Join(", ", rested.Select(player => player.Name)));
        view.Hint.IsVisible = view.TimeoutActions.IsVisible = selectedPlayer is null;
        view.ReplacementActions.IsVisible = selectedPlayer is not null;
        view.Players.Children.Clear();
        foreach (BasketballPlayer player in players)
        {
            TimeoutRow row = new();
            row.SetPlayer(currentGame, coachTeam, player, globalPlayerProfile, IsInDungeon ? Figures.Whole(player.GetTrainedRating()) : player.GetFormattedRating());
            row.Click += (_, _) => select(player);
            view.Players.Children.Add(row);
        }

        if (IsOpen)
        {
            // Who has clicked on a replacement goes back to play with Enter: he sees no mark on anybody.
            Control place = isMarked || selectedPlayer is not null ? view.Players.Children[0] : view.ValidateButton;
            Dispatcher.UIThread.Post(() => new KeyboardPlace(place, isMarked).Return(), DispatcherPriority.Loaded);
        }
    }

    private void CountDown()
    {
        double remainingDuration = TimeoutDuration - GameWorld.Current.Clock.GetElapsedTime(start).TotalSeconds;
        view.Countdown.Text = Figures.Whole(Math.Max(0, remainingDuration).TruncateToInt());
        if (remainingDuration <= 0)
        {
            Hide(true);
        }
    }
}
