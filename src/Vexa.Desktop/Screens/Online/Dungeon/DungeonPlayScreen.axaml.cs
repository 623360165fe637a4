/*
 * Plays a dungeon run one step at a time on top of DungeonRun and DungeonEngine, which hold the
 * run itself. OnPlayNextStepClick looks at the current step and starts a match, a mini game, the
 * chests or a talk with an ally. The last three are settled on this page and end in GoOn, which
 * redraws it or, with no step left, closes the run through ShowVictoryOrDefeat. A match leaves the
 * page instead: its result arrives in OnGameFinished, waits in untold and is told by the next
 * OnNavigateTo. Methods that wait for a popup look up the current step or the page's state again
 * before they go on.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Material.Icons;
using RewardType = Vexa.Game.Online.DungeonReward.RewardType;
using StepType = Vexa.Game.Online.DungeonStep.StepType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Fifty rooms below the arena. The team stands in the one that comes next, and the candle beside them is its life.</summary>
public sealed partial class DungeonPlayScreen : AbstractMpScreen, IGameHost
{
    private const string SmallPurse = "dungeon_coins_small";

    /// <summary>
    /// Handed to the popup that plays back a mini game; the result is already booked by then, so
    /// this changes only the showing.
    /// </summary>
    private static readonly TimeSpan ContestTime = TimeSpan.FromSeconds(3);

    /// <summary>
    /// The booked result of a match, kept from OnGameFinished until OnNavigateTo shows it.
    /// TellOutcome empties it on each call, so that no result is told twice.
    /// </summary>
    private DungeonOutcome? untold;

    public DungeonPlayScreen()
    {
        InitializeComponent();
        // Loot reports the index of the chosen find, which has to mean the same find in
        // DungeonRun; OpenChests sees to that by keeping the order.
        Loot.Taken += index => TakeFromChests(index).Watch();
        Gate.TippedOff += TipOff;
    }

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    /// <summary>A room fills the page.</summary>
    private bool IsInside => Loot.IsVisible || Gate.IsVisible;

    /// <summary>
    /// Asserts that a run exists, so use it only after OnNavigateTo has let the page open. It asks
    /// the engine on each access; code that needs the data after the run is cleared must hold it in
    /// a local, as ShowVictoryOrDefeat does.
    /// </summary>
    private static DungeonPlayerData Run => Engine.GetDungeonPlayerData()!;

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DUNGEON_PLAY";

    /// <summary>
    /// Without a team or a dungeon the page closes itself before anything reads Run. Otherwise it
    /// draws the state, tells the last result and, if no step is left, goes straight to the end of
    /// the run.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null || DungeonRun.FindDungeon() is null)
        {
            Finish(true);
            return;
        }

        // Only a fresh arrival asks for a match that was left behind; on the way back from a
        // match, OnGameFinished has already delivered the result. If there is a left match, it
        // goes before untold and gets its own wording for the loss.
        DungeonOutcome? left = fromBack ? null : DungeonRun.BookLeftMatch();
        UpdateUi();
        TellOutcome(left ?? untold, left is null ? "mp_dungeon_lost" : "mp_dungeon_left");
        if (DungeonRun.FindStep() is null)
        {
            ShowVictoryOrDefeat().Watch();
        }
    }

    /// <summary>The match reports here, below its own page; it is told once the player comes back.</summary>
    public void OnGameFinished(BasketballGame game) => untold = DungeonRun.BookMatch(game);

    /// <summary>
    /// Redraws everything that depends on the run, and may be called as often as needed. It relies
    /// on a dungeon and a run being there, but copes with a run that has no step left.
    /// </summary>
    private void UpdateUi()
    {
        DungeonMetadata dungeon = DungeonRun.FindDungeon()!;
        DungeonPlayerData run = Run;
        (DungeonName.Text, DungeonNumber.Text) = (GetString(dungeon.Name), DescribePlace(dungeon));
        Rooms.Source = DrawRooms(dungeon, run.CurrentStep);
        // The cast keeps the division fractional: a life of 30 out of 40 gives 0.75.
        Candle.Source = new CandlePicture((double)run.Life / dungeon.StartingHp);
        LifeLabel.Text = Figures.Whole(run.Life);
        // With no step left the bar disappears, and the step's texts inside the next block are not
        // touched.
        Bar.IsVisible = DungeonRun.FindStep() is not null;
        if (DungeonRun.FindStep() is { } step)
        {
            // CurrentStep counts from zero, so a value of 4 is shown as step 5.
            StepNumber.Text = GetString("mp_dungeon_step", run.CurrentStep + 1, dungeon.ListSteps.Count);
            ShowStep(step);
        }

        ShowFinds(run);
    }

    /// <summary>
    /// Describes the rooms in two parallel lists, both in step order: a mark for the kind of room,
    /// and the emblem of its team. A boss is recognised first, by its level; whatever matches no
    /// other arm gets the team mark. Steps without a level put "-" in the second list to keep the
    /// places aligned: a team with logo 3 and colour 5 followed by a reward gives "3/5 -".
    /// </summary>
    public static DungeonPicture DrawRooms(DungeonMetadata dungeon, int now) => new(
        ScenePicture.Of("cave.rock", CoachedTeam.Find()),
        string.Concat(dungeon.ListSteps.Select(step => step switch
        {
            { Level.IsBoss: true } => DungeonPicture.Boss,
            { Type: StepType.MiniGame } => DungeonPicture.MiniGame,
            { Type: StepType.Reward } => DungeonPicture.Reward,
            { Type: StepType.Ally } => DungeonPicture.Ally,
            _ => DungeonPicture.Team,
        })),
        string.Join(' ', dungeon.ListSteps.Select(step => step.Level is { } level ? $"{level.TeamLogo}/{level.TeamColor}" : "-")),
        now);

    /// <summary>
    /// The week's index counts from zero and is raised by one for display. While no list of
    /// dungeons is there, the total reads 0.
    /// </summary>
    public static string DescribePlace(DungeonMetadata dungeon) =>
        TranslationService.Instance.GetString("mp_dungeon_number", dungeon.WeekDungeonIndex + 1, Engine.CurrentDungeonMetadatas?.ListMetadatas.Count ?? 0);

    /// <summary>
    /// The arms are tried from top to bottom, so a step with a level is shown as a match whatever
    /// its type says, and what fits no arm is shown as a reward. The mini game's enum value serves
    /// as an index into a translated list, so the order of those texts has to follow the enum.
    /// </summary>
    private void ShowStep(DungeonStep step)
    {
        (StepPicture.Source, StepTitle.Text, StepHint.Text, PlayButton.Content) = step switch
        {
            { Level: { } level } => (
                TeamUiUtils.GetTeamLogo(level.TeamLogo, level.TeamColor),
                $"{level.TeamCity} {level.TeamName}",
                GetString(level.IsBoss ? "mp_dungeon_game_boss" : "mp_dungeon_game_hint", level.Rating),
                GetString("mp_dungeon_play")),
            { Type: StepType.MiniGame } => (
                Picture.Find("cave.hoop"),
                GetStringArray("my_player_friends_actions")[(int)step.MiniGameType],
                GetString("mp_dungeon_mini_game_hint", step.MiniGameOpponent!.Name, step.MiniGameLossDamages),
                GetString("mp_dungeon_play")),
            { Type: StepType.Ally, FoundAlly.Player: { } ally } => (
                Picture.Find("cave.friend"),
                GetString("mp_dungeon_ally"),
                GetString("mp_dungeon_ally_hint", ally.Name, GetStringArray("player_positions")[ally.Position], DungeonPlayerCell.GetRating(ally)),
                GetString("mp_dungeon_listen")),
            _ => (Picture.Find("loot.box"), GetString("mp_dungeon_reward"), GetString("mp_dungeon_reward_hint"), (object)GetString("mp_dungeon_open")),
        };
    }

    private void ShowFinds(DungeonPlayerData run)
    {
        // The rows are rebuilt on every redraw; without clearing they would pile up.
        Finds.Children.Clear();
        // Each collected shoe reward counts as one pair, while coins are added up by their
        // amounts: rewards of 100 and 50 coins show as 150.
        int pairs = run.ListCollectedRewards.Count(reward => reward.Type == RewardType.Shoes);
        int coins = run.ListCollectedRewards.Where(reward => reward.Type == RewardType.SoftCurrency).Sum(reward => reward.RewardIntValue);
        Add(MaterialIconKind.BagPersonalOutline, run.ListCurrentItems.Count, GetString("mp_dungeon_items_count", run.ListCurrentItems.Count));
        Add(MaterialIconKind.ShoeSneaker, pairs, GetString("mp_dungeon_shoes_count", pairs));
        Add(MaterialIconKind.CircleMultipleOutline, coins, GetString("mp_dungeon_found_coins", Figures.Grouped(coins)));

        // Adds a row only for a count above zero, so two items, no shoes and 150 coins make two
        // rows.
        void Add(MaterialIconKind icon, int count, string text)
        {
            if (count > 0)
            {
                Finds.Children.Add(new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 8,
                    Children = { new Icon { Kind = icon, Size = 18 }, new TextBlock { Classes = { "body", "small", "strong" }, Text = text, VerticalAlignment = VerticalAlignment.Center } },
                });
            }
        }
    }

    /// <summary>How the last room went stands in the sky until the next one is entered.</summary>
    private void TellOutcome(DungeonOutcome? outcome, string lost = "mp_dungeon_lost")
    {
        // Emptied even when another outcome, or none, is being told: from here on the old result
        // is either on display or obsolete.
        untold = null;
        News.IsVisible = outcome is not null;
        if (outcome is not null)
        {
            // A reward selects the text for a win; without one, the text names the life that was
            // lost, under the key the caller passed.
            NewsText.Text = outcome.Reward is { } reward ? GetString("mp_dungeon_won", DungeonRewardPopup.Describe(reward)) : GetString(lost, outcome.LostLife);
            AnimationUtils.FadeIn(News).Watch();
        }
    }

    /// <summary>
    /// Does nothing while the chests or the gate are open, or when no step is left, so a room
    /// cannot be started a second time from behind its own panel.
    /// </summary>
    private void OnPlayNextStepClick(object? sender, RoutedEventArgs e)
    {
        if (DungeonRun.FindStep() is not { } step || IsInside)
        {
            return;
        }

        TellOutcome(null);
        switch (step.Type)
        {
            // Has to stand before the plain level case, which would otherwise take the boss as
            // well and skip the gate.
            case StepType.Level when step.Level!.IsBoss:
                // The last argument is which boss this is, counted from one, with the current room
                // included. With bosses at indices 4 and 9 and CurrentStep at 9, the first ten
                // rooms hold two, so this is the second.
                Gate.Show(Run.CoachTeam, step.Level, DungeonRun.FindDungeon()!.ListSteps.Take(Run.CurrentStep + 1).Count(room => room.Level is { IsBoss: true }));
                break;
            case StepType.Level:
                TipOff();
                break;
            case StepType.MiniGame:
                PlayMiniGame(step).Watch();
                break;
            case StepType.Reward:
                OpenChests(step).Watch();
                break;
            default:
                MeetAlly(step).Watch();
                break;
        }
    }

    /// <summary>
    /// Reached directly for an ordinary team and through the gate for a boss. The step is looked up
    /// anew, and nothing happens unless it has a level.
    /// </summary>
    private void TipOff()
    {
        if (DungeonRun.FindStep()?.Level is { } level)
        {
            // Closed before leaving, so that IsInside no longer blocks the play button when the
            // player comes back.
            Gate.IsVisible = false;
            (BasketballTeam own, BasketballTeam opponent, List<int> modifiers) = DungeonRun.BeginMatch(level);
            NavigateToScreen<GameScreen>(new DungeonGameArgs(own, opponent, modifiers) { Dungeon = DungeonRun.FindDungeon(), Life = Run.Life });
        }
    }

    /// <summary>
    /// Picks a player, has DungeonRun settle the game at once, then plays back the settled result
    /// and shows the reward, if any.
    /// </summary>
    private async Task PlayMiniGame(DungeonStep step)
    {
        // Ends before anything is booked if nobody was picked, or if the run has moved to another
        // step while the popup was open.
        if (await new DungeonContestPopup(step, Run.CoachTeam).Show() is not { } player || DungeonRun.FindStep() != step)
        {
            return;
        }

        (FriendGames.Result game, DungeonOutcome outcome) = DungeonRun.PlayMiniGame(this, step, player);
        SendEvent(step.MiniGameType == DungeonStep.MiniGame.OneOnOne ? "EVENT_MY_PLAYER_FRIENDS_DUEL" : "EVENT_MY_PLAYER_FRIENDS_SHOOTING");
        SendEvent(outcome.HasWon ? "EVENT_MP_DUNGEON_GAME_MINI_WIN" : "EVENT_MP_DUNGEON_GAME_MINI_LOSS");
        // The popup expects a friend, so the opponent is wrapped in one that carries just his
        // name; his face is passed separately.
        await new FriendGamePopup(new MyPlayerFriend { Name = step.MiniGameOpponent!.Name }, game, DungeonContestPopup.GetFace(step.MiniGameOpponent)).Play(ContestTime);
        if (outcome.Reward is { } reward)
        {
            await new DungeonRewardPopup(reward).Show();
        }

        TellOutcome(outcome);
        await GoOn();
    }

    /// <summary>Of things for the bag one is chosen; anything else is simply there.</summary>
    private async Task OpenChests(DungeonStep step)
    {
        // Several finds open the panel and the method ends there; the choice comes back through
        // Loot.Taken to TakeFromChests. A single find is taken right here, at index 0, and shown
        // in a popup.
        IReadOnlyList<DungeonReward> finds = DungeonRun.OpenChests(step);
        if (finds.Count > 1)
        {
            Logger.Log($"Picking between {finds.Count} perks");
            // The items keep the order of the finds, because the panel answers with an index that
            // is passed on to DungeonRun.Take.
            Loot.Show([.. finds.Select(find => Engine.GetItemById(find.RewardItemId))], StepNumber.Text!);
            return;
        }

        await new DungeonRewardPopup(DungeonRun.Take(0)).Show();
        await GoOn();
    }

    private async Task TakeFromChests(int index)
    {
        // The panel is hidden before the find is taken, so a second report for the same chests is
        // ignored.
        if (Loot.IsVisible)
        {
            Loot.IsVisible = false;
            DungeonRun.Take(index);
            await GoOn();
        }
    }

    /// <summary>
    /// Asks whether the ally may come and, if so, whom he replaces. The answer is booked only once
    /// both questions are settled.
    /// </summary>
    private async Task MeetAlly(DungeonStep step)
    {
        CompactPlayer ally = step.FoundAlly!.Player;
        // The name is put in after formatting, and only for the exact capitals COACH; a missing
        // name leaves nothing in its place.
        string words = GetString(step.FlavorText, ally.Name, GetStringArray("player_positions")[ally.Position]).Replace("COACH", CoachTeam?.CoachName ?? "", StringComparison.Ordinal);
        ConfirmPopup question = new(GetString("mp_dungeon_ally_title", ally.Name, DungeonPlayerCell.GetRating(ally)), words, GetString("mp_dungeon_ally_decline"), GetString("mp_dungeon_ally_accept")) { NeedsAnswer = true };
        bool isWelcome = await question.Show();
        BasketballPlayer? replaced = isWelcome ? await new PlayerPickerPopup().Show(GetString("mp_dungeon_ally_replace"), [.. ListCompanions(Run.CoachTeam)]) : null;
        // Declining gives false and nobody, which agree, so the refusal is booked below. Accepting
        // but picking nobody gives true and nobody: the method stops, the step stays open and the
        // ally can be asked again. The same happens if the step has changed meanwhile.
        if (isWelcome != (replaced is not null) || DungeonRun.FindStep() != step)
        {
            return;
        }

        // A null id stands for the refusal; otherwise it names the player who makes room.
        DungeonRun.AnswerAlly(ally, replaced?.Id);
        SendEvent("EVENT_MP_DUNGEON_ALLY");
        if (replaced is not null)
        {
            SendEvent("EVENT_MP_DUNGEON_ALLY_ACCEPT");
            Toast(GetString("mp_dungeon_ally_joined", ally.Name));
        }

        await GoOn();
    }

    /// <summary>Down here everybody is rated as he was trained, whoever asks to come along, too.</summary>
    private static IEnumerable<PlayerPickerRow> ListCompanions(BasketballTeam team)
    {
        List<BasketballPlayer> starters = team.GetStarters();
        return team.ListPlayers.Select(player =>
        {
            string place = TranslationService.Instance.GetString(starters.Contains(player) ? "mp_dungeon_starters" : "mp_dungeon_bench");
            return PlayerPickerRow.Of(player, team, place) with { Rating = Figures.Whole(player.GetTrainedRating()) };
        });
    }

    /// <summary>
    /// Shared last step of mini games, chests and allies, called once DungeonRun has booked them.
    /// It redraws and either ends the run or puts the focus back on the play button for the next
    /// room.
    /// </summary>
    private async Task GoOn()
    {
        // The popups before this are awaited, and another page may be on top by now; then nothing
        // is redrawn here, and OnNavigateTo does it on return.
        if (!IsOnTop)
        {
            return;
        }

        UpdateUi();
        if (DungeonRun.FindStep() is null)
        {
            await ShowVictoryOrDefeat();
        }
        else
        {
            PlayButton.Focus();
        }
    }

    /// <summary>The run is counted and paid before anybody reads how it ended; it is forgotten when he leaves.</summary>
    private async Task ShowVictoryOrDefeat()
    {
        // Dungeon and run are held in locals because the popup still needs them after the run has
        // been closed.
        DungeonMetadata dungeon = DungeonRun.FindDungeon()!;
        DungeonPlayerData run = Run;
        if (DungeonRun.Close())
        {
            SendEvent("EVENT_MP_DUNGEON_FINISH");
            SendAnalyticsEvent(run.IsDead ? "EVENT_MP_DUNGEON_FINISH_LOSS" : "EVENT_MP_DUNGEON_FINISH_WIN");
        }

        if (!run.IsDead)
        {
            BackendAccount.Instance.PostDungeonScore(run.CalculateDungeonScore(dungeon));
        }

        await new DungeonEndPopup(dungeon, run).Show();
        // Finish comes first, since it clears the ended run from the engine; the start page then
        // opens without it. It gets false because that page, not the previous one, is to appear.
        if (IsOnTop)
        {
            Finish(false);
            NavigateToScreen<DungeonStartScreen>();
        }
    }

    /// <summary>
    /// Forgets the run only if it is finished, here or remotely. One that is still going stays in
    /// the engine, so leaving the page does not end it.
    /// </summary>
    public override void Finish(bool shouldEnablePreviousScreen)
    {
        base.Finish(shouldEnablePreviousScreen);
        if (Engine.GetDungeonPlayerData() is { IsDungeonRemotelyFinished: true } or { IsFinished: true })
        {
            Engine.ClearDungeonPlayerData();
        }
    }

    /// <summary>
    /// The bag holds ids; OfType drops any lookup that yields null or something other than a
    /// dungeon item.
    /// </summary>
    private void OnShowItemsClick(object? sender, RoutedEventArgs e) => new DungeonBagPopup([.. Run.ListCurrentItems.Select(Engine.GetItemById).OfType<DungeonItem>()]).Show();

    private void OnOpenStrategyPickerClick(object? sender, RoutedEventArgs e)
    {
        // The sheet works on the team of the run with its own saving turned off; changes go to
        // DungeonRun.KeepPlays instead.
        CoachingStyleSheet sheet = new() { CoachTeam = Run.CoachTeam, ShouldSave = false };
        sheet.StrategyChanged += DungeonRun.KeepPlays;
        sheet.Show();
    }

    private async void OnBoostFameClick(object? sender, RoutedEventArgs e)
    {
        // One booster per run: once used, the offers are not even shown.
        if (Run.HasUsedFameBooster)
        {
            ToastWithTranslation("mp_dungeon_fame_boost_already_used");
            return;
        }

        SendEvent("EVENT_MP_DUNGEON_FAME");
        DungeonMetadatas week = Engine.CurrentDungeonMetadatas!;
        MpDungeonBoostFamePopup candles = new(week, Engine.FindDungeonTeam()!.SoftCurrency);
        candles.ShopAsked += () => OpenShopWithProductId(SmallPurse, "dungeon");
        // Closing the popup without an offer gives null, and a refused purchase gives false; in
        // both cases the page stays as it is.
        if (await candles.Show() is { } offer && DungeonRun.UseFameBooster(offer))
        {
            UpdateUi();
            ToastWithTranslation("mp_dungeon_wax_bought");
            // The event's name ends in the offer's place in the week's list, counted from zero:
            // the first offer ends in 0.
            SendAnalyticsEvent("EVENT_MP_DUNGEON_FAME_BUY_" + week.ListFameOffers.IndexOf(offer));
        }
    }

    /// <summary>Out of a room, then off the page.</summary>
    public override void OnBackPressed()
    {
        if (IsInside)
        {
            // Only the panels close. The step is not answered, so the play button can enter the
            // same room again.
            Loot.IsVisible = Gate.IsVisible = false;
            PlayButton.Focus();
        }
        else
        {
            base.OnBackPressed();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
