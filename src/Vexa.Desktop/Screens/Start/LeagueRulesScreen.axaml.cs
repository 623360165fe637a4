/*
 * Lets the player set the difficulty and the rules of a planned career through baskets and
 * switches. OnNavigateTo takes the rules and the team from the plan and builds the controls from
 * Difficulties and LeagueRule.All. A click changes the rules object first and the controls are
 * then set from it, so the rules, not the controls, hold the truth. ShowDifficulty follows both
 * kinds of click, because its pictures depend on the women's league as well.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>How hard the new league is, and which rules it plays by. What is chosen here counts at once.</summary>
public sealed partial class LeagueRulesScreen : AbstractScreen
{
    /// <summary>From the easiest to the hardest; the one that follows the player comes last.</summary>
    private static readonly ConfigurationDifficulty[] Difficulties =
        [ConfigurationDifficulty.REGULAR, ConfigurationDifficulty.INTERMEDIATE, ConfigurationDifficulty.HARD, ConfigurationDifficulty.EXTREME, ConfigurationDifficulty.DYNAMIC];

    /// <summary>
    /// Defaults keep this and the team from being null until OnNavigateTo puts in those of the
    /// plan.
    /// </summary>
    private CareerRules rules = new();
    private BasketballTeam team = new();

    public LeagueRulesScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (args is not NewCareerArgs { Plan: var plan })
        {
            Finish(true);
            return;
        }

        (rules, team) = (plan.Rules, plan.CreateTeam());
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Hall.Source = new ScenePicture("rules.hall", jersey.Base, jersey.Accent);
        Color worn = AccentColors.Of(jersey.Base, ActualThemeVariant == ThemeVariant.Dark).Mark;
        Baskets.Children.AddRange(Difficulties.Select(CreateBasket));
        Toggles.Children.AddRange(LeagueRule.All.Select(rule => new ExplainedSwitch(rule.Name, rule.Explain(CareerMode.Of(rules.Mode)), rule.IsOn(rules), isOn => OnSwitched(rule, isOn))
        {
            Classes = { "rule" },
            Tag = new ScenePicture(rule.Thing, worn, jersey.Accent),
        }));
        // The baskets are made without a picture or a mark, so this can only come once they are in
        // place.
        ShowDifficulty();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_CREATION_RULES";

    private Button CreateBasket(ConfigurationDifficulty difficulty)
    {
        // The number of the enum value picks the text, not the place in Difficulties, so both
        // arrays need an entry at each of those numbers.
        string name = GetStringArray("create_team_difficulties")[(int)difficulty];
        string details = LeagueRule.Explain(GetStringArray("create_team_difficulties_details")[(int)difficulty], CareerMode.Of(rules.Mode), difficulty == ConfigurationDifficulty.INTERMEDIATE);
        Border words = new()
        {
            Classes = { "words" },
            Child = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = name, Classes = { "name" } },
                    new TextBlock { Text = details, Classes = { "details" } },
                },
            },
        };
        // The words take the bottom edge and the picture, as the last child, fills the rest, so
        // the order of the two matters.
        DockPanel.SetDock(words, Dock.Bottom);
        Button basket = new() { Classes = { "basket" }, Tag = difficulty, Content = new DockPanel { Children = { words, new PictureView { Covers = true } } } };
        AutomationProperties.SetName(basket, name);
        basket.Click += (_, _) =>
        {
            rules.Difficulty = difficulty;
            ShowDifficulty();
        };
        return basket;
    }

    private void ShowDifficulty()
    {
        foreach (Button basket in Baskets.Children.OfType<Button>())
        {
            ConfigurationDifficulty difficulty = (ConfigurationDifficulty)basket.Tag!;
            bool isChosen = difficulty == rules.Difficulty;
            basket.Classes.Set("picked", isChosen);
            ((DockPanel)basket.Content!).Children.OfType<PictureView>().First().Source = new BasketPicture(difficulty, TeamUiUtils.GetJersey(team), rules.IsWomenLeague, isChosen);
        }
    }

    /// <summary>One rule may bring another along.</summary>
    private void OnSwitched(LeagueRule rule, bool isOn)
    {
        // A call that changes nothing ends here, so setting IsChecked below can't start another
        // round, even if a switch reports it.
        if (rule.IsOn(rules) == isOn)
        {
            return;
        }

        rule.Switch(rules, isOn);
        // Switches and rules are paired by position, which holds because OnNavigateTo adds the
        // switches in the order of LeagueRule.All. Turning "injuries" off, for example, also
        // clears "hard_injuries" in the rules, and this loop then unchecks that switch too.
        foreach ((LeagueRule other, ExplainedSwitch toggle) in LeagueRule.All.Zip(Toggles.Children.OfType<ExplainedSwitch>()))
        {
            toggle.IsChecked = other.IsOn(rules);
        }

        ShowDifficulty();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
