/*
 * Lets the coach's own player meet those of other coaches, ranked or friendly. On entry the screen
 * reads the player's profile and uploads it, and the two game buttons stay disabled until the
 * upload has been answered. A ranked click fetches an opponent, plays the duel here and reports
 * the score before anything is shown; a friendly click asks for a tag and a kind of game first.
 * Both ways create the duel in Play and end in Show, which replays its result. They share
 * myPlayerMpProfile, which must have been set on entry.
 */
using System.Globalization;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The court between the houses. The player of the last career as one player meets those of other coaches, and the score is chalked on the wall.
/// </summary>
public sealed partial class MpMyPlayerScreen : AbstractMpScreen
{
    private const string EventRanked = "EVENT_MP_MY_PLAYER_RANKED";
    private const string EventFriendly = "EVENT_MP_MY_PLAYER_FRIENDLY_GAME";

    /// <summary>
    /// The whole replay of the score takes this long, however many steps it has.
    /// </summary>
    private static readonly TimeSpan GameTime = TimeSpan.FromSeconds(3);

    /// <summary>
    /// Set when the screen is entered afresh. Play and Show use it without a check, because the
    /// screen closes when it is null.
    /// </summary>
    private MpMyPlayerProfile? myPlayerMpProfile;

    public MpMyPlayerScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_MP";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the faces, the score and the profile stay as they were, and nothing is
        // uploaded again.
        if (fromBack)
        {
            return;
        }

        myPlayerMpProfile = MyPlayerEngine.GetInstance().GetMyPlayerMpProfile();
        if (myPlayerMpProfile is not { } own || CurrentMpProfile is null || CoachTeam is not { } team)
        {
            // Lets this navigation call return first, so that Finish does not run in the middle of
            // it.
            await Task.Yield();
            Finish(true);
            return;
        }

