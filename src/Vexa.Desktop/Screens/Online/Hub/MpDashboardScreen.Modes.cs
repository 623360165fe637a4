/*
 * Loads what runs in the online modes and puts it into words for the doors and the tower.
 * OnNavigateTo fills the tournament and the tower from what Studio has kept, LoadModes then asks
 * for everything at once, and UpdateModes redraws when the answers are in. The Describe methods
 * read the fields, Studio and the profile, and return null where a door has nothing to say. The
 * click handlers check the conditions that a mode has beyond its level.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Styling;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What runs behind the doors: known at once from the last visit, and renewed one by one.</summary>
public sealed partial class MpDashboardScreen
{
    /// <summary>
    /// Null until a tournament is known; a failed request leaves the earlier one in place.
    /// </summary>
    private MpTournament? currentTournament;
    private MpTower? currentTower;

    /// <summary>Once a visit, and not to who is looking for an opponent.</summary>
    private bool isAnnounced;

    /// <summary>
    /// Unlike tournament and tower it is not taken from Studio on arrival, so its door has no text
    /// until the first answer.
    /// </summary>
    private MpCardsProfile? currentCards;

    /// <summary>Each can be had without the others; what can't stays as it was.</summary>
    private async Task LoadModes(bool isFirst)
    {
        // All requests run side by side, and the doors are redrawn once, after the slowest.
        // Dungeons and battle passes are asked for on arrival only, not on coming back or after a
        // lineup was sent.
        await Task.WhenAll(LoadTournamentInfo(), LoadTowerInfo(), LoadLiveEvent(), LoadWeeklyLiveEvent(), LoadLetters(), LoadNews(), LoadChatInfo(), LoadCards(), isFirst ? LoadDungeons() : Task.CompletedTask, isFirst ? Studio.LoadBattlePasses(GetSessionId()) : Task.CompletedTask);
        if (IsOnTop)
        {
            UpdateModes();
        }
    }

    private async Task LoadTournamentInfo()
    {
        if (await StudioApi.GetTournamentInfo(GetSessionId()).OrNothing() is { } loaded)
        {
            // The field serves this page, and the copy in Studio is what the next visit starts
            // with.
            currentTournament = loaded;
            Studio.SaveTournamentInfo(loaded);
            PassOffice.OpenSeason(BattlePass.BattlePassType.MP, loaded.Week);
        }
    }

    private async Task LoadTowerInfo()
    {
        if (await StudioApi.GetTowerData(GetSessionId()).OrNothing() is { } loaded)
        {
            currentTower = loaded;
            Studio.SaveTower(loaded);
        }
    }

    /// <summary>What the day has left there; the cards themselves are asked for inside.</summary>
    private async Task LoadCards() => currentCards = await StudioApi.GetCardsUserProfile(GetSessionId(), withCards: false).OrNothing() ?? currentCards;

    /// <summary>Whoever was down there is told what this week has for him, and not where he was last week.</summary>
    private static Task LoadDungeons() => DungeonEngine.GetInstance().CurrentDungeonMetadatas is null ? Task.CompletedTask : Studio.LoadDungeons(GetSessionId()).OrNothing();

    private static async Task LoadWeeklyLiveEvent()
    {
        // An answer without success or without an event leaves the stored one untouched.
        if (await StudioApi.GetWeeklyLiveEvent(GetSessionId()).OrNothing() is { Success: true, WeeklyLiveEvent: { } loaded })
        {
            Studio.SaveWeeklyLiveEvent(loaded);
        }
    }

    /// <summary>Each week's event is announced once. Newcomers look around first, and whoever is on his way somewhere hears of it another time.</summary>
    private async Task AnnounceWeek()
    {
        // NoteIfNew has to stay last, as it notes the event as seen. When an earlier condition
        // fails it is not reached, and the same event can still be announced on a later visit.
        if (isAnnounced || !IsOnTop || DialogLayer.Instance.Top is not null || CurrentMpProfile is not { MpTotalGamesPlayed: > 0 }
            || Studio.GetWeeklyLiveEvent() is not { IsEnabled: true } ride || ride.IsFinishedWithTime()
            || !GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.LastSeenLiveEventId, ride.Id))
        {
            return;
        }

        isAnnounced = true;
        // The popup may stay open for long, so the page has to be on top still before it leads on.
        if (await new MpWeeklyLiveEventPopup().Show(ride) && IsOnTop)
        {
            NavigateToScreen<MpWeeklyLiveEventScreen>();
        }
    }

    private async Task LoadLiveEvent()
    {
        if (await StudioApi.GetDailyLiveEvent(GetSessionId()).OrNothing() is { } loaded)
        {
            Studio.SaveDailyLiveEvent(loaded);
        }
    }

    private void UpdateModes()
    {
        bool isClimbed = currentTower is { IsEnabled: true };
        // Without a running tower no floors are shown as won, whatever the profile says.
        int floorsWon = isClimbed ? CurrentMpProfile?.TowerLevel ?? 0 : 0;
        Tower.Source = new TowerPicture(ScenePicture.Of("front.tower", CoachTeam, isDay: ActualThemeVariant == ThemeVariant.Light), floorsWon, isClimbed);
        TowerButton.IsVisible = isClimbed;
        // The text names the floor to be played next: after 3 floors won it is the 4th. With all
        // of them won there is no next one, and the top is named instead.
        TowerFloor.Text = floorsWon < MpTower.LevelsCount ? GetString("mp_tower_floor", Figures.Place(floorsWon + 1)) : GetString("mp_tower_top");
        UpdateDoors();
    }

    /// <summary>
    /// The place is shown only to members of a franchise that has points in this contest. Everybody
    /// else is asked to join while it runs, and without a contest the door stays silent.
    /// </summary>
    private string? DescribeContest() => (currentTournament, CurrentMpProfile) switch
    {
        ({ IsEnabled: true } contest, { FranchiseId: >= 0 } user) when contest.FranchisePoints.ElementAtOrDefault(user.FranchiseId) is { } own =>
            GetString("mp_contest_state", Figures.Place(own.Ranking), user.ContestEnergy),
        ({ IsEnabled: true }, _) => GetString("mp_contest_join"),
        _ => null,
    };

    /// <summary>Newcomers choose a door first; everybody else says each week for whom he plays.</summary>
    private async void OnTournamentClick()
    {
        if (currentTournament is not { IsEnabled: true } contest || CurrentMpProfile is not { } user)
        {
            return;
        }

        // A franchise comes before the registration, so the click ends on the page where one is
        // chosen.
        if (CurrentMpFranchise is null)
        {
            NavigateToScreen<MpJoinFranchiseScreen>();
            return;
        }

        if (!user.IsRegisteredForTournament)
        {
            // The lineup is sent only after joining has worked, and a no from either keeps the
            // player on this page. Whoever is registered already skips both.
            if (!await JoinTournament(contest, user) || !await SaveLineup())
            {
                return;
            }

            ToastWithTranslation("tournament_join_success");
        }

        NavigateToScreen<MpTournamentScreen>();
    }

    /// <summary>Through to the mode for which the player has come, once this page has opened.</summary>
    private void GoOn(MpDashboardArgs? wanted)
    {
        // Other types, and arguments that are missing, give null. No way has a null screen, so
        // Find returns an empty pair whose Door is null, and the player stays here.
        Type? screen = wanted?.Type switch
        {
            MpDashboardArgs.NavigationType.DailyEvent => typeof(MpLiveEventScreen),
            MpDashboardArgs.NavigationType.WeeklyEvent => typeof(MpWeeklyLiveEventScreen),
            MpDashboardArgs.NavigationType.Dungeon => typeof(DungeonStartScreen),
            _ => null,
        };
        if (ways.Find(way => way.Way.Screen == screen).Door is { } door)
        {
            // Raising the door's own click applies the same locks as a press by hand. It is
            // posted, so that it runs after the current navigation call has returned.
            Dispatcher.UIThread.Post(() => door.RaiseEvent(new RoutedEventArgs(Button.ClickEvent)));
        }
    }

    /// <summary>
    /// A free card to claim goes before the games left, since the door has room for one message.
    /// </summary>
    private string? DescribeCards() => currentCards switch
    {
        { CanClaimFreeDailyCard: true } => GetString("mp_door_cards_hint"),
        { } cards => DescribeLeft(cards.TowerEnergy),
        _ => null,
    };

    /// <summary>
    /// Without a profile the tickets are null and not 0, so the name of the event is shown and not
    /// that the day is done.
    /// </summary>
    private string? DescribeWeek() => Studio.GetWeeklyLiveEvent() is { } ride && !ride.IsFinishedWithTime() ? DescribeRide(ride.Name, CurrentMpProfile?.WeeklyLiveEventEnergy) : null;

    private string? DescribeTonight() => Studio.GetCurrentLiveEvent() is { } tonight && tonight.IsOpen() ? DescribeRide(tonight.Name, CurrentMpProfile?.LiveEventEnergy) : null;

    private string DescribeLeft(int games) => games < 1 ? GetString("mp_done_today") : GetString("mp_left_today", games);

    /// <summary>What it is about, until all tickets of the day are used.</summary>
    private string DescribeRide(string name, int? tickets) => tickets == 0 ? GetString("mp_done_today") : GetString(name);

    /// <summary>Where his team stands, or what is left of the week.</summary>
    private string DescribeDungeon() => (DungeonRun.FindDungeon(), Studio.GetDungeonUserProfile()) switch
    {
        ({ } dungeon, _) when DungeonEngine.GetInstance().GetDungeonPlayerData() is { } run && !run.IsOver(dungeon) => GetString("mp_dungeon_state_inside", run.CurrentStep + 1, dungeon.ListSteps.Count),
        (_, { } week) when DungeonEngine.GetInstance().CurrentDungeonMetadatas is { } known => GetString("mp_dungeon_state", Math.Max(0, known.ListMetadatas.Count - week.WeekProgression)),
        _ => GetString("mp_dungeon_welcome"),
    };

    /// <summary>
    /// A missing player is told first, because the energy is of no use without one.
    /// </summary>
    private string? DescribeDuels() => MyPlayerEngine.GetInstance().GetMyPlayerMpProfile() is null ? GetString("mp_duels_nobody")
        : CurrentMpProfile is { } user ? DescribeLeft(user.MyPlayerRankedEnergy)
        : null;

    /// <summary>
    /// The order matters: a club that is not building is free, and only for one that builds is the
    /// time compared. A finished building that has not been taken over is thus told apart from one
    /// still under way.
    /// </summary>
    private string DescribeCity() => GetString(Studio.GetCityTeam() switch
    {
        null => "city_door_none",
        { IsCurrentlyBuilding: false } => "city_door_free",
        { } club when club.IsBuildingDone(TimeUtils.GetCurrentTimestamp()) => "mp_city_facilities_upgrade_finish",
        _ => "city_door_works",
    });

    /// <summary>Only who has led a career as one player has somebody to send.</summary>
    private async void OnMyPlayerClick()
    {
        // Who has a player goes straight in. Otherwise a yes in the popup leaves the running
        // career for the main menu.
        if (MyPlayerEngine.GetInstance().GetMyPlayerMpProfile() is not null)
        {
            NavigateToScreen<MpMyPlayerScreen>();
        }
        else if (await new ConfirmPopup(GetString("mp_duels_nobody"), GetString("my_player_mp_no_profile"), GetString("mp_live_shop_not_now"), GetString("more_main_menu")).Show())
        {
            DataContainer.Instance.RestartGame();
            ScreenManager.DisplayScene("MainMenuScene");
        }
    }

    private void OnChatClick()
    {
        // Checked here and not through IsOn, so the door still looks open while the chat is
        // closed, and the click explains it.
        if (Studio.IsChatEnabled)
        {
            NavigateToScreen<MpBlacktopStreetScreen>();
        }
        else
        {
            ToastWithTranslation("mp_blacktop_street_closed");
        }
    }

    private void OnTowerClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpTowerScreen>();

    private void OnStationClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpStationScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HelpScreen>(new HelpArgs(isMpHelp: true));
}
