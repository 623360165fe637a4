/*
 * Celebrates a player who has joined the coach's team, with any friends who came along, and closes
 * after six seconds. OnNavigateTo finds the players, fills the screen and only then starts the
 * animation, the timer and the sound. From there the screen ends through the timer, the continue
 * button or a click on the card, which leads to the player's details. The timer is stopped when
 * the screen leaves the visual tree, so it doesn't outlive the screen.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Players;

/// <summary>Somebody has joined the coach's team, perhaps with friends. The celebration ends by itself.</summary>
public sealed partial class PlayerArrivalScreen : AbstractPlayerScreen
{
    private const double FirstSize = 0.6;
    private const float CheerVolume = 0.5f;

    private static readonly TimeSpan Entrance = TimeSpan.FromSeconds(0.7);

    /// <summary>The confetti, and a moment to look.</summary>
    private static readonly TimeSpan Celebration = TimeSpan.FromSeconds(6);

    private readonly DispatcherTimer end;
    /// <summary>
    /// Set once the player has been found; the card click needs it to open his details.
    /// </summary>
    private string? playerId;

    public PlayerArrivalScreen()
    {
        InitializeComponent();
        Rain.Words = Words;
        // Created switched off, as the time should count from the moment the player is shown, not
        // from the building of the screen.
        end = new DispatcherTimer(Celebration, DispatcherPriority.Background, (_, _) => OnAnimationFinished()) { IsEnabled = false };
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_ARRIVAL";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // He has been looked at already.
            Finish(true);
            return;
        }

        // The first id is the player being celebrated and the rest are his friends. Missing
        // arguments give an empty list.
        List<string> ids = (args as PlayerArrivalArgs)?.ListPlayerIds ?? [];
        // Without a team, or when the first id isn't on it, there is nobody to celebrate and the
        // screen closes before the timer starts.
        if (CoachTeam is not { } team || team.GetBasketballPlayerById(ids.FirstOrDefault()) is not { } player)
        {
            Finish(true);
            return;
        }

        playerId = player.Id;
        // Friends who can't be found on the team are left out: of three ids with one unknown
        // friend, the player and one friend remain.
        UpdateUi(team, player, [.. ids.Skip(1).Select(team.GetBasketballPlayerById).OfType<BasketballPlayer>()]);
        BackendAccount.Instance.SendEvent("SCREEN_PLAYER_ARRIVAL", new Dictionary<string, object> { ["player"] = player.Name });
        Growth.Start(Face, FirstSize, Entrance);
        end.Start();
        FxManager.Instance.PlaySound(FxManager.VictorySounds, false, CheerVolume);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        // Covers the ways out that don't stop the timer themselves, such as the continue button.
        end.Stop();
    }

    private void UpdateUi(BasketballTeam team, BasketballPlayer player, List<BasketballPlayer> friends)
    {
        Face.SetPlayer(player, team);
        // Must follow SetPlayer, because it turns the picture that was just set and gives it a
        // grin.
        Face.Source = Faces.Turn(Face.Source, Faces.Left / 3, "grin");
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(team);
        // Whoever was won while he played here stays longer.
        TeamLine.Text = player.SeasonGames > 0 ? $"{team}" : GetString("arrival_title", team.City);
        PlayerName.Text = player.Name;
        Rating.Text = player.GetFormattedRating();
        PositionLine.Text = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        FriendsPanel.IsVisible = friends.Count > 0;
        // Emptied first, so that a second filling wouldn't show friends twice.
        Friends.Children.Clear();
        foreach (BasketballPlayer friend in friends)
        {
            AvatarView face = new() { Width = 64, Height = 64 };
            face.SetPlayer(friend, team);
            Friends.Children.Add(new StackPanel
            {
                Orientation = Avalonia.Layout.Orientation.Horizontal,
                Spacing = 12,
                Children = { face, new TextBlock { Text = friend.Name, FontSize = 18, FontWeight = Avalonia.Media.FontWeight.Bold, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center } },
            });
        }
    }

    private void OnAnimationFinished()
    {
        // A DispatcherTimer ticks again and again until it is stopped, and this should happen
        // once.
        end.Stop();
        // If another screen has come to the front meanwhile, Finish isn't called from here, so the
        // celebration doesn't disturb it.
        if (ScreenManager.CurrentScreen == this)
        {
            Finish(true);
        }
    }

    private void OnContinueClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnCardClick(object? sender, RoutedEventArgs e)
    {
        // Stopped before anything else, so that the automatic end can't come in while the details
        // are opening.
        end.Stop();
        if (CoachTeam is { } team && playerId is { } id)
        {
            // This screen ends before the details open, so the coach goes on from the celebration
            // instead of coming back to it.
            Finish(false);
            NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(team.Id, id));
        }
    }
}
