/*
 * Turns a CareerPlan into lines of buttons and passes their clicks on as three events: conference,
 * rules and scenarios. Show writes the lines and remembers whether the rules are free, and the
 * change button reads that later to decide which event to raise. The notice changes nothing in the
 * plan itself.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The rules of the new career, on a sheet beside the door. Each line leads to its choice.</summary>
public sealed partial class RulesNotice : GameControl
{
    /// <summary>The fourth line takes it.</summary>
    private const double RoomBetween = 3;

    private bool areRulesFree = true;

    public RulesNotice()
    {
        InitializeComponent();
        ConferenceButton.Click += (_, _) => ConferenceAsked?.Invoke();
        LeagueButton.Click += (_, _) => RulesAsked?.Invoke();
        DifficultyButton.Click += (_, _) => RulesAsked?.Invoke();
        // Decided at the click, not here: free rules lead to the rules, rules set by a scenario
        // lead to the scenarios.
        ChangeButton.Click += (_, _) => (areRulesFree ? RulesAsked : ScenariosAsked)?.Invoke();
        ScenarioButton.Click += (_, _) => ScenariosAsked?.Invoke();
    }

    public event Action? ConferenceAsked;

    public event Action? RulesAsked;

    public event Action? ScenariosAsked;

    public void Show(CareerPlan plan)
    {
        areRulesFree = plan.AreRulesFree;
        // A plan whose rules are not free must have a scenario, since the league is then read from
        // its season config.
        bool isWomenLeague = areRulesFree ? plan.Rules.IsWomenLeague : plan.Scenario!.SeasonConfig.IsWomenLeague;
        ConferenceButton.IsVisible = plan.City.IsCustom();
        // The conference line is shown only for a custom city, and the other lines give up their
        // spacing to make room for it.
        Lines.Spacing = ConferenceButton.IsVisible ? 0 : RoomBetween;
        Write(ConferenceButton, GetString(plan.CustomConference == SportsTeam.ConferenceEast ? "create_team_east" : "create_team_west"), GetString("create_team_conference"));
        Look.SetIcon(LeagueButton, isWomenLeague ? MaterialIconKind.HumanFemale : MaterialIconKind.HumanMale);
        Write(LeagueButton, GetString(isWomenLeague ? "create_team_league_women" : "create_team_league_men"));
        LeagueButton.IsEnabled = areRulesFree;

        // Women's league is left out because the league line already tells it.
        List<string> options = LeagueRule.DescribeOptions(plan.Rules, except: "women");
        string difficulty = GetStringArray("create_team_difficulties")[(int)plan.Rules.Difficulty];
        DifficultyButton.IsVisible = areRulesFree;
        // The line only counts the options and the tip names them: with two options it reads the
        // difficulty and "+2", while the tip lists the difficulty and both options, parted by
        // dots.
        Write(DifficultyButton, options.Count == 0 ? difficulty : $"{difficulty} +{options.Count}", string.Join(" · ", options.Prepend(difficulty)));
        Write(ScenarioButton, plan.Scenario?.Name ?? GetString("scenarios_title"), plan.Scenario?.Name ?? GetString("scenarios_none"));
    }

    /// <summary>A long line shrinks.</summary>
    /// <param name="details">Said beside the button, where the line has no room for it.</param>
    private static void Write(Button line, string text, string? details = null)
    {
        line.Content = new Viewbox { StretchDirection = Avalonia.Media.StretchDirection.DownOnly, Child = new TextBlock { Text = text } };
        ToolTip.SetTip(line, details);
        Avalonia.Automation.AutomationProperties.SetName(line, text);
    }
}
