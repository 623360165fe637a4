/*
 * Lays out a globe for each scenario plus one for none, and shows the chosen one large with its
 * story and goals. OnNavigateTo builds the shelves from the plan in its arguments, and Show moves
 * the choice from globe to globe. Picking goes back with a ScenarioPickResult, by way of the mods
 * screen when the scenario needs a modded roster.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The prepared situations to start a career in, as snow globes on shelves. The chosen one stands in front.</summary>
public sealed partial class ScenariosScreen : AbstractScreen
{
    private const int Columns = 4;

    /// <summary>Where the globes stand, in units of the shelves.</summary>
    private static readonly Rect FirstPlace = new(13, 102, 224, 238);
    /// <summary>
    /// From one globe to the next: X between columns, Y between shelves.
    /// </summary>
    private static readonly Vector Step = new(233, 262);

    private const string NoScenario = "globe.none";

    /// <summary>What is in the globe of each scenario.</summary>
    private static readonly Dictionary<string, string> Scenes = new()
    {
        ["clean_out_your_desk"] = "globe.desk",
        ["coupons"] = "globe.coupons",
        ["no_signal"] = "globe.signal",
        ["first_whistle"] = "globe.whistle",
        ["made_of_glass"] = "globe.glass",
        ["eight_arms"] = "globe.arms",
        ["two_brothers"] = "globe.brothers",
        ["popcorn_money"] = "globe.popcorn",
        ["stamp_collection"] = "globe.stamps",
        ["great_reshuffle"] = "globe.reshuffle",
        ["borrowed_league"] = "globe.borrowed",
    };

    /// <summary>
    /// Null stands for playing without a scenario, which is a valid choice and not a missing one.
    /// </summary>
    private Scenario? selectedScenario;
    private Color first;
    private Color second;

    public ScenariosScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        // Coming back finds the globes still in place, so building is skipped; it would add them a
        // second time. Only a chosen mod matters here, and it completes the pick that OnPickClick
        // began. Returning without one leaves the choice as it was.
        if (fromBack)
        {
            if (args is ModSelectionArgs mod)
            {
                Take(mod);
            }

            return;
        }

        // Without a plan there is no club to colour the globes for, so the screen closes.
        if (args is not NewCareerArgs { Plan: var plan })
        {
            Finish(true);
            return;
        }

        // The colours must be known before the first globe is created, since GetPicture reads them
        // from the fields.
        JerseyPicture jersey = TeamUiUtils.GetJersey(plan.CreateTeam());
        (first, second) = (jersey.Base, jersey.Accent);
        Shelves.Source = new WidePicture("globe.shelves", first, second);
        StandGround.Source = new ScenePicture("globe.stand", first, second);
        // The appended null becomes the last globe, the one for no scenario.
        foreach ((int index, Scenario? scenario) in DataContainer.Instance.ScenarioMetadatas.ListScenarios.Append(null).Index())
        {
            // Index 5 lies in column 1 of row 1, so its place moves by (233, 262) from the first,
            // to (246, 364).
            Globes.Add(CreateGlobe(scenario), FirstPlace.Translate(new Vector(index % Columns * Step.X, index / Columns * Step.Y)));
        }

        // Opens on the plan's present choice, without the shake that a click brings.
        Show(plan.Scenario);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SCENARIOS";

    private Button CreateGlobe(Scenario? scenario)
    {
        string name = scenario?.Name ?? GetString("scenarios_title");
        Border label = new() { Classes = { "label" }, Child = new TextBlock { Text = name, TextAlignment = TextAlignment.Center, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis } };
        Grid.SetRow(label, 1);
        Button globe = new()
        {
            Classes = { "drawn", "globe" },
            Tag = scenario,
            Content = new Grid
            {
                RowDefinitions = new RowDefinitions("204*,34*"),
                Children = { new Ellipse(), new PictureView { Source = GetPicture(scenario), Margin = new Thickness(0, 3, 0, 0) }, label },
            },
        };
        // The content is a grid of pictures, so the name is given to assistive tools separately.
        AutomationProperties.SetName(globe, name);
        globe.Click += (_, _) =>
        {
            Show(scenario);
            Large.Shake();
        };
        return globe;
    }

    /// <summary>
    /// No scenario gives the key "", which is not in the table, and so falls back to the empty
    /// globe like an unlisted id.
    /// </summary>
    private GlobePicture GetPicture(Scenario? scenario) => new(Scenes.GetValueOrDefault(scenario?.Id ?? "", NoScenario), first, second);

    private void Show(Scenario? scenario)
    {
        selectedScenario = scenario;
        foreach (Button globe in Globes.Children.OfType<Button>())
        {
            // Compares references, so the scenario has to be the very object from the list. For
            // null it marks the globe whose Tag is null.
            globe.Classes.Set("picked", globe.Tag == scenario);
        }

        Large.Show(GetPicture(scenario));
        NameText.Text = scenario?.Name ?? GetString("scenarios_title");
        StoryText.Text = scenario?.Description.FromHtml() ?? GetString("scenarios_none");
        PickButton.Content = GetString(scenario is null ? "scenarios_pick_none" : "scenarios_pick");
        // The goals of the scenario shown before have to go first, or the lists would pile up.
        Goals.Children.Clear();
        if (scenario is not null)
        {
            Goals.Children.AddRange(ScenarioDetailsPopup.CreateGoals(scenario));
        }
    }

    /// <summary>Goes back to the new career with the scenario.</summary>
    private void Take(ModSelectionArgs? mod = null) => ScreenManager.GoBack(true, new ScenarioPickResult(selectedScenario?.Id ?? "", mod));

    private void OnPickClick(object? sender, RoutedEventArgs e)
    {
        // A modded scenario needs a roster before it can be taken. The choice stays in
        // selectedScenario meanwhile, and the mod arrives through OnNavigateTo.
        if (selectedScenario?.SeasonConfig.IsModdedConfig == true)
        {
            NavigateToScreen<ModsScreen>(new ModPickerArgs(ModPickerArgs.ModType.FullRoster));
        }
        else
        {
            Take();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
