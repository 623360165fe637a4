/*
 * Shows one chef, either a candidate handed over in StadiumChefArgs or the one the arena already
 * has, and lets the coach hire, rename or dismiss him. OnNavigateTo settles who is shown and keeps
 * him in a field that the click handlers read later. UpdateUi fills the whole page from him and
 * runs again after a rename. Changes go through KitchenStaff, and a successful hire or dismissal
 * closes the screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The arena's chef, or somebody who would like to be: where he comes from, what he can do, and what he can't.</summary>
public sealed partial class StadiumChefScreen : StadiumBaseScreen
{
    private const double BestSkill = 100;

    private StadiumChef? chef;
    /// <summary>
    /// Follows from the type of the arguments alone, and hides the menu for somebody who was passed
    /// in.
    /// </summary>
    private bool isCandidate;

    public StadiumChefScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_CHEF";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the fields keep what the first visit stored, so the same chef is drawn
        // again.
        if (!fromBack)
        {
            isCandidate = args is StadiumChefArgs;
            // A chef in the arguments wins over the arena's own; if neither exists this stays null
            // and the screen closes below.
            chef = (args as StadiumChefArgs)?.Chef ?? Stadium?.Chef;
        }

        if (chef is { } shown)
        {
            UpdateUi(shown);
            return;
        }

        // The yield lets OnNavigateTo return to its caller before Finish runs, so the screen isn't
        // closed in the middle of its own navigation.
        await Task.Yield();
        Finish(true);
    }

    private void UpdateUi(StadiumChef shown)
    {
        Face.SetChef(shown);
        Specialty.Source = new MealPicture(MealPicture.DrawFood(shown.ListSpecialties.FirstOrDefault()), IsCovered: false);
        ChefName.Text = shown.GetCompleteName();
        Origin.Text = GetString("chef_origin", shown.OriginCity, shown.Age);
        Bio.Text = shown.Bio;
        // Titles, skills and facts are appended one by one, so each panel is emptied first;
        // otherwise a rename would show them twice.
        Titles.Children.Clear();
        AddTitles("chef_show_won", shown.DravenicChefTitles);
        AddTitles("chef_stars", shown.ChefStars);
        Skills.Children.Clear();
        AddSkill("chef_starters", shown.StarterSkill);
        AddSkill("chef_main_dishes", shown.MainDishSkill);
        AddSkill("chef_desserts", shown.DessertSkill);
        Facts.Children.Clear();
        AddFact("chef_specialties", shown.ListSpecialties.Select(ChefTexts.NameKind));
        AddFact("chef_loves", NameIngredients(shown.ListSpecialtyIngredients));
        AddFact("chef_hates", NameIngredients(shown.ListUnskilledIngredients));
        // Hidden when the arena has a chef, and also when there is no stadium at all.
        RecruitButton.IsVisible = Stadium is { Chef: null };
        RecruitButton.Content = GetString("chef_recruit_price", Figures.Grouped(KitchenStaff.GetPrice(shown)));
        // Without a team the comparison is null against a number, which is false, so the button
        // stays disabled.
        RecruitButton.IsEnabled = CoachTeam?.TrainingPoints >= KitchenStaff.GetPrice(shown);
        // Reads IsEnabled, so it has to come after the line that sets it.
        ToolTip.SetTip(RecruitButton, RecruitButton.IsEnabled ? null : GetString("chef_recruit_error", shown.GetCompleteName()));
        Menu.IsVisible = !isCandidate;
    }

    private IEnumerable<string> NameIngredients(List<StadiumFood.FoodIngredient> ingredients) =>
        ingredients.Select(ingredient => GetStringArray("chef_ingredients")[(int)ingredient]);

    private void AddTitles(string key, int count)
    {
        // A count of zero gets no chip, so a chef without titles leaves the panel empty.
        if (count > 0)
        {
            Titles.Children.Add(new StatsChip { Text = GetString(key, count), Tone = Tone.Good });
        }
    }

    private void AddSkill(string key, int skill)
    {
        // BestSkill is a double, which keeps the fraction: a skill of 75 gives 0.75, where whole
        // numbers would give 0.
        RatioBar bar = new() { Ratio = skill / BestSkill, Width = 200, Height = 8, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
        TextBlock figure = new() { Text = Figures.Whole(skill), Classes = { "strong", "number" }, Width = 32 };
        Skills.Children.Add(new FactLine(GetString(key), new StackPanel { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 8, Children = { bar, figure } }));
    }

    private void AddFact(string key, IEnumerable<string> values)
    {
        // Empty names are dropped before joining, so "" and "a" give "a" without a stray comma; if
        // nothing is left, the line is omitted.
        string text = string.Join(", ", values.Where(value => value.Length > 0));
        if (text.Length > 0)
        {
            Facts.Children.Add(new FactLine(GetString(key), text));
        }
    }

    private void OnRecruitClick(object? sender, RoutedEventArgs e)
    {
        if (chef is not { } shown || CoachTeam is not { } team || Stadium is not { } arena)
        {
            return;
        }

        // A refusal leaves the screen open, with neither sound nor event.
        if (!KitchenStaff.Hire(team, arena, shown))
        {
            Toast(GetString("chef_recruit_error", shown.GetCompleteName()));
            return;
        }

        Toast(GetString("chef_recruit_succcess", shown.GetCompleteName()));
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        SendEvent("EVENT_CHEF_HIRE");
        Finish(true);
    }

    private void OnRenameClick(object? sender, RoutedEventArgs e)
    {
        if (chef is { } shown)
        {
            // The dialog starts with the present names, hands the new ones to KitchenStaff, and
            // redraws the page from the same chef object through its last callback.
            new CoachNameDialog(
                shown.GetCompleteName(),
                (shown.FirstName, shown.Name, shown.Bio),
                (firstName, name, bio) => KitchenStaff.Rename(shown, firstName, name, bio),
                "chef_rename_error",
                () => UpdateUi(shown)).Show();
        }
    }

    private async void OnFireChefClick(object? sender, RoutedEventArgs e)
    {
        if (chef is not { } shown || Stadium is not { } arena)
        {
            return;
        }

        ConfirmPopup question = new(
            GetString("chef_replace_title", shown.GetCompleteName()),
            GetString("chef_replace_hint", shown.Name, shown.RestaurantName),
            GetString("chef_replace_keep"),
            GetString("chef_replace"),
            isDestructive: true);
        if (await question.Show())
        {
            // The chef is held in a local variable, so his name is still at hand for the message
            // after the arena has let him go.
            KitchenStaff.LetGo(arena);
            Toast(GetString("chef_replace_success", shown.GetCompleteName()));
            SendEvent("EVENT_CHEF_FIRE");
            Finish(true);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