        (OwnClub.Text, PlayerName.Text) = (team.ToString(), own.PlayerName);
        OwnFace.Source = GetFace(own, team, Faces.Right / 2, "smirk");
        // Until somebody comes, the player has himself to beat.
        OtherFace.Source = GetFace(own, team, Faces.Left / 2, "smirk") is PortraitPicture shadow ? new SketchPicture(shadow) : null;
        Chalk.Source = new ChalkPicture(0, 0);
        (GameResult.Text, GameHint.Text) = (GetString("mp_duel_title"), GetString("mp_duel_hint"));
        UpdateUi();
        await SaveMyPlayer(own);
        await OfferGift(Gift);
    }

    private void UpdateUi()
    {
        StudioUser user = CurrentMpProfile!;
        RankedEnergyLabel.Text = GetString("mp_duels_left", user.MyPlayerRankedEnergy);
        Gain.Text = Figures.Grouped(user.MyPlayerRankedElo);
        // Show's caller may have tied the colour to a gain or a loss. The total shown here has
        // neither, so the colour goes back to that of the style.
        Gain.ClearValue(Avalonia.Controls.TextBlock.ForegroundProperty);
        Rating.Text = GetString("mp_duel_rating");
    }

    /// <summary>Others meet the player as he is now. Without him nobody can play here.</summary>
    private async Task SaveMyPlayer(MpMyPlayerProfile own)
    {
        // Disabled before the first await, so that no duel can start with a profile that has not
        // been uploaded. If the upload gives no answer they stay disabled, as the screen closes.
        RankedButton.IsEnabled = FriendButton.IsEnabled = false;
        if (await Ask(GetString("mp_duel_loading"), () => StudioApi.SaveMyPlayerProfile(own, GetSessionId())) is null)
        {
            Finish(true);
            return;
        }

        await Renew();
        RankedButton.IsEnabled = FriendButton.IsEnabled = true;
    }

    /// <summary>
    /// Fetches the user's figures again after the upload. When the studio reports an error it is
    /// only logged: the figures already on the screen remain, and the buttons are enabled all the
    /// same.
    /// </summary>
    private async Task Renew()
    {
        try
        {
            await LoadUserInfo();
            UpdateUi();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
        }
    }

    private async void OnRankedGameClick(object? sender, RoutedEventArgs e)
    {
        // The energy is passed as a function, so it is read when HasGameLeft calls it. The profile
        // is checked after the await and kept in a local for the rest of the method.
        if (!await HasGameLeft(() => CurrentMpProfile!.MyPlayerRankedEnergy, "my_player_mp_energy_error") || CurrentMpProfile is not { } user)
        {
            return;
        }

        if (await Ask(GetString("mp_duel_loading"), () => StudioApi.GetMyPlayerRankedOpponent(GetSessionId())) is not { } opponent)
        {
            return;
        }

        SendEvent(EventRanked);
        // The outcome is settled here; Show only replays it later.
        Duel duel = Play(opponent, Duel.Kind.OneOnOne);
        (int own, int other) = duel.DrawReport();
        // Booked before it is told, so that nobody walks away from a defeat.
        if (await Ask(GetString("mp_duel_loading"), () => StudioApi.OnMyPlayerRankedGamePlayed(GetSessionId(), own, other, opponent.GamerTag)) is not { } answer)
        {
            // Without an answer the energy and the rating stay untouched here, and the duel is not
            // shown.
            return;
        }

        // Remembered before the answer may overwrite it, because the gain is the difference
        // between the two.
        int before = user.MyPlayerRankedElo;
        user.MyPlayerRankedEnergy--;
        // The answer's message carries the new rating as text. If it is no number, or not above
        // zero, the old rating stays and nothing goes to the leaderboard. From 1200, a message of
        // "1216" gives a gain of 16, while an unreadable one gives 0.
        if (int.TryParse(answer.Message, CultureInfo.InvariantCulture, out int elo) && elo > 0)
        {
            user.MyPlayerRankedElo = elo;
            BackendAccount.Instance.PostMyPlayerEloOnLeaderboard(elo);
            Logger.Log($"New elo is {elo}");
        }

        Studio.SaveUserAccount(user);
        await Show(duel);
        // Must come before the lines below: it writes the total into Gain and clears its colour,
        // and they then replace both with the gain of this duel.
        UpdateUi();
        int gain = user.MyPlayerRankedElo - before;
        Gain.Text = Figures.Signed(gain);
        // Tied to a resource by its key and not to a fixed brush, so the colour follows a change
        // of theme. A gain of 0 gets the neutral "t2".
        Gain[!Avalonia.Controls.TextBlock.ForegroundProperty] = new DynamicResourceExtension(gain < 0 ? "low" : gain > 0 ? "good" : "t2");
        Rating.Text = GetString("mp_duel_new_rating", Figures.Grouped(user.MyPlayerRankedElo));
    }

    private async void OnFriendClick(object? sender, RoutedEventArgs e)
    {
        // Each step runs only if the one before gave something, so closing the dialog or getting
        // no profile ends it quietly.
        if (CurrentMpProfile is { } user
            && await new MpFriendlyGameDialog().ShowToPlay(user) is { } tag
            && await Ask(GetString("mp_duel_loading"), () => StudioApi.GetMyPlayerFriendProfile(tag, GetSessionId())) is { } friend)
        {
            await PlayFriend(friend);
        }
    }

    private async Task PlayFriend(MpMyPlayerProfile friend)
    {
        // The picked position is cast straight to Duel.Kind below, so the strings must keep the
        // order of that enum. A negative position means that nothing was picked.
        int kind = await new GenericStringPickerPopup().Show(friend.PlayerName, GetStringArray("my_player_friends_actions"));
        if (kind < 0)
        {
            return;
        }

        SendEvent(EventFriendly);
        Duel duel = Play(friend, (Duel.Kind)kind);
        string words = $"{duel.Result.Hint}{GetString("mp_duel_results").Bold()}\n{string.Join('\n', duel.Result.Lines)}";
        // Not awaited: the replay does not depend on the studio's answer.
        StudioApi.OnMyPlayerFriendlyGamePlayed(GetSessionId(), friend.GamerTag, words).OrNothing().Watch();
        // What the last ranked duel has moved is no part of this game.
        UpdateUi();
        await Show(duel);
    }

    private Duel Play(MpMyPlayerProfile opponent, Duel.Kind kind) => Duel.Play(this, myPlayerMpProfile!, opponent, kind, CoachTeam!);

    /// <summary>The score grows on the wall; then it is told who has won.</summary>
    private async Task Show(Duel duel)
    {
        (MpMyPlayerProfile opponent, BasketballTeam? home) = (duel.Opponent, CoachTeam);
        // Disabled for the whole replay, so that no second duel writes to the same wall and faces.
        RankedButton.IsEnabled = FriendButton.IsEnabled = false;
        // The account serves only to find the opponent's club. Without one the club is null: its
        // name stays empty, unless both play together, and the face is drawn without a club.
        StudioUser? coach = await StudioApi.GetFriendProfileAccount(GetSessionId(), opponent.GamerTag ?? "").OrNothing();
        BasketballTeam? club = coach is null ? null : CoachWindow.GetClub(coach);
        (OtherClub.Text, OtherName.Text) = (duel.IsTogether ? GetString("mp_duel_together") : club?.ToString(), opponent.PlayerName);
        (GameResult.Text, GameHint.Text) = (duel.Result.Hint, null);
        OwnFace.Source = GetFace(myPlayerMpProfile!, home, Faces.Right / 2, "smirk");
        OtherFace.Source = GetFace(opponent, club, Faces.Left / 2, "smirk");
        IReadOnlyList<(int Own, int Other)> course = duel.Result.Course;
        if (Motion.Instance.IsFull)
        {
            foreach ((int own, int other) in course)
            {
                Chalk.Source = new ChalkPicture(own, other);
                // The time is split evenly: a course of 12 scores shows each for 250 milliseconds.
                await Task.Delay(GameTime / course.Count);
            }
        }

        // Sets the final score also when reduced motion has skipped the loop. The course needs at
        // least one entry.
        Chalk.Source = new ChalkPicture(course[^1].Own, course[^1].Other);
        OwnFace.Source = GetFace(myPlayerMpProfile!, home, Faces.Right / 2, duel.Result.HasWon ? "grin" : "frown");
        // Together, the other shares the outcome; as opponents, he has the opposite one. Won
        // together is true == true, a grin; won against him is true == false, a frown; lost
        // against him is false == false, a grin.
        OtherFace.Source = GetFace(opponent, club, Faces.Left / 2, duel.Result.HasWon == duel.IsTogether ? "grin" : "frown");
        (GameResult.Text, GameHint.Text) = (RichText.GetWords(duel.Result.Lines[^1]), duel.Result.Hint);
        RankedButton.Content = GetString("mp_duel_next");
        RankedButton.IsEnabled = FriendButton.IsEnabled = true;
    }

    private static Picture? GetFace(MpMyPlayerProfile player, BasketballTeam? club, double turn, string expression) =>
        Faces.Turn(TeamUiUtils.GetPortrait(player, club), turn, expression);

    private async void OnConsumeItemClick(object? sender, RoutedEventArgs e) => await TakeGift(Gift);

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(BackendAccount.MyPlayerEloBoard);

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_duels");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
