/*
 * Shows a daily contest between two sides and plays the coach's games in it. The event and the
 * player's own profile are the shared state: Renew loads both and saves the event in Studio, and
 * UpdateUi draws from them and copes with a missing profile. Playing leads from an energy check
 * through the choice of a side, the plans and the match to the reported result, whose profile
 * replaces the old one. The screen closes without a coach's team, or when there is neither a
 * stored nor a loaded event.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A tug of war: the knot stands where the points of both sides part, and each game pulls it.</summary>
public sealed partial class MpDailyMatchupScreen : AbstractMpScreen
{
    private const string TournamentLeaderboardId = "mp_daily_matchup_points";

    /// <summary>
    /// Null until a stored or loaded event is known; UpdateUi draws nothing before that.
    /// </summary>
    private MpDailyMatchupEvent? dailyMatchupEvent;
    /// <summary>
    /// Null until Renew has loaded it. Until then the screen shows zero points and energy and the
    /// invitation to choose a side.
    /// </summary>
    private MpDailyMatchupUserProfile? currentDailyProfile;

    public MpDailyMatchupScreen()
    {
        InitializeComponent();
        End.Ended += () => Renew().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DAILY_MATCHUP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null)
        {
            Finish(true);
            return;
        }

        // An event this screen already has is kept; otherwise the stored one serves for the first
        // drawing, unless it is finished.
        dailyMatchupEvent ??= Studio.GetCurrentDailyMatchup() is { } known && !known.IsFinished() ? known : null;
        UpdateUi();
        Renew().Watch();
    }

    /// <summary>The others pull, too.</summary>
    private async Task Renew()
    {
        // The three requests share one handler, so a failure skips the later ones but keeps what
        // the earlier ones brought. UpdateUi below then draws this mixture of new and old.
        try
        {
            currentDailyProfile = await StudioApi.GetDailyMatchupProfile(GetSessionId());
            // An answer without an event leaves the known one in place.
            if ((await StudioApi.GetDailyMatchupEvent(GetSessionId()))?.Event is { } loaded)
            {
                dailyMatchupEvent = loaded;
                Studio.SaveCurrentDailyMatchup(loaded);
            }

            List<StudioUser>? board = await StudioApi.GetLeaderboardData(GetSessionId(), TournamentLeaderboardId);
            // A rank appears only for a score above zero; a missing board, a missing entry or zero
            // points gives a dash.
            Place.Text = board?.Find(user => user.GamerTag == CurrentMpProfile?.GamerTag) is { Score: > 0 } own ? Figures.Place(own.Rank) : "–";
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            DisplayNetworkError();
        }

        // Stops both the redraw and the closing below when another screen has come on top during
        // the requests.
        if (!IsOnTop)
        {
            return;
        }

        if (dailyMatchupEvent is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (dailyMatchupEvent is not { } matchup)
        {
            return;
        }

        (string Logo, Color Color) left = (matchup.Side1Logo, Color.Parse(matchup.Side1Color)), right = (matchup.Side2Logo, Color.Parse(matchup.Side2Color));
        // Looks up the ground colours by the left side's text key: a pair with the id x matches
        // "matchup_x_left". Without a match the two fixed colours below are used.
        MatchUps.Pair? grounds = GameAssets.Get<MatchUps>().ListPairs.Find(pair => matchup.Side1 == $"matchup_{pair.Id}_left");
        SideScore score = new(matchup.Side1Points, matchup.Side2Points);
        Tug.Source = new TugPicture(
            Math.Round(score.Balance, 3),
            (left.Color, Color.Parse(grounds?.LeftGround ?? "#7FA04A")),
            (right.Color, Color.Parse(grounds?.RightGround ?? "#2C5450")));
        (LeftName.Text, RightName.Text) = (GetString(matchup.Side1).WithoutWidow(), GetString(matchup.Side2).WithoutWidow());
        (LeftPoints.Text, RightPoints.Text) = score.Texts;
        (LeftName.Foreground, LeftPoints.Foreground) = (GetInk(left.Color), GetInk(left.Color));
        (RightName.Foreground, RightPoints.Foreground) = (GetInk(right.Color), GetInk(right.Color));
        (LeftLogo.Team, RightLogo.Team) = (CreateSide(matchup, 0), CreateSide(matchup, 1));
        // -1 means that no side is picked, or that the profile isn't loaded yet; both hide the own
        // logo and ask for a choice.
        int side = currentDailyProfile?.Side ?? -1;
        OwnLogo.IsVisible = side >= 0;
        OwnLogo.Team = side >= 0 ? CreateSide(matchup, side) : null;
        OwnSide.Text = side >= 0 ? GetString("matchup_you_pull", GetString(matchup.SidesLabel[side])) : GetString("matchup_choose");
        Reward.Text = DescribeReward(matchup);
        Points.Text = Figures.Grouped(currentDailyProfile?.Points ?? 0);
        Energy.Text = Figures.OutOf(currentDailyProfile?.Energy ?? 0, matchup.MaxEnergy);
        End.Show("{0}", matchup.EndDateTs);
    }

    /// <summary>
    /// A positive Worth is shown as a number. Zero or a missing profile fails the first two
    /// patterns and falls back to a general text, which comes from the event itself only when the
    /// career doesn't follow one player.
    /// </summary>
    private string DescribeReward(MpDailyMatchupEvent matchup) => (currentDailyProfile?.Worth, Career.Mode.FollowsOnePlayer) switch
    {
        ( > 0 and var worth, true) => GetString("matchup_worth_player", worth),
        ( > 0 and var worth, false) => GetString("matchup_worth", worth),
        (_, true) => GetString("matchup_reward_player"),
        _ => GetString(matchup.RewardLabel),
    };

    /// <summary>
    /// The side is 0 or 1 and also indexes SidesLabel, so -1 must be sorted out by the caller.
    /// </summary>
    private BasketballTeam CreateSide(MpDailyMatchupEvent matchup, int side) =>
        new("", GetString(matchup.SidesLabel[side]), side == 0 ? matchup.Side1Color : matchup.Side2Color) { Logo = side == 0 ? matchup.Side1Logo : matchup.Side2Logo };

    /// <summary>White or black, whichever is read better on a sky.</summary>
    private static IBrush GetInk(Color sky) => AccentColors.Contrast(Colors.White, sky) >= 4.5 ? Brushes.White : Brush.Parse("#12161C");

    private async void OnPlayGameClick(object? sender, RoutedEventArgs e)
    {
        // Energy may have changed since the last load, so an empty account is looked up again
        // before the game is refused below.
        if (currentDailyProfile is { Energy: < 1 })
        {
            await LookAgain(Renew);
        }

        // The fields are read only now because Renew may have just replaced them. The locals then
        // stay the same for the rest of the game.
        if (dailyMatchupEvent is not { } matchup || currentDailyProfile is not { } profile || CoachTeam is not { } team)
        {
            DisplayNetworkError();
            return;
        }

        if (profile.Energy < 1)
        {
            ToastWithTranslation("mp_energy_error");
            return;
        }

        int side = profile.Side;
        if (side == -1)
        {
            // A negative pick means that the popup was left without a choice, and null from Ask
            // that the pick didn't go through. Both end here with the profile unchanged.
            side = await new GenericStringPickerPopup().Show(GetString("matchup_pick_title"), [.. matchup.SidesLabel.Select(key => GetString(key))]);
            if (side < 0 || await Ask(GetString("mp_play_loading", team.Name), () => StudioApi.PickDailyMatchupSide(side, GetSessionId())) is null)
            {
                return;
            }

            // Whatever happens to this game, he isn't asked again, and may see how it stands.
            profile.Side = side;
            // This may replace the fields, while profile and matchup below remain the objects
            // taken before.
            await LookAgain(Renew);
        }

        // 1 - side is the other side: 0 gives 1, and 1 gives 0.
        BasketballTeam opponent = matchup.CreateOpponent(side, GetString(matchup.SidesLabel[1 - side]));
        // The steps run strictly in this order, and the first that fails ends the game: confirm
        // the plans, announce the game to the server, play it and report it. Cancelled plans
        // therefore announce nothing.
        if (!await new PlansPopup(team, opponent).Show()
            || await Ask(GetString("mp_play_loading", team.Name), () => StudioApi.PlayDailyMatchup(GetSessionId()), "mp_play_game_error") is null
            || await PlayMatch(opponent, match => StudioApi.OnDailyMatchupPlayed(GetSessionId(), match), matchup.GameConfig, matchup.GameConfig?.IsStreetGame == true) is not var (match, pulled))
        {
            return;
        }

        // The gain is the difference from the profile taken before the game: 120 points before and
        // 150 after give 30.
        int earned = pulled.Points - profile.Points;
        currentDailyProfile = pulled;
        SendEvent("EVENT_MP_DAILY_PLAY");
        if (match.HasWon)
        {
            SendEvent("EVENT_MP_DAILY_PLAY_WIN");
        }

        // Sent in addition to the events above, not in place of them.
        if (Career.Mode.FollowsOnePlayer)
        {
            SendEvent("EVENT_MP_DAILY_PLAY_FP");
        }

        await Follow(match);
        Toast(GetString("matchup_earned", earned));
        ShowBoxScore(match, null);
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(TournamentLeaderboardId);

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_daily_matchup");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
