/*
 * Finds an opponent for a ranked or a friendly game and shows the search in the windows of the
 * street. Both kinds go through Search, which lights the windows in turn while it waits, lets
 * Unveil raise the blind on whoever was found, and opens his page. LowerBlind undoes what Unveil
 * has set, and has to run before the page is shown again.
 */
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Interactivity;
using Avalonia.Styling;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The ways to a match. Whoever is found is met on a page of his own.</summary>
public sealed partial class MpDashboardScreen
{
    private const string EloBoard = "elo";
    private const string EnergyPack = "ranked_energy";
    private const double DimmedWindow = 0.45;

    private static readonly TimeSpan StepOfLight = TimeSpan.FromSeconds(0.09);

    /// <summary>Long enough to be seen, too short to wait for.</summary>
    private static readonly TimeSpan ShortestSearch = TimeSpan.FromSeconds(0.4);

    /// <summary>What is left of the blind under the lintel.</summary>
    private const double RolledUp = 0.1;

    private static readonly TimeSpan TimeOfBlind = TimeSpan.FromSeconds(0.4);

    private async void OnPlayRankedClick(object? sender, RoutedEventArgs e)
    {
        if (CurrentMpProfile is not { } user || CoachTeam is not { } team)
        {
            DisplayNetworkError();
            return;
        }

        // The energy is passed as a function, so that it is read from the profile of that moment
        // and not from the one held in user.
        if (user.HasTeam && !await HasGameLeft(() => CurrentMpProfile!.Energy))
        {
            return;
        }

        if (!CheckIfTeamRosterIsValid(team))
        {
            ToastWithTranslation("mp_save_lineup_centers");
            return;
        }

        // Who has a team sent already goes straight to the search; a newcomer's lineup has to be
        // accepted first.
        if (user.HasTeam || await SaveLineup())
        {
            await Search(() => RankedGame.Find(GetSessionId()));
        }
    }

    private static bool HasEnergyPack() =>
        Season is { } current && CoachTeam is { } team && Store.Catalog.ListItems.Find(product => product.Id == EnergyPack) is { } pack && Store.IsOffered(pack, current, team);

    /// <summary>For whoever can't sleep yet.</summary>
    private void OnEnergyPackClick(object? sender, RoutedEventArgs e)
    {
        SendEvent("EVENT_MP_PLAY_GAME_RANKED_PACK_CLICK");
        OpenShopWithProductId(EnergyPack, "online");
    }

    /// <summary>Against somebody whom the player has called.</summary>
    private Task StartFriendlyGame(string gamerTag, bool isStreetGame) => Search(() => FriendlyGame.Find(GetSessionId(), gamerTag, isStreetGame));

    /// <summary>Light runs from window to window until somebody is found; then his blind goes up.</summary>
    private async Task Search(Func<Task<OnlineGame?>> find)
    {
        // Keeps AnnounceWeek from opening its popup over the search.
        isAnnounced = true;
        int lit = 0;
        DispatcherTimer light = new(StepOfLight, DispatcherPriority.Normal, (_, _) => LightWindow(lit++ % windows.Length));
        bool moves = Motion.Instance.IsFull;
        OnlineGame? game;
        try
        {
            // The constructor has already started the timer, so this stops it again when motion is
            // reduced.
            light.IsEnabled = moves;
            // The delay runs beside the search and not after it: an answer after 0.1 seconds is
            // held until 0.4, one after 2 seconds is not held at all.
            Task shortest = moves ? Task.Delay(ShortestSearch) : Task.CompletedTask;
            game = await FindGame(find);
            await shortest;
        }
        finally
        {
            // Also runs when the search throws, or the windows would stay dimmed.
            light.Stop();
            LightWindow(null);
        }

        if (game is not null && IsOnTop && moves)
        {
            await Unveil(game.Opponent);
        }

        // Asked again, because the player may have left while the blind went up.
        if (game is not null && IsOnTop)
        {
            NavigateToScreen<MpOpponentScreen>(new OnlineGameArgs(game));
        }
    }

    private void LightWindow(int? lit)
    {
        for (int i = 0; i < windows.Length; i++)
        {
            // Null lights all windows; a number leaves that one bright and dims the others.
            windows[i].Opacity = lit is null || i == lit ? 1 : DimmedWindow;
        }
    }

    private async Task Unveil(StudioUser opponent)
    {
        CoachWindow window = new();
        window.Show(opponent);
        Found.Source = new UnveiledPicture((WindowPicture)window.Source!);
        Cord.IsVisible = false;
        double height = BlindPlace.Bounds.Height;
        // The height that remains when the animation ends. From a place 200 high the blind rolls
        // up to 20; without this it would fall back to its full size.
        Blind.Height = height * RolledUp;
        await new Animation
        {
            Duration = TimeOfBlind,
            Easing = new CubicEaseInOut(),
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(HeightProperty, height) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(HeightProperty, height * RolledUp) } },
            },
        }.RunAsync(Blind);
    }

    /// <summary>For whoever waits there next.</summary>
    private void LowerBlind()
    {
        Found.Source = null;
        // NaN hands the height back to the layout, so the blind fills its place again.
        Blind.Height = double.NaN;
        Cord.IsVisible = true;
    }
}
