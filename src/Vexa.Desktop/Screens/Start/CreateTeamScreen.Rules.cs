using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The rules of the career: mode, difficulty, options, and the scenario that may set them all.</summary>
public sealed partial class CreateTeamScreen
{
    /// <summary>Plays one player's career in place of a coach's.</summary>
    public void ForceMyPlayerMode(bool withMessage)
    {
        hasSelectedGameMode = true;
        Rules.Mode = GameMode.MY_PLAYER;
        UpdateRules();
        if (withMessage)
        {
            ToastWithTranslation("my_player_creation_hint");
            ConfigureGameSheet.Show();
        }
    }

    private void UpdateRules()
    {
        bool areRulesFree = selectedScenario is null || selectedScenario.SeasonConfig.CanConfigureSave;
        ModeCard.IsVisible = DifficultyCard.IsVisible = areRulesFree;
        ModeCard.Show(GetStringArray("create_team_modes")[(int)Rules.Mode], GetStringArray("create_team_modes_details")[(int)Rules.Mode]);
        DifficultyCard.Show(
            GetStringArray("create_team_difficulties")[(int)Rules.Difficulty],
            ConfigureGameSheet.DescribeOptions() ?? GetStringArray("create_team_difficulties_details")[(int)Rules.Difficulty]);
        ScenarioCard.Show(
            selectedScenario is null ? GetString("scenarios_title") : GetString("scenarios_selected", selectedScenario.Name),
            selectedScenario?.Description ?? GetString("scenarios_none"));
        if (TeamNameInput.Text == proposedTeamName)
        {
            ProposeTeamName();
        }
    }

    private void OnSelectModeClick(object? sender, RoutedEventArgs e)
    {
        TakeTimeForRules();
        ConfigureGameSheet.OnSelectGameModeClick();
    }

    private void OnConfigureClick(object? sender, RoutedEventArgs e)
    {
        TakeTimeForRules();
        ConfigureGameSheet.Show();
    }

    /// <summary>Who looks into the rules himself doesn't want the career to start with his next choice.</summary>
    private void TakeTimeForRules() => (hasSelectedGameMode, isWaitingForModeSelection) = (true, false);

    /// <summary>The career was only waiting for its mode.</summary>
    private async void OnModeSelected()
    {
        if (isWaitingForModeSelection)
        {
            await OnValidateClick();
        }
    }

    private void OnSelectScenarioClick(object? sender, RoutedEventArgs e)
    {
        NavigateToScreen<ScenariosScreen>();
        if (ScreenManager.CurrentScreen is { } scenarios && scenarios != this)
        {
            Look.SetTeamColor(scenarios, TeamColor);
        }
    }

    private void OnScenarioPicked(ScenarioPickResult? result)
    {
        selectedScenario = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(result?.ScenarioId);
        scenarioMod = null;
        if (result?.Mod is { ModId: > 0 } picked)
        {
            scenarioMod = ScenarioMod.Read(picked.ModId, picked.ModName);
            if (scenarioMod is null)
            {
                ToastWithTranslation("settings_mods_import_error");
            }
        }

        string? city = selectedScenario?.SeasonConfig is { IsForcingTeam: true, ForcedTeam: var forced } ? forced : null;
        KeepIn(city);
        if (city is not null && city != selectedCity.name)
        {
            SelectCity(city);
            Toast(GetString("scenarios_forced_team", city));
        }

        UpdateRules();
    }

    private void OnForceMyPlayerModeClick(object? sender, RoutedEventArgs e) => ForceMyPlayerMode(true);

    private void OnPlayAsCoachClick(object? sender, RoutedEventArgs e) => HideInstructions();

    private void OnPlayAsFranchisePlayerClick(object? sender, RoutedEventArgs e)
    {
        ForceMyPlayerMode(false);
        MyPlayerButton.IsVisible = false;
        HideInstructions();
    }

    /// <summary>The form is his at once; what to do with it is said beside it.</summary>
    private void HideInstructions()
    {
        Instructions.IsVisible = false;
        TeamNameInput.Focus();
        ToastWithTranslation(Rules.Mode == GameMode.MY_PLAYER ? "my_player_instructions_next" : "create_team_instructions_next");
    }
}
