/*
 * Shows the end of an online match and offers the ways on from it. OnNavigateTo keeps the match in
 * the field result, draws all panels at once from what is already stored, and starts Renew. Renew
 * loads the account and the leaderboard, then repeats ShowWays, ShowGain and ShowPass with the
 * fresh numbers. ShowMatch is not repeated, because it adds controls to Street and Best without
 * clearing them. ShowContest and ShowEvent write to the same four controls, so the later one wins.
 * The click handlers read result and do nothing while it is null.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What came out of a game against another coach: the jerseys on the line, the best players, his words, and whom the player has passed.</summary>
public sealed partial class MpResultScreen : AbstractMpScreen
{
    /// <summary>
    /// Multiplies the jersey's own frame in Hang, so width and height grow together and the winner
    /// hangs larger.
    /// </summary>
    private const double WinnerScale = 1.9;
    private const double LoserScale = 1.5;

    /// <summary>Where the winner's jersey hangs, and beside it the other: at the left is the player's.</summary>
    private static readonly (double Own, double Other) WonMiddles = (550, 866);

    /// <summary>
    /// The middles are x positions in the Street panel. Hang subtracts half the scaled width from
    /// them, so a change of scale keeps a jersey centred on its middle.
    /// </summary>
    private static readonly (double Own, double Other) LostMiddles = (500, 812);

    /// <summary>
    /// Paired by position with match.ListBest() in ShowMatch, so the order here has to be the order
    /// of that list.
    /// </summary>
    private static readonly string[] BestOf = ["mp_best_points", "mp_best_rebounds", "mp_best_assists"];

    /// <summary>Drips from the loser's jersey, from its middle: x, y, size.</summary>
    private static readonly (double X, double Y, double Size)[] Drips = [(-72, 428, 5), (-24, 446, 4), (36, 434, 5.5), (64, 462, 3.6), (-60, 470, 3.4)];

    /// <summary>
    /// Null until a navigation has brought arguments of the right type. The handlers copy it into a
    /// local before they use it.
    /// </summary>
    private OnlineResultArgs? result;

    public MpResultScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_RESULT";

    /// <summary>
    /// Draws from stored data first and asks the network last, so the page is filled while the
    /// requests run.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back finds the jerseys and the best players still in place. Drawing again would
        // hang a second pair.
        if (fromBack)
        {
            return;
        }

        result = args as OnlineResultArgs;
        // Arguments of another type become null through the cast, and without a team there are no
        // colours to draw, so the screen closes in both cases.
        if (result is null || CoachTeam is not { } team)
        {
            Finish(true);
            return;
        }

        ShowMatch(result, team);
        ShowWays();
        ShowGain(result, team, Studio.GetNeighbours());
        ShowPass();
        ShowContest(result);
        ShowEvent(result, team);
        // Not awaited: the page can be used while the requests run. It comes last, so that its
        // redraw follows the first drawing.
        Renew(result, team).Watch();
    }

    /// <summary>
    /// HomeScore is taken as the player's and VisitorScore as the opponent's, in the score line as
    /// well as on the jerseys. To be called once for a screen, since it adds children.
    /// </summary>
    private void ShowMatch(OnlineResultArgs played, BasketballTeam team)
    {
        (OnlineMatch match, StudioUser other) = (played.Match, played.Game.Opponent);
        Outcome.Text = GetString(match.HasWon ? "mp_you_win" : "mp_you_lose");
        Score.Text = GetString("mp_result", GetString(played.Game.NameKey), match.HomeScore, match.VisitorScore);
        Farewell.Text = played.Words;
        Avalonia.Automation.AutomationProperties.SetName(OtherWindowButton, other.Name);
        OtherWindow.Show(other, turn: -0.6, expression: match.HasWon ? "frown" : "grin");
        (double ownMiddle, double otherMiddle) = match.HasWon ? WonMiddles : LostMiddles;
        (Color own, Color opponent) = MatchColors.Of(team, match.Opponent);
        // The opponent's jersey goes in first. Put inserts right before OtherWindowButton, so the
        // player's jersey, put in second, lies over it where the two meet.
        Hang(MatchColors.Dress(match.Opponent, opponent), match.VisitorScore, otherMiddle, !match.HasWon, tilt: -2.5);
        Hang(MatchColors.Dress(team, own), match.HomeScore, ownMiddle, match.HasWon, tilt: 1.5);
        // When no edge is found, the panel keeps the visibility it has from the markup. The unit
        // is added to both figures, or to neither.
        if (MatchEdge.Find(match.Score) is { } edge)
        {
            string unit = edge.IsPercent ? GetString("percent_unit") : "";
            Edge.IsVisible = true;
            EdgeFigures.Text = GetString("mp_result", GetString(edge.LabelKey), Figures.Whole(edge.Home) + unit, Figures.Whole(edge.Visitor) + unit);
        }

        // Zip stops at the shorter sequence, so a match with fewer than three entries gives fewer
        // rows and no error.
        Best.Children.AddRange(match.ListBest().Zip(BestOf, (best, key) => CreateBest(best.Player, best.Amount, Strings.Pluralize(GetString(key), best.Amount), team)));
    }

    /// <summary>
    /// Places one jersey with the score as its number, and adds the drips when that side has lost.
    /// </summary>
    private void Hang(JerseyPicture cloth, int score, double middle, bool hasWon, double tilt)
    {
        double scale = hasWon ? WinnerScale : LoserScale;
        // The with expression makes a copy, so the picture that was passed in keeps its own
        // number.
        JerseyPicture jersey = cloth with { Number = score };
        (double width, double height) = (jersey.Frame.Width * scale, (jersey.Frame.Height + HungJerseyPicture.Above) * scale);
        // The second argument is divided by the scale, so that multiplied by the scale again it
        // comes to 1.6 for winner and loser alike. The turn is around the middle of the top edge,
        // where the jersey hangs.
        PictureView hung = new()
        {
            Source = new HungJerseyPicture(jersey, (float)(1.6 / scale)),
            RenderTransform = new RotateTransform(tilt),
            RenderTransformOrigin = new RelativePoint(0.5, 0, RelativeUnit.Relative),
        };
        // The picture has a strip of height Above over the cloth. Taking the scaled strip off 73
        // brings the top of the cloth to 73 at either scale, so both hang at one height.
        Put(hung, new Rect(middle - width / 2, 73 - HungJerseyPicture.Above * scale, width, height));
        if (!hasWon)
        {
            foreach ((double x, double y, double size) in Drips)
            {
                Avalonia.Controls.Shapes.Path drop = new() { Data = Geometry.Parse("M5 0Q12 11 5 16Q-2 11 5 0Z"), Fill = new SolidColorBrush(Color.FromRgb(0x9F, 0xD3, 0xEE)), Stretch = Stretch.Uniform, Opacity = 0.85 };
                // The x is the drop's left edge counted from the jersey's middle, while y is
                // counted from the top of the panel. If the player lost, his middle is 500, and
                // the drip (-72, 428, 5) gets left 428, top 418, width 10 and height 15.
                Put(drop, new Rect(middle + x, y - size * 2, size * 2, size * 3));
            }
        }
    }

    /// <summary>Before the words and the ladder, which may reach over it.</summary>
    private void Put(Control thing, Rect place)
    {
        PlanPanel.SetPlace(thing, place);
        // The index is looked up anew for each control, since each insertion moves the button one
        // place on.
        Street.Children.Insert(Street.Children.IndexOf(OtherWindowButton), thing);
    }

    private static StackPanel CreateBest(BasketballPlayer player, int amount, string what, BasketballTeam team)
    {
        AvatarView face = new() { Width = 60, Height = 60 };
        face.SetPlayer(player, team);
        return new StackPanel
        {
            Orientation = Avalonia.Layout.Orientation.Horizontal,
            Spacing = 14,
            Children =
            {
                face,
                new StackPanel
                {
                    VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                    Children =
                    {
                        new TextBlock { Text = player.Name, Classes = { "body", "strong" } },
                        new StackPanel
                        {
                            Orientation = Avalonia.Layout.Orientation.Horizontal,
                            Spacing = 7,
                            Children = { new TextBlock { Text = Figures.Whole(amount), Classes = { "figure" } }, new TextBlock { Text = what, Classes = { "body" }, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center } },
                        },
                    },
                },
            },
        };
    }

    private void ShowWays()
    {
        // Without a result there are 0 games left. Without a profile the count is made for an
        // empty user.
        int left = result?.Game.CountGamesLeft(CurrentMpProfile ?? new StudioUser()) ?? 0;
        // Next and Back appear together, and the hub button takes their place once no game is
        // left, so there is a way out in either case.
        NextButton.IsVisible = BackButton.IsVisible = left > 0;
        HubButton.IsVisible = !NextButton.IsVisible;
        HubButton.Content = GetString(result?.Game is LiveEventGame or WeeklyGame ? "go_back" : "mp_to_street");
        GamesLeft.Text = result?.Game is RankedGame or ContestGame or LiveEventGame or WeeklyGame ? GetString("mp_games_left", left) : null;
        // A rematch needs a tag to call, so an opponent without one gets no button.
        AgainButton.IsVisible = result?.Game.Opponent.GamerTag is not null;
    }

    /// <summary>The ladder for whoever played for his rating, the games between both for all others.</summary>
    private void ShowGain(OnlineResultArgs played, BasketballTeam team, IReadOnlyList<StudioUser> board)
    {
        // The type of the answer decides, not the type of the game. Ladder and Past exclude each
        // other.
        Ladder.IsVisible = played.Answer is MpRankedResponse;
        Past.IsVisible = !Ladder.IsVisible;
        if (played.Answer is not MpRankedResponse ranked)
        {
            Past.Show(team, CoachWindow.GetClub(played.Game.Opponent), OnlineDiary.Open().Find(played.Game.Opponent.GamerTag).ListGames);
            return;
        }

        // The rating before the match is worked out backwards, which holds for losses too: a new
        // rating of 1210 with a bonus of -15 gives 1225.
        int before = ranked.NewElo - ranked.EloBonus;
        // The player may be on the board himself. His row is taken out, so that he isn't counted
        // among those he has passed.
        List<StudioUser> others = [.. board.Where(coach => coach.GamerTag != played.Before.GamerTag)];
        List<StudioUser> passed = LadderRow.FindPassed(others, before, ranked.NewElo);
        Ladder.Show(team, others, before, ranked.NewElo, Describe(passed, ranked));
    }

    /// <summary>What the win was worth on the bus, and how far it is to the next stop.</summary>
    private void ShowPass()
    {
        // An answer that isn't ranked counts as 0, which hides PassGain and lets the account's
        // difference be used below.
        int gained = (result?.Answer as MpRankedResponse)?.XpPoints ?? 0;
        PassGain.IsVisible = gained > 0 && GetFreeBattlePass() is not null;
        // If the account stood at 300 before the match and stands at 340 now, the difference of 40
        // is shown. It is set to 0 when the answer has named a gain, so the same experience isn't
        // shown twice.
        int xp = CurrentMpProfile?.BattlePassXp ?? 0;
        // Other modes don't answer what they were worth on the bus: the account tells.
        int also = gained > 0 ? 0 : xp - (result?.Before.BattlePassXp ?? xp);
        (AlsoPass.Text, AlsoPass.IsVisible) = (GetString("mp_pass_gain", Figures.Signed(also)), also > 0);
        PassPoints.Text = GetString("mp_pass_gain", Figures.Signed(gained));
        // A reward that can be claimed goes before the distance to the next one. Find takes the
        // first step above xp, which is the nearest as long as the steps ascend: with 340 and a
        // step at 400, 60 are missing. Past the last step the text is null.
        NextReward.Text = HasBattlePassRewardAvailable(BattlePass.BattlePassType.MP) ? GetString("battle_pass_reward_to_claim")
            : GetFreeBattlePass()?.ListSteps.Find(step => step.XpNeeded > xp) is { } next ? GetString("mp_pass_next", next.XpNeeded - xp)
            : null;
    }

    /// <summary>What the match has brought for the player's franchise.</summary>
    private void ShowContest(OnlineResultArgs played)
    {
        if (played.Game is ContestGame && CurrentMpFranchise is { } franchise)
        {
            ContestGain.IsVisible = true;
            FranchiseSign.Source = new EmblemPicture(EmblemDesign.Of(franchise));
            EarnedPoints.Text = GetString("tournament_gain", played.Answer.Points, franchise.Name);
            // The total is the standing before the match plus the points of the answer, so it
            // doesn't depend on the account having been reloaded.
            ContestPoints.Text = GetString("tournament_gain_hint", played.Before.ContestPoints + played.Answer.Points);
        }
    }

    private void ShowEvent(OnlineResultArgs played, BasketballTeam team)
    {
        // Null means that the game brings no event points. A zero isn't null and is shown.
        if (played.Game.GetEventPoints(played.Answer, played.Before) is { } points)
        {
            ContestGain.IsVisible = true;
            FranchiseSign.Source = TeamUiUtils.GetTeamLogo(team);
            EarnedPoints.Text = GetString("live_gain", Figures.Signed(points));
            ContestPoints.Text = played.Game is WeeklyGame { Arrival: { } guest } ? GetString("weekly_goal_reached", guest.Name) : GetString(played.Game.NameKey);
        }
    }

    private string Describe(List<StudioUser> passed, MpRankedResponse ranked)
    {
        // Uses the first word of the name. A missing name becomes an empty string, for which Split
        // still returns one element, so the index 0 exists.
        string[] names = [.. passed.Select(coach => (coach.Name ?? "").Split(' ')[0])];
        bool isUp = ranked.EloBonus > 0;
        string who = names.Length switch
        {
            0 => "",
            1 => GetString(isUp ? "mp_past_one" : "mp_behind_one", names[0]),
            2 => GetString(isUp ? "mp_past_two" : "mp_behind_two", names[0], names[1]),
            _ => GetString(isUp ? "mp_past_many" : "mp_behind_many", names.Length),
        };
        // In the highest league there is no next start, so the goal is empty and the index one
        // above the current league isn't read. With 1180 points and a league that begins at 1200,
        // the text says 20.
        string goal = OnlineElo.GetNextLeagueStart(ranked.NewElo) is { } next
            ? GetString("mp_below_league", next - ranked.NewElo, GetStringArray("mp_league_levels")[OnlineElo.GetLeague(ranked.NewElo) + 1])
            : "";
        // Empty parts are dropped first, so no comma is left standing alone.
        return string.Join(", ", new[] { who, goal }.Where(part => part.Length > 0));
    }

    /// <summary>The others have moved, too, above all the one who was just played against.</summary>
    private async Task Renew(OnlineResultArgs played, BasketballTeam team)
    {
        // If either request fails, the method ends without a redraw, and what was drawn from
        // stored data stays on the page.
        try
        {
            await LoadUserInfo();
            Studio.SaveNeighbours(await StudioApi.GetLeaderboardData(GetSessionId(), "elo"));
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            return;
        }

        // The player may have gone to another screen during the requests, so the panels are
        // redrawn only while this one is on top.
        if (IsOnTop)
        {
            ShowWays();
            ShowGain(played, team, Studio.GetNeighbours());
            ShowPass();
        }
    }

    private void OnPassClick(object? sender, RoutedEventArgs e) => NavigateToScreen<BattlePassScreen>();

    private async void OnNextClick(object? sender, RoutedEventArgs e)
    {
        if (result is { } played)
        {
            await Meet(() => played.Game.FindNext(GetSessionId()));
        }
    }

    private async void OnAgainClick(object? sender, RoutedEventArgs e)
    {
        if (result is { } played)
        {
            // Passes on whether the last game was a street game, so the rematch is of the same
            // kind.
            await Meet(() => FriendlyGame.Find(GetSessionId(), played.Game.Opponent.GamerTag ?? "", played.Game.IsStreetGame));
        }
    }

    private void OnBoxScoreClick(object? sender, RoutedEventArgs e)
    {
        if (result is { } played)
        {
            ShowBoxScore(played.Match, played.Game.Opponent.GamerTag, isAskedFor: true);
        }
    }

    private void OnOtherWindowClick(object? sender, RoutedEventArgs e)
    {
        // Without a gamer tag the pattern doesn't match, and the click opens nothing.
        if (result?.Game.Opponent is { GamerTag: not null } coach)
        {
            MpProfilePopup.Open(this, coach);
        }
    }

    private void OnHubClick(object? sender, RoutedEventArgs e) => Finish(true);
}
