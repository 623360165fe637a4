/*
 * Edits the rules of a new career: the mode, the difficulty and a row of switches. It writes
 * straight into the CareerRules it was given, so the caller sees each change at once and there is
 * nothing to save at the end. A mode may settle some options itself; GetDemand asks for that, and
 * IsOn lets it win over the player's own choice. After each change the cards or toggles are
 * refreshed before the events go out.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The options of a new career. What is switched here counts at once.</summary>
public sealed partial class ConfigureGameSheet : GameBottomSheet
{
    private readonly CareerRules rules;
    /// <summary>
    /// The toggles are created from this list and later matched with it by position, so both must
    /// keep the same order.
    /// </summary>
    private readonly List<RuleSwitch> switches;
    private readonly OptionSheet selectDifficultyDialog = new();
    private readonly OptionSheet selectGameModeDialog = new();

    public ConfigureGameSheet()
        : this(new CareerRules())
    {
    }

    public ConfigureGameSheet(CareerRules rules)
    {
        this.rules = rules;
        InitializeComponent();
        // Each entry has the key of its texts, how to read and write the rule, and, if the mode
        // has a say, what it demands. The two injury options pull each other along: hard_injuries
        // on also turns injuries on, and injuries off also turns hard_injuries off. A mode with
        // skills demands them, while one without leaves the choice open.
        switches =
        [
            new("random_rosters", () => rules.AreRostersRandom, isOn => rules.AreRostersRandom = isOn, mode => mode.Demands.RandomRosters),
            new("women", () => rules.IsWomenLeague, isOn => rules.IsWomenLeague = isOn),
            // There are no long injuries without injuries.
            new("injuries", () => rules.AreInjuriesEnabled, isOn => (rules.AreInjuriesEnabled, rules.AreHardInjuriesEnabled) = (isOn, isOn && rules.AreHardInjuriesEnabled), mode => mode.Demands.Injuries),
            new("hard_injuries", () => rules.AreHardInjuriesEnabled, isOn => (rules.AreHardInjuriesEnabled, rules.AreInjuriesEnabled) = (isOn, isOn || rules.AreInjuriesEnabled), mode => mode.Demands.HardInjuries),
            new("short_season", () => rules.IsShortSeason, isOn => rules.IsShortSeason = isOn, mode => mode.Demands.ShortSeason),
            new("small_league", () => rules.Is16TeamsLeague, isOn => rules.Is16TeamsLeague = isOn),
            new("fantasy_draft", () => rules.HasFantasyDraft, isOn => rules.HasFantasyDraft = isOn),
            new("avatars", () => rules.HasDefaultAvatars, isOn => rules.HasDefaultAvatars = isOn),
            new("god_mode", () => rules.IsGodMode, isOn => rules.IsGodMode = isOn),
            new("skills", () => rules.AreSkillsForced, isOn => rules.AreSkillsForced = isOn, mode => mode.HasSkills ? true : null),
        ];
        Toggles.Children.AddRange(switches.Select(CreateToggle));
    }

    /// <summary>An option, the mode or the difficulty is another one now.</summary>
    public event Action? Changed;

    /// <summary>The player has picked a mode, be it the same as before.</summary>
    public event Action? ModeChosen;

    public ConfigurationDifficulty SelectedDifficulty => rules.Difficulty;

    public GameMode SelectedGameMode => rules.Mode;

    public override void Show()
    {
        base.Show();
        // The toggles were created with the bare rules; this is where the demands of the mode
        // first show, together with whatever was changed in the rules since.
        UpdateUi();
    }

    public void OnSelectDifficultyClick()
    {
        // The option sheet is separate from this one, so the team colour is handed over each time
        // it opens.
        Look.SetTeamColor(selectDifficultyDialog, Look.GetTeamColor(this));
        selectDifficultyDialog.Show(
            GetString("create_team_difficulty_title"),
            // From the easiest to the hardest; the one that follows the player comes last.
            new[] { ConfigurationDifficulty.REGULAR, ConfigurationDifficulty.INTERMEDIATE, ConfigurationDifficulty.HARD, ConfigurationDifficulty.EXTREME, ConfigurationDifficulty.DYNAMIC }
                .Select(difficulty => Describe((int)difficulty, "create_team_difficulties")),
            (int)rules.Difficulty,
            choice => ChangeDifficulty((ConfigurationDifficulty)choice));
    }

    public void ChangeDifficulty(ConfigurationDifficulty difficulty)
    {
        rules.Difficulty = difficulty;
        UpdateUi();
        Changed?.Invoke();
    }

    public void OnSelectGameModeClick()
    {
        Look.SetTeamColor(selectGameModeDialog, Look.GetTeamColor(this));
        selectGameModeDialog.Show(
            GetString("create_team_mode_title"),
            Enum.GetValues<GameMode>().Select(mode => Describe((int)mode, "create_team_modes")),
            (int)rules.Mode,
            choice => ChangeGameMode((GameMode)choice));
    }

    /// <summary>
    /// Another mode may settle other options, so the toggles are refreshed too. Changed comes
    /// before ModeChosen, and both are raised even when the mode is the same as before.
    /// </summary>
    public void ChangeGameMode(GameMode mode)
    {
        rules.Mode = mode;
        UpdateUi();
        Changed?.Invoke();
        ModeChosen?.Invoke();
    }

    /// <summary>The options that are on, in a few words; nothing when all are off.</summary>
    public string? DescribeOptions()
    {
        // Options that the mode demands count as on here, even if the player left them off.
        List<string> names = [.. switches.Where(IsOn).Select(option => GetString($"create_team_option_{option.Key}"))];
        return names.Count == 0 ? null : string.Join(" · ", names);
    }

    private void UpdateUi()
    {
        ModeCard.Show(GetStringArray("create_team_modes")[(int)rules.Mode], GetStringArray("create_team_modes_details")[(int)rules.Mode]);
        DifficultyCard.Show(
            GetStringArray("create_team_difficulties")[(int)rules.Difficulty], GetStringArray("create_team_difficulties_details")[(int)rules.Difficulty]);
        UpdateToggles();
    }

    /// <summary>
    /// The index is both the value of the enum and the position in the two string arrays, so the
    /// texts must follow the enum's numbers and not the order on the screen.
    /// </summary>
    private OptionSheet.Option Describe(int index, string key) => new(index, GetStringArray(key)[index], GetStringArray($"{key}_details")[index]);

    private ExplainedSwitch CreateToggle(RuleSwitch option) => new(
        GetString($"create_team_option_{option.Key}"),
        GetString($"create_team_option_{option.Key}_details"),
        option.IsOn(),
        isOn =>
        {
            // A settled option is never written to the rules, so the player's own choice is still
            // there when a later mode leaves it free.
            if (GetDemand(option) is not null)
            {
                return;
            }

            option.Switch(isOn);
            // One switch can move another, as with the injuries, so all toggles are brought up to
            // date and not just this one.
            UpdateToggles();
            Changed?.Invoke();
        })
    {
        // A disabled control shows no tip by default, but the tip that names the settling mode is
        // needed just then.
        [ToolTip.ShowOnDisabledProperty] = true,
    };

    /// <summary>What the mode settles itself is shown as it will be, and can't be switched.</summary>
    private void UpdateToggles()
    {
        foreach ((RuleSwitch option, ExplainedSwitch toggle) in switches.Zip(Toggles.Children.OfType<ExplainedSwitch>()))
        {
            toggle.IsChecked = IsOn(option);
            toggle.IsEnabled = GetDemand(option) is null;
            ToolTip.SetTip(toggle, toggle.IsEnabled ? null : GetString("create_team_option_settled", GetStringArray("create_team_modes")[(int)rules.Mode]));
        }
    }

    /// <summary>
    /// A demand of false wins as well: an option the player turned on is then shown as off. Only
    /// null leaves the choice to the rules.
    /// </summary>
    private bool IsOn(RuleSwitch option) => GetDemand(option) ?? option.IsOn();

    /// <summary>
    /// Null comes from an option that no mode settles as well as from a mode that leaves this
    /// option open.
    /// </summary>
    private bool? GetDemand(RuleSwitch option) => option.Demand?.Invoke(CareerMode.Of(rules.Mode));

    private void OnModeButtonClick(object? sender, RoutedEventArgs e) => OnSelectGameModeClick();

    private void OnDifficultyButtonClick(object? sender, RoutedEventArgs e) => OnSelectDifficultyClick();

    private void OnDoneClick(object? sender, RoutedEventArgs e) => Hide(true);

    private sealed record RuleSwitch(string Key, Func<bool> IsOn, Action<bool> Switch, Func<CareerMode, bool?>? Demand = null);
}
