/*
 * Plays a college cup game by game and then a draft night, all on one screen with a single button.
 * UpdateUi reads the current cup and picks the view before the start, for the next game or for the
 * champion. Each view hands its next step to Offer, which keeps it for OnNextClick to run. Playing
 * a game saves the cup and leaves for the score screen, and the next visit draws the view from the
 * cup again. From the champion view on, HoldDraft and ShowSummary follow one another in memory,
 * until Finish closes the screen.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A franchise player's last week at college, and the draft night after it.</summary>
public sealed partial class MyPlayerCollegeCupScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Five picks share one waiting text: i from 0 to 4 gives text 0, i from 5 to 9 gives text 1.
    /// </summary>
    private const int PicksToOneWait = 5;

    private static readonly TimeSpan DraftRoundWaitingTime = TimeSpan.FromSeconds(0.6);
    private static readonly TimeSpan QuietDraftRound = TimeSpan.FromSeconds(0.1);

    /// <summary>
    /// The step behind the button. Each Offer replaces it, and a click does nothing while it is
    /// null.
    /// </summary>
    private Action? next;

    public MyPlayerCollegeCupScreen()
    {
        InitializeComponent();
        PageTitle.Text = GetString("my_player_college_cup_title");
    }

    /// <summary>
    /// Asked of the engine on each access, and null while no college cup is current. The click
    /// handlers use Cup! because their buttons are offered only after UpdateUi has found one.
    /// </summary>
    private static MyPlayerCollegeCup? Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<MyPlayerCollegeCup>();

    private static BasketballPlayer? Player => Season is { } current ? MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) : null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is not { } current || Player is null || CoachTeam is null)
        {
            Finish(true);
            return;
        }

        // Without a cup, a new one is opened only on a forward visit by a player who hasn't played
        // the intro. On a return, or with the intro behind him, the screen ends instead of
        // starting a second cup.
        if (Cup is null)
        {
            if (fromBack || MyPlayerEngine.GetInstance().GetPlayer() is { HasPlayedCollegeIntro: true })
            {
                Finish(true);
                return;
            }

            WorldCupEngine.GetInstance().OpenWorldCup<MyPlayerCollegeCup>(current);
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_COLLEGE_CUP";

    /// <summary>The night is lived to its end.</summary>
    public override bool CanLeave() => false;

    private void UpdateUi()
    {
        if (Cup is not { } cup || Player is not { } player)
        {
            return;
        }

        BasketballTeam own = cup.GetCoachTeam<BasketballTeam>()!;
        if (!cup.HasStarted)
        {
            ShowStage(own, $"{own}", "", GetString("my_player_college_cup_start_hint", player.Name));
            ShowFaces(player, own, null, null);
            Offer("my_player_college_cup_start", OnReadyToStartClick);
        }
        else
        {
            // The step is read only after this call, because playing the others' games can move
            // the cup on. UpdateCurrentGameUi also relies on it, as it expects the current day to
            // hold a game of his own team.
            cup.PlayUntilGameOf(Season!, own.Id);
            WorldCupEngine.GetInstance().SaveWorldCup();
            if (cup.CurrentStep == WorldCupStep.FINISHED)
            {
                UpdateChampionUi(cup, own, player);
            }
            else
            {
                UpdateCurrentGameUi(cup, own, player);
            }
        }
    }

    private void OnReadyToStartClick()
    {
        Cup!.StartCup<BasketballGameDay, BasketballGameScore>();
        WorldCupEngine.GetInstance().SaveWorldCup();
        UpdateUi();
    }

    private void UpdateCurrentGameUi(MyPlayerCollegeCup cup, BasketballTeam own, BasketballPlayer player)
    {
        // Needs a started cup that isn't finished, with a game of his team on the current day;
        // UpdateUi sees to that before it calls.
        BasketballGameScore game = cup.GetCurrentGameDay<BasketballGameDay>()!.GetGameScoreByTeamId(own.Id)!;
        BasketballTeam opponent = cup.GetTeamById(game.GetOpponentId(own.Id))!;
        (Teams.IsVisible, Stage.IsVisible) = (true, false);
        Ground.Show(TeamUiUtils.GetTeamColor(own), MatchColors.OfOther(own, opponent));
        // The opponent's face is the starter with the highest price. With no starters MaxBy gives
        // null, and ShowFaces then leaves that side empty.
        ShowFaces(player, own, opponent.GetStarters().MaxBy(starter => starter.GetPlayerPrice()), opponent);
        // Records show only in the championship step, such as "2-1" for two wins and one loss. In
        // later rounds, or for a team without statistics, GetRecord gives an empty text.
        bool hasRecord = cup.CurrentStep == WorldCupStep.CHAMPIONSHIP;
        (HomeLogo.Source, HomeName.Text, HomeRecord.Text) = (TeamUiUtils.GetTeamLogo(own), $"{own}", GetRecord(own));
        (VisitorLogo.Source, VisitorName.Text, VisitorRecord.Text) = (TeamUiUtils.GetTeamLogo(opponent), $"{opponent}", GetRecord(opponent));
        // The last arm stands for the final, since UpdateUi has already sent a finished cup to the
        // champion view.
        PageHint.Text = GetString(cup.CurrentStep switch
        {
            WorldCupStep.CHAMPIONSHIP => "my_player_college_cup_championship_hint",
            WorldCupStep.FIRST_ROUND => "my_player_college_cup_playoffs_first_hint",
            _ => "my_player_college_cup_final_hint",
        });
        Offer("my_player_college_cup_play", OnPlayNextGameClick);

        string GetRecord(BasketballTeam team) => hasRecord && cup.GetTeamStatsById(team.Id) is { } stats ? $"{stats.Wins}-{stats.Loses}" : "";
    }

    private void OnPlayNextGameClick()
    {
        MyPlayerCollegeCup cup = Cup!;
        // Day and game are fetched before PlayDay, so the score screen gets the ids of the game
        // just played, whatever day the cup stands on afterwards.
        BasketballGameDay day = cup.GetCurrentGameDay<BasketballGameDay>()!;
        BasketballGameScore game = day.GetGameScoreByTeamId(cup.PlayerTeamId)!;
        cup.PlayDay(Season!);
        WorldCupEngine.GetInstance().SaveWorldCup();
        NavigateToScreen<GameScoreScreen>(new GameScoreArgs(day.Id, game.Id) { IsWorldCup = true });
    }

    private void UpdateChampionUi(MyPlayerCollegeCup cup, BasketballTeam own, BasketballPlayer player)
    {
        BasketballTeam champion = cup.GetTeamById(cup.ChampionTeamId)!;
        ShowStage(champion, $"{champion}", "", GetString(cup.HasPlayerWon ? "my_player_college_cup_win" : "my_player_college_cup_loss"));
        ShowFaces(player, own, null, null);
        // Must follow ShowFaces, because the new expression is made from the portrait that is
        // already in HomeFace.
        HomeFace.Source = Faces.Turn(HomeFace.Source, 0, cup.HasPlayerWon ? "laugh" : "frown");
        Offer("my_player_college_cup_to_draft", () => HoldDraft(cup).Watch());
    }

    /// <summary>
    /// Shows the picks one after the other until his club is on, then reveals him. Offer's action
    /// can't be awaited, so the caller passes the task to Watch.
    /// </summary>
    private async Task HoldDraft(MyPlayerCollegeCup cup)
    {
        BasketballPlayer player = Player!;
        (BasketballTeam club, BasketballTeam college) = (CoachTeam!, cup.GetCoachTeam<BasketballTeam>()!);
        PageTitle.Text = GetString("nav_draft");
        // Hidden during the picks so that a second click can't start the draft again; the Offer at
        // the end brings it back.
        NextButton.IsVisible = false;
        string[] waits = GetStringArray("my_player_college_cup_draft_waits");
        // Index counts from 0, so the pick shown is i + 1. The loop stops at his club before
        // drawing it, and if the club picks first there is no waiting at all.
        foreach ((int i, BasketballTeam team) in FranchisePlayerStart.EnterDraft(Season!, club, cup).Index())
        {
            if (team == club)
            {
                break;
            }

            // With three texts, i = 12 gives 12 / 5 = 2, the last one; i = 27 gives 5, which Min
            // holds at 2.
            ShowStage(team, $"{team}", GetString("my_player_college_cup_draft_number", i + 1), waits[Math.Min(i / PicksToOneWait, waits.Length - 1)]);
            ShowFaces(player, college, null, null);
            // Without full motion each pick still shows, but for 0.1 instead of 0.6 seconds.
            await Task.Delay(Motion.Instance.IsFull ? DraftRoundWaitingTime : QuietDraftRound);
        }

        string university = UniversityEngine.GetInstance().UniversityMetadatas.GetMetadataById(player.UniversityId)?.Name ?? "";
        ShowStage(club, player.Name, university, GetString("my_player_college_cup_draft_team_select", player.DraftPick, $"{club}") + " " + player.Name);
        ShowFaces(player, club, null, null);
        HomeFace.Source = Faces.Turn(HomeFace.Source, 0, "laugh");
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Offer("my_player_college_cup_draft_end", () => ShowSummary(player, club));
    }

    /// <summary>
    /// Leaves the faces alone, so the laughing portrait from the draft stays beside the summary.
    /// </summary>
    private void ShowSummary(BasketballPlayer player, BasketballTeam club)
    {
        Logger.Log("End of draft");
        ShowStage(club, $"{club}", "", GetString("my_player_summary_college_hint", player.Name, player.DraftPick));
        Offer("my_player_start_career", () => Finish(true));
    }

    /// <summary>
    /// Swaps the two-team view for a single team; UpdateCurrentGameUi does the opposite. Both set
    /// the two visibilities together so that only one view shows.
    /// </summary>
    private void ShowStage(BasketballTeam team, string title, string details, string hint)
    {
        (Teams.IsVisible, Stage.IsVisible) = (false, true);
        Ground.Show(TeamUiUtils.GetTeamColor(team), null);
        StageLogo.Source = Ghost.Source = TeamUiUtils.GetTeamLogo(team);
        (StageTitle.Text, StageDetails.Text, PageHint.Text) = (title, details, hint);
    }

    /// <summary>
    /// A null opponent clears the visitor's face, otherwise the one from the last game would stay
    /// on the champion and draft views.
    /// </summary>
    private void ShowFaces(BasketballPlayer player, BasketballTeam? own, BasketballPlayer? opponent, BasketballTeam? opponentTeam)
    {
        HomeFace.Source = TeamUiUtils.GetPortrait(player, own, hasGround: false);
        VisitorFace.Source = opponent is null ? null : TeamUiUtils.GetPortrait(opponent, opponentTeam, hasGround: false);
    }

    /// <summary>
    /// Label, visibility and action change together, so the button can't run a step other than the
    /// one it names. Focus comes last, as a hidden button can't take it.
    /// </summary>
    private void Offer(string label, Action act)
    {
        (NextButton.Content, NextButton.IsVisible, next) = (GetString(label), true, act);
        NextButton.Focus();
    }

    private void OnNextClick(object? sender, RoutedEventArgs e) => next?.Invoke();
}
