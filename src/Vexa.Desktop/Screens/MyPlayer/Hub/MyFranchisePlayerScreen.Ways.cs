using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What others think of him, and where his home leads.</summary>
public sealed partial class MyFranchisePlayerScreen
{
    /// <summary>From this approval on somebody is on his side, and below the other one he isn't.</summary>
    private const int Liked = 70;

    private const int Disliked = 33;

    private void ShowOpinions(MyFranchisePlayer own, BasketballPlayer player, BasketballTeam team)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        Opinions.Children.Clear();
        string talk = own.DaysUntilNextTalk == 0 ? GetString("my_player_talk_due") : "";
        AddOpinion(MaterialIconKind.Whistle, "coach", MyPlayerEngine.GetApprovalCoachScore(player), talk);
        AddOpinion(MaterialIconKind.Bullhorn, "fans", engine.GetApprovalFansScore(player));
        AddOpinion(MaterialIconKind.Handshake, "teammates", MyPlayerEngine.GetApprovalTeammatesScore(player));
        if (own.IsChallengeMode)
        {
            int duelsLeft = StudioCache.GetInstance().GetUserAccount()?.MyPlayerRankedEnergy ?? 0;
            AddWay(MaterialIconKind.Basketball, GetString("mp_door_duels"), "nav_online", Figures.Whole(duelsLeft), () => GoToMpMode(ScreenManager, null, null));
        }

        if (StudioCache.GetInstance().HasAccount())
        {
            AddWay(MaterialIconKind.TrainVariant, GetString("station_title"), "my_player_station", Figures.Grouped(PassOffice.GetXp(BattlePass.BattlePassType.FP)), GoToStation);
        }

        AddWay(MaterialIconKind.Cash, GetSponsor(own)?.Name ?? GetString("my_player_sponsors_none"), engine.HasSponsorOffer(own, player) ? "my_player_sponsor_waits" : "my_player_sponsor", Figures.Whole(Math.Max(0, own.SponsorLevel)), OnSponsorClick);
        AddWay(MaterialIconKind.Medal, GetMetadata().BadgesCategories.GetBadgeById(own.LastUnlockedBadge)?.Name ?? GetString("my_player_badges_none"), "my_player_badges", Figures.Whole(own.ListUnlockedBadges.Count), () => NavigateToScreen<MyPlayerBadgesScreen>());
        AddWay(MaterialIconKind.Car, GetMetadata().GetCarById(own.CurrentCarId)?.Name ?? GetString("my_player_cars_none"), "my_player_cars", Figures.Whole(own.ListOwnedCars.Count), () => NavigateToScreen<MyPlayerCarScreen>());
        if (own.GetListUnlockedRunes() is { Count: > 0 } runes)
        {
            AddWay(MaterialIconKind.HexagonSlice6, GetString("my_player_runes_title"), "my_player_runes", Figures.Whole(runes.Count), () => NavigateToScreen<MyPlayerRunesScreen>());
        }
    }

    /// <param name="icon">Of the side.</param>
    /// <param name="side">Its part of the texts' keys.</param>
    /// <param name="score">From 1 to 100; 0 while nobody has an opinion yet.</param>
    /// <param name="note">More urgent than the words for the score.</param>
    private void AddOpinion(MaterialIconKind icon, string side, int score, string note = "")
    {
        string key = $"my_player_approval_{side}";
        string words = note.Length > 0 ? note : score == 0 ? "" : GetStringArray($"{key}_words")[score >= Liked ? 2 : score >= Disliked ? 1 : 0];
        Opinions.Children.Add(new HubLine(icon, GetString(key), words, score < 1 ? "-" : GetString("my_player_share", score), () => ToastWithTranslation($"{key}_hint")));
    }

    private void AddWay(MaterialIconKind icon, string title, string note, string figure, Action open) =>
        Opinions.Children.Add(new HubLine(icon, title, GetString(note), figure, open));

    private static MyPlayerSponsor? GetSponsor(MyFranchisePlayer own) => GetMetadata().GetSponsorById(own.SponsorId);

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

    private void OnCareerScoreClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LeaderboardsScreen>(new LeaderboardsArgs(BackendAccount.MyPlayerScoreBoard));

    private void OnFollowersClick(object? sender, RoutedEventArgs e) => ToastWithTranslation("my_player_approval_followers_hint");

    /// <summary>The career's hub starts the game as if its own button had been pressed.</summary>
    private void OnPlayNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>(new NextGameArgs(ShouldTriggerPlayGameClick: true));

    private void OnTalkWithCoachClick(object? sender, RoutedEventArgs e)
    {
        if (franchisePlayer is { DaysUntilNextTalk: > 0 })
        {
            Toast(GetString("player_talk_talked_to_already", coachTeam?.coachName));
        }
        else if (!IsRefusedByGame())
        {
            NavigateToScreen<MyPlayerManagerTalkScreen>();
        }
    }

    private void OnSponsorClick()
    {
        if (!IsRefusedByGame() && franchisePlayer is { } own)
        {
            NavigateToScreen(GetSponsorScreen(own));
        }
    }

    private void OnItemsClick(object? sender, RoutedEventArgs e)
    {
        if (franchisePlayer is { } own)
        {
            NavigateToScreen(GetItemsScreen(own));
        }
    }

    private void OnFriendsClick(object? sender, RoutedEventArgs e) => OpenFriends();

    private void OpenFriends() => NavigateToScreen<MyPlayerFriendsScreen>();

    private void OnSeePlayerDetailsClick(object? sender, RoutedEventArgs e) => SeePlayerDetails(coachTeam, selectedPlayer);

    private void OnSkillsClick(object? sender, RoutedEventArgs e)
    {
        if (!IsRefusedByGame() && coachTeam is { } team && selectedPlayer is { } player)
        {
            NavigateToScreen<PlayerSkillsTreeScreen>(new PlayerDetailsArgs(team.id, player.id));
        }
    }

    /// <summary>How he plays is his own affair, whatever he has trained.</summary>
    private async void OnPickStrategyClick(object? sender, RoutedEventArgs e)
    {
        if (IsRefusedByGame() || selectedPlayer is not { } player)
        {
            return;
        }

        int choice = await new GenericStringPickerPopup().Show(GetString("my_player_strategy"), GetStringArray("individual_strategies"), (int)player.Strategy);
        if (choice >= 0)
        {
            GamePlan.Choose(player, (BasketballPlayer.IndividualStrategy)choice);
            SaveSeason(false);
            ToastWithTranslation("my_player_strategy_own");
        }
    }
}
