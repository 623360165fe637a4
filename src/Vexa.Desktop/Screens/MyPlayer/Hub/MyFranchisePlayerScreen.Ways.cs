/*
 * Fills two parts of the hub of a career as one player and answers its clicks. ShowVoices makes a
 * cell each for coach, teammates and fans, and ShowThings puts shoes, sponsor, badges, cars and
 * more on a shelf, each with the screen it leads to. Both clear their panel first, so they can be
 * called again whenever something has changed. The click handlers ask for player and team anew,
 * and do nothing or stop early when these are missing or the game refuses.
 */
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What others think of him, and where his home leads.</summary>
public sealed partial class MyFranchisePlayerScreen
{
    /// <summary>Nobody has an opinion before his first game.</summary>
    private void ShowVoices(BasketballSeason current, MyFranchisePlayer own, BasketballPlayer player, BasketballTeam team)
    {
        // One object serves all three sides, so faces and words come from the same season, team
        // and player.
        PlayersVoices voices = new(current, team, player);
        Voices.Children.Clear();
        Voices.Children.AddRange(
        [
            MakeVoice("coach", voices.Coach, MyPlayerEngine.GetApprovalCoachScore(current, player), own.DaysUntilNextTalk == 0),
            MakeVoice("teammates", voices.Teammate, MyPlayerEngine.GetApprovalTeammatesScore(player)),
            MakeVoice("fans", voices.Fan, MyPlayerEngine.GetInstance().GetApprovalFansScore(player)),
        ]);

        // The side is part of every text key: "coach" gives my_player_approval_coach for the
        // title, and the same with _hint for the explanation. Only the coach passes hasTime, which
        // can change his words when a talk is possible today.
        VoiceCell MakeVoice(string side, Picture face, int score, bool hasTime = false)
        {
            string key = $"my_player_approval_{side}";
            string words = voices.Choose(GetStringArray(voices.GetLinesKey(side, score, hasTime)));
            // A score below 1 shows no figure, though words are still chosen for it. The
            // explanation is put together on the click, not when the cell is made.
            return new VoiceCell(PlayersVoices.Feel(face, score), GetString(key), score < 1 ? "" : GetString("my_player_share", score), words, () => Toast(side == "coach" ? ExplainCoach(team, player) : GetString($"{key}_hint")));
        }
    }

    /// <summary>Who sits on the bench because another one is better learns from his coach who that is.</summary>
    private string ExplainCoach(BasketballTeam team, BasketballPlayer player)
    {
        string hint = GetString("my_player_approval_coach_hint");
        // Without a better starter the plain hint is enough; otherwise a second sentence with his
        // name follows it.
        return team.FindBetterStarter(player) is { } starter ? $"{hint} {GetString("my_player_approval_coach_bench", starter.Name)}" : hint;
    }

    private void ShowThings(MyFranchisePlayer own, BasketballPlayer player, BasketballTeam team)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        Things.Children.Clear();
        // Null when no pair is found for the stored id. Picture, name and description then all
        // fall back to the old shoes.
        MyPlayerItem? shoes = engine.GetItemMeta(own.CurrentItemId);
        Add(ShoePicture.Of(shoes ?? OldShoes), MaterialIconKind.ShoeSneaker, shoes?.Name ?? GetString("my_player_items_my"), DescribeShoes(shoes), 0.84, OpenItems);
        // A waiting offer takes the place of the level in the hint. A level below 0 is shown as 0.
        MyPlayerSponsor? sponsor = GetSponsor(own);
        Add(
            sponsor is null ? null : Picture.Find(sponsor.HeaderImage),
            MaterialIconKind.Cash,
            sponsor?.Name ?? GetString("my_player_sponsors_none"),
            engine.HasSponsorOffer(own, player) ? GetString("my_player_sponsor_waits") : GetString("my_player_sponsor", Math.Max(0, own.SponsorLevel)),
            0.62,
            OnSponsorClick);
        // The picture shows the badge unlocked last, while the figure counts all of them.
        MyPlayerBadge? badge = GetMetadata().BadgesCategories.GetBadgeById(own.LastUnlockedBadge);
        Add(badge is null ? null : SkillBadge.Of(badge, isLocked: false, team), MaterialIconKind.Medal, badge?.Name ?? GetString("my_player_badges_none"), GetString("my_player_badges", own.ListUnlockedBadges.Count), 0.62, () => NavigateToScreen<MyPlayerBadgesScreen>());
        MyPlayerCar? car = GetMetadata().GetCarById(own.CurrentCarId);
        Add(car is null ? null : Picture.Find(car.Sprite), MaterialIconKind.Car, car?.Name ?? GetString("my_player_cars_none"), GetString("my_player_cars", own.ListOwnedCars.Count), 0.5, () => NavigateToScreen<MyPlayerCarScreen>());
        // Runes get a place only once there is one; a missing or empty list adds nothing. Badges
        // and cars, in contrast, always stand here, with a text for having none.
        if (own.GetListUnlockedRunes() is { Count: > 0 } runes)
        {
            // The newest is at the end of the list: with three runes, runes[^1] is index 2.
            MyPlayerRuneMetadata? rune = GetMetadata().ListRunesMetadatas.Find(rune => rune.Id == runes[^1]);
            Add(rune is null ? null : SkillBadge.Of(rune, team), MaterialIconKind.HexagonSlice6, GetString("my_player_runes_title"), GetString("my_player_runes", runes.Count), 0.62, () => NavigateToScreen<MyPlayerRunesScreen>());
        }

