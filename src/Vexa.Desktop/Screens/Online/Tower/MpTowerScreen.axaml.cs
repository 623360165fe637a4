/*
 * Shows how far the coach has climbed in the tower and lets him play the guard of the next floor.
 * OnNavigateTo draws the stored tower first and then LoadTowerInfo asks the server and draws
 * again; the same load runs when the countdown ends. UpdateUi spreads the user's level and the
 * tower over the signs, the guard and the plate of buttons. OnPlayClick takes a game from the
 * request through the plans and the match to the stored result and the box score.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The lift of the tower. Its doors open on five whom nobody knows yet, and each floor that was won is lit on the plate.</summary>
public sealed partial class MpTowerScreen : AbstractMpScreen
{
    public const string MpTowerLeaderboard = "towerPoints";

    private const int ButtonsInRow = 4;
    private const double ButtonSize = 60;

    private static readonly Point FirstButton = new(930, 700);
    private static readonly Vector ButtonStep = new(68, -68.6);

    /// <summary>
    /// How many children the markup put into Plan. Those before this index are fixed scenery, those
    /// from it on are floor buttons.
    /// </summary>
    private readonly int scenery;
    private MpTower? tower;

    public MpTowerScreen()
    {
        InitializeComponent();
        // Has to be read after InitializeComponent and before the first ShowPlate, or buttons
        // would count as scenery and pile up.
        scenery = Plan.Children.Count;
        End.Ended += () => LoadTowerInfo().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_TOWER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // UpdateUi and the click handlers rely on the profile and the team being there, so the
        // screen closes before they can run without them.
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        tower = Studio.GetTowerInfo();
        UpdateUi();
        LoadTowerInfo().Watch();
    }

    private async Task LoadTowerInfo()
    {
        bool isHere = await Refresh(async () =>
        {
            // Without an answer the former tower stays, in the field as well as in the store.
            if (await StudioApi.GetTowerData(GetSessionId()) is { } loaded)
            {
                Studio.SaveTower(loaded);
                // The user comes along with the tower, since the guard shown belongs to the floor
                // after the user's level. The field changes last, when both are loaded.
                await LoadUserInfo();
                tower = loaded;
            }
        });
        if (isHere)
        {
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        StudioUser user = CurrentMpProfile!;
        // The number of floors won, so the floor to play is level + 1, and level equals
        // LevelsCount on the roof.
        int level = user.TowerLevel;
        bool isAtTop = level >= MpTower.LevelsCount;
        if (tower is { } known)
        {
            End.Show(GetString("tower_end_label_formatter"), known.EndTowerModeTs);
        }

        FloorSign.Text = isAtTop ? "★" : "▲ " + Figures.Whole(level + 1);
        ShowGuard(isAtTop ? null : tower?.CurrentLevel, level);
        // The next floor with a reward, by whole division and capped at the roof. If every fifth
        // floor held one, level 7 would give (7 / 5 + 1) * 5 = 10, and level 5 would give 10 too,
        // as floor 5 is already won.
        int next = Math.Min(MpTower.LevelsCount, (level / MpTower.FloorsToReward + 1) * MpTower.FloorsToReward);
        RewardButton.IsVisible = !isAtTop;
        RewardFloor.Text = GetString("tower_floor", Figures.Place(next));
        // A difference of 1 means that the very next game is for the reward, which has its own
        // words here and in the notice.
        RewardHint.Text = next - level == 1 ? GetString("tower_reward_here") : GetString("tower_reward_hint", next - level);
        RidesLeft.Text = GetString("tower_energy_label", user.TowerEnergy);
        // The cases go by rank: the roof first, then no energy, then a reward one floor away, then
        // the general help.
        Notice.Text = GetString(isAtTop ? "tower_help_top" : user.TowerEnergy == 0 ? "tower_help_shop_hint" : next - level == 1 ? "tower_help_next_step" : "tower_help");
        // From the roof nobody rides any further.
        PlayButton.IsVisible = RidesLeft.IsVisible = !isAtTop;
        ShowPlate(level);
    }

    /// <summary>
    /// Gives the same club to all four views, or null to all. A null guard hides the emblems and
    /// the five and brings up the words for the roof.
    /// </summary>
    private void ShowGuard(MpTowerLevel? guard, int level)
    {
        BasketballTeam? club = guard is null ? null : new BasketballTeam(guard.TeamCity, guard.TeamName, guard.TeamColor) { Logo = guard.TeamLogo };
        (Car.Team, Five.Team, HallEmblem.Team, GuardEmblem.Team) = (club, club, club, club);
        HallEmblem.IsVisible = GuardEmblem.IsVisible = Five.IsVisible = club is not null;
        GuardName.Text = club?.ToString() ?? GetString("tower_at_top");
        GuardFloor.Text = club is null ? GetString("tower_at_top_hint") : GetString("tower_floor", Figures.Place(level + 1));
    }

    /// <summary>A button a floor, from below: won, next, or still dark. Gold ones hold something.</summary>
    private void ShowPlate(int level)
    {
        // Throws away the buttons of the last call and leaves the scenery, so the plate can be
        // drawn any number of times.
        Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
        for (int floor = 0; floor < MpTower.LevelsCount; floor++)
        {
            // Fills rows of four from the left, and each row lies 68.6 higher because the step's Y
            // is negative. Index 5, which is floor 6, has column 1 and row 1 and so its middle at
            // (998, 631.4).
            Point middle = FirstButton + new Vector(ButtonStep.X * (floor % ButtonsInRow), ButtonStep.Y * (floor / ButtonsInRow));
            bool holdsReward = (floor + 1) % MpTower.FloorsToReward == 0;
            // The index is zero-based and level counts won floors, so at level 3 the indices 0 to
            // 2 are won and index 3, floor 4, is next.
            Plan.Add(CreateButton(floor + 1, floor < level, floor == level, holdsReward), new Rect(middle - new Point(ButtonSize / 2, ButtonSize / 2), new Size(ButtonSize, ButtonSize)));
        }
    }

    /// <summary>
    /// Two nested rounds: the outer border is the white ring of the next floor, the inner one
    /// carries the fill and the gold rim of a reward. A reward that is still dark also has its
    /// number in gold.
    /// </summary>
    private static Viewbox CreateButton(int number, bool isWon, bool isNext, bool holdsReward)
    {
        IBrush dark = Brush.Parse("#3A3F4A"), gold = Brush.Parse("#E8B944"), lit = Brush.Parse("#FFD98A"), print = Brush.Parse("#12161C");
        return new Viewbox
        {
            Child = new Border
            {
                Width = ButtonSize,
                Height = ButtonSize,
                CornerRadius = new CornerRadius(ButtonSize / 2),
                BorderThickness = new Thickness(3),
                BorderBrush = isNext ? Brushes.White : Brushes.Transparent,
                Padding = new Thickness(3),
                Child = new Border
                {
                    CornerRadius = new CornerRadius(ButtonSize / 2),
                    Background = isNext ? Brushes.White : isWon ? lit : dark,
                    BorderBrush = holdsReward ? gold : Brushes.Transparent,
                    BorderThickness = new Thickness(holdsReward ? 5 : 0),
                    Child = new TextBlock
                    {
                        Text = Figures.Whole(number),
                        FontSize = 17,
                        FontWeight = isNext ? Weights.Heavy : FontWeight.Bold,
                        Foreground = isWon || isNext ? print : holdsReward ? gold : Brush.Parse("#B9C1CD"),
                        HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
                        VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                    },
                },
            },
        };
    }

    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        // The energy goes in as a function, so HasGameLeft reads the profile's value at the moment
        // it asks.
        if (tower is not null && !await HasGameLeft(() => CurrentMpProfile!.TowerEnergy))
        {
            return;
        }

        // Three steps in a row, and the first that yields nothing ends the click: the server names
        // the floor and its guard, the coach confirms his plans, the match is played and reported.
        // Up to here neither level nor energy has been changed on this side.
        if (await Ask(GetString("mp_play_loading", CoachTeam!.Name), () => StudioApi.PlayTowerGame(GetSessionId()), "mp_play_game_error") is not { Team: { } guard } floor
            || !await new PlansPopup(CoachTeam, guard).Show()
            || await PlayMatch(guard, match => StudioApi.OnTowerGamePlayed(GetSessionId(), match), floor.GetRules()) is not var (match, user))
        {
            return;
        }

        (CurrentMpProfile!.TowerLevel, CurrentMpProfile.TowerEnergy) = (user.TowerLevel, user.TowerEnergy);
        // Level and energy come from the server's answer to the report and are stored before the
        // match is shown, so they don't depend on the coach watching it to the end.
        Studio.SaveUserAccount(CurrentMpProfile);
        if (match.HasWon)
        {
            SendEvent("EVENT_TOWER_GAME_WIN");
        }

        // The level sent is the one after the game, so a win is reported with the floor just won
        // already counted.
        SendAnalyticsEvent("EVENT_TOWER_GAME", new()
        {
            ["homeScore"] = match.HomeScore,
            ["visitorScore"] = match.VisitorScore,
            ["level"] = user.TowerLevel,
        });
        await Follow(match);
        ShowBoxScore(match, null);
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(MpTowerLeaderboard);

    private void OnRewardsHelpClick(object? sender, RoutedEventArgs e)
    {
        // The value fetched is a translation key and not the text itself. If it is missing or
        // empty, the click shows nothing.
        if (BackendAccount.Instance.GetTitleDataValue(BackendAccount.TitleDataMpTowerRewards) is { Length: > 0 } text)
        {
            Toast(GetString(text));
        }
    }

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_tower");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
