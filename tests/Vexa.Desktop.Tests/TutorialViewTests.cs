/*
 * Checks the guided tour: which step is shown on which screen, what moves it on, and where its
 * bubble is placed. Most tests start the tour in the player's profile, then call InitIfNeeded with
 * a screen's name, as an arrival would, and look at the shared TutorialView. Some replace the
 * TutorialSteps asset with a few steps of their own to isolate one behaviour. The placement tests
 * look repeatedly, since the bubble needs time to settle.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

public sealed class TutorialViewTests
{
    private const string Here = nameof(SampleScreen);
    /// <summary>
    /// Limits the loops that wait for the bubble. Ten looks mean at least 5 seconds of waiting at
    /// 500 ms each, or 15 seconds at fifteen waits of 100 ms.
    /// </summary>
    private const int MostLooks = 10;

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    [AvaloniaFact]
    public async Task The_tour_goes_on_when_the_coach_does_what_a_step_waits_for()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Steps 1 and 3 wait for a screen and step 2 for a training. Arriving on SampleScreen
        // meets "Sample", so the tour moves from step 1 to step 2 at once and shows it.
        GameAssets.Replace(new TutorialSteps
        {
            DefaultIcon = "Basketball",
            ListSteps =
            [
                new TutorialStep { Id = 1, Text = "go_back", ListScreens = ["Elsewhere"], ConditionScreenName = "Sample" },
                new TutorialStep { Id = 2, Text = "tutorial_welcome", ListScreens = [Here], Condition = TutorialStep.ConditionType.Training },
                new TutorialStep { Id = 3, Text = "go_back", ListScreens = ["Elsewhere"], ConditionScreenName = "Elsewhere" },
                new TutorialStep { Id = 4, Text = "tutorial_end", ListScreens = [Here], ConditionScreenName = "Nowhere", IsEndOfTutorial = true },
            ],
        });
        BasketballTeam team = SampleSeason.Coached;
        TutorialView tour = TutorialView.Instance;
        tour.InitIfNeeded(team, Here);
        // Without StartTutorial the tour stays hidden, even on a screen that has a step.
        Assert.False(tour.IsVisible);

        Profile.StartTutorial();
        tour.InitIfNeeded(team, Here);
        Assert.Equal(2, Profile.CurrentTutorialStep);
        Assert.Contains("Coach Whitlock", ShownText());

        // A condition other than the one the step waits for leaves the tour at step 2.
        tour.OnTutorialConditionComplete(team, Here, TutorialStep.ConditionType.SwitchPlayers);
        Assert.Equal(2, Profile.CurrentTutorialStep);
        tour.OnTutorialConditionComplete(team, Here, TutorialStep.ConditionType.Training);
        Assert.Equal(3, Profile.CurrentTutorialStep);
        // Step 3 does not list this screen, so there is nothing to show here until its own
        // condition is met.
        Assert.False(tour.IsVisible);

        // Arriving elsewhere meets step 3. Back here the last step is shown and the tutorial
        // counts as finished at once, so the next arrival shows nothing.
        tour.InitIfNeeded(team, "ElsewhereScreen");
        tour.InitIfNeeded(team, Here);
        Assert.True(tour.IsVisible);
        Assert.True(Profile.HasFinishedTutorial);
        tour.InitIfNeeded(team, Here);
        Assert.False(tour.IsVisible);

        string ShownText()
        {
            // The text is read only after the window has settled, so that it belongs to the
            // current step.
            run.Settle();
            Assert.True(tour.IsVisible);
            return tour.GetVisualDescendants().OfType<TextBlock>().First().Text!;
        }
    }

    [AvaloniaFact]
    public async Task What_the_tour_says_on_one_screen_leaves_with_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        Profile.StartTutorial();
        TutorialView.Instance.InitIfNeeded(SampleSeason.Coached, nameof(ClubhouseScreen));

        await run.Press("LineupButton");
        Assert.True(TutorialView.Instance.IsVisible);
        ScreenManager.Instance.GoBack(true);
        Assert.False(TutorialView.Instance.IsVisible);
    }

    [AvaloniaFact]
    public async Task The_hub_welcomes_a_coach_once_and_then_says_what_the_lineup_is_for()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Profile.StartTutorial();
        // The order of arrivals matters: the visit to the clubhouse moves the tour on, so the
        // second arrival at the hub speaks of the lineup and does not welcome again.
        Assert.Equal("tutorial_welcome", Arrive(nameof(NextGameScreen)));
        Assert.Equal("tutorial_clubhouse", Arrive(nameof(ClubhouseScreen)));
        Assert.Equal("tutorial_lineup", Arrive(nameof(NextGameScreen)));
        Assert.Equal("tutorial_switch", Arrive(nameof(LineupScreen)));

        string? Arrive(string screen)
        {
            TutorialView.Instance.InitIfNeeded(SampleSeason.Coached, screen);
            run.Settle();
            string text = TutorialView.Instance.GetVisualDescendants().OfType<TextBlock>().First().Text!;
            // The shown text has the coach's name where the translation says COACH, so only the
            // part before that word is compared. A text that fits none of the keys gives null.
            return new[] { "tutorial_welcome", "tutorial_clubhouse", "tutorial_lineup", "tutorial_switch" }
                .FirstOrDefault(key => TranslationService.Instance.GetString(key).Split("COACH")[0] is { } start && text.StartsWith(start, StringComparison.Ordinal));
        }
    }

    [AvaloniaFact]
    public async Task Whoever_leaves_his_first_match_is_asked_for_his_lineup_after_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Profile.StartTutorial();
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        // While a game is saved as the current one, the tour keeps silent on the hub and in the
        // lineup; saving null lets it speak.
        BasketballDataContainer.Instance.SaveCurrentGame(TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!));
        Open<NextGameScreen>();
        Assert.False(TutorialView.Instance.IsVisible);
        Open<LineupScreen>();
        Assert.False(TutorialView.Instance.IsVisible);

        BasketballDataContainer.Instance.SaveCurrentGame(null);
        Open<NextGameScreen>();
        Assert.True(TutorialView.Instance.IsVisible);
        Open<LineupScreen>();
        Assert.Equal(TutorialStep.ConditionType.SwitchPlayers, GameAssets.Get<TutorialSteps>().GetCurrentStep(Profile)!.Condition);

        void Open<T>() where T : AbstractScreen
        {
            // InitIfNeeded is not called in this test: opening the screen has to bring the tour up
            // by itself.
            run.Open<T>();
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task The_tour_leaves_what_it_speaks_of_free_while_the_screen_fades_in()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GameAssets.Replace(new TutorialSteps
        {
            DefaultIcon = "Basketball",
            ListSteps = [new TutorialStep { Id = 1, Text = "tutorial_play", Pointer = "PlayButton", ListScreens = [nameof(NextGameScreen)], ConditionScreenName = "Nowhere" }],
        });
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        run.Settle();
        AbstractScreen screen = ScreenManager.Instance.CurrentScreen!;
        Control play = screen.GetVisualDescendants().OfType<Control>().First(control => control.Name == "PlayButton");
        // Set before the tour starts, so that the bubble looks for its place while the button is
        // still transparent, as at the beginning of a fade.
        screen.Opacity = 0;

        Profile.StartTutorial();
        TutorialView.Instance.InitIfNeeded(SampleSeason.Coached, nameof(NextGameScreen));
        run.Settle();
        Assert.False(Place(TutorialView.Instance).Intersects(Place(play)));

        // Brings a control's rectangle into the coordinates of its top level, so that two controls
        // with different parents can be compared. Both must be attached to the window.
        static Rect Place(Control control) => new Rect(control.Bounds.Size).TransformToAABB(control.TransformToVisual(TopLevel.GetTopLevel(control)!)!.Value);
    }

    [AvaloniaTheory]
    [InlineData(1200, 720)]
    [InlineData(1440, 900)]
    [InlineData(1920, 1080)]
    public async Task The_tour_covers_no_text(int width, int height)
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleSeason.PlayDay();
        (run.Window.Width, run.Window.Height) = (width, height);
        List<string> covered = [];
        // A step listed for two screens is checked twice, once on each. The pairs are copied
        // first, because the loop replaces the asset they come from.
        foreach ((TutorialStep step, string screen) in GameAssets.Get<TutorialSteps>().ListSteps.SelectMany(step => step.ListScreens.Select(screen => (step, screen))).ToList())
        {
            run.Open(ScreenManager.Instance.Registry.Find(screen)!);
            // The step under test stands alone with id 1 and waits for a screen that is not
            // visited, so it is the current step and stays so. The report uses the id it had
            // before.
            GameAssets.Replace(new TutorialSteps
            {
                DefaultIcon = "Basketball",
                ListSteps = [new TutorialStep { Id = 1, Text = step.Text, OtherTexts = step.OtherTexts, Pointer = step.Pointer, ListScreens = [screen], ConditionScreenName = "Nowhere" }],
            });
            Profile.StartTutorial();
            TutorialView.Instance.InitIfNeeded(SampleSeason.Coached, screen);
            string?[] texts;
            int looks = 0;
            do
            {
                // It makes way for a text that comes late, but takes its time, and on a busy machine more of it.
                await Task.Delay(500);
                run.Settle();
                texts = [.. ListCovered()];
            }
            while (texts.Length > 0 && ++looks < MostLooks);
            // Empty if some look found nothing covered; otherwise these are the texts still
            // covered at the tenth and last look.
            covered.AddRange(texts.Select(text => $"{text} ({screen}, step {step.Id})"));
        }

        Assert.Empty(covered);

        IEnumerable<string?> ListCovered()
        {
            Rect bubble = Place(TutorialView.Instance);
            // The tour's own texts lie inside the bubble and hidden ones cannot be covered, so
            // both are left out. A left-aligned text counts only as wide as its line: 80 of text
            // in a block of 300 gives 80.
            return run.Window.GetVisualDescendants().OfType<TextBlock>()
                .Where(text => text.IsEffectivelyVisible && !TutorialView.Instance.IsVisualAncestorOf(text) && Place(text).Intersects(bubble))
                .Select(text => text.Text);
        }

        // A text may have more room than it fills.
        static Rect Place(Control control) => new Rect(control is TextBlock { TextAlignment: Avalonia.Media.TextAlignment.Left or Avalonia.Media.TextAlignment.Start } text
            ? text.Bounds.Size.WithWidth(Math.Min(text.Bounds.Width, text.TextLayout.WidthIncludingTrailingWhitespace))
            : control.Bounds.Size).TransformToAABB(control.TransformToVisual(TopLevel.GetTopLevel(control)!)!.Value);
    }

    [AvaloniaFact]
    public async Task On_a_full_page_the_tour_looks_for_its_place_only_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        (run.Window.Width, run.Window.Height) = (1200, 720);
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        Profile.StartTutorial();
        TutorialView.Instance.InitIfNeeded(SampleSeason.Coached, nameof(ClubhouseScreen));
        int moves = 0;
        // A change of the bubble's width is taken as the sign that it is looking for a place
        // again.
        TutorialView.Instance.PropertyChanged += (_, change) => moves += change.Property == Layoutable.WidthProperty ? 1 : 0;

        // It has to find a place, and as long as the page is being filled there is a reason to look again.
        int looks = 0;
        // Each round starts counting from 0, and the first quiet round ends the loop. If all ten
        // see a change, the last count is above 0 and the assertion fails.
        do
        {
            moves = 0;
            await Rest();
        }
        while (moves > 0 && ++looks < MostLooks);
        Assert.Equal(0, moves);

        async Task Rest()
        {
            // Many short waits, each followed by settling, let the window work throughout the
            // round and not just once at its end.
            for (int i = 0; i < 15; i++)
            {
                await Task.Delay(100);
                run.Settle();
            }
        }
    }

    [AvaloniaFact]
    public void Every_step_of_the_tour_can_be_shown()
    {
        List<TutorialStep> steps = GameAssets.Get<TutorialSteps>().ListSteps;
        // The ids must follow the order of the list without a gap: three steps have to be 1, 2 and
        // 3.
        Assert.Equal(Enumerable.Range(1, steps.Count), steps.Select(step => step.Id));
        Assert.True(steps[^1].IsEndOfTutorial);
        Assert.All(steps, step =>
        {
            Assert.NotEmpty(TranslationService.Instance.GetString(step.Text));
            // The icon must be a name that the icon set knows; the second argument puts the wrong
            // one into the failure message.
            Assert.True(Enum.TryParse<Material.Icons.MaterialIconKind>(step.Icon, out _), step.Icon);
            Assert.NotEmpty(step.ListScreens);
        });
    }
}
