using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>
/// Where every career begins: the arena's front door. The city is the sign on its roof, the team the marquee, the colour a pot of paint, and
/// the two jobs are two half-doors.
/// </summary>
public sealed partial class CreateTeamScreen : AbstractScreen, ITeamLogoPickerListener
{
    /// <summary>The coach's face depends on his club, and stays the same in the career.</summary>
    private string teamId = RandomExtension.GenerateId();

    private Scenario? selectedScenario;
    private ScenarioMod? scenarioMod;
    private bool isCreatingTeam;

    /// <summary>Its slot is being deleted and another career becomes the current one: nothing here may touch that.</summary>
    private bool isLeaving;

    public CreateTeamScreen()
    {
        InitializeComponent();
        CoachDoor.IsDefault = true;
        Pots.ColorPicked += OnColorSelected;
        Sign.Field.TextChanged += (_, _) => OnCityTyped();
        Notice.ConferenceAsked += OnConferenceAsked;
        Notice.RulesAsked += () => Open<LeagueRulesScreen>();
        Notice.ScenariosAsked += () => Open<ScenariosScreen>();
        ActualThemeVariantChanged += (_, _) =>
        {
            if (CityGround.Source is not null)
            {
                UpdateLook();
            }
        };
    }

    private CareerRules Rules { get; set; } = new();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (fromBack)
        {
            OnReturn(args);
            return;
        }

        if (args is NewCareerArgs { Plan: var begun })
        {
            GoOnWith(begun);
        }
        else
        {
            CoachNameInput.Text = CareerIdeas.InventCoachName();
            SelectCity(CareerIdeas.PickCity() ?? cities[0]);
        }

        LanguageButton.IsVisible = TranslationService.Instance.IsSupportingTranslation();
        ShowSound(GetGameSettingsSync().HasSoundEnabled);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_CREATION";

    /// <summary>Going back means the main menu, wherever the screen was opened from.</summary>
    public override void OnBackPressed() => GiveUp().Watch();

    /// <summary>The frame leaves the lowest screen open; this one has a way back all the same. Enter ends a name before it opens a door.</summary>
    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e is { Key: Key.Enter, Handled: false, Source: TextBox })
        {
            e.Handled = true;
            Focus();
        }

        if (e is { Key: Key.Escape, Handled: false } && DialogLayer.Instance.Top is null)
        {
            e.Handled = true;
            OnBackPressed();
        }
    }

    /// <summary>Whoever has a name in mind just types it over the proposed one.</summary>
    protected override void OnTextInput(TextInputEventArgs e)
    {
        base.OnTextInput(e);
        if (!e.Handled && !string.IsNullOrWhiteSpace(e.Text))
        {
            e.Handled = true;
            TeamNameInput.Text = e.Text;
            TeamNameInput.Focus();
            TeamNameInput.CaretIndex = e.Text.Length;
        }
    }

    /// <summary>Founds the career, or tells what is missing.</summary>
    public async Task Found()
    {
        CareerPlan plan = CreatePlan();
        if (plan.FindError() is { } error)
        {
            ShowError(error);
            return;
        }

        if (isCreatingTeam || isLeaving)
        {
            return;
        }

        isCreatingTeam = true;
        CareerStepResult result = CareerStepResult.Done;
        try
        {
            await BusyOverlay.Instance.Run(GetString("create_team_founding", plan.CreateTeam().City), async progress => result = await CareerFounder.Found(plan, progress));
        }
        finally
        {
            isCreatingTeam = false;
        }

        if (result.IsDone)
        {
            ScreenManager.SwitchTo<NextGameScreen>();
        }
        else
        {
            ToastWithTranslation("create_team_error_failed");
        }
    }

    /// <summary>The page has opened anew in another language: the career is planned as far as it was.</summary>
    private void GoOnWith(CareerPlan plan)
    {
        (teamId, Rules, selectedScenario, scenarioMod) = (plan.TeamId, plan.Rules, plan.Scenario, plan.Mod);
        (ownLogo, customConference, selectedCustomColor) = (plan.CustomLogo, plan.CustomConference, plan.CustomColor);
        (CoachNameInput.Text, TeamNameInput.Text) = (plan.CoachName, plan.TeamName);
        chosenFace = plan.IsCoachWoman is { } isWoman ? (plan.CoachName, isWoman) : null;
        proposedTeamName = CareerIdeas.GetTeamName(plan.City, GameMode.REGULAR);
        SelectCity(plan.City);
        if (plan.City.IsCustom())
        {
            Sign.Field.Text = plan.CustomCityName;
        }

        KeepIn(selectedScenario?.SeasonConfig is { IsForcingTeam: true, ForcedTeam: var city } ? city : null);
    }

    private CareerPlan CreatePlan() => new()
    {
        TeamId = teamId,
        City = selectedCity,
        TeamName = TeamNameInput.Text ?? "",
        CoachName = CoachNameInput.Text ?? "",
        IsCoachWoman = IsCoachWoman,
        Rules = Rules,
        CustomCityName = selectedCity.IsCustom() ? Sign.Field.Text ?? "" : "",
        CustomLogo = ownLogo,
        CustomConference = customConference,
        CustomColor = selectedCustomColor,
        Scenario = selectedScenario,
        Mod = scenarioMod,
    };

    /// <summary>A new game is silent until somebody asks for sound: here is the first place to ask.</summary>
    private void OnSoundClick(object? sender, RoutedEventArgs e)
    {
        GameSettings settings = GetGameSettingsSync();
        settings.HasSoundEnabled = !settings.HasSoundEnabled;
        SettingsInUse.Apply();
        ShowSound(settings.HasSoundEnabled);
        _ = SaveGameSettings(settings);
    }

    private void ShowSound(bool isOn)
    {
        Look.SetIcon(SoundButton, isOn ? MaterialIconKind.VolumeHigh : MaterialIconKind.VolumeOff);
        string words = GetString(isOn ? "create_team_sound_on" : "create_team_sound_off");
        ToolTip.SetTip(SoundButton, words);
        AutomationProperties.SetName(SoundButton, words);

        // Beside the languages there is no room for more words.
        SoundButton.Content = LanguageButton.IsVisible ? null : words;
        SoundButton.Classes.Set("square", LanguageButton.IsVisible);
    }

    /// <summary>A new game speaks English: whose computer speaks another language that it knows, is asked here first.</summary>
    private void OnLanguageClick(object? sender, RoutedEventArgs e)
    {
        GameSettings settings = GetGameSettingsSync();
        settings.HasTranslationsEnabled = !settings.HasTranslationsEnabled;
        SettingsInUse.Apply();
        _ = SaveGameSettings(settings);
        Dispatcher.UIThread.Post(() => ScreenManager.ChangeLanguage(new NewCareerArgs(CreatePlan())));
    }

    private void OnBackToMainMenuClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    /// <summary>The career that was to be founded here loses its slot.</summary>
    private async Task GiveUp()
    {
        if (isCreatingTeam || isLeaving)
        {
            return;
        }

        isLeaving = true;
        try
        {
            await Task.Run(DataContainer.Instance.LeaveUnfoundedSave);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        ScreenManager.DisplayScene("MainMenuScene");
    }
}
