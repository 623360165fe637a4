namespace Vexa.Desktop.Screens.Start;

/// <summary>The prepared situations to start a career in.</summary>
public sealed partial class ScenariosScreen : AbstractScreen
{
    private Scenario? selectedScenario;

    public ScenariosScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (fromBack && args is ModSelectionArgs mod)
        {
            OnSelectScenarioClick(mod);
            return;
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SCENARIOS";

    public void OnScenarioClick(Scenario scenario)
    {
        selectedScenario = scenario;
        if (scenario.SeasonConfig.IsModdedConfig)
        {
            NavigateToScreen<ModsScreen>(new ModPickerArgs(ModPickerArgs.ModType.FullRoster));
            return;
        }

        ScenarioDetailsPopup details = new(scenario);
        details.OfferToPick(() => OnSelectScenarioClick());
        Look.SetTeamColor(details, Look.GetTeamColor(this));
        details.Show();
    }

    /// <summary>Goes back to the new career with the scenario.</summary>
    public void OnSelectScenarioClick(ModSelectionArgs? mod = null)
    {
        if (selectedScenario is { } scenario)
        {
            ScreenManager.GoBack(true, new ScenarioPickResult(scenario.Id, mod));
        }
    }

    private void UpdateUi()
    {
        Rows.Children.Clear();
        Rows.Children.AddRange(DataContainer.Instance.ScenarioMetadatas.ListScenarios
            .Select(scenario =>
            {
                ScenarioCell cell = new();
                cell.SetScenario(scenario);
                cell.Click += (_, _) => OnScenarioClick(scenario);
                return cell;
            }));
    }
}
