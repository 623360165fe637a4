/*
 * Shows the two teams of the hub's game, a running score, and the buttons that fit the mode and
 * the day. UpdateUi sets the heading and hides the stadium, college and result buttons;
 * UpdateGameDayUi then fills in the teams and decides on those buttons again, so it has to come
 * second. Its helpers each own one part of the card. ShowSpecialGame leaves its hint in a field,
 * which the special button's click reads later.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>The hub's game of the day: who comes to whom, and the button that starts it. The hub answers the buttons.</summary>
public sealed partial class NextGameCard : GameControl
{
    private const double EntranceSize = 0.2;
    private static readonly TimeSpan EntranceTime = TimeSpan.FromSeconds(0.5);

    /// <summary>
    /// Replaced together with the button's text. The click handler is attached once, in the
    /// constructor, and reads the field at the click, so a new hint needs no new handler.
    /// </summary>
    private string? specialHint;

    public NextGameCard()
    {
        InitializeComponent();
        NextGameSpecialButton.Click += (_, _) => Toast(specialHint ?? "");
    }

    /// <summary>The hub's own buttons beside those of the card.</summary>
    public Controls Actions => ActionsPlace.Children;

    /// <summary>The cup that is played before the season, in some years.</summary>
    public static Type? GetCupScreen(BasketballSeason season) =>
        season.Mode.FollowsOnePlayer ? null
        : season.IsWorldCupAvailable() ? typeof(RealWorldCupScreen)
        : season.IsAlumniCupAvailable() ? typeof(AlumniCupScreen)
        : null;

    public void UpdateUi(BasketballSeason season, bool hasGameInProgress)
    {
        // Without a following UpdateGameDayUi these three stay hidden; called after it, this
        // method would hide them again.
        StadiumButton.IsVisible = false;
        CollegeButton.IsVisible = false;
        ResultButton.IsVisible = false;
        // A game in progress goes before the playoff round, and that before the preseason title.
        NextGameTitle.Text = hasGameInProgress ? GetString("game_in_progress")
            : season.IsInPlayoffs ? season.CurrentPlayoffsStep.GetTitle()
            : GetString(season.IsPreseason ? "preseason_title" : "next_game");
        TipsButton.IsVisible = season.Mode.LeadsTeam && Analytics.GetRemoteConfigBool("firebase_qhr_ruve_enabled", true);
    }

    public void UpdateGameDayUi(
        BasketballSeason season, BasketballTeam coachTeam, BasketballTeam homeTeam, BasketballTeam awayTeam, SportsTeamStats homeTeamStats, SportsTeamStats awayTeamStats)
    {
        StandingsCalculator<BasketballTeam> standings = season.GetStandings();
        ShowTeam(awayTeam, standings.GetConferenceRank(awayTeam.Id), awayTeamStats, AwayTeamLogo, AwayTeamCity, AwayTeamLabel, AwayTeamRecordLabel);
        ShowTeam(homeTeam, standings.GetConferenceRank(homeTeam.Id), homeTeamStats, HomeTeamLogo, HomeTeamCity, HomeTeamLabel, HomeTeamRecordLabel);

        BasketballGame? gameInProgress = BasketballDataContainer.Instance.GetCurrentGame();
        // Null, when no game is under way, hides the score and puts the plain word back between
        // the teams.
        ShowRunningScore(gameInProgress);
        bool isFranchisePlayer = season.Mode.FollowsOnePlayer;
        // The first case that fits names the button: an open draft, then a cup, and only then the
        // game. A cup therefore takes the label even while a game is in progress.
        PlayButton.Content = GetString(
            season.IsDraftOpen ? "draft_start_button"
            : GetCupScreen(season) is { } cup ? (cup == typeof(RealWorldCupScreen) ? "world_cup_title" : "alumni_cup_title")
            : gameInProgress is null ? "play_the_game"
            : "continue_the_game");
        // Shown just when the play button stands for a game, so these conditions must stay in step
        // with the label's first two cases.
        ResultButton.IsVisible = !season.IsDraftOpen && GetCupScreen(season) is null;
        CollegeButton.IsVisible = season.Mode.IsCollege;
        ShowFranchisePlayer(coachTeam, isFranchisePlayer);
        ShowStadium(season, coachTeam, isHomeGame: homeTeam == coachTeam && !isFranchisePlayer);
        // The coach's team is put first whether it plays at home or away, because DescribeSeries
        // takes the first number as his own wins.
        ShowSpecialGame(season, coachTeam, homeTeam == coachTeam ? awayTeam : homeTeam, homeTeam == coachTeam ? (homeTeamStats, awayTeamStats) : (awayTeamStats, homeTeamStats));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Growth.Start(AwayTeamLogo, EntranceSize, EntranceTime);
        Growth.Start(HomeTeamLogo, EntranceSize, EntranceTime);
    }

    private static void ShowTeam(BasketballTeam team, int rank, SportsTeamStats stats, PictureView logo, TextBlock city, TextBlock name, TextBlock record)
    {
        Picture emblem = TeamUiUtils.GetTeamLogo(team);
        // The hub may update often with the same teams; only a new emblem is set and grows again.
        if (!emblem.Equals(logo.Source))
        {
            logo.Source = emblem;
            Growth.Start(logo, EntranceSize, EntranceTime);
        }

        city.Text = team.City;
        name.Text = team.Name;

        // Changed while another screen covers the hub, the name would keep the width of the one before and be cut off.
        foreach (Layoutable around in name.GetVisualAncestors().TakeWhile(ancestor => ancestor is not Button).OfType<Layoutable>())
        {
            // The walk goes up from the name and stops at the button around it, so what lies
            // outside is not invalidated here.
            around.InvalidateMeasure();
        }

        // Before its first game a team has no place yet.
        string place = stats.Wins + stats.Loses > 0 ? $"{Figures.Place(rank)}, " : "";
        // A team with 5 wins and 3 losses gets its place, a comma and 5-3; before any game it
        // reads just 0-0.
        record.Text = string.Create(CultureInfo.CurrentCulture, $"{place}{stats.Wins}-{stats.Loses}");
    }

    private void ShowRunningScore(BasketballGame? game)
    {
        RunningScore.IsVisible = game is not null;
        if (game is null)
        {
            Meeting.Text = GetString("scoreboard_at");
            return;
        }

        // The visitors' score stands first, whichever side the coach is on.
        RunningScore.Text = string.Create(CultureInfo.CurrentCulture, $"{game.VisitorTeamScore} - {game.HomeTeamScore}");
        // The current game can already be finished; then the final label replaces the period.
        Meeting.Text = game.IsFinished
            ? GetString("game_score_final")
            : Figures.Period(game.CurrentQuarter);
    }

    private void ShowFranchisePlayer(BasketballTeam coachTeam, bool isFranchisePlayer)
    {
        MyFranchisePlayerButton.IsVisible = isFranchisePlayer;
        // Outside a one-player career this is null, and with it both tutorial cursors below are
        // hidden.
        MyFranchisePlayer? career = isFranchisePlayer ? MyPlayerEngine.GetInstance().GetPlayer() : null;
        BasketballPlayer? player = career is null ? null : MyPlayerEngine.GetInstance().GetPlayerFromTeam(coachTeam);
        bool isUntrained = career?.HasJustBegun() == true;
        MyPlayerTutorialCursor.IsVisible = isUntrained;
        // The cursors exclude each other: while the career has just begun the first one shows,
        // afterwards this one, until the player has a game behind him.
        MyPlayerPlayGameTutorialCursor.IsVisible = career is not null && !isUntrained && player is { PlayedGames: 0 };
    }

    private void ShowStadium(BasketballSeason season, BasketballTeam coachTeam, bool isHomeGame)
    {
        StadiumButton.IsVisible = isHomeGame && season.Mode.HasStadium;
        // A missing stadium and an empty name both fall back to the general label. The text is set
        // even while the button is hidden.
        StadiumButton.Content = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeam.Id)?.Name is { Length: > 0 } name
            ? name
            : GetString("nav_stadium");
    }

    /// <summary>In the playoffs it tells who leads the series. Universities meet only once.</summary>
    private void ShowSpecialGame(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam opponent, (SportsTeamStats Own, SportsTeamStats Other) series)
    {
        // Only one occasion is shown, and the first that fits wins: challenge, playoffs, rivalry,
        // homecoming. A playoff game against the rival thus tells the series and not the rivalry.
        // Homecoming.Find is asked only when the others have failed.
        bool isChallenge = DataContainer.Instance.GetPlayer() is { IsNextGameRedezazavaChallenge: true };
        (MaterialIconKind Icon, string Text, string Hint)? special =
            isChallenge ? (MaterialIconKind.LightbulbOn, GetString("next_game_challenge"), GetString("next_game_special_challenge"))
            : season.IsInPlayoffs ? (MaterialIconKind.Trophy, season.Mode.IsCollege ? GetString("playoffs_title") : DescribeSeries(series.Own.PlayoffsWins, series.Other.PlayoffsWins), GetString("next_game_special_playoffs"))
            : opponent.Id == coachTeam.RivalTeamId ? (MaterialIconKind.Fire, GetString("rivalry_title"), GetString("next_game_special_rivalry"))
            : Homecoming.Find(season, coachTeam, opponent, season.CurrentDay) is var (player, _, average)
                ? (MaterialIconKind.HandWave, GetString("next_game_homecoming", player.Name), GetString("next_game_special_homecoming", Figures.Average(average), coachTeam.CityOrName()))
            : null;
        NextGameSpecialButton.IsVisible = special is not null;
        // Despite the var, this pattern does not match null, so on an ordinary day the old text
        // and hint stay behind the hidden button.
        if (special is var (icon, text, hint))
        {
            Look.SetIcon(NextGameSpecialButton, icon);
            (NextGameSpecialButton.Content, specialHint) = (text, hint);
        }
    }

    /// <summary>
    /// The key depends on who leads, but the numbers keep their order: 3 and 1 is ahead, 1 and 3
    /// behind, 2 and 2 tied, each with the own wins first.
    /// </summary>
    private string DescribeSeries(int won, int lost) => GetString(
        won > lost ? "next_game_series_ahead"
        : won < lost ? "next_game_series_behind"
        : "next_game_series_tied",
        won,
        lost);
}
