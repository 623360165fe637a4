/*
 * Shows the arena's dishes, the moods of its three kinds of guests, the food in fashion and the
 * chef, and lets the coach change the menu or look for a chef. UpdateUi redraws everything from
 * the arena; changes to the menu run through Change, which calls it afterwards. The search for a
 * chef leads from FindChef to StadiumChefScreen and back to OnNavigateTo, where
 * comesBackFromChefDetails decides whether the picker opens again.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The arena's menu on its board, how people like it, and the chef behind the counter.</summary>
public sealed partial class StadiumFoodScreen : StadiumBaseScreen
{
    /// <summary>Of the height behind the counter, when nothing else is there.</summary>
    private const double HatSize = 0.5;

    /// <summary>
    /// Ordered from worst to best, because the number from ArenaMenu.GetMood is the index. The
    /// translated mood texts are read with the same index, so their order and count must match this
    /// table.
    /// </summary>
    private static readonly (MaterialIconKind Face, Tone Tone)[] Faces =
    [
        (MaterialIconKind.EmoticonFrownOutline, Tone.Bad),
        (MaterialIconKind.EmoticonNeutralOutline, Tone.Mid),
        (MaterialIconKind.EmoticonHappyOutline, Tone.Good),
        (MaterialIconKind.EmoticonExcitedOutline, Tone.Good),
    ];

    /// <summary>
    /// Set only when FindChef opens a candidate's page. A visit to StadiumChefScreen through
    /// OnChefClick leaves it alone, so coming back from there doesn't open the picker.
    /// </summary>
    private bool comesBackFromChefDetails;

    public StadiumFoodScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
        if (fromBack && comesBackFromChefDetails)
        {
            // Cleared before the picker opens, so that closing it without a choice ends the
            // search. Choosing another candidate sets it again, and the round goes on until
            // somebody is hired or the picker is closed.
            comesBackFromChefDetails = false;
            if (Stadium is { Chef: null } arena)
            {
                FindChef(arena);
            }
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_FOOD";

    private void UpdateUi()
    {
        if (Stadium is not { } arena)
        {
            Finish(true);
            return;
        }

        BoardTitle.Text = arena.Name;
        WriteMenu(arena);
        ShowMoods(arena);
        ShowFashions(arena);
        ShowChef(arena.Chef);
    }

    /// <summary>
    /// Fills the board from the top: the dishes, then a button if there is room, then empty lines.
    /// </summary>
    private void WriteMenu(Stadium arena)
    {
        Menu.Children.Clear();
        foreach (StadiumFood dish in ArenaMenu.ListDishes(arena))
        {
            StadiumFoodCell line = new() { Classes = { "board" }, VerticalAlignment = VerticalAlignment.Center };
            line.SetFoodItem(dish, arena);
            // Listening to Cleared is also what makes the cell show its button. The change redraws
            // the menu, so the line that raised the event is replaced by then.
            line.Cleared += (_, _) => Change(() => ArenaMenu.Remove(arena, dish));
            Menu.Children.Add(new Border { Classes = { "line" }, Child = line });
        }

        if (!ArenaMenu.IsFull(arena))
        {
            Button add = new() { Name = "AddButton", Classes = { "free-line" }, Content = GetString("stadium_food_add") };
            Look.SetIcon(add, MaterialIconKind.Plus);
            add.Click += OnAddFoodClick;
            Menu.Children.Add(add);
        }

        // The add button counts as a line too. With two dishes and the button, MaxFoodOnMenu - 3
        // empty lines follow, so the board keeps its height.
        while (Menu.Children.Count < StadiumFood.MaxFoodOnMenu)
        {
            Menu.Children.Add(new Border { Classes = { "line" } });
        }
    }

    private void ShowMoods(Stadium arena)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        Moods.Children.Clear();
        AddMood("market_fans", engine.GetFanPoints(arena), GetStringArray("market_fans_moods"));
        AddMood("market_families", engine.GetFamilyPoints(arena), GetStringArray("market_families_moods"));
        // Without a chef there is a single text, which fits only mood 0. The tourists' points for
        // such an arena must therefore give the lowest mood, or AddMood reads past the end.
        AddMood("market_tourists", engine.GetTouristFoodPoints(arena), arena.Chef is null ? [GetString("market_tourists_no_chef")] : GetStringArray("market_tourists_moods"));
    }

    /// <summary>
    /// Turns points into one mood number, which picks the face, its tone and the sentence together.
    /// </summary>
    private void AddMood(string whom, float points, string[] words)
    {
        int mood = ArenaMenu.GetMood(points);
        (MaterialIconKind kind, Tone tone) = Faces[mood];
        Icon face = new() { Kind = kind, Size = 30, VerticalAlignment = VerticalAlignment.Center };
        tone.Mark(face);
        Moods.Children.Add(new DockPanel
        {
            HorizontalSpacing = 12,
            Children =
            {
                face,
                new StackPanel
                {
                    Children =
                    {
                        new TextBlock { Text = GetString(whom), Classes = { "strong" } },
                        new TextBlock { Text = words[mood], Classes = { "body", "small", "second" } },
                    },
                },
            },
        });
    }

    /// <summary>What is both in and out of fashion is in. Tourists have a taste of their own.</summary>
    private void ShowFashions(Stadium arena)
    {
        Fashions.Children.Clear();
        AddFashion("market_trendy", arena.TrendyFood);
        if (arena.UntrendyFood != arena.TrendyFood)
        {
            AddFashion("market_untrendy", arena.UntrendyFood);
        }

        AddFashion("market_tourists_trendy", arena.Tourists.TrendyFood);
    }

    private void AddFashion(string words, StadiumFood.FoodCategory kind) => Fashions.Children.Add(new DockPanel
    {
        HorizontalSpacing = 10,
        Children =
        {
            new SceneView { Scene = FoodPictures.Find(kind), Width = 32, Height = 32 },
            new TextBlock { Text = GetString(words, ChefTexts.NameKind(kind)), Classes = { "body" }, VerticalAlignment = VerticalAlignment.Center },
        },
    });

    /// <summary>
    /// Handles both states in full, since the same controls are used again after a chef has come or
    /// gone. Without one, the hat alone stands at half size, and the hand's text is emptied and
    /// hidden.
    /// </summary>
    private void ShowChef(StadiumChef? chef)
    {
        if (chef is null)
        {
            ChefPortrait.SetCreationMode();
        }
        else
        {
            ChefPortrait.SetChef(chef);
        }

        StagePanel.SetSize(ChefPortrait, chef is null ? HatSize : 1);

        ChefName.Text = chef?.GetCompleteName() ?? GetString("market_no_chef");
        ChefPride.Text = chef is null ? GetString("market_no_chef_text") : ChefTexts.DescribePride(chef);
        ChefHand.Text = chef is null ? null : ChefTexts.DescribeHand(chef);
        ChefHand.IsVisible = chef is not null;
        ChefButton.Content = GetString(chef is null ? "market_find_chef" : "market_see_chef");
    }

    /// <summary>
    /// Changes to the menu go through here, so that the board, moods and fashions are drawn from
    /// the arena as it is after the change.
    /// </summary>
    private void Change(Action change)
    {
        change();
        UpdateUi();
    }

    private async void OnAddFoodClick(object? sender, RoutedEventArgs e)
    {
        if (Stadium is not { } arena)
        {
            return;
        }

        // Offers only known dishes whose id isn't on the menu yet. The list is thus also empty
        // when the coach knows some dishes but all of them are already served, and then the toast
        // comes instead of the picker.
        List<StadiumFood> candidates = ArenaMenu.ListKnownDishes(arena).FindAll(dish => !arena.ListFoodItems.Contains(dish.Id));
        if (candidates.Count == 0)
        {
            ToastWithTranslation("stadium_food_buy_more");
        }
        else if (await new DishPicker().Show(GetString("stadium_food_add"), arena, candidates) is { } dish)
        {
            // Reached only with a chosen dish; a picker that returns null leaves the menu as it
            // was.
            Change(() => ArenaMenu.Add(arena, dish));
            Toast(GetString("stadium_food_add_success", dish.Name.UcFirst(), arena.Name));
        }
    }

    private void OnChefClick(object? sender, RoutedEventArgs e)
    {
        if (Stadium is { Chef: null } arena)
        {
            FindChef(arena);
        }
        else
        {
            NavigateToScreen<StadiumChefScreen>();
        }
    }

    /// <summary>Whoever comes back without having hired anybody meets the same people again.</summary>
    private async void FindChef(Stadium arena)
    {
        // Looks at the arena's own list before ListCandidates is called below, so the hint appears
        // only while no candidates are stored.
        if (arena.ListChefCandidates.Count == 0)
        {
            ToastWithTranslation("chef_recruit_one");
        }

        // The stack finishes opening this screen before a dialog may stand on it.
        await Task.Yield();
        // The dearest candidate comes first. Null means that nobody was chosen, and the coach
        // stays on this screen.
        if (await new ChefPicker().Show(KitchenStaff.ListCandidates(arena).OrderByDescending(KitchenStaff.GetPrice)) is { } chosen)
        {
            // Must be set before navigating, because OnNavigateTo reads it on the way back.
            comesBackFromChefDetails = true;
            NavigateToScreen<StadiumChefScreen>(new StadiumChefArgs(chosen));
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HelpScreen>(new HelpArgs("food"));

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
