/*
 * Introduces the opponent of an online game before it is played: both coaches, their past
 * meetings, the stakes and both plans. OnNavigateTo takes the game from its arguments and fills in
 * all that is known at once, while the opponent's team is read in the background and its plan
 * appears later. OnPlayClick plays the match, lets the player follow it and then hands over to the
 * result screen.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Two coaches at their windows before they play: what lies between them, and what the game is about. Whoever leaves meets the same one again.</summary>
public sealed partial class MpOpponentScreen : AbstractMpScreen
{
    /// <summary>
    /// The step between titles, just over their width of 51.6, so neighbours don't overlap.
    /// </summary>
    private const double TitleWidth = 52;
    private const double TitleLeft = 812;
    private const double TitleRight = 1098;
    private const int MostTitles = 3;

    /// <summary>
    /// Gives the height and size of each title; PutTitles replaces its x.
    /// </summary>
    private static readonly Rect FirstTitle = new(0, 436.6, 51.6, 77.4);

    private OnlineGame? game;

    public MpOpponentScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_OPPONENT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The game and all that was drawn for it are still there, and PutTitles would add the
        // titles a second time.
        if (fromBack)
        {
            return;
        }

        game = (args as OnlineGameArgs)?.Game;
        if (game is null || CoachTeam is not { } team || CurrentMpProfile is not { } user)
        {
            Finish(true);
            return;
        }

        ShowCoaches(team, user, game.Opponent);
        ShowPast(team, game.Opponent);
        // The pattern doesn't match null, so a game without stakes shows just its name.
        Stakes.Text = game.GetStakes(user) is var (win, loss)
            ? GetString("mp_stakes", GetString(game.NameKey), Figures.Signed(win), Figures.Signed(loss))
            : GetString(game.NameKey);
        ShowTeam(game.Opponent).Watch();
    }

    private void ShowCoaches(BasketballTeam team, StudioUser user, StudioUser other)
    {
        BasketballTeam club = CoachWindow.GetClub(other);
        OwnWindow.Show(team, turn: 0.7, owner: user);
        OtherWindow.Show(other, turn: -0.6);
        (OwnEmblem.Team, OtherEmblem.Team) = (team, club);
        (OwnTeam.Text, OtherTeam.Text) = (team.ToString(), club.ToString());
        (OwnName.Text, OtherName.Text) = (team.CoachName, other.Name);
        AutomationProperties.SetName(OwnWindowButton, team.CoachName);
        AutomationProperties.SetName(OtherWindowButton, other.Name);
        OwnFigures.Show(user);
        OtherFigures.Show(other);
        OwnPlan.Show(team, isOwn: true);
        // Contest titles run rightwards from 812, three at most, at 812, 864 and 916. The other
        // two kinds show one each, however many were won, and are counted back from the right:
        // 1098 for the week, 1046 for the tower.
        PutTitles("title.contest", Math.Min(other.ContestTitles, MostTitles), TitleLeft, TitleWidth);
        PutTitles("title.week", Math.Min(other.WeeklyLiveEventChampionTitles, 1), TitleRight, -TitleWidth);
        PutTitles("title.tower", Math.Min(other.TowerTitles, 1), TitleRight - TitleWidth, -TitleWidth);
    }

    private void ShowPast(BasketballTeam team, StudioUser other)
    {
        OnlineDiary diary = OnlineDiary.Open();
        Acquaintance past = diary.Find(other.GamerTag);
        Greeting.Text = diary.Greet(other.GamerTag);
        Line.Show(team, CoachWindow.GetClub(other), past.ListGames);
        bool hasMet = past.ListGames.Count > 0;
        // The first meeting has to be asked first, since no games at all would also pass as an
        // even balance of 0 to 0.
        Balance.Text = !hasMet ? GetString("mp_first_meeting")
            : past.Wins == past.Losses ? GetString("mp_balance_even", past.Wins, past.Losses)
            : past.Wins > past.Losses ? GetString("mp_balance_lead", past.Wins, past.Losses)
            : GetString("mp_balance_behind", past.Wins, past.Losses);
        int days = diary.GetDaysSince(past);
        LastMet.Text = !hasMet ? null : days == 0 ? GetString("mp_met_today") : days == 1 ? GetString("mp_met_yesterday") : GetString("mp_met_days", days);
    }

    /// <summary>His plans come with his team, which takes a moment to read.</summary>
    private async Task ShowTeam(StudioUser other)
    {
        // Without a team the opponent's plan is simply not shown, and the match can still be
        // played.
        if (await ReadTeam(other) is not { } team)
        {
            return;
        }

        OtherPlan.Show(team, isOwn: false);
        OtherPlan.IsVisible = true;
    }

    private void PutTitles(string scene, int count, double x, double step)
    {
        for (int i = 0; i < count; i++)
        {
            // Placed before the emblem among the children, so the emblem is drawn over the titles.
            // Its index is looked up each time because every insertion moves it on by one.
            Street.Children.Insert(Street.Children.IndexOf(OtherEmblem), PutAt(new SceneView { Scene = scene }, FirstTitle.WithX(x + i * step)));
        }
    }

    private static SceneView PutAt(SceneView thing, Rect place)
    {
        PlanPanel.SetPlace(thing, place);
        // Clicks pass through to whatever lies behind the title.
        thing.IsHitTestVisible = false;
        return thing;
    }

    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        // The profile is taken before the match, so the result screen is given the one from before
        // it as well as the answer.
        if (game is not { } played || CurrentMpProfile is not { } before)
        {
            return;
        }

        if (await PlayMatch(played) is { } result)
        {
            // The journey is shown only for a game that is far away for this profile, and only
            // with full motion.
            if (played.IsFarAway(before) && Motion.Instance.IsFull)
            {
                MpGameTravelDialog travel = new();
                await travel.Show(GetString(played.NameKey), result.Match);
                travel.Hide(true);
            }

            await Follow(result.Match, played.Opponent);
            // This screen is finished before the next one opens, so the result takes its place
            // instead of lying on top of it.
            Finish(false);
            NavigateToScreen<MpResultScreen>(new OnlineResultArgs(played, result.Match, result.Answer, before, result.Words));
        }
    }

    private void OnOwnWindowClick(object? sender, RoutedEventArgs e) => MpProfilePopup.Open(this, CurrentMpProfile!);

    /// <summary>
    /// OnNavigateTo has already closed the screen if there was no game, and likewise no profile, so
    /// neither is checked again for the windows.
    /// </summary>
    private void OnOtherWindowClick(object? sender, RoutedEventArgs e) => MpProfilePopup.Open(this, game!.Opponent);

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
