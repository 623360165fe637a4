using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The way through the doors: the kind of career, its rules, and the scenario that may set them all.</summary>
public sealed partial class CreateTeamScreen
{
    /// <summary>Says on the notice and at the doors what holds now.</summary>
    private void UpdateRules()
    {
        CareerPlan plan = CreatePlan();
        Notice.Show(plan);
        PlayerDoor.Close(
            selectedScenario is not null ? GetString("create_team_player_closed")
            : Rules.IsGodMode ? GetString("create_team_kind_no_gods")
            : null);
        ShowPeople();
    }

    /// <summary>His club has to be whole before anything is asked about the career. A scenario says itself what kind it is.</summary>
    private async void OnCoachClick(object? sender, RoutedEventArgs e)
    {
        // Enter opens this door even while something lies over the page.
        if (!IsOnTop())
        {
            return;
        }

        CareerPlan plan = CreatePlan();
        if (plan.FindClubError() is { } error)
        {
            ShowError(error);
        }
        else if (plan.AreRulesFree)
        {
            Open<CareerKindsScreen>();
        }
        else
        {
            await Begin(GameMode.REGULAR);
        }
    }

    private async void OnPlayerClick(object? sender, RoutedEventArgs e)
    {
        if (IsOnTop())
        {
            await Begin(GameMode.MY_PLAYER);
        }
    }

    /// <summary>A university plays under its own name, unless the coach has typed another. A name that is missing he types himself.</summary>
    private async Task Begin(GameMode mode)
    {
        Rules.Mode = mode;
        if (!string.IsNullOrEmpty(TeamNameInput.Text))
        {
            ProposeTeamName(mode);
        }

        await Found();
    }

    private bool IsOnTop() => ScreenManager.CurrentScreen == this && DialogLayer.Instance.Top is null;

    /// <summary>The page wears the club's colour, too.</summary>
    private void Open<TPage>() where TPage : AbstractScreen, new()
    {
        NavigateToScreen<TPage>(new NewCareerArgs(CreatePlan()));
        if (ScreenManager.CurrentScreen is TPage page)
        {
            Look.SetTeamColor(page, TeamColor);
        }
    }

    private void OnReturn(INavigationArgs? result)
    {
        // Enter opens the coach's door again, not the line that led away.
        FocusedBefore = null;
        Focus();
        switch (result)
        {
            case CareerKindResult kind:
                Begin(kind.Mode).Watch();
                return;
            case ScenarioPickResult pick:
                OnScenarioPicked(pick);
                break;
        }

        UpdateRules();
    }

    private void OnScenarioPicked(ScenarioPickResult result)
    {
        selectedScenario = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(result.ScenarioId);
        scenarioMod = null;
        if (result.Mod is { ModId: > 0 } picked)
        {
            scenarioMod = ScenarioMod.Read(picked.ModId, picked.ModName);
            if (scenarioMod is null)
            {
                ToastWithTranslation("settings_mods_import_error");
            }
        }

        string? city = selectedScenario?.SeasonConfig is { IsForcingTeam: true, ForcedTeam: var forced } ? forced : null;
        KeepIn(city);
        if (city is not null && city != selectedCity.Name && cities.Find(known => known.Name == city) is { } home)
        {
            SelectCity(home);
            Toast(GetString("scenarios_forced_team", city));
        }
    }
}