        if (own.IsChallengeMode)
        {
            // Without an account there are no duels left to show, so the count is 0.
            int duelsLeft = StudioCache.GetInstance().GetUserAccount()?.MyPlayerRankedEnergy ?? 0;
            Add(Picture.Find("ball.big"), MaterialIconKind.Basketball, GetString("mp_door_duels"), GetString("my_player_duels", duelsLeft), 0.6, () => GoToMpMode(ScreenManager, null, null));
        }

        // The station shows experience from the pass, which is asked for only when there is an
        // account.
        if (StudioCache.GetInstance().HasAccount())
        {
            Add(Picture.Find("train.coach"), MaterialIconKind.TrainVariant, GetString("station_title"), GetString("my_player_station", Figures.Grouped(PassOffice.GetXp(BattlePass.BattlePassType.FP))), 0.5, GoToStation);
        }

        // The picture may be null, for instance without a sponsor, so an icon is handed over each
        // time as well. The height is given per thing, and the order of the calls is the order on
        // the shelf.
        void Add(Picture? thing, MaterialIconKind icon, string title, string hint, double height, Action open) =>
            Things.Children.Add(new ShelfThing(thing, icon, title, hint, height, open));
    }

    /// <summary>How rare they are. What they do for him stands at his ratings.</summary>
    private string DescribeShoes(MyPlayerItem? shoes) =>
        shoes is null ? GetString("my_player_items_my_subtitle")
        : shoes.UseCustomColors ? GetString("my_player_items_my_selected")
        : GetStringArray("my_player_item_rarities")[(int)shoes.Rarity];

    private static MyPlayerSponsor? GetSponsor(MyFranchisePlayer own) => GetMetadata().GetSponsorById(own.SponsorId);

    /// <summary>
    /// Goes by the stored id alone: without one the player chooses among sponsors, with one he sees
    /// the details of his own.
    /// </summary>
    private static Type GetSponsorScreen(MyFranchisePlayer own) => string.IsNullOrEmpty(own.SponsorId) ? typeof(MyPlayerSponsorsScreen) : typeof(MyPlayerSponsorDetailsScreen);

    /// <summary>Pairs are designed at home, too.</summary>
    private static Type GetItemsScreen(MyFranchisePlayer own) =>
        own.CustomShoeTokens > 0 || MyPlayerEngine.GetInstance().GetListOwnedItems().Count > 0 ? typeof(MyPlayerMyShoesScreen) : typeof(MyPlayerItemsStoreScreen);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnHelpClick(object? sender, RoutedEventArgs e)
    {
        SendEvent("EVENT_MY_PLAYER_HELP");
        GoToHelpPage("my_player");
    }

    /// <summary>
    /// Names the board outright, so the leaderboards open with that one only.
    /// </summary>
    private void OnCareerScoreClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LeaderboardsScreen>(new LeaderboardsArgs(BackendAccount.MyPlayerScoreBoard));

    private void OnFollowersClick(object? sender, RoutedEventArgs e) => ToastWithTranslation("my_player_approval_followers_hint");

    /// <summary>The career's hub starts the game as if its own button had been pressed.</summary>
    private void OnPlayNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>(new NextGameArgs(ShouldTriggerPlayGameClick: true));

    private void OnTalkWithCoachClick(object? sender, RoutedEventArgs e)
    {
        // A talk too soon is explained with the coach's name before the game is asked whether it
        // refuses. A missing player does not match here and goes on to the second test.
        if (FranchisePlayer is { DaysUntilNextTalk: > 0 })
        {
            Toast(GetString("player_talk_talked_to_already", CoachTeam?.CoachName));
        }
        else if (!IsRefusedByGame())
        {
            NavigateToScreen<MyPlayerManagerTalkScreen>();
        }
    }

    private void OnSponsorClick()
    {
        // The shelf and its offer hint both lead here, and the screen is chosen at the click, so a
        // sponsor signed meanwhile is taken into account.
        if (!IsRefusedByGame() && FranchisePlayer is { } own)
        {
            NavigateToScreen(GetSponsorScreen(own));
        }
    }

    private void OpenItems()
    {
        if (FranchisePlayer is { } own)
        {
            NavigateToScreen(GetItemsScreen(own));
        }
    }

    private void OnFriendsClick(object? sender, RoutedEventArgs e) => OpenFriends();

    private void OpenFriends() => NavigateToScreen<MyPlayerFriendsScreen>();

    private void OnSeePlayerDetailsClick(object? sender, RoutedEventArgs e) => SeePlayerDetails(CoachTeam, SelectedPlayer);

    private void OnSkillsClick(object? sender, RoutedEventArgs e)
    {
        // Team and player are handed on by id, and both must be there before the skills can open.
        if (!IsRefusedByGame() && CoachTeam is { } team && SelectedPlayer is { } player)
        {
            NavigateToScreen<PlayerSkillsTreeScreen>(new PlayerDetailsArgs(team.Id, player.Id));
        }
    }

    /// <summary>How he plays is his own affair, whatever he has trained.</summary>
    private async void OnPickStrategyClick(object? sender, RoutedEventArgs e)
    {
        if (IsRefusedByGame() || SelectedPlayer is not { } player)
        {
            return;
        }

        // The popup works with positions in the list, so the strategy texts must stand in the
        // order of the enum: position 2 is cast to the strategy with value 2.
        int choice = await new GenericStringPickerPopup().Show(GetString("my_player_strategy"), GetStringArray("individual_strategies"), (int)player.Strategy);
        // A negative answer means that nothing was picked, and the strategy stays as it is.
        if (choice >= 0)
        {
            GamePlan.Choose(player, (BasketballPlayer.IndividualStrategy)choice);
            // Follows the choice, so that the saved season already contains it.
            SaveSeason(false);
            ToastWithTranslation("my_player_strategy_own");
        }
    }
}
