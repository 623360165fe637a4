/*
 * Fills the settings page with switches and actions that depend on whether a career is open, and
 * stores each change at once. OnNavigateTo settles isInCareer first, since the panels, the side
 * bar and the later navigation all go by it. Switches are made by Add, which runs the change and
 * then Store; the light selector calls Store by itself. They all write to the one settings object
 * that is fetched when the screen is made. Rules of the career are written to the season as well
 * and saved with it.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Everything that the game can switch, and the ways of a career to and from other places. What is switched counts at once.</summary>
public sealed partial class SettingsScreen : AbstractPlayerScreen
{
    private const string LightScene = "monument.square";

    private readonly GameSettings settings = GetGameSettingsSync();
    private bool isInCareer;

    public SettingsScreen()
    {
        InitializeComponent();
        Light.SelectedIndex = settings.IsDarkModeEnabled ? 0 : 1;
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        // The panels are still filled on the way back, and filling them again would show each
        // switch twice.
        if (fromBack)
        {
            if (args is ModSelectionArgs mod)
            {
                new ImportNamesDialog().OnOnlineModPicked(mod.ModId).Watch();
            }

            return;
        }

        // SettingsArgs marks a visit from outside a career, and it wins even when a season is
        // loaded. Without it, a loaded season is enough.
        isInCareer = args is not SettingsArgs && Season is not null;
        HasSideBar = isInCareer;
        SportsTeam? team = isInCareer ? CoachTeam : null;
        (Evening.Source, Matinee.Source) = (ScenePicture.Of(LightScene, team), ScenePicture.Of(LightScene, team, isDay: true));
        AddLookSwitches();
        AddMatchSwitches();
        if (isInCareer)
        {
            base.OnNavigateTo(args, fromBack);
            AddCareerSwitches();
        }
        else
        {
            Actions.Remove(NotesButton);
        }

        // Outside a career nothing was added, so the empty panel goes. Within one, the switch for
        // injuries is there in any case.
        CareerPanel.IsVisible = CareerSwitches.Children.Count > 0;
        AddCareerActs();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SETTINGS";

    private void AddLookSwitches()
    {
        Add(LookSwitches, "sound", settings.HasSoundEnabled, isOn => settings.HasSoundEnabled = isOn);
        Add(LookSwitches, "arena", settings.PcHasEnabled3DStadium, isOn =>
        {
            settings.PcHasEnabled3DStadium = isOn;
            // The arena may be absent, and then the setting alone changes.
            GetPc3DArena()?.ChangeEnabledStatus(isOn);
        });
        if (TranslationService.Instance.IsSupportingTranslation())
        {
            Add(LookSwitches, "language", settings.HasTranslationsEnabled, isOn =>
            {
                settings.HasTranslationsEnabled = isOn;
                // Change calls Store only after this handler has returned. Posting lets the new
                // language be applied first, and the screen isn't torn down from within its own
                // switch.
                Dispatcher.UIThread.Post(ShowInOtherLanguage);
            });
        }
    }

    private void AddMatchSwitches()
    {
        Add(MatchSwitches, "slow", settings.HasEnabledSlowGames, isOn => settings.HasEnabledSlowGames = isOn);
        Add(MatchSwitches, "time_shift", settings.HasEnabledTimeshift, isOn => settings.HasEnabledTimeshift = isOn);
        Add(MatchSwitches, "manual", settings.HasEnabledManualControl, isOn => settings.HasEnabledManualControl = isOn);
        Add(MatchSwitches, "leaderboards", settings.HasEnabledLeaderboards, isOn => settings.HasEnabledLeaderboards = isOn);
    }

    private void AddCareerSwitches()
    {
        SeasonConfig config = Season!.GetSeasonConfig();
        Add(CareerSwitches, "injuries", Season.IsPlayingWithInjuries(), isOn =>
        {
            // The choice goes to three places: the player's settings, the running season and that
            // season's config. The season is saved here, the settings by Store right after.
            settings.HasEnabledInjuries = isOn;
            Season!.AreInjuriesEnabled = Season.GetSeasonConfig().AreInjuriesEnabled = isOn;
            SaveSeason(false);
        });
        if (config.IsDynamicDifficultyOn)
        {
            Add(CareerSwitches, "dda", config.IsUsingDdaV2, isOn => ChangeRules(rules => rules.IsUsingDdaV2 = isOn));
        }

        if (Career.Mode is { LeadsClub: true, IsRace: false })
        {
            Add(CareerSwitches, "no_legend", config.AreLegendsDisabledInDailyBonus, isOn => ChangeRules(rules => rules.AreLegendsDisabledInDailyBonus = isOn));
        }
    }

    /// <summary>
    /// Fetches the config anew at each change instead of keeping the one from when the switch was
    /// made. It needs a season, which holds because only the career switches call it.
    /// </summary>
    private static void ChangeRules(Action<SeasonConfig> change)
    {
        change(Season!.GetSeasonConfig());
        SaveSeason(false);
    }

    /// <summary>
    /// The order of the calls is the order on the page. Import, cloud saves and the problem report
    /// are there without a career too; the others work on an open one.
    /// </summary>
    private void AddCareerActs()
    {
        CareerTravel travel = new(this);
        if (isInCareer)
        {
            AddAct("settings_names_import", "goods.card", OpenNamesImport);
            AddAct("career_export", "hint.suitcase", travel.Export);
        }

        AddAct("career_import", "relic.letter", travel.Import);
        AddAct("cloud_saves_open", "item.crate", OpenStorage);
        if (isInCareer)
        {
            AddAct("danger_zone_restore", "relic.clock", travel.RestoreBackup);
            AddAct("danger_zone_clear", "hint.broom", travel.ClearGameDays);
        }

        AddAct("problem_report", "hint.megaphone", () => ProblemReportPopup.Open(this, isInCareer));
    }

    private Task OpenNamesImport()
    {
        new ImportNamesDialog().Show();
        return Task.CompletedTask;
    }

    private Task OpenStorage()
    {
        // Outside a career the same mark goes along that OnNavigateTo reads here.
        NavigateToScreen<CloudSaveScreen>(isInCareer ? null : new SettingsArgs());
        return Task.CompletedTask;
    }

    /// <summary>
    /// One key serves three times: "career_export" is the label, "career_export_details" the
    /// explanation, and the bare key the control's name.
    /// </summary>
    private void AddAct(string key, string thing, Func<Task> act) =>
        CareerActs.Children.Add(new ExplainedButton(GetString(key), GetString($"{key}_details"), thing, () => act().Watch()) { Name = key });

    /// <summary>
    /// The key "sound" reads the texts "settings_sound" and "settings_sound_details", while the
    /// control's name stays "sound". A new switch needs both texts.
    /// </summary>
    private void Add(StackPanel panel, string key, bool isOn, Action<bool> change)
    {
        panel.Children.Add(new ExplainedSwitch(GetString($"settings_{key}"), GetString($"settings_{key}_details"), isOn, Change) { Name = key });

        void Change(bool isOnNow)
        {
            // The change has to come before Store, which applies and saves what the settings hold
            // at that moment.
            change(isOnNow);
            Store();
        }
    }

    private void Store()
    {
        SettingsInUse.Apply();
        // Saving isn't awaited, so the page stays usable meanwhile.
        SaveGameSettings(settings).Watch();
    }

    private void OnNotesClick(object? sender, RoutedEventArgs e) => NavigateToScreen<NotesScreen>();

    private void OnLightSelected(object? sender, SelectionChangedEventArgs e)
    {
        // Index 1 is light; everything else counts as dark, even -1 when nothing is selected.
        bool isDark = Light.SelectedIndex != 1;
        // The constructor sets the index from the stored value, and a selection that changes
        // nothing must neither save nor send an event.
        if (isDark == settings.IsDarkModeEnabled)
        {
            return;
        }

        settings.IsDarkModeEnabled = isDark;
        Store();
        if (isDark)
        {
            SendEvent("EVENT_SETTINGS_DARK_MODE");
        }
    }

    /// <summary>All that is open has kept the texts of the language before, the side bar too.</summary>
    private void ShowInOtherLanguage()
    {
        // The texts are read when a screen is built, so the screens are built anew: first the one
        // that lies beneath, then the settings. The arguments are chosen so that the new screen
        // comes to the same isInCareer as this one.
        ScreenManager.BeginScene();
        ScreenManager.LoadScreen(isInCareer ? typeof(MoreScreen) : typeof(MainMenuScreen), true);
        NavigateToScreen<SettingsScreen>(isInCareer ? null : new SettingsArgs());
    }
}
