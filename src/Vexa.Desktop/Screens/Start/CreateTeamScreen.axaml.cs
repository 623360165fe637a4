using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Where every career begins: a city, two names and a colour make a club; rules and scenario are there for those who want them.</summary>
public sealed partial class CreateTeamScreen : AbstractScreen, ITeamLogoPickerListener
{
    private City selectedCity = new();
    private string? selectedCustomLogo;
    private TeamColor? selectedCustomColor;
    private Scenario? selectedScenario;
    private ScenarioMod? scenarioMod;

    /// <summary>The name that the form proposed itself; it gives way to that of the next city.</summary>
    private string proposedTeamName = "";

    private bool hasSelectedGameMode;
    private bool isWaitingForModeSelection;
    private bool isCreatingTeam;

    /// <summary>Its slot is being deleted and another career becomes the current one: nothing here may touch that.</summary>
    private bool isLeaving;

    public CreateTeamScreen()
    {
        InitializeComponent();
        ConfigureGameSheet = new ConfigureGameSheet(Rules);
        ConfigureGameSheet.Changed += UpdateRules;
        ConfigureGameSheet.ModeChosen += OnModeSelected;
    }

    public ConfigureGameSheet ConfigureGameSheet { get; }

    private CareerRules Rules { get; } = new();

    private Color TeamColor => TeamUiUtils.ParseColor(selectedCustomColor?.code ?? selectedCity.color);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (fromBack)
        {
            OnScenarioPicked(args as ScenarioPickResult);
            return;
        }

        FillForm();
        Dispatcher.UIThread.Post(BeginWithName, DispatcherPriority.Loaded);
        ShowSound(GetGameSettingsSync().HasSoundEnabled);
        LanguageButton.IsVisible = TranslationService.Instance.IsSupportingTranslation();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_CREATION";

    /// <summary>Going back means the main menu, wherever the screen was opened from.</summary>
    public override void OnBackPressed() => GiveUp().Watch();

    /// <summary>The frame leaves the lowest screen open; this one has a way back all the same.</summary>
    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e is { Key: Key.Escape, Handled: false } && DialogLayer.Instance.Top is null)
        {
            e.Handled = true;
            OnBackPressed();
        }
    }

    /// <summary>Founds the career, or tells what is missing.</summary>
    public async Task OnValidateClick()
    {
        if (!hasSelectedGameMode && !isWaitingForModeSelection && selectedScenario is null)
        {
            isWaitingForModeSelection = true;
            ConfigureGameSheet.OnSelectGameModeClick();
            return;
        }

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
            await BusyOverlay.Instance.Run(GetString("create_team_founding", plan.CreateTeam().city), async progress => result = await CareerFounder.Found(plan, progress));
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

    private void FillForm()
    {
        FillCities();
        FillColors();
        CoachNameInput.Text = CareerIdeas.InventCoachName();
        UpdateRules();
        SelectCity(CareerIdeas.PickCity()?.name);
    }

    /// <summary>Whoever has a name in mind types it over the proposed one.</summary>
    private void BeginWithName()
    {
        if (InstructionsChoice.IsEffectivelyVisible)
        {
            InstructionsChoice.Children[0].Focus();
            return;
        }

        TeamNameInput.Focus();
        TeamNameInput.SelectAll();
    }

    private CareerPlan CreatePlan() => new()
    {
        City = selectedCity,
        TeamName = TeamNameInput.Text ?? "",
        CoachName = CoachNameInput.Text ?? "",
        Rules = Rules,
        CustomCityName = CityNameInput.Text ?? "",
        CustomLogo = selectedCustomLogo,
        CustomConference = CustomConferenceSpinner.SelectedIndex,
        CustomColor = selectedCustomColor,
        Scenario = selectedScenario,
        Mod = scenarioMod,
    };

    private async void OnStartClick(object? sender, RoutedEventArgs e)
    {
        // Enter presses this button even while something lies over the screen.
        if (ScreenManager.CurrentScreen == this && DialogLayer.Instance.Top is null && !InstructionsChoice.IsEffectivelyVisible)
        {
            await OnValidateClick();
        }
    }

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
        SoundButton.Content = GetString(isOn ? "create_team_sound_on" : "create_team_sound_off");
    }

    /// <summary>A new game speaks English: whose computer speaks another language that it knows, is asked here first.</summary>
    private void OnLanguageClick(object? sender, RoutedEventArgs e)
    {
        GameSettings settings = GetGameSettingsSync();
        settings.HasTranslationsEnabled = !settings.HasTranslationsEnabled;
        SettingsInUse.Apply();
        _ = SaveGameSettings(settings);
        Dispatcher.UIThread.Post(ScreenManager.ChangeLanguage);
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
